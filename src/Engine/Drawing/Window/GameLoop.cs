using System.Diagnostics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Plays a game in a window, frame after frame, until the player, the system or the game itself ends it.</summary>
public static class GameLoop
{
    /// <summary>How long a minimised game sleeps at a time: it comes back at once, and the machine has no work.</summary>
    const double RestSeconds = 0.05;

    /// <summary>False where there is no screen to play on.</summary>
    /// <param name="game">Stands on the window. In small letters it is the name of the folder with the player's files.</param>
    /// <param name="begin">Asks for the first scene. Runs while the window is still opening.</param>
    public static bool Play(string game, bool isWide, Action begin)
    {
        Game.Reset();
        Platform.Connect(game.ToLowerInvariant());
        using var signals = new EndSignals();
        var beginning = Task.Run(begin);
        FontSheet.Prepare();
        using var window = Window.Open(game, isWide);
        if (window is null)
            return false;
        beginning.GetAwaiter().GetResult();
        using var sound = SoundDevice.Open();
        try
        {
            var pace = new FramePace();
            Continue(window, pace);
            Log.Info($"{game} {Platform.Version} was on screen after {SinceStart.TotalMilliseconds:0} ms.");
            while (!Game.IsQuitting && !Window.IsClosing && !signals.WereHeard)
                Continue(window, pace);
        }
        finally
        {
            Game.End();
        }
        return true;
    }

    static TimeSpan SinceStart => TimeProvider.System.GetLocalNow().DateTime - Process.GetCurrentProcess().StartTime;

    static void Continue(Window window, FramePace pace)
    {
        if (Game.IsPaused)
        {
            Raylib.WaitTime(RestSeconds);
            pace.Restart();
        }
        var elapsed = pace.Next(Display.FrameRate);
        window.Read();
        if (!Game.IsPaused)
            Game.Frame(elapsed, TimeProvider.System.GetUtcNow().UtcDateTime);
    }
}
