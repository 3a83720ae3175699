using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Where two boxes touch, worked out exactly. Nearly everything is made of boxes: to feel for their corners, as it is
/// done for other shapes, takes several times as long, and piles never quite come to rest on what is found so.
/// </summary>
ref struct BoxTouch
{
    /// <summary>The same place on the surfaces of both, as deep in each other as they are there.</summary>
    public readonly record struct Point(Vector3 OnFirst, Vector3 OnSecond);

    public const int MostPoints = 4;

    /// <summary>Of two ways out that are about as short the first one stays, or contacts would flicker.</summary>
    const float Slack = 0.001f;

    /// <summary>Sides hold better than edges, so these have to be a shorter way out by that much.</summary>
    const float EdgeHandicap = 0.01f;

    const int Sides = 3;

    readonly SolidBox first;
    readonly SolidBox second;
    float depth = float.MaxValue;
    int wayOut;

    BoxTouch(in SolidBox first, in SolidBox second) => (this.first, this.second) = (first, second);

    /// <summary>The direction in which the second one is pushed out of the first.</summary>
    public Vector3 Normal { get; private set; }

    /// <summary>Writes down up to four points and answers how many there are: none for boxes that are apart.</summary>
    public static int Find(in SolidBox first, in SolidBox second, Span<Point> points, out Vector3 normal)
    {
        var touch = new BoxTouch(first, second);
        var isTouching = touch.FindWayOut();
        normal = touch.Normal;
        return isTouching ? touch.FindPoints(points) : 0;
    }

    // Boxes that are apart are so along one of these directions. If not, the shortest way out is along one of them.
    bool FindWayOut()
    {
        for (var i = 0; i < Sides; i++)
        {
            if (!Try(first.Ways[i], i, Slack) || !Try(second.Ways[i], Sides + i, Slack))
                return false;
        }
        for (var i = 0; i < Sides * Sides; i++)
        {
            var across = Vector3.Cross(first.Ways[i / Sides], second.Ways[i % Sides]);
            var length = across.Length();
            if (length > 0.01f && !Try(across / length, 2 * Sides + i, EdgeHandicap))
                return false;
        }
        return true;
    }

    bool Try(Vector3 direction, int number, float handicap)
    {
        var distance = Vector3.Dot(second.Middle - first.Middle, direction);
        var overlap = first.Reach(direction) + second.Reach(direction) - MathF.Abs(distance);
        if (overlap < depth - handicap)
            (depth, wayOut, Normal) = (overlap, number, distance < 0 ? -direction : direction);
        return overlap > 0;
    }

    readonly int FindPoints(Span<Point> points)
    {
        if (wayOut < Sides)
            return BoxSide.Touch(first, wayOut, Normal, second, points);
        if (wayOut >= 2 * Sides)
            return TouchOfEdges((wayOut - 2 * Sides) / Sides, wayOut % Sides, points);
        var count = BoxSide.Touch(second, wayOut - Sides, -Normal, first, points);
        foreach (ref var point in points[..count])
            point = new Point(point.OnSecond, point.OnFirst);
        return count;
    }

    // Where two lines come closest to each other.
    readonly int TouchOfEdges(int edge, int otherEdge, Span<Point> points)
    {
        var (along, alongOther) = (first.Ways[edge], second.Ways[otherEdge]);
        var (start, otherStart) = (first.MiddleOfEdge(edge, Normal), second.MiddleOfEdge(otherEdge, -Normal));
        var (steps, otherSteps) = (Vector3.Dot(otherStart - start, along), Vector3.Dot(otherStart - start, alongOther));
        var likeness = Vector3.Dot(along, alongOther);
        var spread = 1 - likeness * likeness;
        points[0] = new Point(
            start + along * ((steps - likeness * otherSteps) / spread),
            otherStart + alongOther * ((likeness * steps - otherSteps) / spread));
        return 1;
    }
}
