using System.Numerics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// The one window that everything is drawn in. It tells the game what the player and the system do with it, and
/// follows what the game asks of the display and the pointer.
/// </summary>
sealed partial class Window : IDisposable
{
    readonly WindowKeys keys = new();
    readonly WindowMouse mouse = new();
    readonly WindowPad pad = new();

    /// <summary>Only the thread that has opened it can draw in it. For all others there is none.</summary>
    [field: ThreadStatic]
    [KeptBetweenRuns("Tests play many games in one window.")]
    public static Window? Current { get; private set; }

    /// <summary>The player has asked to close it.</summary>
    public static bool IsClosing => Raylib.WindowShouldClose();

    internal string Clipboard { get => Raylib.GetClipboardText_() ?? ""; set => Raylib.SetClipboardText(value); }

    /// <summary>Null where there is no screen to open it on. The window appears with its first picture.</summary>
    public static Window? Open(string title, bool isWide)
    {
        using var screen = Screen.Find();
        if (screen is null)
            return null;
        LibraryLog.Listen();
        // It always runs: otherwise the library would wait inside a call, for as long as the window is minimised.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow
            | ConfigFlags.VSyncHint | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0));
        Raylib.InitWindow(640, 480, title);
        // Escape belongs to the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Rlgl.ClearColor(0, 0, 0, byte.MaxValue);
        Current = new Window();
        Show(SizeFor(ScreenSize, isWide), isFullScreen: false);
        return Current;
    }

    /// <summary>Takes in all that has happened since the last time.</summary>
    public void Read()
    {
        Raylib.PollInputEvents();
        // Who wants as many frames as there can be doesn't wait for the screen either.
        if (Display.FrameRate == 0 && Raylib.IsWindowState(ConfigFlags.VSyncHint))
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        Display.Report(new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()), Raylib.GetWindowScaleDPI().X);
        keys.Report(Input.Devices);
        mouse.Report(Input.Devices);
        pad.Report(Input.Devices);
        Game.IsFocused = Raylib.IsWindowFocused();
        Game.IsPaused = Raylib.IsWindowMinimized();
    }

    public void Dispose()
    {
        FlatGpu.Close();
        WorldGpu.Close();
        Current = null;
        Raylib.CloseWindow();
    }

    internal static void BeginDrawing()
    {
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
        Rlgl.ClearScreenBuffers();
    }

    internal static void EndDrawing()
    {
        Rlgl.DrawRenderBatchActive();
        if (Raylib.IsWindowHidden())
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.SwapScreenBuffer();
    }
}
