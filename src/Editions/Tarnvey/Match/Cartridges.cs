namespace Fairground.Tarnvey;

/// <summary>Whoever comes back into the match has all his cartridges again.</summary>
public sealed class Cartridges : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[Cartridges] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Respawn)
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
    }
}
