using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Opens around the middle of what it belongs to, but never beyond the edge of the screen. What is larger than that
/// becomes smaller.
/// </summary>
public sealed class StaysInside : Component
{
    const float Margin = 24;

    protected internal override bool NeedsRect => true;

    protected override void OnEnable()
    {
        if (GetAbove<Canvas>()?.Root is not { } canvas || Object.ChildCount == 0)
            return;
        Layout.Place(Object);
        (Rect.AnchoredPosition, Rect.LocalScale) = (Vector2.Zero, Vector3.One);
        var room = canvas.Rect.Size - new Vector2(2 * Margin);
        var size = Object.ChildAt(0).Rect!.Size * Rect.WorldScale.X;
        var shrunk = MathF.Min(1, MathF.Min(room.X / size.X, room.Y / size.Y));
        Rect.LocalScale = new Vector3(shrunk, shrunk, 1);
        var nearest = new Vector2(Margin) + size * shrunk / 2;
        var place = new Vector2(Rect.Position.X, Rect.Position.Y);
        Rect.Position = new Vector3(Vector2.Clamp(place, nearest, canvas.Rect.Size - nearest), Rect.Position.Z);
    }
}
