using System.Diagnostics;
using System.Globalization;
using System.Numerics;

namespace Fairground.Engine;

/// <summary>The running game: one frame after the other, each in the same order.</summary>
public static class Game
{
    /// <summary>Updates that take longer than this make a frame late.</summary>
    const double LateMilliseconds = 8;

    /// <summary>Physics catches up by this many steps at most.</summary>
    const int MostSteps = 5;

    sealed class State
    {
        public float UnsteppedTime;
        public bool IsFocused = true;
        public bool IsPaused;
        public bool RunsInBackground;
        public bool IsQuitting;
        public int LateFrames;
        public Vector2 PlayedSize;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Whether the player looks at the game.</summary>
    public static readonly Signal<bool> FocusChanged = new();

    /// <summary>
    /// Whether the game rests: the player has minimised it, or looks at another window. He may be back in a moment or never, so
    /// whoever still owes him something pays it here, and goes on afterwards as if nothing had been.
    /// </summary>
    public static readonly Signal<bool> PauseChanged = new();

    /// <summary>
    /// The game rests, and all have heard of it: the moment to write. There is no further frame, unless the window gets another size.
    /// Then both are told once more.
    /// </summary>
    public static readonly Signal Rested = new();

    /// <summary>After everything has left: the last moment to write.</summary>
    public static readonly Signal Ended = new();

    public static bool IsFocused
    {
        get => state.Value.IsFocused;
        internal set
        {
            if (state.Value.IsFocused == value)
                return;
            state.Value.IsFocused = value;
            FocusChanged.Raise(value);
        }
    }

    public static bool IsPaused
    {
        get => state.Value.IsPaused;
        internal set
        {
            if (state.Value.IsPaused == value)
                return;
            state.Value.IsPaused = value;
            TellPause();
        }
    }

    /// <summary>Plays on while the player looks at another window, as long as this one isn't minimised.</summary>
    public static bool RunsInBackground { get => state.Value.RunsInBackground; set => state.Value.RunsInBackground = value; }

    /// <summary>True once the game should end; the window closes after this frame.</summary>
    public static bool IsQuitting => state.Value.IsQuitting;

    /// <summary>How many frames of this run were late.</summary>
    public static int LateFrames => state.Value.LateFrames;

    public static void Quit() => state.Value.IsQuitting = true;

    /// <summary>Forgets everything of the last run but pictures, fonts and sounds.</summary>
    public static void Reset()
    {
        PerRun.BeginRun();
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
    }

    /// <summary>Everything that happens in one frame. The order is a promise: all games lean on it.</summary>
    internal static void Frame(double elapsedSeconds, DateTime utc)
    {
        var began = Stopwatch.GetTimestamp();
        state.Value.PlayedSize = Display.Size;
        Time.Advance(elapsedSeconds, utc);
        Input.Read();
        Scenes.ApplyRequests();
        Starts.Run();
        Scenes.TellLoaded();
        RunSteps();
        Pointer.Tell();
        Updates.Frames.Value.Run();
        Repeat.RunAll();
        Routines.RunFrame();
        Updates.Animations.Value.Run();
        ParticleSystems.Run();
        Updates.LateFrames.Value.Run();
        Starts.Run();
        Departures.Run();
        Audio.Run();
        Layout.Run();
        if (Stopwatch.GetElapsedTime(began).TotalMilliseconds > LateMilliseconds)
            state.Value.LateFrames++;
        Cameras.Look();
        Display.Draw();
        Routines.RunFrameEnd();
        Departures.Run();
        PlayerFiles.Folder.Save(Time.UnscaledDelta);
    }

    /// <summary>In place of a frame, while the game rests: the last picture stays, and what is worth keeping reaches the disk.</summary>
    internal static void Rest(double elapsedSeconds)
    {
        Input.Devices.Overlook();
        if (state.Value.PlayedSize != Display.Size && !Window.IsMinimized)
            FollowWindow();
        if (Display.HasLostPicture)
        {
            Layout.Run();
            Cameras.Look();
            Display.Draw();
        }
        PlayerFiles.Folder.Save(elapsedSeconds);
    }

    // Cameras and pages take in a new size in a frame. It takes no time, and whoever owes the player something after it pays him as
    // before any other rest.
    static void FollowWindow()
    {
        Frame(elapsedSeconds: 0, Time.Utc);
        TellPause();
    }

    static void TellPause()
    {
        PauseChanged.Raise(IsPaused);
        if (IsPaused)
            Rested.Raise();
    }

    /// <summary>The way out, whatever closes the game: what saves on loss of focus or on pause has its chance.</summary>
    internal static void End()
    {
        IsFocused = false;
        IsPaused = true;
        Scenes.LeaveAll();
        Ended.Raise();
        PlayerFiles.Folder.Finish();
    }

    static void RunSteps()
    {
        var now = state.Value;
        now.UnsteppedTime += Time.Delta;
        Physics.Show(partOfStep: 1);
        Time.IsStepping = true;
        for (var i = 0; i < MostSteps && now.UnsteppedTime >= Time.Step; i++)
        {
            now.UnsteppedTime -= Time.Step;
            Updates.Steps.Value.Run();
            Physics.Step();
            Routines.RunStep();
        }
        Time.IsStepping = false;
        // What is still left after the most steps is let go, or a slow machine would never catch up.
        now.UnsteppedTime = Math.Min(now.UnsteppedTime, Time.Step);
        Physics.Show(now.UnsteppedTime / Time.Step);
    }
}
