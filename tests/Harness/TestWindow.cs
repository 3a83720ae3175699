using System.Numerics;
using Fairground.Engine;
using SkiaSharp;

namespace Fairground.Harness;

/// <summary>
/// A real window for the tests that need one. It opens once for all of them: they share it as a fixture. Without a
/// screen there is none, and those tests return at once.
/// </summary>
public sealed class TestWindow : IDisposable
{
    const int MostReads = 100_000;

    readonly Window? window;

    public TestWindow()
    {
        PagePictures.CloseWindow();
        window = Window.Open("Tests", isWide: true);
        // It appears with its first picture, and has no focus before.
        if (IsThere)
            Window.EndDrawing();
    }

    public bool IsThere => window is not null;

    public void Dispose() => window?.Dispose();

    /// <summary>A new game in a window of that size, in pixels.</summary>
    public TestGame Begin(int width, int height)
    {
        var game = new TestGame(width, height);
        Resize(width, height);
        return game;
    }

    public void Resize(int width, int height)
    {
        Window.Show(new Vector2(width, height), isFullScreen: false);
        WaitFor(() => Display.Size == new Vector2(width, height), $"{width} x {height} pixels");
    }

    public void Read() => window!.Read();

    /// <summary>Plays as a game in its own window does: by the real clock, and only while somebody looks.</summary>
    public void Play(int turns)
    {
        for (var i = 0; i < turns; i++)
            GameLoop.Continue(window!);
    }

    /// <summary>Takes in what the system tells about the window until it has told that.</summary>
    public void WaitFor(Func<bool> isTold, string what)
    {
        for (var i = 0; i < MostReads; i++)
        {
            Read();
            if (isTold())
                return;
            Thread.Yield();
        }
        throw new TimeoutException($"The system told nothing of {what}.");
    }

    /// <summary>Plays one frame and answers what it shows.</summary>
    public static SKBitmap Look(TestGame game)
    {
        var file = Path.GetTempFileName();
        Display.SaveScreenshot(file);
        game.Frames(1);
        var picture = SKBitmap.Decode(file);
        File.Delete(file);
        return picture;
    }
}
