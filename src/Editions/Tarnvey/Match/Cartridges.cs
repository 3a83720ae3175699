namespace Fairground.Tarnvey;

/// <summary>Whoever comes back into the match has all his cartridges again. What he has fired at the curtain doesn't count.</summary>
public sealed class Cartridges : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[Cartridges] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Respawn && !(message == Message.GamePhase && parameters.Get<GamePhase>() == GamePhase.Game))
            return;
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>(alsoInactive: true))
        {
            weapon.SettingsContainer?.GetSetting(SettingName.Ammunition).Refresh();
            weapon.Refresh();
        }
    }

    protected override void OnStart()
    {
        if (Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
        this.Hear(StaticType.Master);
    }
}
