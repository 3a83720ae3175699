using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Shows the world from its object's place, looking forward. Places on the screen count from its lower left corner.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>How much it sees from top to bottom, in degrees.</summary>
    public float Angle { get; set; } = 40;

    /// <summary>Everything keeps its size, however far away it is.</summary>
    public bool IsParallel { get; set; }

    /// <summary>How much it sees from top to bottom with parallel sight, in units.</summary>
    public float Height { get; set; } = 10;

    /// <summary>With parallel sight, how far things are shifted to the right and up for each unit that they are behind the front.</summary>
    public Vector2 Slant { get; set; }

    /// <summary>How far away that front is: what is there stays in its place.</summary>
    public float SlantFrom { get; set; }

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 300;

    /// <summary>Higher ones are drawn over lower ones.</summary>
    public int Order { get; set; }

    /// <summary>Those that it sees.</summary>
    public LayerMask Layers { get; set; }

    /// <summary>
    /// Things darken each other. What is held close before the eye can do without: the sun would need a second map of all
    /// that is around.
    /// </summary>
    public bool HasShadows { get; set; } = true;

    /// <summary>Without one it draws over what earlier cameras have left.</summary>
    public Background? Background { get; set; } = new Background(Color.Hex(0xDDF0FF), Color.Hex(0xA8D0FF));

    internal View View => new(
        new Lens(IsParallel ? 0 : Angle, Height, Near, Far) { Slant = Slant, SlantFrom = SlantFrom },
        Transform.Position, Transform.Rotation * Tremor, Display.Size.X / Display.Size.Y);

    /// <summary>What it saw when it last looked.</summary>
    internal List<Drawer> Seen { get; } = [];

    /// <summary>The angle at which so many times as much is seen.</summary>
    public static float Widen(float angle, float times) =>
        float.RadiansToDegrees(2 * MathF.Atan(times * MathF.Tan(float.DegreesToRadians(angle) / 2)));

    /// <summary>From 0 to 1 in both directions, and the distance along the line of sight: behind the eye it is negative.</summary>
    public Vector3 ToViewport(Vector3 world) => View.ToViewport(world);

    /// <summary>The same in pixels.</summary>
    public Vector3 ToScreen(Vector3 world) => ToViewport(world) * new Vector3(Display.Size, 1);

    /// <summary>The point at some pixel, that far along the line of sight.</summary>
    public Vector3 ToWorld(Vector3 screen) => View.ToWorld(screen / new Vector3(Display.Size, 1));

    public Ray RayThrough(Vector2 screen) => View.RayThrough(screen / Display.Size);

    // A blow is felt in real time: slow motion would make a swing of it.

    (float Degrees, float Seconds, double Start) shake;

    /// <summary>Trembles for a while, less and less. Of several blows the strongest is felt.</summary>
    public void Shake(float degrees, float seconds = 0.5f)
    {
        if (degrees >= ShakeLeft)
            shake = (degrees, seconds, Time.UnscaledNow);
    }

    float ShakeLeft => shake.Degrees * MathF.Max(0, 1 - (float)(Time.UnscaledNow - shake.Start) / MathF.Max(shake.Seconds, 0.001f));

    Quaternion Tremor
    {
        get
        {
            if (ShakeLeft is not (> 0 and var degrees))
                return Quaternion.Identity;
            var now = (float)(Time.UnscaledNow - shake.Start);
            return Angles.FromEuler(
                degrees * new Vector3(MathF.Sin(53 * now), MathF.Sin(61 * now + 2), MathF.Sin(47 * now + 4)));
        }
    }

    protected override void OnEnable() => Cameras.Join(this);

    protected override void OnDisable() => Cameras.Leave(this);
}
