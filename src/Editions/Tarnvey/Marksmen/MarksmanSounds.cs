/*
 * Makes the sound of a step in sand from three layers, and ties a marksman's steps to a sound
 * number.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Tarnvey;

/// <summary>What a marksman sounds like.</summary>
static class MarksmanSounds
{
    public const int Step = 410;

    /// <summary>Sand gives way, and runs back.</summary>
    public static readonly SoundClip Sand = new SoundEffect("step in sand", Loud.Step, SoundSpace.Room)
    {
        Air with { Attack = 0.008f, Seconds = 0.03f, Ring = 0.09f, Release = 0.07f, HighPass = 500, LowPass = (3200, 1400), Width = 0.2f },
        Thud with { Volume = 0.35f },
        Tick with { At = 0.05f, HighPass = 1800, LowPass = 5000, Volume = 0.25f },
    };

    /// <summary>
    /// Builds new settings at each read. One number in RandomSounds leaves nothing to choose from.
    /// </summary>
    public static SoundSettingsSimple Own => new() { Selectors = { new() { Target = EffectTarget.Step, RandomSounds = { Step } } } };
}
