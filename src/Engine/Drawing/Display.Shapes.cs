using System.Numerics;

namespace Fairground.Engine;

/// <summary>A size of the picture, in pixels.</summary>
public readonly record struct Resolution(int Width, int Height)
{
    public override string ToString() => $"{Width} x {Height}";
}

// How large the player wants the picture.
public static partial class Display
{
    static readonly Resolution[] usual =
        [new(960, 540), new(1280, 720), new(1600, 900), new(1920, 1080), new(2560, 1440), new(3840, 2160)];

    /// <summary>Those that fit on this screen, the smallest first; upright for games that are upright.</summary>
    public static IReadOnlyList<Resolution> Resolutions
    {
        get
        {
            var screen = Window.Current is null ? Size : Window.ScreenSize;
            return [.. usual.Select(size => Width > Height ? size : new Resolution(size.Height, size.Width))
                .Where(size => size.Width <= screen.X && size.Height <= screen.Y)];
        }
    }

    public static bool IsFullScreen { get => state.Value.IsFullScreen; private set => state.Value.IsFullScreen = value; }

    public static void Show(Resolution resolution, bool isFullScreen)
    {
        IsFullScreen = isFullScreen;
        var size = new Vector2(resolution.Width, resolution.Height);
        if (Window.Current is { } window)
            window.Show(size, isFullScreen);
        else
            Report(size, Scale);
    }
}
