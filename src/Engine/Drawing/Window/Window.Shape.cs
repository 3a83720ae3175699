using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

// How large the window is, and where.
sealed partial class Window
{
    /// <summary>The part of the screen that a new window takes: panels and its own frame need the rest.</summary>
    const float PartOfScreen = 0.86f;

    static readonly Vector2 upright = new(9, 16);
    static readonly Vector2 wide = new(16, 9);

    /// <summary>In pixels.</summary>
    internal static Vector2 ScreenSize
    {
        get
        {
            var monitor = Raylib.GetCurrentMonitor();
            return new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        }
    }

    /// <summary>The largest upright or wide window that fits well on a screen.</summary>
    internal static Vector2 SizeFor(Vector2 screen, bool isWide)
    {
        var shape = isWide ? wide : upright;
        var room = screen * PartOfScreen / shape;
        return Vector2.Round(shape * MathF.Min(room.X, room.Y));
    }

    internal static void Show(Vector2 size, bool isFullScreen)
    {
        if (Raylib.IsWindowFullscreen())
            Raylib.ToggleFullscreen();
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        if (isFullScreen)
        {
            Raylib.ToggleFullscreen();
            return;
        }
        var corner = Raylib.GetMonitorPosition(Raylib.GetCurrentMonitor()) + (ScreenSize - size) / 2;
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }
}
