namespace Fairground.Tarnvey;

/// <summary>Nobody shoots while the player looks at another page: the menu, his pack, the settings.</summary>
public sealed class Pause : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[Pause] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            Time.Scale = parameters.Get<Page>() is Page.Battle or Page.Base ? 1 : 0;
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
