using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Whoever ends the game from outside, with Ctrl+C, by closing its terminal or by shutting the system down, lets it
/// save first. Asked a second time it ends at once.
/// </summary>
sealed class EndSignals : IDisposable
{
    readonly ManualResetEventSlim hasEnded = new();
    readonly List<PosixSignalRegistration> registrations;
    volatile bool wereHeard;
    long first;

    public EndSignals() => registrations =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, Hear),
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, Hear),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, Hear),
    ];

    public bool WereHeard => wereHeard;

    public void Dispose()
    {
        hasEnded.Set();
        registrations.ForEach(registration => registration.Dispose());
    }

    void Hear(PosixSignalContext signal)
    {
        // A session's end and a closed terminal say it twice at once.
        if (!wereHeard)
            first = System.Diagnostics.Stopwatch.GetTimestamp();
        signal.Cancel = System.Diagnostics.Stopwatch.GetElapsedTime(first).TotalSeconds < 2;
        wereHeard = true;
        // Windows ends whoever comes back from here after his terminal was closed.
        if (OperatingSystem.IsWindows() && signal.Signal == PosixSignal.SIGHUP)
            hasEnded.Wait();
    }
}
