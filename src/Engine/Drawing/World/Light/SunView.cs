using System.Numerics;

namespace Fairground.Engine;

/// <summary>The world as the sun sees it: a square around everything in a picture, cut out of the shadow map.</summary>
readonly struct SunView
{
    public SunView(Vector3 direction, Bounds shown)
    {
        Rotation = Angles.Look(direction);
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));
        var seen = shown.Transform(turn);
        Size = MathF.Max(seen.Size.X, seen.Size.Y);
        // What stands between the sun and the picture throws its shadow into it.
        var near = seen.Min.Z - Size;
        Depth = seen.Max.Z - near;
        var center = seen.Center;
        var place = Matrix4x4.CreateTranslation(-center.X, -center.Y, -near - Depth / 2);
        ToCard = turn * place * Matrix4x4.CreateScale(2 / Size, 2 / Size, 2 / Depth);
    }

    public Quaternion Rotation { get; }

    public float Size { get; }

    public float Depth { get; }

    public Matrix4x4 ToCard { get; }

    /// <summary>From the world to the map, where all axes go from 0 to 1.</summary>
    public Matrix4x4 ToMap => ToCard * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
}
