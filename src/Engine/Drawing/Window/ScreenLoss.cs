using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Hears that a Linux screen goes away, or takes the window with it, as happens to whoever logs off. Nobody is told before, and the
/// screen's library ends the program at once.
/// </summary>
static unsafe partial class ScreenLoss
{
    const string Library = "libX11.so.6";

    /// <summary>The one refusal that the library overlooks, too: the screen doesn't know how to do something.</summary>
    const int Unknown = 17;

    /// <summary>What must be done before. The screen answers no questions by then.</summary>
    [KeptBetweenRuns("Whoever sets it takes it back.")]
    public static Action? Ending { get; set; }

    public static void Listen()
    {
        // Where there is no such library, no window opens, and that is told elsewhere.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return;
        delegate* unmanaged[Cdecl]<nint, int> loss = &OnLoss;
        delegate* unmanaged[Cdecl]<nint, byte*, int> refusal = &OnRefusal;
        HearLoss((nint)loss);
        HearRefusals((nint)refusal);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnLoss(nint display) => End("The screen has gone");

    // Its kind and what was asked for stand behind four fields, each as large as an address.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnRefusal(nint display, byte* refusal)
    {
        var (kind, request) = (refusal[4 * sizeof(nint)], refusal[4 * sizeof(nint) + 1]);
        return kind == Unknown ? 0 : End($"The screen refuses request {request} with error {kind}, as after it has taken the window away");
    }

    // The library's own way out waits for the picture that is being drawn, and sometimes forever.
    static int End(string reason)
    {
        Log.Info($"{reason}: the game ends.");
        Ending?.Invoke();
        Exit(1);
        return 0;
    }

    [LibraryImport(Library, EntryPoint = "XSetIOErrorHandler")]
    private static partial nint HearLoss(nint handler);

    [LibraryImport(Library, EntryPoint = "XSetErrorHandler")]
    private static partial nint HearRefusals(nint handler);

    [LibraryImport("libc", EntryPoint = "_exit")]
    private static partial void Exit(int code);
}
