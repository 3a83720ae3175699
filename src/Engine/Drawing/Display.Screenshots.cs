namespace Fairground.Engine;

public static partial class Display
{
    static readonly PerRun<string?> wantedScreenshot = new(() => null);

    /// <summary>
    /// Keeps what this frame shows as a picture (PNG) among the player's files. It is there at the end of the frame;
    /// without a window there is none.
    /// </summary>
    public static void SaveScreenshot(string path) => wantedScreenshot.Value = path;

    static void KeepScreenshot()
    {
        if (wantedScreenshot.Value is not { } path)
            return;
        wantedScreenshot.Value = null;
        PlayerFiles.Write(path, Window.TakePicture());
    }
}
