/*
 * Composes a looping night tune as text and hands it to the game's sound and music libraries. Bars
 * are joined into phrases of four, and night lines up the phrases of five voices in columns, so
 * those in one column sound together. Library stores the clip under the number Night, and Tunes
 * names that number for the pages where it is heard.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Dovrane;

/// <summary>Night over a board of tiles: five beats that go round and round, and a star now and then.</summary>
static class Music
{
    const int Night = 110;

    // Four bars of five beats, ten steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*40";

    // One bar each.
    const string em = "E3 d4 g4 a4 d5 a4 | G3 d4 g4 d4", c = "E3 c4 g4 a4 d5 a4 | G3 c4 g4 c4", g = "D3 d4 g4 a4 e5 a4 | G3 d4 g4 d4";
    /// <summary>
    /// The keys need not begin on the note a bar is named for: am starts on E3, and the bass below
    /// it brings the A.
    /// </summary>
    const string d = "D3 c4 e4 a4 d5 a4 | G3 c4 e4 c4", am = "E3 c4 e4 g4 c5 g4 | A3 c4 e4 c4", bm = "D3 d4 a4 d5 e5 d5 | A3 d4 a4 d4";
    const string turning = $"{em} | {c} | {g} | {d}", turningOn = $"{em} | {c} | {am} | {bm}";
    const string drifting = $"{c} | {d} | {em} | {bm}", driftingOn = $"{c} | {g} | {am} | {d}";

    /// <summary>
    /// One held note a bar, a step and nine more. The notes follow the keys' bars: E, C, G, D under
    /// em, c, g, d.
    /// </summary>
    const string deep = "E2 -*9 | C3 -*9 | G2 -*9 | D3 -*9", deepOn = "E2 -*9 | C3 -*9 | A2 -*9 | B2 -*9";
    const string clouds = "C3 -*9 | D3 -*9 | E3 -*9 | B2 -*9", cloudsOn = "C3 -*9 | G2 -*9 | A2 -*9 | D3 -*9";

    const string star = "G5 - - - - - D5 - - - | E5 - - - - - - - . . | D5 - - - - - A4 - - - | A4 - - - - - - - . .";
    const string starOn = "G5 - - - - - A5 - - - | E5 - - - - - - - . . | C5 - - - E5 - G5 - - - | D5 - - - - - - - . .";
    const string starHome = "G5 - - - - - A5 - - - | G5 - - - - - E5 - - - | D5 - - - - - C5 - A4 - | D5 - - - - - - - . .";
    /// <summary>
    /// Sounds only in the last two steps of its second and fourth bars, above the moon phrases.
    /// </summary>
    const string far = ".*10 | . . . . . . . . g5 a5 | .*10 | . . . . . . . . e5 d5";
    const string moon = "E4 - - - G4 - A4 - - - | C5 - - - - - A4 - - - | G4 - - - - - E4 - - - | D4 - - - - - - - . .";
    const string moonOn = "E4 - - - G4 - A4 - - - | D5 - - - - - A4 - - - | C5 - - - A4 - G4 - - - | A4 - - - - - - - . .";

    const string haze = "G3+D4 -*9 | G3+C4 -*9 | G3+D4 -*9 | A3+C4 -*9", hazeOn = "G3+D4 -*9 | G3+C4 -*9 | G3+E4 -*9 | A3+D4 -*9";
    const string hazeClouds = "G3+E4 -*9 | A3+C4 -*9 | G3+D4 -*9 | A3+D4 -*9";
    const string hazeCloudsOn = "G3+E4 -*9 | G3+D4 -*9 | G3+C4 -*9 | A3+C4 -*9";

    /// <summary>
    /// Eight phrases a voice, 40 steps each; one of another length would shift that voice against
    /// the rest. A step is half a beat, 0.3125 seconds at 96 beats a minute, so a round lasts 100
    /// seconds. The echo, 0.625 seconds, is one beat and depends on the tempo.
    /// </summary>
    static readonly SoundClip night = new Tune("tiles", beatsPerMinute: 96, loose: 0.01f, volume: 1,
        space: new SoundSpace(Reverb: 0.26f, ReverbSeconds: 2.8f, Echo: 0.15f, EchoSeconds: 0.625f))
    {
        {
            Glass with { Ring = 2, Release = 1, Bite = 0.4f, Pan = 0.15f, Volume = 0.17f },
            rest, star, starOn, far, far, star, starHome, rest
        },
        { Pipe with { Attack = 0.12f, Release = 0.3f, Pan = -0.1f, Volume = 0.12f }, rest, rest, rest, moon, moonOn, rest, rest, rest },
        {
            Keys with { Ring = 1.8f, Pan = -0.15f, Volume = 0.2f },
            turning, turning, turningOn, drifting, driftingOn, turning, turningOn, turning
        },
        { Pad with { Attack = 1.2f, Volume = 0.06f }, rest, rest, hazeOn, hazeClouds, hazeCloudsOn, haze, hazeOn, rest },
        { Bass with { Ring = 3.5f, Volume = 0.24f }, deep, deep, deepOn, clouds, cloudsOn, deep, deepOn, deep },
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(new SFXEffect(Night, night, "Music"));

    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("night", [Night], [Page.Base, Page.Main, Page.Levels, Page.Result]));
}
