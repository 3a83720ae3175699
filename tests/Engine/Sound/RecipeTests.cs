using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class RecipeTests : IDisposable
{
    readonly TemporaryCache cache = new();

    public void Dispose() => cache.Dispose();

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
        var tune = new Tune("", beatsPerMinute: 60, stepsPerBeat: 1) { { drum, "A5", "X ." }, { drum, "A4 -*5" } };
        Assert.Equal("0:1:880 1:1:100 3:1:100 5:1:100 0:6:440", Read(tune));
        Assert.Equal(6, tune.Length);
    }

    [Fact]
    public void A_wrong_note_says_what_is_wrong() =>
        Assert.Contains("H4", Assert.Throws<FormatException>(() => new Tune("", 60) { { drum, "A4 H4" } }).Message);

    [Fact]
    public void The_common_sounds_are_equally_loud_and_begin_and_end_in_silence()
    {
        SoundClip[] clips =
        [
            .. typeof(CommonSounds).GetFields().Select(field => field.GetValue(null)).OfType<SoundClip>(),
            .. CommonSounds.Scale,
        ];
        Assert.InRange(clips.Length, 20, 99);
        Assert.All(clips, clip =>
        {
            var samples = Array.ConvertAll(Samples.Of(clip).Data.ToArray(), sample => sample / 32768f);
            Assert.InRange(samples.Max(MathF.Abs), 0.1f, 0.9f);
            Assert.InRange(10 * MathF.Log10(Loudness.Loudest(samples)), -14.5f, -12.5f);
            Assert.InRange(samples[..2].Concat(samples[^2..]).Max(MathF.Abs), 0, 0.001f);
            Assert.Equal(clip.Length, samples.Length / 2 / (float)Synth.Rate, 3);
        });
    }

    [Fact]
    public void A_loop_has_no_seam_and_its_end_rings_on_over_its_beginning()
    {
        var samples = Samples.Of(new Tune("seam", beatsPerMinute: 240, space: new SoundSpace(Reverb: 0.5f, Echo: 0.5f))
        {
            { Instruments.Keys, "A3 . E4 ." },
        });
        var left = samples.Data.ToArray().Where((_, i) => i % 2 == 0).ToArray();
        var steps = left.Zip(left.Skip(1), (a, b) => Math.Abs(a - b));
        Assert.InRange(Math.Abs(left[samples.LoopStart] - left[^1]), 0, steps.Max());
        // One more round sounds like the one before it: all that ever echoes is there already.
        var round = samples.Frames - samples.LoopStart;
        Assert.Equal(Synth.Rate / 2, round);
        Assert.Equal(left[^1000], left[^(1000 + round)], 50.0);
        Assert.True(Math.Abs(left[^1000]) > 100);
    }

    [Fact]
    public void Tunes_last_long_enough_not_to_bore()
    {
        SoundClip[] tunes = [CommonTunes.Title, CommonTunes.Play];
        Assert.All(tunes, tune => Assert.InRange(tune.Length, 30, 60));
    }

    static readonly Tone drum = new() { Pitch = 100 };

    static string Read(Tune tune) => string.Join(' ', tune.Compose().Select(tone =>
    {
        var note = $"{tone.At}:{tone.Seconds}:{tone.Pitch.Start:0}";
        return tone.Volume < 1 ? $"({note})" : note;
    }));
}
