/*
 * Checks BoxTouch.Find, which gives the points where two turned boxes touch and the direction that
 * parts them. Hand-made places fix the number of points and the normal, then random pairs are
 * compared with the general collision routine of Jitter2.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Fairground.Engine.Tests;

public sealed class BoxTouchTests
{
    /// <summary>
    /// Half sizes of 1, so the cube reaches from -1 to 1.
    /// </summary>
    static readonly SolidBox cube = new(Vector3.Zero, Quaternion.Identity, new Vector3(1));

    /// <summary>
    /// Heights are chosen for a slight overlap. Turned by 45 degrees a cube reaches 1.414 down, so
    /// 2.4 is just below 2.414; standing on its corner it reaches 1.732, so 2.7 is just below
    /// 2.732. Upright cubes touch up to 2, so 2.1 is apart.
    /// </summary>
    public static TheoryData<string, Vector3, Vector3, int, Vector3> Places => new()
    {
        { "on top", new(0, 1.9f, 0), Vector3.Zero, 4, Vector3.UnitY },
        { "over the edge", new(1.5f, 1.9f, 1.5f), Vector3.Zero, 4, Vector3.UnitY },
        { "turned on top", new(0, 1.9f, 0), new(0, 45, 0), 4, Vector3.UnitY },
        { "on an edge", new(0, 2.4f, 0), new(0, 0, 45), 2, Vector3.UnitY },
        { "on a corner", new(0, 2.7f, 0), new(35.264f, 0, 45), 1, Vector3.UnitY },
        { "at the side", new(0, 0, -1.9f), new(0, 90, 0), 4, -Vector3.UnitZ },
        { "apart", new(0, 2.1f, 0), Vector3.Zero, 0, default },
    };

    [Theory, MemberData(nameof(Places))]
    public void A_box_touches_another(string how, Vector3 place, Vector3 angles, int expectedPoints, Vector3 expectedNormal)
    {
        Span<BoxTouch.Point> points = stackalloc BoxTouch.Point[BoxTouch.MostPoints];
        var other = new SolidBox(place, Angles.FromEuler(angles), new Vector3(1));
        var count = BoxTouch.Find(cube, other, points, out var normal);
        Assert.Equal(expectedPoints, count);
        if (count > 0)
            Assert.True(Vector3.Distance(expectedNormal, normal) < 0.01f, $"{how}: {normal}");
        // Only the first count entries are filled. Each pair must overlap along the normal, which
        // points from the first box to the second.
        foreach (var point in points[..count])
            Assert.True(Vector3.Dot(point.OnFirst - point.OnSecond, normal) >= 0, $"{how}: {point}");
    }

    [Fact]
    public void Boxes_are_pushed_apart_by_the_shortest_way()
    {
        // The fixed seed makes the same 2000 pairs come up in each run.
        Chance.Seed(1);
        Span<BoxTouch.Point> points = stackalloc BoxTouch.Point[BoxTouch.MostPoints];
        for (var i = 0; i < 2000; i++)
        {
            var (half, place) = (new Vector3(0.5f) + Chance.InsideSphere() * 0.4f, Chance.InsideSphere() * 2);
            var turn = Angles.FromEuler(Chance.InsideSphere() * 180);
            var isTouching = BoxTouch.Find(cube, new SolidBox(place, turn, half), points, out var normal) > 0;
            // The simulation's own way to find it, which knows all shapes and takes its time.
            var (one, other) = (new BoxShape(2 * cube.Half), new BoxShape(2 * half));
            var (still, here) = (JQuaternion.Identity, JVector.Zero);
            Assert.Equal(NarrowPhase.MprEpa(one, other, still, turn, here, place, out _, out _, out _, out var depth), isTouching);
            // Moving the box by the depth Jitter2 found, and a little more, must part the two. A
            // normal along a longer way would leave them touching. Pairs that do not touch skip
            // this check.
            var moved = new SolidBox(place + normal * (depth + 0.02f), turn, half);
            Assert.False(isTouching && BoxTouch.Find(cube, moved, points, out _) > 0);
        }
    }
}
