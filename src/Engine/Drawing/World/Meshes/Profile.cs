using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The outline of a turned shape from top to bottom: distance from the axis, height, and the angle by which the
/// surface looks up. A hard edge is two points in one place.
/// </summary>
sealed class Profile
{
    const int DegreesPerStep = 23;

    public readonly List<(Vector2 Place, Vector2 Normal)> Points = [];

    public Profile Point(Vector2 place, float degrees)
    {
        Points.Add((place, Direction(degrees)));
        return this;
    }

    public Profile Arc(Vector2 center, float radius, float from, float to, int steps)
    {
        for (var i = 0; i <= steps; i++)
        {
            var degrees = from + (to - from) * i / steps;
            Point(center + Direction(degrees) * radius, degrees);
        }
        return this;
    }

    /// <summary>The edge between two surfaces, rounded inwards by a radius.</summary>
    public Profile Corner(Vector2 place, float round, float from, float to)
    {
        var (above, below) = (Direction(from), Direction(to));
        var center = place - (above + below) * round / (1 + Vector2.Dot(above, below));
        // At the tip of a cone both sides of the outline share one arc, whose middle is on the axis.
        if (center.X < 0)
            center = new Vector2(0, place.Y - round / below.Y);
        var steps = round > 0 ? Math.Max(1, (int)(from - to) / DegreesPerStep) : 1;
        return Arc(center, round, from, to, steps);
    }

    static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector2(cos, sin);
    }
}
