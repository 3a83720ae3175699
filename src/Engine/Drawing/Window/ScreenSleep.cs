using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Keeps the screen on for somebody who only watches. Each system is asked in its own way; where there is none, the screen
/// goes dark when it always does.
/// </summary>
sealed partial class ScreenSleep : IDisposable
{
    const string Power = "/System/Library/Frameworks/IOKit.framework/IOKit";
    const string Foundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";

    bool isPrevented;

    /// <summary>On Linux a visitor of the screen who wants it on. It may sleep again when he leaves.</summary>
    nint display;

    /// <summary>The number of the wish on a Mac.</summary>
    uint wish;

    public void Prevent(bool prevents)
    {
        if (prevents == isPrevented)
            return;
        isPrevented = prevents;
        try
        {
            if (OperatingSystem.IsWindows())
                AskWindows(prevents);
            else if (OperatingSystem.IsMacOS())
                AskMac(prevents);
            else
                AskLinux(prevents);
        }
        catch (DllNotFoundException)
        {
            // It has no way to ask.
        }
    }

    public void Dispose() => Prevent(false);

    static void AskWindows(bool prevents)
    {
        const uint fromNowOn = 0x80000000, screen = 2;
        SetState(prevents ? fromNowOn | screen : fromNowOn);
    }

    void AskMac(bool prevents)
    {
        const uint utf8 = 0x08000100, isOn = 255;
        if (!prevents)
        {
            Release(wish);
            return;
        }
        var (kind, reason) = (Text(0, "PreventUserIdleDisplaySleep", utf8), Text(0, "A game is watched", utf8));
        Create(kind, isOn, reason, out wish);
        Forget(kind);
        Forget(reason);
    }

    void AskLinux(bool prevents)
    {
        if (display != 0)
            Close(display);
        display = prevents ? Open(0) : 0;
        // A screen that doesn't know the question would end the game.
        if (display == 0 || HasExtension(display, out _, out _) == 0 || GetVersion(display, out var major, out var minor) == 0
            || (major, minor).CompareTo((1, 1)) < 0)
            return;
        Suspend(display, 1);
        Flush(display);
    }

    [LibraryImport("kernel32", EntryPoint = "SetThreadExecutionState")]
    private static partial uint SetState(uint state);

    [LibraryImport(Power, EntryPoint = "IOPMAssertionCreateWithName")]
    private static partial int Create(nint kind, uint level, nint reason, out uint wish);

    [LibraryImport(Power, EntryPoint = "IOPMAssertionRelease")]
    private static partial int Release(uint wish);

    [LibraryImport(Foundation, EntryPoint = "CFStringCreateWithCString", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Text(nint allocator, string text, uint encoding);

    [LibraryImport(Foundation, EntryPoint = "CFRelease")]
    private static partial void Forget(nint thing);

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(nint name);

    [LibraryImport("libX11.so.6", EntryPoint = "XFlush")]
    private static partial int Flush(nint display);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);

    [LibraryImport("libXss.so.1", EntryPoint = "XScreenSaverQueryExtension")]
    private static partial int HasExtension(nint display, out int firstEvent, out int firstError);

    [LibraryImport("libXss.so.1", EntryPoint = "XScreenSaverQueryVersion")]
    private static partial int GetVersion(nint display, out int major, out int minor);

    [LibraryImport("libXss.so.1", EntryPoint = "XScreenSaverSuspend")]
    private static partial void Suspend(nint display, int isSuspended);
}
