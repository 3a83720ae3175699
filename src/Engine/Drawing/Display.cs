using System.Numerics;

namespace Fairground.Engine;

public enum Quality
{
    Low,
    High,
}

/// <summary>What the player looks at. Without a window it has a size and nothing is drawn.</summary>
public static class Display
{
    static readonly PerRun<bool> isFullScreen = new(() => false);
    static readonly PerRun<Vector2?> wantedSize = new(() => null);

    static readonly PerRun<string?> wantedScreenshot = new(() => null);

    sealed class State
    {
        public Vector2 Size = new(1080, 1920);
        public float Scale = 1;
        public Rect? SafeArea;
        public Quality Quality = Quality.High;
        public int FrameRate = 60;
        public bool IsUnhurried;
        public bool StaysOn;
        public (Vector2 Size, bool IsFocused) Shown;
        public double ShownAt;
        public Task<Vector2>? Screen;
    }

    /// <summary>In seconds. What lay over the window may have left its marks there, and not every system tells of that.</summary>
    static double LongestStill => Window.Current!.HearsDamage ? 5 : 0.25;

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>In pixels.</summary>
    public static Vector2 Size => state.Value.Size;

    public static int Width => (int)Size.X;

    public static int Height => (int)Size.Y;

    /// <summary>How much larger than usual the system wants things to be on this screen.</summary>
    public static float Scale => state.Value.Scale;

    /// <summary>What no rounded corner or camera of the device covers, in pixels from the lower left corner.</summary>
    public static Rect SafeArea => state.Value.SafeArea ?? new Rect(0, 0, Size.X, Size.Y);

    /// <summary>How much the drawing may cost.</summary>
    public static Quality Quality { get => state.Value.Quality; set => state.Value.Quality = value; }

    /// <summary>
    /// Frames a second, or as near to it as the screen can show evenly. What has to happen as often everywhere counts
    /// <see cref="Time.Sixtieths"/>.
    /// </summary>
    public static int FrameRate { get => state.Value.FrameRate; set => state.Value.FrameRate = value; }

    /// <summary>The screen neither dims nor sleeps while the window is seen, though nobody touches anything.</summary>
    public static bool StaysOn { get => state.Value.StaysOn; set => state.Value.StaysOn = value; }

    /// <summary>Draws every pixel of every frame, however long that takes: for pictures, and to measure.</summary>
    internal static bool IsUnhurried { get => state.Value.IsUnhurried; set => state.Value.IsUnhurried = value; }

    /// <summary>The window has, or a test wants, another size.</summary>
    internal static void Report(Vector2 size, float scale = 1, Rect? safeArea = null)
    {
        state.Value.Size = Vector2.Max(size, Vector2.One);
        state.Value.Scale = scale;
        state.Value.SafeArea = safeArea;
    }

    /// <summary>The window is being opened, and will tell how large its screen is. Whoever asks for that earlier has to wait.</summary>
    internal static void Await(Task<Vector2> screen) => state.Value.Screen = screen;

    /// <summary>There is something to see.</summary>
    internal static bool HasPicture => Cameras.SeeSomething || Canvases.ShowSomething;

    /// <summary>Makes ready in the window what every game draws with.</summary>
    internal static void Prepare()
    {
        _ = FlatGpu.Current;
        _ = WorldGpu.Current;
    }

    internal static void Draw()
    {
        if (Window.Current is null || Window.IsMinimized || IsStill())
            return;
        // A window that has changed its size takes that in when it is cleared.
        Window.BeginDrawing(clears: !Cameras.AreRunning || state.Value.Shown.Size != Size);
        Draw(Cameras.Draw);
        Draw(Canvases.Draw);
        Draw(KeepScreenshot);
        Window.EndDrawing();
        (state.Value.Shown, state.Value.ShownAt) = ((Size, Game.IsFocused), Time.UnscaledNow);
    }

    /// <summary>What the window shows was lost.</summary>
    internal static void ShowAgain() => state.Value.ShownAt = double.NegativeInfinity;

    /// <summary>The window doesn't show the last picture any more, or has another size by now.</summary>
    internal static bool HasLostPicture => state.Value.Shown.Size != Size || double.IsNegativeInfinity(state.Value.ShownAt);

    // Menus and boards mostly stay as they are. The screen goes on showing them, and the machine rests meanwhile.
    static bool IsStill() =>
        !Cameras.HaveChanged(IsAtEase()) && !Canvases.HaveChanged(IsAtEase()) && wantedScreenshot.Value is null
        && state.Value.Shown == (Size, Game.IsFocused) && Time.UnscaledNow < state.Value.ShownAt + LongestStill;

    /// <summary>In seconds. Who hasn't touched anything for so long looks on, and steers nothing.</summary>
    const double Ease = 2;

    // Without a graphics card a picture in which only some things move is drawn in every second frame.
    static bool IsAtEase() =>
        Window.DrawsInSoftware && Time.Frame % 2 != 0 && Time.UnscaledNow > Input.Devices.UsedAt + Ease
        && Input.PointerMode == PointerMode.Free && wantedScreenshot.Value is null && state.Value.Shown.Size == Size && !IsUnhurried;

    // What can't be drawn costs nothing but itself.
    static void Draw(Action layer)
    {
        try
        {
            layer();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    // What the player chooses in the options.

    static readonly Vector2[] usualSizes =
        [new(1280, 720), new(1600, 900), new(1920, 1080), new(2560, 1080), new(2560, 1440), new(3440, 1440), new(3840, 2160)];

    public static bool IsFullScreen => isFullScreen.Value;

    /// <summary>The sizes to choose from, in pixels: those that fit on the screen, its own last.</summary>
    public static IReadOnlyList<Vector2> Sizes
    {
        get
        {
            var screen = Window.Current is not null ? Window.ScreenSize : state.Value.Screen?.GetAwaiter().GetResult() ?? Size;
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
            Window.Current.Ask(size, fullScreen);
    }

    /// <summary>For a window that opened only after the game had chosen its size.</summary>
    internal static void ShowAsWanted()
    {
        if (wantedSize.Value is { } size)
            Window.Current?.Ask(size, IsFullScreen);
    }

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
