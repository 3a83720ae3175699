/*
 * Tests the tween engine behind ITweenAnimation, which hands out string ids for tweens and
 * sequences and takes those ids in later calls. The engine is also a component, so it has to be in
 * the scene for its tweens to advance with the frames. Most tests move the ball along x and count
 * actions in done. Waiting times are chosen to fall clearly before or after the moment of
 * interest, since time advances in whole frames.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class TweenTests : IDisposable
{
    readonly TestGame game = new();
    readonly Transform ball = new SceneObject("ball").Transform;
    readonly ITweenAnimation tweens = new TweenEngineAPI();
    int done;

    public TweenTests()
    {
        game.Add(ball.Object);
        game.Add(new SceneObject("tweens") { (Component)tweens });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Linear by default, so that the position directly shows how much of the time has passed.
    /// </summary>
    string Move(float x, float seconds, Ease ease = Ease.Linear)
    {
        var id = tweens.LocalMoveX(ball, x, seconds);
        tweens.SetEase(id, ease);
        return id;
    }

    [Fact]
    public void A_tween_waits_starts_from_what_is_there_then_and_ends_exactly()
    {
        var id = tweens.LocalMove(ball, new Vector3(0, 20, 0), 1);
        tweens.SetDelay(id, 0.5f);
        tweens.SetRelative(id, true);
        tweens.OnStart(id, () => done += 10);
        tweens.OnComplete(id, () => done++);
        game.Seconds(0.4);
        // Moved during the delay: the relative tween must read its start when the delay is over,
        // and so ends at 1 + 20 = 21 and not at 20.
        ball.LocalPosition = Vector3.One;
        Assert.Equal(0, done);
        game.Seconds(1.2);
        Assert.Equal(new Vector3(1, 21, 1), ball.LocalPosition);
        // The start adds ten and the end adds one, so 11 means that each ran exactly once.
        Assert.Equal(11, done);
        // An id whose tween has ended may still be passed in, and nothing happens.
        tweens.Kill(id);
        tweens.Complete(id);
        Assert.Equal(11, done);
    }

    [Fact]
    public void A_counter_slows_down_towards_its_end()
    {
        var gold = 0.0;
        tweens.SetEase(tweens.To(() => gold, value => gold = value, 2000, 2.5f), Ease.OutCubic);
        game.Seconds(1.25);
        // Halfway, OutCubic has reached 1 - 0.5³ = 0.875, and 0.875 * 2000 = 1750. The tolerance
        // allows for whole frames, while the end below has to be exact.
        Assert.Equal(1750, gold, 10.0);
        game.Seconds(1.3);
        Assert.Equal(2000, gold);
    }

    [Fact]
    public void A_delayed_action_runs_once()
    {
        // Without members the sequence consists of the interval alone. The action runs once in
        // 3.45 seconds, even though -1 is passed.
        var id = tweens.CreateSequence(null, -1);
        tweens.AppendInterval(id, 0.5f);
        tweens.OnComplete(id, () => done++);
        game.Seconds(0.45);
        Assert.Equal(0, done);
        game.Seconds(3);
        Assert.Equal(1, done);
    }

    [Fact]
    public void An_endless_sequence_keeps_time_until_it_is_killed()
    {
        var up = Move(10, 0.2f);
        var down = Move(0, 0.2f);
        tweens.OnComplete(down, () => done++);
        var id = tweens.CreateSequence([up, down], -1);
        tweens.AppendInterval(id, 0.6f);
        Assert.Equal(1, tweens.GetDuration(id), 0.001f);
        // A round lasts 0.2 + 0.2 + 0.6 = 1 second. After 20.2 seconds twenty rounds are over and
        // the ball is near the end of its way up. Losing a part of a frame per round would add up
        // and miss this range.
        game.Seconds(20.2);
        Assert.Equal(20, done);
        Assert.InRange(ball.LocalPosition.X, 8, 10);
        tweens.Kill(id);
        var place = ball.LocalPosition;
        game.Seconds(2);
        Assert.Equal(place, ball.LocalPosition);
        // Killing the sequence a second time, or a member after its sequence, does no harm.
        tweens.Kill(id);
        tweens.Kill(up);
    }

    [Fact]
    public void Complete_jumps_to_the_end_with_all_actions()
    {
        var id = Move(10, 1);
        tweens.SetDelay(id, 1);
        tweens.OnComplete(id, () => done++);
        // Works at once, even though the delay of a second has not begun to run.
        tweens.Complete(id);
        Assert.Equal((10, 1), (ball.LocalPosition.X, done));

        var first = Move(20, 1);
        tweens.OnComplete(first, () => done++);
        var both = tweens.CreateSequence([first, Move(5, 1)], -1);
        tweens.OnComplete(both, () => done++);
        game.Seconds(0.5);
        // Both actions fire, including that of the unfinished first member, and the ball takes the
        // end of the last one. The sequence then stays ended in spite of its -1.
        tweens.Complete(both);
        Assert.Equal((5, 3), (ball.LocalPosition.X, done));
        game.Seconds(3);
        Assert.Equal((5, 3), (ball.LocalPosition.X, done));
    }

    [Fact]
    public void Restart_plays_a_sequence_from_where_it_began()
    {
        var id = tweens.CreateSequence("view", true);
        tweens.Append(id, Move(10, 0.5f));
        tweens.Append(id, Move(0, 0.5f));
        tweens.GoTo(id, 0);
        tweens.Restart(id);
        game.Seconds(0.75);
        tweens.Restart(id);
        // The restart puts the ball back at once, without waiting for a frame. A quarter of a
        // second later it is halfway through the first move.
        Assert.Equal(0, ball.LocalPosition.X);
        game.Seconds(0.25);
        Assert.InRange(ball.LocalPosition.X, 4, 6);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_action_at_the_end_can_play_it_again(bool restartsFromItsLastPart)
    {
        var last = Move(0, 0.2f);
        var id = tweens.CreateSequence([Move(10, 0.2f), last], 1);
        tweens.OnComplete(restartsFromItsLastPart ? last : id, () =>
        {
            // Runs one and two restart and the third does not, which makes three runs of 0.4
            // seconds. At 0.55 the second run is 0.15 seconds old, with the ball near 7.5.
            if (++done < 3)
                tweens.Restart(id);
        });
        game.Seconds(0.55);
        Assert.Equal(1, done);
        Assert.InRange(ball.LocalPosition.X, 5, 9);
        game.Seconds(2);
        // A duration of 0 shows that the finished sequence is gone.
        Assert.Equal((3, 0), (done, tweens.GetDuration(id)));
    }

    [Fact]
    public void What_is_ending_cannot_be_completed_once_more()
    {
        var first = Move(1, 0.1f);
        var second = Move(2, 0.1f);
        // The two complete each other from their own actions. A tween must count as ended before
        // its action runs, or the calls would go round without end.
        Completes(first, second);
        Completes(second, first);

        var last = Move(3, 0.2f);
        var sequence = tweens.CreateSequence([Move(2, 0.1f), last], 1);
        Completes(last, sequence);
        Completes(sequence, sequence);

        var size = 0f;
        // Needs a value before the call, because the setter captures the variable and receives the
        // real id only when To returns.
        var growth = "";
        growth = tweens.To(() => size, value =>
        {
            size = value;
            tweens.Complete(growth);
        }, 5f, 0.1f);
        Completes(growth, growth);

        game.Seconds(1);
        // One action each for first, second, last, sequence and growth makes five. Completing from
        // within the setter still leaves the size at its end value.
        Assert.Equal((5, 5, 3), (done, size, ball.LocalPosition.X));

        void Completes(string id, string other) => tweens.OnComplete(id, () =>
        {
            done++;
            tweens.Complete(other);
        });
    }

    [Fact]
    public void A_sequence_keeps_its_order_whatever_happens_to_its_members()
    {
        List<int> order = [];
        string[] moves = [Member(0), Member(1), Member(2), Member(3)];
        tweens.CreateSequence(moves, 2);
        game.Frames(3);
        // Completing a member ahead of its turn runs its action now, yet it plays again in its
        // place. The killed member is missing from both rounds, hence 2 and 0, then 2 and 3, then
        // 0, 2 and 3.
        tweens.Complete(moves[2]);
        tweens.Kill(moves[1]);
        game.Seconds(0.1);
        Assert.Equal([2, 0], order);
        game.Seconds(1);
        Assert.Equal([2, 0, 2, 3, 0, 2, 3], order);

        var alone = Move(1, 0.1f);
        var empty = tweens.CreateSequence([alone], 3);
        tweens.OnComplete(empty, () => done++);
        game.Frames(3);
        // With its only member killed, the sequence has nothing left to wait for and completes at
        // once, despite its three loops.
        tweens.Kill(alone);
        Assert.Equal(1, done);

        string Member(int number)
        {
            var id = Move(number, 0.1f);
            tweens.OnComplete(id, () => order.Add(number));
            return id;
        }
    }

    [Fact]
    public void A_sequence_waits_as_a_tween_does()
    {
        var (told, ended) = (new List<double>(), new List<double>());
        // A tween and a sequence around an equal tween get the same delay. Both must start and end
        // in the same frame.
        foreach (var id in (string[])[Move(1, 0.2f), tweens.CreateSequence([Move(1, 0.2f)], 1)])
        {
            tweens.SetDelay(id, 0.5f);
            tweens.OnStart(id, () => told.Add(Time.Now));
            tweens.OnComplete(id, () => ended.Add(Time.Now));
        }
        game.Seconds(1);
        Assert.Equal(told[0], told[1]);
        Assert.Equal(ended[0], ended[1]);
    }

    [Fact]
    public void Both_time_scales_count()
    {
        tweens.GlobalTimeScale(3);
        var id = Move(10, 0.8f);
        // The scales multiply: 3 * 0.33 = 0.99, so 0.8 seconds take about 0.81. That lies between
        // the checks at 0.75 and 0.85.
        tweens.SetTimeScale(id, 0.33f);
        tweens.OnComplete(id, () => done++);
        game.Seconds(0.75);
        Assert.Equal(0, done);
        game.Seconds(0.1);
        Assert.Equal(1, done);
    }

    [Fact]
    public void A_tween_ends_silently_with_its_target()
    {
        tweens.OnComplete(Move(10, 0.1f), () => done++);
        var endless = tweens.CreateSequence([Move(10, 0.1f)], -1);
        // The interval has no target of its own. Once the ball is gone, it must not keep the
        // endless sequence alive.
        tweens.AppendInterval(endless, 0.1f);
        game.Frames(2);
        ball.Object.Destroy();
        game.Seconds(1);
        Assert.Equal(0, done);
        Assert.Equal(0, tweens.GetDuration(endless));
    }

    [Fact]
    public void A_failing_setter_ends_its_tween_alone()
    {
        tweens.To(() => 0f, _ => throw new InvalidOperationException("broken"), 1f, 1);
        Move(10, 0.5f);
        game.Seconds(1);
        Assert.Equal(10, ball.LocalPosition.X);
        // A single failure shows that the setter was not called again after it threw.
        Assert.Single(game.TakeFailures());
    }

    [Theory]
    [InlineData(LoopType.Restart, 10)]
    [InlineData(LoopType.Yoyo, 0)]
    [InlineData(LoopType.Incremental, 20)]
    public void Loops(LoopType type, float end)
    {
        // Two loops of 0.5 seconds: Restart ends at 10 again, Yoyo comes back to 0, and
        // Incremental adds the second way to the first and ends at 20.
        tweens.SetLoops(Move(10, 0.5f), 2, type);
        game.Seconds(1.1);
        Assert.Equal(end, ball.LocalPosition.X, 0.001f);
    }

    [Fact]
    public void Every_curve_leads_from_0_to_1()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 0.001f);
            Assert.Equal(1, Easing.At(ease, 1), 0.001f);
            // Some curves overshoot, so the middle may lie outside 0 to 1, but only within these
            // limits.
            Assert.InRange(Easing.At(ease, 0.5f), -0.6f, 1.6f);
        }
        Assert.Equal(0.25f, Easing.At(Ease.InQuad, 0.5f));
        Assert.Equal(0.5f, Easing.At(Ease.InOutQuint, 0.5f));
        Assert.True(Easing.At(Ease.OutBack, 0.7f) > 1);
    }
}
