namespace Fairground.Tarnvey;

/// <summary>Lets the player take what lies before him, and tells everybody when he has something new.</summary>
public sealed class Finds : BehaviourBase, ISubscriber
{
    int weapons;

    [NotAuthored]
    public string Description { get => $"[Finds] {Name}"; set => Object.Name = value; }

    static InteractiveContainer? Things => StaticType.InteractiveContainer.Instance<InteractiveContainer>();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ImpactApplied)
            Tell();
        else if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Use && parameters.Get<ButtonMode>() == ButtonMode.Down)
            Things?.Current?.Use(Get<INetPlayer>()?.PlayerID ?? 0);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Input);
        Get<BuffInteractor>()?.AddSubscriber(this);
    }

    protected override void OnUpdate()
    {
        var carried = Get<WeaponSwitcher>()?.Weapons.Count ?? 0;
        // Before the curtain falls he is given what he has chosen.
        if (carried > weapons && StaticType.Master.Instance<LocalMaster>() is { Phase: GamePhase.Game })
            Tell();
        weapons = carried;
    }

    static void Tell() => StaticType.UI.Reaction(Message.PickedUp);
}
