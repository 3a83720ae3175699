/*
 * Composes the game's sounds and hands them to the engine in two tables. Each clip is a static
 * field, a SoundEffect filled with layered parts, mostly recipes changed through "with", and At
 * delays a part against the others. Library registers each clip under its number, and Events ties
 * the names that vehicles play to some of those numbers. The numbers are the only link between the
 * two, so a new vehicle sound needs a constant, a clip, an entry in Library and a name in Events.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Rovanta;

/// <summary>Rubber and tin: what is heard on the road.</summary>
static class Tones
{
    /// <summary>
    /// Engine in capitals is the number and engine in small letters is the clip; the other pairs
    /// follow the same pattern. The numbers have to stay distinct, since Events refers to a clip by
    /// nothing else.
    /// </summary>
    public const int Engine = 100;
    public const int Brake = 101;
    public const int Crash = 102;
    public const int Landing = 103;
    public const int Passenger = 104;
    /// <summary>
    /// This number, Bell and Gate are registered in Library but have no name in Events, so the
    /// vehicle container does not offer them.
    /// </summary>
    public const int NearMiss = 105;
    public const int Bell = 106;
    public const int Gate = 107;

    /// <summary>The sounds of a vehicle, by the names under which it plays them.</summary>
    public const string Vehicle = "sounds.containers.vehicle";

    /// <summary>
    /// This is the only clip here that is given a loop length. Four seconds at 90 hertz make 360
    /// whole periods; keep that product whole when changing either number.
    /// </summary>
    static readonly SoundClip engine = new SoundEffect("engine", Loud.Machine.Times(0.9f), loopSeconds: 4) { Motor(hertz: 90) };

    /// <summary>A short chirp: one brakes all the time.</summary>
    static readonly SoundClip brake = new SoundEffect("brake", Loud.Step with { Rest = 0.4f }, SoundSpace.Room)
    {
        // The tone falls from 980 to 860 and carries the chirp. The air beneath it is quieter and
        // filtered to nearly the same band, 800 to 2400 against 700 to 2600, so that the two
        // blend.
        new Tone
        {
            Shape = Waveform.Saw, Pitch = (980, 860), Vibrato = 0.5f, Attack = 0.03f, Seconds = 0.12f, Release = 0.12f, HighPass = 700,
            LowPass = 2600, Bite = 1.5f, Overtone = 1.03f,
        },
        Air with
        {
            Attack = 0.02f, Seconds = 0.12f, Release = 0.15f, HighPass = 800, LowPass = 2400, Resonance = 3, Width = 0, Volume = 0.4f,
        },
    };

    /// <summary>Bang, glass, and then a hubcap that rolls away.</summary>
    static readonly SoundClip crash = new SoundEffect("crash", Loud.Event with { Rest = 0.5f }, SoundSpace.Hall)
    {
        // The first four parts set no At and form the bang together. The glass waits 0.06 and the
        // wood 0.7, which keeps the rolling apart from the splinters.
        Tick with { HighPass = 600, LowPass = 5000, Volume = 0.8f },
        Air with { Attack = 0.003f, Seconds = 0.05f, Ring = 0.5f, Release = 0.4f, LowPass = (3200, 300) },
        Drum with { Pitch = (170, 60), Seconds = 0.1f, Ring = 0.4f, Release = 0.3f },
        Plank with { Pitch = 260, Volume = 0.7f },
        (Glass with { Pitch = 2100, Overtone = 2.76f, At = 0.06f, Seconds = 0.01f, Ring = 0.2f, Release = 0.16f, Width = 0, Volume = 0.3f })
            .Scatter(14, 0.45f, semitones: 9, fading: true),
        (Wood with { Pitch = 640, Overtone = 2.7f, Bite = 2, At = 0.7f, Ring = 0.2f, Release = 0.15f, Volume = 0.25f })
            .Scatter(11, 0.9f, semitones: 1, fading: true),
    };

    static readonly SoundClip landing = new SoundEffect("landing", Loud.Touch, SoundSpace.Room)
    {
        Thud, Plank with { Pitch = 300, Volume = 0.6f },
    };

    /// <summary>A door, and a bell.</summary>
    static readonly SoundClip passenger = new SoundEffect("passenger", Loud.Hit.InTune, SoundSpace.Room)
    {
        Thud with { Volume = 0.7f },
        Plank with { Pitch = 280, Volume = 0.6f },
        Glass with { Pitch = "G5", At = 0.16f },
        Glass with { Pitch = "C6", At = 0.28f, Ring = 0.9f },
    };

    /// <summary>Somebody goes past, and his horn with him.</summary>
    static readonly SoundClip nearMiss = new SoundEffect("near_miss", Loud.Hit, SoundSpace.Room)
    {
        Air with
        {
            Attack = 0.08f, Seconds = 0.06f, Release = 0.3f, HighPass = (300, 1300, 300), LowPass = (700, 3200, 600), Volume = 0.7f,
        },
        Horn with { Pitch = ("E4", "D4"), At = 0.04f, Seconds = 0.28f, Release = 0.15f, Volume = 0.4f },
    };

    static readonly SoundClip bell = new SoundEffect("train_bell", Loud.Hit.InTune with { Rest = 0.5f }, SoundSpace.Hall)
    {
        // The notes alternate between A5 and E5 in even steps of 0.28: 0, 0.28, 0.56, 0.84.
        // Another tempo means changing each At, and the last note alone is given the long ring.
        Glass with { Pitch = "A5" },
        Glass with { Pitch = "E5", At = 0.28f },
        Glass with { Pitch = "A5", At = 0.56f },
        Glass with { Pitch = "E5", At = 0.84f, Ring = 0.9f },
    };

    /// <summary>
    /// The horn climbs G4, C5, E5, G5 in steps of 0.14, and the short notes last 0.1, less than a
    /// step. The keys, drum and thud share the 0.42 of the last note, so they have to move with it.
    /// </summary>
    static readonly SoundClip gate = new SoundEffect("gate", Loud.Victory, SoundSpace.Hall)
    {
        Horn with { Pitch = "G4", Seconds = 0.1f },
        Horn with { Pitch = "C5", At = 0.14f, Seconds = 0.1f },
        Horn with { Pitch = "E5", At = 0.28f, Seconds = 0.1f },
        Horn with { Pitch = "G5", At = 0.42f, Seconds = 0.5f, Release = 0.4f },
        Keys with { Pitch = "C4", At = 0.42f, Seconds = 0.6f, Volume = 0.7f },
        Drum with { At = 0.42f, Volume = 0.8f },
        Thud with { At = 0.42f },
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(
        new SFXEffect(Engine, engine, "World"),
        new SFXEffect(Brake, brake, "World"),
        new SFXEffect(Crash, crash, "World"),
        new SFXEffect(Landing, landing, "World"),
        new SFXEffect(Passenger, passenger, "World"),
        new SFXEffect(NearMiss, nearMiss, "SFX"),
        new SFXEffect(Bell, bell, "World"),
        new SFXEffect(Gate, gate, "SFX"),
        Music.Effect);

    /// <summary>
    /// An attribute takes only constants, and this interpolated path is one because Vehicle is a
    /// const string.
    /// </summary>
    [Template($"Sounds/Containers/{Vehicle}")]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            SettingsList =
            {
                VehicleSounds.Engine(Engine),
                new("brake", Sound(Brake)),
                new("crash", Sound(Crash)),
                new("landing", Sound(Landing)),
                new("passenger", Sound(Passenger)),
            },
        },
    };

    /// <summary>
    /// The node holds just the number, so the same number has to be registered in Library for the
    /// name to lead to a clip.
    /// </summary>
    static SoundNodeSource Sound(int number) => new() { SoundId = number };
}
