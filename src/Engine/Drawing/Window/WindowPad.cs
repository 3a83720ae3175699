using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Tells what the player does with the first game pad.</summary>
sealed class WindowPad
{
    const int Buttons = 17, Axes = 6;

    readonly bool[] held = new bool[Buttons];
    readonly float[] tilts = new float[Axes];
    bool isThere;

    public void Report(Devices devices)
    {
        var wasThere = isThere;
        isThere = Raylib.IsGamepadAvailable(0);
        // One that was pulled out lets go of everything, once.
        if (!isThere && !wasThere)
            return;
        for (var i = 0; i < Buttons; i++)
            Switch(devices, i, isThere && Raylib.IsGamepadButtonDown(0, GamepadButton.LeftFaceUp + i));
        for (var i = 0; i < Axes; i++)
            Tilt(devices, i, isThere ? Raylib.GetGamepadAxisMovement(0, (GamepadAxis)i) : 0);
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
