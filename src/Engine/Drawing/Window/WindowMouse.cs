using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Tells where the mouse is and what the player does with it, and holds it as the game wants. Desktops turn a finger
/// on a touch screen into the mouse as well.
/// </summary>
sealed class WindowMouse
{
    const int Buttons = 7;

    readonly bool hearsEvents = MouseEvents.Listen();
    readonly bool[] held = new bool[Buttons];
    PointerMode mode;
    bool isHidden;
    bool isPointerHeld;
    Vector2? last;

    /// <summary>In pixels from the lower left corner.</summary>
    public static Vector2 Position
    {
        get
        {
            var fromTop = Raylib.GetMousePosition() * PixelsPerUnit;
            return fromTop with { Y = Display.Size.Y - fromTop.Y };
        }
    }

    // Macs tell places in larger units than pixels.
    static Vector2 PixelsPerUnit => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;

    public void Report(Devices devices)
    {
        var holds = Input.PointerMode == PointerMode.Locked && CanHold;
        if (mode != Input.PointerMode || isHidden != Input.IsPointerHidden || isPointerHeld != holds)
            Hold(holds);
        if (!hearsEvents)
            Ask(devices);
        Move(devices);
        if (mode == PointerMode.Confined && Game.IsFocused && !Raylib.IsCursorOnScreen())
            BringBack();
    }

    void Move(Devices devices)
    {
        var (former, hasEntered, middle) = (last, MouseEvents.TakeEntry(), Display.Size / 2);
        last = Raylib.GetMousePosition();
        var movement = (last - former).GetValueOrDefault() * PixelsPerUnit;
        if (mode == PointerMode.Locked)
        {
            // Another window has another middle: nobody has moved there.
            devices.SetMouse(middle);
            // Nor into the window: it fetches the pointer itself when the player comes back to it, and comes to it with a new size.
            if (movement != Vector2.Zero && !hasEntered && isPointerHeld)
                devices.MoveMouse(middle + movement * new Vector2(1, -1));
            devices.SetMouse(middle);
        }
        else if (movement != Vector2.Zero)
        {
            devices.MoveMouse(Position);
        }
        else if (devices.MousePosition != Position)
        {
            // The window has changed under it.
            devices.SetMouse(Position);
        }
    }

    // Left to itself, the library fetches the pointer from the very desktop that moves the window by its title, and the window
    // follows it off the screen. Nor does it ask again once it was refused, as before a minimised window is to be seen.
    bool CanHold => !OperatingSystem.IsLinux() || (Raylib.IsWindowFocused() && (isPointerHeld || PointerGrip.IsFree()));

    void Hold(bool holds)
    {
        (mode, isHidden, isPointerHeld) = (Input.PointerMode, Input.IsPointerHidden, holds);
        if (isPointerHeld)
            Raylib.DisableCursor();
        else if (Raylib.IsCursorHidden())
            PointerGrip.LetGo();
        if (mode != PointerMode.Locked && isHidden)
            Raylib.HideCursor();
        // Its jump to the middle of the window is no movement of the player's.
        last = null;
    }

    // Its place is the last one that it had inside.
    static void BringBack()
    {
        var inside = Vector2.Clamp(Raylib.GetMousePosition(), Vector2.One, Display.Size / PixelsPerUnit - new Vector2(2));
        Raylib.SetMousePosition((int)inside.X, (int)inside.Y);
    }

    void Ask(Devices devices)
    {
        for (var i = 0; i < Buttons; i++)
        {
            bool isDown = Raylib.IsMouseButtonDown((MouseButton)i);
            for (var presses = WindowMessages.TakePresses(i); presses > 0; presses--)
            {
                // Pressed again, so it was let go in between.
                Switch(devices, i, isDown: false);
                Switch(devices, i, isDown: true);
            }
            Switch(devices, i, isDown);
        }
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
            devices.Scroll(wheel with { X = -wheel.X });
    }

    void Switch(Devices devices, int button, bool isDown)
    {
        if (held[button] == isDown)
            return;
        held[button] = isDown;
        // A finger presses where the mouse has never been.
        if (mode != PointerMode.Locked)
            devices.MoveMouse(Position);
        if (isDown)
            devices.Press(Key.MouseLeft + button);
        else
            devices.Release(Key.MouseLeft + button);
    }
}
