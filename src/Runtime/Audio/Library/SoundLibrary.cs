/*
 * Builds the scene object that holds the game's sound library, together with the mixer its sounds
 * play through. With loads the mixer that Mixer describes, makes one source setting per kind of
 * sound and one setting per volume option, then fills the records. Names tie the pieces together:
 * an effect names a source, a source names a mixer group, and each group carries the parameter
 * name by which its volume is set.
 */
namespace Fairground.Runtime;

/// <summary>
/// The sound library as a template. A game with sounds of its own has one of the same path, made by <see cref="With"/>.
/// </summary>
public static class SoundLibrary
{
    /// <summary>The part of the mixer that all music passes through.</summary>
    public const string AllMusic = "All music";

    [Template("SystemInstantiator/Sounds")]
    public static SceneObject Common() => With();

    /// <summary>The shared sounds and a game's own, which replace shared ones of the same number.</summary>
    public static SceneObject With(params IEnumerable<SFXEffect> own)
    {
        // The path must stay the same as on Mixer below. This one mixer is both the library's
        // master and the place where the local functions look up their groups, so it is loaded
        // before they run.
        var mixer = Resources.Load<SoundMixer>("Sounds/Mixer")!;
        var library = new Sounds
        {
            Debug = false,
            Master = mixer,
            Sources =
            {
                Settings(SFXEffect.Usual, "UI", new SoundSource()),
                Settings("UI", "UI", new SoundSource()),
                Settings("SFX", "SFX", new SoundSource()),
                Settings("World", "SFX", new SoundSource { SpatialBlend = 1, MinDistance = 4, MaxDistance = 60, Doppler = 1 }),
                Settings("Music", "Music", new SoundSource { Loops = true }),
            },
            Settings =
            {
                Option(OptionType.CommonSound),
                Option(OptionType.InterfaceSound),
                Option(OptionType.BattleSound),
                Option(OptionType.SpeechSound),
                Option(OptionType.MusicSound),
            },
        };
        // Own sounds go first because the library keeps the first record of a number: a game's own
        // Click hides the shared one.
        library.Records.AddRange([.. own, .. Shared]);
        return new SceneObject { library };

        // An effect finds its source by name, while group says where the sound flows: "World" has
        // a source of its own but shares the "SFX" group.
        AudioMixerSource Settings(string name, string group, SoundSource source) =>
            new() { Name = name, Mixer = name, Source = source, MixerGroup = mixer.Group(group) };

        MixerSetting Option(OptionType option) =>
            new() { Name = $"{option}", Parameter = option, Full = 100, Mixers = [mixer.Group("All")!] };
    }

    /// <summary>
    /// The settings of the profile and those of the options screen each have volumes of their own: a sound passes
    /// through both.
    /// </summary>
    [Resource("Sounds/Mixer")]
    public static SoundMixer Mixer() =>
    [
        new SoundGroup("All", $"{OptionType.CommonSound}")
        {
            // Sounds.SetSoundsVolume sets "SoundVolume" by this very text, so a change of name
            // must be made in both places.
            new SoundGroup("Sounds", "SoundVolume")
            {
                // A click passes through "UI", "UI sounds", "Sounds" and "All" in turn, and each
                // can make it quieter.
                new SoundGroup("UI sounds", "UI Volume") { new SoundGroup("UI", $"{OptionType.InterfaceSound}") },
                new SoundGroup("SFX sounds", "SFX Volume")
                {
                    new SoundGroup("SFX", $"{OptionType.BattleSound}"),
                    new SoundGroup("Speech", $"{OptionType.SpeechSound}"),
                },
            },
            new SoundGroup(AllMusic, "MusicVolume") { new SoundGroup("Music", $"{OptionType.MusicSound}") },
        },
    ];

    /// <summary>
    /// The last argument must name one of the sources in With, or the library falls back to the
    /// usual one. Zip stops at the shorter list, so a note without a number is left out.
    /// </summary>
    static IEnumerable<SFXEffect> Shared =>
    [
        new(SoundId.Merge, CommonSounds.Merge, "SFX"),
        new(SoundId.Depart, CommonSounds.Depart, "SFX"),
        new(SoundId.Coin, CommonSounds.Coin, "SFX"),
        new(SoundId.Buy, CommonSounds.Buy, "UI"),
        new(SoundId.Unpack, CommonSounds.Unpack, "SFX"),
        new(SoundId.BuyGems, CommonSounds.Buy, "UI"),
        new(SoundId.Reward, CommonSounds.Reward, "UI"),
        new(SoundId.Land, CommonSounds.Land, "SFX"),
        new(SoundId.Return, CommonSounds.Return, "SFX"),
        new(SoundId.Count, CommonSounds.Count, "UI"),
        new(SoundId.Resource, CommonSounds.Toggle, "UI"),
        new(SoundId.Click, CommonSounds.Click, "UI"),
        new(SoundId.Lift, CommonSounds.Lift, "SFX"),
        new(SoundId.WindowOpen, CommonSounds.WindowOpen, "UI"),
        new(SoundId.WindowClose, CommonSounds.WindowClose, "UI"),
        new(SoundId.Remove, CommonSounds.Remove, "SFX"),
        new(SoundId.Error, CommonSounds.Error, "UI"),
        new(SoundId.Whoosh, CommonSounds.Whoosh, "UI"),
        new(SoundId.LevelDone, CommonSounds.LevelDone, "UI"),
        new(SoundId.LevelUp, CommonSounds.LevelUp, "UI"),
        new(SoundId.Toggle, CommonSounds.Toggle, "UI"),
        new(SoundId.SliderTick, CommonSounds.SliderTick, "UI"),
        new(SoundId.Pop, CommonSounds.Pop, "SFX"),
        new(SoundId.Splash, CommonSounds.Splash, "SFX"),
        new(SoundId.Defeat, CommonSounds.Defeat, "UI"),
        .. SoundId.Scale.Zip(CommonSounds.Scale, (id, note) => new SFXEffect(id, note, "SFX")),
    ];
}
