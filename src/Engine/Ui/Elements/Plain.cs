using System.Numerics;

namespace Fairground.Engine;

/// <summary>A rectangle in one colour, or in two that blend: for backgrounds and for what dims them.</summary>
public sealed class Plain : Element
{
    Color top = Color.White;
    Color bottom = Color.White;

    public Color Top { get => top; set => Set(ref top, value); }

    public Color Bottom { get => bottom; set => Set(ref bottom, value); }

    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color) =>
        painting.Fill(place, size, top * color, bottom * color);
}
