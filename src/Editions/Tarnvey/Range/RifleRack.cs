namespace Fairground.Tarnvey;

/// <summary>Whoever comes to the range may try all rifles.</summary>
public sealed class RifleRack : BehaviourBase
{
    protected override void OnUpdate()
    {
        if (GameManager?.Current?.WeaponSwitcher is not WeaponSwitcher hands)
            return;
        var chosen = hands.Weapons.Count - 1;
        foreach (var rifle in Rifles.All.Where(rifle => hands.Weapons.All(weapon => weapon.Name != rifle.Name)))
        {
            if (Resources.Load<SceneObject>($"Rifles/{rifle.Name}") is { } template)
                hands.GetWeapon(template.Copy(), dropCurrent: false);
        }
        hands.SetCurrent(Math.Max(0, chosen));
        Enabled = false;
    }
}
