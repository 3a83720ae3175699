using static Fairground.Engine.Instruments;

namespace Fairground.Engine;

/// <summary>
/// Sounds that take more than a few tones, to be put into an effect, alone or with others:
/// <c>new SoundEffect("rifle", Loud.Hit) { Shot(size: 2) }</c>.
/// </summary>
public static class Recipes
{
    /// <summary>A crack, the air that it tears and its weight. A pistol's size is 1, a rifle's 2, that of a blast 5.</summary>
    public static IEnumerable<Tone> Shot(float size = 1)
    {
        var deep = MathF.Pow(size, -0.4f);
        return
        [
            Tick with { HighPass = 900, LowPass = 6000, Ring = 0.05f, Release = 0.05f },
            Air with
            {
                Attack = 0.002f,
                Seconds = 0.02f * size,
                Ring = 0.22f * size,
                Release = 0.17f * size,
                LowPass = (4200, 500 * deep * deep),
                Width = 0.4f,
                Volume = 0.8f,
            },
            Drum with
            {
                Pitch = (240 * deep, 70 * deep),
                Seconds = 0.04f * size,
                Ring = 0.15f * size,
                Release = 0.12f * size,
                Volume = 0.8f,
            },
        ];
    }

    /// <summary>
    /// A throat and the mouth that shapes it. Women cry 1.2 times as high as men, children 1.5 times, brutes 0.6 times.
    /// </summary>
    public static IEnumerable<Tone> Cry(Sweep pitch, Vowel from, Vowel to, float seconds = 0.28f)
    {
        return
        [
            Band(from.Low, to.Low, 1),
            Band(from.Middle, to.Middle, 0.7f),
            Band(from.High, to.High, 0.25f),
            Air with { Seconds = seconds * 0.7f, Release = 0.16f, HighPass = 1200, LowPass = 3500, Width = 0, Volume = 0.05f },
        ];

        // Both filters at nearly the same place let through what rings there, and little else.
        Tone Band(float start, float end, float volume) => new()
        {
            Shape = Waveform.Saw,
            Pitch = pitch,
            Vibrato = 0.25f,
            Attack = 0.03f,
            Seconds = seconds,
            Release = 0.16f,
            HighPass = (start * 0.9f, end * 0.9f),
            LowPass = (start * 1.1f, end * 1.1f),
            Resonance = 4,
            Volume = volume,
        };
    }

    /// <summary>Old wood or iron that sticks and slips: knocks that follow each other faster and higher.</summary>
    public static IEnumerable<Tone> Creak(float seconds = 0.75f, float pitch = 330)
    {
        const int knocks = 34;
        for (var i = 0; i < knocks; i++)
        {
            yield return Plank with
            {
                At = seconds * MathF.Sqrt(i / (float)knocks),
                Pitch = pitch * (1 + 0.02f * i + 0.12f * (i % 3)),
                Ring = 0.05f,
                Release = 0.04f,
                Volume = 0.4f + 0.1f * (i % 4),
            };
        }
    }

    // For loops. Each part is held for exactly one round, and fades in as it fades out.

    /// <summary>
    /// An engine that idles, for a loop of four seconds. Its source's pitch, from 0.7 to 2, is its speed. Its pistons aren't
    /// quite alike: they drift against each other, and one feels the crank. The number of hertz must be even, or it clicks.
    /// </summary>
    public static IEnumerable<Tone> Motor(int hertz = 80)
    {
        const int seconds = 4;
        // Half its pitch as an overtone is what growls.
        var piston = new Tone
        {
            Shape = Waveform.Saw,
            Pitch = hertz,
            Overtone = 0.5f,
            Bite = 1.2f,
            Seconds = seconds,
            Attack = 0.05f,
            Release = 0.05f,
            HighPass = 160,
            LowPass = 1500,
        };
        return
        [
            piston with { Volume = 0.6f },
            piston with { Pitch = hertz + 0.5f, Volume = 0.3f, Pan = -0.2f },
            piston with { Pitch = hertz - 1.5f, Volume = 0.2f, Pan = 0.2f },
            piston with { Pitch = hertz * 0.75f, Volume = 0.3f },
            piston with { Pitch = hertz * 1.25f, Volume = 0.3f },
            piston with { Shape = Waveform.Triangle, Bite = 0.8f, HighPass = 70, LowPass = 0, Volume = 0.25f },
            Air with { Seconds = seconds, Attack = 1, Release = 1, HighPass = 500, LowPass = 2200, Width = 0.3f, Volume = 0.2f },
        ];
    }

    /// <summary>Gusts over a bed that never stops. Each place has its own, or all places sound alike.</summary>
    public static IEnumerable<Tone> Wind(float seconds, params IEnumerable<Gust> gusts) =>
    [
        Air with { Seconds = seconds, Attack = 2, Release = 2, HighPass = 120, LowPass = 500, Volume = 0.5f },
        .. gusts.Select(static gust => Air with
        {
            At = gust.At,
            Attack = gust.Seconds * 0.4f,
            Seconds = gust.Seconds * 0.5f,
            Release = gust.Seconds * 0.5f,
            HighPass = (gust.Hertz * 0.5f, gust.Hertz, gust.Hertz * 0.55f),
            LowPass = (gust.Hertz * 0.8f, gust.Hertz * 2.1f, gust.Hertz * 0.9f),
            Resonance = 2.5f,
            Volume = 0.5f,
        }),
    ];

    /// <summary>Drops near the ear over a hiss far away.</summary>
    public static IEnumerable<Tone> Rain(float seconds = 8) =>
    [
        Air with { Seconds = seconds, Attack = 1, Release = 1, HighPass = 900, LowPass = 5000, Volume = 0.12f },
        .. (Drop with { Pitch = (900, 1700), Seconds = 0.01f, Ring = 0.05f, Release = 0.04f, Volume = 0.16f })
            .Scatter((int)(32 * seconds), seconds, semitones: 12),
        .. (Tick with { HighPass = 1500, LowPass = 5000, Volume = 0.2f }).Scatter((int)(50 * seconds), seconds, semitones: 7),
    ];
}

/// <summary>When it begins, how long it takes and how high it sings: from 250 in a wood to 900 in ice.</summary>
public readonly record struct Gust(float At, float Seconds, float Hertz);

/// <summary>Where a mouth lets a voice ring, in hertz.</summary>
public readonly record struct Vowel(float Low, float Middle, float High)
{
    public static Vowel Aah => new(850, 1500, 2800);
    public static Vowel Ooh => new(400, 800, 2400);
    public static Vowel Eeh => new(300, 2200, 3000);
}
