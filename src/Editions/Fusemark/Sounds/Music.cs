/*
 * Builds the harbour's background tune from text patterns and offers it as a sound effect and as a
 * playlist. Phrases of 32 steps are strung into one row for each instrument, and phrases in the
 * same column of the four long rows sound together. Tones puts Effect into the sound library under
 * the id Harbour, and Tunes asks for that same id on the Base and Main pages.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Fusemark;

/// <summary>Evening by the harbour: a vibraphone and a bass that have all the time in the world, and an accordion from a ship.</summary>
static class Music
{
    const int Harbour = 110;

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    /// <summary>
    /// In a usual bar the bass begins notes at steps 1, 4 and 7, and the guitar below strikes at 2,
    /// 5 and 8, so a strum answers each bass note one step later. Moving one pattern alone makes
    /// them collide.
    /// </summary>
    const string round = "G2 - - d3 - - D3 - | E2 - - b2 - - E2 - | A2 - - e3 - - A2 - | D3 - - a2 - - D3 -";
    const string roundOn = "B2 - - f#3 - - B2 - | E2 - - b2 - - E2 - | A2 - - e3 - - A2 - | D3 - - a2 - - D3 -";
    const string roundHome = "C3 - - g2 - - C3 - | D3 - - a2 - - D3 - | G2 - - d3 - - G2 - | G2 - - - - - . .";
    const string stairs = "C3 - - g2 - - C3 - | B2 - - f#3 - - B2 - | A2 - - e3 - - A2 - | G2 - - d3 - - G2 -";
    const string stairsOn = "C3 - - g2 - - C3 - | B2 - - f#3 - - B2 - | A2 - - e3 - - A2 - | D3 - - - - - a2 -";

    // One bar of guitar each, always off the beat.
    const string g = ". D4+E4 . . d4+e4 . . d4+e4", em = ". D4+G4 . . d4+g4 . . d4+g4", am = ". C4+G4 . . c4+g4 . . c4+g4";
    const string d = ". C4+E4 . . c4+e4 . . c4+e4", c = ". E4+A4 . . e4+a4 . . e4+a4", bm = ". D4+A4 . . d4+a4 . . d4+a4";
    /// <summary>
    /// The chords follow the bass bar by bar: struck goes g, em, am, d over the G, E, A, D of
    /// round, and struckHome goes c, d, g, g over roundHome. Change a pair together.
    /// </summary>
    const string struck = $"{g} | {em} | {am} | {d}", struckOn = $"{bm} | {em} | {am} | {d}", struckHome = $"{c} | {d} | {g} | {g}";
    const string struckStairs = $"{c} | {bm} | {am} | {g}", struckStairsOn = $"{c} | {bm} | {am} | {d}";

    const string waves = ". d5 E5 - G5 - - - | - - E5 - D5 - . . | . c5 D5 - E5 - - - | - - D5 - A4 - . .";
    const string wavesOn = ". a4 D5 - A5 - - - | - - G5 - E5 - . . | . e5 D5 - C5 - A4 - | G4 - - - A4 - - .";
    const string wavesHome = ". g5 E5 - G5 - A5 - | - - G5 - E5 - D5 - | D5 - - - - - . . | . . g4 a4 D5 - . .";
    const string alone = "D5 - - - - - . . | . . e5 - d5 - . . | C5 - - - - - . . | . . d5 - a4 - . .";
    /// <summary>
    /// Silent for two bars, then it fills the long notes of lamps and lampsOn, which the accordion
    /// plays in the same two columns.
    /// </summary>
    const string reply = ".*16 | . . . . . . e4 g4 | A4 - - - g4 - . .";

    const string lamps = "E5 - - - G5 - - - | D5 - - - - - A4 - | C5 - - - E5 - - - | D5 - - - - - . .";
    const string lampsOn = "E5 - - - G5 - - - | A5 - - - - - D5 - | E5 - d5 - C5 - A4 - | C5 - - - A4 - . .";

    /// <summary>
    /// Only two bars, so the tune writes it twice to fill the 32 steps of a phrase.
    /// </summary>
    const string brushed = ". . x . . . X . | . . x . . x X .";
    const string clicked = "X . . X . . X . | . . X . X . . .";

    static readonly SoundClip harbour = new Tune("harbour", beatsPerMinute: 98, swing: 0.1f, loose: 0.014f, volume: 0.82f,
        space: new SoundSpace(Reverb: 0.18f, ReverbSeconds: 2, Echo: 0.08f, EchoSeconds: 0.46f))
    {
        { Vibes with { Pan = 0.15f, Volume = 0.26f }, alone, waves, wavesOn, waves, wavesHome, reply, reply, waves, wavesHome, alone },
        { Reed with { Pan = -0.15f, Volume = 0.065f }, rest, rest, rest, rest, rest, lamps, lampsOn, rest, rest, rest },
        {
            Pluck with { Ring = 0.6f, LowPass = (3200, 900), Strum = 0.01f, Pan = -0.3f, Volume = 0.22f },
            struck, struck, struckOn, struck, struckHome, struckStairs, struckStairsOn, struck, struckHome, struck
        },
        {
            Bass with { Ring = 1.6f, LowPass = 700, Volume = 0.26f },
            round, round, roundOn, round, roundHome, stairs, stairsOn, round, roundHome, round
        },
        { Shaker with { Volume = 0.28f }, rest, $"{brushed} | {brushed}" },
        { Plank with { Pitch = 880, Ring = 0.05f, Pan = 0.3f, Volume = 0.2f }, rest, rest, rest, $"{clicked} | {clicked}" },
    };

    /// <summary>
    /// A new wrapper at each reading, but the clip inside is built once and shared.
    /// </summary>
    public static SFXEffect Effect => new(Harbour, harbour, "Music");

    /// <summary>One tune: nobody leaves this harbour.</summary>
    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("harbour", [Harbour], [Page.Base, Page.Main]));
}
