using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// A rectangle of an interface, y up. Its anchors are points of the parent's rectangle (0 to 1); what lies
/// between them grows with the parent. Whatever follows from anchors is right whenever it is read.
/// </summary>
public sealed class RectTransform : Transform
{
    static readonly Vector2 middle = new(0.5f, 0.5f);

    Vector2 anchorMin = middle;
    Vector2 anchorMax = middle;
    Vector2 pivot = middle;
    Vector2 anchoredPosition;
    Vector2 sizeDelta = new(100, 100);
    float depth;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the rectangle (0 to 1) that is its position and about which it turns and scales.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>From the anchors' point to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (anchoredPosition == value)
                return;
            anchoredPosition = value;
            TellMoved();
        }
    }

    /// <summary>How much larger the rectangle is than what lies between its anchors: its size, where they coincide.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    [NotAuthored]
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    [NotAuthored]
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The size it has now. Writing it keeps the anchors.</summary>
    [NotAuthored]
    public Vector2 Size
    {
        get => ParentSize * (anchorMax - anchorMin) + sizeDelta;
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>The rectangle in its own space, whose origin is the pivot.</summary>
    public Rect Local
    {
        get
        {
            var size = Size;
            return new Rect(-size.X * pivot.X, -size.Y * pivot.Y, size.X, size.Y);
        }
    }

    /// <summary>Fills the parent, leaving the same margin on all sides.</summary>
    public void Stretch(float margin = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        SetOffsets(new Vector2(margin), new Vector2(-margin));
    }

    Vector2 ParentSize => Above is RectTransform above ? above.Size : Vector2.Zero;

    private protected override Vector3 ReadLocalPosition()
    {
        var position = AnchorPoint() + anchoredPosition;
        return new Vector3(position, depth);
    }

    private protected override void WriteLocalPosition(Vector3 value)
    {
        depth = value.Z;
        anchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint();
    }

    // Where the pivot would be without an anchored position, in the parent's space.
    Vector2 AnchorPoint()
    {
        if (Above is not RectTransform above)
            return Vector2.Zero;
        return above.Size * (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot);
    }

    internal override void TakePlaceOf(Transform other)
    {
        base.TakePlaceOf(other);
        if (other is RectTransform rect)
        {
            (anchorMin, anchorMax, pivot) = (rect.anchorMin, rect.anchorMax, rect.pivot);
            (anchoredPosition, sizeDelta, depth) = (rect.anchoredPosition, rect.sizeDelta, rect.depth);
        }
        else if (other.LocalPosition is var position && position != Vector3.Zero)
        {
            WriteLocalPosition(position);
        }
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        sizeDelta = max - min;
        anchoredPosition = min + sizeDelta * pivot;
        TellResized();
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        TellResized();
    }

    void TellResized()
    {
        TellMoved();
        Layout.TellResized(this);
    }
}
