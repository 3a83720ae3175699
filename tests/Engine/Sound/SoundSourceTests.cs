/*
 * Checks how a SoundSource keeps time and what the ear hears of it, without a sound device. The
 * constructor gives the source a clip of one second and puts it into a TestGame; the tests then
 * start it, let game time pass with Seconds, and read TimePosition and IsPlaying. Most checks lie
 * shortly before or after the end of the clip, so the times in a test add up and their order
 * matters.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class SoundSourceTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The release counts as part of the clip: 0.9 and 0.1 make one second, on which the sums in
    /// the tests rest.
    /// </summary>
    readonly SoundClip second = new SoundEffect("second") { new Tone { Seconds = 0.9f, Release = 0.1f } };
    readonly SoundSource source = new();

    public SoundSourceTests()
    {
        source.Clip = second;
        game.Add(new SceneObject("source") { source });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Without_a_sound_device_a_source_keeps_time_in_silence()
    {
        Assert.False(source.IsPlaying);
        source.Play();
        game.Seconds(0.5);
        Assert.Equal(0.5f, source.TimePosition, 3);
        game.Seconds(0.45);
        Assert.True(source.IsPlaying);
        game.Seconds(0.1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Pitch_is_speed_and_can_change_on_the_way()
    {
        source.Pitch = 0.5f;
        source.Play();
        game.Seconds(1);
        Assert.Equal(0.5f, source.TimePosition, 3);
        // The new speed counts from here on and leaves the position alone: 0.5 + 2 * 0.2 = 0.9,
        // and another 0.1 seconds would lead to 1.1, past the end.
        source.Pitch = 2;
        game.Seconds(0.2);
        Assert.Equal(0.9f, source.TimePosition, 3);
        game.Seconds(0.1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_on_until_it_no_longer_is_one()
    {
        source.Loops = true;
        source.Play();
        game.Seconds(60.25);
        // Sixty whole rounds drop out of the position. Once Loops is off, the round under way is
        // played to its end: 0.25 + 0.7 = 0.95 still plays, 1.05 does not.
        Assert.Equal(0.25f, source.TimePosition, 2);
        source.Loops = false;
        game.Seconds(0.7);
        Assert.True(source.IsPlaying);
        game.Seconds(0.1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_whole_game_can_be_paused_and_its_sources_still_count_as_playing()
    {
        source.Play();
        game.Seconds(0.5);
        Audio.IsPaused = true;
        game.Seconds(5);
        // Unlike a source's own Pause, the pause of the whole game leaves IsPlaying true, though
        // the position stands still at 0.5.
        Assert.True(source.IsPlaying);
        Audio.IsPaused = false;
        game.Seconds(0.4);
        Assert.True(source.IsPlaying);
        game.Seconds(0.2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_paused_source_does_not_play_and_goes_on_where_it_was()
    {
        source.Play();
        game.Seconds(0.5);
        source.Pause();
        game.Seconds(5);
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.Equal(0.5f, source.TimePosition, 3);
        // Play on a paused source resumes, but on a source that is already playing it starts again
        // from 0.
        source.Play();
        Assert.Equal(0, source.TimePosition);
        source.TimePosition = 0.8f;
        game.Seconds(0.25);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Repeats_are_never_alike_and_stay_within_their_range()
    {
        source.Clip = new SoundEffect("step", Loud.Step) { new Tone { Seconds = 1 } };
        var pitches = new List<float>();
        for (var i = 0; i < 20; i++)
        {
            // The clip lasts a second and is half over at most a little later than this round
            // ends, so Play meets a playing source and starts from 0. The position after half a
            // second, divided by 0.5, is therefore the speed really used. It varies from one Play
            // to the next while source.Pitch stays 1.
            source.Play();
            game.Seconds(0.5);
            pitches.Add(source.TimePosition / 0.5f);
        }
        Assert.All(pitches, pitch => Assert.InRange(pitch, Notes.Ratio(-1.51f), Notes.Ratio(1.51f)));
        Assert.All(pitches.Zip(pitches.Skip(1)), pair => Assert.True(MathF.Abs(pair.First - pair.Second) > 0.03f));
        Assert.Equal(1, source.Pitch);
    }

    [Fact]
    public void Slow_motion_is_not_heard()
    {
        Time.Scale = 0;
        source.Play();
        game.Seconds(0.5);
        Assert.Equal(0.5f, source.TimePosition, 3);
    }

    [Fact]
    public void An_inactive_object_is_silent_and_begins_anew_where_that_is_wanted()
    {
        source.Play();
        source.PlayOnce(second);
        source.Object.Active = false;
        Assert.False(source.IsPlaying);
        // Play on an inactive object is not kept for later: the source stays silent when the
        // object becomes active again.
        source.Play();
        source.Object.Active = true;
        Assert.False(source.IsPlaying);
        source.PlaysOnEnable = true;
        source.Object.Active = false;
        source.Object.Active = true;
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void Sounds_can_be_played_over_each_other()
    {
        source.PlayOnce(second);
        game.Seconds(0.5);
        source.Play();
        game.Seconds(0.7);
        // The single sound ended at 1.0 seconds, but the clip begun at 0.5 runs until 1.5. After
        // the next PlayOnce at 1.2 it is the other way round: at 1.7 the single sound alone keeps
        // IsPlaying true.
        Assert.True(source.IsPlaying);
        source.PlayOnce(second);
        game.Seconds(0.5);
        Assert.True(source.IsPlaying);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    /// <summary>
    /// Distance gives the loudness: at 6, between 2 and 10, it is (10 - 6) / (10 - 2) = 0.5, which
    /// halves the 0.447 and 1.342 heard at 2. The squares of those two add up to 2, as they do for
    /// 1 and 1 in the middle. A blend of 0.5 goes half the way in both loudness and direction.
    /// </summary>
    [Theory]
    [InlineData(0, 50, 1, 1)]
    [InlineData(1, 0, 1, 1)]
    [InlineData(1, 2, 0.447, 1.342)]
    [InlineData(1, -2, 1.342, 0.447)]
    [InlineData(1, 6, 0.224, 0.671)]
    [InlineData(0.5, 6, 0.581, 0.887)]
    [InlineData(1, 10, 0, 0)]
    public void Each_ear_hears_a_source_from_its_place(float blend, float x, float left, float right)
    {
        game.Add(new SceneObject("ear") { new SoundListener() }).Transform.Position = new Vector3(100, 0, 0);
        source.Transform.Position = new Vector3(100 + x, 0, 0);
        (source.SpatialBlend, source.MinDistance, source.MaxDistance, source.Rolloff) = (blend, 2, 10, Rolloff.Linear);
        var (heardLeft, heardRight) = Ear.Present.Hear(source);
        Assert.Equal(left, heardLeft, 3);
        Assert.Equal(right, heardRight, 3);
    }
}
