using System.Numerics;

namespace Fairground.Engine;

/// <summary>One finger, or the mouse, as it is now. The same object from press to release.</summary>
public sealed class PointerEvent(int id)
{
    /// <summary>That of its touch; the mouse has 0.</summary>
    public int Id => id;

    /// <summary>In pixels from the lower left corner of the window.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Pixels since the last frame.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>What lies under the pointer.</summary>
    public SceneObject? Target { get; internal set; }

    /// <summary>What lay under it when the press began, or the list that the press has stopped.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>What is being dragged: the object whose handler heard the drag begin.</summary>
    public SceneObject? Dragged { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The press has stopped something in its flight, and was meant for nothing that flew by.</summary>
    internal bool HasStopped { get; set; }

    /// <summary>Notches of the mouse wheel in this frame.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>The pointer in a rectangle's own space, whose origin is the pivot.</summary>
    public Vector2 In(RectTransform rect) => Canvas.ToLocal(rect, Position);
}
