/*
 * Checks what the money van, its guards and the ordinary traffic do in a running match. xUnit
 * builds the class anew for every case, so the constructor brings each one four seconds into its
 * own battle. The tests raise damage and victory by hand and then let frames pass, since the game
 * answers only as time goes on.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class VanTests : IDisposable
{
    readonly TestGame game = new();

    public VanTests()
    {
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(4);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_drove_a_money_van_guards_its_wreck_until_he_and_his_friend_are_dead()
    {
        var way = CITWayComponent.Items[0];
        // Counted beforehand, as the street may hold piles already; the wreck has to add exactly
        // one.
        var piles = BonusComponent.Items.Count(static bonus => bonus.Type == BonusType.MoneyPile);
        CarComponent.OnDamage.Raise(way.Car!, null, 1000);
        game.Frames(2);
        Assert.Equal([BotType.CITGuard, BotType.CITGuard], way.Guards.Select(guard => guard.Ai!.BotType));
        Assert.Single(CarComponent.InstancedItems, car => car.IsCIT);
        // Both are called the same, and each has a label of his own.
        for (var living = way.Guards.Count; living > 0; living--)
        {
            Assert.Equal(
                living, Scenes.All<ItemContextPlayer>(alsoInactive: true).Count(static label => label.Nick.Text == Nicknames.Guard));
            // The last of the living is taken, so the index stays valid whether or not the dead
            // leave the list.
            UnitComponent.OnDamage.Raise(way.Guards[living - 1], null, 1000, null);
            game.Frames(2);
        }
        game.Frames(2);
        Assert.Equal(piles + 1, BonusComponent.Items.Count(static bonus => bonus.Type == BonusType.MoneyPile));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Its_guards_leave_the_winner_alone(bool stillBurns)
    {
        var (way, me, hits) = (CITWayComponent.Items[0], GameComponent.CurrentUnit!, 0);
        // With false the van is wrecked before the victory, with true a second after it.
        if (!stillBurns)
            BlowUp();
        me.Transform.Position = way.Guards[0].Transform.Position + 3 * Vector3.UnitX;
        game.Frames(1);
        GameComponent.HasWon = true;
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        if (stillBurns)
            BlowUp();
        // What flies already may still hit him.
        game.Seconds(0.5);
        UnitComponent.OnDamage.Add((unit, _, _, _) => hits += unit == me ? 1 : 0);
        game.Seconds(5);
        Assert.Equal(0, hits);

        void BlowUp()
        {
            CarComponent.OnDamage.Raise(way.Car!, null, 1000);
            game.Frames(2);
        }
    }

    [Fact]
    public void The_road_s_own_cars_go_round_and_round()
    {
        var cars = CarComponent.Items.Where(car => car is { IsAi: true, IsCIT: false, Driver: null }).ToArray();
        Assert.NotEmpty(cars);
        // Adds up one-second steps, so a car that circles back to its start still counts as
        // moving. 60 to 600 in 40 seconds is 1.5 to 15 a second on average.
        var ways = new float[cars.Length];
        for (var second = 0; second < 40; second++)
        {
            var places = Array.ConvertAll(cars, static car => car.Transform.Position);
            game.Seconds(1);
            for (var i = 0; i < cars.Length; i++)
                ways[i] += Vector3.Distance(places[i], cars[i].Transform.Position);
        }
        Assert.All(ways, static way => Assert.InRange(way, 60, 600));
    }
}
