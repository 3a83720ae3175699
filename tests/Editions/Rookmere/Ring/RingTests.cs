namespace Fairground.Rookmere.Tests;

public sealed class RingTests : IDisposable
{
    readonly BattleRoyalSystem ring = new() { Seconds = 4, StartRange = 100 * 100, EndRange = 10 * 10, Damage = 20 };
    readonly Street street;

    public RingTests() => street = new(ring);

    public void Dispose() => street.Dispose();

    [Theory]
    [InlineData(true, 60)]
    [InlineData(false, 100)]
    public void It_closes_in_the_last_seconds_and_hurts_whoever_is_outside(bool hasRing, int livesLeft)
    {
        GameComponent.CurrentLevelConfig = new() { Scene = new("map", "map", 1), BattleRoyalRing = hasRing, BRRCenters = [new(50, 0)] };
        var (inside, outside) = (street.Add("inside", new(55, 0, 0), Weapons.Knife), street.Add("outside", new(0, 0, 0), Weapons.Knife));
        GameComponent.OnGameStart.Raise();
        street.Game.Seconds(3);
        Assert.Equal((100, 100), (inside.Lives, outside.Lives));
        StaticType.UI.Reaction(Message.Timer, 4);
        street.Game.Seconds(2);
        Assert.Equal(hasRing ? 55 * 55 : 100 * 100, BattleRoyalSystem.CurrentRangeSq, 1);
        street.Game.Seconds(2.22);
        Assert.Equal(100, inside.Lives);
        Assert.Equal(livesLeft, outside.Lives, 2f);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Assert.False(BattleRoyalSystem.Constricting);
    }
}
