using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Hears what Windows tells the window and the window library keeps to itself: that the player logs off, and every press.
/// A tap on a touch screen is a press and a release at once, which nobody sees who looks once a frame.
/// </summary>
static unsafe partial class WindowMessages
{
    const int Procedure = -4;
    const uint SessionEnds = 0x16, LeftDown = 0x201, RightDown = 0x204, MiddleDown = 0x207;

    [KeptBetweenRuns("The window keeps it for as long as it is open.")]
    static nint former;

    /// <summary>How often the left, the right and the middle button went down.</summary>
    static readonly int[] presses = new int[3];

    /// <summary>What must be done before Windows ends the program. It does so as soon as its window has answered.</summary>
    [KeptBetweenRuns("Whoever sets it takes it back.")]
    public static Action? Ending { get; set; }

    public static void Listen()
    {
        if (!OperatingSystem.IsWindows() || !Environment.Is64BitProcess)
            return;
        delegate* unmanaged<nint, uint, nint, nint, nint> hear = &Hear;
        former = Replace((nint)Raylib.GetWindowHandle(), Procedure, (nint)hear);
    }

    /// <summary>How often a button went down since the last time that somebody asked; 0 where nobody tells.</summary>
    public static int TakePresses(int button)
    {
        if (button >= presses.Length)
            return 0;
        var taken = presses[button];
        presses[button] = 0;
        return taken;
    }

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nint word, nint more)
    {
        if (message is LeftDown or RightDown or MiddleDown)
            presses[(message - LeftDown) / (RightDown - LeftDown)]++;
        if (message == SessionEnds && word != 0)
            Ending?.Invoke();
        return Pass(former, window, message, word, more);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint Replace(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint Pass(nint procedure, nint window, uint message, nint word, nint more);
}
