/*
 * Builds a walkable ground with nine walls that leave gaps at alternating ends, and asks the
 * navigation for a way from one side to the other.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class WayTests
{
    [Fact]
    public void A_way_is_told_with_all_its_corners_or_not_at_all()
    {
        using var game = new TestGame();
        var ways = new NavigationSystemMesh();
        var map = new SceneObject("map")
        {
            ways,
            new WalkableGround { Area = Bounds.Around(Vector3.Zero, new(40, 4, 40)) },
            new BoxCollider { Size = new(40, 2, 40), Center = new(0, -1, 0) },
        };
        // One has to walk around each of these walls, at the other end.
        for (var i = -4; i <= 4; i++)
            map.Add(new SceneObject("wall", new(4 * i, 1, i % 2 == 0 ? 5 : -5)) { new BoxCollider { Size = new(0.5f, 2, 30) } });
        game.Add(map);
        game.Frames(1);
        var (start, goal) = (new Vector3(-18, 0, 0), new Vector3(18, 0, 0));
        var way = ways.GetWay(start, goal, this)!;
        // Nine walls with a bend at each, besides start and goal, make more than nine corners.
        Assert.True(way.Length > 9);
        Assert.Equal((start, goal), (way[0], way[^1] with { Y = 0 }));
        // The ground ends at x = 20, so this goal gives null and not a way to its nearest edge.
        Assert.Null(ways.GetWay(start, new(100, 0, 0), this));
    }
}
