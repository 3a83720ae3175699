using System.Numerics;

namespace Fairground.Engine;

/// <summary>A lens at its place, before a window of some shape: all maths between the world and the screen.</summary>
readonly struct View
{
    readonly Matrix4x4 toCamera;

    public View(Lens lens, Vector3 eye, Quaternion rotation, float aspect)
    {
        (Lens, Eye, Rotation, Aspect) = (lens, eye, rotation, aspect);
        toCamera = Matrix4x4.CreateTranslation(-eye) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(rotation));
        ToClip = toCamera * lens.ToClip(aspect);
        Frustum = new Frustum(ToClip);
    }

    public Lens Lens { get; }

    public Vector3 Eye { get; }

    public Quaternion Rotation { get; }

    /// <summary>Width by height.</summary>
    public float Aspect { get; }

    /// <summary>From the world to clip space, whose axes all go from -1 to 1.</summary>
    public Matrix4x4 ToClip { get; }

    public Frustum Frustum { get; }

    /// <summary>From a point to the camera, as long as it may be.</summary>
    public Vector3 TowardsEye(Vector3 world) => Lens.IsParallel ? Vector3.Transform(-Vector3.UnitZ, Rotation) : Eye - world;

    /// <summary>How large one unit is at a point, in pixels, in steps: what is drawn for one of them lasts a while.</summary>
    public float PixelsAt(Vector3 world)
    {
        var pixels = Display.Size.Y / 2 / ReachAt(DepthOf(world));
        return MathF.Pow(2, MathF.Ceiling(MathF.Log2(pixels)));
    }

    /// <summary>Half of the height that is seen at some distance.</summary>
    public float ReachAt(float depth) => Lens.Slope * (Lens.IsParallel ? 1 : MathF.Max(depth, Lens.Near));

    public float DepthOf(Vector3 world) => Vector3.Transform(world, toCamera).Z;

    /// <summary>From 0 to 1 in both directions, and the distance along the line of sight: behind the eye it is negative.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var seen = Vector4.Transform(world, ToClip);
        return new Vector3(seen.X / seen.W / 2 + 0.5f, seen.Y / seen.W / 2 + 0.5f, DepthOf(world));
    }

    /// <summary>The point of the world at a place of the viewport, that far along the line of sight.</summary>
    public Vector3 ToWorld(Vector3 viewport)
    {
        var reach = Lens.Slope * (Lens.IsParallel ? 1 : viewport.Z);
        var shift = Lens.ShiftAt(viewport.Z);
        var local = new Vector3((2 * viewport.X - 1) * reach * Aspect - shift.X, (2 * viewport.Y - 1) * reach - shift.Y, viewport.Z);
        return Eye + Vector3.Transform(local, Rotation);
    }

    /// <summary>Begins where the camera begins to see.</summary>
    public Ray RayThrough(Vector2 viewport)
    {
        var near = ToWorld(new Vector3(viewport, Lens.Near));
        return new Ray(near, Vector3.Normalize(ToWorld(new Vector3(viewport, Lens.Near + 1)) - near));
    }
}
