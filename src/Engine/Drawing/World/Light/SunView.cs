using System.Numerics;

namespace Fairground.Engine;

/// <summary>The world as the sun sees it: a square around everything in a picture.</summary>
readonly struct SunView
{
    /// <summary>What stands this far from the picture towards the sun still casts its shadow into it.</summary>
    const float Headroom = 100;

    /// <summary>So much more is in it than need be: a camera on its way needs no new map for a while.</summary>
    const float Margin = 0.15f;

    readonly float lowest;

    /// <param name="grain">The size of a pixel in the world, as long as there are enough of them.</param>
    public SunView(Vector3 direction, Bounds shown, float grain)
    {
        Direction = direction;
        lowest = shown.Min.Y;
        Rotation = Angles.Look(direction);
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));
        var seen = shown.Transform(turn);
        var size = MathF.Max(seen.Size.X, seen.Size.Y) * (1 + Margin);
        Pixels = (int)Math.Clamp(size / grain, 1, SunMap.Size);
        Grain = size / Pixels;
        var (near, far) = (seen.Min.Z - Headroom, seen.Max.Z + size * Margin);
        Depth = far - near;
        ToClip = turn * Matrix4x4.CreateTranslation(-seen.Center.X, -seen.Center.Y, -(near + far) / 2)
            * Matrix4x4.CreateScale(2 / size, 2 / size, 2 / Depth);
    }

    public Vector3 Direction { get; }

    public Quaternion Rotation { get; }

    /// <summary>How many it takes in each direction.</summary>
    public int Pixels { get; }

    /// <summary>The size of each of them in the world.</summary>
    public float Grain { get; }

    public float Depth { get; }

    public Matrix4x4 ToClip { get; }

    /// <summary>From the world to the map: in pixels, and from 0 to 1 in depth.</summary>
    public Matrix4x4 ToMap => ToClip * Matrix4x4.CreateTranslation(1, 1, 1)
        * Matrix4x4.CreateScale(Pixels / 2f, Pixels / 2f, 0.5f);

    /// <summary>How far the shadow of something can reach before it is below everything.</summary>
    public Vector3 WayToBelow(Bounds thing) =>
        Direction * Math.Clamp((thing.Max.Y - lowest) / MathF.Max(-Direction.Y, 0.01f), 0, Headroom);

    /// <summary>Good enough for a picture too: it shows all of it, and not much else.</summary>
    public bool Suits(Vector3 direction, Bounds shown)
    {
        if (direction != Direction)
            return false;
        var seen = shown.Transform(ToClip);
        var reach = Vector3.Max(Vector3.Abs(seen.Min), Vector3.Abs(seen.Max));
        return reach is { X: <= 1, Y: <= 1, Z: <= 1 } && MathF.Max(seen.Size.X, seen.Size.Y) > 1;
    }
}
