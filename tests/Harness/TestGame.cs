using System.Numerics;
using System.Runtime.ExceptionServices;
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>
/// A game without a window: a clock that the test turns, seeded chance, a pointer and keys to press. An exception
/// in any callback fails the test at its end, unless it was expected; error lines don't, for the games log
/// ordinary things as errors.
/// </summary>
public sealed partial class TestGame : IDisposable
{
    /// <summary>A Monday morning.</summary>
    public static readonly DateTime FirstMoment = new(2029, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    const double FrameSeconds = 1 / 60.0;

    readonly List<LogLine> lines = [];
    readonly int thread = Environment.CurrentManagedThreadId;
    Exception? lastThrown;
    DateTime now = FirstMoment;

    public TestGame(int width = 1080, int height = 1920)
    {
        Game.Reset();
        Chance.Seed(1);
        Resize(width, height);
        Log.Handler = lines.Add;
        AppDomain.CurrentDomain.FirstChanceException += Remember;
    }

    /// <summary>
    /// The game is closed, or killed without a goodbye, and begins anew with the files that it left behind.
    /// </summary>
    public void Restart(bool kill = false)
    {
        var (files, size) = (PlayerFiles.Folder, Display.Size);
        if (!kill)
            Game.End();
        Game.Reset();
        Log.Handler = lines.Add;
        PlayerFiles.Folder = files;
        Resize((int)size.X, (int)size.Y);
    }

    /// <summary>Everything logged since the last <see cref="ForgetLines"/>.</summary>
    public IReadOnlyList<LogLine> Lines => lines;

    public void ForgetLines() => lines.Clear();

    /// <summary>Puts a tree on top of the scene.</summary>
    public SceneObject Add(SceneObject tree)
    {
        Scenes.Main.Add(tree);
        return tree;
    }

    /// <summary>Opens a scene and waits until its starts are done.</summary>
    public Scene Open(string path)
    {
        var load = Scenes.Load(path);
        Frames(1);
        return load.Scene ?? throw new InvalidOperationException($"There is no scene '{path}'.");
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Frame(FrameSeconds);
    }

    /// <summary>One frame that took that long: a late one.</summary>
    public void Frame(double seconds)
    {
        now = now.AddSeconds(seconds);
        Game.Frame(seconds, now);
    }

    /// <summary>Plays on at 60 frames a second.</summary>
    public void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds / FrameSeconds - 1e-6));

    /// <summary>Moves the world's clock on as if the game had been closed or asleep: no frame passes.</summary>
    public void Skip(TimeSpan time) => now += time;

    public void Resize(int width, int height, float scale = 1) => Display.Report(new Vector2(width, height), scale);

    public void Focus(bool hasFocus) => Game.IsFocused = hasFocus;

    public void Pause(bool paused) => Game.IsPaused = paused;

    /// <summary>The callbacks that failed so far; they no longer fail the test.</summary>
    public IReadOnlyList<LogLine> TakeFailures()
    {
        var failures = lines.Where(line => line.Failure is not null).ToList();
        lines.RemoveAll(failures.Contains);
        return failures;
    }

    /// <summary>Ends the game as closing the window would, and forgets all of it.</summary>
    public void Dispose()
    {
        Game.End();
        AppDomain.CurrentDomain.FirstChanceException -= Remember;
        Log.Handler = Log.ToTerminal;
        var failures = TakeFailures();
        Game.Reset();
        if (failures.Count > 0)
            throw new FailedCallbacksException(failures, lastThrown);
    }

    void Remember(object? sender, FirstChanceExceptionEventArgs thrown)
    {
        if (Environment.CurrentManagedThreadId == thread)
            lastThrown = thrown.Exception;
    }
}

/// <summary>Tells what failed inside callbacks, and why the test itself failed if it did.</summary>
public sealed class FailedCallbacksException(IReadOnlyList<LogLine> failures, Exception? last)
    : Exception(string.Join("\n", failures.Select(line => $"{line.Context}: {line.Failure}").Append(OwnFailure(failures, last))))
{
    // An exception from Dispose hides the one that is on its way out of the test.
    static string OwnFailure(IReadOnlyList<LogLine> failures, Exception? last) =>
        last is null || failures.Any(line => line.Failure == last || line.Failure!.InnerException == last)
            ? ""
            : $"Thrown last: {last.Message}";
}
