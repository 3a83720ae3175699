/*
 * Composes the sounds of the duel and gathers those of the whole game into one library. Each sound
 * has a number, which others such as DuelSounds and Footsteps play it by, and a clip built from
 * layered tones. Library joins the two and names a mixer for each, then adds what RifleSounds,
 * ArmSounds and Music have to offer. A new sound needs all three: a number, a clip and a row in
 * Library.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Tarnvey;

/// <summary>The sounds of a duel in a canyon: wood, brass and cloth, and much air between them.</summary>
static class Tones
{
    /// <summary>
    /// The number Air hides the instrument of the same name within this class, which is why the
    /// clips must write Instruments.Air. Numbers must also differ from those of RifleSounds,
    /// ArmSounds and Music, with which they share the library.
    /// </summary>
    public const int
        Sand = 420, Planks = 421, Whip = 422, OwnHit = 423, Knock = 424, HeadBell = 425, GlassUp = 430, Breath = 431, Rope = 432,
        Flapping = 433, Thump = 434, Clock = 435, Squeak = 436, Blast = 437, Air = 438, OwnShotHits = 439;

    /// <summary>So far away the walls of the canyon are.</summary>
    static readonly SoundSpace canyon = new(Reverb: 0.2f, ReverbSeconds: 1.5f, Echo: 0.25f, EchoSeconds: 0.34f);

    /// <summary>
    /// Footsteps plays this up to a height of 0.2, that height included, and the planks above it.
    /// </summary>
    static readonly SoundClip sand = new SoundEffect("sand", Loud.Step.Times(1.8f))
    {
        (Tick with { HighPass = 1100, LowPass = 3800, Ring = 0.05f, Release = 0.04f, Volume = 0.7f })
            .Scatter(12, 0.1f, semitones: 6, fading: true),
        Instruments.Air with
        {
            Attack = 0.02f, Seconds = 0.03f, Release = 0.07f, HighPass = 600, LowPass = 2400, Width = 0.1f, Volume = 0.7f,
        },
        Thud with { Volume = 0.3f },
    };

    static readonly SoundClip planks = new SoundEffect("planks", Loud.Step.Times(1.5f))
    {
        Plank with { Pitch = 290 },
        Thud with { Volume = 0.5f },
        Tick with { HighPass = 800, LowPass = 3000, Volume = 0.3f },
    };

    /// <summary>A bullet that has missed the ear by a hand.</summary>
    static readonly SoundClip whip = new SoundEffect("whip", Loud.Hit.Times(0.9f))
    {
        Tick with { HighPass = 1500, LowPass = 5000, Volume = 0.8f },
        Instruments.Air with
        {
            Attack = 0.006f, Seconds = 0.03f, Release = 0.16f, HighPass = (2600, 700), LowPass = (5200, 1500), Resonance = 3, Width = 0.6f,
        },
    };

    /// <summary>A dull drum: the player himself.</summary>
    static readonly SoundClip ownHit = new SoundEffect("own_hit", Loud.Event, SoundSpace.Room)
    {
        Thud with { Pitch = (150, 70), Ring = 0.25f, Release = 0.18f, Volume = 0.5f },
        Plank with { Pitch = (620, 380), Ring = 0.2f, Release = 0.14f },
        Plank with { Pitch = (930, 560), Ring = 0.1f, Release = 0.08f, Volume = 0.5f },
        Instruments.Air with
        {
            Attack = 0.004f,
            Seconds = 0.03f,
            Ring = 0.25f,
            Release = 0.2f,
            HighPass = 500,
            LowPass = (2600, 700),
            Width = 0.3f,
            Volume = 0.7f,
        },
    };

    /// <summary>
    /// Goes into the library twice, as Knock for the world and as OwnShotHits for the player's own
    /// ears, so a change here is heard in both. The head bell repeats its plank and thud and should
    /// be kept in step.
    /// </summary>
    static readonly SoundClip knock = new SoundEffect("knock", Loud.Hit, SoundSpace.Room)
    {
        Plank with { Pitch = 420, Ring = 0.1f },
        Thud with { Volume = 0.5f },
        Tick with { HighPass = 900, LowPass = 4000, Volume = 0.7f },
    };

    /// <summary>The same, and a bell: who hears it has won a duel.</summary>
    static readonly SoundClip headBell = new SoundEffect("head_bell", Loud.Event.InTune, SoundSpace.Hall)
    {
        Plank with { Pitch = 420, Ring = 0.1f },
        Thud with { Volume = 0.5f },
        Glass with { Pitch = "E6", At = 0.02f, Ring = 1 },
        Glass with { Pitch = "A5", At = 0.02f, Ring = 0.7f, Volume = 0.5f },
    };

    /// <summary>Cloth strokes over brass.</summary>
    static readonly SoundClip glassUp = new SoundEffect("glass_up", Loud.Touch.Times(0.7f))
    {
        Instruments.Air with
        {
            Attack = 0.05f, Seconds = 0.05f, Release = 0.08f, HighPass = (900, 1600), LowPass = (2600, 3800), Width = 0.2f, Volume = 0.8f,
        },
        Glass with { Pitch = 1240, Overtone = 2.76f, At = 0.1f, Seconds = 0.01f, Ring = 0.08f, Release = 0.07f, Volume = 0.35f },
        Tap with { At = 0.1f },
    };

    /// <summary>In, held, and out.</summary>
    static readonly SoundClip breath = new SoundEffect("breath", Loud.Step.Times(0.8f) with { Rest = 1 })
    {
        // The filters rise while he breathes in and fall while he breathes out. The first part
        // takes 0.35 + 0.4 + 0.2 = 0.95 seconds, so it is over just before the second begins at 1.
        // The whole ends at about 2 seconds, well within the 4.5 that DuelSounds leaves from one
        // breath to the next.
        Instruments.Air with
        {
            Attack = 0.35f, Seconds = 0.4f, Release = 0.2f, HighPass = (500, 900), LowPass = (1300, 2300), Width = 0.1f, Volume = 0.7f,
        },
        Instruments.Air with
        {
            At = 1, Attack = 0.12f, Seconds = 0.3f, Release = 0.6f, HighPass = (700, 350), LowPass = (1900, 800), Width = 0.1f,
        },
    };

    /// <summary>It runs through a ring of iron.</summary>
    static readonly SoundClip rope = new SoundEffect("rope", Loud.Hit, SoundSpace.Room)
    {
        Creak(0.4f, 380),
        (Tick with { At = 0.3f, HighPass = 900, LowPass = 3400, Volume = 0.5f }).Scatter(26, 0.6f, semitones: 3),
    };

    /// <summary>
    /// When, and how loud. The gaps vary between 0.14 and 0.24 seconds and strong strokes alternate
    /// with weak ones, so that it sounds like cloth and not like a machine.
    /// </summary>
    static readonly SoundClip flapping = new SoundEffect("flapping", Loud.Event.Times(0.8f), SoundSpace.Hall)
    {
        Flap(0, 1),
        Flap(0.22f, 0.7f),
        Flap(0.38f, 0.9f),
        Flap(0.6f, 0.6f),
        Flap(0.74f, 0.8f),
        Flap(0.98f, 0.5f),
        Instruments.Air with
        {
            Attack = 0.5f, Seconds = 0.7f, Release = 0.5f, HighPass = (250, 500), LowPass = (900, 1900, 700), Volume = 0.6f,
        },
    };

    /// <summary>Half a hundredweight of cloth comes down in the dust.</summary>
    static readonly SoundClip thump = new SoundEffect("thump", Loud.Event, canyon)
    {
        Drum with { Pitch = (120, 50), Ring = 0.3f },
        Plank with { Pitch = 210, Ring = 0.14f, Volume = 0.8f },
        Instruments.Air with
        {
            Attack = 0.01f, Seconds = 0.1f, Ring = 0.6f, Release = 0.5f, HighPass = 300, LowPass = (2600, 500), Volume = 0.8f,
        },
    };

    /// <summary>
    /// Tick and tock in one clip: the plank follows the wood after half a second. DuelSounds plays
    /// it once for each timer message with more than 0 and at most 3 left before the start.
    /// </summary>
    static readonly SoundClip clock = new SoundEffect("clock", Loud.Hit.InTune, SoundSpace.Room)
    {
        Wood with { Pitch = "A5", Ring = 0.12f, Release = 0.1f },
        Tick with { HighPass = 1400, LowPass = 4800, Volume = 0.6f },
        Plank with { Pitch = 520, At = 0.5f, Volume = 0.35f },
    };

    /// <summary>The weathercock turns, and nobody has ever oiled it.</summary>
    static readonly SoundClip squeak = new SoundEffect("squeak", Loud.Touch, SoundSpace.Hall)
    {
        Rust(0, (720, 980, 840)),
        Rust(0.42f, (900, 700)),
    };

    /// <summary>
    /// The splinters begin at 0.45, when the first force of the shot is over.
    /// </summary>
    static readonly SoundClip blast = new SoundEffect("powder", Loud.Event, canyon)
    {
        Shot(4),
        (Plank with { Pitch = 460, At = 0.45f, Volume = 0.35f }).Scatter(12, 0.8f, semitones: 8, fading: true),
    };

    /// <summary>There is no music in a match: this is all that one hears between the shots.</summary>
    static readonly SoundClip air = new SoundEffect("canyon", Loud.Weather.Times(3), loopSeconds: 16)
    {
        Wind(16, new Gust(0, 5, 520), new Gust(4, 6, 760), new Gust(8.5f, 4, 610), new Gust(11.5f, 7, 690)),
        Crickets(),
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library()
    {
        // Here every number above meets its clip; one left out would have nothing to play. OwnHit
        // goes to Speech and not to SFX, since DuelSounds makes the SFX group step back in the
        // same moment as it plays it.
        var tree = SoundLibrary.With(
        [
            .. RifleSounds.All,
            .. ArmSounds.All,
            .. From("World", (Sand, sand), (Planks, planks), (Knock, knock), (Squeak, squeak), (Blast, blast)),
            .. From(
                "SFX", (Whip, whip), (OwnShotHits, knock), (HeadBell, headBell), (GlassUp, glassUp), (Breath, breath), (Clock, clock),
                (Rope, rope), (Flapping, flapping), (Thump, thump), (Air, air)),
            .. From("Speech", (OwnHit, ownHit)),
            .. Music.Tunes,
        ]);
        // The rifles and Pop name mixers of their own, so their sources have to be added to the
        // library as well. This throws if the tree has no Sounds.
        tree.Get<Sounds>()!.Sources.AddRange(RifleSounds.Sources);
        return tree;
    }

    /// <summary>
    /// Spares the rows of one mixer from repeating its name.
    /// </summary>
    static IEnumerable<SFXEffect> From(string mixer, params IEnumerable<(int Id, SoundClip Clip)> sounds) =>
        sounds.Select(sound => new SFXEffect(sound.Id, sound.Clip, mixer));

    /// <summary>
    /// The thud is half as loud as the air: a flap of 0.9 has a thud of 0.45. Both begin at the
    /// same time, so that they are heard as one stroke.
    /// </summary>
    static IEnumerable<Tone> Flap(float at, float volume) =>
    [
        Instruments.Air with
        {
            At = at, Attack = 0.015f, Seconds = 0.03f, Release = 0.12f, HighPass = 350, LowPass = (2400, 700), Width = 0.5f,
            Volume = volume,
        },
        Thud with { At = at, Volume = 0.5f * volume },
    ];

    /// <summary>
    /// The pitch runs through the values in turn: 720, 980, 840 goes up and comes down again. One
    /// creak lasts 0.06 + 0.2 + 0.12 = 0.38 seconds, so the second, at 0.42, starts after a very
    /// short silence.
    /// </summary>
    static Tone Rust(float at, Sweep pitch) =>
        new()
        {
            Shape = Waveform.Triangle,
            Pitch = pitch,
            At = at,
            Attack = 0.06f,
            Seconds = 0.2f,
            Release = 0.12f,
            Bite = 1.2f,
            Overtone = 1.51f,
            Vibrato = 0.6f,
            LowPass = 3600,
        };

    /// <summary>
    /// One chirp of 0.06 seconds, strewn 110 times over 15 of the 16 seconds of the loop, so that
    /// none is cut off where it starts again.
    /// </summary>
    static IEnumerable<Tone> Crickets() =>
        new Tone { Shape = Waveform.Triangle, Pitch = 3300, Attack = 0.01f, Seconds = 0.03f, Release = 0.02f, Volume = 0.2f }
            .Scatter(110, 15, semitones: 1);
}
