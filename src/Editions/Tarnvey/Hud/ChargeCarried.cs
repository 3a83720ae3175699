/*
 * Looks for the heavy weapon of the current unit again whenever the one it knows is gone, and puts
 * its charge on the gauge in each update.
 */
namespace Fairground.Tarnvey;

/// <summary>How far the weapon on the player's back is loaded: the next scarecrow takes a while.</summary>
public sealed class ChargeCarried : BehaviourBase
{
    WeaponBehavior? weapon;
    double emptySince;

    public Gauge? Gauge { get; set; }

    protected override void OnUpdate()
    {
        if (weapon.Alive() is null && GameManager?.CurrentTransform is { } unit)
            weapon = Loadout.FindHeavy(unit.Object)?.Get<WeaponBehavior>();
        if (weapon?.Weapon is { } used)
            Gauge?.Value = ChargeOf(used);
    }

    float ChargeOf(WeaponLogic used)
    {
        // Time counts only while the weapon cools down and has something to load, or a reserve
        // whose Max is below 1. With a Cooldown of 20, five seconds give 0.25; with nothing to
        // load it stays at 0.
        var reserve = used.Settings[SettingName.Ammunition];
        var canLoad = reserve is { Max: < 1 } or { Current: >= 1 };
        if (!used.Cooldown || !canLoad)
            emptySince = Time.Now;
        return used.Cooldown ? (float)(Time.Now - emptySince) / used.Settings.ValueOf(SettingName.Cooldown) : 1;
    }
}
