namespace Fairground.Engine;

public enum Waveform
{
    Sine,
    Triangle,
    Square,
    Saw,
    Noise,
}

/// <summary>
/// One sounding thing: a struck bar, a held string, a breath of noise. It is also what tunes use as an
/// instrument; <c>bell with { Pitch = "E5" }</c> strikes it again. All times are seconds.
/// </summary>
public sealed record Tone
{
    public Waveform Shape { get; init; }
    public Sweep Pitch { get; init; } = 440;
    public float Volume { get; init; } = 1;

    /// <summary>When it begins, from the sound's start.</summary>
    public float At { get; init; }

    /// <summary>How long it is held before it is released.</summary>
    public float Seconds { get; init; } = 0.2f;

    /// <summary>The way from silence to full volume.</summary>
    public float Attack { get; init; } = 0.002f;

    /// <summary>What is struck or plucked dies away in this time, held or not; 0 keeps its volume.</summary>
    public float Ring { get; init; }

    /// <summary>The way back to silence, after it was held.</summary>
    public float Release { get; init; } = 0.03f;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan { get; init; }

    /// <summary>How far apart, in semitones, the two ears hear it: 0.1 makes a pad wide. Noise only needs it to differ.</summary>
    public float Width { get; init; }

    /// <summary>Trembles by so many semitones, like a singer's held note.</summary>
    public float Vibrato { get; init; }

    /// <summary>Swells and sinks by so much of its volume, like a vibraphone whose plates turn: from 0 to 1.</summary>
    public float Tremolo { get; init; }

    /// <summary>In tunes the notes of a chord follow each other by so many seconds, like a hand over strings.</summary>
    public float Strum { get; init; }

    /// <summary>How strongly an overtone colours it: 0.5 is soft wood, 3 a bell. Dies away before the tone does.</summary>
    public float Bite { get; init; }

    /// <summary>The overtone's pitch as a multiple of the tone's. Whole numbers sound like strings, others like metal.</summary>
    public float Overtone { get; init; } = 2;

    /// <summary>Takes away what lies above, in hertz; 0 leaves all.</summary>
    public Sweep LowPass { get; init; }

    /// <summary>Takes away what lies below, in hertz; 0 leaves all.</summary>
    public Sweep HighPass { get; init; }

    /// <summary>Rings at the filters' edges: 0.7 not at all, 8 like a whistle.</summary>
    public float Resonance { get; init; } = 0.7f;

    public float End => At + Seconds + Release;
}
