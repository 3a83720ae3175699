/*
 * Checks how note names, patterns and recipes become sound. The pattern tests build a Tune from
 * text, and Read writes the tones that Compose returns as short text, so that a whole tune
 * compares as one string. Two tests hand clips to SoundFaults, one expecting no fault and one a
 * certain fault for each clip. The loop test goes down to the samples and compares the numbers
 * around the loop's start and end.
 */
using Fairground.Harness;
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Engine.Tests;

public sealed class RecipeTests : IDisposable
{
    readonly TemporaryCache cache = new();

    public void Dispose() => cache.Dispose();

    /// <summary>
    /// Letters may be small or capital, and B#3 has the pitch of C4 because the octave number
    /// changes at C. Where no hertz are given, the name must be refused and found must be 0.
    /// </summary>
    [Theory]
    [InlineData("A4", 440.0)]
    [InlineData("a3", 220.0)]
    [InlineData("C4", 261.626)]
    [InlineData("Bb4", 466.164)]
    [InlineData("B#3", 261.626)]
    [InlineData("H4", null)]
    [InlineData("C", null)]
    [InlineData("C44", null)]
    [InlineData("Cb", null)]
    public void Notes_have_names(string name, double? hertz)
    {
        Assert.Equal(hertz is not null, Notes.TryGetHertz(name, out var found));
        Assert.Equal(hertz ?? 0, found, 2);
    }

    // Each note as start:length:hertz, one step a second; soft ones in brackets.
    [Theory]
    [InlineData("A4 . a4 -", "0:1:440 (2:2:440)")]
    [InlineData("A4 -*2 | A4+A5 -", "0:3:440 3:2:440 3:2:880")]
    [InlineData("x . X*2", "(0:1:100) 2:1:100 3:1:100")]
    [InlineData(".*2 A4 . - A3", "2:1:440 5:1:220")]
    public void Patterns_are_read_step_by_step(string pattern, string notes) =>
        Assert.Equal(notes, Read(new Tune("", beatsPerMinute: 60, stepsPerBeat: 1) { { drum, pattern } }));

    [Fact]
    public void An_instrument_goes_on_with_its_last_pattern_until_the_longest_part_is_over()
    {
        // The first part plays A5 at 0, then goes round its last pattern, a note and a rest, which
        // gives notes at 1, 3 and 5. The second part lasts six steps, A4 and five that hold it, so
        // the rest due at 6 falls away.
        var tune = new Tune("", beatsPerMinute: 60, stepsPerBeat: 1) { { drum, "A5", "X ." }, { drum, "A4 -*5" } };
        Assert.Equal("0:1:880 1:1:100 3:1:100 5:1:100 0:6:440", Read(tune));
        Assert.Equal(6, tune.Length);
    }

    [Fact]
    public void A_wrong_note_says_what_is_wrong() =>
        Assert.Contains("H4", Assert.Throws<FormatException>(() => new Tune("", 60) { { drum, "A4 H4" } }).Message);

    [Fact]
    public void Whatever_recipes_are_made_of_can_be_heard_everywhere()
    {
        SoundClip[] sounds =
        [
            new SoundEffect("step on wood", Loud.Step) { Thud with { Volume = 0.6f }, Plank, Tap with { At = 0.012f } },
            new SoundEffect("step on gravel", Loud.Step)
            {
                Thud with { Volume = 0.2f },
                Tick.Scatter(18, 0.13f, semitones: 6, fading: true),
            },
            new SoundEffect("pistol", Loud.Hit, SoundSpace.Room) { Shot() },
            new SoundEffect("blast", Loud.Event, SoundSpace.Hall) { Shot(size: 5), Tick.Scatter(24, 0.9f, semitones: 8, fading: true) },
            new SoundEffect("cry", Loud.Hit, SoundSpace.Room) { Cry((330, 620, 240), Vowel.Aah, Vowel.Ooh) },
            new SoundEffect("squeal", Loud.Hit, SoundSpace.Room) { Cry((500, 900, 700), Vowel.Eeh, Vowel.Eeh) },
            new SoundEffect("gate", Loud.Hit, SoundSpace.Room) { Creak() },
            new SoundEffect("car", Loud.Machine, loopSeconds: 4) { Motor() },
            new SoundEffect("lorry", Loud.Machine, loopSeconds: 4) { Motor(hertz: 56) },
            new SoundEffect("wind", Loud.Weather, loopSeconds: 16) { Wind(16, new Gust(0, 6.5f, 420), new Gust(10, 8, 380)) },
            new SoundEffect("rain", Loud.Weather, loopSeconds: 8) { Rain() },
        ];
        Assert.Empty(sounds.AsParallel().SelectMany(sound => SoundFaults.Of(sound).Select(fault => $"{sound} {fault}")));
    }

    [Fact]
    public void What_ears_would_find_is_found()
    {
        // Clips and expected words are paired by position, so both arrays must keep the same order
        // and length. The seam comes from 441 hertz for 0.25 seconds: that is 110.25 waves, so the
        // loop ends a quarter of a wave away from where it begins.
        SoundClip[] faulty =
        [
            new SoundEffect("thud") { Thud },
            new SoundEffect("seam", loopSeconds: 0.25f) { new Tone { Pitch = 441, Seconds = 0.25f, Release = 0 } },
            new SoundEffect("spike") { new Tone { Pitch = 1000, Seconds = 0.001f, Release = 0.001f } },
            new SoundEffect("nothing"),
        ];
        string[] expected = ["on a phone", "begins again", "spiky", "no tones"];
        Assert.All(faulty.Zip(expected), pair => Assert.Contains(SoundFaults.Of(pair.First), fault => fault.Contains(pair.Second)));
    }

    [Fact]
    public void A_loop_has_no_seam_and_its_end_rings_on_over_its_beginning()
    {
        var samples = Samples.Of(new Tune("seam", beatsPerMinute: 240, space: new SoundSpace(Reverb: 0.5f, Echo: 0.5f))
        {
            { Instruments.Keys, "A3 . E4 ." },
        });
        // Left and right samples alternate, so the even ones give one number a frame, the unit in
        // which LoopStart counts.
        var left = samples.Data.ToArray().Where((_, i) => i % 2 == 0).ToArray();
        var steps = left.Zip(left.Skip(1), (a, b) => Math.Abs(a - b));
        // The jump from the last frame back to LoopStart may be no larger than the largest step
        // between neighbours.
        Assert.InRange(Math.Abs(left[samples.LoopStart] - left[^1]), 0, steps.Max());
        // One more round sounds like the one before it: all that ever echoes is there already.
        var round = samples.Frames - samples.LoopStart;
        Assert.Equal(Synth.Rate / 2, round);
        Assert.Equal(left[^1000], left[^(1000 + round)], 50.0);
        // Without this, two silent places would pass as equal.
        Assert.True(Math.Abs(left[^1000]) > 100);
    }

    /// <summary>
    /// A pattern's x or X plays this pitch, while a note name replaces it.
    /// </summary>
    static readonly Tone drum = new() { Pitch = 100 };

    static string Read(Tune tune) => string.Join(' ', tune.Compose().Select(tone =>
    {
        var note = $"{tone.At}:{tone.Seconds}:{tone.Pitch.Start:0}";
        return tone.Volume < 1 ? $"({note})" : note;
    }));
}
