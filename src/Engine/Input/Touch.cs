using System.Numerics;

namespace Fairground.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Resting,
    Ended,
}

/// <summary>
/// A finger on the screen, in pixels from the lower left corner. The mouse's left button is touch 0. A touch still
/// counts in the frame in which it ends.
/// </summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Movement)
{
    /// <summary>
    /// Where it was before it moved in this frame. One that has just come down may be elsewhere by now, but it means what lay there.
    /// </summary>
    public Vector2 Start => Position - Movement;
}

public enum PointerMode
{
    Free,

    /// <summary>The pointer can't leave the window.</summary>
    Confined,

    /// <summary>The pointer is hidden in the middle of the window; only its movement counts.</summary>
    Locked,
}
