/*
 * Turns what is left of the weapon's cooldown into a fill from 0 to 1 on each late update, and
 * shows the back image while that is below 1. Without a weapon in hand both images stay as they
 * were.
 */
namespace Fairground.Rookmere;

/// <summary>Shows how soon the player can fire again.</summary>
public sealed class ReloadIndicatorSystem : Component
{
    public Image? WeaponImage { get; set; }

    public Element? WeaponBackImage { get; set; }

    protected override void OnLateUpdate()
    {
        if (GameComponent.CurrentUnit?.Weapon()?.Item is not { ItemConfig: { } config } item)
            return;
        // With 0.5 left of a cooldown of 2 this gives 0.75. An arm without cooldown counts as
        // ready, which also avoids dividing by zero.
        var ready = config.Cooldown > 0 ? Math.Clamp(1 - item.Cooldown / config.Cooldown, 0, 1) : 1;
        WeaponImage?.FillAmount = ready;
        WeaponBackImage?.Object.Active = ready < 1;
    }
}
