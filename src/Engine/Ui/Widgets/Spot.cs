using System.Numerics;

namespace Fairground.Engine;

/// <summary>A place within a rectangle to hold on to.</summary>
public enum Spot
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Middle,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

static class Spots
{
    /// <summary>The point of the rectangle, both axes from 0 to 1.</summary>
    public static Vector2 Point(this Spot spot) => new((int)spot % 3 / 2f, 1 - (int)spot / 3 / 2f);
}
