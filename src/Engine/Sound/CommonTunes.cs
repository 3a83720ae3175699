/*
 * Builds two looping-length pieces of music, each a Tune that is assembled by its collection
 * initializer and kept as a shared SoundClip. Each entry pairs an instrument with strings of
 * notes, where spaces part the steps and bars stand between strokes. The instruments come from the
 * static import, and "with" makes a changed copy, so a volume set here leaves the shared tone as
 * it was. Parts are joined only by their position: the same string and bar of two pitched
 * instruments are meant to sound together. The chord constants serve the Keys part of the second
 * piece alone.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Engine;

/// <summary>
/// In the pitched parts a string holds four bars of eight steps, 32 in all, and a star repeats the
/// token before it: "-*7" after a chord makes 1 + 7 = 8 steps, and ".*28 . . G5 B5" makes 28 + 4 =
/// 32. A bar that is a step short would shift what follows it against the other instruments.
/// Changing a chord means changing the same bar in Bass and Pad too.
/// </summary>
public static class CommonTunes
{
    // One bar of the accompaniment over each chord.
    const string overC = ". . E4+G4+C5 . . e4+g4+c5 . .";
    /// <summary>
    /// Differs from the C bar only in its top note, B4 for C5, so the hand hardly moves. Bass has
    /// E2 in the bars where this is used.
    /// </summary>
    const string overEm = ". . E4+G4+B4 . . e4+g4+b4 . .";
    /// <summary>
    /// Fits only bars that stay on F throughout. The last string of Keys writes its third bar out
    /// instead, because there the harmony turns to G on the fifth step, together with the bass.
    /// </summary>
    const string overF = ". . F4+A4+C5 . . f4+a4+c5 . .";
    /// <summary>
    /// D4 lies lowest rather than G, which keeps the chord in the same narrow range as the others;
    /// the root comes from the bass's G2.
    /// </summary>
    const string overG = ". . D4+G4+B4 . . d4+g4+b4 . .";
    /// <summary>
    /// Starts as the plain G bar, and only the second stroke, on the sixth step, trades g4 for f4.
    /// That seventh pulls onward, so it closes the second and fourth strings of Keys.
    /// </summary>
    const string overG7 = ". . D4+G4+B4 . . d4+f4+b4 . .";
    /// <summary>
    /// Shares E4 and C5 with the C bar and A4 and C5 with the F bar, so going from C through this
    /// to F moves one note at a time: G4 to A4, then E4 to F4.
    /// </summary>
    const string overAm = ". . E4+A4+C5 . . e4+a4+c5 . .";

    /// <summary>What plays while nothing is asked of the player: calm, in C, three quarters of a minute long.</summary>
    public static readonly SoundClip Title = new Tune("title", beatsPerMinute: 88,
        space: new SoundSpace(Reverb: 0.16f, ReverbSeconds: 2.2f, Echo: 0.22f, EchoSeconds: 0.51f))
    {
        { ThumbPiano with { Volume = 0.34f },
            "E5 . G5 C6 - - B5 - | A5 - G5 - E5 - - . | A5 . C6 E6 - - D6 - | B5 - G5 - D5 - - .",
            "G5 . B5 D6 - - B5 - | C6 - A5 - E5 - - . | F5 . A5 D6 - - C6 - | C6 - D6 - B5 - - .",
            "A5 - - - c6 - - - | B5 - - - d6 - - - | E6 - - D6 - - B5 - | C6 - - - - - . .",
            "A5 - - C6 - - F5 - | G5 - - E5 - - - - | F5 - a5 - G5 - b5 - | C6 - - - - - . ." },
        { Keys with { Volume = 0.18f },
            "C4 g4 d5 e5 d5 g4 E4 g4 | A3 e4 g4 c5 g4 e4 C4 e4 | F3 c4 a4 e5 a4 c4 A3 c4 | G3 d4 b4 d5 b4 d4 B3 d4",
            "E3 b3 g4 d5 g4 b3 G3 b3 | A3 e4 g4 c5 g4 e4 C4 e4 | D4 a4 c5 f5 c5 a4 F4 a4 | G3 d4 g4 c5 G3 d4 g4 b4",
            "F3 c4 a4 c5 a4 c4 A3 c4 | G3 d4 b4 d5 b4 d4 B3 d4 | E3 b3 g4 b4 g4 b3 G3 b3 | A3 e4 a4 c5 a4 e4 C4 e4",
            "F3 c4 a4 c5 a4 c4 A3 c4 | E3 c4 g4 c5 g4 c4 G3 c4 | D3 a3 f4 a4 G3 d4 f4 b4 | C4 g4 c5 e5 g5 e5 c5 g4" },
        { Pad with { Volume = 0.06f },
            "C4+G4+D5 -*7 | A3+E4+G4 -*7 | F3+C4+A4 -*7 | G3+D4+B4 -*7",
            "E3+B3+G4 -*7 | A3+C4+G4 -*7 | D4+F4+C5 -*7 | G3+C4+D4 -*3 G3+B3+D4 -*3",
            "F3+C4+A4 -*7 | G3+B3+D4 -*7 | E3+B3+G4 -*7 | A3+C4+E4 -*7",
            "F3+C4+A4 -*7 | E3+C4+G4 -*7 | D3+A3+F4 -*3 G3+B3+F4 -*3 | C4+E4+G4 -*7" },
        { Bass with { Volume = 0.35f },
            "C3 - - - - . g2 . | A2 - - - - . e2 . | F2 - - - - . c3 . | G2 - - - - . d3 .",
            "E2 - - - - . b2 . | A2 - - - - . e2 . | D3 - - - - . a2 . | G2 - - - - . g2 .",
            "F2 - - - - . c3 . | G2 - - - - . d3 . | E2 - - - - . b2 . | A2 - - - - . e2 .",
            "F2 - - - - . c3 . | E2 - - - - . c3 . | D2 - - . G2 - - . | C3 - - - - - . ." },
        { Drum with { Volume = 0.3f }, ".*32", "X . . . x . . ." },
        { Shaker with { Volume = 0.18f }, ".*32", "x . X . x . X x" },
    };

    /// <summary>
    /// What plays while the player does: light on its feet and never sad. In C as well, so that it can come in while
    /// the title still fades.
    /// </summary>
    public static readonly SoundClip Play = new Tune("play", beatsPerMinute: 112, swing: 0.14f, volume: 0.9f,
        space: new SoundSpace(Reverb: 0.16f, ReverbSeconds: 1.2f, Echo: 0.2f, EchoSeconds: 0.4f))
    {
        { Wood with { Ring = 0.7f, Release = 0.4f, Volume = 0.34f, Pan = 0.25f, Width = 0.05f },
            "E5 . G5 e5 . c5 D5 E5 | . A4 C5 . E5 . d5 . | F5 . A5 f5 . c5 D5 F5 | D5 . b4 D5 . . g4 .",
            "E5 . G5 e5 . c5 D5 E5 | . G5 . B5 . a5 G5 . | A5 . f5 A5 . C6 . a5 | G5 . . D5 . . . .",
            ".*32",
            ".*32",
            "E5 . G5 e5 . c5 D5 E5 | . A4 C5 . E5 . d5 . | F5 . A5 f5 . c5 D5 F5 | D5 . b4 D5 . . g4 .",
            "E5 . G5 e5 . c5 D5 E5 | . G5 . B5 . a5 G5 . | A5 . C6 . B5 . G5 . | C6 . g5 e5 C5 . . ." },
        { ThumbPiano with { Volume = 0.34f, Pan = -0.2f, Width = 0.05f },
            ".*32",
            ".*28 . . G5 B5",
            "C6 - a5 . F5 . A5 . | B5 - g5 . D5 . G5 . | G5 . B5 . E5 - - . | C6 . b5 A5 . e5 . .",
            "A5 . C6 . f5 . A5 C6 | D6 . b5 . G5 . B5 . | C6 - - . G5 . E5 . | D5 . e5 G5 . . . .",
            ".*7 e6 | .*7 a5 | .*7 f6 | .*7 d6",
            ".*7 g6 | .*7 b5 | .*7 c6 | . . . . . . e6 g6" },
        { Keys with { Ring = 0.6f, Release = 0.12f, Volume = 0.13f, Pan = -0.4f },
            $"{overC} | {overAm} | {overF} | {overG}",
            $"{overC} | {overEm} | {overF} | {overG7}",
            $"{overF} | {overG} | {overEm} | {overAm}",
            $"{overF} | {overG} | {overC} | {overG7}",
            $"{overC} | {overAm} | {overF} | {overG}",
            $"{overC} | {overEm} | . . F4+A4+C5 . D4+G4+B4 . . . | {overC}" },
        { Pad with { Volume = 0.05f },
            ".*32",
            ".*32",
            "F3+C4+A4 -*7 | G3+D4+B4 -*7 | E3+B3+G4 -*7 | A3+C4+E4 -*7",
            "F3+C4+A4 -*7 | G3+D4+B4 -*7 | C4+E4+G4 -*7 | G3+D4+F4 -*7",
            ".*32",
            ".*32" },
        { Bass with { Ring = 0.9f, Volume = 0.28f },
            "C3 . . g2 C3 . e3 . | A2 . . e2 A2 . c3 . | F2 . . c3 F2 . a2 . | G2 . . d3 G2 . b2 .",
            "C3 . . g2 C3 . e3 . | E2 . . b2 E2 . g2 . | F2 . . c3 F2 . a2 . | G2 . . d3 G2 . b2 .",
            "F2 . . c3 F2 . a2 . | G2 . . d3 G2 . b2 . | E2 . . b2 E2 . g2 . | A2 . . e3 A2 . g2 .",
            "F2 . . c3 F2 . a2 . | G2 . . d3 G2 . b2 . | C3 . . g2 C3 . e3 . | G2 . . d3 G2 . b2 .",
            "C3 . . g2 C3 . e3 . | A2 . . e2 A2 . c3 . | F2 . . c3 F2 . a2 . | G2 . . d3 G2 . b2 .",
            "C3 . . g2 C3 . e3 . | E2 . . b2 E2 . g2 . | F2 . . c3 G2 . b2 . | C3 . . g2 C3 . . ." },
        { Drum with { Volume = 0.24f }, "X . . . X . . x" },
        { Shaker with { Volume = 0.16f }, "x . X x . x X x" },
        { Clap with { Volume = 0.1f }, ".*32", ". . X . . . X ." },
    };
}
