using System.Numerics;

namespace Fairground.Engine;

/// <summary>A number that the player sets by dragging, or that a bar only shows.</summary>
public sealed class Slider : Control, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    float value;
    float min;
    float max = 1;
    bool isWhole;
    float shown = float.NaN;

    public SceneEvent<float> Changed { get; } = new();

    public float Min { get => min; set => Set(ref min, value); }

    public float Max { get => max; set => Set(ref max, value); }

    /// <summary>Only whole numbers.</summary>
    public bool IsWhole
    {
        get => isWhole;
        set
        {
            var before = Value;
            isWhole = value;
            Report(before);
        }
    }

    /// <summary>Always within the limits, whichever were set first.</summary>
    public float Value
    {
        get
        {
            var whole = isWhole ? MathF.Round(value) : value;
            return Math.Clamp(whole, min, MathF.Max(min, max));
        }
        set => Set(ref this.value, float.IsNaN(value) ? 0 : value);
    }

    /// <summary>The value as a part of the way from the least to the most.</summary>
    [NotAuthored]
    public float Part
    {
        get => max > min ? (Value - min) / (max - min) : 0;
        set => Value = min + (max - min) * value;
    }

    /// <summary>Grows with the value, from the left end of its parent.</summary>
    public RectTransform? Fill { get; set; }

    /// <summary>Moves with the value along its parent.</summary>
    public RectTransform? Handle { get; set; }

    /// <summary>How fast fill and handle follow the value; 0 for at once.</summary>
    public float Haste { get; set; }

    protected override void OnEnable() => Show(Part);

    protected internal override void OnUpdate()
    {
        if (shown != Part)
            Show(Haste > 0 ? Easing.Towards(shown, Part, Haste) : Part);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Follow(pointer);

    void IDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    // The list around it must not take the drag for its own.
    void IBeginDrag.OnBeginDrag(PointerEvent pointer) { }

    void IEndDrag.OnEndDrag(PointerEvent pointer) { }

    void Follow(PointerEvent pointer)
    {
        var track = Handle?.Object.Parent?.Rect ?? Rect;
        if (!Interactable || track.Width <= 0)
            return;
        Part = Math.Clamp((pointer.In(track).X - track.Local.X) / track.Width, 0, 1);
        Show(Part);
    }

    void Show(float part)
    {
        shown = part;
        if (Fill is not null)
            Fill.AnchorMax = new Vector2(part, Fill.AnchorMax.Y);
        if (Handle is null)
            return;
        Handle.AnchorMin = new Vector2(part, Handle.AnchorMin.Y);
        Handle.AnchorMax = new Vector2(part, Handle.AnchorMax.Y);
    }

    void Set(ref float field, float wanted)
    {
        var before = Value;
        field = wanted;
        Report(before);
    }

    void Report(float before)
    {
        if (!IsReporting)
            return;
        // From here on the limits are settled: a value beyond them is given up.
        value = Value;
        if (value != before)
            Changed.Raise(this, value);
    }
}
