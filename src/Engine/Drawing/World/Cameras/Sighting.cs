using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where in a picture things are, and which things are in a part of it.</summary>
static class Sighting
{
    /// <summary>Nearer to the eye nothing has a place in the picture.</summary>
    const float Nearest = 0.01f;

    const int Corners = 8;

    static readonly Rect nowhere = new(-1, -1, 0, 0);

    /// <summary>The rectangle around what is before the eye of a box, from 0 to 1 in both directions.</summary>
    /// <param name="way">How far the box reaches on, as a shadow does.</param>
    public static Rect Of(Bounds box, in Matrix4x4 toClip, Vector3 way = default)
    {
        Span<Vector4> corners = stackalloc Vector4[way == default ? Corners : 2 * Corners];
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        var before = 0;
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = new Vector3(
                (i & 1) == 0 ? box.Min.X : box.Max.X,
                (i & 2) == 0 ? box.Min.Y : box.Max.Y,
                (i & 4) == 0 ? box.Min.Z : box.Max.Z);
            var seen = Vector4.Transform(i < Corners ? corner : corner + way, toClip);
            corners[i] = seen;
            if (seen.W < Nearest)
                continue;
            // Those before the eye come first.
            (corners[i], corners[before]) = (corners[before], seen);
            before++;
            Include(seen);
        }
        if (before == 0)
            return nowhere;
        // What reaches past the eye is cut off there.
        foreach (var behind in corners[before..])
        {
            foreach (var seen in corners[..before])
                Include(Vector4.Lerp(seen, behind, (seen.W - Nearest) / (seen.W - behind.W)) with { W = Nearest });
        }
        return Rect.Between(min / 2 + new Vector2(0.5f), max / 2 + new Vector2(0.5f));

        void Include(Vector4 seen)
        {
            var place = new Vector2(seen.X, seen.Y) / seen.W;
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
    }

    /// <summary>What can be seen in a part of the picture, given in pixels.</summary>
    public static Frustum Within(Rect part, Vector2 size, in Matrix4x4 toClip)
    {
        var center = part.Center / size * 2 - Vector2.One;
        return new Frustum(toClip * Matrix4x4.CreateTranslation(new Vector3(-center, 0))
            * Matrix4x4.CreateScale(size.X / part.Width, size.Y / part.Height, 1));
    }
}
