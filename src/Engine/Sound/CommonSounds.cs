/*
 * Describes a family of sounds as data: each clip is a SoundEffect with a name, a loudness and
 * sometimes a space, to which the initialiser adds its tones one by one. Tones are instruments
 * from Instruments, taken as they are or copied by "with", so a setting changed here touches no
 * other clip, while a change to an instrument reaches all that use it. The fields are filled once,
 * in the order of the text. The small lower-case properties hold what several tones have in
 * common, and Note makes the members of Scale.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Engine;

/// <summary>
/// The sounds that every game needs. They are of one family: struck wood and glass, and all notes from the scale
/// of C without F and B, so that whatever sounds at the same time, and over the tunes, agrees. What rises is good
/// news, what falls is leaving or loss, and the same low note twice is a no.
/// </summary>
public static class CommonSounds
{
    // The interface.

    public static readonly SoundClip Click = new SoundEffect("click", Loud.Touch)
    {
        Felt with { Pitch = ("E5", "C5"), Ring = 0.08f, Release = 0.06f },
        Tap,
    };

    /// <summary>
    /// Two strokes 0.07 apart, from G5 up a fifth to D6. Each stroke is a Felt and a Tap with the
    /// same start, so the two values of 0.07 must change together or the stroke falls apart.
    /// </summary>
    public static readonly SoundClip Toggle = new SoundEffect("toggle", Loud.Touch.InTune)
    {
        Felt with { Pitch = "G5", Ring = 0.1f, Release = 0.08f },
        Tap,
        Felt with { Pitch = "D6", At = 0.07f, Ring = 0.16f, Release = 0.14f },
        Tap with { At = 0.07f },
    };

    /// <summary>
    /// The note rings for only 0.05, against 0.08 in Click, and the Tap is cut to 0.015. That keeps
    /// ticks apart when many follow each other quickly.
    /// </summary>
    public static readonly SoundClip SliderTick = new SoundEffect("slider_tick", Loud.Step.InTune)
    {
        Felt with { Pitch = "E6", Ring = 0.05f, Release = 0.04f },
        Tap with { Ring = 0.015f },
    };

    /// <summary>
    /// G4 rises to C5, and the band of the air opens with it, from 300–700 to 900–2600.
    /// </summary>
    public static readonly SoundClip WindowOpen = new SoundEffect("window_open", Loud.Touch.InTune, SoundSpace.Room)
    {
        Air with { Attack = 0.06f, Seconds = 0.06f, Release = 0.12f, HighPass = (300, 900), LowPass = (700, 2600), Volume = 0.35f },
        Felt with { Pitch = "G4", Ring = 0.2f, Release = 0.15f },
        Felt with { Pitch = "C5", At = 0.07f, Ring = 0.3f, Release = 0.25f },
    };

    /// <summary>
    /// The two notes of WindowOpen in reverse, C5 down to G4, a little softer and without the air.
    /// Whoever changes the notes of one should change the other, or they no longer sound like a
    /// pair.
    /// </summary>
    public static readonly SoundClip WindowClose = new SoundEffect("window_close", Loud.Touch.InTune.Times(0.9f), SoundSpace.Room)
    {
        Felt with { Pitch = "C5", Ring = 0.15f, Release = 0.12f, Volume = 0.8f },
        Felt with { Pitch = "G4", At = 0.06f, Ring = 0.2f, Release = 0.18f },
    };

    /// <summary>
    /// "with" works on a copy, so the Rest of 0.3 holds for this clip alone and Loud.Touch stays as
    /// it is for the others.
    /// </summary>
    public static readonly SoundClip Error = new SoundEffect("error", Loud.Touch.InTune with { Rest = 0.3f })
    {
        // The second stroke replaces only its start and lengths and so keeps the pitch of the
        // first. It is held and rings longer, 0.35 against 0.25, which makes it the end of the
        // pair.
        no,
        Tap,
        no with { At = 0.12f, Seconds = 0.08f, Ring = 0.35f, Release = 0.12f },
        Tap with { At = 0.12f },
    };

    /// <summary>
    /// This has to be a property. Static fields are filled in the order of the text, and Error
    /// above already reads it: a field at this place would still be empty then. The same goes for
    /// call and chord below.
    /// </summary>
    static Tone no => Keys with { Pitch = "E4", Seconds = 0.05f, Ring = 0.25f, Release = 0.06f, Bite = 1.2f, Overtone = 3 };

    /// <summary>One step of a number that runs up or down.</summary>
    public static readonly SoundClip Count = new SoundEffect("count", Loud.Step.InTune)
    {
        Glass with { Pitch = "A5", Seconds = 0.01f, Ring = 0.12f, Release = 0.1f },
        Tap,
    };

    /// <summary>
    /// Three values make the band go out and come back: 250–600, then 1100–3200, then 300–700.
    /// HighPass stays below LowPass at every point, otherwise the air would be choked there.
    /// </summary>
    public static readonly SoundClip Whoosh = new SoundEffect("whoosh", Loud.Touch)
    {
        Air with { Attack = 0.16f, Seconds = 0.18f, Release = 0.26f, HighPass = (250, 1100, 300), LowPass = (600, 3200, 700) },
    };

    // Great moments.

    public static readonly SoundClip Reward = new SoundEffect("reward", Loud.Event.InTune, SoundSpace.Hall)
    {
        Keys with { Pitch = "C4", Seconds = 0.5f, Release = 0.6f, Volume = 0.6f },
        Keys with { Pitch = "G4", Seconds = 0.5f, Release = 0.6f, Volume = 0.5f },
        Glass with { Pitch = "C5" },
        Glass with { Pitch = "E5", At = 0.09f },
        Glass with { Pitch = "G5", At = 0.18f, Pan = -0.3f },
        Glass with { Pitch = "C6", At = 0.29f, Ring = 1.4f, Pan = 0.3f, Volume = 0.8f },
        Glass with { Pitch = "E6", At = 0.42f, Ring = 1.2f, Volume = 0.35f },
    };

    /// <summary>Three notes lead to a chord that drum and bass carry.</summary>
    public static readonly SoundClip LevelDone = new SoundEffect("level_done", Loud.Victory, SoundSpace.Hall)
    {
        call with { Pitch = "G4" },
        call with { Pitch = "C5", At = 0.13f },
        call with { Pitch = "E5", At = 0.26f },
        Drum with { At = 0.42f, Volume = 0.9f },
        Bass with { Pitch = "C3", At = 0.42f, Seconds = 0.7f, Release = 0.5f, LowPass = 900, Volume = 0.7f },
        chord with { Pitch = "C4", Pan = -0.4f },
        chord with { Pitch = "E4", Pan = 0.4f },
        chord with { Pitch = "G4" },
        chord with { Pitch = "G5", Volume = 0.6f },
        Glass with { Pitch = "C6", At = 0.52f, Pan = -0.3f, Volume = 0.45f },
        Glass with { Pitch = "E6", At = 0.62f, Pan = 0.3f, Volume = 0.35f },
        Glass with { Pitch = "G6", At = 0.72f, Volume = 0.22f },
    };

    /// <summary>Lost, but nobody is scolded: three notes go down, and a low chord takes them in.</summary>
    public static readonly SoundClip Defeat = new SoundEffect("defeat", Loud.Victory.Times(0.9f), SoundSpace.Hall)
    {
        call with { Pitch = "A4", Seconds = 0.14f },
        call with { Pitch = "G4", At = 0.2f, Seconds = 0.14f },
        call with { Pitch = "E4", At = 0.4f, Seconds = 0.14f },
        Drum with { At = 0.64f, Volume = 0.7f },
        Bass with { Pitch = "A2", At = 0.64f, Seconds = 0.7f, Release = 0.5f, LowPass = 900, Volume = 0.7f },
        chord with { Pitch = "A3", At = 0.64f, Pan = -0.3f },
        chord with { Pitch = "C4", At = 0.64f, Pan = 0.3f },
        chord with { Pitch = "E4", At = 0.64f },
        Keys with { Pitch = "A4", At = 0.64f, Seconds = 0.5f, Release = 0.6f, Volume = 0.3f },
    };

    /// <summary>
    /// The short horn note that leads to the chord in LevelDone and Defeat. Its 0.09 fits the
    /// spacing of 0.13 in LevelDone; Defeat spaces its notes by 0.2 and therefore sets 0.14 itself.
    /// Pitch is left to the user.
    /// </summary>
    static Tone call => Horn with { Seconds = 0.09f, Release = 0.08f, Volume = 0.7f };

    /// <summary>
    /// The start of 0.42 is that of LevelDone, where Drum and Bass repeat the number: move all
    /// three together. Defeat must give each chord its own 0.64, since one without it would sound
    /// at 0.42, in the middle of the last falling note.
    /// </summary>
    static Tone chord => Horn with { At = 0.42f, Seconds = 0.6f, Release = 0.6f, Volume = 0.4f };

    /// <summary>The player himself has come further, not only past a level.</summary>
    public static readonly SoundClip LevelUp = new SoundEffect("level_up", Loud.Victory, SoundSpace.Hall)
    {
        Air with { Seconds = 0.25f, Release = 0.2f, HighPass = (400, 3000), LowPass = (900, 7000), Volume = 0.2f },
        Glass with { Pitch = "G4", Ring = 0.5f },
        Glass with { Pitch = "C5", At = 0.07f, Ring = 0.5f },
        Glass with { Pitch = "E5", At = 0.14f, Ring = 0.5f },
        Glass with { Pitch = "G5", At = 0.21f, Ring = 0.5f },
        Horn with { Pitch = "C5", At = 0.30f, Seconds = 0.55f, Volume = 0.4f, Pan = -0.3f },
        Horn with { Pitch = "G5", At = 0.30f, Seconds = 0.55f, Volume = 0.4f, Pan = 0.3f },
        Glass with { Pitch = "C6", At = 0.30f },
        Glass with { Pitch = "E6", At = 0.42f, Volume = 0.6f },
        Glass with { Pitch = "G6", At = 0.54f, Volume = 0.4f },
    };

    // Things that are handled: picked up and put down, bought, opened, joined, sent away.

    public static readonly SoundClip Coin = new SoundEffect("coin", Loud.Hit.InTune, SoundSpace.Room)
    {
        Glass with { Pitch = "A5", Seconds = 0.02f, Ring = 0.18f, Release = 0.1f, Width = 0, Volume = 0.7f },
        Glass with { Pitch = "E6", At = 0.07f, Seconds = 0.05f, Ring = 0.5f, Release = 0.35f },
        Tap with { At = 0.07f },
    };

    /// <summary>
    /// The glide goes up a fifth, from G4 to D5; its direction is what tells it from something put
    /// down.
    /// </summary>
    public static readonly SoundClip Lift = new SoundEffect("lift", Loud.Touch)
    {
        Felt with { Pitch = ("G4", "D5"), Ring = 0.14f, Release = 0.12f },
        Tap,
    };

    /// <summary>
    /// Thud and Plank are given no pitch here and keep the one they have in Instruments. Retuning
    /// Thud there is also heard in Buy, whereas Pop sets its own pitch for Plank.
    /// </summary>
    public static readonly SoundClip Land = new SoundEffect("land", Loud.Touch, SoundSpace.Room)
    {
        Thud with { Ring = 0.16f, Release = 0.14f, Volume = 0.7f },
        Plank with { Ring = 0.12f, Release = 0.1f },
        Tap with { Volume = 0.4f },
    };

    /// <summary>
    /// Two become one that is worth more. Played 2, 7, 9 or 12 semitones higher, both notes of its fifth stay in the scale.
    /// </summary>
    public static readonly SoundClip Merge = new SoundEffect("merge", Loud.Hit.InTune.Times(0.75f), SoundSpace.Room)
    {
        Drop with { Pitch = (260, 620), Ring = 0.14f, Volume = 0.7f },
        Felt with { Pitch = "C5", At = 0.04f, Ring = 0.25f, Pan = -0.3f },
        Glass with { Pitch = "G5", At = 0.11f, Seconds = 0.05f, Ring = 0.55f, Release = 0.4f, Pan = 0.2f, Volume = 0.8f },
    };

    /// <summary>
    /// Tick and Thud make the stroke, then G5 leads to C6 and E6, which start together at 0.14 and
    /// complete a C major chord. E6 rings longest and is what remains.
    /// </summary>
    public static readonly SoundClip Buy = new SoundEffect("buy", Loud.Event.InTune, SoundSpace.Room)
    {
        Tick with { Volume = 0.5f },
        Thud with { Volume = 0.6f },
        Glass with { Pitch = "G5", At = 0.08f, Ring = 0.3f, Volume = 0.6f },
        Glass with { Pitch = "C6", At = 0.14f, Ring = 0.5f },
        Glass with { Pitch = "E6", At = 0.14f, Ring = 0.9f, Volume = 0.7f },
    };

    /// <summary>A lid springs off, and what is inside shines.</summary>
    public static readonly SoundClip Unpack = new SoundEffect("unpack", Loud.Hit.InTune, SoundSpace.Room)
    {
        Drop with { Pitch = (220, 660), Ring = 0.1f },
        Tap with { Volume = 0.4f },
        Air with { At = 0.02f, Attack = 0.03f, Seconds = 0.08f, HighPass = (800, 2000), LowPass = (2000, 5000), Volume = 0.25f },
        Glass with { Pitch = "E5", At = 0.09f, Ring = 0.5f, Volume = 0.6f, Pan = -0.3f },
        Glass with { Pitch = "A5", At = 0.15f, Ring = 0.5f, Volume = 0.5f, Pan = 0.3f },
        Glass with { Pitch = "C6", At = 0.21f, Ring = 0.6f, Volume = 0.35f },
    };

    /// <summary>
    /// Air and Felt rise together: the band climbs from 300–700 to 1600–5000 and the note by an
    /// octave, with G5 on top at 0.12.
    /// </summary>
    public static readonly SoundClip Depart = new SoundEffect("depart", Loud.Hit.InTune, SoundSpace.Room)
    {
        Air with { Attack = 0.05f, Seconds = 0.12f, Release = 0.25f, HighPass = (300, 1600), LowPass = (700, 5000), Volume = 0.7f },
        Felt with { Pitch = ("C4", "C5"), Seconds = 0.1f, Ring = 0.3f, Volume = 0.7f },
        Felt with { Pitch = "G5", At = 0.12f, Ring = 0.25f, Volume = 0.6f },
    };

    /// <summary>
    /// Mirrors Depart: swapped filter pairs, a glide from C5 down to C4, and G5 first instead of
    /// last. Keep the two in step when tuning either.
    /// </summary>
    public static readonly SoundClip Return = new SoundEffect("return", Loud.Hit.InTune, SoundSpace.Room)
    {
        Air with { Attack = 0.1f, Seconds = 0.12f, Release = 0.12f, HighPass = (1600, 300), LowPass = (5000, 700), Volume = 0.7f },
        Felt with { Pitch = "G5", Ring = 0.2f, Volume = 0.6f },
        Felt with { Pitch = ("C5", "C4"), At = 0.12f, Seconds = 0.1f, Ring = 0.3f, Volume = 0.8f },
    };

    /// <summary>Gone in a puff of dust.</summary>
    public static readonly SoundClip Remove = new SoundEffect("remove", Loud.Hit)
    {
        Air with { Attack = 0.004f, Seconds = 0.05f, Ring = 0.45f, Release = 0.35f, HighPass = (500, 250), LowPass = (3500, 600) },
        Drop with { Pitch = (500, 150), Ring = 0.14f, Release = 0.12f, Volume = 0.5f },
    };

    /// <summary>
    /// The Drop shoots up to three times its pitch, 330 to 990, about an octave and a fifth. The
    /// Plank has a bare number as its pitch, not a note from the scale, and is over after 0.05.
    /// </summary>
    public static readonly SoundClip Pop = new SoundEffect("pop", Loud.Hit)
    {
        Drop with { Pitch = (330, 990), Bite = 0.7f },
        Plank with { Pitch = 520, Ring = 0.05f, Volume = 0.4f },
        Tap,
    };

    /// <summary>Wet paint lands, and some drops after it.</summary>
    public static readonly SoundClip Splash = new SoundEffect("splash", Loud.Hit, SoundSpace.Room)
    {
        Air with { Attack = 0.004f, Seconds = 0.03f, Ring = 0.4f, Release = 0.35f, LowPass = (4200, 500), HighPass = 250 },
        Drop with { Pitch = (180, 420), Ring = 0.2f },
        Drop with { Pitch = (420, 900), At = 0.05f, Pan = -0.5f, Volume = 0.5f },
        Drop with { Pitch = (520, 1250), At = 0.10f, Pan = 0.6f, Volume = 0.4f },
        Drop with { Pitch = (380, 800), At = 0.17f, Pan = 0.2f, Volume = 0.3f },
        Drop with { Pitch = (640, 1500), At = 0.23f, Pan = -0.3f, Volume = 0.2f },
    };

    /// <summary>
    /// A rising scale, for things that happen in a row: each takes the next note. The higher, the softer and shorter:
    /// ears are keenest where the last ones have their overtones.
    /// </summary>
    public static readonly IReadOnlyList<SoundClip> Scale =
        [.. new[] { "C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6", "G6", "A6", "C7", "D7" }.Select(Note)];

    /// <summary>
    /// Select passes the place in the list as step, from 0 for C5 to 11 for D7, so the order of the
    /// names decides how soft and short each note gets. The note is also part of the clip's name,
    /// as in note_C5.
    /// </summary>
    static SoundClip Note(string note, int step)
    {
        // At step 0 all factors are whole; at step 11 the loudness is 1 - 0.495 = 0.505, the Ring
        // 0.228 and the Bite 0.27. A longer scale needs smaller slopes: Bite reaches zero at step
        // 20, and the loudness falls below it from step 23.
        var loud = Loud.Touch.InTune.Times(1 - 0.045f * step);
        return new SoundEffect($"note_{note}", loud, SoundSpace.Room)
        {
            Felt with { Pitch = note, Ring = 0.36f - 0.012f * step, Release = 0.25f, Bite = 0.6f - 0.03f * step },
            Keys with { Pitch = note, Seconds = 0.03f, Ring = 0.25f, Release = 0.2f, Width = 0, Volume = 0.3f },
        };
    }
}
