using System.Numerics;

namespace Fairground.Engine;

public enum PaintedKind
{
    Box,
    Text,
    Shape,
    Picture,
}

/// <summary>One thing on a painting, as it was put there.</summary>
public readonly record struct Painted
{
    public PaintedKind Kind { get; init; }

    /// <summary>From the thing's lower left corner to the canvas.</summary>
    public Matrix3x2 Place { get; init; }

    public Vector2 Size { get; init; }

    public Color Tint { get; init; }

    /// <summary>What lies outside is cut off, in canvas units.</summary>
    public Rect Clip { get; init; }

    /// <summary>The look of a box, the layout of a text, the picture.</summary>
    public object? Subject { get; init; }

    internal TextLook? TextLook { get; init; }

    internal float Pressed { get; init; }

    internal Margins Slice { get; init; }

    internal PictureFill Fill { get; init; }

    /// <summary>The corners of a shape among those of the painting.</summary>
    internal Range Corners { get; init; }

    /// <summary>The upright rectangle around it on the canvas, without shadows.</summary>
    public Rect Bounds => (Subject is TextLayout text ? text.Bounds : new Rect(0, 0, Size.X, Size.Y)).Transform(Place);
}
