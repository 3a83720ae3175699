using System.Numerics;

namespace Fairground.Engine;

/// <summary>A stick on the screen. It pushes named axes, as keys and the sticks of a game pad do.</summary>
public sealed class Stick : Control, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    public string HorizontalAxis { get; set; } = "Horizontal";

    public string VerticalAxis { get; set; } = "Vertical";

    /// <summary>How far it is to be pushed until it counts as 1, in canvas units.</summary>
    public float Radius { get; set; } = 90;

    /// <summary>The part that goes with the finger.</summary>
    public RectTransform? Knob { get; set; }

    /// <summary>To the right and up, no longer than 1.</summary>
    [NotAuthored]
    public Vector2 Value
    {
        get;
        private set
        {
            field = value;
            Input.Push(HorizontalAxis, value.X);
            Input.Push(VerticalAxis, value.Y);
            if (Knob is not null)
                Knob.AnchoredPosition = value * Radius;
        }
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Follow(pointer);

    void IDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    void IPointerUp.OnPointerUp(PointerEvent pointer) => Value = Vector2.Zero;

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) { }

    void IEndDrag.OnEndDrag(PointerEvent pointer) { }

    // Whoever holds it while it disappears has let go of it.
    protected override void OnDisable() => Value = Vector2.Zero;

    void Follow(PointerEvent pointer)
    {
        if (!Interactable || Radius <= 0)
            return;
        var way = (pointer.In(Rect) - Rect.Local.Center) / Radius;
        Value = way / MathF.Max(1, way.Length());
    }
}
