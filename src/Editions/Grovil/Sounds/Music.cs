/*
 * Writes one piece of music as strings of steps and registers it for the pages where it is heard.
 * Single bars are joined into sections of four bars, and the sections are lined up per instrument
 * in the garden tune. Effect hands the clip to the sound library that Tones builds, while Tunes
 * lists the same id with its pages, so both must go on using Garden. The parts fit together only
 * by position: a section changed for one instrument has to be checked against the others in its
 * column.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Grovil;

/// <summary>A slow waltz for a garden that one looks at for hours: guitar and marimba, and a pipe in the shade.</summary>
static class Music
{
    /// <summary>
    /// Tones puts its own ids, 100 to 149, into the same library, so this one has to stay clear of
    /// them.
    /// </summary>
    const int Garden = 160;

    // Four bars of three beats, six steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*24";

    /// <summary>
    /// The first note of each bar is the root that guitar and pad follow: here F, Bb, F, C.
    /// Changing a root means changing the chords of every section that is played over it.
    /// </summary>
    const string sitting = "F2 - - - c3 . | Bb2 - - - f2 . | F2 - - - c3 . | C3 - - - g2 .";
    const string path = "F2 - - - c3 . | D3 - - - a2 . | G2 - - - d3 . | C3 - - - g2 .";
    const string pathOn = "F2 - - - c3 . | D3 - - - a2 . | Bb2 - - - f2 . | C3 - - - g2 .";
    const string pathHome = "F2 - - - c3 . | Bb2 - - - f2 . | C3 - - - g2 . | F2 - - - c3 .";
    const string shade = "D3 - - - a2 . | A2 - - - e2 . | Bb2 - - - f2 . | F2 - - - c3 .";
    const string shadeOn = "G2 - - - d3 . | D3 - - - a2 . | G2 - - - d3 . | C3 - - - - .";
    const string hill = "Bb2 - - - f2 . | C3 - - - g2 . | D3 - - - a2 . | A2 - - - e2 .";
    const string hillDown = "Bb2 - - - f2 . | A2 - - - e2 . | G2 - - - d3 . | C3 - - - - .";

    // One bar of guitar each, struck or rolled.
    const string f = ". . A3+C4 . a3+c4+e4 .", dm = ". . A3+D4 . a3+d4 .", gm = ". . G3+D4 . g3+d4 .", c = ". . G3+E4 . g3+e4 .";
    const string bb = ". . A3+D4 . g3+d4 .", am = ". . A3+E4 . a3+c4 .";
    const string rolledF = "A3 c4 e4 a4 e4 c4", rolledDm = "A3 d4 e4 a4 e4 d4", rolledAm = "A3 c4 e4 g4 e4 c4";
    const string rolledBb = "A3 d4 g4 c5 g4 d4", rolledGm = "G3 d4 g4 a4 g4 d4", rolledC = "G3 c4 e4 g4 e4 c4";
    /// <summary>
    /// The chords repeat the roots of the bass line they are paired with: struck goes with path (F,
    /// D, G, C), struckOn with pathOn, struckHome with pathHome. Joined as constants, they need
    /// constant bars.
    /// </summary>
    const string struck = $"{f} | {dm} | {gm} | {c}", struckOn = $"{f} | {dm} | {bb} | {c}", struckHome = $"{f} | {bb} | {c} | {f}";
    const string rolled = $"{rolledF} | {rolledBb} | {rolledF} | {rolledC}";
    const string rolledShade = $"{rolledDm} | {rolledAm} | {rolledBb} | {rolledF}";
    const string rolledShadeOn = $"{rolledGm} | {rolledDm} | {rolledGm} | {rolledC}";
    const string struckHill = $"{bb} | {c} | {dm} | {am}", struckDown = $"{bb} | {am} | {gm} | {c}";

    const string question = "A4 - - c5 D5 - | C5 - A4 - - . | G4 - - a4 C5 - | G4 - - - . .";
    const string questionOn = "A4 - - c5 D5 - | E5 - D5 - C5 - | D5 - C5 - A4 - | G4 - - - - .";
    /// <summary>
    /// Three bars are those of question; the last climbs to E5 and D5 instead of resting on G4, and
    /// so leads into answer.
    /// </summary>
    const string turn = "A4 - - c5 D5 - | C5 - A4 - - . | G4 - - a4 C5 - | E5 - - - D5 -";
    const string answer = "C5 - A4 - C5 - | D5 - - - A4 - | G4 - A4 - G4 - | A4 - - - . .";
    const string skip = "A4 c5 D5 - C5 - | A4 - - - - . | G4 a4 D5 - C5 - | G4 - - - . .";
    const string skipOn = "A4 c5 D5 - C5 - | A4 - D5 - A4 - | D5 - - c5 A4 - | G4 - A4 - C5 -";
    const string climb = "D5 - C5 - D5 - | E5 - - - G5 - | A5 - - - G5 - | E5 - - - C5 -";
    const string wayDown = "D5 - - - C5 - | A4 - C5 - E5 - | D5 - - - C5 - | G4 - A4 - C5 -";
    const string rested = "A4 - - - - . | .*6 | . . c5 - a4 - | G4 - - - . .";

    const string piped = "D5 - - - - . | E5 - - - C5 - | D5 - - - - . | C5 - - - A4 -";
    const string pipedOn = "D5 - - - E5 - | A5 - - - E5 - | G5 - - - D5 - | E5 - - - - .";
    /// <summary>
    /// Fills the gaps of skip: it is silent while the first bar moves, enters on the third step of
    /// the second, where skip holds its A4, and holds E5 while skip moves again.
    /// </summary>
    const string beside = ".*6 | . . A5 - - g5 | E5 - - - - . | . . E5 - g5 -";
    const string besideOn = "A5 - - - - . | . . . . g5 - | D5 - - - - . | E5 - - - - .";

    /// <summary>
    /// One chord a bar, struck once and held for the other five steps. held lies over shade, heldOn
    /// over shadeOn, heldHill over hill and heldDown over hillDown.
    /// </summary>
    const string held = "A3+D4 -*5 | A3+E4 -*5 | A3+D4 -*5 | A3+C4 -*5", heldOn = "G3+D4 -*5 | A3+D4 -*5 | G3+D4 -*5 | G3+E4 -*5";
    const string heldHill = "A3+D4 -*5 | G3+E4 -*5 | A3+D4 -*5 | A3+E4 -*5", heldDown = "A3+D4 -*5 | A3+C4 -*5 | G3+D4 -*5 | G3+E4 -*5";
    const string tapped = ". . X . x . | . . X . x . | . . X . x . | . . X . x x";

    /// <summary>
    /// Each instrument lists twelve sections, and those in the same place sound together, so one
    /// added or removed must be so in all seven rows, with rest where an instrument is silent.
    /// Twelve sections of four bars and three beats are 144 beats, about 98 seconds at 88 a minute.
    /// </summary>
    static readonly SoundClip garden = new Tune("garden", beatsPerMinute: 88, swing: 0.06f, loose: 0.012f, volume: 0.9f,
        space: new SoundSpace(Reverb: 0.18f, ReverbSeconds: 1.9f))
    {
        {
            Wood with { Ring = 0.75f, Release = 0.5f, Pan = 0.15f, Volume = 0.42f },
            rest, question, questionOn, turn, answer, rest, rest, skip, skipOn, climb, wayDown, rested
        },
        { Pipe with { Pan = -0.1f, Volume = 0.13f }, rest, rest, rest, rest, rest, piped, pipedOn, beside, besideOn, rest, rest, rest },
        {
            Pluck with { Strum = 0.014f, Pan = -0.25f, Volume = 0.3f },
            rolled, struck, struckOn, struck, struckHome, rolledShade, rolledShadeOn, struck, struckOn, struckHill, struckDown, rolled
        },
        {
            Bass with { Ring = 1.4f, LowPass = 800, Volume = 0.22f },
            sitting, path, pathOn, path, pathHome, shade, shadeOn, path, pathOn, hill, hillDown, sitting
        },
        { Pad with { Volume = 0.05f }, rest, rest, rest, rest, rest, held, heldOn, rest, rest, heldHill, heldDown, rest },
        {
            Plank with { Pitch = 340, Pan = 0.1f, Volume = 0.2f },
            rest, rest, rest, tapped, tapped, rest, rest, tapped, tapped, tapped, tapped, rest
        },
        { Shaker with { Volume = 0.3f }, rest, rest, rest, rest, rest, rest, rest, tapped, tapped, tapped, tapped, rest },
    };

    public static SFXEffect Effect => new(Garden, garden, "Music");

    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("garden", [Garden], [Page.Base, Page.Main, Page.Levels, Page.Result]));
}
