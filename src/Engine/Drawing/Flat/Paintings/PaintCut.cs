using System.Numerics;

namespace Fairground.Engine;

/// <summary>Cuts shapes at an upright rectangle; whatever belongs to a corner is blended along the cut edges.</summary>
static class PaintCut
{
    /// <summary>Each of the four cuts adds one corner at most.</summary>
    public const int MaxCorners = 8;

    /// <summary>Changes the polygon in place and answers how many corners are left.</summary>
    public static int Cut(Span<Vector4> polygon, int count, Rect clip)
    {
        count = Cut(polygon, count, new Vector3(1, 0, -clip.X));
        count = Cut(polygon, count, new Vector3(-1, 0, clip.Right));
        count = Cut(polygon, count, new Vector3(0, 1, -clip.Y));
        return Cut(polygon, count, new Vector3(0, -1, clip.Top));
    }

    // The line holds a direction into the part that stays, and the distance of the canvas's corner from it.
    static int Cut(Span<Vector4> polygon, int count, Vector3 line)
    {
        Span<Vector4> old = stackalloc Vector4[MaxCorners];
        polygon[..count].CopyTo(old);
        var left = 0;
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (old[i], old[(i + 1) % count]);
            var (start, end) = (Distance(from, line), Distance(to, line));
            if (start >= 0)
                polygon[left++] = from;
            if (start >= 0 != end >= 0)
                polygon[left++] = Vector4.Lerp(from, to, start / (start - end));
        }
        return left;
    }

    static float Distance(Vector4 corner, Vector3 line) => corner.X * line.X + corner.Y * line.Y + line.Z;
}
