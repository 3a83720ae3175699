/*
 * Checks the plan of the town without playing a match: the ways on foot, the lines of sight and
 * the barrels that block the ground. The constructor makes the town, adds its scene and lets the
 * hideouts spawn, with frames between the steps because each builds on the one before. The tests
 * then question the walkable ground or cast rays between the posts of both sides.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class TownTests : IDisposable
{
    /// <summary>
    /// Only the start of a ray is raised by this. Its direction is the plain difference of two
    /// posts, so it also ends at this height above the other post.
    /// </summary>
    const float EyeHeight = 1.56f;

    static readonly Vector3 up = Vector3.UnitY;

    readonly TestGame game = new();

    public TownTests()
    {
        new Tarnvey().Begin();
        game.Add(Town.Make());
        game.Frames(1);
        Scenes.Add("Levels/town");
        game.Frames(2);
        Scenes.All<HideoutSpawner>().ForEach(hideout => hideout.Spawn());
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void From_every_start_one_can_walk_to_every_post_of_ones_side()
    {
        var ground = WalkableGround.Current!.Ground!;
        var corners = new Vector3[32];
        foreach (var start in Scenes.All<Spawn>())
        {
            foreach (var post in PostsOf(start.Team))
            {
                var count = ground.Find(start.Position, post, new Route(), corners);
                Assert.True(count > 1, $"No way leads from {start.Position} to {post}.");
                // A way that stops short of the post also has corners, so its last one is compared
                // with the goal.
                Assert.True(Vector3.Distance(corners[count - 1], post) < 0.6f, $"The way to {post} ends at {corners[count - 1]}.");
            }
        }
    }

    [Fact]
    public void Every_post_sees_an_enemy_and_both_sides_see_alike()
    {
        // A hanging curtain must not count as cover, so it is gone before any ray is cast.
        Scenes.First<CurtainCloth>()!.Object.Active = false;
        game.Frames(1);
        var (west, east) = (Sights(0), Sights(1));
        Assert.All(west, sights => Assert.InRange(sights, 1, 10));
        // The counts are sorted because the two sides may list their posts in a different order:
        // 2, 5, 3 and 3, 2, 5 are alike.
        Assert.Equal(west.Order(), east.Order());
    }

    [Fact]
    public void Ways_lead_around_a_barrel_until_it_is_gone()
    {
        var barrel = Scenes.All<CrashableObject>()[0];
        var ground = WalkableGround.Current!.Ground!;
        Assert.False(ground.Nearest(barrel.Transform.Position, 0.3f, out _));
        barrel.Death();
        // The ground is asked again only a frame after the barrel's end.
        game.Frames(1);
        Assert.True(ground.Nearest(barrel.Transform.Position, 0.5f, out _));
    }

    /// <summary>
    /// The team is the index among the objects tagged Way, so it has to be 0 or 1. Sights relies on
    /// this when it takes 1 - team for the other side.
    /// </summary>
    static List<Vector3> PostsOf(int team) => [.. Scenes.Tagged("Way")[team].Get<Way>()!.Waypoints.Select(post => post.Position)];

    /// <summary>How many enemy posts each of them sees.</summary>
    static List<int> Sights(int team) => PostsOf(team).ConvertAll(from => PostsOf(1 - team).Count(to =>
        !Physics.Ray(from + EyeHeight * up, to - from, out _, Vector3.Distance(from, to), Layers.Ground)));
}
