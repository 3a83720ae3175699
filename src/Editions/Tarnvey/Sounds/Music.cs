using static Fairground.Engine.Instruments;

namespace Fairground.Tarnvey;

/// <summary>In the camp somebody plays a slow guitar, and somebody else whistles to it. In a match there is only the wind.</summary>
static class Music
{
    const int Evening = 460;

    const float Tempo = 78;

    // Four bars of eight steps each.
    const string rest = ".*32";
    const string verse = "A3 e4 a4 c5 a4 e4 c4 e4 | G3 d4 g4 a4 g4 d4 a3 d4 | F3 c4 a4 c5 a4 c4 a3 c4 | E3 e4 g4 a4 g4 e4 a3 e4";
    const string verseEnd = "A3 e4 a4 c5 a4 e4 c4 e4 | D4 a4 d5 e5 d5 a4 e4 a4 | G3 d4 g4 a4 g4 d4 g3 d4 | A3 e4 a4 e5 a4 - . .";
    const string chorus = "C4 g4 c5 e5 c5 g4 e4 g4 | G3 d4 g4 d5 g4 d4 a3 d4 | A3 e4 a4 c5 a4 e4 c4 e4 | F3 c4 a4 c5 a4 g4 c4 g4";
    const string call = "E5 - - - g5 - A5 - | G5 - - - - - . . | A5 - - - c6 - A5 - | E5 - - - - - - .";
    const string answer = "E5 - - - g5 - A5 - | D6 - - - - - c6 - | A5 - g5 - e5 - D5 - | A5 - - - - - - .";
    const string wide = "G5 - - - C6 - - - | D6 - - c6 A5 - - - | C6 - - - a5 - g5 - | A5 - - - - - . .";
    const string walk = "A2 - - - . . e3 . | G2 - - - . . d3 . | F2 - - - . . c3 . | E2 - - - . . g2 .";
    const string walkEnd = "A2 - - - . . e3 . | D3 - - - . . a2 . | G2 - - - . . g2 . | A2 - - - - - . .";
    const string walkWide = "C3 - - - . . g2 . | G2 - - - . . d3 . | A2 - - - . . e3 . | F2 - - - . . c3 .";
    const string boots = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . . X x";

    /// <summary>Lips, and the breath between them.</summary>
    static readonly Tone whistle = new() { Attack = 0.05f, Release = 0.16f, Vibrato = 0.14f, Bite = 0.12f, Overtone = 2, Width = 0.03f };

    static readonly SoundClip evening = new Tune("evening", Tempo, swing: 0.1f, volume: 0.7f,
        space: new SoundSpace(Reverb: 0.2f, ReverbSeconds: 2.2f, Echo: 0.18f, EchoSeconds: 0.58f))
    {
        { Pluck with { Ring = 1.5f, Pan = -0.15f, Volume = 0.4f }, verse, verseEnd, verse, verseEnd, chorus, verseEnd, verse, verseEnd },
        { whistle with { Pan = 0.2f, Volume = 0.11f }, rest, rest, call, answer, wide, answer, rest, answer },
        { Bass with { Volume = 0.28f }, rest, walkEnd, walk, walkEnd, walkWide, walkEnd, walk, walkEnd },
        { Plank with { Pitch = 260, Pan = 0.1f, Volume = 0.12f }, rest, rest, boots, boots, boots, boots, rest, rest },
    };

    public static IEnumerable<SFXEffect> Tunes => [new(Evening, evening, "Music")];

    [Template("SystemInstantiator/Music")]
    static SceneObject Library() => MusicLibrary.With(
        ("camp", [Evening], [Page.Login, Page.Base, Page.Main, Page.Shop, Page.Equipment, Page.GlobalMap, Page.CloakRoom]),
        ("match", [Tones.Air], [Page.Battle]));
}
