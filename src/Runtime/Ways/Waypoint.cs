using System.Numerics;

namespace Fairground.Runtime;

public enum WaypointType
{
    None = 0,
    Finish = 1,
    Start = 2,
    Stop = 3,
}

/// <summary>A point of a <see cref="Way"/>.</summary>
public sealed class Waypoint : Component
{
    /// <summary>When somebody chooses this point as his next.</summary>
    public SceneEvent CallbackOnSelect { get; } = new();

    /// <summary>Its place in the way, or -1 while it has no number.</summary>
    public int Index { get; set; } = -1;

    public WaypointType Type { get; set; }

    /// <summary>Who is so near has reached it.</summary>
    public float Radius { get; set; } = 5;

    /// <summary>Where it was in the world when it woke: it doesn't follow its object.</summary>
    [NotAuthored]
    public Vector3 Position { get; set; }

    protected override void OnWake() => Position = Transform.Position;

    public void Select() => CallbackOnSelect.Raise(this);
}
