using static Fairground.Engine.Instruments;

namespace Fairground.Valdren;

/// <summary>A march for somebody very small: it hops, and looks up now and then.</summary>
static class Music
{
    const int Dawn = 120;

    // Four bars of eight steps each. No chord has an F or a B above the bass: whatever is heard over it agrees.
    const string rest = ".*32";
    const string setOut = "C4 . e4 . G4 . e4 g4 | A4 - g4 . E4 . . . | D4 . e4 . G4 . a4 g4 | E4 - d4 . C4 . . .";
    const string lookUp = "G4 . a4 . C5 - - . | A4 . g4 . E4 - - . | G4 . a4 . C5 . d5 . | C5 - - - . . . .";
    const string comeHome = "A4 . g4 . E4 . d4 . | C4 . d4 . E4 - . . | G4 . e4 . D4 . e4 . | C4 - - - . . . .";
    const string far = "E5 - - - D5 - - - | C5 - - - A4 - - - | G4 - - - A4 - - - | C5 - - - - - . .";
    const string hops = ". c4+e4 . c4+e4 . c4+e4 . c4+e4 | . a3+e4 . a3+e4 . a3+e4 . a3+e4 | "
        + ". g3+d4 . g3+d4 . g3+d4 . g3+d4 | . c4+e4 . c4+e4 . g3+e4 . g3+e4";
    const string steps = "C3 . G2 . C3 . G2 . | A2 . E2 . A2 . E2 . | G2 . D3 . G2 . D3 . | C3 . G2 . C3 . E2 .";
    const string held = "C3 -*6 . | A2 -*6 . | F2 -*6 . | G2 -*6 .";
    const string drummed = "X . x . X . x x | X . x . X . x . | X . x . X . x x | X . x . X x x x";

    static readonly SoundClip dawn = new Tune("dawn", beatsPerMinute: 112, volume: 0.8f,
        space: new SoundSpace(Reverb: 0.18f, ReverbSeconds: 1.8f))
    {
        {
            Wood with { Ring = 0.4f, Release = 0.3f, Pan = 0.15f, Volume = 0.4f },
            rest, setOut, comeHome, rest, setOut, lookUp, comeHome, rest
        },
        { Glass with { Ring = 0.8f, Pan = -0.2f, Volume = 0.14f }, rest, rest, rest, far, rest, rest, rest, far },
        { Pluck with { Pan = -0.25f, Volume = 0.24f }, hops, hops, hops, rest, hops, hops, hops, rest },
        { Pad with { Volume = 0.1f }, rest, rest, rest, "C4+G4 -*7 | A3+E4 -*7 | A3+C4 -*7 | G3+D4 -*7", rest },
        { Bass with { Ring = 0.8f, LowPass = 700, Volume = 0.22f }, steps, steps, steps, held },
        { Drum with { Volume = 0.13f }, rest, drummed, drummed, rest, drummed, drummed, drummed, rest },
        { Shaker with { Volume = 0.16f }, rest, rest, ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . x X x", rest },
    };

    public static SFXEffect Effect => new(Dawn, dawn, "Music");

    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("dawn", [Dawn], [Page.Base, Page.GameMode]));
}
