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
