using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Noxhall;

/// <summary>The sounds of a night on the farm: iron, cloth and old wood. What rises is good news, what falls is loss.</summary>
static class Tones
{
    public const int
        Grass = 100, Leaves = 101, Boards = 102, Torch = 103,
        Cough = 110, Hum = 111, Start = 112, Ping = 113, Bang = 114, Switch = 115, Gate = 116, Crack = 117, DoorOpens = 118,
        Whoosh = 120, Blow = 121, Sack = 122, Crows = 123, CageCloses = 124, CageOpens = 125, Pump = 126, Plunge = 127, Growl = 128,
        Heart = 130, Owl = 131, Bell = 132, Dawn = 133, Night = 134;

    static readonly Loud rare = Loud.Hit.Times(0.5f);

    static readonly SoundClip grass = new SoundEffect("grass", Loud.Step)
    {
        Air with { Attack = 0.02f, Seconds = 0.03f, Release = 0.07f, HighPass = 700, LowPass = 3000, Width = 0.1f },
        Thud with { Volume = 0.35f }, Plank with { Pitch = 240, Volume = 0.2f },
    };

    /// <summary>Corn that somebody pushes aside.</summary>
    static readonly SoundClip leaves = new SoundEffect("leaves", Loud.Step.Times(1.3f))
    {
        (Tick with { HighPass = 1500, LowPass = 5000, Ring = 0.05f, Release = 0.04f, Volume = 0.6f }).Scatter(16, 0.22f, semitones: 7),
        Air with { Attack = 0.06f, Seconds = 0.08f, Release = 0.14f, HighPass = (900, 1800), LowPass = (2600, 4600), Volume = 0.7f },
    };

    static readonly SoundClip boards = new SoundEffect("boards", Loud.Step)
    {
        Plank with { Pitch = 310 }, Thud with { Volume = 0.5f },
        Tick with { HighPass = 800, LowPass = 3000, Volume = 0.3f },
    };

    static readonly SoundClip torch = new SoundEffect("torch", Loud.Touch.Times(0.7f))
    {
        Tap, Plank with { Pitch = 1300, Ring = 0.03f },
        Tick with { At = 0.05f, HighPass = 1800, LowPass = 5000 },
    };

    /// <summary>Twice it nearly runs.</summary>
    static readonly SoundClip cough = new SoundEffect("cough", rare, SoundSpace.Room) { Chug(0, 5), Chug(0.62f, 4) };

    static readonly SoundClip hum = new SoundEffect("hum", Loud.Machine, loopSeconds: 4) { Motor(72) };

    static readonly SoundClip start = new SoundEffect("start", Loud.Event, SoundSpace.Hall)
    {
        Chug(0, 8),
        new Tone
        {
            Shape = Waveform.Saw, Pitch = (40, 160), Attack = 0.3f, Seconds = 0.7f, Release = 0.4f, LowPass = (500, 2200), HighPass = 90,
            Bite = 1, Overtone = 0.5f, Volume = 0.6f,
        },
        Glass with { Pitch = "C5", At = 0.75f, Volume = 0.5f }, Glass with { Pitch = "G5", At = 0.85f, Volume = 0.5f },
    };

    static readonly SoundClip ping = new SoundEffect("ping", Loud.Hit.InTune, SoundSpace.Room)
    {
        Glass with { Pitch = "A5", Ring = 0.5f, Release = 0.4f },
        Tap,
        Glass with { Pitch = "E6", At = 0.06f, Ring = 0.6f, Release = 0.5f, Volume = 0.6f },
    };

    static readonly SoundClip bang = new SoundEffect("bang", Loud.Event, SoundSpace.Hall)
    {
        Shot(2.5f), (Tick with { At = 0.1f, HighPass = 1600, LowPass = 6000, Volume = 0.5f }).Scatter(20, 0.5f, semitones: 9, fading: true),
    };

    /// <summary>A thud, and all lamps hum.</summary>
    static readonly SoundClip mains = new SoundEffect("switch", Loud.Event, SoundSpace.Hall)
    {
        Thud, Plank with { Pitch = 190 }, Tick with { HighPass = 900, LowPass = 4000 },
        new Tone
        {
            Shape = Waveform.Saw, Pitch = 100, At = 0.15f, Attack = 0.25f, Seconds = 0.9f, Release = 0.6f, HighPass = 180, LowPass = 1400,
            Bite = 1, Volume = 0.3f,
        },
    };

    static readonly SoundClip gate = new SoundEffect("gate", Loud.Hit, SoundSpace.Hall)
    {
        Creak(1.1f, 210), Thud with { At = 1.2f }, Plank with { Pitch = 170, At = 1.2f },
    };

    static readonly SoundClip crack = new SoundEffect("crack", Loud.Hit, SoundSpace.Room)
    {
        Thud, Plank with { Pitch = (380, 240) }, Tick with { HighPass = 900, LowPass = 4500 },
        (Plank with { Pitch = 620, At = 0.04f, Volume = 0.4f }).Scatter(7, 0.2f, semitones: 8, fading: true),
    };

    static readonly SoundClip doorOpens = new SoundEffect("door_opens", Loud.Touch, SoundSpace.Room)
    {
        Tick with { HighPass = 1200, LowPass = 4000, Volume = 0.5f },
        Creak(0.5f, 290),
        new Tone
        {
            Shape = Waveform.Triangle,
            Pitch = (560, 740, 640),
            At = 0.12f,
            Attack = 0.08f,
            Seconds = 0.2f,
            Release = 0.12f,
            Bite = 1.2f,
            Overtone = 1.51f,
            Volume = 0.15f,
        },
    };

    static readonly SoundClip whoosh = new SoundEffect("whoosh", Loud.Hit)
    {
        Air with
        {
            Attack = 0.12f, Seconds = 0.04f, Release = 0.14f, HighPass = (400, 1600, 500), LowPass = (1200, 3800, 1300), Width = 0.4f,
        },
    };

    static readonly SoundClip blow = new SoundEffect("blow", Loud.Hit, SoundSpace.Room)
    {
        Thud, Plank with { Pitch = (330, 210) },
        Tick with { HighPass = 600, LowPass = 2600, Volume = 0.6f },
    };

    /// <summary>Cloth, and a string that is pulled tight.</summary>
    static readonly SoundClip sack = new SoundEffect("sack", Loud.Hit)
    {
        Air with { Attack = 0.08f, Seconds = 0.1f, Release = 0.1f, HighPass = 500, LowPass = (2600, 1200) },
        Air with { At = 0.24f, Attack = 0.05f, Seconds = 0.05f, Release = 0.08f, HighPass = 900, LowPass = 3400, Volume = 0.7f },
        Thud with { At = 0.4f },
        Plank with { Pitch = 260, At = 0.4f, Volume = 0.5f },
    };

    static readonly SoundClip crows = new SoundEffect("crows", Loud.Hit, SoundSpace.Hall)
    {
        Caw(0, 560), Caw(0.34f, 500), Caw(0.8f, 610), Caw(1.02f, 540),
    };

    static readonly SoundClip cageCloses = new SoundEffect("cage_close", Loud.Event, SoundSpace.Hall)
    {
        Creak(0.3f, 520), Thud with { At = 0.34f }, Plank with { Pitch = 260, At = 0.34f },
        Glass with { Pitch = 510, Overtone = 2.76f, At = 0.34f, Ring = 0.7f, Release = 0.5f },
        Tick with { At = 0.46f, HighPass = 1400, LowPass = 5000 },
    };

    static readonly SoundClip cageOpens = new SoundEffect("cage_open", Loud.Event, SoundSpace.Hall)
    {
        Tick with { HighPass = 1400, LowPass = 5000 }, Plank with { Pitch = 420 }, Creak(0.5f, 480),
        Glass with { Pitch = "E5", At = 0.5f, Volume = 0.5f },
        Glass with { Pitch = "A5", At = 0.6f, Volume = 0.5f },
    };

    static readonly SoundClip pump = new SoundEffect("pump", Loud.Step.Times(1.4f))
    {
        Drop with { Pitch = (240, 420) },
        Air with { Attack = 0.08f, Seconds = 0.04f, Release = 0.1f, HighPass = 400, LowPass = (900, 2200), Volume = 0.6f },
    };

    static readonly SoundClip plunge = new SoundEffect("plunge", Loud.Event, SoundSpace.Room)
    {
        Air with { Attack = 0.01f, Seconds = 0.08f, Ring = 0.6f, Release = 0.4f, HighPass = 300, LowPass = (3200, 700) },
        (Drop with { Pitch = (400, 900), At = 0.1f, Volume = 0.5f }).Scatter(14, 0.7f, semitones: 9, fading: true),
    };

    /// <summary>The hunter has found somebody.</summary>
    static readonly SoundClip growl = new SoundEffect("growl", Loud.Hit, SoundSpace.Room)
    {
        Cry((190, 240, 150), Vowel.Ooh, Vowel.Aah, 0.4f),
    };

    /// <summary>Both strokes.</summary>
    static readonly SoundClip heart = new SoundEffect("heart", Loud.Touch.InTune)
    {
        Thud with { Volume = 0.7f },
        Felt with { Pitch = (480, 400), Ring = 0.1f, Release = 0.08f, Volume = 0.6f },
        Thud with { At = 0.16f, Pitch = (140, 80), Volume = 0.5f },
        Felt with { At = 0.16f, Pitch = (430, 370), Ring = 0.1f, Release = 0.08f, Volume = 0.4f },
    };

    static readonly SoundClip owl = new SoundEffect("owl", Loud.Touch.InTune, SoundSpace.Hall)
    {
        Hoot(0, 0.16f), Hoot(0.42f, 0.1f), Hoot(0.62f, 0.5f),
    };

    /// <summary>For a life that has ended.</summary>
    static readonly SoundClip bell = new SoundEffect("bell", Loud.Victory.InTune, SoundSpace.Hall)
    {
        Glass with { Pitch = "C4", Overtone = 2.4f, Bite = 1.6f, Ring = 3, Release = 2 },
        Glass with { Pitch = "E4", Overtone = 2, Ring = 2, Release = 1.5f, Volume = 0.3f },
        Tap,
    };

    /// <summary>For whoever got away: the sun rises.</summary>
    static readonly SoundClip dawn = new SoundEffect("dawn", Loud.Victory.InTune, SoundSpace.Hall)
    {
        Horn with { Pitch = "C4", Attack = 0.3f, Seconds = 1.6f, Release = 1 },
        Horn with { Pitch = "G4", At = 0.2f, Attack = 0.3f, Seconds = 1.4f, Release = 1, Volume = 0.8f },
        Horn with { Pitch = "E5", At = 0.4f, Attack = 0.3f, Seconds = 1.2f, Release = 1, Volume = 0.7f },
        Glass with { Pitch = "C6", At = 0.9f, Volume = 0.5f },
        Glass with { Pitch = "G6", At = 1.05f, Volume = 0.3f },
    };

    static readonly SoundClip night = new SoundEffect("night", Loud.Weather, loopSeconds: 16)
    {
        Wind(16, new Gust(1, 7, 260), new Gust(9.5f, 8, 320)),
        Crickets(),
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(
    [
        .. From(
            "World", (Grass, grass), (Leaves, leaves), (Boards, boards), (Cough, cough), (Hum, hum), (Start, start), (Bang, bang),
            (Switch, mains), (Gate, gate), (Crack, crack), (DoorOpens, doorOpens), (Whoosh, whoosh), (Blow, blow), (Sack, sack),
            (Crows, crows), (CageCloses, cageCloses), (CageOpens, cageOpens), (Pump, pump), (Plunge, plunge), (Growl, growl),
            (Torch, torch), (Ping, ping)),
        .. From("World", Cries.All),
        .. From("SFX", (Heart, heart), (Owl, owl), (Bell, bell), (Dawn, dawn), (Night, night)),
        .. From("Music", Music.Tunes),
    ]);

    static IEnumerable<SFXEffect> From(string mixer, params IEnumerable<(int Id, SoundClip Clip)> sounds) =>
        sounds.Select(sound => new SFXEffect(sound.Id, sound.Clip, mixer));

    static IEnumerable<Tone> Chug(float at, int count)
    {
        for (var i = 0; i < count; i++)
        {
            yield return Drum with { Pitch = (150, 80), At = at + i * 0.11f, Ring = 0.08f, Release = 0.06f, Volume = 1 - 0.08f * i };
            yield return Air with
            {
                At = at + i * 0.11f,
                Attack = 0.01f,
                Seconds = 0.02f,
                Release = 0.05f,
                HighPass = 350,
                LowPass = 1500,
                Width = 0.2f,
                Volume = 0.8f,
            };
        }
    }

    static IEnumerable<Tone> Caw(float at, float pitch) => Cry((pitch, pitch * 1.1f, pitch * 0.7f), Vowel.Aah, Vowel.Ooh, 0.12f)
        .Select(tone => tone with { At = tone.At + at, Vibrato = 1.5f });

    static Tone Hoot(float at, float seconds) =>
        new() { Pitch = (370, 400, 350), At = at, Attack = 0.05f, Seconds = seconds, Release = 0.14f, Bite = 0.3f, Vibrato = 0.15f };

    static IEnumerable<Tone> Crickets() => new Tone
    {
        Shape = Waveform.Triangle,
        Pitch = 3100,
        Attack = 0.01f,
        Seconds = 0.03f,
        Release = 0.02f,
        Volume = 0.25f,
    }.Scatter(90, 15, semitones: 1);
}
