namespace Fairground.Tarnvey;

/// <summary>Whoever comes to the range may try all rifles.</summary>
public sealed class RifleRack : BehaviourBase
{
    protected override void OnUpdate()
    {
        if (GameManager?.Current?.WeaponSwitcher is not WeaponSwitcher hands)
            return;
        foreach (var rifle in Rifles.All.Where(rifle => hands.Weapons.All(weapon => weapon.Name != rifle.Name)))
        {
            if (Resources.Load<SceneObject>($"Rifles/{rifle.Name}") is { } template)
                hands.GetWeapon(template.Copy(), dropCurrent: false);
        }
        // His own came first.
        Loadout.RaiseRifle(hands.Object);
        Enabled = false;
    }
}
