using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Whoever ends the game from outside, with Ctrl+C, by closing its terminal or by shutting the system down, lets it
/// save first. Asked once more a little later it ends at once.
/// </summary>
sealed class EndSignals : IDisposable
{
    /// <summary>A session that ends and a terminal that closes say it twice at once.</summary>
    static readonly TimeSpan oneBreath = TimeSpan.FromSeconds(2);

    readonly ManualResetEventSlim hasEnded = new();
    readonly List<PosixSignalRegistration> registrations;
    volatile bool wereHeard;
    long first;

    public EndSignals()
    {
        registrations =
        [
            PosixSignalRegistration.Create(PosixSignal.SIGINT, Hear),
            PosixSignalRegistration.Create(PosixSignal.SIGTERM, Hear),
            PosixSignalRegistration.Create(PosixSignal.SIGHUP, Hear),
        ];
        WindowMessages.Ending = Leave;
        ScreenLoss.Ending = Save;
        ScreenLoss.Listen();
    }

    public bool WereHeard => wereHeard;

    public void Dispose()
    {
        WindowMessages.Ending = ScreenLoss.Ending = null;
        hasEnded.Set();
        registrations.ForEach(registration => registration.Dispose());
    }

    // Windows sends no signal to a program with a window when the player logs off. The window hears of it between two frames, and
    // there may be no further one. Where something is to be installed, Windows waits for the game to leave by itself.
    void Leave()
    {
        Window.Current?.KeepPlace();
        Save();
    }

    void Save()
    {
        wereHeard = true;
        Game.IsPaused = true;
        PlayerFiles.Folder.Finish();
    }

    void Hear(PosixSignalContext signal)
    {
        if (!wereHeard)
            first = Stopwatch.GetTimestamp();
        signal.Cancel = Stopwatch.GetElapsedTime(first) < oneBreath;
        wereHeard = true;
        // Windows ends whoever comes back from here after his terminal was closed.
        if (OperatingSystem.IsWindows() && signal.Signal == PosixSignal.SIGHUP)
            hasEnded.Wait();
    }
}
