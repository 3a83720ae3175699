using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>What would be heard of a tune by somebody who plays for an hour.</summary>
static class TuneFaults
{
    const float Shortest = 90;

    /// <summary>G3: what lies below is the bass, which may play all notes of its key.</summary>
    const int TopOfBass = 55;

    /// <summary>Those of the effects, counted from C in half steps: whatever is heard over them agrees.</summary>
    static readonly int[] scale = [0, 2, 4, 7, 9];

    public static IEnumerable<string> Of(Tune tune)
    {
        if (tune.Length < Shortest && !tune.ComesAndGoes)
            yield return $"begins anew after {tune.Length:0} s: {Shortest} is the least";
        var (bass, others) = (new List<Stroke>(), new List<Stroke>());
        foreach (var part in tune.Parts)
        {
            var notes = part.Play(tune.Steps).Where(static stroke => stroke.Hertz > 0).ToList();
            if (notes.Count > 0 && part.Steps < tune.Steps)
                yield return $"has notes for {part.Steps} of {tune.Steps} steps only: the last ones are repeated under other chords";
            bass.AddRange(notes.Where(static note => Key(note) < TopOfBass));
            others.AddRange(notes.Where(static note => Key(note) >= TopOfBass));
        }
        if (others.Find(static note => !scale.Contains(Key(note) % 12)) is { Hertz: > 0 } foreign)
            yield return $"leaves the scale of the effects at step {foreign.Step}";
        if (others.Find(note => bass.Exists(low => Grates(low, note))) is { Hertz: > 0 } grating)
            yield return $"has a bass that grates on the melody at step {grating.Step}";
    }

    /// <summary>As on a piano: 60 is the C in the middle.</summary>
    static int Key(Stroke note) => (int)MathF.Round(69 + 12 * MathF.Log2(note.Hertz / 440));

    // Half a step above the bass, in whatever octave.
    static bool Grates(Stroke low, Stroke high) =>
        (Key(high) - Key(low)) % 12 == 1 && low.Step < high.Step + high.Length && high.Step < low.Step + low.Length;
}
