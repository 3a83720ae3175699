/*
 * Writes one tune as text and offers it both as an effect and as an entry of the music library.
 * The constants are patterns of four bars, and each row of the tune gives one instrument its
 * patterns in order. Read down the columns, the rows make the sections, so patterns in the same
 * column sound together. Effect and Tunes are tied by the id Dawn.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Valdren;

/// <summary>A march for somebody very small, as old as his tower: he hops, looks far over the land from a hill, and hops on.</summary>
static class Music
{
    const int Dawn = 120;

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    /// <summary>
    /// The bars stand on D, C, D and A, the same chords as in hops, which is plucked over it.
    /// marchHome and hopsHome go together likewise, on D, C, G and D. Change a bar in one and its
    /// partner must follow.
    /// </summary>
    const string march = "D3 . a2 . D3 . a2 . | C3 . g2 . C3 . g2 . | D3 . a2 . D3 . a2 . | A2 . e2 . A2 . c3 .";
    const string marchHome = "D3 . a2 . D3 . a2 . | C3 . g2 . C3 . g2 . | G2 . d3 . G2 . d3 . | D3 . a2 . D3 . . .";
    /// <summary>
    /// The slow section: these bars on F, C, D and A lie under the chords of wide, and hillsOn lies
    /// under wideOn.
    /// </summary>
    const string hills = "F2 - - - c3 - - . | C3 - - - g2 - - . | D3 - - - a2 - - . | A2 - - - e2 - - .";
    const string hillsOn = "Bb2 - - - f2 - - . | F2 - - - c3 - - . | G2 - - - d3 - - . | A2 - - - - - - .";
    /// <summary>
    /// Each bar keeps to one note and its octave, and climbs from D over F and G to A, as hopsUp
    /// does.
    /// </summary>
    const string stairs = "D3 . d3 . D3 . d3 . | F2 . f2 . F2 . f2 . | G2 . g2 . G2 . g2 . | A2 . a2 . A2 . a2 .";
    const string stairsOn = "Bb2 . bb2 . Bb2 . bb2 . | C3 . c3 . C3 . c3 . | D3 . d3 . D3 . d3 . | A2 . a2 . A2 . c3 .";

    // One bar of plucked strings each, always off the beat.
    const string dm = ". a3+d4 . a3+d4 . a3+d4 . a3+d4", c = ". g3+e4 . g3+e4 . g3+e4 . g3+e4", g = ". g3+d4 . g3+d4 . g3+d4 . g3+d4";
    const string am = ". a3+e4 . a3+e4 . a3+e4 . a3+c4", f = ". a3+c4 . a3+c4 . a3+c4 . a3+c4";
    const string hops = $"{dm} | {c} | {dm} | {am}", hopsHome = $"{dm} | {c} | {g} | {dm}", hopsUp = $"{dm} | {f} | {g} | {am}";

    const string setOut = "A4 . a4 c5 D5 . c5 . | E5 . d5 . C5 . . . | D5 . c5 a4 G4 . a4 . | A4 . . . e4 . g4 .";
    const string comeHome = "A4 . a4 c5 D5 . c5 . | E5 . g5 . E5 . c5 . | D5 . c5 . A4 . g4 . | D4 . . . D4 . . .";
    /// <summary>
    /// Bars one and three are left empty for call, which sounds in the same section and is silent
    /// in bars two and four. replyOn and callOn take turns in the same way.
    /// </summary>
    const string reply = ".*8 | . . a4 c5 A4 . . . | .*8 | . . e5 d5 C5 . a4 .";
    const string replyOn = ".*8 | . . c5 e5 G5 . . . | .*8 | . . e5 d5 C5 . a4 .";

    /// <summary>
    /// It is played over setOut: the g5 and a5 of the second bar come after that melody's last note
    /// there.
    /// </summary>
    const string echo = ".*8 | . . . . . . g5 a5 | .*8 | . . e5 g5 A5 - . .";
    const string over = "A5 - - - - - . . | G5 - - - - - . . | A5 - - - g5 - e5 - | D5 - - - - - . .";
    const string lookOut = "A5 - - - g5 - e5 - | G5 - - - - - e5 d5 | D5 - - - c5 - d5 - | E5 - - - - - . .";
    const string lookOutOn = "D5 - - - c5 - d5 - | C5 - - - - - a4 c5 | D5 - - - e5 - g5 - | A5 - - - - - . .";
    const string call = "D5 - a4 . D5 - . . | .*8 | D5 - g4 . D5 - . . | .*8";
    const string callOn = "D5 - a4 . G5 - . . | .*8 | A5 - e5 . D5 - . . | .*8";

    /// <summary>
    /// A chord and seven more steps fill a bar of eight.
    /// </summary>
    const string wide = "A3+C4 -*7 | G3+E4 -*7 | A3+D4 -*7 | A3+E4 -*7", wideOn = "A3+D4 -*7 | A3+C4 -*7 | G3+D4 -*7 | A3+E4 -*7";

    const string beaten = "X . x x X . x . | X . x x X . x x | X . x x X . x . | X . x x X . x x";
    /// <summary>
    /// Only the last bar differs from beaten: it has a stroke on all steps but the second, where
    /// beaten leaves out two.
    /// </summary>
    const string rolled = "X . x x X . x . | X . x x X . x x | X . x x X . x . | X x x x X x x x";
    /// <summary>
    /// Two empty bars, then two that grow denser and lead out of the slow section into the next.
    /// </summary>
    const string again = ".*16 | X . . . X . . . | X . x . X x x x";
    const string trodden = "X . . . X . . . | X . . . X . . . | X . . . X . . . | X . . . X . . .";

    /// <summary>
    /// The sixth column, for example, is lookOut, wide and hills, while the other rows rest. A
    /// pattern put into one row needs its counterpart at the same place in the others, or
    /// everything after it shifts by 32 steps against them.
    /// </summary>
    static readonly SoundClip dawn = new Tune("dawn", beatsPerMinute: 112, loose: 0.008f, volume: 0.77f,
        space: new SoundSpace(Reverb: 0.18f, ReverbSeconds: 1.8f))
    {
        {
            Wood with { Ring = 0.45f, Release = 0.3f, Pan = 0.15f, Volume = 0.4f },
            rest, setOut, comeHome, setOut, comeHome, rest, rest, reply, replyOn, setOut, comeHome, rest
        },
        {
            Pipe with { Pan = -0.1f, Volume = 0.13f },
            rest, rest, rest, echo, over, lookOut, lookOutOn, call, callOn, echo, over, rest
        },
        {
            Pluck with { Ring = 0.3f, Pan = -0.25f, Volume = 0.24f },
            hops, hops, hopsHome, hops, hopsHome, rest, rest, hopsUp, hops, hops, hopsHome, hops
        },
        { Pad with { Volume = 0.09f }, rest, rest, rest, rest, rest, wide, wideOn, rest, rest, rest, rest, rest },
        {
            Bass with { Ring = 0.8f, LowPass = 700, Volume = 0.26f },
            march, march, marchHome, march, marchHome, hills, hillsOn, stairs, stairsOn, march, marchHome, march
        },
        {
            Clap with { HighPass = 1400, LowPass = 5200, Ring = 0.1f, Volume = 0.36f },
            beaten, beaten, rolled, beaten, rolled, rest, again, beaten, rolled, beaten, rolled, beaten
        },
        { Drum with { Volume = 0.16f }, rest, trodden, trodden, trodden, trodden, rest, rest, trodden },
    };

    public static SFXEffect Effect => new(Dawn, dawn, "Music");

    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("dawn", [Dawn], [Page.Base, Page.GameMode]));
}
