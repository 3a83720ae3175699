/*
 * Checks when routines begin, wait, go on and end. The constructor puts an owner into a TestGame
 * and lets one frame pass; each test then runs iterators on the owner, moves the game by frames
 * and looks at the words they left in the list of things seen. A routine can wait for another by
 * yielding what Run returned, so several tests use an outer routine to see when an inner one
 * counts as over.
 */
using System.Runtime.CompilerServices;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    public sealed class Owner : Component;

    readonly TestGame game = new();
    readonly Owner owner = new();
    readonly List<string> seen = [];

    public RoutineTests()
    {
        game.Add(new SceneObject("owner") { owner });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>How many frames pass until a routine goes on after one wait, begun between two frames.</summary>
    int FramesUntil(Wait wait, double secondsPerFrame = 0.016)
    {
        // Run carries the iterator to its first wait at once, so done can change during a frame at
        // the earliest. It is looked at before each frame, hence 1 means that the first frame was
        // enough, and -1 that the wait outlasted 100 frames.
        var done = false;
        owner.Run(Steps());
        for (var frames = 0; frames < 100; frames++)
        {
            if (done)
                return frames;
            game.Frame(secondsPerFrame);
        }
        return -1;

        IEnumerator<Wait> Steps()
        {
            yield return wait;
            done = true;
        }
    }

    [Fact]
    public void Each_wait_takes_its_time()
    {
        Assert.Equal(1, FramesUntil(Wait.Frame));
        Assert.Equal(1, FramesUntil(Wait.FrameEnd));
        Assert.Equal(1, FramesUntil(Wait.Seconds(0)));
        // After three frames 0.09 seconds have passed, after four 0.12, so the fourth is the first
        // to reach 0.1.
        Assert.Equal(4, FramesUntil(Wait.Seconds(0.1f), 0.03));
        Assert.Equal(1, FramesUntil(Wait.Until(() => true)));
        Assert.Equal(1, FramesUntil(Wait.Until(Task.CompletedTask)));
        Assert.Equal(1, FramesUntil(Wait.Step, 0.02));

        Time.Scale = 0;
        // With time standing still, game seconds never add up, while real seconds take the same
        // four frames as before.
        Assert.Equal(-1, FramesUntil(Wait.Seconds(0.1f), 0.03));
        Assert.Equal(4, FramesUntil(Wait.RealSeconds(0.1f), 0.03));
    }

    [Fact]
    public void It_begins_inside_the_call_and_waits_for_others_without_losing_a_frame()
    {
        owner.Run(Outer());
        Assert.Equal(["outer", "inner"], seen);
        // The frame that ends the inner routine also carries on the outer one, so waiting for
        // another routine costs no frame of its own.
        game.Frames(1);
        Assert.Equal(["outer", "inner", "inner ends", "outer ends"], seen);

        IEnumerator<Wait> Outer()
        {
            seen.Add("outer");
            yield return owner.Run(Inner());
            seen.Add("outer ends");
        }

        IEnumerator<Wait> Inner()
        {
            seen.Add("inner");
            yield return Wait.Frame;
            seen.Add("inner ends");
        }
    }

    [Fact]
    public void Two_waits_for_the_end_of_the_frame_span_two_frames()
    {
        owner.Run(Steps());
        game.Frames(1);
        Assert.Equal(["one"], seen);
        game.Frames(1);
        Assert.Equal(["one", "two"], seen);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.FrameEnd;
            seen.Add("one");
            yield return Wait.FrameEnd;
            seen.Add("two");
        }
    }

    /// <summary>
    /// The flag tells whether the routine ends. Disabling the component is the one case that lets
    /// it run on.
    /// </summary>
    public static TheoryData<string, bool> Ends => new()
    {
        { "stop", true },
        { "stop from inside", true },
        { "deactivate", true },
        { "destroy", true },
        { "destroy the component", true },
        { "disable the component", false },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void It_ends_with_its_object_and_tidies_up(string how, bool ends)
    {
        Routine? routine = null;
        // Run begins Waits inside the call, and Waits begins Steps, so routine is set before the
        // first frame passes.
        owner.Run(Waits());
        game.Frames(1);
        if (how == "stop")
            routine!.Stop();
        else if (how == "deactivate")
            owner.Object.Active = false;
        else if (how == "destroy")
            owner.Object.DestroyNow();
        else if (how == "destroy the component")
            owner.DestroyNow();
        else if (how == "disable the component")
            owner.Enabled = false;
        game.Frames(1);
        game.Frames(1);
        Assert.Equal(ends, seen.Contains("tidy"));
        Assert.Equal(!ends, routine!.IsRunning);
        // A second Stop must not tidy up again. For the disabled component this is the first Stop:
        // it runs the finally block and lets the waiting routine go on within the call, as the two
        // checks below need both words without another frame.
        routine.Stop();
        Assert.Single(seen, "tidy");
        // Stopping the inner routine wakes the one that waits for it. Deactivating or destroying
        // ends both, since they have the same owner, so the waiting one never goes on.
        Assert.Equal(how.StartsWith("stop") || !ends, seen.Contains("went on"));

        IEnumerator<Wait> Waits()
        {
            yield return routine = owner.Run(Steps());
            seen.Add("went on");
        }

        IEnumerator<Wait> Steps()
        {
            try
            {
                while (true)
                {
                    yield return Wait.Frame;
                    if (how == "stop from inside")
                        routine!.Stop();
                }
            }
            finally
            {
                seen.Add("tidy");
            }
        }
    }

    [Fact]
    public void Who_keeps_one_that_has_ended_keeps_nothing_that_it_knew()
    {
        var (routine, known) = Begin();
        game.Frames(2);
        GC.Collect();
        Assert.Equal((false, false), (routine.IsRunning, known.IsAlive));

        // The array is made in a method that must not be inlined, so that no local of the test
        // itself keeps it alive. The iterator holds it as its parameter; the weak reference can
        // die only if the ended Routine has let go of the iterator.
        [MethodImpl(MethodImplOptions.NoInlining)]
        (Routine Routine, WeakReference Known) Begin()
        {
            var town = new int[1000];
            return (owner.Run(Walk(town)), new WeakReference(town));
        }

        static IEnumerator<Wait> Walk(int[] town)
        {
            yield return Wait.Frame;
            town[0]++;
        }
    }

    [Fact]
    public void An_inactive_object_runs_none()
    {
        owner.Object.Active = false;
        // The message is announced before the call that causes it. Run still returns a Routine,
        // one that isn't running, so callers needn't check for null.
        game.Expect("Owner can't run a routine");
        Assert.False(owner.Run(Steps()).IsRunning);
        Assert.Empty(seen);

        IEnumerator<Wait> Steps()
        {
            seen.Add("began");
            yield return Wait.Frame;
        }
    }

    [Fact]
    public void One_that_fails_counts_as_ended_for_those_who_wait_for_it()
    {
        owner.Run(Outer());
        game.Frames(1);
        Assert.Equal(["went on"], seen);
        // The exception doesn't come out of the frame; the game collects it, and the test takes it
        // from there.
        Assert.Single(game.TakeFailures());

        IEnumerator<Wait> Outer()
        {
            yield return owner.Run(Fails());
            seen.Add("went on");
        }

        static IEnumerator<Wait> Fails()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void Repeated_calls_go_on_while_the_object_is_inactive()
    {
        var calls = 0;
        var repeat = owner.Repeat(() => calls++, everySeconds: 0.05f, afterSeconds: 0.02f);
        owner.Object.Active = false;
        for (var i = 0; i < 10; i++)
            game.Frame(0.01);
        // Ten frames make 0.1 seconds, with calls due at 0.02 and 0.07; the next would come at
        // 0.12. Inactivity doesn't hold them up, but destroying the object ends the repeat below
        // before its first call.
        Assert.Equal(2, calls);
        repeat.Cancel();
        game.Frame(0.1);
        Assert.Equal(2, calls);
        repeat = owner.Repeat(() => calls++, everySeconds: 0.05f);
        owner.Object.DestroyNow();
        game.Frame(0.1);
        Assert.Equal((2, false), (calls, repeat.IsRunning));
    }

    [Fact]
    public void A_late_frame_counts_for_a_tenth_of_a_second_at_most()
    {
        var before = Time.Now;
        game.Frame(seconds: 30);
        Assert.Equal(0.1, Time.Now - before, 3);
    }
}
