namespace Fairground.Engine;

/// <summary>A named value from -1 to 1: from keys, from a game pad's stick, or from the mouse without limits.</summary>
public sealed record Axis(Key[] Negative, Key[] Positive, GamePadAxis? Stick = null, Func<float>? Device = null)
{
    /// <summary>A resting stick is never quite in the middle.</summary>
    const float DeadZone = 0.19f;

    internal float Read()
    {
        if (Device is not null)
            return Device();
        var tilt = Stick is { } stick ? Input.Axis(stick) : 0;
        var keys = (Input.IsAnyDown(Positive) ? 1 : 0) - (Input.IsAnyDown(Negative) ? 1 : 0);
        return keys != 0 || MathF.Abs(tilt) < DeadZone ? keys : tilt;
    }
}

/// <summary>
/// What the games' named buttons and axes stand for. Games add names and change them: keys as the player likes them.
/// </summary>
public sealed class Controls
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
