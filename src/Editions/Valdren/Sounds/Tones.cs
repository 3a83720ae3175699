/*
 * Builds the short effects from layers of instrument tones, and gives the home island sounds that
 * it can ask for by name. Library gathers these effects, the music and the recordings of Ambience
 * into one SoundLibrary. Events is a separate way in: it ties names to sound numbers, and Floor,
 * Skin and Stars reach them through the container called Home.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Valdren;

/// <summary>This game's own sounds: wood, air and glass.</summary>
static class Tones
{
    /// <summary>
    /// The gap is taken: Ambience uses 110 and 111, and Music uses 120. All of them end up in the
    /// same library, so a new number must be free in all three classes.
    /// </summary>
    public const int
        Hop = 100, Move = 101, Hit = 102, Clang = 103, Spring = 104, Sign = 105, BossSign = 106, Glass = 107, Fall = 108, Blast = 109,
        Throw = 112;

    /// <summary>What the home island plays by name.</summary>
    const string Home = "sounds.containers.home";

    /// <summary>
    /// The name must match a key in Events, where "floor" leads to SoundId.LevelUp. Each access
    /// makes a new getter.
    /// </summary>
    public static SoundGetter Floor => new(Home, "floor");

    public static SoundGetter Skin => new(Home, "skin");

    /// <summary>
    /// The path must stay the one under which Events is registered as a template.
    /// </summary>
    public static SoundEventsContainerBehaviour Stars =>
        new() { ContainerTemplate = Resources.Load<SoundNodesContainer>($"Sounds/Containers/{Home}") };

    [Template($"Sounds/Containers/{Home}")]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            SettingsList =
            {
                new("StarAppearance", Sound(SoundId.Whoosh)),
                new("StarAdded", Sound(SoundId.Reward)),
                new("floor", Sound(SoundId.LevelUp)),
                new("skin", Sound(SoundId.Pop)),
            },
        },
    };

    static SoundNodeSource Sound(int number) => new() { SoundId = number };

    /// <summary>
    /// At sets a tone's start within the effect: in "fall" the notes G4, E4 and C4 come at 0.5,
    /// 0.62 and 0.74, the last together with the thud. The boss's sign has the notes of the plain
    /// one, an octave lower and with a drum. Instruments.Glass is written out because the constant
    /// Glass of this class hides the imported tone.
    /// </summary>
    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With([
        Effect(Hop, "hop", Loud.Step, Felt with { Pitch = "C4", Ring = 0.08f, Release = 0.06f, Volume = 0.6f }),
        // Both come with each tap: a coat that flaps, and the short swish of what leaves the hand.
        Effect(Move, "move", Loud.Step.Times(0.6f),
            Air with { Attack = 0.01f, Seconds = 0.02f, Release = 0.05f, HighPass = 300, LowPass = (1400, 800), Volume = 0.7f },
            Plank with { Pitch = 240, Ring = 0.05f, Volume = 0.5f }),
        Effect(Throw, "throw", Loud.Step.Times(0.75f),
            Air with { Attack = 0.04f, Seconds = 0.03f, Release = 0.05f, HighPass = (500, 1500), LowPass = (1200, 3400), Width = 0.3f }),
        Effect(Hit, "hit", Loud.Hit.Times(0.7f), Plank with { Pitch = 210 }, Thud with { Volume = 0.7f }),
        Effect(Clang, "clang", Loud.Hit.Times(0.8f),
            Instruments.Glass with { Pitch = 1180, Ring = 0.3f, Release = 0.2f }, Plank with { Volume = 0.5f }),
        Effect(Spring, "spring", Loud.Hit.InTune, Pluck with { Pitch = (220, 440), Ring = 0.25f, Release = 0.15f }),
        Effect(Sign, "sign", Loud.Touch.InTune, Felt with { Pitch = "A4" }, Felt with { Pitch = "E4", At = 0.12f }),
        Effect(
            BossSign, "boss_sign", Loud.Hit.InTune.Times(0.7f), Felt with { Pitch = "A3" }, Felt with { Pitch = "E3", At = 0.16f },
            Drum with { Volume = 0.6f }),
        Effect(Glass, "shield_breaks", Loud.Event,
            Instruments.Glass with { Pitch = 1560 }, Instruments.Glass with { Pitch = 2210, At = 0.04f }, Tick with { At = 0.02f }),
        Effect(Fall, "fall", Loud.Event.InTune,
        [
            .. Recipes.Cry((760, 820, 300), Vowel.Eeh, Vowel.Ooh, 0.5f),
            Felt with { Pitch = "G4", At = 0.5f, Ring = 0.2f, Volume = 0.6f },
            Felt with { Pitch = "E4", At = 0.62f, Ring = 0.2f, Volume = 0.6f },
            Felt with { Pitch = "C4", At = 0.74f, Ring = 0.5f, Volume = 0.8f },
            Thud with { At = 0.74f, Volume = 0.5f },
        ]),
        new SFXEffect(Blast, new SoundEffect("blast", Loud.Hit, SoundSpace.Room) { Recipes.Shot(size: 4) }, "SFX"),
        Music.Effect,
        .. Ambience.Recorded,
    ]);

    /// <summary>
    /// All tones given go into one effect, set in a room. Blast is put together without this
    /// helper, but with the same space and the same last argument.
    /// </summary>
    static SFXEffect Effect(int id, string name, Loud loud, params Tone[] tones) =>
        new(id, new SoundEffect(name, loud, SoundSpace.Room) { tones }, "SFX");
}
