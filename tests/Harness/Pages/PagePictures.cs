using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>Keeps a picture of each page under artifacts/pages, for people to look at.</summary>
public static class PagePictures
{
    /// <summary>The window is only there for the picture: drawing every frame would take most of a test's time.</summary>
    public static void Take(TestGame game, string name)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is null or "")
            return;
        using var window = Window.Open(name, isWide: false);
        if (window is null)
            return;
        Window.Show(Display.Size, isFullScreen: false);
        game.Frames(1);
        // What is seen for the first time is drawn on other threads.
        FlatGpu.Current.Pictures.Finish();
        var file = $"{name.Replace('/', '-')} {Display.Width}x{Display.Height}.png";
        Display.SaveScreenshot(Path.Combine(ProjectFolder.Path, "artifacts", "pages", file));
        game.Frames(1);
    }
}
