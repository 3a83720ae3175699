namespace Fairground.Engine;

public static partial class Display
{
    static readonly PerRun<string?> wantedScreenshot = new(() => null);

    /// <summary>
    /// Writes what this frame shows into a picture file (PNG). It is there at the end of the frame; without a window
    /// there is none.
    /// </summary>
    public static void SaveScreenshot(string file) => wantedScreenshot.Value = file;

    static void KeepScreenshot()
    {
        if (wantedScreenshot.Value is not { } file)
            return;
        wantedScreenshot.Value = null;
        SafeFile.Write(file, Window.TakePicture());
    }
}
