/*
 * Builds the sounds of the match from short layered tones and registers them under fixed ids.
 * Other classes, such as CitySounds and CarSounds, know the ids alone; the clips are private and
 * meet their ids in All. Library passes All to the sound library and adds a source for steps. Each
 * effect also names where it is mixed: InWorld and ForPlayer set that for whole lists, Step and
 * the music bring their own. A new sound therefore needs an id, a clip and a pair in All.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Rookmere;

/// <summary>The sounds of the city, by character and not by truth. What rises is good news, what falls is loss.</summary>
static class Tones
{
    /// <summary>
    /// No two ids may be the same, here or in CarSounds (260, 261) and Music (290, 291), whose
    /// sounds go into the same library. Clips are named like their ids, but for throwing, which
    /// belongs to Throw, and Money, which takes the coin of CommonSounds.
    /// </summary>
    public const int
        Pistol = 200, Shotgun = 201, AK = 202, M4 = 203, Sniper = 204, Rifle = 205, Knife = 206, Throw = 207, Reload = 208, Dry = 209,
        Hit = 220, OwnHit = 221, Kill = 222, Blast = 223, Splash = 224, Smash = 225, Step = 226,
        Heal = 230, Armor = 231, Weapon = 232, Money = 233, Shoes = 234,
        StarWon = 240, StarLost = 241, Ring = 242, Heartbeat = 243, Door = 250, Tyres = 251, CarDoor = 252, Growth = 253;

    /// <summary>The name of a mixer: one hears one's own steps, and somebody who comes up from behind.</summary>
    const string Steps = "Steps";

    /// <summary>
    /// These must stand above the clips: static fields are set in the order in which they are
    /// written, and a clip made earlier would get a default value. Weapons scale them further: the
    /// sniper has 0.65 × 1.25, about 0.81 of Loud.Hit, the shotgun about 0.75 and the AK about
    /// 0.55.
    /// </summary>
    static readonly Loud shot = Loud.Hit.Times(0.65f), often = Loud.Step with { Rest = 0.05f }, far = Loud.Hit.Times(0.6f);

    /// <summary>A dry snap.</summary>
    static readonly SoundClip pistol = new SoundEffect("pistol", shot)
    {
        Tick with { HighPass = 900, LowPass = 5000, Ring = 0.05f, Release = 0.04f, Volume = 0.6f },
        Air with
        {
            Attack = 0.003f, Seconds = 0.02f, Ring = 0.12f, Release = 0.1f, HighPass = 300, LowPass = (3600, 900), Width = 0.3f,
            Volume = 0.8f,
        },
        Plank with { Pitch = (520, 260), Seconds = 0.04f, Ring = 0.12f, Release = 0.08f, Volume = 0.7f },
        Drum with { Pitch = (260, 110), Ring = 0.12f, Release = 0.08f, Volume = 0.5f },
    };

    /// <summary>A thump, and a rattle after it.</summary>
    static readonly SoundClip shotgun = new SoundEffect("shotgun", shot.Times(1.15f), SoundSpace.Room)
    {
        Shot(1.6f),
        (Tick with { At = 0.3f, HighPass = 1200, LowPass = 4500, Volume = 0.5f }).Scatter(5, 0.16f, semitones: 4),
    };

    /// <summary>A wooden knock; three of them are a burst.</summary>
    static readonly SoundClip ak = new SoundEffect("ak", shot.Times(0.85f))
    {
        Tick with { HighPass = 800, LowPass = 4200, Ring = 0.04f, Release = 0.04f, Volume = 0.8f },
        Plank with { Pitch = (360, 190), Ring = 0.1f, Release = 0.07f },
        Drum with { Pitch = (200, 80), Ring = 0.1f, Release = 0.08f, Volume = 0.8f },
    };

    /// <summary>Short and light: many of them purr.</summary>
    static readonly SoundClip m4 = new SoundEffect("m4", often.Times(1.5f))
    {
        Plank with { Pitch = (640, 380), Attack = 0.004f, Seconds = 0.04f, Ring = 0.1f, Release = 0.06f, Volume = 0.7f },
        Air with
        {
            Attack = 0.004f, Seconds = 0.04f, Ring = 0.1f, Release = 0.06f, HighPass = 500, LowPass = 3000, Width = 0.2f, Volume = 0.8f,
        },
    };

    /// <summary>A crack that comes back from the houses.</summary>
    static readonly SoundClip sniper = new SoundEffect("sniper", shot.Times(1.25f), SoundSpace.Hall)
    {
        Shot(2.2f),
        Air with { At = 0.32f, Attack = 0.01f, Seconds = 0.02f, Ring = 0.25f, Release = 0.2f, LowPass = (1600, 400), Volume = 0.25f },
    };

    /// <summary>
    /// A single Shot of 0.9, against 1.6 for the shotgun, 2.2 for the sniper and 4 for the blast.
    /// Shot is the recipe, shot the loudness.
    /// </summary>
    static readonly SoundClip rifle = new SoundEffect("rifle", far) { Shot(0.9f) };

    /// <summary>
    /// A swish: both filters slide upwards, from a band of 700 to 1600 to one of 2400 to 5000, and
    /// the slow attack keeps it from starting with a click.
    /// </summary>
    static readonly SoundClip knife = new SoundEffect("knife", Loud.Touch)
    {
        Air with { Attack = 0.05f, Seconds = 0.03f, Release = 0.09f, HighPass = (700, 2400), LowPass = (1600, 5000), Width = 0.3f },
    };

    /// <summary>A clink, and then it is on its way.</summary>
    static readonly SoundClip throwing = new SoundEffect("throw", Loud.Touch)
    {
        Glass with { Pitch = 1900, Overtone = 2.76f, Seconds = 0.01f, Ring = 0.12f, Release = 0.1f, Volume = 0.5f },
        Air with
        {
            At = 0.06f, Attack = 0.12f, Seconds = 0.06f, Release = 0.16f, HighPass = (300, 1100, 400), LowPass = (800, 2800, 900),
            Volume = 0.7f,
        },
    };

    /// <summary>
    /// Two clicks, the second 0.16 seconds after the first and higher, 620 against 420. Its Plank
    /// and Tick need the same At to be heard as one.
    /// </summary>
    static readonly SoundClip reload = new SoundEffect("reload", Loud.Touch.Times(0.8f))
    {
        Plank with { Pitch = 420, Volume = 0.8f },
        Tick with { HighPass = 1400, LowPass = 4500 },
        Plank with { Pitch = 620, At = 0.16f },
        Tick with { At = 0.16f, HighPass = 1800, LowPass = 5500 },
    };

    /// <summary>
    /// It has no noise and no drum, so it can't be taken for a shot. Unlike reload it is listed in
    /// ForPlayer.
    /// </summary>
    static readonly SoundClip dry = new SoundEffect("dry", Loud.Touch.Times(0.7f))
    {
        Tap,
        Felt with { Pitch = (760, 620), Ring = 0.09f, Release = 0.07f },
    };

    /// <summary>Somebody is hit: a soft pop.</summary>
    static readonly SoundClip hit = new SoundEffect("hit", often.Times(1.4f))
    {
        Drop with { Pitch = (260, 430), Ring = 0.06f, Release = 0.05f },
        Tap with { Volume = 0.3f },
    };

    /// <summary>The same, but higher: it is the player.</summary>
    static readonly SoundClip ownHit = new SoundEffect("own_hit", Loud.Hit.Times(0.8f))
    {
        Drop with { Pitch = (620, 420), Ring = 0.09f, Release = 0.07f },
        Plank with { Pitch = 330, Volume = 0.7f },
    };

    /// <summary>
    /// G5, then C6 a tenth of a second later, a fourth higher; the glass doubles the second note
    /// and has to keep its At.
    /// </summary>
    static readonly SoundClip kill = new SoundEffect("kill", Loud.Event.InTune, SoundSpace.Room)
    {
        Wood with { Pitch = "G5", Ring = 0.2f },
        Wood with { Pitch = "C6", At = 0.1f, Ring = 0.4f },
        Glass with { Pitch = "C6", At = 0.1f, Volume = 0.4f },
    };

    /// <summary>Three steps: bang, roar, and what comes down again.</summary>
    static readonly SoundClip blast = new SoundEffect("blast", Loud.Event.Times(0.7f), SoundSpace.Hall)
    {
        Shot(4),
        Air with { At = 0.08f, Attack = 0.05f, Seconds = 0.2f, Ring = 0.8f, Release = 0.6f, LowPass = (900, 200), Volume = 0.7f },
        (Plank with { Pitch = 420, At = 0.5f, Volume = 0.3f }).Scatter(12, 0.8f, semitones: 8, fading: true),
    };

    /// <summary>Rubber soles on stone.</summary>
    static readonly SoundClip step = new SoundEffect("step", Loud.Step)
    {
        Plank with { Pitch = 410, Ring = 0.06f },
        Thud with { Volume = 0.2f },
        Air with { Attack = 0.01f, Seconds = 0.02f, Release = 0.05f, HighPass = 600, LowPass = 2200, Width = 0.1f, Volume = 0.5f },
    };

    /// <summary>
    /// The noise grows duller, from 3600 down to 900, while nine scattered drops, each gliding up
    /// from 500 to 950, begin at 0.08 seconds.
    /// </summary>
    static readonly SoundClip splash = new SoundEffect("splash", Loud.Hit, SoundSpace.Room)
    {
        Air with { Attack = 0.01f, Seconds = 0.05f, Ring = 0.4f, Release = 0.3f, HighPass = 400, LowPass = (3600, 900) },
        (Drop with { Pitch = (500, 950), At = 0.08f, Volume = 0.4f }).Scatter(9, 0.4f, semitones: 7, fading: true),
    };

    /// <summary>
    /// The splinters begin 0.05 seconds after the blow and are pitched above it, 520 against 240,
    /// so that they stand out from it.
    /// </summary>
    static readonly SoundClip smash = new SoundEffect("smash", Loud.Hit)
    {
        Plank with { Pitch = 240 }, Thud with { Volume = 0.6f }, Tick with { HighPass = 900, LowPass = 4000 },
        (Plank with { Pitch = 520, At = 0.05f, Volume = 0.4f }).Scatter(8, 0.28f, semitones: 7, fading: true),
    };

    /// <summary>A cork.</summary>
    static readonly SoundClip heal = new SoundEffect("heal", Loud.Hit.InTune)
    {
        Drop with { Pitch = (300, 900), Ring = 0.08f }, Tap,
        Glass with { Pitch = "E5", At = 0.09f, Ring = 0.5f, Volume = 0.6f },
        Glass with { Pitch = "G5", At = 0.18f, Ring = 0.6f, Volume = 0.6f },
    };

    /// <summary>A zip.</summary>
    static readonly SoundClip armor = new SoundEffect("armor", Loud.Hit)
    {
        (Tick with { HighPass = 900, LowPass = 3600, Volume = 0.7f }).Scatter(22, 0.24f, semitones: 2),
        Air with
        {
            Attack = 0.2f, Seconds = 0.03f, Release = 0.05f, HighPass = (600, 1900), LowPass = (1300, 4200), Width = 0, Volume = 0.5f,
        },
        Plank with { Pitch = 340, At = 0.26f },
    };

    /// <summary>It slides and clicks.</summary>
    static readonly SoundClip weapon = new SoundEffect("weapon", Loud.Hit)
    {
        Air with { Attack = 0.06f, Seconds = 0.02f, Release = 0.03f, HighPass = 700, LowPass = 2600, Width = 0, Volume = 0.5f },
        Plank with { Pitch = 380, At = 0.1f }, Tick with { At = 0.1f, HighPass = 1200, LowPass = 4800 },
        Wood with { Pitch = "G5", At = 0.12f, Ring = 0.2f, Volume = 0.5f },
    };

    /// <summary>
    /// A chord of C major upwards, one note every 0.07 seconds; the last rings for 0.3 instead of
    /// 0.1 and so closes the run. CitySounds plays it when the player takes a CopStar.
    /// </summary>
    static readonly SoundClip shoes = new SoundEffect("shoes", Loud.Hit.InTune)
    {
        Wood with { Pitch = "C5", Ring = 0.1f },
        Wood with { Pitch = "E5", At = 0.07f, Ring = 0.1f },
        Wood with { Pitch = "G5", At = 0.14f, Ring = 0.1f },
        Wood with { Pitch = "C6", At = 0.21f, Ring = 0.3f },
    };

    /// <summary>The chirp of a siren, up for a star won and down for one lost.</summary>
    static readonly SoundClip starWon = new SoundEffect("star_won", Loud.Event.InTune, SoundSpace.Room)
    {
        Siren(620, 1050, 0), Siren(620, 1050, 0.24f),
    };

    /// <summary>
    /// One chirp where starWon has two, so that the number tells them apart as well as the
    /// direction.
    /// </summary>
    static readonly SoundClip starLost = new SoundEffect("star_lost", Loud.Event.InTune, SoundSpace.Room) { Siren(1050, 560, 0) };

    /// <summary>
    /// Root, fifth and octave, the upper two at 0.7 and 0.4. There is no third in it, so it is
    /// neither major nor minor.
    /// </summary>
    static readonly SoundClip ring = new SoundEffect("ring", Loud.Event.InTune, SoundSpace.Hall)
    {
        Horn with { Pitch = "C3", Attack = 0.15f, Seconds = 1, Release = 0.6f },
        Horn with { Pitch = "G3", Attack = 0.15f, Seconds = 1, Release = 0.6f, Volume = 0.7f },
        Horn with { Pitch = "C4", Attack = 0.2f, Seconds = 1, Release = 0.6f, Volume = 0.4f },
    };

    /// <summary>
    /// A double beat: 0.2 seconds after the first comes a weaker thud with a lower Felt, 460 after
    /// 520. CitySounds leaves at least a second between two of them, so the pairs stay apart.
    /// </summary>
    static readonly SoundClip heartbeat = new SoundEffect("heartbeat", Loud.Hit.InTune)
    {
        Thud with { Volume = 0.6f }, Felt with { Pitch = (520, 420), Ring = 0.12f, Release = 0.1f },
        Thud with { At = 0.2f, Volume = 0.4f }, Felt with { Pitch = (460, 400), At = 0.2f, Ring = 0.12f, Release = 0.1f, Volume = 0.7f },
    };

    /// <summary>One sees who one will be next.</summary>
    static readonly SoundClip growth = new SoundEffect("growth", Loud.Event.InTune, SoundSpace.Hall)
    {
        Felt with { Pitch = "C4", Ring = 0.8f },
        Glass with { Pitch = "G4", At = 0.1f, Ring = 0.5f, Volume = 0.7f },
        Glass with { Pitch = "C5", At = 0.22f, Ring = 0.5f, Volume = 0.7f },
        Glass with { Pitch = "E5", At = 0.34f, Ring = 0.9f },
    };

    /// <summary>A gate of the lesson sinks into the ground.</summary>
    static readonly SoundClip door = new SoundEffect("door", Loud.Hit, SoundSpace.Room)
    {
        Creak(0.8f, 240), Thud with { At = 0.9f }, Plank with { Pitch = 200, At = 0.9f },
    };

    static readonly SoundClip tyres = new SoundEffect("tyres", Loud.Step with { Rest = 0.5f }, SoundSpace.Room)
    {
        new Tone
        {
            // A saw wave is rich in overtones: the filters hold it to about 600 to 2400, while the
            // pitch sinks from 900 to 780. CarSounds uses it for "brake".
            Shape = Waveform.Saw, Pitch = (900, 780), Vibrato = 0.5f, Attack = 0.04f, Seconds = 0.2f, Release = 0.16f, HighPass = 600,
            LowPass = 2400, Bite = 1.5f, Overtone = 1.03f,
        },
    };

    /// <summary>
    /// A dull slam with the click of the lock on top. CarSounds plays it for "passenger".
    /// </summary>
    static readonly SoundClip carDoor = new SoundEffect("car_door", Loud.Touch, SoundSpace.Room)
    {
        Thud, Plank with { Pitch = 260 },
        Tick with { HighPass = 900, LowPass = 3000, Volume = 0.6f },
    };

    /// <summary>
    /// A chirp that slides from one pitch to the other. It takes 0.02 + 0.14 + 0.06 = 0.22 seconds,
    /// and the second one of starWon starts at 0.24, just after the first; a longer chirp needs a
    /// later start there.
    /// </summary>
    static Tone Siren(float from, float to, float at) =>
        new()
        {
            Shape = Waveform.Triangle,
            Pitch = (from, to),
            At = at,
            Attack = 0.02f,
            Seconds = 0.14f,
            Release = 0.06f,
            Bite = 0.7f,
            LowPass = 3200,
        };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library()
    {
        var library = SoundLibrary.With(All);
        // The step effect asks for Steps, so this source has to bear that name. It is fully
        // spatial, with distances from 3 to 16, which lets steps be heard from their direction and
        // only nearby. If the mixer can't be loaded, the group stays null.
        library.Get<Sounds>()!.Sources.Add(new()
        {
            Name = Steps,
            Mixer = Steps,
            Source = new SoundSource { SpatialBlend = 1, MinDistance = 3, MaxDistance = 16 },
            MixerGroup = Resources.Load<SoundMixer>("Sounds/Mixer")?.Group("SFX"),
        });
        return library;
    }

    /// <summary>
    /// A property and not a field, so the list is put together anew at each reading, when the clips
    /// are already set. InWorld is for what happens at a place, ForPlayer for what concerns the
    /// player alone, such as his own hits and gains.
    /// </summary>
    static IEnumerable<SFXEffect> All =>
    [
        // From where they happen.
        .. InWorld(
            (Pistol, pistol), (Shotgun, shotgun), (AK, ak), (M4, m4), (Sniper, sniper), (Rifle, rifle), (Knife, knife), (Throw, throwing),
            (Reload, reload), (Hit, hit), (Blast, blast), (Splash, splash), (Smash, smash), (Door, door), (Tyres, tyres),
            (CarDoor, carDoor)),
        new SFXEffect(Step, step, Steps),
        .. InWorld(CarSounds.All),
        .. ForPlayer(
            (Dry, dry), (OwnHit, ownHit), (Kill, kill), (Heal, heal), (Armor, armor), (Weapon, weapon), (Money, CommonSounds.Coin),
            (Shoes, shoes), (StarWon, starWon), (StarLost, starLost), (Ring, ring), (Heartbeat, heartbeat), (Growth, growth)),
        .. Music.Tunes,
    ];

    /// <summary>
    /// It takes single pairs as well as a whole array, which is how CarSounds.All gets in.
    /// </summary>
    static IEnumerable<SFXEffect> InWorld(params (int Id, SoundClip Clip)[] sounds) =>
        sounds.Select(sound => new SFXEffect(sound.Id, sound.Clip, "World"));

    static IEnumerable<SFXEffect> ForPlayer(params (int Id, SoundClip Clip)[] sounds) =>
        sounds.Select(sound => new SFXEffect(sound.Id, sound.Clip, "SFX"));
}
