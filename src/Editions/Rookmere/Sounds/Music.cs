using static Fairground.Engine.Instruments;

namespace Fairground.Rookmere;

/// <summary>A light tune for the menu. In the streets there are only drums, and only while a rival is near: silence means safety.</summary>
static class Music
{
    const int Stroll = 290, Drums = 291;

    // Four bars of eight steps each. No chord has an F or a B above the bass: whatever is heard over it agrees.
    const string rest = ".*32";
    const string walk = "C3 . c3 . G2 . . g2 | A2 . a2 . E3 . . e3 | F2 . f2 . C3 . . c3 | G2 . g2 . D3 . . d3";
    const string walkOn = "A2 . a2 . E3 . . e3 | F2 . f2 . C3 . . c3 | D3 . d3 . A2 . . a2 | G2 . g2 . G2 . a2 .";
    const string chords = ". . G3+E4 . . . g3+e4 . | . . A3+E4 . . . a3+e4 . | . . A3+C4 . . . a3+c4 . | . . G3+D4 . . . g3+d4 .";
    const string chordsOn = ". . A3+E4 . . . a3+e4 . | . . A3+C4 . . . a3+c4 . | . . A3+D4 . . . a3+d4 . | . . G3+D4 . . . g3+d4 .";
    const string whistle = "E4 - g4 . A4 - . . | G4 . e4 . D4 - - . | C4 - e4 . G4 - . . | A4 . g4 . D4 - - .";
    const string whistleOn = "A4 - c5 . A4 . g4 . | E4 - - . . . . . | D4 . e4 . G4 - a4 . | G4 - - - . . . .";
    const string claps = ". . X . . . X . | . . X . . . X . | . . X . . . X . | . . X . . x X .";
    const string shaken = "x . X . x . X x | x . X . x . X x | x . X . x . X x | x . X . x . X x";
    const string heavy = "X . . x . . X . | X . . x . . X . | X . . x . . X . | X . . x X . X x";
    const string light = ". . . . X . . . | . . x . X . . . | . . . . X . . . | . . x . X . x x";

    static readonly SoundClip stroll = new Tune("city", beatsPerMinute: 104, swing: 0.14f, volume: 0.8f,
        space: new SoundSpace(Reverb: 0.12f, ReverbSeconds: 1.2f))
    {
        {
            ThumbPiano with { Width = 0.04f, Volume = 0.25f },
            whistle, whistle, whistleOn, rest, rest, whistle, whistleOn, rest, whistle, whistle, whistleOn, rest
        },
        {
            Wood with { Ring = 0.5f, Release = 0.35f, Pan = 0.25f, Volume = 0.36f },
            rest, rest, rest, rest, rest, whistleOn, rest, rest, whistle, rest, rest, rest
        },
        {
            Pluck with { Pan = -0.25f, Volume = 0.28f },
            chords, chords, chordsOn, chords, chordsOn, chords, chordsOn, chords, chords, chords, chordsOn, chords
        },
        {
            Bass with { Ring = 0.8f, LowPass = 700, Volume = 0.26f },
            walk, walk, walk, walkOn, walk, walkOn, walk, walkOn, walk, walk, walkOn, walk
        },
        { Clap with { Volume = 0.12f }, claps, claps, claps, claps, claps, claps, rest, claps, claps, claps, claps, claps },
        { Shaker with { Volume = 0.16f }, rest, rest, shaken, shaken, shaken, shaken, rest, shaken, shaken, shaken, shaken, rest },
    };

    static readonly SoundClip drums = new Tune("rival", beatsPerMinute: 112, volume: 0.75f,
        space: new SoundSpace(Reverb: 0.1f, ReverbSeconds: 0.9f))
    {
        { Drum with { Volume = 0.26f }, heavy, heavy, heavy, heavy },
        { Plank with { Pitch = 520, Ring = 0.12f, Volume = 0.34f }, heavy, heavy, heavy, heavy },
        { Plank with { Pitch = 780, Ring = 0.1f, Pan = 0.3f, Volume = 0.28f }, light, light, light, light },
        { Clap with { Volume = 0.2f }, rest, claps, claps, claps },
        { Shaker with { Volume = 0.16f }, rest, rest, shaken, shaken },
        {
            Bass with { Ring = 0.6f, LowPass = 600, Volume = 0.2f },
            rest, rest, "C3 . . c3 . . . . | C3 . . c3 . . . . | A2 . . a2 . . . . | G2 . . g2 . . . .",
            "C3 . . c3 . . . . | C3 . . c3 . . . . | A2 . . a2 . . . . | G2 . . g2 . . . ."
        },
    };

    public static IEnumerable<SFXEffect> Tunes => [new(Stroll, stroll, "Music"), new(Drums, drums, "Music")];

    [Template("SystemInstantiator/Music")]
    static SceneObject Library()
    {
        var library = MusicLibrary.With(
            ("menu", [Stroll], [Page.Base, Page.Main, Page.Result, Page.Garage, Page.GlobalMap]), ("battle", [Drums], [Page.Battle]));
        library.Child("battle")!.Add(new NearRival());
        return library;
    }
}
