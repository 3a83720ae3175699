/*
 * Builds the noises of the weapons in Wares.Arms from layered tones and gives each an id.
 * Tones.Library puts the effects from All into the common sound library, while Of gives a weapon
 * settings that refer to them by id alone. A new noise therefore needs both a row in All, which
 * ties the id to its clip, and a case in ShotOf, which ties it to a name.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Tarnvey;

/// <summary>What is carried beside the rifle sounds smaller, and a little silly.</summary>
static class ArmSounds
{
    /// <summary>
    /// They go into one library with the ids of RifleSounds (400 to 404), Tones (between 420 and
    /// 439) and Music (460), so a new one must keep clear of those.
    /// </summary>
    const int Pop = 410, Swish = 411, Thunk = 412, Fizz = 413, Clatter = 414;

    static readonly SoundClip pop = new SoundEffect("pistol", Loud.Hit.Times(0.85f), SoundSpace.Room) { Shot(size: 0.9f) };

    static readonly SoundClip swish = new SoundEffect("machete", Loud.Touch)
    {
        Air with { Attack = 0.05f, Seconds = 0.03f, Release = 0.1f, HighPass = (600, 2200), LowPass = (1500, 4800), Width = 0.3f },
        Glass with { Pitch = 1700, Overtone = 2.76f, Seconds = 0.01f, Ring = 0.14f, Release = 0.1f, Volume = 0.2f },
    };

    /// <summary>A cork leaves a very large bottle.</summary>
    static readonly SoundClip thunk = new SoundEffect("lobber", Loud.Hit, SoundSpace.Room)
    {
        Drop with { Pitch = (170, 420), Seconds = 0.05f, Ring = 0.2f },
        Plank with { Pitch = 240, Ring = 0.14f },
        Thud,
        Tick with { HighPass = 700, LowPass = 3200, Volume = 0.6f },
    };

    /// <summary>A firework on its way.</summary>
    static readonly SoundClip fizz = new SoundEffect("whistler", Loud.Hit, SoundSpace.Room)
    {
        Air with
        {
            Attack = 0.02f, Seconds = 0.35f, Release = 0.4f, HighPass = (500, 1600), LowPass = (1800, 5200), Width = 0.4f, Volume = 0.8f,
        },
        new Tone { Pitch = (620, 1500), Attack = 0.05f, Seconds = 0.4f, Release = 0.25f, Vibrato = 0.4f, Bite = 0.3f, Volume = 0.35f },
        Thud with { Volume = 0.8f },
        Plank with { Pitch = 300, Volume = 0.6f },
    };

    /// <summary>Three poles and a bucket are set up.</summary>
    static readonly SoundClip clatter = new SoundEffect("scarecrow", Loud.Hit, SoundSpace.Room)
    {
        (Plank with { Pitch = 420, Volume = 0.8f }).Scatter(6, 0.35f, semitones: 7),
        Glass with { Pitch = 620, Overtone = 2.76f, At = 0.3f, Seconds = 0.02f, Ring = 0.25f, Release = 0.2f, Volume = 0.4f },
        Thud with { At = 0.4f },
    };

    /// <summary>
    /// Pop goes through the mixer of the near rifles, whose curve reaches zero at 45 metres. Unlike
    /// the rifles it has no second clip for the distance.
    /// </summary>
    public static IEnumerable<SFXEffect> All =>
    [
        new(Pop, pop, RifleSounds.Near), new(Swish, swish, "World"), new(Thunk, thunk, "World"), new(Fizz, fizz, "World"),
        new(Clatter, clatter, "World"),
    ];

    public static SoundSettingsSimple Of(string name) => new()
    {
        Selectors =
        {
            new() { Target = EffectTarget.Shot, RandomSounds = { ShotOf(name) } },
            new() { Target = EffectTarget.Reloading, RandomSounds = { RifleSounds.Bolt } },
        },
    };

    /// <summary>
    /// The names are spelled as in Wares.Arms, and capitals count. Pepper has no case of its own:
    /// like any name not listed it gets Pop, so a weapon renamed there changes its sound without an
    /// error.
    /// </summary>
    static int ShotOf(string name) => name switch
    {
        "Thorn" => Swish,
        "Lobber" => Thunk,
        "Whistler" => Fizz,
        "Scarecrow" => Clatter,
        _ => Pop,
    };
}
