/*
 * Reads and changes a widget's tint and the place, scale, size and turn of its rectangle. The
 * properties keep no copy of their own: getters ask the element or its rectangle, and setters go
 * through the Set methods with absolute values, so the limits kept there hold either way.
 */
using System.Numerics;

namespace Fairground.Runtime;

// Its colour and where it is. Relative values are added to the present ones.
public sealed partial class QeltWidget
{
    public Color Color { get => Widget.Tint; set => SetColor(value, withAlpha: true); }

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    public Vector2 Position { get => Rect.AnchoredPosition; set => SetPos(value); }

    public Vector2 Scale { get => Rect.LocalScale.AsVector2(); set => SetScale(value); }

    public Vector2 Size { get => Rect.SizeDelta; set => SetSize(value); }

    /// <summary>In degrees.</summary>
    public Vector3 Rotation { get => Rect.LocalEulerAngles; set => SetRot(value); }

    /// <summary>
    /// Without withAlpha the present opacity stays: a colour with alpha 1 set on a tint with alpha
    /// 0.3 ends at 0.3.
    /// </summary>
    public void SetColor(Color color, bool withAlpha = false) =>
        Widget.Tint = withAlpha ? color : color.WithAlpha(Color.A);

    public void SetPos(Vector2 pos, bool relative = false)
    {
        Rect.AnchoredPosition = relative ? Position + pos : pos;
        // Depth returns to 0 with every call, so a Z that a Move animation wrote is lost.
        Rect.LocalPosition = Rect.LocalPosition with { Z = 0 };
    }

    /// <summary>
    /// The sum is made here, so SetPos gets an absolute place: from X 10, a relative 5 gives 15.
    /// </summary>
    public void SetXPos(float x, bool relative = false) => SetPos(new(relative ? Position.X + x : x, Position.Y));

    public void SetYPos(float y, bool relative = false) => SetPos(new(Position.X, relative ? Position.Y + y : y));

    /// <summary>Never less than nothing.</summary>
    public void SetScale(Vector2 scale, bool relative = false) =>
        Rect.LocalScale = new(Vector2.Max(relative ? Scale + scale : scale, Vector2.Zero), 1);

    /// <inheritdoc cref="SetScale"/>
    public void SetSize(Vector2 size, bool relative = false) =>
        Rect.SizeDelta = Vector2.Max(relative ? Size + size : size, Vector2.Zero);

    public void SetRot(Vector3 rotation, bool relative = false) =>
        Rect.LocalEulerAngles = relative ? Rotation + rotation : rotation;
}
