namespace Fairground.Tarnvey;

/// <summary>Where nobody plays by rules, nothing counts.</summary>
public sealed class ShownByRules : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[ShownByRules] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage && parameters.Get<Page>() == Page.Battle)
            Judge();
        // Rules may come later than the player.
        else if (message == Message.Timer)
            Object.Active = true;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Judge();
    }

    void Judge() => Object.Active = StaticType.GameRules.Instance() is not null;
}
