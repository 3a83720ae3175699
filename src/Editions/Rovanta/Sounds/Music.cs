using static Fairground.Engine.Instruments;

namespace Fairground.Rovanta;

/// <summary>One light tune for the whole journey: runs are short, and another one would never get far.</summary>
static class Music
{
    const int Journey = 120;

    // Four bars of eight steps each. No chord has an F or a B above the bass: whatever is heard over it agrees.
    const string rest = ".*32";
    const string strummed = ". . G3+E4 . . . g3+e4 . | . . G3+D4 . . . g3+d4 . | . . A3+E4 . . . a3+e4 . | . . C4+A4 . . . c4+a4 .";
    const string strummedOn = ". . A3+E4 . . . a3+e4 . | . . G3+E4 . . . g3+e4 . | . . A3+D4 . . . a3+d4 . | . . G3+D4 . . . g3+d4 .";
    const string rolled = "G3 c4 E4 . g3 c4 E4 . | G3 c4 D4 . g3 c4 D4 . | A3 c4 E4 . a3 c4 E4 . | A3 c4 E4 . g3 c4 D4 .";
    const string bounce = "C3 . . c3 G2 . g2 . | G2 . . g2 D3 . d3 . | A2 . . a2 E3 . e3 . | F2 . . f2 C3 . c3 .";
    const string bounceOn = "A2 . . a2 E3 . e3 . | E2 . . e2 C3 . c3 . | D3 . . d3 A2 . a2 . | G2 . . g2 D3 . d3 .";
    const string held = "C3 -*6 . | G2 -*6 . | A2 -*6 . | F2 -*6 .";
    const string leaving = "E4 . g4 A4 . g4 E4 . | D4 - . . . . . . | E4 . g4 A4 . c5 A4 . | G4 - - . . . . .";
    const string arriving = "A4 . g4 E4 . d4 E4 . | C4 - . . . . . . | D4 . e4 G4 . a4 G4 . | E4 - - . . . . .";
    const string waving = "A4 - - g4 E4 . . . | .*8 | A4 - - c5 A4 . . . | G4 . e4 . D4 . . .";
    const string humming = "E4 - - - G4 - - - | D4 - - - . . . . | E4 - - - A4 - - - | G4 - - - - - . .";
    const string beat = "X . . . X . . x | X . . . X . . . | X . . . X . . x | X . . . X . x .";
    const string clapped = ". . X . . . X .";
    const string shaken = "x . X . x . X x";

    static readonly SoundClip road = new Tune("road", beatsPerMinute: 120, swing: 0.12f, volume: 0.8f,
        space: new SoundSpace(Reverb: 0.14f, ReverbSeconds: 1.4f))
    {
        {
            ThumbPiano with { Width = 0.04f, Volume = 0.26f },
            rest, leaving, arriving, rest, waving, leaving, arriving, rest, rest, waving, leaving, arriving
        },
        {
            Wood with { Ring = 0.5f, Release = 0.35f, Pan = 0.25f, Volume = 0.4f },
            rest, rest, rest, waving, rest, rest, rest, humming, humming, rest, waving, rest
        },
        {
            Pluck with { Pan = -0.25f, Volume = 0.3f },
            strummed, strummed, strummed, strummedOn, strummedOn, strummed, strummed, rolled, rolled, strummedOn, strummed, strummed
        },
        { Pad with { Volume = 0.11f }, rest, rest, "G3+E4 -*7 | G3+D4 -*7 | A3+E4 -*7 | C4+A4 -*7" },
        {
            Bass with { Ring = 0.8f, LowPass = 700, Volume = 0.22f },
            bounce, bounce, bounce, bounceOn, bounceOn, bounce, bounce, held, bounce, bounceOn, bounce, bounce
        },
        {
            Drum with { Volume = 0.15f },
            ".*24 X . . . X . x .", beat, beat, beat, beat, beat, beat, rest, ".*16 X . . . X . . . | X . x . X x X x", beat, beat, beat
        },
        { Clap with { Volume = 0.1f }, rest, $"{clapped} | {clapped} | {clapped} | {clapped}" },
        { Shaker with { Volume = 0.2f }, $"{shaken} | {shaken} | {shaken} | {shaken}" },
    };

    public static SFXEffect Effect => new(Journey, road, "Music");

    [Template("SystemInstantiator/Music")]
    static SceneObject Tunes() => MusicLibrary.With(("road", [Journey], [Page.Base, Page.GameMode, Page.Result, Page.Shop]));
}
