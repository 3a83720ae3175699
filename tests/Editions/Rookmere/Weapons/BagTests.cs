/*
 * Checks what a unit holds and carries after it picks up a gun, changes weapons or runs out of
 * cartridges. The events are raised on units in a Street, whose weapon systems answer them; most
 * results are read straight away, and only firing needs frames to pass.
 */
namespace Fairground.Rookmere.Tests;

public sealed class BagTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void A_gun_that_is_picked_up_goes_to_the_hand_with_no_more_than_one_can_carry()
    {
        var unit = street.Add("unit", default, Weapons.Pistol);
        WeaponComponent.OnPick.Raise(unit, Weapons.AK, 50);
        var ak = (WeaponComponent)unit.Weapon()!.Item!;
        Assert.Equal((Weapons.AK, 30, 90), (ak.ItemConfig, ak.Ammo, ak.AmmoReserve));
        Assert.Equal([Weapons.Pistol, Weapons.AK], unit.ItemsInBag.Select(item => item.ItemConfig));
        // Both guns stay in the bag in the order they came, but only the one in the hand is
        // active.
        Assert.Equal([false, true], unit.ItemsInBag.Select(item => item.Object.IsActive));
        Assert.Equal(Figure.Hand, ak.Object.Parent!.Name);
        ak.AmmoReserve = 10;
        // 10 and 100 would make 110, but the reserve stops at 90. The count of 2 shows that the
        // same gun was filled up and no second one added.
        WeaponComponent.OnPick.Raise(unit, Weapons.AK, 100);
        Assert.Equal((90, 2), (ak.AmmoReserve, unit.ItemsInBag.Count));
    }

    [Fact]
    public void The_next_weapon_is_one_of_use()
    {
        var unit = street.Add("unit", default, Weapons.Pistol);
        ((WeaponComponent)unit.Weapon()!.Item!).Ammo = ((WeaponComponent)unit.Weapon()!.Item!).AmmoReserve = 0;
        UnitCustomizeSystem.CreateOrGetItemInBag(unit, Weapons.Knife);
        var ak = (WeaponComponent)UnitCustomizeSystem.CreateOrGetItemInBag(unit, Weapons.AK);
        (ak.Ammo, ak.AmmoReserve) = (0, 10);
        // The bag holds pistol, knife and AK in that order. One step back from the pistol wraps
        // round to the AK, which counts as useful with an empty magazine because 10 are in
        // reserve. One step on from there passes over the pistol, which has nothing left, and ends
        // at the knife.
        UnitComponent.OnNextWeapon.Raise(unit, -1);
        Assert.Equal(ak, unit.Weapon()!.Item);
        UnitComponent.OnNextWeapon.Raise(unit, 1);
        Assert.Equal(Weapons.Knife, unit.Weapon()!.Item!.ItemConfig);
    }

    [Fact]
    public void Who_has_fired_his_last_cartridge_takes_his_knife()
    {
        var unit = street.Add("unit", default, Weapons.Pistol);
        UnitCustomizeSystem.CreateOrGetItemInBag(unit, Weapons.Knife);
        var pistol = (WeaponComponent)unit.Weapon()!.Item!;
        (pistol.Ammo, pistol.AmmoReserve) = (1, 0);
        // The first pull spends the only cartridge; with no reserve to load from, the knife in the
        // bag must come to hand within the half second.
        street.Fight(unit, 0.5);
        Assert.Equal(Weapons.Knife, unit.Weapon()!.Item!.ItemConfig);
    }

    [Fact]
    public void Policemen_have_cartridges_for_a_whole_match()
    {
        // IsCop is set before the unit is initialised, which is when its weapon is handed out: 12
        // and 988 make 1000 cartridges.
        var cop = street.Add("cop", default, Weapons.PolicePistol, unit => unit.IsCop = true);
        var pistol = (WeaponComponent)cop.Weapon()!.Item!;
        Assert.Equal((12, 988), (pistol.Ammo, pistol.AmmoReserve));
    }
}
