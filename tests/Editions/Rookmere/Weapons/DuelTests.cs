/*
 * Checks guns, knives, armour and gangs between people in a Street. A test raises OnShotTry or
 * OnDamage, which the street's systems answer, and reads lives and cartridges afterwards; shots
 * need time to pass in between, as bullets fly. Fight pulls the trigger in each frame, so the
 * weapon's own pace decides how many shots come of it.
 */
namespace Fairground.Rookmere.Tests;

public sealed class DuelTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void Whoever_is_shot_often_enough_dies_and_lies_there_for_a_while()
    {
        var deaths = new List<(UnitComponent Dead, UnitComponent? Killer)>();
        UnitComponent.OnDeath.Add((dead, killer, _) => deaths.Add((dead, killer)));
        var (shooter, target) = (street.Add("shooter", default, Weapons.Pistol), street.Add("target", new(0, 0, 10), Weapons.Knife));
        street.Fight(shooter, 1);
        // Sixty pulls in a second give only two or three hits of 7, so between 79 and 86 lives are
        // left.
        Assert.InRange(target.Lives, 100 - 3 * 7, 100 - 2 * 7);
        // 14 hits take 98 of the 100 lives, so the fifteenth kills. The list below must hold a
        // single death, however long the shooter goes on.
        street.Fight(shooter, 9);
        Assert.Equal([(target, shooter)], deaths);
        Assert.False(target.Object.IsActive);
        Assert.Equal(100, shooter.Lives);
        // The target itself is inactive at once, but its body is given 2.5 more seconds before it
        // has to be gone too.
        street.Game.Seconds(2.5);
        Assert.False(target.RootBones!.Object.Active);
        Assert.Empty(BulletProjectileComponent.Items);
    }

    /// <summary>
    /// The cases close in on the pistol's reach, which lies between 19 and 24 units. The shooter
    /// looks to +z, so -10 is behind him, and 4 aside at a distance of 10 is missed.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 1)]
    [InlineData(19, 0, 1)]
    [InlineData(24, 0, 0)]
    [InlineData(-10, 0, 0)]
    [InlineData(10, 4, 0)]
    public void A_shot_hits_what_lies_ahead_and_near_enough(float ahead, float aside, int hits)
    {
        var shooter = street.Add("shooter", default, Weapons.Pistol);
        var target = street.Add("target", new(aside, 0, ahead), Weapons.Knife);
        UnitComponent.OnShotTry.Raise(shooter);
        street.Game.Seconds(1);
        Assert.Equal(100 - 7 * hits, target.Lives);
    }

    [Fact]
    public void A_volley_costs_one_cartridge_and_a_burst_one_for_each_bullet()
    {
        var told = new List<int>();
        UnitComponent.OnWeaponAmmo.Add((_, _, _, change) => told.Add(change));
        var (shotgun, ak) = (Armed("shotgun", Weapons.Shotgun), Armed("ak", Weapons.AK));
        // With two cartridges the burst fires one at once and the other within 0.2 seconds, each
        // told as -1. The shotgun sends out seven bullets for a single -1, which makes three
        // entries in all.
        ak.Ammo = 2;
        UnitComponent.OnShotTry.Raise(shotgun.Owner!);
        Assert.Equal((5, 7), (shotgun.Ammo, BulletProjectileComponent.Items.Count));
        UnitComponent.OnShotTry.Raise(ak.Owner!);
        Assert.Equal(1, ak.Ammo);
        street.Game.Seconds(0.2);
        Assert.Equal(0, ak.Ammo);
        Assert.Equal([-1, -1, -1], told);
    }

    [Fact]
    public void An_empty_magazine_takes_what_is_left_of_the_reserve()
    {
        var weapon = Armed("pistol", Weapons.Pistol);
        (weapon.Ammo, weapon.AmmoReserve) = (1, 5);
        // The shot empties the magazine. Loading takes more than 1 second and at most 1.4, and
        // then moves all 5 of the reserve, though that doesn't fill the magazine.
        UnitComponent.OnShotTry.Raise(weapon.Owner!);
        street.Game.Seconds(1);
        Assert.Equal(0, weapon.Ammo);
        street.Game.Seconds(0.4);
        Assert.Equal((5, 0), (weapon.Ammo, weapon.AmmoReserve));
    }

    /// <summary>
    /// Armour takes what it can and only the rest reaches the lives: 50 against 30 of armour leaves
    /// 20, so 80 lives remain. Healing by 50 then stops at 100.
    /// </summary>
    [Theory]
    [InlineData(30, 20, 10, 100)]
    [InlineData(30, 30, 0, 100)]
    [InlineData(30, 50, 0, 80)]
    public void Armour_is_hit_first(float armour, float damage, float armourLeft, float livesLeft)
    {
        var unit = street.Add("unit", default, Weapons.Knife);
        UnitComponent.OnAddArmor.Raise(unit, armour);
        UnitComponent.OnDamage.Raise(unit, null, damage, null);
        Assert.Equal((armourLeft, livesLeft), (unit.Armor, unit.Lives));
        UnitComponent.OnHeal.Raise(unit, 50);
        Assert.Equal(100, unit.Lives);
    }

    [Fact]
    public void Gangsters_spare_their_own_but_not_each_other()
    {
        // The first two people share one gang object and the third has another. Damage is raised
        // directly, so their distances play no part.
        var gangs = new[] { new GangComponent(), new GangComponent() };
        var one = street.Add("one", default, Weapons.Knife, unit => unit.Gang = gangs[0]);
        var friend = street.Add("friend", new(0, 0, 9), Weapons.Knife, unit => unit.Gang = gangs[0]);
        var foe = street.Add("foe", new(0, 0, 19), Weapons.Knife, unit => unit.Gang = gangs[1]);
        UnitComponent.OnDamage.Raise(friend, one, 10, null);
        UnitComponent.OnDamage.Raise(foe, one, 10, null);
        Assert.Equal((100, 90), (friend.Lives, foe.Lives));
    }

    [Fact]
    public void A_knife_hurts_once_in_a_swing_and_only_who_stands_near()
    {
        var attacker = street.Add("attacker", default, Weapons.Knife);
        var near = street.Add("near", new(0, 0, 2.8f), Weapons.Pistol);
        var behind = street.Add("behind", new(0, 0, -2.8f), Weapons.Pistol);
        var far = street.Add("far", new(0.5f, 0, 6), Weapons.Pistol);
        // Many pulls in 0.7 seconds, yet one blow of 12 lands. The one behind is just as near as
        // the one hit, so direction decides there, while the far one is out of reach. The next
        // half second brings the second blow.
        street.Fight(attacker, 0.7);
        Assert.Equal((88, 100, 100, 100), (near.Lives, behind.Lives, far.Lives, attacker.Lives));
        street.Fight(attacker, 0.5);
        Assert.Equal(76, near.Lives);
    }

    /// <summary>
    /// The length of the name sets the place: "ak" stands at 40 and "shotgun" at 140, too far apart
    /// to hit each other. Two names of equal length in one test would share a spot.
    /// </summary>
    WeaponComponent Armed(string name, WeaponConfig gun) =>
        (WeaponComponent)street.Add(name, new(name.Length * 20, 0, 0), gun).Weapon()!.Item!;
}
