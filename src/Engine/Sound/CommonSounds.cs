using static Fairground.Engine.Instruments;

namespace Fairground.Engine;

/// <summary>
/// The sounds that every game needs. They are of one family: struck wood and glass, and all notes from the scale
/// of C without F and B, so that whatever sounds at the same time, and over the title tune, agrees.
/// </summary>
public static class CommonSounds
{
    public static readonly SoundClip Click = new SoundEffect("click", volume: 0.7f)
    {
        Wood with { Pitch = (1046, 700), Ring = 0.09f, Release = 0.08f },
        Tick with { Volume = 0.25f },
    };

    public static readonly SoundClip Toggle = new SoundEffect("toggle", volume: 0.7f)
    {
        Wood with { Pitch = "G5", Ring = 0.1f, Release = 0.08f },
        Tick with { Volume = 0.2f },
        Wood with { Pitch = "D6", At = 0.07f, Ring = 0.16f, Release = 0.14f },
        Tick with { At = 0.07f, Volume = 0.2f },
    };

    public static readonly SoundClip SliderTick = new SoundEffect("slider_tick", volume: 0.35f)
    {
        Wood with { Pitch = "E6", Ring = 0.05f, Release = 0.04f },
        Tick with { Volume = 0.3f, Ring = 0.015f },
    };

    public static readonly SoundClip WindowOpen = new SoundEffect("window_open", volume: 0.6f, SoundSpace.Room)
    {
        Air with { Seconds = 0.12f, Release = 0.14f, HighPass = (300, 1500), LowPass = (700, 3600), Volume = 0.5f },
        Wood with { Pitch = "G4", At = 0.02f },
        Wood with { Pitch = "C5", At = 0.08f },
        Wood with { Pitch = "G5", At = 0.14f },
    };

    public static readonly SoundClip WindowClose = new SoundEffect("window_close", volume: 0.55f, SoundSpace.Room)
    {
        Air with { Seconds = 0.08f, Release = 0.16f, HighPass = (1500, 300), LowPass = (3600, 700), Volume = 0.5f },
        Wood with { Pitch = "G5" },
        Wood with { Pitch = "C5", At = 0.06f },
    };

    public static readonly SoundClip Coin = new SoundEffect("coin", volume: 0.8f, SoundSpace.Room)
    {
        Glass with { Pitch = "E6", Ring = 0.3f, Volume = 0.7f },
        Glass with { Pitch = "A6", At = 0.06f, Ring = 0.8f },
        Tick with { At = 0.06f, Volume = 0.15f },
    };

    public static readonly SoundClip Reward = new SoundEffect("reward", volume: 0.8f, space: SoundSpace.Hall)
    {
        Glass with { Pitch = "C5" },
        Glass with { Pitch = "E5", At = 0.08f },
        Glass with { Pitch = "G5", At = 0.16f },
        Glass with { Pitch = "C6", At = 0.24f },
        Glass with { Pitch = "E6", At = 0.32f, Pan = -0.4f },
        Glass with { Pitch = "G6", At = 0.40f, Pan = 0.4f, Volume = 0.8f },
        Glass with { Pitch = "C7", At = 0.50f, Volume = 0.5f },
    };

    public static readonly SoundClip Error = new SoundEffect("error", volume: 0.7f, SoundSpace.Room)
    {
        Keys with { Pitch = ("E4", "D4"), Seconds = 0.06f, Ring = 0.5f, Release = 0.08f, Bite = 2 },
        Keys with { Pitch = ("C4", "A3"), At = 0.13f, Seconds = 0.12f, Ring = 0.5f, Release = 0.08f, Bite = 2 },
    };

    public static readonly SoundClip LevelDone = new SoundEffect("level_done", volume: 0.9f, space: SoundSpace.Hall)
    {
        Horn with { Pitch = "G4", Seconds = 0.1f },
        Horn with { Pitch = "C5", At = 0.14f, Seconds = 0.1f },
        Horn with { Pitch = "E5", At = 0.28f, Seconds = 0.1f },
        Horn with { Pitch = "C4", At = 0.42f, Seconds = 0.8f, Volume = 0.5f },
        Horn with { Pitch = "E5", At = 0.42f, Seconds = 0.8f, Volume = 0.6f },
        Horn with { Pitch = "G5", At = 0.42f, Seconds = 0.8f },
        Glass with { Pitch = "G6", At = 0.42f, Pan = -0.3f, Volume = 0.5f },
        Glass with { Pitch = "C7", At = 0.52f, Pan = 0.3f, Volume = 0.5f },
        Glass with { Pitch = "E7", At = 0.62f, Volume = 0.4f },
    };

    /// <summary>The player himself has come further, not only past a level.</summary>
    public static readonly SoundClip LevelUp = new SoundEffect("level_up", volume: 0.85f, space: SoundSpace.Hall)
    {
        Air with { Seconds = 0.25f, Release = 0.2f, HighPass = (400, 3000), LowPass = (900, 7000), Volume = 0.2f },
        Glass with { Pitch = "G4", Ring = 0.5f },
        Glass with { Pitch = "C5", At = 0.07f, Ring = 0.5f },
        Glass with { Pitch = "E5", At = 0.14f, Ring = 0.5f },
        Glass with { Pitch = "G5", At = 0.21f, Ring = 0.5f },
        Horn with { Pitch = "C5", At = 0.30f, Seconds = 0.55f, Volume = 0.4f, Pan = -0.3f },
        Horn with { Pitch = "G5", At = 0.30f, Seconds = 0.55f, Volume = 0.4f, Pan = 0.3f },
        Glass with { Pitch = "C6", At = 0.30f },
        Glass with { Pitch = "E6", At = 0.42f, Volume = 0.6f },
        Glass with { Pitch = "G6", At = 0.54f, Volume = 0.4f },
    };

    public static readonly SoundClip Whoosh = new SoundEffect("whoosh", volume: 0.7f)
    {
        Air with { Attack = 0.16f, Seconds = 0.18f, Release = 0.26f, HighPass = (250, 1100, 300), LowPass = (600, 3200, 700) },
    };

    public static readonly SoundClip Pop = new SoundEffect("pop", volume: 0.8f)
    {
        Drop with { Pitch = (330, 990) },
    };

    /// <summary>Wet paint lands, and some drops after it.</summary>
    public static readonly SoundClip Splash = new SoundEffect("splash", volume: 0.9f, SoundSpace.Room)
    {
        Air with { Attack = 0.004f, Seconds = 0.03f, Ring = 0.4f, Release = 0.35f, LowPass = (4200, 500), HighPass = 250 },
        Drop with { Pitch = (180, 420), Ring = 0.2f },
        Drop with { Pitch = (420, 900), At = 0.05f, Pan = -0.5f, Volume = 0.5f },
        Drop with { Pitch = (520, 1250), At = 0.10f, Pan = 0.6f, Volume = 0.4f },
        Drop with { Pitch = (380, 800), At = 0.17f, Pan = 0.2f, Volume = 0.3f },
        Drop with { Pitch = (640, 1500), At = 0.23f, Pan = -0.3f, Volume = 0.2f },
    };

    /// <summary>A rising scale, for things that happen in a row: each takes the next note.</summary>
    public static readonly IReadOnlyList<SoundClip> Scale = Array.ConvertAll<string, SoundClip>(
        ["C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6", "G6", "A6", "C7", "D7"],
        note => new SoundEffect($"note_{note}", volume: 0.75f, SoundSpace.Room)
        {
            Wood with { Pitch = note, Ring = 0.5f, Release = 0.4f },
            Glass with { Pitch = note, Ring = 0.5f, Release = 0.4f, Volume = 0.25f },
        });

    // Things that are handled: picked up and put down, bought, opened, joined, sent away.

    /// <summary>One step of a number that runs up or down.</summary>
    public static readonly SoundClip Count = new SoundEffect("count", volume: 0.4f)
    {
        Glass with { Pitch = "A6", Seconds = 0.01f, Ring = 0.12f, Release = 0.1f },
        Tick with { Volume = 0.15f, Ring = 0.015f },
    };

    public static readonly SoundClip Lift = new SoundEffect("lift", volume: 0.5f)
    {
        Wood with { Pitch = ("G4", "D5"), Ring = 0.14f, Release = 0.12f },
        Tick with { Volume = 0.1f },
    };

    public static readonly SoundClip Land = new SoundEffect("land", volume: 0.7f, SoundSpace.Room)
    {
        Drum with { Pitch = (190, 80), Ring = 0.16f, Release = 0.14f },
        Wood with { Pitch = "C4", Ring = 0.12f, Release = 0.1f, Volume = 0.5f },
        Tick with { Volume = 0.25f },
    };

    /// <summary>Two become one that is worth more.</summary>
    public static readonly SoundClip Merge = new SoundEffect("merge", volume: 0.8f, SoundSpace.Room)
    {
        Drop with { Pitch = (260, 780), Ring = 0.16f, Volume = 0.8f },
        Wood with { Pitch = "C5", At = 0.03f, Pan = -0.4f },
        Wood with { Pitch = "G5", At = 0.03f, Pan = 0.4f },
        Glass with { Pitch = "C6", At = 0.11f, Ring = 0.8f },
        Glass with { Pitch = "G6", At = 0.17f, Ring = 0.6f, Volume = 0.35f },
    };

    public static readonly SoundClip Buy = new SoundEffect("buy", volume: 0.8f, SoundSpace.Room)
    {
        Tick with { Volume = 0.5f },
        Drum with { Pitch = (210, 95), Ring = 0.12f, Release = 0.1f, Volume = 0.6f },
        Glass with { Pitch = "G5", At = 0.08f, Ring = 0.3f, Volume = 0.6f },
        Glass with { Pitch = "C6", At = 0.14f, Ring = 0.5f },
        Glass with { Pitch = "E6", At = 0.14f, Ring = 0.9f, Volume = 0.7f },
    };

    /// <summary>A lid springs off, and what is inside shines.</summary>
    public static readonly SoundClip Unpack = new SoundEffect("unpack", volume: 0.8f, SoundSpace.Room)
    {
        Drop with { Pitch = (220, 660), Ring = 0.1f },
        Tick with { Volume = 0.4f },
        Air with
        {
            At = 0.02f,
            Attack = 0.03f,
            Seconds = 0.08f,
            Release = 0.2f,
            HighPass = (800, 3000),
            LowPass = (2000, 8000),
            Volume = 0.25f,
        },
        Glass with { Pitch = "E6", At = 0.09f, Ring = 0.5f, Volume = 0.6f, Pan = -0.3f },
        Glass with { Pitch = "A6", At = 0.15f, Ring = 0.5f, Volume = 0.5f, Pan = 0.3f },
        Glass with { Pitch = "C7", At = 0.21f, Ring = 0.6f, Volume = 0.35f },
    };

    public static readonly SoundClip Depart = new SoundEffect("depart", volume: 0.65f, SoundSpace.Room)
    {
        Air with
        {
            Attack = 0.05f,
            Seconds = 0.12f,
            Release = 0.25f,
            HighPass = (300, 1600),
            LowPass = (700, 5000),
            Volume = 0.7f,
        },
        Wood with { Pitch = ("C4", "C5"), Seconds = 0.1f, Ring = 0.3f, Volume = 0.7f },
        Wood with { Pitch = "G5", At = 0.12f, Ring = 0.25f, Volume = 0.6f },
    };

    public static readonly SoundClip Return = new SoundEffect("return", volume: 0.65f, SoundSpace.Room)
    {
        Air with
        {
            Attack = 0.1f,
            Seconds = 0.12f,
            Release = 0.12f,
            HighPass = (1600, 300),
            LowPass = (5000, 700),
            Volume = 0.7f,
        },
        Wood with { Pitch = "G5", Ring = 0.2f, Volume = 0.6f },
        Wood with { Pitch = ("C5", "C4"), At = 0.12f, Seconds = 0.1f, Ring = 0.3f, Volume = 0.8f },
    };

    /// <summary>Gone in a puff of dust.</summary>
    public static readonly SoundClip Remove = new SoundEffect("remove", volume: 0.65f)
    {
        Air with
        {
            Attack = 0.004f,
            Seconds = 0.05f,
            Ring = 0.45f,
            Release = 0.35f,
            HighPass = (500, 250),
            LowPass = (3500, 600),
        },
        Drop with { Pitch = (500, 150), Ring = 0.14f, Release = 0.12f, Volume = 0.5f },
    };
}
