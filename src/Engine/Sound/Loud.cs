namespace Fairground.Engine;

/// <summary>
/// What a sound is for. All recipes come out equally loud, so this alone decides how a game is balanced: the more
/// often a sound comes, the softer it is and the more its repeats differ.
/// </summary>
/// <param name="Volume">From 0 to 1. A half is 6 decibels less.</param>
/// <param name="Variety">Each play is up to so many semitones higher or lower.</param>
/// <param name="Rest">Seconds in which it begins only once: a second one would not be heard as such, only as more noise.</param>
public sealed record Loud(float Volume, float Variety = 0, float Rest = 0.03f)
{
    public static readonly Loud Full = new(1);

    /// <summary>More than one a second: steps, ticks, numbers that run.</summary>
    public static readonly Loud Step = new(0.24f, Variety: 1.5f, Rest: 0.1f);

    /// <summary>What answers a finger: buttons, switches, windows.</summary>
    public static readonly Loud Touch = new(0.4f, Variety: 0.5f);

    /// <summary>Something has happened to one thing: a coin, a merge, a hit, a shot.</summary>
    public static readonly Loud Hit = new(0.55f, Variety: 0.8f, Rest: 0.06f);

    /// <summary>What one waits for, or runs from: a purchase, a reward, a blast.</summary>
    public static readonly Loud Event = new(0.7f, Variety: 0.8f, Rest: 0.1f);

    /// <summary>The greatest moments of a game. Music steps back for them.</summary>
    public static readonly Loud Victory = new(0.8f) { Hush = 1.5f };

    /// <summary>A loop near by: an engine, a machine. It is steered by the source's pitch and volume.</summary>
    public static readonly Loud Machine = new(0.22f);

    /// <summary>A loop all around: wind, rain, crickets.</summary>
    public static readonly Loud Weather = new(0.12f);

    /// <summary>Seconds in which music steps back: a fanfare would meet any of its chords.</summary>
    public float Hush { get; init; }

    /// <summary>Notes are never varied by chance: they would leave the scale in which everything agrees.</summary>
    public Loud InTune => this with { Variety = 0 };

    public Loud Times(float factor) => this with { Volume = Volume * factor };
}
