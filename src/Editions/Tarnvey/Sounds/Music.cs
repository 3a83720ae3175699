/*
 * Writes the camp's tune as text, four bars to a constant, and sets it for four voices: guitar,
 * whistle, bass and boots on wood. The constants are put together in the evening clip, which Tunes
 * hands to Tones.Library under its id. Library then says on which pages the tune plays, and gives
 * the battle page the wind from Tones instead.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Tarnvey;

/// <summary>In the camp somebody plays a slow guitar, and somebody else whistles to it. In a match there is only the wind.</summary>
static class Music
{
    const int Evening = 460;

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    /// <summary>
    /// Each bass line belongs to one guitar line and must change with it: down to verse, downHome
    /// to verseHome, plain to chorus, plainOn to chorusOn. Here D, C, Bb, A lie under dm, c, bb,
    /// am.
    /// </summary>
    const string down = "D3 - - - . . a2 . | C3 - - - . . g2 . | Bb2 - - - . . f2 . | A2 - - - . . e2 .";
    const string downHome = "D3 - - - . . a2 . | F2 - - - . . c3 . | C3 - - - . . g2 . | D3 - - - - - . .";
    const string plain = "F2 - - - . . c3 . | C3 - - - . . g2 . | G2 - - - . . d3 . | D3 - - - . . a2 .";
    const string plainOn = "Bb2 - - - . . f2 . | F2 - - - . . c3 . | G2 - - - . . d3 . | A2 - - - - - . .";

    // One bar of guitar each.
    const string dm = "D3 a3 d4 e4 a4 e4 d4 a3", c = "C3 g3 c4 e4 g4 e4 c4 g3", bb = "D3 a3 d4 g4 a4 g4 d4 a3";
    /// <summary>
    /// Only its lowest note tells f from am. The F itself comes from the bass.
    /// </summary>
    const string am = "E3 a3 c4 e4 a4 e4 c4 a3", f = "C3 a3 c4 e4 a4 e4 c4 a3", g = "D3 g3 d4 g4 a4 g4 d4 g3";
    const string home = "D3 a3 d4 a4 D4 - . .";
    const string verse = $"{dm} | {c} | {bb} | {am}", verseHome = $"{dm} | {f} | {c} | {home}";
    const string chorus = $"{f} | {c} | {g} | {dm}", chorusOn = $"{bb} | {f} | {g} | {am}";

    const string call = "A5 - - - - - g5 - | E5 - - - - - . . | D5 - - d5 G5 - - - | A5 - - - - - . .";
    const string answer = "A5 - - - - - c6 - | A5 - - - G5 - E5 - | G5 - - e5 D5 - C5 - | D5 - - - - - . .";
    const string wide = "C6 - - - A5 - - - | G5 - - - - - e5 g5 | D6 - - - C6 - A5 - | A5 - - - - - . .";
    const string wideOn = "D6 - - - C6 - A5 - | C6 - - - A5 - G5 - | G5 - - a5 D5 - - - | E5 - - - - - . .";
    /// <summary>
    /// Silent for two bars, then two bars of notes: 16 + 8 + 8 steps make the same 32 as any other
    /// section.
    /// </summary>
    const string last = ".*16 | . . . . a4 - c5 - | D5 - - - - - . .";

    const string boots = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . . X x";

    /// <summary>Lips, and the breath between them.</summary>
    static readonly Tone whistle = new() { Attack = 0.05f, Release = 0.16f, Vibrato = 0.14f, Bite = 0.12f, Overtone = 2, Width = 0.03f };

    /// <summary>
    /// Every voice has eight sections of 32 steps, 256 in all, and they are heard together column
    /// by column: the second is verse, call, down and a rest for the boots. A section added to one
    /// voice must be added to all four, or those after it no longer fit. The whistle has to be
    /// declared above, since static fields are filled in order.
    /// </summary>
    static readonly SoundClip evening = new Tune("evening", beatsPerMinute: 78, swing: 0.1f, loose: 0.016f, volume: 0.9f,
        space: new SoundSpace(Reverb: 0.2f, ReverbSeconds: 2.2f, Echo: 0.18f, EchoSeconds: 0.58f))
    {
        {
            Pluck with { Ring = 1.6f, Pan = -0.15f, Volume = 0.4f },
            verse, verse, verseHome, chorus, chorusOn, verse, verseHome, verseHome
        },
        { whistle with { Pan = 0.2f, Volume = 0.11f }, rest, call, answer, wide, wideOn, call, answer, last },
        { Bass with { Volume = 0.28f }, rest, down, downHome, plain, plainOn, down, downHome, downHome },
        { Plank with { Pitch = 260, Pan = 0.1f, Volume = 0.24f }, rest, rest, rest, boots, boots, boots, boots, rest },
    };

    public static IEnumerable<SFXEffect> Tunes => [new(Evening, evening, "Music")];

    [Template("SystemInstantiator/Music")]
    static SceneObject Library() => MusicLibrary.With(
        ("camp", [Evening], [Page.Login, Page.Base, Page.Main, Page.Shop, Page.Equipment, Page.GlobalMap, Page.CloakRoom]),
        ("match", [Tones.Air], [Page.Battle]));
}
