/*
 * Tries out the nodes that sounds are built of: gates, picks, sequences, delays, repeats and
 * curves. Event wraps a tree of nodes, Play sends a request down through it to the sounds, and the
 * tests look at the sources returned or at Heard. A gate that lets nothing through returns null.
 * Time passes only where a test lets seconds or frames go by, so calls in between fall into the
 * same moment.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class SoundNodeTests : SoundTest
{
    [Fact]
    public void Gates_let_through_what_may_be_heard()
    {
        var distance = Event(new SoundNodeListenerDistance { Distance = 50, Output = Sound(1) });
        Game.Expect("event listener is null!");
        Assert.Null(distance.Play(default));
        Game.Add(new SceneObject("ear") { new SoundListener() });
        // The limit itself still counts: 50 is heard, 50.1 is not.
        Assert.Single(distance.Play(new Vector3(50, 0, 0))!);
        Assert.Null(distance.Play(new Vector3(50.1f, 0, 0)));

        var often = Event(new SoundNodeTimeAccess { Output = Sound(1) });
        Assert.NotNull(often.Play(default));
        Assert.Null(often.Play(default));
        Game.Seconds(0.13);
        Assert.NotNull(often.Play(default));

        var rare = Event(new SoundNodeProbability { Probability = 0.25f, Output = Sound(1) });
        // Of 400 tries at 0.25 about 100 should be heard. The limits lie some 3.5 standard
        // deviations away, so chance alone seldom fails this.
        Assert.InRange(Enumerable.Range(0, 400).Count(_ => rare.Play(default) is not null), 70, 130);
    }

    [Fact]
    public void Picks_do_not_repeat_themselves_and_always_find_one()
    {
        var alternating = Event(new SoundNodeRandomContainer { UniqueRandomElementsCount = 2, Events = { Sound(1), Sound(2) } });
        // Only within a pair must the two differ; the last of one pair may be the first of the
        // next.
        Assert.DoesNotContain(Picks(alternating, 20).Chunk(2), pair => pair[0] == pair[1]);
        // Nine different ones cannot be had from three, so each round of three must bring all of
        // them.
        var greedy = Event(new SoundNodeRandomContainer { UniqueRandomElementsCount = 9, Events = { Sound(1), Sound(2), Sound(3) } });
        Assert.All(Picks(greedy, 21).Chunk(3), round => Assert.Equal(3, round.Distinct().Count()));
        Game.Expect("event events is null!");
        Assert.Null(Event(new SoundNodeRandomContainer()).Play(default));
    }

    [Fact]
    public void Sequences_go_on_and_begin_anew_after_a_pause()
    {
        var steps = Event(new SoundNodeSequenceContainer { TimeToResetSequence = 2, Events = { Sound(1), Sound(2), Sound(3) } });
        Assert.Equal(["1", "2", "3", "1", "2"], Picks(steps, 5));
        // Five picks ended on 2. A pause of 1.9 seconds is below the limit, so 3 follows; after
        // 2.1 seconds it begins with 1, though 3 would be next again.
        Game.Seconds(1.9);
        Assert.Equal(["3", "1", "2"], Picks(steps, 3));
        Game.Seconds(2.1);
        Assert.Equal(["1"], Picks(steps, 1));
    }

    [Fact]
    public void Delays_and_repeats_keep_their_time_while_the_game_stands_still()
    {
        // With the scale at zero the game stands still, yet the delay of 0.5 seconds must run out
        // between 0.4 and 0.6.
        Time.Scale = 0;
        Event(new SoundNodeDelay { Delay = new(0.5f, 0.5f), Output = Sound(1) }).Play(default);
        Game.Seconds(0.4);
        Assert.Equal("", Heard);
        Game.Seconds(0.2);
        Assert.Equal("1", Heard);
        Game.Seconds(1);
        var repeated = Event(new SoundNodeRepeater { Output = new SoundNodeBlendContainer { Events = { Sound(1), Sound(2) } } });
        repeated.Play(default);
        Game.Seconds(1.5);
        // After 1.5 seconds sound 1 is over and 2 still plays; a second later the repeat has begun
        // both again. Once the object is destroyed no further round may come.
        Assert.Equal("2", Heard);
        Game.Seconds(1);
        Assert.Equal("1 2", Heard);
        repeated.Object.Destroy();
        Game.Seconds(5);
        Assert.Equal("", Heard);
    }

    [Fact]
    public void A_number_steers_a_sound_along_a_curve()
    {
        // Speed 5 lies halfway along the curve and gives pitch 1. The volume has no Id and follows
        // the share of the sound already played: a quarter after one second, hence 0.25.
        var engine = Event(new SoundNodePitchParameter
        {
            Id = "speed",
            Curve = { { 0, 0.5f }, { 10, 1.5f } },
            LerpDown = 60,
            Output = new SoundNodeVolumeParameter { Curve = { { 0, 0 }, { 1, 1 } }, Output = Sound(4) },
        });
        var source = engine.Play(default)![0];
        Assert.Equal((0.5f, 0), (source.Pitch, source.Volume));
        engine.UpdateParameter("speed", 5);
        Game.Seconds(1);
        Assert.Equal(1, source.Pitch, 2);
        Assert.Equal(0.25f, source.Volume, 1);
        engine.UpdateParameter("speed", 0);
        Game.Frames(1);
        // One frame is enough to fall back, given this LerpDown.
        Assert.Equal(0.5f, source.Pitch, 2);
    }

    [Fact]
    public void Quick_repeats_are_all_heard_and_a_stop_reaches_them_all()
    {
        var gun = Event(new SoundNodeDelay { Delay = new(0.1f, 0.1f), Output = Sound(1) });
        for (var shot = 0; shot < 3; shot++)
        {
            gun.Play(default);
            Game.Seconds(0.05);
        }
        // Asked for at 0, 0.05 and 0.1 seconds, the shots sound at 0.1, 0.15 and 0.2. At 0.15 two
        // are heard, at 0.25 all three.
        Assert.Equal("1 1", Heard);
        Game.Seconds(0.1);
        Assert.Equal("1 1 1", Heard);
        gun.Play(default);
        // The stop must also call off the shot whose delay is still running, or it would be heard
        // 0.1 seconds later.
        gun.Stop();
        Game.Seconds(0.2);
        Assert.Equal("", Heard);
    }

    [Fact]
    public void Each_play_follows_its_curve_to_the_end_and_all_hear_a_new_number()
    {
        var wave = Event(new SoundNodeVolumeParameter
        {
            Curve = { { 0, 1 }, { 1, 0 } },
            Output = new SoundNodePitchParameter { Id = "speed", Curve = { { 0, 1 }, { 1, 0.5f } }, Output = Sound(2) },
        });
        var first = wave.Play(default)![0];
        Game.Seconds(1);
        var second = wave.Play(default)![0];
        // The sound lasts two seconds. The first play is halfway and at 0.5, the second just
        // begins at 1; 0.6 seconds later they are at 0.8 and 0.3 of their length, which gives 0.2
        // and 0.7. The new speed reaches both at once.
        Assert.Equal([0.5f, 1], Volumes());
        wave.UpdateParameter("speed", 1);
        Game.Seconds(0.6);
        Assert.Equal([0.2f, 0.7f], Volumes());
        Assert.Equal((0.5f, 0.5f), (first.Pitch, second.Pitch));
        wave.Stop();
        Assert.Equal("", Heard);

        float[] Volumes() => [MathF.Round(first.Volume, 1), MathF.Round(second.Volume, 1)];
    }

    [Fact]
    public void A_stop_never_reaches_a_source_that_plays_something_else_by_now()
    {
        var blend = Event(new SoundNodeBlendContainer { Events = { Sound(1), Sound(2) } });
        blend.Play(default);
        // Long enough for both sounds to end, so that their sources are free for the two played
        // next. Destroying the old event must not silence these.
        Game.Seconds(3.1);
        Library.Play(5, default);
        Library.Play(4, default);
        blend.Object.Destroy();
        Game.Frames(2);
        Assert.Equal("4 5", Heard);
    }

    /// <summary>
    /// All picks fall into the same moment. A play that gives no source throws here.
    /// </summary>
    static List<string> Picks(SoundNodePlay sound, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => sound.Play(default)![0].Clip!.Name)];
}
