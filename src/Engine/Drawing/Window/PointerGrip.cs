using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Tells whether the window library can hold the pointer in the window, and sees to it that it lets go. On Linux it does neither itself.
/// </summary>
static unsafe partial class PointerGrip
{
    /// <summary>Presses, releases and movements.</summary>
    const uint Events = 1 << 2 | 1 << 3 | 1 << 6;

    const int SharesEvents = 1, GoesOn = 1, Granted = 0, Now = 0;

    static readonly delegate* unmanaged[Cdecl]<nint> display =
        (delegate* unmanaged[Cdecl]<nint>)HiddenFunctions.Find("glfwGetX11Display");
    static readonly delegate* unmanaged[Cdecl]<void*, nint> numberOf =
        (delegate* unmanaged[Cdecl]<void*, nint>)HiddenFunctions.Find("glfwGetX11Window");

    /// <summary>
    /// False while the window isn't on the screen, or another program holds the pointer; true where the library hides the way to ask.
    /// </summary>
    public static bool IsFree()
    {
        if (display is null || numberOf is null)
            return true;
        var window = numberOf(HiddenFunctions.Window);
        if (Grab(display(), window, SharesEvents, Events, GoesOn, GoesOn, window, 0, Now) != Granted)
            return false;
        // The library lets go only of what it has taken itself.
        Ungrab(display(), Now);
        return true;
    }

    /// <summary>
    /// The library lets go only while the window has the focus, or when it hears that this has gone. Where it hasn't heard that yet, the
    /// pointer would stay in the middle of the window, whatever the player does.
    /// </summary>
    public static void LetGo()
    {
        Raylib.EnableCursor();
        if (display is null || numberOf is null || !Raylib.IsWindowFocused())
            return;
        FindFocus(display(), out var focused, out _);
        if (focused == numberOf(HiddenFunctions.Window))
            return;
        // As if it held it still: it lets go when it hears of the focus.
        Raylib.DisableCursor();
        Raylib.PollInputEvents();
        Raylib.EnableCursor();
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XGrabPointer")]
    private static partial int Grab(
        nint display, nint window, int sharesEvents, uint events, int pointerMode, int keyboardMode, nint limits, nint picture, nint time);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetInputFocus")]
    private static partial int FindFocus(nint display, out nint window, out int goesTo);

    [LibraryImport("libX11.so.6", EntryPoint = "XUngrabPointer")]
    private static partial int Ungrab(nint display, nint time);
}
