/*
 * Tests the mixed sound itself: fades, groups, ducking, Doppler shift and limits. Each test steers
 * the source and calls Hear, which runs frames and mixes one picture's worth of samples after
 * each. Hear answers a peak that can be compared with an earlier one, and keeps all samples in
 * heard for tests that look at the wave. The voices are a global that the constructor sets and
 * Dispose clears.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>What comes out of the loudspeakers, frame by frame.</summary>
public sealed class MixTests : IDisposable
{
    /// <summary>
    /// Samples for each ear in one picture at 60 pictures a second; the buffer holds twice as many,
    /// left and right in turn.
    /// </summary>
    const int FramesOfPicture = Synth.Rate / 60;

    static readonly SoundClip hum = new SoundEffect("hum", loopSeconds: 0.5f)
    {
        new Tone { Pitch = 100, Seconds = 0.5f, Attack = 0.1f, Release = 0.1f },
    };
    static readonly SoundClip coin = new SoundEffect("coin", Loud.Hit.InTune) { new Tone { Pitch = 100, Seconds = 0.4f } };

    readonly TemporaryCache cache = new();
    readonly TestGame game = new();
    readonly SoundSource source = new() { Clip = hum, Loops = true };
    readonly List<float> heard = [];

    public MixTests()
    {
        // Waits until both clips are ready, so that the first Play is not silent for want of
        // samples. The cache already exists, since fields are set before this runs.
        hum.Prepare().Wait();
        coin.Prepare().Wait();
        Audio.Voices = new Voices();
        game.Add(new SceneObject("source") { source });
    }

    public void Dispose()
    {
        Audio.Voices = null;
        game.Dispose();
        cache.Dispose();
    }

    /// <summary>Plays on, and answers the loudest sample of the last frame.</summary>
    float Hear(double seconds = 0.2)
    {
        // Reused for each frame, so the answer covers the last one only. With 0.2 seconds that is
        // the twelfth, which leaves a fade time to finish; the fade itself stays in heard.
        var stereo = new float[FramesOfPicture * 2];
        for (var i = 0; i < seconds * 60; i++)
        {
            game.Frames(1);
            Audio.Voices!.Mix(stereo);
            heard.AddRange(stereo);
        }
        return stereo.Max(MathF.Abs);
    }

    [Fact]
    public void Whatever_begins_changes_or_ends_does_so_without_a_click()
    {
        source.Play();
        var full = Hear();
        Assert.InRange(full, 0.2f, 0.9f);
        source.Volume = 0.5f;
        // The last argument is the number of decimals compared, here two.
        Assert.Equal(full / 2, Hear(), 2);
        source.Pause();
        Assert.Equal(0, Hear());
        source.Play();
        Assert.Equal(full / 2, Hear(), 2);
        Audio.IsPaused = true;
        Assert.Equal(0, Hear());
        Audio.IsPaused = false;
        Assert.Equal(full / 2, Hear(), 2);
        // Starts again while still sounding, then plays past the loop's end at 0.5 seconds: two
        // more places where a click could arise.
        source.Play();
        Hear(0.55);
        source.Object.Active = false;
        Assert.Equal(0, Hear());

        // A hum of 100 hertz moves by no more than this from one sample to the next.
        var steepest = full * MathF.Tau * 100 / Synth.Rate * 2;
        // Left and right alternate, so the neighbour in the same ear is two further on. The limit
        // is the steepest slope of a sine of this loudness, doubled for slack.
        var jumps = heard.Zip(heard.Skip(2), (a, b) => MathF.Abs(a - b));
        Assert.InRange(jumps.Max(), 0, steepest);
    }

    [Fact]
    public void Groups_make_their_sounds_softer_together()
    {
        var mixer = new SoundMixer
        {
            new SoundGroup("All", "Volume") { new SoundGroup("Ui", "Ui Volume"), new SoundGroup("Music") },
        };
        source.Group = mixer.Group("Ui");
        source.Play();
        var full = Hear();
        // -6.02 decibels is a factor of one half. The same on the group around it halves once
        // more, to a quarter.
        Assert.True(mixer.Set("Ui Volume", -6.02f));
        Assert.Equal(full / 2, Hear(), 2);
        Assert.True(mixer.Set("Volume", -6.02f));
        Assert.Equal(full / 4, Hear(), 2);
        Assert.True(mixer.Set("Volume", -184));
        Assert.Equal(0, Hear());
        Assert.Equal(-184, mixer.Get("Volume"));
        // The Music group was given no name for its volume, so there is nothing to set or get.
        Assert.False(mixer.Set("Music", 0));
        Assert.Null(mixer.Get("Music"));
        Assert.Same(mixer, source.Group!.Mixer);
    }

    [Fact]
    public void Music_makes_room_for_a_moment_and_comes_back()
    {
        var mixer = new SoundMixer { new SoundGroup("Music") };
        source.Group = mixer.Group("Music");
        source.Play();
        var full = Hear();
        source.Group!.StepBack(0.5f);
        Assert.Equal(full / 4, Hear(0.4), 2);
        // 0.9 seconds after stepping back the music is on its way up again, and after 1.7 it is
        // back in full.
        Assert.InRange(Hear(0.5), full * 0.4f, full * 0.8f);
        Assert.Equal(full, Hear(0.8), 2);
    }

    [Fact]
    public void Ten_coins_at_once_are_as_loud_as_one_unless_each_has_its_place()
    {
        source.PlayOnce(coin);
        var one = Hear();
        // The coin lasts 0.4 seconds, so after 0.7 in all it is over and cannot add to the next
        // ones.
        Hear(0.5);
        for (var i = 0; i < 10; i++)
            source.PlayOnce(coin);
        Assert.Equal(one, Hear(), 2);
        Hear(0.5);
        source.SpatialBlend = 1;
        for (var i = 0; i < 3; i++)
            source.PlayOnce(coin);
        // With a place in space the three add up instead of counting as one.
        Assert.True(Hear() > one * 1.5f);
    }

    [Fact]
    public void What_comes_nearer_sounds_higher_and_what_is_put_elsewhere_does_not()
    {
        (source.SpatialBlend, source.Doppler, source.Falloff) = (1, 1, new Curve { { 0, 1 } });
        source.Transform.Position = new Vector3(0, 0, 500);
        source.Play();
        Assert.Equal(100, HertzAt(0), 1.0);
        // Sound travels 343 metres a second: coming nearer at 60 gives 343 / 283 of the pitch,
        // about 121 hertz, and going away 343 / 403, about 85.
        Assert.Equal(100 * 343 / (343 - 60), HertzAt(-60), 1.0);
        Assert.Equal(100 * 343 / (343 + 60), HertzAt(60), 1.0);
        source.Transform.Position = new Vector3(0, 0, 9000);
        // The jump of thousands of metres must not be taken for speed.
        Assert.Equal(100, HertzAt(0), 1.0);

        double HertzAt(float speed)
        {
            heard.Clear();
            // Two seconds of movement, of which the count below uses the last 1.5.
            for (var i = 0; i < 120; i++)
            {
                source.Transform.Position += new Vector3(0, 0, speed / 60);
                Hear(1 / 60.0);
            }
            // The first half second is the way to the new pitch.
            var left = heard.Where((_, i) => i % 2 == 0).Skip(Synth.Rate / 2).ToList();
            // Counts upward crossings of zero, one for each wave, and divides by the seconds
            // counted. One wave more or less changes the result by 0.67 hertz, within the
            // tolerance of 1.
            return left.Zip(left.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0) / 1.5;
        }
    }

    [Fact]
    public void Any_number_of_sounds_at_once_stays_below_full_scale()
    {
        for (var i = 0; i < 100; i++)
            source.PlayOnce(hum);
        // A hundred hums added up would go far beyond 1; the lower bound makes sure they are not
        // simply muted.
        Assert.InRange(Hear(), 0.7f, 1);
    }

    [Fact]
    public void A_minimised_game_is_silent_and_goes_on_where_it_was()
    {
        source.Play();
        Hear();
        var voices = Audio.Voices!;
        voices.IsResting = true;
        Assert.Equal(0, Hear(0.5));
        voices.IsResting = false;
        // No second Play is needed: the source kept its voice while resting.
        Assert.True(Hear() > 0.2f);
    }

    [Fact]
    public void A_new_run_begins_in_silence()
    {
        source.Play();
        Hear();
        Game.Reset();
        // The voices are the same as before the reset, so they must have let go of the hum.
        Assert.Equal(0, Hear());
    }
}
