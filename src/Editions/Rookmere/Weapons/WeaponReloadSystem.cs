/*
 * Refills empty guns and grenades from their reserve once their reload time has passed. The empty
 * signals start the timer and put the item in a list, and OnUpdate goes through both lists every
 * few frames until Reload says that an item is done. The new count is then announced by the ammo
 * signals, if the item still sits in a slot of its owner.
 */
namespace Fairground.Rookmere;

/// <summary>Fills empty magazines, and hands the next grenades, after a while.</summary>
public sealed class WeaponReloadSystem : SceneSystem
{
    /// <summary>Nobody sees whether it takes a few frames longer.</summary>
    const int FramesBetweenLooks = 5;

    readonly List<WeaponComponent> reloaders = [];
    readonly List<GrenadeComponent> reloadGrenades = [];
    int frame;
    float skipTime;

    protected override void Join()
    {
        Hear(UnitComponent.OnWeaponEmpty, OnUnitWeaponEmpty);
        Hear(UnitComponent.OnGrenadeEmpty, OnGrenadeEmpty);
        Hear(GameComponent.OnGameStart, OnGameStart);
    }

    protected override void OnUpdate()
    {
        // Gathers the time of the skipped frames, so that reloads keep their length: at 0.02
        // seconds a frame each look takes off 0.1.
        skipTime += Time.Delta;
        if (++frame < FramesBetweenLooks)
            return;
        for (var i = reloaders.Count - 1; i >= 0; i--)
        {
            // A destroyed weapon is dropped before Reload can touch it.
            if (reloaders[i].IsDestroyed || Reload(reloaders[i], skipTime))
                reloaders.RemoveAt(i);
        }
        for (var i = reloadGrenades.Count - 1; i >= 0; i--)
        {
            if (reloadGrenades[i].IsDestroyed || Reload(reloadGrenades[i], skipTime))
                reloadGrenades.RemoveAt(i);
        }
        (frame, skipTime) = (0, 0);
    }

    void OnUnitWeaponEmpty(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon)
    {
        weapon.Reloading = weapon.WeaponConfig?.ReloadTime ?? 0;
        if (weapon.AmmoReserve > 0)
            weapon.SoundSettings?.Play(EffectTarget.Reloading, weapon.Transform.Position);
        // Listed twice, a weapon would lose its reload time twice as fast.
        if (!reloaders.Contains(weapon))
            reloaders.Add(weapon);
    }

    void OnGrenadeEmpty(UnitComponent unit, UnitSlotComponent slot, GrenadeComponent grenade)
    {
        grenade.Reloading = grenade.GrenadeConfig?.ReloadTime ?? 0;
        if (!reloadGrenades.Contains(grenade))
            reloadGrenades.Add(grenade);
    }

    void OnGameStart()
    {
        // Reloads under way do not carry over into a new game.
        reloaders.Clear();
        reloadGrenades.Clear();
    }

    // True when there is no more to do. Without a reserve it waits for one.

    static bool Reload(WeaponComponent weapon, float time)
    {
        // Something else has filled it, so it leaves the list.
        if (weapon.Ammo != 0)
            return true;
        // The timer runs only while there is a reserve, so cartridges that come late still cost
        // the time that was left.
        if (weapon.AmmoReserve < 1 || (weapon.Reloading -= time) > 0)
            return false;
        // A reserve smaller than the magazine goes in whole: 12 for a magazine of 30 gives 12 and
        // leaves 0, while 50 gives 30 and leaves 20.
        var count = Math.Min(weapon.WeaponConfig?.Ammo ?? 0, weapon.AmmoReserve);
        (weapon.Ammo, weapon.AmmoReserve) = (count, weapon.AmmoReserve - count);
        // A slot is found only through a living owner, so Owner is not null here.
        if (SlotOf(weapon) is { } slot)
            UnitComponent.OnWeaponAmmo.Raise(weapon.Owner!, slot, weapon, count);
        return true;
    }

    /// <summary>
    /// Follows the same steps as for guns, but raises the grenades' own signal.
    /// </summary>
    static bool Reload(GrenadeComponent grenade, float time)
    {
        if (grenade.Ammo != 0)
            return true;
        if (grenade.AmmoReserve < 1 || (grenade.Reloading -= time) > 0)
            return false;
        var count = Math.Min(grenade.GrenadeConfig?.Ammo ?? 0, grenade.AmmoReserve);
        (grenade.Ammo, grenade.AmmoReserve) = (count, grenade.AmmoReserve - count);
        if (SlotOf(grenade) is { } slot)
            UnitComponent.OnGrenadeAmmo.Raise(grenade.Owner!, slot, grenade, count);
        return true;
    }

    /// <summary>
    /// Null when the owner is gone or no longer has the item in a slot.
    /// </summary>
    static UnitSlotComponent? SlotOf(InventoryItemComponent item) => Array.Find(item.Owner.Alive()?.Slots ?? [], slot => slot.Item == item);
}
