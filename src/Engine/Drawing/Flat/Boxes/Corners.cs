namespace Fairground.Engine;

/// <summary>How round the corners of a box are, in canvas units. One number is enough for equal ones.</summary>
public readonly record struct Corners(float TopLeft, float TopRight, float BottomRight, float BottomLeft)
{
    public static implicit operator Corners(float all) => new(all, all, all, all);
}
