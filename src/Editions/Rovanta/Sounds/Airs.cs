/*
 * Composes a looping background sound for each country out of filtered noise and small scattered
 * tones. All is built once and read by position: FarAway takes the clip at the country's number
 * and plays it as a loop. Wave, Sand and Softly shape single tones, and Air wraps a list of them
 * into an effect of the common length.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Rovanta;

/// <summary>What is heard of each country when nobody drives.</summary>
static class Airs
{
    /// <summary>
    /// Loop and steady noises share this length. The scattered tones get half a second or a second
    /// less, which leaves them room before the loop starts again.
    /// </summary>
    const float Seconds = 16;

    /// <summary>In the order of <see cref="Countries"/>. Things happen at uneven moments, or one would count them.</summary>
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        Air("waves",
        [
            Instruments.Air with { Seconds = Seconds, Attack = 2, Release = 2, HighPass = 150, LowPass = 700, Volume = 0.3f },
            Wave(0.4f, 2.6f), Wave(5.6f, 3.1f), Wave(11.3f, 2.3f),
        ]),
        Air("desert wind",
        [
            .. Wind(Seconds, new Gust(1, 5, 310), new Gust(7, 8, 350)),
            Sand(1.4f, 3), Sand(7.6f, 2.2f), Sand(10.9f, 3.4f),
        ]),
        Air("pasture",
        [
            Instruments.Air with { Seconds = Seconds, Attack = 2, Release = 2, HighPass = 200, LowPass = 900, Volume = 0.25f },
            .. (Glass with { Pitch = "A4", Overtone = 2.4f, Ring = 0.5f, Volume = 0.4f }).Scatter(9, Seconds - 1, semitones: 5),
        ]),
        Air("crickets",
        [
            Instruments.Air with { Seconds = Seconds, Attack = 2, Release = 2, HighPass = 250, LowPass = 1200, Volume = 0.2f },
            .. (Tick with { HighPass = 2600, LowPass = 4200, Seconds = 0.02f, Resonance = 4, Volume = 0.25f })
                .Scatter(150, Seconds - 0.5f, semitones: 1),
        ]),
        Air("sleigh",
        [
            .. Wind(Seconds, new Gust(0, 6, 640), new Gust(5.5f, 4, 820), new Gust(9, 7, 710)).Select(Softly),
            .. (Glass with { Pitch = "E6", Ring = 0.25f, Volume = 0.3f }).Scatter(22, Seconds - 1, semitones: 3),
        ]),
    ];

    /// <summary>
    /// Hides the instrument of the same name within this class, which is why the tones have to say
    /// Instruments.Air.
    /// </summary>
    static SoundEffect Air(string name, IEnumerable<Tone> tones) => new(name, Loud.Weather, loopSeconds: Seconds) { tones };

    /// <summary>
    /// Makes a changed copy, so the tone passed in keeps its volume.
    /// </summary>
    static Tone Softly(Tone tone) => tone with { Volume = 0.5f * tone.Volume };

    /// <summary>It is blown over the road.</summary>
    static Tone Sand(float at, float length) => Instruments.Air with
    {
        At = at,
        Attack = length * 0.3f,
        Seconds = length * 0.4f,
        Release = length * 0.6f,
        HighPass = (1600, 2600, 1900),
        LowPass = (3200, 5200, 3400),
        Volume = 0.3f,
    };

    /// <summary>
    /// Its parts grow with the length: 2.3 gives 1.38, 1.61 and 1.61 seconds. Even added up, the
    /// last wave ends at 11.3 + 4.6 = 15.9, within the loop of 16.
    /// </summary>
    static Tone Wave(float at, float length) => Instruments.Air with
    {
        At = at,
        Attack = length * 0.6f,
        Seconds = length * 0.7f,
        Release = length * 0.7f,
        HighPass = (180, 500, 250),
        LowPass = (500, 2600, 700),
        Volume = 0.7f,
    };
}
