namespace Fairground.Engine;

/// <summary>The one clock of the game. It stands still within a frame, and tests turn it by hand.</summary>
public static class Time
{
    /// <summary>Seconds of one physics step.</summary>
    public const float Step = 0.02f;

    /// <summary>No frame counts for more than this, so that one late frame never makes the game jump.</summary>
    public const float LongestFrame = 0.1f;

    sealed class State
    {
        public double Now;
        public double UnscaledNow;
        public float FrameDelta;
        public float UnscaledDelta;
        public float Scale = 1;
        public bool IsStepping;
        public int Frame;
        public int Sixtieths;
        public double PartOfSixtieth;
        public DateTime Utc = DateTime.UnixEpoch;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Seconds of game time since the last frame; inside a physics step, the step's.</summary>
    public static float Delta => state.Value.IsStepping ? Step : state.Value.FrameDelta;

    public static float UnscaledDelta => state.Value.UnscaledDelta;

    /// <summary>Seconds of game time since the start. Idle games run for days, so it is a double.</summary>
    public static double Now => state.Value.Now;

    /// <summary>The same without the scale: goes on while the game is paused.</summary>
    public static double UnscaledNow => state.Value.UnscaledNow;

    /// <summary>How fast game time runs: 0 is a pause.</summary>
    public static float Scale
    {
        get => state.Value.Scale;
        set => state.Value.Scale = Finite.Accepts(value, nameof(Time)) ? Math.Max(0, value) : Scale;
    }

    public static int Frame => state.Value.Frame;

    /// <summary>
    /// How many sixtieths of a second have passed with this frame: 1 at 60 frames a second, now and then 0 or 2 on other
    /// screens. Rules that take steps count these, so that they are as fast everywhere. They go on while the game is paused.
    /// </summary>
    public static int Sixtieths => state.Value.Sixtieths;

    /// <summary>The world's time, read once per frame. Goes on while the game is paused or closed.</summary>
    public static DateTime Utc => state.Value.Utc;

    internal static void Advance(double seconds, DateTime utc)
    {
        var now = state.Value;
        now.UnscaledDelta = (float)Math.Clamp(seconds, 0, LongestFrame);
        now.FrameDelta = now.UnscaledDelta * now.Scale;
        now.Now += now.FrameDelta;
        now.UnscaledNow += now.UnscaledDelta;
        now.Utc = utc;
        now.Frame++;
        // Rounded, so that frames of about a sixtieth have one each.
        now.PartOfSixtieth += 60 * Math.Clamp(seconds, 0, LongestFrame);
        now.Sixtieths = (int)Math.Round(now.PartOfSixtieth);
        now.PartOfSixtieth -= now.Sixtieths;
    }

    internal static bool IsStepping
    {
        set => state.Value.IsStepping = value;
    }
}
