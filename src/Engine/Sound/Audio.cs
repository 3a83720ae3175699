namespace Fairground.Engine;

/// <summary>
/// Everything that sounds. The sources keep time by the game's clock; where there is a sound device, they can
/// also be heard.
/// </summary>
public static class Audio
{
    sealed class State
    {
        public readonly List<SoundSource> Sounding = [];
        public readonly List<SoundListener> Listeners = [];
        public readonly Repeats Repeats = new();
        public bool IsPaused;
        public double PausedAt;
        public double PausedFor;
    }

    static readonly PerRun<State> state = new(() =>
    {
        Voices?.EndAll();
        return new State();
    });

    [KeptBetweenRuns("Sounds stay ready.")]
    static Task preparations = Task.CompletedTask;

    /// <summary>Silences everything and lets it go on where it was. Sources still count as playing.</summary>
    public static bool IsPaused
    {
        get => state.Value.IsPaused;
        set
        {
            var now = state.Value;
            if (value == now.IsPaused)
                return;
            if (value)
                now.PausedAt = Time.UnscaledNow;
            else
                now.PausedFor += Time.UnscaledNow - now.PausedAt;
            now.IsPaused = value;
        }
    }

    /// <summary>What is heard; null without a sound device.</summary>
    [KeptBetweenRuns("The loudspeakers are the same; a new run silences them.")]
    internal static Voices? Voices { get; set; }

    /// <summary>The sources' clock: slow motion doesn't slow it down, a pause stops it.</summary>
    internal static double Now
    {
        get
        {
            var now = state.Value;
            return (now.IsPaused ? now.PausedAt : Time.UnscaledNow) - now.PausedFor;
        }
    }

    /// <summary>Sounds are wanted: the loudspeakers are open or about to be.</summary>
    [KeptBetweenRuns("They stay open.")]
    internal static bool IsHeard { get; set; }

    /// <summary>
    /// Makes sounds ready before they are needed, one after the other: the game's other threads have pictures to
    /// draw. Where nobody can hear them, they are left alone.
    /// </summary>
    public static void Prepare(IEnumerable<SoundClip> clips)
    {
        if (IsHeard)
            preparations = PrepareAfter(preparations, [.. clips]);
    }

    internal static void Add(SoundSource source)
    {
        if (!state.Value.Sounding.Contains(source))
            state.Value.Sounding.Add(source);
    }

    internal static List<SoundListener> Listeners => state.Value.Listeners;

    internal static Repeats Repeats => state.Value.Repeats;

    /// <summary>Once a frame, when everything is where it will be seen.</summary>
    internal static void Run()
    {
        var sounding = state.Value.Sounding;
        if (sounding.Count == 0)
            return;
        var ear = Ear.Present;
        var kept = 0;
        for (var i = 0; i < sounding.Count; i++)
        {
            if (sounding[i].Sound(ear))
                sounding[kept++] = sounding[i];
        }
        sounding.RemoveRange(kept, sounding.Count - kept);
    }

    static async Task PrepareAfter(Task former, SoundClip[] clips)
    {
        await former;
        foreach (var clip in clips)
        {
            if (IsHeard)
                await clip.Prepare();
        }
    }
}
