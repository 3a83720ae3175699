/*
 * Composes the one tune of the game and names the pages on which it plays. Short strings hold a
 * few bars each and are put together, instrument by instrument, into a Tune. Tones.Library files
 * the clip through Effect, and Tunes refers to it by the same id, Paint. Eight steps make a bar,
 * and each instrument has ten strings of four bars, two for each of the five parts: 320 steps. A
 * string of another length would shift everything after it against the other instruments. The echo
 * of 0.489 seconds is three quarters of a beat at 92 beats per minute, so it has to follow the
 * tempo.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Quiblo;

static class Music
{
    /// <summary>
    /// Ties the clip in Effect to the entry in Tunes; both must use the same number.
    /// </summary>
    const int Paint = 110;

    // Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";
    /// <summary>
    /// One bar of eight steps, like the three below: two chords, on the third and the seventh step.
    /// The lengths must stay equal, as strummed joins the four into one line of 32 steps.
    /// </summary>
    const string c = ". . G3+E4+C5 . . . g3+e4+g4 .";
    const string am = ". . A3+E4+C5 . . . a3+e4+a4 .";
    /// <summary>
    /// Has no F itself: in the first part the bass brings it, as walk starts its third bar on F2
    /// while strummed reaches this one.
    /// </summary>
    const string f = ". . C4+A4 . . . c4+g4 .";
    const string g = ". . G3+D4+A4 . . . g3+d4+g4 .";
    /// <summary>
    /// The same chords note by note. All three share one rhythm, with a rest on the fifth step, so
    /// they can be exchanged bar by bar.
    /// </summary>
    const string brokenC = "G3 c4 E4 g4 . e4 C4 g3";
    const string brokenAm = "A3 c4 E4 a4 . e4 C4 a3";
    const string brokenG = "G3 d4 G4 a4 . g4 D4 g3";
    const string strummed = $"{c} | {am} | {f} | {g}";
    /// <summary>
    /// Leaves its second bar silent, and that is the bar in which reply speaks when both play in
    /// the first and last parts.
    /// </summary>
    const string question = "G4 - e4 G4 A4 - - . | .*8 | A4 - g4 A4 c5 - - . | . . a4 . D4 - - .";
    const string answer = "G4 - e4 G4 A4 - - . | . . g4 A4 c5 - a4 . | A4 - g4 e4 D4 - e4 - | G4 - - - - - . .";
    const string reply = ".*8 | . . . . c4 d4 E4 . | .*16";
    const string heldC = "G3+E4 -*7 | A3+E4 -*7 | C4+G4 -*7 | G3+D4 -*7";
    /// <summary>
    /// Fits walkOn, as heldC fits walk: both pairs sound together in the first and third parts, so
    /// a changed bass note needs a look at the chord above it.
    /// </summary>
    const string heldOn = "G3+E4 -*7 | A3+E4 -*7 | A3+D4 -*7 | G3+D4 -*7";
    const string heldAm = "A3+E4 -*7 | G3+E4 -*7 | A3+D4 -*7 | A3+E4 -*7";
    const string walk = "C3 - - g2 - . C3 d3 | A2 - - e3 - . A2 - | F2 - - c3 - . F2 - | G2 - - d3 - . G2 b2";
    const string walkOn = "E2 - - c3 - . E2 - | A2 - - e3 - . A2 g2 | D3 - - a2 - . D3 - | G2 - - d3 - . G2 -";
    const string climb = "F2 - - c3 - . F2 - | E2 - - c3 - . E2 - | D3 - - a2 - . D3 - | A2 - - e3 - . A2 g2";
    /// <summary>
    /// Differs from climb only in the last bar, which stands on G2 instead of A2.
    /// </summary>
    const string climbOn = "F2 - - c3 - . F2 - | E2 - - c3 - . E2 - | D3 - - a2 - . D3 - | G2 - - d3 - . G2 -";
    const string steps = "X . . . x . . . | X . . . x . . x | X . . . x . . . | X . . . x . . x";
    /// <summary>
    /// Ends on a single stroke, which leads into the fourth part, where the drums rest.
    /// </summary>
    const string halt = "X . . . x . . . | X . . . x . . x | X . . . x . . x | X . . . . . . .";
    /// <summary>
    /// Three equal bars, then one with an extra stroke on its fourth step.
    /// </summary>
    const string shaken = "x . X . x . X x | x . X . x . X x | x . X . x . X x | x . X x x . X x";

    /// <summary>
    /// For as long as somebody likes to play: five parts, of which the fourth rests without drums. The
    /// melody leaves every other bar to the sounds of play, and stays below C5, where their notes begin, until the last part.
    /// </summary>
    static readonly SoundClip paint = new Tune("paint", beatsPerMinute: 92, swing: 0.16f, loose: 0.01f, volume: 1,
        space: new SoundSpace(Reverb: 0.2f, ReverbSeconds: 1.8f, Echo: 0.12f, EchoSeconds: 0.489f))
    {
        { ThumbPiano with { Width = 0.04f, Volume = 0.25f },
            question, answer,
            rest, rest,
            rest, rest,
            ".*28 g4 . a4 .", "C5 - - - - - . . | .*8 | G4 - - - e4 - - . | .*8",
            question, "G4 - e4 G4 A4 - - . | . . g4 A4 c5 - d5 - | E5 - d5 c5 A4 - g4 - | C5 - - - - - . ." },
        { Wood with { Ring = 0.6f, Release = 0.4f, Pan = 0.25f, Volume = 0.42f },
            reply, rest,
            "A4 . . g4 . . E4 . | .*8 | A4 . . g4 . . C4 . | .*8",
            "A4 . . g4 . . E4 . | . . d4 E4 . g4 . . | D4 . e4 . G4 . . . | .*8",
            "E4 e4 . G4 . a4 . . | . . . . e4 g4 A4 . | C5 c5 . A4 . g4 . . | .*8",
            "E4 e4 . G4 . a4 . . | . . a4 G4 . e4 . . | D4 d4 . E4 . g4 . a4 | G4 . . . . . . .",
            rest, rest,
            reply, rest },
        { Pluck with { Pan = -0.25f, Volume = 0.28f },
            strummed, strummed,
            $"{brokenAm} | {brokenC} | {brokenAm} | {brokenAm}", $"{brokenAm} | {brokenC} | {brokenAm} | {brokenG}",
            strummed, strummed,
            rest, $".*16 | {brokenAm} | {brokenG}",
            $"{brokenC} | {brokenAm} | {brokenAm} | {brokenG}", $"{brokenC} | {brokenAm} | {brokenAm} | {c}" },
        { Pad with { Volume = 0.055f },
            heldC, heldOn,
            heldAm, "A3+E4 -*7 | G3+E4 -*7 | A3+D4 -*7 | G3+D4+G4 -*7",
            heldC, heldOn,
            "A3+E4+C5 -*7 | G3+E4+C5 -*7 | C4+G4 -*7 | A3+D4+A4 -*7", "A3+E4+C5 -*7 | G3+E4+C5 -*7 | A3+D4+A4 -*7 | G3+D4+G4 -*7",
            heldC, "G3+E4 -*7 | A3+E4 -*7 | A3+D4 -*3 G3+D4 -*3 | G3+E4+C5 -*7" },
        { Bass with { Ring = 1.1f, LowPass = 700, Volume = 0.2f },
            walk, walkOn,
            climb, climbOn,
            walk, walkOn,
            "A2 -*6 . | G2 -*6 . | F2 -*6 . | D3 -*6 .", "A2 -*6 . | E2 -*6 . | D3 -*6 . | G2 - - - . . G2 b2",
            walk, "E2 - - c3 - . E2 - | A2 - - e3 - . A2 - | D3 - - - G2 - - . | C3 - - g2 C3 - - ." },
        { Drum with { Volume = 0.15f },
            steps, steps,
            steps, steps,
            steps, halt,
            rest, rest,
            steps, steps },
        { Shaker with { Volume = 0.2f },
            ".*16 | . . X . . . X . | . . X . . . X .", shaken,
            shaken, shaken,
            shaken, shaken,
            rest, ". . . . X . . . | . . . . X . . . | . . X . X . . . | . . X . X x X x",
            shaken, shaken },
    };

    /// <summary>
    /// Makes a new effect at each reading, but around the same clip.
    /// </summary>
    public static SFXEffect Effect => new(Paint, paint, "Music");

    /// <summary>One tune for menu and play: the next level is seconds away, and another tune would never get far.</summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("paint", [Paint], [Page.Base, Page.GameMode]));
}
