/*
 * Mixes the rifle and target sounds from ready-made instruments and registers each under a number
 * in Library. Others then refer to a sound by its number alone: Of picks the numbers for a rifle's
 * shot and its reloading. A rifle whose highest damage is above 50 gets Boom, one with exactly 50
 * still gets Crack.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Tarnvey;

/// <summary>A dry crack, two clicks of the bolt, and what is hit: straw, or with a bell for a head.</summary>
static class RifleSounds
{
    /// <summary>
    /// Each number must be registered in Library and stay different from the others, or a sound
    /// can't be told by it.
    /// </summary>
    const int Crack = 400, Boom = 401, Bolt = 402;

    public const int Straw = 403, Bell = 404;

    static readonly SoundClip crack = new SoundEffect("rifle", Loud.Hit, SoundSpace.Hall) { Shot(size: 2) };

    /// <summary>
    /// The same instrument as the crack, only with a greater size.
    /// </summary>
    static readonly SoundClip boom = new SoundEffect("heavy rifle", Loud.Hit, SoundSpace.Hall) { Shot(size: 3.5f) };

    /// <summary>
    /// The second click comes 0.18 seconds after the first and is lower, 440 against 520. The word
    /// "with" makes changed copies, so the shared instruments stay as they are.
    /// </summary>
    static readonly SoundClip bolt = new SoundEffect("bolt", Loud.Touch, SoundSpace.Room)
    {
        Plank with { Pitch = 520, Volume = 0.8f },
        Tick with { HighPass = 1400, LowPass = 4500, Volume = 0.5f },
        Plank with { At = 0.18f, Pitch = 440, Volume = 0.8f },
        Tick with { At = 0.18f, HighPass = 1400, LowPass = 4500, Volume = 0.5f },
    };

    static readonly SoundClip straw = new SoundEffect("straw", Loud.Hit, SoundSpace.Room)
    {
        Plank with { Pitch = 240 },
        Thud with { Volume = 0.6f },
        Tick with { HighPass = 900, LowPass = 4000 },
    };

    static readonly SoundClip bell = new SoundEffect("bell", Loud.Event.InTune, SoundSpace.Hall) { Thud, Glass with { Pitch = "E6" } };

    /// <summary>
    /// The marksman's step is registered here too, though its number and clip belong to
    /// MarksmanSounds.
    /// </summary>
    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(
        new SFXEffect(Crack, crack, "SFX"), new SFXEffect(Boom, boom, "SFX"), new SFXEffect(Bolt, bolt, "SFX"),
        new SFXEffect(Straw, straw, "SFX"), new SFXEffect(Bell, bell, "SFX"),
        new SFXEffect(MarksmanSounds.Step, MarksmanSounds.Sand, "SFX"));

    /// <summary>Those that kick hardest are the loudest.</summary>
    public static SoundSettingsSimple Of(Rifle rifle) => new()
    {
        Selectors =
        {
            new() { Target = EffectTarget.Shot, RandomSounds = { rifle.Damage.To > 50 ? Boom : Crack } },
            new() { Target = EffectTarget.Reloading, RandomSounds = { Bolt } },
        },
    };
}
