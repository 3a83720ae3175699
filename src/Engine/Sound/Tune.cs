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
public sealed class Tune(
    string name, float beatsPerMinute, int stepsPerBeat = 2, float swing = 0, float volume = 0.65f, SoundSpace space = default)
    : SoundClip(name, new Loud(volume), space)
{
    readonly float stepSeconds = 60 / beatsPerMinute / stepsPerBeat;
    readonly List<TunePart> parts = [];
    int steps;

    public override float Length => steps * stepSeconds;

    internal override bool IsLoop => true;

    public void Add(Tone instrument, params ReadOnlySpan<string> patterns)
    {
        var part = new TunePart(instrument, patterns);
        parts.Add(part);
        steps = Math.Max(steps, part.Steps);
    }

    internal override List<Tone> Compose() =>
        [.. parts.SelectMany(part => part.Play(steps).Select(stroke => Sound(part.Instrument, stroke)))];

    Tone Sound(Tone instrument, Stroke stroke) => instrument with
    {
        At = (stroke.Step + (stroke.Step % 2 == 0 ? 0 : swing)) * stepSeconds,
        Seconds = stroke.Length * stepSeconds,
        Pitch = stroke.Hertz > 0 ? stroke.Hertz : instrument.Pitch,
        Volume = instrument.Volume * stroke.Volume,
    };
}
