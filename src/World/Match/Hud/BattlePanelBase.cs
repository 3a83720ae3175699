namespace Fairground.World;

/// <summary>A small piece of the battle's screen: hears the hub, and shows one thing of what it says.</summary>
public abstract class BattlePanelBase : UIBase, ISubscriber
{
    /// <summary>Names it in log lines.</summary>
    protected abstract string Title { get; }

    [NotAuthored]
    string ISubscriber.Description { get => Title; set => Object.Name = value; }

    [MustCallBase]
    protected override void OnStart() => this.Hear(StaticType.UI);

    public virtual void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.HidePanels && HidesWithOthers)
            Object.Active = !parameters.Get<bool>();
    }

    protected virtual bool HidesWithOthers => false;
}
