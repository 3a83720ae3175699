using static Fairground.Engine.Instruments;

namespace Fairground.Noxhall;

/// <summary>
/// A slow banjo in the lobby. On the farm there are a low bass and a clock; strings join them while a hunter is near, and drums
/// when he is close: all three are as long as each other, and begin together.
/// </summary>
static class Music
{
    const int Lobby = 300, Bass = 301, Strings = 302, Drums = 303;

    const float Tempo = 84;

    // Four bars of eight steps each.
    const string rest = ".*32";
    const string picked = "C4 g4 e4 g4 D4 g4 e4 . | A3 e4 c4 e4 G3 d4 g4 . | A3 e4 c4 e4 C4 e4 a4 . | G3 d4 g4 d4 G3 . . .";
    const string pickedOn = "E4 g4 c5 g4 E4 g4 d4 . | A3 e4 a4 e4 C4 e4 a4 . | D4 a4 d5 a4 D4 a4 e4 . | G3 d4 g4 a4 G4 . . .";
    const string sung = "G4 - - - e4 - D4 - | C4 - - - - - . . | A4 - - - g4 - E4 - | D4 - - - - - . .";
    const string floor = "C3 - - - . . g2 . | A2 - - - . . e2 . | A2 - - - . . c3 . | G2 - - - . . d3 .";
    const string deep = "C2 - - - - - . . | .*8 | A1 - - - - - . . | . . . . G1 - - . ";
    const string plucked = "C4 - - - - - . . | .*8 | A3 - - - - - . . | . . . . G3 - - . ";
    const string clock = "X . x . X . x . | X . x . X . x . | X . x . X . x . | X . x . X . x .";
    const string held = "C4+D4 -*15 | A3+C4 -*15";
    const string heldOn = "C4+E4 -*7 | C4+D4 -*7 | A3+E4 -*7 | G3+D4 -*7";
    const string trembling = "c5 c5 d5 c5 c5 c5 d5 c5 | c5 c5 d5 c5 e5 c5 d5 c5 | a4 a4 c5 a4 a4 a4 c5 a4 | g4 g4 a4 g4 d5 c5 a4 g4";
    const string chase = "X . x X . x X . | X . x X . x X x | X . x X . x X . | X x X . X x X X";
    const string struck = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . X . X x";

    static readonly SoundSpace dark = new(Reverb: 0.2f, ReverbSeconds: 2.2f);

    static readonly SoundClip lobby = new Tune("farm", Tempo, swing: 0.12f, volume: 0.75f,
        space: new SoundSpace(Reverb: 0.14f, ReverbSeconds: 1.6f))
    {
        {
            Pluck with { Ring = 0.7f, LowPass = (4200, 1500), Pan = -0.15f, Volume = 0.42f },
            picked, picked, pickedOn, picked, picked, pickedOn, picked, pickedOn
        },
        { ThumbPiano with { Pan = 0.25f, Volume = 0.16f }, rest, rest, rest, sung, sung, rest, sung, rest },
        { Instruments.Bass with { Volume = 0.3f }, rest, floor, floor, floor, floor, floor, floor, floor },
        { Plank with { Pitch = 300, Volume = 0.14f }, rest, rest, rest, rest, struck, struck, struck, rest },
    };

    static readonly SoundClip bass = new Tune("night_bass", Tempo, volume: 0.6f, space: dark)
    {
        { Instruments.Bass with { Ring = 3.4f, Bite = 0.5f, LowPass = 700, Volume = 0.5f }, deep, deep, deep, deep },
        // The strings above it are what a phone plays of it.
        { Pluck with { Ring = 1.4f, Bite = 1.4f, LowPass = 2200, Volume = 0.34f }, plucked, plucked, plucked, plucked },
        { Plank with { Pitch = 900, Ring = 0.04f, Pan = 0.2f, Volume = 0.24f }, clock, clock, clock, clock },
    };

    static readonly SoundClip strings = new Tune("night_strings", Tempo, volume: 0.55f, space: dark)
    {
        { Pad with { Attack = 0.5f, Volume = 0.2f }, held, heldOn, held, heldOn },
        {
            Pad with { Attack = 0.03f, Release = 0.08f, LowPass = 2400, Pan = 0.2f, Volume = 0.1f },
            trembling, trembling, trembling, trembling
        },
    };

    static readonly SoundClip drums = new Tune("night_drums", Tempo, volume: 0.7f, space: new SoundSpace(Reverb: 0.1f, ReverbSeconds: 0.9f))
    {
        { Drum with { Volume = 0.4f }, chase, chase, chase, chase },
        { Plank with { Pitch = 420, Ring = 0.12f, Volume = 0.3f }, chase, chase, chase, chase },
        { Clap with { Volume = 0.16f }, struck, struck, struck, struck },
    };

    public static IEnumerable<(int Id, SoundClip Clip)> Tunes => [(Lobby, lobby), (Bass, bass), (Strings, strings), (Drums, drums)];

    [Template("SystemInstantiator/Music")]
    static SceneObject Library() => new()
    {
        new MusicControllerNoxhall
        {
            Settings =
            {
                new() { Placement = "lobby", Sound = new(Endless(Lobby)) },
                new()
                {
                    Placement = "night",
                    Sound = new(new SoundNodeBlendContainer { Events = { Endless(Bass), Within(40, Strings), Within(16, Drums) } }),
                },
            },
            SettingsPages = { new(Page.Base, "lobby"), new(Page.Main, "lobby"), new(Page.GameMode, "night") },
        },
    };

    static SoundNodeLoop Endless(int tune) => new() { Output = new SoundNodeSource { SoundId = tune } };

    /// <summary>Swells over the last part of the way that the hunter comes nearer.</summary>
    static SoundNodeVolumeParameter Within(float metres, int tune) => new()
    {
        Id = MusicControllerNoxhall.Distance,
        DefaultParameter = 100,
        LerpUp = 1.5f,
        LerpDown = 3,
        Curve = new() { { 0, 1 }, { metres * 0.6f, 1 }, { metres, 0 } },
        Output = Endless(tune),
    };
}
