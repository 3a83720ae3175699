using System.Numerics;

namespace Fairground.Engine;

// What the player chooses in the options.
public static partial class Display
{
    static readonly PerRun<bool> isFullScreen = new(() => false);
    static readonly PerRun<Vector2?> wantedSize = new(() => null);

    static readonly Vector2[] usualSizes =
        [new(1280, 720), new(1600, 900), new(1920, 1080), new(2560, 1080), new(2560, 1440), new(3440, 1440), new(3840, 2160)];

    public static bool IsFullScreen => isFullScreen.Value;

    /// <summary>The sizes to choose from, in pixels: those that fit on the screen, its own last.</summary>
    public static IReadOnlyList<Vector2> Sizes
    {
        get
        {
            var screen = Window.Current is null ? Size : Window.ScreenSize;
            return [.. usualSizes.Where(size => size != screen && size.X <= screen.X && size.Y <= screen.Y), screen];
        }
    }

    /// <summary>Gives the window, or the whole screen, that many pixels.</summary>
    public static void Show(Vector2 size, bool fullScreen)
    {
        (wantedSize.Value, isFullScreen.Value) = (size, fullScreen);
        if (Window.Current is null)
            Report(size, Scale);
        else
            Window.Show(size, fullScreen);
    }

    /// <summary>For a window that opened only after the game had chosen its size.</summary>
    internal static void ShowAsWanted()
    {
        if (wantedSize.Value is { } size)
            Window.Show(size, IsFullScreen);
    }
}
