/*
 * Gives every rifle two shots, one for those who stand near and one for those far off, each in a
 * light and a heavy kind. Of chooses the kind by the rifle's damage and names both shots; the
 * curves in Sources then decide by distance how much of each is heard. Tones.Library takes in All
 * and Sources together, because the effects name their mixers by the same Near and Far.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Tarnvey;

/// <summary>A dry crack and what the canyon makes of it, and two clicks of the bolt.</summary>
static class RifleSounds
{
    /// <summary>
    /// Open to others because ArmSounds.Of uses it for reloading too.
    /// </summary>
    public const int Bolt = 402;

    const int Crack = 400, Boom = 401, FarCrack = 403, FarBoom = 404;

    /// <summary>Names of mixers: who stands near a rifle hears another shot than those at the other end of the town.</summary>
    public const string Near = "Near rifles";

    const string Far = "Far rifles";

    /// <summary>
    /// These stand above the clips that use them, since static fields are filled from top to
    /// bottom.
    /// </summary>
    static readonly SoundSpace canyon = new(Reverb: 0.16f, ReverbSeconds: 1.2f, Echo: 0.3f, EchoSeconds: 0.34f),
        farCanyon = new(Reverb: 0.3f, ReverbSeconds: 1.8f, Echo: 0.35f, EchoSeconds: 0.4f),
        wholeCanyon = new(Reverb: 0.24f, ReverbSeconds: 2.4f, Echo: 0.45f, EchoSeconds: 0.46f);

    static readonly SoundClip crack = new SoundEffect("rifle", Loud.Event.Times(0.85f), canyon) { Shot(size: 1.7f) };

    static readonly SoundClip boom = new SoundEffect("heavy rifle", Loud.Event, wholeCanyon) { Shot(size: 3) };

    static readonly SoundClip farCrack = new SoundEffect("far rifle", Loud.Event.Times(1.2f), farCanyon) { FromAfar(1) };

    /// <summary>
    /// The factor makes the same shot deeper: the drum falls from 136 to 56 instead of from 170 to
    /// 70, and the plank sounds at 272 instead of 340. The first tick stays as it is.
    /// </summary>
    static readonly SoundClip farBoom = new SoundEffect("far heavy rifle", Loud.Event, wholeCanyon) { FromAfar(0.8f) };

    static readonly SoundClip bolt = new SoundEffect("bolt", Loud.Touch, SoundSpace.Room)
    {
        Plank with { Pitch = 520, Volume = 0.8f },
        Tick with { HighPass = 1400, LowPass = 4500, Volume = 0.5f },
        Plank with { At = 0.18f, Pitch = 440, Volume = 0.8f },
        Tick with { At = 0.18f, HighPass = 1400, LowPass = 4500, Volume = 0.5f },
    };

    public static IEnumerable<SFXEffect> All =>
    [
        new(Crack, crack, Near), new(Boom, boom, Near), new(FarCrack, farCrack, Far), new(FarBoom, farBoom, Far), new(Bolt, bolt, "World"),
    ];

    /// <summary>
    /// Metres, then loudness. The near shot fades from 4 metres and is gone at 45, while the far
    /// one begins at 12 and is loudest at 40. Between 12 and 45 both are heard, so the one passes
    /// into the other without a gap.
    /// </summary>
    public static IEnumerable<AudioMixerSource> Sources =>
    [
        Heard(Near, new() { { 4, 1 }, { 20, 0.7f }, { 45, 0 } }),
        Heard(Far, new() { { 12, 0 }, { 40, 0.9f }, { 110, 0.5f } }),
    ];

    /// <summary>Those that kick hardest are the loudest.</summary>
    public static SoundSettingsSimple Of(Rifle rifle)
    {
        // Only the upper end of the damage counts, and 60 itself is still light.
        var isHeavy = rifle.Damage.To > 60;
        return new()
        {
            Selectors =
            {
                new() { Target = EffectTarget.Shot, RandomSounds = { isHeavy ? Boom : Crack } },
                new() { Target = EffectTarget.Shot, RandomSounds = { isHeavy ? FarBoom : FarCrack } },
                new() { Target = EffectTarget.Reloading, RandomSounds = { Bolt } },
            },
        };
    }

    // The bullet is faster than the sound of the powder.
    static IEnumerable<Tone> FromAfar(float pitch) =>
    [
        Tick with { HighPass = 1000, LowPass = 4200, Ring = 0.05f, Release = 0.04f, Volume = 0.8f },
        Air with
        {
            At = 0.1f, Attack = 0.006f, Seconds = 0.05f, Ring = 0.3f, Release = 0.25f, HighPass = 200, LowPass = (1600 * pitch, 400),
            Width = 0.4f, Volume = 0.8f,
        },
        Drum with { At = 0.1f, Pitch = (170 * pitch, 70 * pitch), Ring = 0.2f, Release = 0.15f, Volume = 0.8f },
        Plank with { At = 0.1f, Pitch = 340 * pitch, Volume = 0.5f },
    ];

    /// <summary>
    /// The name must be the one the effects carry as their mixer. Both kinds of shot end in the SFX
    /// group, the one that DuelSounds makes step back when the player is hit.
    /// </summary>
    static AudioMixerSource Heard(string name, Curve byMetres) => new()
    {
        Name = name,
        Mixer = name,
        Source = new SoundSource { SpatialBlend = 1, Falloff = byMetres },
        MixerGroup = Resources.Load<SoundMixer>("Sounds/Mixer")?.Group("SFX"),
    };
}
