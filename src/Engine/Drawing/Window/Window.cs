using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// The one window that everything is drawn in. It tells the game what the player and the system do with it, and
/// follows what the game asks of the display and the pointer.
/// </summary>
sealed class Window : IDisposable
{
    /// <summary>The part of the screen that a new window takes: panels and its own frame need the rest.</summary>
    const float PartOfScreen = 0.86f;

    readonly WindowKeys keys = new();
    readonly WindowMouse mouse = new();
    readonly WindowPad pad = new();
    readonly ScreenSleep sleep = new();
    int screenRate;
    double asksScreenAt;
    bool isBackByPress;

    static readonly Vector2 upright = new(9, 16);
    static readonly Vector2 wide = new(16, 9);

    public FramePace Pace { get; } = new();

    /// <summary>The system says when the window must be drawn anew.</summary>
    public bool HearsDamage { get; } = WindowDamage.Listen();

    /// <summary>Only the thread that has opened it can draw in it. For all others there is none.</summary>
    [field: ThreadStatic]
    [KeptBetweenRuns("Tests play many games in one window.")]
    public static Window? Current { get; private set; }

    /// <summary>The player has asked to close it.</summary>
    public static bool IsClosing => Raylib.WindowShouldClose();

    public static bool IsMinimized => Raylib.IsWindowMinimized();

    internal string Clipboard { get => Raylib.GetClipboardText_() ?? ""; set => Raylib.SetClipboardText(value); }

    /// <summary>Null where there is no screen to open it on. The window appears with its first picture.</summary>
    /// <param name="last">Where it was, and comes back to if that can still be seen.</param>
    public static Window? Open(string title, bool isWide, WindowPlace? last = null)
    {
        using var screen = Screen.Find();
        if (screen is null)
            return null;
        LibraryLog.Listen();
        HeapMemory.Keep();
        // It always runs: otherwise the library would wait inside a call, for as long as the window is minimised.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow
            | ConfigFlags.VSyncHint | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0));
        Raylib.InitWindow(640, 480, title);
        WindowMessages.Listen();
        // Escape belongs to the game.
        Raylib.SetExitKey(KeyboardKey.Null);
        Rlgl.ClearColor(0, 0, 0, byte.MaxValue);
        Current = new Window();
        if (last is { } place && Screens.Any(place.IsOn))
            Current.Return(place);
        else
            Show(SizeFor(ScreenSize, isWide), isFullScreen: false);
        // Drivers learn a new size with the end of a picture: the first one that is seen would be cut off.
        Raylib.SwapScreenBuffer();
        return Current;
    }

    /// <summary>Takes in all that has happened since the last time.</summary>
    public void Read()
    {
        Raylib.PollInputEvents();
        // Who wants as many frames as there can be doesn't wait for the screen either.
        if (Raylib.IsWindowState(ConfigFlags.VSyncHint) != Display.FrameRate > 0)
            WaitForScreen(Display.FrameRate > 0);
        Pace.Follow(Display.FrameRate, ScreenRate);
        TellSize();
        keys.Report(Input.Devices);
        mouse.Report(Input.Devices);
        pad.Report(Input.Devices);
        TellWhetherPlayerLooks();
        sleep.Prevent(Display.StaysOn && !Game.IsPaused);
    }

    internal static void TellSize() =>
        Display.Report(new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()), Raylib.GetWindowScaleDPI().X);

    // One that never had the focus counts as if it had it. Without a window manager a press doesn't bring it back.
    void TellWhetherPlayerLooks()
    {
        var (hadFocus, hasFocus) = (Game.IsFocused, Raylib.IsWindowFocused());
        isBackByPress = !hasFocus && (isBackByPress || (!hadFocus && Input.Devices.HasPress));
        Game.IsFocused = hasFocus;
        Game.IsPaused = IsMinimized || !(hasFocus || isBackByPress || Game.RunsInBackground);
    }

    // To set any state, the library leaves the full screen unless that is named as well.
    static void WaitForScreen(bool waits)
    {
        if (waits)
            Raylib.SetWindowState(ConfigFlags.VSyncHint | (Raylib.IsWindowFullscreen() ? ConfigFlags.FullscreenMode : 0));
        else
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }

    public void Dispose()
    {
        sleep.Dispose();
        FlatGpu.Close();
        WorldGpu.Close();
        Current = null;
        Raylib.CloseWindow();
    }

    /// <param name="clears">Needless work when a camera is going to fill it.</param>
    internal static void BeginDrawing(bool clears)
    {
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
        if (clears)
            Rlgl.ClearScreenBuffers();
    }

    internal static void EndDrawing()
    {
        Rlgl.DrawRenderBatchActive();
        Current?.Pace.HoldBack();
        if (Raylib.IsWindowHidden())
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        GpuFrame.Switch(0);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>There is no graphics card, or its driver is missing: every pixel costs the processor time.</summary>
    internal static bool DrawsInSoftware => Current!.isSoftware;

    readonly bool isSoftware = softwareDrivers.Any(GpuName.Contains);

    static readonly string[] softwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];

    /// <summary>What the driver calls the graphics card; empty where the library doesn't let anybody ask.</summary>
    internal static unsafe string GpuName
    {
        get
        {
            const uint Renderer = 0x1F01;
            var library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
            if (!NativeLibrary.TryGetExport(library, "glad_glGetString", out var place))
                return "";
            var ask = *(delegate* unmanaged<uint, nint>*)place;
            return Marshal.PtrToStringUTF8(ask(Renderer)) ?? "";
        }
    }

    /// <summary>What has been drawn of this frame so far, as a PNG file.</summary>
    internal static unsafe byte[] TakePicture()
    {
        Rlgl.DrawRenderBatchActive();
        // The library's own picture is larger than the window where the system enlarges everything.
        var image = new Raylib_cs.Image
        {
            Data = Rlgl.ReadScreenPixels(Display.Width, Display.Height),
            Width = Display.Width,
            Height = Display.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        var size = 0;
        using var type = ".png".ToUtf8Buffer();
        var file = Raylib.ExportImageToMemory(image, type.AsPointer(), &size);
        Raylib.UnloadImage(image);
        try
        {
            return new ReadOnlySpan<byte>(file, size).ToArray();
        }
        finally
        {
            Raylib.MemFree(file);
        }
    }

    /// <summary>Pictures a second; 0 where it doesn't tell. To ask takes longer than many a frame.</summary>
    int ScreenRate
    {
        get
        {
            if (Raylib.GetTime() >= asksScreenAt)
                (screenRate, asksScreenAt) = (Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()), Raylib.GetTime() + 1);
            return screenRate;
        }
    }

    // How large the window is, and where.

    /// <summary>The screen's own size, while the window fills it with fewer pixels.</summary>
    Vector2 wholeScreen;

    /// <summary>In pixels.</summary>
    internal static Vector2 ScreenSize
    {
        get
        {
            if (Raylib.IsWindowFullscreen())
                return Current!.wholeScreen;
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

    static IEnumerable<Rect> Screens =>
        from screen in Enumerable.Range(0, Raylib.GetMonitorCount())
        let corner = Raylib.GetMonitorPosition(screen)
        select new Rect(corner.X, corner.Y, Raylib.GetMonitorWidth(screen), Raylib.GetMonitorHeight(screen));

    /// <summary>The size that the game last asked for, in this run or in the one before.</summary>
    Vector2 asked;

    bool hasAsked;

    void Return(WindowPlace place)
    {
        asked = place.Asked;
        Raylib.SetWindowSize((int)place.Size.X, (int)place.Size.Y);
        Raylib.SetWindowPosition((int)place.Corner.X, (int)place.Corner.Y);
    }

    /// <summary>Remembers for the next run where the window is. What fills the screen has no place of its own.</summary>
    public void KeepPlace()
    {
        if (!Raylib.IsWindowFullscreen() && !IsMinimized)
            new WindowPlace(Raylib.GetWindowPosition(), new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), asked).Keep();
    }

    /// <summary>The game wants the window to be that large. What it asked for in the last run gives way to the player's own hand.</summary>
    internal void Ask(Vector2 size, bool isFullScreen)
    {
        if (hasAsked || size != asked || isFullScreen || Raylib.IsWindowFullscreen())
            Show(size, isFullScreen);
        (asked, hasAsked) = (size, true);
    }

    internal static void Show(Vector2 size, bool isFullScreen)
    {
        if (Raylib.IsWindowFullscreen())
            Raylib.ToggleFullscreen();
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        if (isFullScreen)
        {
            Current!.wholeScreen = ScreenSize;
            Raylib.ToggleFullscreen();
            return;
        }
        var corner = Raylib.GetMonitorPosition(Raylib.GetCurrentMonitor()) + (ScreenSize - size) / 2;
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }
}
