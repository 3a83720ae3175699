using System.Numerics;

namespace Fairground.Engine;

/// <summary>Where in a picture things are, and which things are in a part of it.</summary>
static class Sighting
{
    static readonly Rect everywhere = new(0, 0, 1, 1);

    /// <summary>The rectangle around a box, from 0 to 1 in both directions.</summary>
    public static Rect Of(Bounds box, in Matrix4x4 toClip)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 8; corner++)
        {
            var seen = Vector4.Transform(
                new Vector3(
                    (corner & 1) == 0 ? box.Min.X : box.Max.X,
                    (corner & 2) == 0 ? box.Min.Y : box.Max.Y,
                    (corner & 4) == 0 ? box.Min.Z : box.Max.Z), toClip);
            // Beside or behind the eye there is no telling.
            if (seen.W < 0.01f)
                return everywhere;
            var place = new Vector2(seen.X, seen.Y) / seen.W;
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
        return Rect.Between(min / 2 + new Vector2(0.5f), max / 2 + new Vector2(0.5f));
    }

    /// <summary>What can be seen in a part of the picture, given in pixels.</summary>
    public static Frustum Within(Rect part, Vector2 size, in Matrix4x4 toClip)
    {
        var center = part.Center / size * 2 - Vector2.One;
        return new Frustum(toClip * Matrix4x4.CreateTranslation(new Vector3(-center, 0))
            * Matrix4x4.CreateScale(size.X / part.Width, size.Y / part.Height, 1));
    }
}
