using System.Diagnostics;
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Plays a game in a window, frame after frame, until the player, the system or the game itself ends it.</summary>
public static class GameLoop
{
    /// <summary>How long a game that rests sleeps at a time: it comes back at once, and the machine has no work.</summary>
    static readonly TimeSpan rest = TimeSpan.FromSeconds(0.05);

    /// <summary>A game that shows nothing for longer does so on purpose.</summary>
    const double LongestHeadStart = 1;

    /// <summary>False where there is no screen to play on.</summary>
    /// <param name="game">Stands on the window.</param>
    /// <param name="begin">Asks for the first scene.</param>
    /// <param name="savedAs">In small letters the name of the folder with the player's files; the game's own unless it shares them.</param>
    public static bool Play(string game, bool isWide, Action begin, string? savedAs = null)
    {
        // The process may be older: ./play has built in it.
        var began = Stopwatch.GetTimestamp();
        using var screen = Screen.Find();
        if (screen is null)
            return false;
        Game.Reset();
        Physics.UsesThreads = true;
        Platform.Connect((savedAs ?? game).ToLowerInvariant());
        var last = WindowPlace.Last;
        if (screen.Size is { } size)
            Display.Report(last?.Size ?? Window.SizeFor(size, isWide));
        FontSheet.Prepare();
        // Unless it turns out that there are no loudspeakers: until then sounds get ready in the background.
        Audio.IsHeard = true;
        var isOpen = new TaskCompletionSource<Vector2>();
        Display.Await(isOpen.Task);
        var start = Task.Run(() => PlayUnseen(begin));
        using var window = Window.Open(game, isWide, last);
        if (screen.Size is null)
            Window.TellSize();
        isOpen.SetResult(Window.ScreenSize);
        Display.Prepare();
        start.GetAwaiter().GetResult();
        Display.ShowAsWanted();
        using var sound = SoundDevice.Open();
        Continue(window!);
        // Before there is anything to save, nobody who ends the game has to wait for its first picture.
        using var signals = new EndSignals();
        Log.Info($"{game} {Platform.Version} was on screen after {Stopwatch.GetElapsedTime(began).TotalMilliseconds:0} ms.");
        PlayIn(window!, signals, game);
        return true;
    }

    static DateTime Utc => TimeProvider.System.GetUtcNow().UtcDateTime;

    /// <summary>
    /// To open a window takes longer than all else at the start. Meanwhile the game plays already, on another thread and
    /// without a pause, until it has something to show.
    /// </summary>
    static void PlayUnseen(Action begin)
    {
        begin();
        var pace = new FramePace();
        while (!Display.HasPicture && !Game.IsQuitting && Time.UnscaledNow < LongestHeadStart)
            Game.Frame(pace.Next(), Utc);
    }

    static void PlayIn(Window window, EndSignals signals, string game)
    {
        try
        {
            Task.Run(PictureDrawing.Tidy);
            while (!Game.IsQuitting && !Window.IsClosing && !signals.WereHeard)
                Continue(window);
        }
        finally
        {
            Log.Info($"{game} ends after {Time.Frame} frames, {Game.LateFrames} of them late.");
            window.KeepPlace();
            Game.End();
        }
    }

    internal static void Continue(Window window)
    {
        if (Game.IsPaused)
        {
            Thread.Sleep(rest);
            window.Pace.Restart();
        }
        var elapsed = window.Pace.Next();
        window.Read();
        if (Game.IsPaused)
            Game.Rest(rest.TotalSeconds);
        else
            Game.Frame(elapsed, Utc);
    }
}
