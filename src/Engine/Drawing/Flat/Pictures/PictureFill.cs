namespace Fairground.Engine;

/// <summary>The way in which a picture fills up, as a bar or as a ring that begins at the top.</summary>
public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,
    Clockwise,
    Counterclockwise,
}

/// <summary>Shows a part of a picture, from nothing at 0 to all of it at 1.</summary>
public readonly record struct PictureFill(float Amount, FillDirection Direction = FillDirection.Right);
