namespace Fairground.Fusemark;

/// <summary>A part of the screen that newcomers don't see before the tutorial has come to it.</summary>
public sealed class ShownAfterStep : UIBase, ISubscriber
{
    public long Step { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.TutorialStepComplete)
            Refresh();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Refresh();
    }

    void Refresh() => Object.Active = DataTutorial is null || DataTutorial.Step > Step;
}
