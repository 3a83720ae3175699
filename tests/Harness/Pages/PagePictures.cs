using System.Collections.Concurrent;
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>
/// Draws pages in a window, where there is a screen. That one can't be drawn fails its test. Whoever sets the environment
/// variable PICTURES finds a picture of each under artifacts/pages.
/// </summary>
static class PagePictures
{
    static readonly BlockingCollection<Task> work = [];

    static Window? window;

    // For all other threads there is no window: only the frames that are meant for it cost the time to draw them.
    static PagePictures() => new Thread(DoWork) { IsBackground = true }.Start();

    public static bool AreWanted { get; } = Environment.GetEnvironmentVariable("PICTURES") is { Length: > 0 };

    public static void Draw(TestGame game, string name)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
            Do(() => DrawInWindow(game, name));
    }

    /// <summary>A process can have one window at a time.</summary>
    public static void CloseWindow() => Do(static () =>
    {
        window?.Dispose();
        window = null;
    });

    static void DrawInWindow(TestGame game, string name)
    {
        window ??= Window.Open("Pages", isWide: false);
        if (window is null)
            return;
        Window.Show(Display.Size, isFullScreen: false);
        game.Frames(1);
        if (!AreWanted)
            return;
        // What is seen for the first time is drawn on other threads.
        FlatGpu.Current.Pictures.Finish();
        var file = $"{name.Replace('/', '-')} {Display.Width}x{Display.Height}.png";
        Display.SaveScreenshot(Path.Combine(ProjectFolder.Path, "artifacts", "pages", file));
        game.Frames(1);
    }

    static void Do(Action action)
    {
        var task = new Task(action);
        work.Add(task);
        task.GetAwaiter().GetResult();
    }

    static void DoWork()
    {
        foreach (var task in work.GetConsumingEnumerable())
            task.RunSynchronously();
    }
}
