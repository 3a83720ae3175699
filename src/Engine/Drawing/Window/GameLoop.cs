using System.Diagnostics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Plays a game in a window, frame after frame, until the player, the system or the game itself ends it.</summary>
public sealed class GameLoop
{
    /// <summary>How long a minimised game sleeps at a time: it comes back at once, and the machine has no work.</summary>
    const double RestSeconds = 0.05;

    /// <summary>A game that shows nothing for longer does so on purpose.</summary>
    const double HurrySeconds = 2;

    readonly FramePace pace = new();
    readonly EndSignals signals;
    readonly Window window;

    GameLoop(EndSignals signals, Window window) => (this.signals, this.window) = (signals, window);

    /// <summary>False where there is no screen to play on.</summary>
    /// <param name="game">Stands on the window. In small letters it is the name of the folder with the player's files.</param>
    /// <param name="begin">Asks for the first scene. Like the first frames it runs on another thread, while the window opens.</param>
    public static bool Play(string game, bool isWide, Action begin)
    {
        using var screen = Screen.Find();
        if (screen is null)
            return false;
        Game.Reset();
        Platform.Connect(game.ToLowerInvariant());
        if (screen.Size is { } size)
            Display.Report(Window.SizeFor(size, isWide));
        using var signals = new EndSignals();
        FontSheet.Prepare();
        var start = new HeadStart(begin);
        using var window = Window.Open(game, isWide)!;
        Display.Prepare();
        start.End();
        using var sound = SoundDevice.Open();
        new GameLoop(signals, window).Play(game);
        return true;
    }

    internal static DateTime Utc => TimeProvider.System.GetUtcNow().UtcDateTime;

    static TimeSpan SinceStart => TimeProvider.System.GetLocalNow().DateTime - Process.GetCurrentProcess().StartTime;

    bool IsOver => Game.IsQuitting || Window.IsClosing || signals.WereHeard;

    void Play(string game)
    {
        try
        {
            do
                Continue(framesPerSecond: 0);
            while (!IsOver && !Display.HasPicture && Time.UnscaledNow < HurrySeconds);
            Log.Info($"{game} {Platform.Version} was on screen after {SinceStart.TotalMilliseconds:0} ms.");
            while (!IsOver)
                Continue(Display.FrameRate);
        }
        finally
        {
            Game.End();
        }
    }

    void Continue(int framesPerSecond)
    {
        if (Game.IsPaused)
        {
            Raylib.WaitTime(RestSeconds);
            pace.Restart();
        }
        var elapsed = pace.Next(framesPerSecond);
        window.Read();
        if (!Game.IsPaused)
            Game.Frame(elapsed, Utc);
    }
}
