namespace Fairground.Tarnvey;

/// <summary>Nobody shoots while the player is in the menu, or looks into his pack.</summary>
public sealed class Pause : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[Pause] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            Time.Scale = parameters.Get<Page>() is Page.ExitMenu or Page.ApplyExit or Page.Inventory or Page.Settings or Page.Language
                ? 0
                : 1;
        // Who leaves the match may have something to wait for on the way.
        else if (message == Message.ApplyWindowApply)
            Time.Scale = 1;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        WhenDestroyed(static () => Time.Scale = 1);
    }
}
