using System.Numerics;

namespace Fairground.Engine;

/// <summary>Something that sizes or places rectangles when their content or their surroundings change.</summary>
public abstract class LayoutRule : Component
{
    Vector2 placedSize = new(float.NaN);
    int seenVersion = -1;

    protected internal override bool NeedsRect => true;

    /// <summary>Waits for its turn to be placed anew.</summary>
    [NotAuthored]
    internal bool IsOutdated { get; set; }

    [NotAuthored]
    internal bool IsJoined { get; set; }

    protected override void OnEnable()
    {
        Layout.Join(this);
        Layout.TellResized(Transform);
    }

    protected override void OnDisable() => Layout.TellResized(Transform);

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

    private protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        if (Object is not null)
            Layout.TellResized(Transform);
    }
}
