using System.Numerics;

namespace Fairground.Engine;

/// <summary>Finds what part of one box's side lies on a side of another: its corners hold the two apart.</summary>
static class BoxSide
{
    /// <summary>Eight, were there no rounding: it can make each of the four cuts add half as many.</summary>
    const int MostCorners = 20;

    /// <param name="outward">The direction in which the side looks, towards the other box.</param>
    public static int Touch(
        in SolidBox box, int side, Vector3 outward, in SolidBox other, Span<BoxTouch.Point> points)
    {
        var (right, up) = (box.Ways[(side + 1) % 3], box.Ways[(side + 2) % 3]);
        var (width, height) = (box.Half[(side + 1) % 3], box.Half[(side + 2) % 3]);
        var middle = box.Middle + outward * box.Half[side];
        Span<Vector3> corners = stackalloc Vector3[MostCorners];
        Span<Vector3> spare = stackalloc Vector3[MostCorners];
        WriteSide(other, -outward, corners);
        // From here on x and y are places on the side, and z is how deep something lies below it.
        foreach (ref var corner in corners[..4])
        {
            var way = corner - middle;
            corner = new Vector3(Vector3.Dot(way, right), Vector3.Dot(way, up), -Vector3.Dot(way, outward));
        }
        var count = Cut(corners[..4], width, spare);
        count = Cut(spare[..count], height, corners);
        count = Cut(corners[..count], width, spare);
        count = Cut(spare[..count], height, corners);
        count = KeepOutermost(corners[..KeepDeep(corners[..count])]);
        for (var i = 0; i < count; i++)
        {
            var surface = middle + right * corners[i].X + up * corners[i].Y;
            points[i] = new BoxTouch.Point(surface, surface - outward * corners[i].Z);
        }
        return count;
    }

    /// <summary>The corners of the side that looks most in a direction, in their order around it.</summary>
    static void WriteSide(in SolidBox box, Vector3 direction, Span<Vector3> corners)
    {
        var along = box.Along(direction);
        var likeness = Vector3.Abs(along);
        var side = likeness.X >= likeness.Y && likeness.X >= likeness.Z ? 0 : likeness.Y >= likeness.Z ? 1 : 2;
        var middle = box.Middle + box.Ways[side] * MathF.CopySign(box.Half[side], along[side]);
        var right = box.Ways[(side + 1) % 3] * box.Half[(side + 1) % 3];
        var up = box.Ways[(side + 2) % 3] * box.Half[(side + 2) % 3];
        corners[0] = middle + right + up;
        corners[1] = middle - right + up;
        corners[2] = middle - right - up;
        corners[3] = middle + right - up;
    }

    /// <summary>Cuts off what lies beyond a line, and turns the rest by a quarter for the next cut.</summary>
    static int Cut(ReadOnlySpan<Vector3> corners, float line, Span<Vector3> kept)
    {
        var count = 0;
        for (int i = 0, last = corners.Length - 1; i < corners.Length; last = i++)
        {
            var (from, to) = (corners[last], corners[i]);
            if (from.X <= line != to.X <= line)
                kept[count++] = Turned(Vector3.Lerp(from, to, (line - from.X) / (to.X - from.X)));
            if (to.X <= line)
                kept[count++] = Turned(to);
        }
        return count;
    }

    static Vector3 Turned(Vector3 corner) => new(corner.Y, -corner.X, corner.Z);

    static int KeepDeep(Span<Vector3> corners)
    {
        var count = 0;
        foreach (var corner in corners)
        {
            if (corner.Z >= 0)
                corners[count++] = corner;
        }
        return count;
    }

    /// <summary>Four hold as well as eight. The directions lean a little, so that each finds its own corner.</summary>
    static int KeepOutermost(Span<Vector3> corners)
    {
        if (corners.Length <= BoxTouch.MostPoints)
            return corners.Length;
        var direction = new Vector3(1, 0.3f, 0);
        for (var i = 0; i < BoxTouch.MostPoints; i++)
        {
            var outermost = i;
            for (var j = i + 1; j < corners.Length; j++)
            {
                if (Vector3.Dot(corners[j], direction) > Vector3.Dot(corners[outermost], direction))
                    outermost = j;
            }
            (corners[i], corners[outermost]) = (corners[outermost], corners[i]);
            direction = Turned(direction);
        }
        return BoxTouch.MostPoints;
    }
}
