using System.Numerics;
using System.Runtime.ExceptionServices;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// A game without a window: a clock that the test turns, seeded chance, a pointer and keys to press. Whatever the game
/// logs as an error fails the test at its end, unless the test has named it beforehand.
/// </summary>
public sealed class TestGame : IDisposable
{
    /// <summary>A Monday morning.</summary>
    public static readonly DateTime FirstMoment = new(2029, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    readonly List<LogLine> lines = [];
    readonly List<LogLine> faults = [];
    readonly List<string> expected = [];
    readonly HashSet<string> met = [];
    readonly int thread = Environment.CurrentManagedThreadId;
    Exception? lastThrown;
    DateTime now = FirstMoment;

    static TestGame()
    {
        AppContext.SetSwitch(MessageShapes.Switch, true);
        // Days begin at midnight in Greenwich, wherever this machine stands.
        Environment.SetEnvironmentVariable("TZ", "UTC");
        TimeZoneInfo.ClearCachedData();
    }

    public TestGame(int width = 1080, int height = 1920)
    {
        Reset();
        Chance.Seed(1);
        Resize(width, height);
        Log.Handler = Hear;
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
        Reset();
        Log.Handler = Hear;
        PlayerFiles.Folder = files.Reopen();
        Resize((int)size.X, (int)size.Y);
    }

    /// <summary>Nothing can be saved, until it is false again.</summary>
    public bool IsDiskFull { set => Disk.IsFull = value; }

    static FilesInMemory Disk => (FilesInMemory)PlayerFiles.Folder.Store;

    /// <summary>Does something to a file of the last save. The next start finds it so.</summary>
    public static void Damage(string path, Func<byte[], byte[]> damage)
    {
        PlayerFiles.Folder.Finish();
        var save = Disk.Names.Where(name => name.StartsWith("save ")).MaxBy(name => int.Parse(name[5..]));
        Disk.Write($"{save}/{path}", damage(Disk.Read($"{save}/{path}")!));
    }

    /// <summary>A slow machine's frames are longer.</summary>
    public double FrameSeconds { get; set; } = 1 / 60.0;

    /// <summary>The world's clock.</summary>
    public DateTime Now => now;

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

    /// <summary>Plays on, at 60 frames a second unless <see cref="FrameSeconds"/> says otherwise.</summary>
    public void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds / FrameSeconds - 1e-6));

    /// <summary>Moves the world's clock on as if the game had been closed or asleep: no frame passes.</summary>
    public void Skip(TimeSpan time) => now += time;

    public void Resize(int width, int height, float scale = 1) => Display.Report(new Vector2(width, height), scale);

    public void Focus(bool hasFocus) => Game.IsFocused = hasFocus;

    public void Pause(bool paused) => Game.IsPaused = paused;

    /// <summary>Names a fault that the test is about to provoke, by a part of its line. If it stays out, that fails the test.</summary>
    public void Expect(string text) => expected.Add(text);

    /// <summary>The callbacks that failed so far; they no longer fail the test.</summary>
    public IReadOnlyList<LogLine> TakeFailures()
    {
        var failures = faults.FindAll(line => line.Failure is not null);
        faults.RemoveAll(failures.Contains);
        lines.RemoveAll(failures.Contains);
        return failures;
    }

    /// <summary>All errors so far, for whoever reports them himself.</summary>
    public IReadOnlyList<string> TakeFaults()
    {
        var texts = faults.ConvertAll(line => line.Failure?.ToString() ?? line.Text);
        faults.Clear();
        return texts;
    }

    /// <summary>Ends the game as closing the window would, and forgets all of it.</summary>
    public void Dispose()
    {
        Game.End();
        FolderLock.Release();
        AppDomain.CurrentDomain.FirstChanceException -= Remember;
        Log.Handler = Log.ToTerminal;
        Reset();
        var missing = expected.Where(text => !met.Contains(text)).ToList();
        if (faults.Count + missing.Count > 0)
            throw new FaultsException(faults, missing, lastThrown);
    }

    static void Reset()
    {
        Game.Reset();
        // Whatever this machine speaks.
        Platform.Language = "en";
    }

    void Hear(LogLine line)
    {
        lines.Add(line);
        if (line.Level != LogLevel.Error)
            return;
        var named = expected.FindAll(line.Text.Contains);
        met.UnionWith(named);
        if (named.Count == 0)
            faults.Add(line);
    }

    void Remember(object? sender, FirstChanceExceptionEventArgs thrown)
    {
        if (Environment.CurrentManagedThreadId == thread)
            lastThrown = thrown.Exception;
    }

    // What the player does.

    /// <summary>Starts a game as its player does; after a <see cref="Restart"/> once more.</summary>
    public void Play(Edition edition)
    {
        edition.Begin();
        Open(edition.FirstScene);
    }

    /// <summary>Presses a key, or a mouse button, for one frame.</summary>
    public void Press(Key key)
    {
        Hold(key);
        Release(key);
    }

    public void Hold(Key key)
    {
        Input.Devices.Press(key);
        Frames(1);
    }

    public void Release(Key key)
    {
        Input.Devices.Release(key);
        Frames(1);
    }

    public void Type(string text)
    {
        Input.Devices.Type(text);
        Frames(1);
    }

    /// <summary>Moves the mouse to a place in pixels from the lower left corner.</summary>
    public void Point(Vector2 pixels)
    {
        Input.Devices.MoveMouse(pixels);
        Frames(1);
    }

    public void Point(string path) => Point(PlaceOf(path));

    /// <summary>Puts one more finger on a phone's screen, or lifts it again.</summary>
    public void Touch(int finger, bool isDown = true)
    {
        if (isDown)
            Input.Devices.TouchDown(finger, new Vector2(100 * finger));
        else
            Input.Devices.TouchUp(finger);
        Frames(1);
    }

    /// <summary>Puts a finger on an element and moves it that far, where it stays.</summary>
    public void Push(int finger, string path, Vector2 by)
    {
        var place = PlaceOf(path);
        Input.Devices.TouchDown(finger, place);
        Frames(1);
        Input.Devices.TouchMove(finger, place + by);
        Frames(1);
    }

    public void Scroll(float notches)
    {
        Input.Devices.Scroll(new Vector2(0, notches));
        Frames(1);
    }

    /// <summary>Clicks on the middle of an element, found by its name or path such as "WindowSkip/ok".</summary>
    public void Click(string path) => Click(PlaceOf(path));

    public void Click(Vector2 pixels)
    {
        Point(pixels);
        Press(Key.MouseLeft);
    }

    /// <summary>The same with a finger on a phone's screen.</summary>
    public void Tap(string path)
    {
        const int finger = 1;
        Input.Devices.TouchDown(finger, PlaceOf(path));
        Frames(1);
        Input.Devices.TouchUp(finger);
        Frames(1);
    }

    /// <summary>Drags by that many pixels, over some frames as a hand does.</summary>
    public void Drag(string path, Vector2 by) => Drag(PlaceOf(path), PlaceOf(path) + by);

    public void Drag(string from, string to) => Drag(PlaceOf(from), PlaceOf(to));

    public void Drag(Vector2 from, Vector2 to, int frames = 6)
    {
        Point(from);
        Hold(Key.MouseLeft);
        for (var i = 1; i <= frames; i++)
            Point(Vector2.Lerp(from, to, i / (float)frames));
        Release(Key.MouseLeft);
    }

    /// <summary>
    /// An active object by its name, or by names from top to bottom such as "WindowSkip/ok"; objects between them
    /// may be left out.
    /// </summary>
    public SceneObject Find(string path)
    {
        var names = path.Split('/');
        foreach (var transform in Scenes.All<Transform>())
        {
            if (transform.Name == names[0] && Below(transform.Object, names) is { IsActive: true } found)
                return found;
        }
        throw new InvalidOperationException($"There is no active '{path}' in any scene.");
    }

    static SceneObject? Below(SceneObject top, string[] names) =>
        names.Skip(1).Aggregate<string, SceneObject?>(top, (above, name) => above?.Descendant(name));

    Vector2 PlaceOf(string path)
    {
        var thing = Find(path);
        if (thing.Rect is { } rect)
            return Canvas.ToWindow(rect, rect.Local.Center);
        var center = thing.Transform.Position;
        return new Vector2(center.X, center.Y);
    }
}

/// <summary>Tells what the game has logged as errors, and why the test itself failed if it did.</summary>
public sealed class FaultsException(IReadOnlyList<LogLine> faults, IReadOnlyList<string> missing, Exception? last)
    : Exception(string.Join("\n", Describe(faults, missing, last)))
{
    static IEnumerable<string> Describe(IReadOnlyList<LogLine> faults, IReadOnlyList<string> missing, Exception? last) =>
    [
        .. faults.Select(Describe).Distinct(),
        .. missing.Select(text => $"Expected, but never logged: {text}"),
        OwnFailure(faults, last),
    ];
    static string Describe(LogLine line) => $"{line.Context}: {line.Failure?.ToString() ?? line.Text}";

    // An exception from Dispose hides the one that is on its way out of the test.
    static string OwnFailure(IReadOnlyList<LogLine> faults, Exception? last) =>
        last is null || faults.Any(line => line.Failure is { } failure && (failure == last || failure.InnerException == last))
            ? ""
            : $"Thrown last: {last.Message}";
}
