/*
 * Checks blasts, grenades and fire by what they take from the lives of people placed around them.
 * Blast and fire are played as effects at the origin and set off with Explode, which gets the one
 * who caused them and the damage; the grenade is thrown through OnShotTry. The harm comes while
 * the game's time runs, so each test lets some pass before it reads the lives.
 */
namespace Fairground.Rookmere.Tests;

public sealed class BlastTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void Who_is_nearer_to_a_blast_is_hurt_more_and_its_cause_not_at_all()
    {
        var owner = street.Add("owner", new(0, 0, -2), Weapons.Knife);
        var near = street.Add("near", new(3, 0, 0), Weapons.Knife);
        var far = street.Add("far", new(0, 0, 7), Weapons.Knife);
        var away = street.Add("away", new(-10, 0, 0), Weapons.Knife);
        // From the blast the owner is 2 away, the others 3, 7 and 10. The one at 3 loses the full
        // 90, the one at 7 only a part, and the one at 10 nothing.
        BehaviourBase.Effects!.Play(StreetEffects.Blast, default, System.Numerics.Quaternion.Identity).Explode(owner, 90, null);
        street.Game.Seconds(0.5);
        Assert.Equal((100, 10, 100), (owner.Lives, near.Lives, away.Lives));
        Assert.InRange(far.Lives, 35, 60);
        // It waits for the next one, and their town may go.
        var blast = Scenes.All<ExplosionComponent>(alsoInactive: true)[0];
        // A used blast that kept its owner or those it has hit would hold on to them and carry
        // them into its next use.
        Assert.Equal((null, 0), (blast.Owner, blast.Hited.Count));
    }

    [Fact]
    public void A_grenade_flies_ahead_and_goes_off_there()
    {
        var thrower = street.Add("thrower", default, Weapons.Grenade);
        var grenade = (GrenadeComponent)thrower.Weapon()!.Item!;
        grenade.Ammo = 1;
        var target = street.Add("target", new(0, 0, 15), Weapons.Knife);
        UnitComponent.OnShotTry.Raise(thrower);
        Assert.Equal(0, grenade.Ammo);
        // After 0.3 seconds the grenade is still in the air. By 1.8 it must be gone and have
        // killed the target 15 units ahead, with the thrower out of its reach.
        street.Game.Seconds(0.3);
        Assert.Single(GrenadeProjectileComponent.Items);
        street.Game.Seconds(1.5);
        Assert.Empty(GrenadeProjectileComponent.Items);
        Assert.True(target.Lives <= 0);
        Assert.Equal(100, thrower.Lives);
    }

    [Fact]
    public void Fire_burns_on_whoever_stands_in_it()
    {
        var thrower = street.Add("thrower", default, Weapons.Knife);
        BehaviourBase.Effects!.Play(StreetEffects.Fire, default, System.Numerics.Quaternion.Identity).Explode(thrower, 25, null);
        street.Game.Seconds(2.1);
        // Four burns of 9 leave 64. Four more seconds bring only four more, leaving 28, so the
        // fire has gone out by then. Unlike the blast, it hurts the one who caused it.
        Assert.Equal(100 - 4 * 9, thrower.Lives);
        street.Game.Seconds(4);
        Assert.Equal(100 - 8 * 9, thrower.Lives);
    }

    [Fact]
    public void Fire_does_not_touch_whoever_has_won()
    {
        var (winner, hits) = (street.Add("winner", default, Weapons.Knife), 0);
        BehaviourBase.Effects!.Play(StreetEffects.Fire, default, System.Numerics.Quaternion.Identity).Explode(winner, 25, null);
        GameComponent.HasWon = true;
        // Counts the events instead of comparing lives, so even a hit that took nothing would be
        // noticed.
        UnitComponent.OnDamage.Add((_, _, _, _) => hits++);
        street.Game.Seconds(3);
        Assert.Equal(0, hits);
    }
}
