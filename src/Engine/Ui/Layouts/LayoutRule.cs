using System.Numerics;

namespace Fairground.Engine;

/// <summary>Something that sizes or places rectangles when their content or their surroundings change.</summary>
public abstract class LayoutRule : LayoutPart
{
    Vector2 placedSize = new(float.NaN);
    int seenVersion = -1;

    /// <summary>Waits for its turn to be placed anew.</summary>
    [NotAuthored]
    internal bool IsOutdated { get; set; }

    [NotAuthored]
    internal bool IsJoined { get; set; }

    protected override void OnEnable()
    {
        Layout.Join(this);
        base.OnEnable();
    }

    /// <summary>Its size follows from anchors, so that nobody tells it when it changes.</summary>
    internal virtual bool WasResized()
    {
        _ = Transform.Matrix;
        if (Transform.Version == seenVersion)
            return false;
        seenVersion = Transform.Version;
        if (Rect.Size == placedSize)
            return false;
        placedSize = Rect.Size;
        return true;
    }
}
