using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Tells what the player does with his game pad. Any will do: other things that are plugged in may have the first numbers.
/// </summary>
sealed class WindowPad
{
    const int Pads = 4, Buttons = 17, Axes = 6;

    readonly bool[] held = new bool[Buttons];
    readonly float[] tilts = new float[Axes];
    readonly List<int> heard = new(Pads);

    public void Report(Devices devices)
    {
        var wasHeard = heard.Count > 0;
        heard.Clear();
        // In another window it plays another game.
        for (var pad = 0; pad < Pads && Raylib.IsWindowFocused(); pad++)
        {
            if (Raylib.IsGamepadAvailable(pad))
                heard.Add(pad);
        }
        // One that was pulled out lets go of everything, once.
        if (heard.Count == 0 && !wasHeard)
            return;
        for (var i = 0; i < Buttons; i++)
            Switch(devices, i, IsDown(GamepadButton.LeftFaceUp + i));
        for (var i = 0; i < Axes; i++)
            Tilt(devices, i, Tilted((GamepadAxis)i));
    }

    bool IsDown(GamepadButton button)
    {
        foreach (var pad in heard)
        {
            if (Raylib.IsGamepadButtonDown(pad, button))
                return true;
        }
        return false;
    }

    /// <summary>The farthest from where it rests: a stick in its middle, a trigger at its lower end.</summary>
    float Tilted(GamepadAxis axis)
    {
        var farthest = 0f;
        for (var i = 0; i < heard.Count; i++)
        {
            var tilt = Raylib.GetGamepadAxisMovement(heard[i], axis);
            if (i == 0 || (axis < GamepadAxis.LeftTrigger ? MathF.Abs(tilt) > MathF.Abs(farthest) : tilt > farthest))
                farthest = tilt;
        }
        return farthest;
    }

    void Switch(Devices devices, int button, bool isDown)
    {
        if (held[button] == isDown)
            return;
        held[button] = isDown;
        if (isDown)
            devices.Press(Key.GamePadUp + button);
        else
            devices.Release(Key.GamePadUp + button);
    }

    void Tilt(Devices devices, int axis, float value)
    {
        if ((GamePadAxis)axis is GamePadAxis.LeftY or GamePadAxis.RightY)
            value = -value;
        if (tilts[axis] == value)
            return;
        tilts[axis] = value;
        devices.Tilt((GamePadAxis)axis, value);
    }
}
