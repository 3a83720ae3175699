/*
 * Defines the garden's sounds as layered tones and gathers them, with the music, into one sound
 * library. Library joins the four groups Picking, Beds, Yard and Windows; each entry pairs an id
 * from the constants with a SoundEffect, through World, Own or Loop, which choose the channel
 * name. Small helpers at the end build tones that several sounds share or that follow a pattern. A
 * new sound needs an id of its own and an entry in one of the groups, or Library won't contain it.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Grovil;

/// <summary>Wood, plucked strings and soft bells: what is heard in the garden.</summary>
static class Tones
{
    // What a plant sounds like when it is picked.
    public const int Pluck = 100, Snap = 101, Pop = 102, Rustle = 103, Knock = 104, Splash = 105, Cluck = 106, Quack = 107, Squeak = 108;

    // Beds.
    public const int Plant = 110, FirstPlant = 111, Milestone = 112, IntoCart = 113, Experience = 114;

    // The yard.
    public const int CartIn = 120, CartOut = 121, InCart = 122, SiloFall = 123, SiloBounce = 124, SiloOpen = 125;
    /// <summary>
    /// Rain hides the recipe of the same name inside this class, as Pluck and Creak hide theirs.
    /// That is why the tones are written Instruments.Pluck, Recipes.Creak and Recipes.Rain below:
    /// without the prefix the name would mean the number.
    /// </summary>
    public const int Dog = 126, Cat = 127, SunOn = 128, SunOff = 129, Rain = 130, Birds = 131;

    // Windows.
    public const int Note = 140, LevelUp = 141, Purchase = 142, Locked = 143, Creak = 144, Sparkle = 145, PieceFound = 146;
    /// <summary>
    /// Music.Garden is 160 and goes into the same library, so further ids here must not run into
    /// it.
    /// </summary>
    public const int PieceKnown = 147, MarketBell = 148, CountUp = 149;

    /// <summary>
    /// The groups are properties that build their effects whenever they are enumerated, and the
    /// spread here does so once per call. The coin differs: its clip is a static field, and its id
    /// is SoundId.Coin instead of one of the constants above.
    /// </summary>
    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(
    [
        .. Picking, .. Beds, .. Yard, .. Windows, World(SoundId.Coin, coin), Music.Effect,
    ]);

    /// <summary>It comes twice a second, for hours: a seed in a wooden bowl, and hardly any gold.</summary>
    static readonly SoundClip coin = new SoundEffect("garden coin", Loud.Step.InTune with { Rest = 0.15f })
    {
        // A short A4 comes first, and E5, a fifth higher, follows 45 milliseconds later at 0.3 of
        // the volume, so the glass only colours the wood.
        Felt with { Pitch = "A4", Ring = 0.14f, Release = 0.1f },
        Glass with { Pitch = "E5", At = 0.045f, Seconds = 0.02f, Ring = 0.26f, Release = 0.2f, Width = 0, Volume = 0.3f },
        Tap with { Volume = 0.12f },
    };

    /// <summary>
    /// Each of these is scaled to 0.6 or 0.7 of Loud.Hit, below the plain hits of the yard, such as
    /// the dog or a crate in the cart. A new picking sound should be scaled likewise to sit among
    /// them.
    /// </summary>
    static IEnumerable<SFXEffect> Picking =>
    [
        World(Pluck, new SoundEffect("pluck", Loud.Hit.Times(0.7f))
        {
            Instruments.Pluck with { Pitch = ("G3", "D4"), Ring = 0.16f, Release = 0.1f },
            Plank with { Volume = 0.5f },
            Tap,
        }),
        World(Snap, new SoundEffect("snap", Loud.Hit.Times(0.7f))
        {
            Plank with { Pitch = 620, Ring = 0.08f },
            Felt with { Pitch = "D5", Ring = 0.08f, Volume = 0.6f },
            Tap,
        }),
        World(Pop, new SoundEffect("pop", Loud.Hit.Times(0.7f)) { Drop with { Pitch = (340, 720), Bite = 0.7f }, Tap }),
        World(Rustle, new SoundEffect("rustle", Loud.Hit.Times(0.6f))
        {
            Air with { Attack = 0.02f, Seconds = 0.05f, Release = 0.12f, HighPass = 900, LowPass = (4200, 2200) },
            Felt with { Pitch = "E5", Ring = 0.08f, Release = 0.06f, Volume = 0.4f },
        }),
        World(Knock, new SoundEffect("hollow knock", Loud.Hit.Times(0.7f))
        {
            Plank with { Pitch = 390, Ring = 0.12f }, Felt with { Pitch = "G4", Ring = 0.1f }, Tap,
        }),
        World(Splash, new SoundEffect("little splash", Loud.Hit.Times(0.7f))
        {
            Drop with { Pitch = (420, 900) },
            Air with { Attack = 0.01f, Seconds = 0.04f, Release = 0.16f, HighPass = 700, LowPass = (3600, 1200), Volume = 0.5f },
            Drop with { Pitch = (620, 1250), At = 0.09f, Volume = 0.5f },
        }),
        World(Cluck, new SoundEffect("cluck", Loud.Hit.Times(0.7f)) { Short(520, 760), Short(640, 900, 0.11f) }),
        World(Quack, new SoundEffect("quack", Loud.Hit.Times(0.7f)) { Cry((430, 330), Vowel.Aah, Vowel.Eeh, 0.1f) }),
        World(Squeak, new SoundEffect("squeak", Loud.Hit.Times(0.6f))
        {
            Chirp((900, 1500)), Chirp((1000, 1400)) with { At = 0.1f, Volume = 0.6f }, Tap,
        }),
    ];

    /// <summary>
    /// Ordinary planting is a dull pat without a note. The first plant adds C5 and E5 after its
    /// thud, at 0.1 and 0.2 seconds, and a milestone rings C5, E5 and A5, so the rarer event is the
    /// more melodic one.
    /// </summary>
    static IEnumerable<SFXEffect> Beds =>
    [
        World(
            Plant,
            new SoundEffect("pat", Loud.Hit.Times(0.7f)) { Thud with { Volume = 0.6f }, Plank with { Pitch = 360, Volume = 0.6f }, Tap }),
        World(FirstPlant, new SoundEffect("first plant", Loud.Event.InTune, SoundSpace.Room)
        {
            Thud with { Volume = 0.6f },
            Tap,
            Wood with { Pitch = "C5", At = 0.1f },
            Wood with { Pitch = "E5", At = 0.2f },
        }),
        World(Milestone, new SoundEffect("milestone", Loud.Event.InTune, SoundSpace.Room) { Bells("C5", "E5", "A5") }),
        World(
            IntoCart,
            new SoundEffect("off to market", Loud.Hit.Times(0.8f)) { Instruments.Pluck with { Pitch = ("C4", "G4"), Ring = 0.18f }, Tap }),
        World(
            Experience,
            new SoundEffect("experience", Loud.Step.InTune.Times(1.4f)) { Glass with { Pitch = "G5", Ring = 0.25f, Release = 0.2f }, Tap }),
    ];

    /// <summary>
    /// The sun's two sounds mirror each other: C5, E5, G5, C6 going up, and G5, E5, C5 coming down.
    /// For the loops, the length stands in two places that must agree: rain has 8 in loopSeconds
    /// and in its recipe, birds have 16 there and in Brook. The last song begins at 13.6 and its
    /// fourth note at 13.99, still inside the loop.
    /// </summary>
    static IEnumerable<SFXEffect> Yard =>
    [
        World(CartIn, new SoundEffect("cart comes", Loud.Event, SoundSpace.Room) { Recipes.Creak(0.5f, 260), Rumble }),
        World(CartOut, new SoundEffect("cart leaves", Loud.Event, SoundSpace.Room) { Rumble, Recipes.Creak(0.7f, 300) }),
        World(InCart, new SoundEffect("in the cart", Loud.Hit) { Plank with { Ring = 0.1f }, Thud with { Volume = 0.5f }, Tap }),
        World(SiloFall, new SoundEffect("silo falls", Loud.Event)
        {
            Air with { Attack = 0.3f, Seconds = 0.2f, Release = 0.1f, HighPass = (1500, 300), LowPass = (4000, 900) },
        }),
        World(SiloBounce, new SoundEffect("silo lands", Loud.Event)
        {
            Drum, Plank with { Pitch = 240, Ring = 0.2f }, Tick, Plank with { At = 0.22f, Volume = 0.5f },
        }),
        World(
            SiloOpen,
            new SoundEffect("silo opens", Loud.Event.InTune, SoundSpace.Hall) { Recipes.Creak(0.3f, 380), Bells("C5", "G5", "C6") }),
        World(Dog, new SoundEffect("dog", Loud.Hit) { Cry((300, 200), Vowel.Aah, Vowel.Ooh, 0.07f) }),
        World(Cat, new SoundEffect("cat", Loud.Hit) { Cry((520, 700), Vowel.Eeh, Vowel.Aah, 0.24f) }),
        World(SunOn, new SoundEffect("sun", Loud.Event.InTune, SoundSpace.Hall) { Bells("C5", "E5", "G5", "C6") }),
        World(SunOff, new SoundEffect("sunset", Loud.Event.InTune, SoundSpace.Hall) { Bells("G5", "E5", "C5") }),
        Loop(Rain, new SoundEffect("rain", Loud.Weather, loopSeconds: 8) { Recipes.Rain(8) }),
        Loop(Birds, new SoundEffect("birds", Loud.Weather, loopSeconds: 16)
        {
            Brook, Song(1.5f, 2400), Song(5.2f, 3000), Song(6.1f, 2800), Song(11.3f, 2200), Song(13.6f, 3100),
        }),
    ];

    /// <summary>
    /// These go out under "UI" instead of "SFX". LevelUp, Purchase and CountUp take their clips
    /// from CommonSounds, so a change to those clips belongs there and not here.
    /// </summary>
    static IEnumerable<SFXEffect> Windows =>
    [
        Own(Note, new SoundEffect("note", Loud.Touch.InTune) { Wood with { Pitch = "E5" }, Wood with { Pitch = "A5", At = 0.08f } }),
        Own(LevelUp, CommonSounds.LevelUp),
        Own(Purchase, CommonSounds.Buy),
        Own(Locked, new SoundEffect("locked", Loud.Touch) { Thud, Plank with { Pitch = 330, Volume = 0.6f }, Tap }),
        Own(Creak, new SoundEffect("box creaks", Loud.Hit, SoundSpace.Room) { Recipes.Creak(0.35f, 420) }),
        Own(Sparkle, new SoundEffect("sparkle", Loud.Event.InTune, SoundSpace.Hall) { Bells("G5", "C6", "E6", "G6") }),
        Own(PieceFound, new SoundEffect("new piece", Loud.Event.InTune, SoundSpace.Room) { Bells("C5", "G5") }),
        Own(PieceKnown, new SoundEffect("known piece", Loud.Hit.InTune)
        {
            Felt with { Pitch = "E5" },
            Felt with { Pitch = "E5", At = 0.12f, Volume = 0.7f },
        }),
        Own(MarketBell, new SoundEffect("market bell", Loud.Event.InTune, SoundSpace.Hall)
        {
            Glass with { Pitch = "A5" }, Glass with { Pitch = "A5", At = 0.3f }, Tap,
        }),
        Own(CountUp, CommonSounds.Count),
    ];

    static SFXEffect World(int id, SoundClip clip) => new(id, clip, "SFX");

    static SFXEffect Own(int id, SoundClip clip) => new(id, clip, "UI");

    /// <summary>
    /// Builds the same effect as World; what makes the sound a loop is the loopSeconds given to its
    /// clip, so a clip without it won't repeat merely by being passed here.
    /// </summary>
    static SFXEffect Loop(int id, SoundClip clip) => new(id, clip, "SFX");

    /// <summary>
    /// Spreads the notes in time and between two sides by their place in the list: "C5", "E5", "A5"
    /// begin at 0, 0.09 and 0.18 seconds with a pan of -0.2, 0.2 and -0.2. The order of the
    /// arguments is therefore the order in which they are heard.
    /// </summary>
    static IEnumerable<Tone> Bells(params string[] notes) =>
        notes.Select(static (note, place) => Glass with { Pitch = note, At = place * 0.09f, Ring = 0.6f, Pan = place % 2 * 0.4f - 0.2f });

    /// <summary>
    /// The pitch goes up and returns to where it began. The cluck uses two of them, 520 to 760 and
    /// then, 0.11 seconds later, the higher 640 to 900.
    /// </summary>
    static Tone Short(float from, float to, float at = 0) => Drop with { Pitch = (from, to, from), Bite = 1.4f, At = at };

    /// <summary>Small, and with breath in it.</summary>
    static Tone Chirp(Sweep pitch) => Drop with
    {
        Shape = Waveform.Triangle,
        Pitch = pitch,
        Seconds = 0.05f,
        Vibrato = 0.4f,
        Bite = 1.1f,
        Overtone = 1.5f,
    };

    /// <summary>
    /// Both cart sounds share this, so a change is heard on arrival and on departure.
    /// </summary>
    static Tone Rumble => Air with { Attack = 0.15f, Seconds = 0.4f, Release = 0.3f, HighPass = 180, LowPass = (500, 900), Volume = 0.6f };

    /// <summary>
    /// Its 16 seconds are the loop length of the birds; change the two together.
    /// </summary>
    static Tone Brook => Air with { Attack = 4, Seconds = 16, Release = 4, HighPass = 500, LowPass = 1400, Volume = 0.25f };

    /// <summary>
    /// One bird's call of four quick notes, starting at the given second of the loop. Pitch also
    /// places the bird: above 2700 it sits at pan 0.5, otherwise at -0.5, so 3000 and 2400 are
    /// heard from opposite sides.
    /// </summary>
    static IEnumerable<Tone> Song(float at, float pitch)
    {
        // Even notes sweep up by a quarter and odd ones down by 15 percent: from 2400 to 3000,
        // then from 2400 to 2040. They start 0.13 seconds apart, so a call at 1.5 has its last
        // note at 1.89.
        for (var i = 0; i < 4; i++)
            yield return Drop with
            {
                At = at + i * 0.13f,
                Pitch = (pitch, pitch * (i % 2 == 0 ? 1.25f : 0.85f)),
                Volume = 0.16f,
                Pan = pitch > 2700 ? 0.5f : -0.5f,
            };
    }
}
