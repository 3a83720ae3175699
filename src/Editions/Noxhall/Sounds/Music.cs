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

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    // One bar of banjo each. Its short string has only one note: that is what makes it a banjo.
    const string em = "E4 g4 d4 g4 E4 a4 d4 g4", c = "C4 g4 e4 g4 C4 a4 e4 g4", am = "A3 g4 e4 g4 C4 a4 e4 g4";
    const string d = "D4 g4 a4 g4 D4 c5 a4 g4", home = "E4 g4 d4 g4 E4 . . .";
    const string slow = "E4 . g4 . d4 . g4 . | C4 . g4 . e4 . g4 . | A3 . g4 . e4 . g4 . | D4 . a4 . d4 . . .";
    const string picked = $"{em} | {c} | {em} | {d}", pickedHome = $"{em} | {c} | {am} | {home}";
    const string pickedFar = $"{am} | {em} | {c} | {d}", pickedBack = $"{am} | {em} | {c} | {home}";

    const string floor = "E2 - - - . . b2 . | C3 - - - . . g2 . | E2 - - - . . b2 . | D3 - - - . . a2 .";
    const string floorHome = "E2 - - - . . b2 . | C3 - - - . . g2 . | A2 - - - . . e2 . | E2 - - - - - . .";
    const string fields = "A2 - - - - - e2 . | E2 - - - - - b2 . | C3 - - - - - g2 . | D3 - - - - - a2 .";
    const string fieldsBack = "A2 - - - - - e2 . | E2 - - - - - b2 . | C3 - - - - - d3 . | E3 - - - - - . .";

    const string sung = "G4 - - - e4 - D4 - | E4 - - - - - . . | G4 - - - a4 - D5 - | A4 - - - - - . .";
    const string sungHome = "D5 - - - c5 - A4 - | G4 - - - - - e4 - | A4 - - - g4 - D4 - | E4 - - - - - . .";
    const string wailed = "C5 - - - - - e5 - | D5 - - - - - . . | G4 - - - - - a4 - | D5 - - - C5 - A4 -";
    const string wailedBack = "E5 - - - - - c5 - | D5 - - - - - . . | E5 - - - D5 - C5 - | E4 - - - - - . .";
    const string struck = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . X . X x";

    /// <summary>A saw that is bowed and bent.</summary>
    static readonly Tone saw = new() { Attack = 0.14f, Release = 0.3f, Vibrato = 0.3f, Bite = 0.1f, Width = 0.03f };

    static readonly SoundClip lobby = new Tune("farm", Tempo, swing: 0.12f, loose: 0.014f, volume: 1,
        space: new SoundSpace(Reverb: 0.16f, ReverbSeconds: 1.8f))
    {
        {
            Pluck with { Ring = 0.6f, LowPass = (4600, 1700), Bite = 1.3f, Pan = -0.15f, Volume = 0.36f },
            slow, picked, pickedHome, picked, pickedHome, pickedFar, pickedBack, picked, pickedHome
        },
        { ThumbPiano with { Pan = 0.25f, Volume = 0.24f }, rest, rest, rest, sung, sungHome, rest, rest, sung, sungHome },
        { saw with { Pan = 0.1f, Volume = 0.1f }, rest, rest, rest, rest, rest, wailed, wailedBack, rest, rest },
        {
            Instruments.Bass with { Volume = 0.3f },
            rest, floor, floorHome, floor, floorHome, fields, fieldsBack, floor, floorHome
        },
        { Plank with { Pitch = 300, Volume = 0.26f }, rest, rest, rest, struck, struck, rest, struck, struck, rest },
    };

    // The night: two figures for each layer, or one would hear the first one four hundred times.
    const string deep = "C2 - - - - - . . | .*8 | A1 - - - - - . . | . . . . G1 - - . ";
    const string deepOn = "F1 - - - - - . . | . . . . . . C2 . | D2 - - - - - . . | . . . . E2 - - .";
    const string plucked = "C4 - - - - - . . | .*8 | A3 - - - - - . . | . . . . G3 - - . ";
    const string pluckedOn = "A3+C4 - - - - - . . | . . . . . . g4 . | D4 - - - - - . . | . . . . E4 - d4 .";
    const string ground = "C3 -*15 | A2 -*7 | G2 -*7";
    const string groundOn = "C3 -*15 | D3 -*7 | E3 -*7";
    const string clock = "X . x . X . x . | X . x . X . x . | X . x . X . x . | X . x . X . x .";
    const string clockOn = "X . x . X . x . | X . x . X . x x | X . x . X . x . | X . . . X . . .";
    const string held = "C4+D4 -*15 | A3+C4 -*7 | G3+C4 -*7";
    const string heldOn = "C4+E4 -*7 | C4+D4 -*7 | A3+E4 -*7 | G3+D4 -*7";
    const string heldLow = "C4+D4 -*15 | A3+D4 -*7 | G3+D4 -*7";
    const string trembling = "c5 c5 d5 c5 c5 c5 d5 c5 | c5 c5 d5 c5 e5 c5 d5 c5 | a4 a4 c5 a4 a4 a4 c5 a4 | g4 g4 a4 g4 d5 c5 a4 g4";
    const string tremblingOn = "a4 a4 c5 a4 a4 a4 d5 c5 | a4 a4 c5 a4 e5 c5 a4 c5 | d5 d5 e5 d5 d5 d5 e5 d5 | e5 e5 g5 e5 d5 e5 d5 a4";
    const string chase = "X . x X . x X . | X . x X . x X x | X . x X . x X . | X x X . x X X X";
    const string chaseOn = "X x . X x . X x | X x . X x . X . | X x . X x . X x | X X . X X . X X";

    static readonly SoundSpace dark = new(Reverb: 0.2f, ReverbSeconds: 2.2f);

    static readonly SoundClip bass = new Tune("night_bass", Tempo, volume: 0.6f, space: dark, comesAndGoes: true)
    {
        { Instruments.Bass with { Ring = 3.4f, Bite = 0.5f, LowPass = 700, Volume = 0.5f }, deep, deep, deepOn, deepOn },
        // The strings above it are what a phone plays of it.
        { Pluck with { Ring = 1.4f, Bite = 1.4f, LowPass = 2200, Volume = 0.34f }, plucked, plucked, pluckedOn, pluckedOn },
        { Plank with { Pitch = 900, Ring = 0.04f, Pan = 0.2f, Volume = 0.24f }, clock, clock, clockOn, clockOn },
        // While the strings are silent, wind and steps would leave nothing of the music between two strokes.
        { Pad with { Volume = 0.1f }, ground, ground, groundOn, groundOn },
    };

    static readonly SoundClip strings = new Tune("night_strings", Tempo, volume: 0.31f, space: dark, comesAndGoes: true)
    {
        { Pad with { Attack = 0.5f, Volume = 0.2f }, held, heldOn, heldOn, heldLow },
        {
            Pad with { Attack = 0.03f, Release = 0.08f, LowPass = 2400, Pan = 0.2f, Volume = 0.1f },
            trembling, trembling, tremblingOn, tremblingOn
        },
    };

    static readonly SoundClip drums = new Tune("night_drums", Tempo, volume: 0.39f,
        space: new SoundSpace(Reverb: 0.1f, ReverbSeconds: 0.9f), comesAndGoes: true)
    {
        { Drum with { Volume = 0.4f }, chase, chase, chaseOn, chaseOn },
        { Plank with { Pitch = 420, Ring = 0.12f, Volume = 0.3f }, chase, chase, chaseOn, chaseOn },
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
