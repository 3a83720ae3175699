/*
 * Writes two tunes as text and hands them to the game. A pattern is a string of 32 steps; a Tune
 * lists instruments with the patterns they play in turn, so patterns at the same place in two
 * lists sound together. Tunes pairs the clips with their ids for the library that Tones builds.
 * Library gives the same ids to pages: the stroll to those of the menu, the drums to the battle,
 * where NearRival sets the volume.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Rookmere;

/// <summary>
/// A stroll with the hands in the pockets for the menu. In the streets there are only drums, and only while a rival is near:
/// silence means safety.
/// </summary>
static class Music
{
    /// <summary>
    /// Both ids have to differ from those in Tones and CarSounds, since all of them end in one
    /// library.
    /// </summary>
    const int Stroll = 290, Drums = 291;

    // Four bars of eight steps each. Nothing above the bass is an F or a B: whatever is heard over it agrees.
    const string rest = ".*32";

    // Down the stairs, half a step at a time.
    const string walk = "A2 . c3 . E3 . a2 . | G2 . d3 . G2 . a2 . | F#2 . a2 . C3 . a2 . | F2 . a2 . C3 . e2 .";
    /// <summary>
    /// It starts like walk, but reaches F2 a bar sooner, in the third, and so has the fourth free
    /// for E2.
    /// </summary>
    const string walkOn = "A2 . c3 . E3 . a2 . | G2 . d3 . G2 . e2 . | F2 . a2 . C3 . f2 . | E2 . g2 . E2 . g2 .";
    const string walkHome = "A2 . c3 . E3 . a2 . | G2 . d3 . G2 . e2 . | F2 . a2 . E2 . g2 . | A2 . e2 . A2 . . .";
    const string corner = "D3 . a2 . D3 . c3 . | D3 . a2 . C3 . a2 . | A2 . e2 . A2 . c3 . | A2 . e2 . A2 . g2 .";
    const string cornerOn = "F2 . c3 . F2 . a2 . | G2 . d3 . G2 . a2 . | E2 . g2 . E2 . d3 . | E2 . g2 . E3 . g2 .";
    const string bare = "A2 . . a2 . . C3 . | D3 . . d3 . . C3 . | A2 . . a2 . . G2 . | E2 . . e2 . . G2 .";

    // One bar of keys each.
    const string am = ". . . A3+C4+G4 . . a3+c4+g4 .", g = ". . . G3+D4+A4 . . g3+d4+a4 .", d = ". . . A3+C4+E4 . . a3+c4+e4 .";
    /// <summary>
    /// The first chord of f is that of d, and the first of e is that of g: the bass below tells
    /// them apart.
    /// </summary>
    const string f = ". . . A3+C4+E4 . . a3+c4+g4 .", e = ". . . G3+D4+A4 . . g3+d4+g4 .";
    /// <summary>
    /// The order of chords follows the bass pattern played at the same time: keys goes with walk
    /// (A, G, F#, F), keysOn with walkOn (A, G, F, E), keysHome with walkHome. A change to one
    /// needs a look at the other.
    /// </summary>
    const string keys = $"{am} | {g} | {d} | {f}", keysOn = $"{am} | {g} | {f} | {e}", keysHome = $"{am} | {g} | {f} | {am}";
    const string keysCorner = $"{d} | {d} | {am} | {am}", keysCornerOn = $"{f} | {g} | {e} | {e}", keysBare = $"{am} | {d} | {am} | {e}";

    /// <summary>
    /// A dash holds the note before it, even over a bar line: the A5 near the end of the first bar
    /// lasts four steps, two of them in the second bar.
    /// </summary>
    const string whistle = ". . e5 - g5 . A5 - | - - G5 - e5 . D5 - | - . . . c5 . d5 . | E5 - - . c5 - a4 .";
    const string whistleOn = ". . e5 - g5 . A5 - | - - G5 - e5 . D5 - | . . c5 - d5 . E5 - | - - D5 - - - . .";
    const string whistleHome = ". . e5 - g5 . A5 - | - - G5 - e5 . D5 - | . . c5 - a4 . C5 - | A4 - - - . . . .";
    /// <summary>
    /// The wood has this tune in the two sections where the horn rests and the bass plays corner
    /// and cornerOn.
    /// </summary>
    const string around = "A4 - - g4 A4 . c5 . | A4 - - . . . . . | C5 - - a4 C5 . d5 . | E5 - - . . . . .";
    const string aroundOn = "E5 - - d5 C5 . a4 . | D5 - - c5 A4 . g4 . | G4 - - a4 D5 - - - | - - . . . . . .";
    const string knocks = ".*8 | . . . . e4 . g4 . | A4 . . . . . . . | .*8";
    const string knocksOn = ".*8 | . . . . c5 . a4 . | G4 . . . . . . . | . . e4 . g4 . . .";

    const string claps = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . x X .";
    const string steps = "x . X x x . X x | x . X x x . X x | x . X x x . X x | x . X x x . X x";

    /// <summary>
    /// Horn, wood, keys and bass list eleven patterns each, 11 × 32 = 352 steps. A pattern put into
    /// one of these lists alone shifts the rest of it against the others.
    /// </summary>
    static readonly SoundClip stroll = new Tune("city", beatsPerMinute: 104, swing: 0.24f, loose: 0.012f, volume: 1,
        space: new SoundSpace(Reverb: 0.13f, ReverbSeconds: 1.3f))
    {
        {
            Horn with { LowPass = (700, 1700, 900), Vibrato = 0.06f, Release = 0.12f, Pan = 0.1f, Volume = 0.15f },
            rest, whistle, whistleOn, whistle, whistleHome, rest, rest, whistle, whistleHome, rest, rest
        },
        {
            Wood with { Ring = 0.5f, Release = 0.35f, Pan = 0.3f, Volume = 0.34f },
            rest, rest, knocks, rest, knocksOn, around, aroundOn, rest, knocksOn, knocks, knocksOn
        },
        {
            Keys with { Ring = 0.9f, Strum = 0.008f, Pan = -0.25f, Volume = 0.15f },
            rest, keys, keysOn, keys, keysHome, keysCorner, keysCornerOn, keys, keysHome, keysBare, keysBare
        },
        {
            Bass with { Ring = 0.9f, Bite = 0.4f, LowPass = 800, Volume = 0.28f },
            bare, walk, walkOn, walk, walkHome, corner, cornerOn, walk, walkHome, bare, bare
        },
        { Clap with { Volume = 0.26f }, claps },
        { Shaker with { Volume = 0.25f }, rest, rest, rest, steps, steps, steps, steps, steps, steps, rest },
    };

    // The drums.
    const string heavy = "X . . x . . X . | X . . x . . X . | X . . x . . X . | X . . x X . X x";
    const string heavyOn = "X . x . X . . x | X . x . X . X . | X . x . X . . x | X . x x X x X x";
    const string light = ". . . . X . . . | . . x . X . . . | . . . . X . . . | . . x . X . x x";
    const string shaken = "x . X . x . X x | x . X . x . X x | x . X . x . X x | x . X . x . X x";
    const string low = "A2 - - a2 - - - - | A2 - - a2 - - - - | F2 - - f2 - - - - | E2 - - e2 - - - -";
    /// <summary>
    /// One note with 15 dashes fills two bars, the other two fill one each: 16 + 8 + 8 = 32 steps,
    /// over the same A, F and E as low.
    /// </summary>
    const string lurking = "A2 -*15 | F2 -*7 | E2 -*7";

    /// <summary>
    /// It grows as it goes on: the bass rests for two patterns and comes in together with heavyOn.
    /// </summary>
    static readonly SoundClip drums = new Tune("rival", beatsPerMinute: 112, volume: 0.7f,
        space: new SoundSpace(Reverb: 0.1f, ReverbSeconds: 0.9f), comesAndGoes: true)
    {
        { Drum with { Volume = 0.26f }, heavy, heavy, heavyOn, heavyOn },
        { Plank with { Pitch = 520, Ring = 0.12f, Volume = 0.34f }, heavy, heavy, heavyOn, heavyOn },
        { Plank with { Pitch = 780, Ring = 0.1f, Pan = 0.3f, Volume = 0.28f }, light },
        { Clap with { Volume = 0.2f }, rest, claps },
        { Shaker with { Volume = 0.16f }, rest, rest, shaken },
        { Bass with { Ring = 1.6f, LowPass = 900, Volume = 0.2f }, rest, rest, low, low },
        // Never silent between the strokes, or shots would leave nothing of it.
        { Horn with { Attack = 0.3f, LowPass = (300, 900, 400), Volume = 0.12f }, lurking, lurking, lurking, lurking },
    };

    public static IEnumerable<SFXEffect> Tunes => [new(Stroll, stroll, "Music"), new(Drums, drums, "Music")];

    [Template("SystemInstantiator/Music")]
    static SceneObject Library()
    {
        var library = MusicLibrary.With(
            ("menu", [Stroll], [Page.Base, Page.Main, Page.Result, Page.Garage, Page.GlobalMap]), ("battle", [Drums], [Page.Battle]));
        // The name has to be the one given to the drums above, or there is no child to put
        // NearRival on.
        library.Child("battle")!.Add(new NearRival());
        return library;
    }
}
