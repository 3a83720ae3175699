/*
 * Builds the clips for handling things, each a named SoundEffect to which the initialiser adds its
 * tones one by one. A tone is a copy of an instrument from Instruments with some settings
 * replaced, so tuning a clip leaves the instrument and the other clips alone. Pitch takes a note
 * name, a number, or a pair of either for a glide. The fields are filled once, and none of them
 * reads another, so their order is free.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Engine;

// Things that are handled: picked up and put down, bought, opened, joined, sent away.
public static partial class CommonSounds
{
    /// <summary>One step of a number that runs up or down.</summary>
    public static readonly SoundClip Count = new SoundEffect("count", volume: 0.4f)
    {
        Glass with { Pitch = "A6", Seconds = 0.01f, Ring = 0.12f, Release = 0.1f },
        Tick with { Volume = 0.15f, Ring = 0.015f },
    };

    /// <summary>
    /// The glide from G4 to D5 climbs a fifth, seven semitones. Swap the pair and the sound falls,
    /// which is the sign for leaving or loss.
    /// </summary>
    public static readonly SoundClip Lift = new SoundEffect("lift", volume: 0.5f)
    {
        Wood with { Pitch = ("G4", "D5"), Ring = 0.14f, Release = 0.12f },
        Tick with { Volume = 0.1f },
    };

    /// <summary>
    /// The drum drops from 190 to 80 and gives the weight; the wood at half volume adds a steady
    /// note above it.
    /// </summary>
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

    /// <summary>
    /// G5 leads, then C6 and E6 strike together at 0.14 and complete a C major chord. Both have to
    /// move if one does. E6 rings longest, 0.9 against 0.5, so the top note is left at the end.
    /// </summary>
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

    /// <summary>
    /// The band between HighPass and LowPass climbs from 300–700 to 1600–5000 while the wood rises
    /// an octave. Keep HighPass below LowPass at both ends, or little of the air is left to hear.
    /// </summary>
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

    /// <summary>
    /// Depart turned round: both filter pairs are swapped, the wood falls from C5 to C4, and G5
    /// comes before the glide instead of after it. A change to one of the two clips usually belongs
    /// in the other as well.
    /// </summary>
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
