/*
 * Checks the ways that Ground finds between walls, through doors, over stairs and past things put
 * in the way later. Each test places colliders first and calls Build after them, then asks Find,
 * which fills the shared corners array from start to goal and returns how many it wrote, or 0 if
 * there is no way. CheckIsClear reads that array, so it has to run before the next Find. Two
 * corners mean a straight way.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class GroundTests : PhysicsTest
{
    /// <summary>
    /// The walker's measures in metres, given to Build and used again by CheckIsClear to size its
    /// probe.
    /// </summary>
    const float Radius = 0.35f, Height = 1.8f, Step = 0.4f;

    readonly Vector3[] corners = new Vector3[32];
    readonly List<Hit> hits = [];

    /// <summary>As a farm is built: cells of half a metre.</summary>
    static Ground Build() => Ground.Build(Bounds.Around(Vector3.Zero, new(40, 20, 40)), 0.5f, Radius, Height, Step);

    BoxCollider Wall(Vector3 at, Vector3 size) => Put(new BoxCollider { Size = size }, at.X, at.Y, at.Z);

    /// <summary>Nobody gets caught anywhere on his way: at most his shoulder brushes a corner.</summary>
    void CheckIsClear(int count)
    {
        // The probe starts at 0.5, just above the highest step of 0.4, so that stairs don't count
        // as hits. It is 1.4 high, which puts its middle at 0.5 + 0.7 = 1.2. Its radius of 0.2
        // against the walker's 0.35 leaves 0.15 for brushing a corner.
        const float above = Step + 0.1f;
        var body = Probe.Capsule(0.2f, Height - Step);
        var lift = new Vector3(0, above + (Height - Step) / 2, 0);
        for (var i = 1; i < count; i++)
        {
            var way = corners[i] - corners[i - 1];
            // Two corners in the same place give no direction to sweep in.
            if (way.Length() > 0.01f)
                Physics.Sweep(body, corners[i - 1] + lift, way, hits, way.Length());
            Assert.DoesNotContain(hits, static hit => !hit.Collider.IsTrigger);
        }
    }

    [Fact]
    public void Ways_lead_around_all_walls_and_are_short()
    {
        Floor();
        for (var i = 0; i < 40; i++)
            Wall(new(Chance.Range(-18f, 18f), 1, Chance.Range(-18f, 18f)), new(Chance.Range(0.5f, 6f), 2, Chance.Range(0.5f, 6f)));
        var ground = Build();
        var (length, straight) = (0f, 0f);
        for (var i = 0; i < 300; i++)
        {
            // Random points may lie inside a wall, so each is first moved to the nearest place
            // where one can stand.
            ground.Nearest(new(Chance.Range(-19f, 19f), 0, Chance.Range(-19f, 19f)), 10, out var from);
            ground.Nearest(new(Chance.Range(-19f, 19f), 0, Chance.Range(-19f, 19f)), 10, out var to);
            var count = ground.Find(from, to, new Route(), corners);
            if (count == 0)
                continue;
            // The way must begin and end exactly at the points asked for, not merely near them.
            Assert.Equal((from, to), (corners[0], corners[count - 1]));
            CheckIsClear(count);
            for (var corner = 1; corner < count; corner++)
                length += Vector3.Distance(corners[corner - 1], corners[corner]);
            straight += Vector3.Distance(from, to);
        }
        // All ways together may be at most a fifth longer than the straight lines. Pairs without a
        // way were skipped, so the next line makes sure that enough were left: 2000 metres over
        // 300 pairs is nearly 7 for each.
        Assert.InRange(length / straight, 1, 1.2f);
        Assert.True(straight > 2000, "Most places should be within reach of each other.");
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(1.2e9f)]
    [InlineData(float.PositiveInfinity)]
    [InlineData(float.NegativeInfinity)]
    public void No_way_leads_out_of_the_world(float far)
    {
        Floor();
        // The number fills all three coordinates. 1.2e9 metres are 2.4e9 cells of half a metre,
        // more than an int can hold, so a cell number worked out carelessly would wrap around.
        Assert.Equal(0, Build().Find(Vector3.One, new(far), new Route(), corners));
        Assert.False(Build().Nearest(new(far), 10, out _));
    }

    [Fact]
    public void Whoever_asks_at_each_of_his_steps_arrives_without_turning_back()
    {
        const float step = 0.4f;
        Floor();
        for (var i = 0; i < 30; i++)
            Wall(new(Chance.Range(-18f, 18f), 1, Chance.Range(-18f, 18f)), new(Chance.Range(0.5f, 5f), 2, Chance.Range(0.5f, 5f)));
        // This one route is kept through all steps and all goals, whereas the ways that are only
        // measured get a new one each.
        var (ground, route, steps, length) = (Build(), new Route(), 0, 0f);
        for (var i = 0; i < 100; i++)
        {
            ground.Nearest(new(Chance.Range(-19f, 19f), 0, Chance.Range(-19f, 19f)), 10, out var at);
            ground.Nearest(new(Chance.Range(-19f, 19f), 0, Chance.Range(-19f, 19f)), 10, out var goal);
            var count = ground.Find(at, goal, new Route(), corners);
            for (var corner = 1; corner < count; corner++)
                length += Vector3.Distance(corners[corner - 1], corners[corner]);
            // Only the next corner counts, as for all bots.
            for (var most = steps + 500; count > 0 && steps < most && Vector3.Distance(at, goal) > step; steps++)
            {
                // Room for three corners is enough, however long the way is: the walker heads for
                // corners[1] and asks again after 0.4 metres.
                Assert.True(ground.Find(at, goal, route, corners.AsSpan(0, 3)) >= 2);
                at += step * Vector3.Normalize(corners[1] - at);
            }
        }
        // Steps walked against the length of the ways as first planned. Whoever wavers or turns
        // back walks more than a tenth too far; 500 steps, or 200 metres, are the most for one
        // goal, so circling ends here as a failure and not as an endless loop.
        Assert.InRange(steps * step / length, 0.9f, 1.1f);
        // The walk above has already used everything once, so ten further searches with changing
        // ends must do without new memory.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            ground.Find(new(-19, 0, i), new(19, 0, -i), route, corners);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_gap_of_a_door_is_wide_enough_and_what_lets_through_is_no_hindrance()
    {
        Floor();
        // The two walls end at z = -0.75 and 0.75, a gap of 1.5 metres for a body 0.7 wide. The
        // third box fills it completely but is a trigger, which must not block.
        Wall(new(0, 1, -10.75f), new(0.3f, 2, 20));
        Wall(new(0, 1, 10.75f), new(0.3f, 2, 20));
        Wall(Vector3.UnitY, new(0.3f, 2, 1.5f)).IsTrigger = true;
        var ground = Build();
        var count = ground.Find(new(-8, 0, 7), new(8, 0, 7), new Route(), corners);
        // Both ends lie at z = 7, so the way has to bend towards the gap: at least one corner
        // between start and goal.
        Assert.InRange(count, 3, 8);
        CheckIsClear(count);
    }

    [Fact]
    public void Floors_lie_over_each_other_and_stairs_join_them()
    {
        Floor();
        // The upper floor reaches from 2.8 to 3.0, high enough to walk beneath it.
        Wall(new(0, 2.9f, 0), new(12, 0.2f, 8));
        // Ten steps stand on the ground, each 0.3 higher than the last and so below the limit of
        // 0.4. The last is 3.0 high and meets the edge of the upper floor at x = -6.
        for (var i = 0; i < 10; i++)
            Wall(new(-10.5f + 0.5f * i, 0.15f + 0.15f * i, 0), new(0.5f, 0.3f * (i + 1), 3));
        var ground = Build();
        Assert.True(ground.Nearest(new(3, 3.1f, 0.2f), 1, out var above));
        Assert.True(ground.Nearest(new(3, 0.2f, 0.2f), 1, out var below));
        Assert.Equal((3, 0), (above.Y, below.Y));
        var count = ground.Find(below, above, new Route(), corners);
        // From the ground only the first step can be climbed, at x = -10.5, as the second is
        // already 0.6 high. The way up must therefore go out there, though both places are at x =
        // 3.
        Assert.Contains(corners[..count], static corner => corner.X < -9);
    }

    [Fact]
    public void What_is_put_in_the_way_is_passed_until_it_is_gone()
    {
        Floor();
        // The walls leave a gap from z = -1 to 3, which the leaf fills. The first wall ends at z =
        // -15, so the way round it has a corner beyond -14.
        Wall(new(0, 1, -8), new(1, 2, 14));
        Wall(new(0, 1, 12), new(1, 2, 18));
        var ground = Build();
        var (from, to, route) = (new Vector3(-8, 0, 1), new Vector3(8, 0, 1), new Route());
        var leaf = new Bounds(new(-0.1f, 0, -1), new(0.1f, 2, 3));
        Assert.Equal(2, ground.Find(from, to, route, corners));
        // Blocks are counted: put there twice, the leaf must be taken away twice before the
        // straight way of two corners is back. The same route is used throughout, so Find must
        // also notice that an earlier way no longer holds.
        ground.Block(leaf, true);
        ground.Block(leaf, true);
        Assert.Contains(corners[..ground.Find(from, to, route, corners)], static corner => corner.Z < -14);
        ground.Block(leaf, false);
        Assert.True(ground.Find(from, to, route, corners) > 2);
        ground.Block(leaf, false);
        Assert.Equal(2, ground.Find(from, to, route, corners));
        // A fence all around: the nearest that one gets to is beside it, and nobody goes to what is far behind it.
        foreach (var (low, high) in new[] { (-20, -18), (18, 20) })
            ground.Block(new(new(-9, 0, low), new(-7, 2, high)), true);
        // This overlaps both pieces from the loop. The fence fills x from -9 to -7: the goal at 8
        // is 17 metres past its near side and gives no way, the one at -6.5 only 2.5 metres and
        // gives one.
        ground.Block(new(new(-9, 0, -20), new(-7, 2, 20)), true);
        Assert.Equal(0, ground.Find(new(-15, 0, 0), to, route, corners));
        Assert.True(ground.Find(new(-15, 0, 0), new(-6.5f, 0, 0), route, corners) >= 2);
    }
}
