/*
 * Reads an instrument's patterns into strokes once, in the constructor, and then plays them for as
 * many steps as a tune asks. While reading, Steps is the place of the next step, and at the end it
 * is the part's length. A stroke's Length grows with the holds that follow it, so strokes are
 * complete only when the constructor is done.
 */
namespace Fairground.Engine;

/// <summary>One note of a part; without a pitch it is a drum's.</summary>
/// <param name="Place">Counted from 0, of those that are struck together.</param>
readonly record struct Stroke(int Step, int Length, float Hertz, float Volume, int Place);

/// <summary>What one instrument plays, read from its patterns.</summary>
sealed class TunePart
{
    const float Soft = 0.55f;

    readonly List<Stroke> strokes = [];
    readonly int lastPattern;
    int sounding;

    public TunePart(Tone instrument, ReadOnlySpan<string> patterns)
    {
        Instrument = instrument;
        foreach (var pattern in patterns)
        {
            lastPattern = Steps;
            foreach (var token in pattern.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                Read(token);
        }
    }

    public Tone Instrument { get; }

    public int Steps { get; private set; }

    public IEnumerable<Stroke> Play(int steps)
    {
        foreach (var stroke in strokes)
        {
            // Strokes before the last pattern come once, as the huge stride leaps past the end;
            // long keeps that sum from overflowing. With patterns of 4 and 8 steps, a stroke at
            // step 5 returns at 13 and 21.
            var again = stroke.Step < lastPattern ? int.MaxValue : Steps - lastPattern;
            for (long step = stroke.Step; step < steps; step += again)
                yield return stroke with { Step = (int)step };
        }
    }

    void Read(string token)
    {
        if (token == "|")
            return;
        var star = token.IndexOf('*');
        var times = star < 0 ? 1 : int.Parse(token[(star + 1)..]);
        for (var i = 0; i < times; i++, Steps++)
            ReadStep(star < 0 ? token : token[..star]);
    }

    void ReadStep(string step)
    {
        if (step == "-")
            Hold();
        else
            Strike(step == "." ? [] : step.Split('+'));
    }

    void Hold()
    {
        // The last strokes struck together are at the list's end; after a silence there are none,
        // so nothing is lengthened.
        for (var i = strokes.Count - sounding; i < strokes.Count; i++)
            strokes[i] = strokes[i] with { Length = strokes[i].Length + 1 };
    }

    void Strike(string[] notes)
    {
        for (var place = 0; place < notes.Length; place++)
        {
            var note = notes[place];
            var hertz = note is "x" or "X" ? 0 : Notes.Hertz(note);
            strokes.Add(new Stroke(Steps, 1, hertz, char.IsLower(note[0]) ? Soft : 1, place));
        }
        sounding = notes.Length;
    }
}
