/*
 * Checks the closing ring and how it guides bots. The constructor makes it short: 4 seconds from a
 * radius of 100 to one of 10, both given as squares. The tests set a level with the centre at x =
 * 50, raise the game start, and send a Timer message to let the ring close.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class RingTests : IDisposable
{
    readonly Street street = new();

    public RingTests()
    {
        var ring = street.Get<BattleRoyalSystem>();
        (ring.Seconds, ring.StartRange, ring.EndRange, ring.Damage) = (4, 100 * 100, 10 * 10, 20);
    }

    public void Dispose() => street.Dispose();

    [Theory]
    [InlineData(true, 56)]
    [InlineData(false, 100)]
    public void It_closes_in_the_last_seconds_and_hurts_whoever_is_outside(bool hasRing, int livesLeft)
    {
        GameComponent.CurrentLevelConfig = new() { Scene = new("map", "map", 1), BattleRoyalRing = hasRing, BRRCenters = [new(50, 0)] };
        // From the centre one stands 5 away, within the last radius of 10, and the other 50 away.
        var (inside, outside) = (street.Add("inside", new(55, 0, 0), Weapons.Knife), street.Add("outside", new(0, 0, 0), Weapons.Knife));
        GameComponent.OnGameStart.Raise();
        street.Game.Seconds(3);
        Assert.Equal((100, 100), (inside.Lives, outside.Lives));
        StaticType.UI.Reaction(Message.Timer, 4);
        street.Game.Seconds(2);
        // At 51 the ring has not yet reached the one at 50, so the harm falls into the next 2.22
        // seconds: about 2.2 times 20 is 44, which leaves 56.
        Assert.Equal(hasRing ? 51 : 100, MathF.Sqrt(BattleRoyalSystem.CurrentRangeSq), 0.5f);
        street.Game.Seconds(2.22);
        Assert.Equal(100, inside.Lives);
        Assert.Equal(livesLeft, outside.Lives, 2f);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Assert.False(BattleRoyalSystem.Constricting);
    }

    [Fact]
    public void Bots_run_to_places_inside_and_to_the_nearest_when_there_are_none()
    {
        street.Game.Add(new SceneObject("Navigation") { new NavigationSystem() });
        var places = Array.ConvertAll([0f, 30, 55], x => new SceneObject($"{x}", new(x, 0, 0)) { new NavigationComponent() });
        Array.ForEach(places, place => street.Game.Add(place));
        GameComponent.CurrentLevelConfig = new() { Scene = new("map", "map", 1), BattleRoyalRing = true, BRRCenters = [new(50, 0)] };
        GameComponent.OnGameStart.Raise();
        street.Game.Frames(2);
        StaticType.UI.Reaction(Message.Timer, 4);
        // 5 seconds outlast the closing, so only x from 40 to 60 is inside.
        street.Game.Seconds(5);
        for (var i = 0; i < 20; i++)
            Assert.Equal("55", NavigationSystem.GetRunPoint(Vector3.Zero)!.Object.Name);
        places[2].DestroyNow();
        // Nearest to the ring, not to the asker: he asks from 0, where a place lies, and is sent
        // to 30.
        Assert.Equal("30", NavigationSystem.GetRunPoint(Vector3.Zero)!.Object.Name);
    }
}
