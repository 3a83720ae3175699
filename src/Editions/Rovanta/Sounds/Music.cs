/*
 * Writes the game's song as text and offers it both as an effect and as a library entry for the
 * pages it belongs to. Constants hold phrases of four bars, and the tune strings them together for
 * each instrument. The phrases at the same position in each list sound together, so melody, guitar
 * and bass have to be changed side by side. A dot is a silent step, a dash holds the note before
 * it, and a bar line parts every eight steps.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Rovanta;

/// <summary>
/// A song for the whole journey, with a mouth organ that leans out of the window: runs are short, and more than one would never get far.
/// </summary>
static class Music
{
    /// <summary>
    /// Ties the effect to the library entry, so both have to use it. The tempo of 120 below is a
    /// separate number.
    /// </summary>
    const int Journey = 120;

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    // The road winds down the scale, and up again.
    const string valley = "G2 . . g2 D3 . g2 . | F#2 . . f#2 D3 . f#2 . | E2 . . e2 B2 . e2 . | C3 . . c3 G2 . c3 .";
    /// <summary>
    /// Begins like the valley but ends on C and D instead of E and C; struckOn follows with the
    /// same change in the guitar.
    /// </summary>
    const string valleyOn = "G2 . . g2 D3 . g2 . | F#2 . . f#2 D3 . f#2 . | C3 . . c3 G2 . c3 . | D3 . . d3 A2 . d3 .";
    /// <summary>
    /// The last bar leaves out its final note, a short breath before the next phrase.
    /// </summary>
    const string valleyHome = "C3 . . c3 G2 . c3 . | D3 . . d3 A2 . d3 . | G2 . . g2 D3 . g2 . | G2 . . g2 D3 . . .";
    const string pass = "C3 . . c3 G2 . c3 . | B2 . . b2 G2 . b2 . | A2 . . a2 E3 . a2 . | G2 . . g2 D3 . g2 .";
    const string passOn = "C3 . . c3 G2 . c3 . | B2 . . b2 G2 . b2 . | A2 . . a2 E3 . a2 . | D3 . . d3 A2 . d3 .";
    /// <summary>
    /// One held note a bar, six steps long, leaves room for the rolled guitar.
    /// </summary>
    const string lake = "E2 - - - - - . . | C3 - - - - - . . | G2 - - - - - . . | D3 - - - - - . .";
    const string lakeOn = "E2 - - - - - . . | C3 - - - - - . . | A2 - - - - - . . | D3 - - - - - . .";

    // One bar of guitar each, struck or rolled.
    const string g = "G3+D4+E4 . g3+d4+e4 G3+D4+E4 . g3+d4+e4 g3+d4+e4 .", d = "A3+C4+D4 . a3+c4+d4 A3+C4+D4 . a3+c4+d4 a3+c4+d4 .";
    const string c = "G3+C4+E4 . g3+c4+e4 G3+C4+E4 . g3+c4+e4 g3+c4+e4 .", am = "A3+C4+E4 . a3+c4+e4 A3+C4+E4 . a3+c4+e4 a3+c4+e4 .";
    /// <summary>
    /// The second of these is a guitar bar in spite of its name: it is struck over the B in the
    /// bass of both passes. The first differs from g only in its sixth step, with a G on top.
    /// </summary>
    const string em = "G3+D4+E4 . g3+d4+e4 G3+D4+E4 . g3+d4+g4 g3+d4+e4 .", bass = "G3+D4+G4 . g3+d4+g4 G3+D4+G4 . g3+d4+g4 g3+d4+g4 .";
    /// <summary>
    /// Chords follow the bass bar by bar: struck goes with valley, struckOn with valleyOn,
    /// struckHome with valleyHome. Changing one alone makes them clash.
    /// </summary>
    const string struck = $"{g} | {d} | {em} | {c}", struckOn = $"{g} | {d} | {c} | {d}", struckHome = $"{c} | {d} | {g} | {g}";
    const string struckPass = $"{c} | {bass} | {am} | {g}", struckPassOn = $"{c} | {bass} | {am} | {d}";
    const string rolled = "G3 d4 E4 g4 e4 d4 G4 d4 | G3 c4 E4 g4 e4 c4 G4 c4 | G3 d4 E4 a4 e4 d4 G4 d4 | A3 c4 D4 a4 d4 c4 A4 c4";
    const string rolledOn = "G3 d4 E4 g4 e4 d4 G4 d4 | G3 c4 E4 g4 e4 c4 G4 c4 | A3 c4 E4 a4 e4 c4 A4 c4 | A3 c4 D4 a4 d4 c4 A4 c4";

    /// <summary>
    /// The last bar climbs g4, a4, C5 towards the D5 or E5 with which leavingOn and arriving begin.
    /// </summary>
    const string leaving = "D5 - d5 e5 G5 - - . | A4 - - . . . d5 e5 | E5 - d5 . G4 - . . | . . . . g4 a4 C5 -";
    const string leavingOn = "D5 - d5 e5 G5 - - . | A5 - - e5 D5 - . . | E5 - d5 c5 A4 - g4 - | A4 - - - . . . .";
    const string arriving = "E5 - - d5 C5 - e5 - | D5 - - c5 A4 - . . | G4 - a4 - D5 - - - | D5 - - - . . . .";
    const string waving = "G5 - - e5 G5 - . . | D5 - - . . . g4 a4 | C5 - - d5 E5 - . . | D5 - - . . . . .";
    const string wavingOn = "G5 - - e5 G5 - . . | D5 - - . . . g5 a5 | A5 - g5 e5 C5 - e5 - | D5 - - - . . . .";
    /// <summary>
    /// Played in the eighth and ninth phrases, where the mouth organ rests.
    /// </summary>
    const string humming = "G4 - - - - - e4 - | G4 - - - A4 - G4 - | D4 - - - - - . . | .*8";
    const string hummingOn = "G4 - - - - - a4 - | C5 - - - A4 - G4 - | E4 - - - G4 - - - | A4 - - - - - . .";
    /// <summary>
    /// Silent in the first and third bar, it answers the mouth organ in the second and fourth.
    /// </summary>
    const string aside = ".*8 | . . . . d4 e4 A4 . | .*8 | . . e4 g4 A4 . g4 .";

    const string beat = "X . . . X . . x | X . . . X . . . | X . . . X . . x | X . . . X . x .";
    /// <summary>
    /// Follows a phrase of rest, so the drum is silent for 32 + 16 = 48 steps before these two bars
    /// lead it back in.
    /// </summary>
    const string again = ".*16 | X . . . X . . . | X . x . X x X x";
    const string clapped = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . . X .";
    const string shaken = "x . X . x . X x | x . X . x . X x | x . X . x . X x | x . X . x . X x";

    /// <summary>
    /// Each block is an instrument and its phrases in order. The four that play notes have twelve
    /// phrases each, so a phrase put into one of them has to go into the others at the same
    /// position, if only as a rest.
    /// </summary>
    static readonly SoundClip road = new Tune("road", beatsPerMinute: 120, swing: 0.12f, loose: 0.01f, volume: 0.82f,
        space: new SoundSpace(Reverb: 0.14f, ReverbSeconds: 1.4f))
    {
        {
            Reed with { Attack = 0.03f, LowPass = (1500, 2600, 1600), Pan = 0.1f, Volume = 0.085f },
            rest, leaving, leavingOn, leaving, arriving, waving, wavingOn, rest, rest, leaving, arriving, rest
        },
        {
            ThumbPiano with { Width = 0.04f, Pan = 0.3f, Volume = 0.22f },
            rest, rest, aside, aside, rest, aside, rest, humming, hummingOn, aside, rest, rest
        },
        {
            Pluck with { Strum = 0.012f, Ring = 0.7f, Pan = -0.25f, Volume = 0.17f },
            struck, struck, struckOn, struck, struckHome, struckPass, struckPassOn, rolled, rolledOn, struck, struckHome, struck
        },
        {
            Bass with { Ring = 0.8f, LowPass = 700, Volume = 0.24f },
            valley, valley, valleyOn, valley, valleyHome, pass, passOn, lake, lakeOn, valley, valleyHome, valley
        },
        { Drum with { Volume = 0.17f }, beat, beat, beat, beat, beat, beat, beat, rest, again, beat },
        { Clap with { Volume = 0.2f }, rest, rest, clapped, clapped, clapped, clapped, clapped, rest, rest, clapped },
        { Shaker with { Volume = 0.24f }, shaken },
    };

    /// <summary>
    /// Each call makes a new effect around the same tune.
    /// </summary>
    public static SFXEffect Effect => new(Journey, road, "Music");

    /// <summary>
    /// Lists the pages the song belongs to; the name matches the tune's own.
    /// </summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("road", [Journey], [Page.Base, Page.GameMode, Page.Result, Page.Shop]));
}
