/*
 * Checks how NavigationSystem sorts the map into strips and chooses where bots go. The tests of
 * places add points as scene objects to a game that holds the system, then ask its static methods
 * for one.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class NavigationTests : IDisposable
{
    readonly TestGame game = new();

    public NavigationTests() => game.Add(new SceneObject("Systems") { new NavigationSystem() });

    public void Dispose() => game.Dispose();

    NavigationComponent Point(float x)
    {
        var point = new NavigationComponent();
        game.Add(new SceneObject($"{x}", new(x, 0, 0)) { point });
        return point;
    }

    /// <summary>
    /// The strips are 25 wide and counted from x = -2000: x = 0 gives 2000 / 25 = 80. At -2030 the
    /// quotient is -1.2 and -1 is expected, not the -2 of rounding down.
    /// </summary>
    [Theory]
    [InlineData(-2000, 0)]
    [InlineData(-1975.1f, 0)]
    [InlineData(-1975, 1)]
    [InlineData(0, 80)]
    [InlineData(-2030, -1)]
    public void The_map_is_cut_into_strips(float x, int sector) => Assert.Equal(sector, NavigationSystem.GetSector(new(x, 5, 99)));

    [Fact]
    public void Bots_run_to_places_near_them_and_never_to_those_of_a_map_that_is_gone()
    {
        var (near, far) = (Point(3), Point(60));
        // Twenty calls, since a single one could hit the near point by chance.
        for (var i = 0; i < 20; i++)
            Assert.Same(near.Transform, NavigationSystem.GetRunPoint(Vector3.Zero));
        near.Object.Destroy();
        game.Frames(1);
        Assert.Same(far.Transform, NavigationSystem.GetRunPoint(Vector3.Zero));
        far.Object.Destroy();
        game.Frames(1);
        Assert.Null(NavigationSystem.GetRunPoint(Vector3.Zero));
    }

    [Fact]
    public void Without_a_ring_there_are_guns_but_no_medicine()
    {
        var place = Point(3);
        foreach (var type in new[] { BonusType.Heal, BonusType.Granade, BonusType.AK, BonusType.Pistol })
            game.Add(new SceneObject($"{type}", new(10 * (int)type, 0, 0)) { new BonusComponent { Type = type } });
        Assert.Equal("AK", NavigationSystem.GetPoint(BotTarget.Gun, Vector3.Zero)!.Object.Name);
        // A Heal pickup does exist, yet the plain point is the answer while there is no ring.
        Assert.Same(place.Transform, NavigationSystem.GetPoint(BotTarget.Heal, Vector3.Zero));
    }
}
