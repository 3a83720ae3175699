using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Hears of every click and every notch of the wheel when it happens. Asked once a frame, the window library knows
/// only whether a button is down at that moment: the quick clicks of a slow frame would be lost.
/// </summary>
static unsafe class MouseEvents
{
    const int Pressed = 1;

    // What the library itself does with them, so that its own state stays right.
    [KeptBetweenRuns("The library keeps it for as long as the window is open.")]
    static delegate* unmanaged[Cdecl]<void*, int, int, int, void> formerButton;
    [KeptBetweenRuns("The library keeps it for as long as the window is open.")]
    static delegate* unmanaged[Cdecl]<void*, double, double, void> formerWheel;
    [KeptBetweenRuns("The library keeps it for as long as the window is open.")]
    static delegate* unmanaged[Cdecl]<void*, int, void> formerEntry;

    [KeptBetweenRuns("It is asked for in each frame.")]
    static bool hasEntered;

    /// <summary>False where the library hides the way to it.</summary>
    public static bool Listen()
    {
        var setButton = (delegate* unmanaged[Cdecl]<void*, void*, void*>)HiddenFunctions.Find("glfwSetMouseButtonCallback");
        var setWheel = (delegate* unmanaged[Cdecl]<void*, void*, void*>)HiddenFunctions.Find("glfwSetScrollCallback");
        var setEntry = (delegate* unmanaged[Cdecl]<void*, void*, void*>)HiddenFunctions.Find("glfwSetCursorEnterCallback");
        if (setButton is null || setWheel is null || setEntry is null)
            return false;
        var window = HiddenFunctions.Window;
        delegate* unmanaged[Cdecl]<void*, int, int, int, void> button = &OnButton;
        delegate* unmanaged[Cdecl]<void*, double, double, void> wheel = &OnWheel;
        delegate* unmanaged[Cdecl]<void*, int, void> entry = &OnEntry;
        formerButton = (delegate* unmanaged[Cdecl]<void*, int, int, int, void>)setButton(window, button);
        formerWheel = (delegate* unmanaged[Cdecl]<void*, double, double, void>)setWheel(window, wheel);
        formerEntry = (delegate* unmanaged[Cdecl]<void*, int, void>)setEntry(window, entry);
        return true;
    }

    /// <summary>Whether the pointer has come into the window since the last time that somebody asked.</summary>
    public static bool TakeEntry()
    {
        var taken = hasEntered;
        hasEntered = false;
        return taken;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnButton(void* window, int button, int action, int modifiers)
    {
        formerButton(window, button, action, modifiers);
        var key = Key.MouseLeft + button;
        if (key > Key.MouseBack)
            return;
        // The mouse may have moved on before the frame's end.
        if (Input.PointerMode != PointerMode.Locked)
            Input.Devices.MoveMouse(WindowMouse.Position);
        if (action == Pressed)
            Input.Devices.Press(key);
        else
            Input.Devices.Release(key);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnWheel(void* window, double left, double up)
    {
        formerWheel(window, left, up);
        Input.Devices.Scroll(new Vector2((float)-left, (float)up));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnEntry(void* window, int isInside)
    {
        formerEntry(window, isInside);
        hasEntered |= isInside != 0;
    }
}
