using System.Numerics;

namespace Fairground.Engine;

/// <summary>The world as the sun sees it: a square around everything in a picture.</summary>
readonly struct SunView
{
    /// <summary>What stands this far from the picture towards the sun still throws its shadow into it.</summary>
    const float Headroom = 100;

    readonly float lowest;

    public SunView(Vector3 direction, Bounds shown, float margin)
    {
        Direction = direction;
        lowest = shown.Min.Y;
        Rotation = Angles.Look(direction);
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));
        var seen = shown.Transform(turn);
        Size = MathF.Max(seen.Size.X, seen.Size.Y) * (1 + margin);
        var (near, far) = (seen.Min.Z - Headroom, seen.Max.Z + Size * margin);
        Depth = far - near;
        ToCard = turn * Matrix4x4.CreateTranslation(-seen.Center.X, -seen.Center.Y, -(near + far) / 2)
            * Matrix4x4.CreateScale(2 / Size, 2 / Size, 2 / Depth);
    }

    public Vector3 Direction { get; }

    public Quaternion Rotation { get; }

    public float Size { get; }

    public float Depth { get; }

    /// <summary>How soft the edges of shadows are, in units. No finer than the map can show.</summary>
    public float Softness => MathF.Max(0.1f, 4 * Size / SunMap.Size);

    public Matrix4x4 ToCard { get; }

    /// <summary>From the world to the map, where all axes go from 0 to 1.</summary>
    public Matrix4x4 ToMap => ToCard * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);

    /// <summary>How far the shadow of something can reach before it is below everything.</summary>
    public Vector3 WayToBelow(Bounds thrower) =>
        Direction * Math.Clamp((thrower.Max.Y - lowest) / MathF.Max(-Direction.Y, 0.01f), 0, Headroom);

    /// <summary>Good enough for a picture too: it shows all of it, and not much else.</summary>
    public bool Suits(Vector3 direction, Bounds shown)
    {
        if (direction != Direction)
            return false;
        var seen = shown.Transform(ToCard);
        var reach = Vector3.Max(Vector3.Abs(seen.Min), Vector3.Abs(seen.Max));
        return reach is { X: <= 1, Y: <= 1, Z: <= 1 } && MathF.Max(seen.Size.X, seen.Size.Y) > 1;
    }
}
