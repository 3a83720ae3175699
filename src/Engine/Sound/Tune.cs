namespace Fairground.Engine;

/// <summary>
/// Background music that goes on without a seam: instruments, each with what it plays, step by step.
/// <code>
/// C4 c4     a note, and the same softly       X x    a drum, and the same softly
/// C4+E4+G4  a chord                           .      silence
/// -         holds what sounds                 .*16   the same sixteen times
/// |         for the eye only
/// </code>
/// An instrument that is done with its patterns goes on with the last one, until the longest part is over.
/// </summary>
/// <param name="swing">How late every other step comes, in parts of a step: a third is the swing of jazz.</param>
/// <param name="loose">No hand is exact: notes come up to so many seconds late, and some are a little softer.</param>
/// <param name="comesAndGoes">Heard at times only, over silence or another tune.</param>
public sealed class Tune(
    string name, float beatsPerMinute, int stepsPerBeat = 2, float swing = 0, float loose = 0, float volume = 0.65f,
    SoundSpace space = default, bool comesAndGoes = false)
    : SoundClip(name, new Loud(volume), space)
{
    readonly float stepSeconds = 60 / beatsPerMinute / stepsPerBeat;
    readonly List<TunePart> parts = [];
    int steps;

    public override float Length => steps * stepSeconds;

    internal override bool IsLoop => true;

    internal bool ComesAndGoes => comesAndGoes;

    internal IReadOnlyList<TunePart> Parts => parts;

    /// <summary>Those of the longest part.</summary>
    internal int Steps => steps;

    public void Add(Tone instrument, params ReadOnlySpan<string> patterns)
    {
        var part = new TunePart(instrument, patterns);
        parts.Add(part);
        steps = Math.Max(steps, part.Steps);
    }

    internal override List<Tone> Compose() =>
        [.. parts.SelectMany(part => part.Play(steps).Select((stroke, number) => Sound(part.Instrument, stroke, number)))];

    Tone Sound(Tone instrument, Stroke stroke, int number) => instrument with
    {
        At = (stroke.Step + (stroke.Step % 2 == 0 ? 0 : swing)) * stepSeconds
            + stroke.Place * instrument.Strum
            + loose * Scattering.Spread(number, 0.7548777f),
        Seconds = stroke.Length * stepSeconds,
        Pitch = stroke.Hertz > 0 ? stroke.Hertz : instrument.Pitch,
        Volume = instrument.Volume * stroke.Volume * (loose > 0 ? 0.85f + 0.15f * Scattering.Spread(number, 0.5698403f) : 1),
    };
}
