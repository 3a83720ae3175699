/*
 * Checks what lies on the street to be picked up: medicine that comes back, what the dead drop,
 * and the money of a broken cash machine. Units and machines are put into a Street, events or
 * blows act on them, and BonusComponent.Items or the spawn place tells what lies there.
 */
namespace Fairground.Rookmere.Tests;

public sealed class PickupTests : IDisposable
{
    readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void Medicine_waits_for_somebody_who_needs_it_and_grows_again()
    {
        var place = new BonusSpawnComponent { SpawnDelay = 2 };
        street.Game.Add(new SceneObject("place", new(0, 0, 8)) { place });
        GameComponent.OnGameStart.Raise();
        var unit = street.Add("unit", default, Weapons.Knife, more: new PlayerPellix());
        unit.Object.Add(new Recruiter { Player = unit.Get<PlayerPellix>() });
        unit.Object.Add(new Attacker { Owner = unit, Recruiter = unit.Get<Recruiter>() });
        // Unhurt, he passes over the medicine and it stays.
        Walk(unit, place);
        Assert.NotNull(place.CurrentBonus);
        GameComponent.CurrentUnit = unit;
        UnitComponent.OnDamage.Raise(unit, null, 30, null);
        Walk(unit, place);
        Assert.Equal(100, unit.Lives);
        Assert.Null(place.CurrentBonus);
        // It was taken at most 0.6 seconds ago, of a delay of 2, so the check only wants Filled
        // well between its ends, from 0.2 to 0.8.
        Assert.Equal(0.5f, place.Filled, 0.3f);
        street.Game.Seconds(2);
        Assert.NotNull(place.CurrentBonus);
    }

    [Fact]
    public void The_dead_leave_their_best_gun_and_money()
    {
        var dead = street.Add("dead", default, Weapons.Pistol);
        UnitComponent.OnDamage.Raise(dead, null, 200, null);
        // The order counts: gun first, then money, which the next line finds by its index.
        Assert.Equal([BonusType.Pistol, BonusType.Money], BonusComponent.Items.Select(bonus => bonus.Type));
        Assert.InRange(BonusComponent.Items[1].Get<BonusMoney>()!.Reward, 20, 40);
        GameComponent.OnGameStart.Raise();
        Assert.Empty(BonusComponent.Items);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Only_a_broken_cash_machine_pays(bool isBroken, int piles)
    {
        var machine = new CrashableObject { Settings = new() { [SettingName.HP] = new(30) } };
        street.Game.Add(new SceneObject("machine") { machine, new ATMComponent() });
        street.Game.Frames(1);
        // Damage of 30 uses up the whole HP of 30; DestroyNow removes the machine without breaking
        // it.
        if (isBroken)
            machine.GetDamage(-1, 30, default);
        else
            machine.Object.DestroyNow();
        Assert.Equal(
            piles, BonusComponent.Items.Count(bonus => bonus.Type == BonusType.MoneyPile && bonus.Get<BonusMoney>()!.Reward == 500));
    }

    /// <summary>
    /// Sets the unit on the place and then back at the origin, with 0.3 seconds at each for the
    /// pickup to notice him.
    /// </summary>
    void Walk(UnitComponent unit, BonusSpawnComponent place)
    {
        unit.Transform.Position = place.Transform.Position;
        street.Game.Seconds(0.3);
        unit.Transform.Position = default;
        street.Game.Seconds(0.3);
    }
}
