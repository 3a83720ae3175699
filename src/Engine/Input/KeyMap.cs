namespace Fairground.Engine;

/// <summary>
/// What the games' named buttons and axes stand for. Games add names and change them: keys as the player likes them.
/// </summary>
public sealed class KeyMap
{
    /// <summary>Looking around: axis units per pixel of the mouse, and per notch of its wheel.</summary>
    const float MouseSpeed = 0.05f;
    const float WheelSpeed = 0.1f;

    public Dictionary<string, Key[]> Buttons { get; } = new()
    {
        ["Fire1"] = [Key.MouseLeft, Key.LeftControl, Key.GamePadRightTrigger],
        ["Fire2"] = [Key.MouseRight, Key.LeftAlt, Key.GamePadLeftTrigger],
        ["Jump"] = [Key.Space, Key.GamePadSouth],
        ["Cancel"] = [Key.Escape, Key.GamePadEast],
    };

    public Dictionary<string, Axis> Axes { get; } = new()
    {
        ["Horizontal"] = new([Key.A, Key.Left, Key.GamePadLeft], [Key.D, Key.Right, Key.GamePadRight], GamePadAxis.LeftX),
        ["Vertical"] = new([Key.S, Key.Down, Key.GamePadDown], [Key.W, Key.Up, Key.GamePadUp], GamePadAxis.LeftY),
        ["Mouse_X"] = new([], [], Device: static () => Input.MouseMovement.X * MouseSpeed),
        ["Mouse_Y"] = new([], [], Device: static () => Input.MouseMovement.Y * MouseSpeed),
        ["Mouse_Scroll"] = new([], [], Device: static () => Input.Wheel.Y * WheelSpeed),
    };
}
