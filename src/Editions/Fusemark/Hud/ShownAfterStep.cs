namespace Fairground.Fusemark;

/// <summary>A part of the screen that newcomers don't see before the tutorial has come to it.</summary>
public sealed class ShownAfterStep : UIBase
{
    public long Step { get; set; }

    protected override void OnStart()
    {
        if (DataTutorial is not { } tutorial)
            return;
        Listen(tutorial.OnChangedItem, Refresh);
        Refresh();
    }

    void Refresh() => Object.Active = DataTutorial!.Step > Step;
}
