namespace Fairground.Engine;

/// <summary>
/// What sounds and tunes are played on. An instrument is a tone to take and change:
/// <c>Wood with { Pitch = "C5", Ring = 0.2f }</c>.
/// </summary>
public static class Instruments
{
    /// <summary>A struck wooden bar: short, warm, never in the way.</summary>
    public static readonly Tone Wood = new() { Seconds = 0.02f, Ring = 0.35f, Release = 0.3f, Overtone = 4, Bite = 0.9f };

    /// <summary>The same, struck with felt: for what comes often.</summary>
    public static readonly Tone Felt = Wood with { Attack = 0.003f, Bite = 0.6f };

    /// <summary>Dead wood, which has no note: the body of whatever is hit or stepped on. Larger things are lower.</summary>
    public static readonly Tone Plank = Wood with { Pitch = 310, Overtone = 2.7f, Bite = 1.4f, Ring = 0.08f, Release = 0.06f };

    /// <summary>A small bell, for what is precious.</summary>
    public static readonly Tone Glass = Wood with
    {
        Seconds = 0.1f,
        Ring = 1.1f,
        Release = 0.9f,
        Overtone = 3.5f,
        Bite = 0.7f,
        Width = 0.06f,
    };

    /// <summary>Metal tongues over a wooden box, plucked by the thumbs: carries a melody.</summary>
    public static readonly Tone ThumbPiano = Wood with { Ring = 1.6f, Release = 0.7f, Pan = 0.15f };

    /// <summary>A small guitar's string, for chords that are broken or struck.</summary>
    public static readonly Tone Pluck = new()
    {
        Shape = Waveform.Triangle,
        Ring = 1.1f,
        Release = 0.2f,
        Bite = 0.9f,
        Overtone = 3,
        LowPass = (5000, 1200),
        Width = 0.04f,
    };

    /// <summary>A soft electric piano, for what goes on below the melody.</summary>
    public static readonly Tone Keys = new() { Ring = 2.2f, Release = 0.5f, Bite = 0.6f, Overtone = 1, Width = 0.05f };

    /// <summary>Metal bars over pipes whose lids turn: for evenings.</summary>
    public static readonly Tone Vibes = new() { Ring = 3, Release = 0.5f, Bite = 0.45f, Overtone = 4, Tremolo = 0.35f, Width = 0.03f };

    /// <summary>A small wooden flute, blown softly.</summary>
    public static readonly Tone Pipe = new()
    {
        Shape = Waveform.Triangle,
        Attack = 0.05f,
        Release = 0.14f,
        Vibrato = 0.12f,
        Bite = 0.35f,
        LowPass = (1800, 2600, 1500),
        Width = 0.03f,
    };

    /// <summary>Tongues of brass in moving air: an accordion, or a mouth organ.</summary>
    public static readonly Tone Reed = new()
    {
        Shape = Waveform.Square,
        Attack = 0.06f,
        Release = 0.12f,
        Vibrato = 0.05f,
        LowPass = (1300, 2000, 1300),
        Width = 0.14f,
    };

    /// <summary>Held chords that swell and sink.</summary>
    public static readonly Tone Pad = new()
    {
        Shape = Waveform.Saw,
        Attack = 0.7f,
        Release = 1.1f,
        Width = 0.16f,
        LowPass = (600, 1500, 800),
    };

    public static readonly Tone Horn = new()
    {
        Shape = Waveform.Saw,
        Attack = 0.02f,
        Release = 0.25f,
        Width = 0.12f,
        Vibrato = 0.1f,
        LowPass = (900, 2600, 1200),
    };

    public static readonly Tone Bass = new() { Shape = Waveform.Triangle, Ring = 2.4f, Release = 0.12f, LowPass = 500 };

    /// <summary>A drum played with a soft mallet.</summary>
    public static readonly Tone Drum = new() { Pitch = (105, 46), Seconds = 0.05f, Ring = 0.3f, Release = 0.2f };

    /// <summary>The weight of an impact. Small loudspeakers don't play it: it needs something above it.</summary>
    public static readonly Tone Thud = Drum with { Pitch = (160, 90), Ring = 0.1f, Release = 0.08f };

    public static readonly Tone Shaker = new()
    {
        Shape = Waveform.Noise,
        Attack = 0.02f,
        Ring = 0.15f,
        Release = 0.05f,
        HighPass = 5500,
        Pan = -0.3f,
    };

    /// <summary>Hands, or a brush on a small drum: the second beat.</summary>
    public static readonly Tone Clap = new()
    {
        Shape = Waveform.Noise,
        Width = 1,
        Seconds = 0.01f,
        Ring = 0.16f,
        Release = 0.12f,
        HighPass = 900,
        LowPass = 4500,
    };

    /// <summary>Something small and hard touches something hard.</summary>
    public static readonly Tone Tick = new()
    {
        Shape = Waveform.Noise,
        Seconds = 0.004f,
        Ring = 0.03f,
        Release = 0.03f,
        HighPass = 2500,
        LowPass = 8000,
    };

    /// <summary>A fingertip on wood: a tick without its point.</summary>
    public static readonly Tone Tap = Tick with { HighPass = 1200, LowPass = 4500, Volume = 0.2f };

    /// <summary>Moving air: give it a way for the filters to go.</summary>
    public static readonly Tone Air = new() { Shape = Waveform.Noise, Width = 1, Attack = 0.1f, Resonance = 1.2f };

    /// <summary>A drop or a bubble: give it a pitch that rises.</summary>
    public static readonly Tone Drop = new() { Seconds = 0.03f, Ring = 0.12f, Release = 0.09f, Attack = 0.004f };
}
