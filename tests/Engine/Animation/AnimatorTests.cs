/*
 * Checks how an Animator picks its states, moves parts and makes calls, in a game whose frames the
 * tests run themselves. Most tests describe some states, have Show put them on a copy of a small
 * window, and drive it with Fire, Set and the passing of time. What comes of it is read from
 * alpha, scale and the Diary, into which the calls write. Reading the Diary empties it, so each
 * assertion sees only what was written since the last one.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Gives the states something to call. Hide switches off the very object whose animator is
    /// making the call.
    /// </summary>
    internal sealed class Curtain : Component
    {
        public void Tell(string what) => Diary.Write(what);

        public void Hide()
        {
            Tell("hidden");
            Object.Active = false;
        }
    }

    /// <summary>
    /// The calls name no time, so they come when the longest movement is over: after 0.2 seconds
    /// for Open, where the fade takes only half as long, and after 0.1 for Close.
    /// </summary>
    static AnimatorStates OpenAndClose => new()
    {
        new AnimatorState("Open")
            .Fade(1, 0.1f, from: 0)
            .Scale(1, 0.2f, from: 0.5f, Ease.OutBack, part: "Card")
            .Runs<Curtain>(curtain => curtain.Tell("open")),
        new AnimatorState("Close")
            .Fade(0, 0.1f)
            .Runs<Curtain>(curtain => curtain.Hide()),
    };

    static SceneObject Window(AnimatorStates states) => new("Window")
    {
        new Curtain(),
        new CanvasGroup(),
        new Animator { IsUnscaled = true, States = states },
        new SceneObject("Card") { new RectTransform() },
    };

    /// <summary>
    /// Answers the animator of the copy, not of the window that was built, and only after one
    /// frame, so a state that plays at the start has already begun.
    /// </summary>
    Animator Show(AnimatorStates states)
    {
        var animator = Window(states).Copy().Get<Animator>()!;
        game.Frames(1);
        return animator;
    }

    static float Alpha(Animator animator) => animator.Get<CanvasGroup>()!.Alpha;

    [Fact]
    public void A_window_opens_and_closes_while_the_game_is_paused()
    {
        // Only an unscaled animator moves now.
        Time.Scale = 0;
        var window = Show(OpenAndClose);
        window.Fire("Open");
        game.Frames(1);
        // The first frame shows the values that the movements start from.
        Assert.Equal((0, 0.5f), (Alpha(window), window.Object.ChildAt(0).Transform.LocalScale.X));
        game.Seconds(0.15);
        // After 0.15 seconds the fade is done but the card still grows, so the call has to wait.
        Assert.Equal((1, ""), (Alpha(window), Diary.Read()));
        game.Seconds(0.1);
        Assert.Equal((Vector3.One, "open"), (window.Object.ChildAt(0).Transform.LocalScale, Diary.Read()));

        window.Fire("Close");
        game.Seconds(0.05);
        Assert.InRange(Alpha(window), 0.01f, 0.6f);
        game.Seconds(0.1);
        Assert.Equal(("hidden", false), (Diary.Read(), window.Object.Active));

        window.Object.Active = true;
        window.Fire("Open");
        game.Seconds(0.3);
        Assert.Equal((1, "open"), (Alpha(window), Diary.Read()));
    }

    [Fact]
    public void The_last_trigger_has_its_way_and_an_interrupted_state_makes_no_more_calls()
    {
        var window = Show(OpenAndClose);
        window.Fire("Open");
        game.Seconds(0.05);
        // Both come before the next frame, and the later one counts. Open then starts over, and as
        // its first run was cut off at 0.05 seconds, "open" is written once.
        window.Fire("Close");
        window.Fire("Open");
        game.Seconds(1);
        Assert.Equal(("open", true), (Diary.Read(), window.IsIn("Open")));
        window.Fire("Close");
        // Takes the trigger back before a frame could act on it. Names that no state knows must do
        // no harm either.
        window.Reset("Close");
        window.Fire("Unknown");
        window.Set("Unknown", 3);
        game.Seconds(1);
        Assert.Equal("", Diary.Read());
    }

    [Fact]
    public void An_inactive_animator_stands_still_and_then_goes_on()
    {
        var window = Show(OpenAndClose);
        window.Fire("Open");
        game.Seconds(0.05);
        var alpha = Alpha(window);
        window.Object.Active = false;
        game.Seconds(1);
        Assert.Equal(alpha, Alpha(window));
        window.Object.Active = true;
        game.Seconds(0.2);
        Assert.Equal((1, "open"), (Alpha(window), Diary.Read()));
        // Once a state has run to its end, switching the object off and on must not repeat its
        // call.
        window.Object.Active = false;
        window.Object.Active = true;
        game.Seconds(1);
        Assert.Equal((1, ""), (Alpha(window), Diary.Read()));
    }

    [Fact]
    public void A_state_without_movements_makes_all_its_calls_in_the_next_frame()
    {
        var window = Show(new()
        {
            new AnimatorState("Sit")
                .Runs<Curtain>(curtain => curtain.Tell("late"), at: 3)
                .Calls(animator => Diary.Write(animator.Name))
                .Then("Stand")
                .Leaves(_ => Diary.Write("left")),
            new AnimatorState("Stand"),
        });
        window.Fire("Sit");
        game.Frames(1);
        // The call set for second 3 doesn't hold up a state that has no length: it comes at once,
        // before the one without a time, and what is done on leaving comes last.
        Assert.Equal(("late Window left", true), (Diary.Read(), window.IsIn("Stand")));
    }

    [Fact]
    public void What_plays_at_the_start_plays_each_time_that_the_object_appears()
    {
        var window = Show(new() { new AnimatorState("Pop").AtStart().Scale(1, 0.1f, from: 0, part: "Card") });
        var card = window.Object.ChildAt(0).Transform;
        for (var i = 0; i < 2; i++)
        {
            // In the second round no frame has passed since the object came back, so the starting
            // value must be set by the activation itself.
            Assert.Equal(0, card.LocalScale.X);
            game.Seconds(0.2);
            Assert.Equal(1, card.LocalScale.X);
            window.Object.Active = false;
            window.Object.Active = true;
        }
    }

    [Fact]
    public void What_has_closed_opens_when_it_appears_and_what_is_closing_goes_on()
    {
        var window = Show(new()
        {
            new AnimatorState("Open").AtStart().Fade(1, 0.1f, from: 0),
            new AnimatorState("Close").Fade(0, 0.1f).Runs<Curtain>(curtain => curtain.Hide()),
        });
        window.Fire("Close");
        game.Seconds(0.05);
        // Open plays at the start, yet it must not cut in while Close is still running. Only after
        // Close has hidden the window does the next activation open it.
        for (var i = 0; i < 2; i++)
        {
            window.Object.Active = false;
            window.Object.Active = true;
        }
        game.Seconds(0.2);
        Assert.Equal((0, false, "hidden"), (Alpha(window), window.Object.Active, Diary.Read()));
        window.Object.Active = true;
        game.Seconds(0.2);
        Assert.Equal((1, true), (Alpha(window), window.IsIn("Open")));
    }

    [Fact]
    public void States_that_call_each_other_take_turns()
    {
        // Each state calls for itself again when it is left, so the two could chase each other
        // forever. One change a frame keeps that from hanging the game.
        var animator = Show(new()
        {
            new AnimatorState("Ping").Leaves(left => left.Fire("Ping")),
            new AnimatorState("Pong").Leaves(left => left.Fire("Pong")),
        });
        animator.Fire("Ping");
        animator.Fire("Pong");
        game.Frames(1);
        Assert.True(animator.IsIn("Pong"));
        game.Frames(1);
        Assert.True(animator.IsIn("Ping"));
    }

    [Fact]
    public void Values_choose_among_states()
    {
        // Fall can be reached only from Wait, so a height of 11 does nothing by itself. State 2
        // without fuel isn't enough for Wait either; once there is fuel, Wait comes and passes on
        // to Fall, since the height is still 11.
        var animator = Show(new()
        {
            new AnimatorState("Land").When("State", 1),
            new AnimatorState("Fall").When(heli => heli.Get("Height") > 10).After("Wait"),
            new AnimatorState("Wait").When("State", 2).When("Fuel", true),
            new AnimatorState("Loud").On("Sound").When("IsOn", true).InLayer(1),
            new AnimatorState("Quiet").On("Sound").When("IsOn", false).InLayer(1),
        });
        string Present() => string.Join(' ', animator.States.Select(state => state.Name).Where(animator.IsIn));
        string After(Action change)
        {
            change();
            // More than one frame, because one change may lead on to another, as from Wait to
            // Fall.
            game.Frames(3);
            return Present();
        }
        Assert.Equal("", After(() => animator.Set("Height", 11)));
        Assert.Equal("Land", After(() => animator.Set("State", 1)));
        Assert.Equal("Land", After(() => animator.Set("State", 2)));
        Assert.Equal("Fall", After(() => animator.Set("Fuel", true)));
        // IsOn was never set and counts as false. The sound has a layer of its own, so Fall stays
        // beside it.
        Assert.Equal("Fall Quiet", After(() => animator.Fire("Sound")));
        animator.Set("IsOn", true);
        Assert.Equal("Fall Loud", After(() => animator.Fire("Sound")));
    }

    [Fact]
    public void Movements_follow_each_other_repeat_and_reach_any_number()
    {
        var window = Show(new()
        {
            new AnimatorState("Pulse").AtStart()
                .Scale(2, 0.5f, ease: Ease.Linear)
                .Scale(1, 0.5f, ease: Ease.Linear, delay: 0.5f)
                .Change<RectTransform>(rect => rect.SizeDelta.X, (rect, width) => rect.SizeDelta = new(width, 5), 50, 1, part: "Card")
                .Runs<Curtain>(curtain => curtain.Tell("beat"), at: 0.5f)
                .Repeats(),
        });
        // A round takes one second, so this is a quarter of a second into the sixth. The scale is
        // then halfway from 1 to 2, and the beat at 0.5 has come in five rounds. The width has no
        // starting value of its own, so after the first round it goes from 50 to 50.
        game.Seconds(5.25);
        Assert.Equal(1.5f, window.Transform.LocalScale.X, 0.05f);
        Assert.Equal("beat beat beat beat beat", Diary.Read());
        Assert.Equal(50, window.Object.ChildAt(0).Rect!.SizeDelta.X);
    }

    [Fact]
    public void Missing_parts_and_failing_calls_cost_only_themselves()
    {
        var window = Show(new()
        {
            new AnimatorState("Open")
                .Scale(1, 0.1f, part: "Crad")
                .Change<Curtain>(_ => 0, (_, _) => throw new InvalidOperationException("torn"), 1, 0.1f)
                .Calls(_ => throw new InvalidOperationException("late"))
                .Fade(0.5f, 0.1f),
        });
        // The part's name is misspelt on purpose, and the complaint about it is expected here.
        game.Expect("'Crad'");
        window.Fire("Open");
        game.Seconds(0.2);
        Assert.Equal(0.5f, Alpha(window));
        // One for the movement that throws, though it would have run for several frames, and one
        // for the call.
        Assert.Equal(2, game.TakeFailures().Count);
    }

    [Fact]
    public void Copies_move_their_own_parts_and_a_call_that_holds_one_is_reported()
    {
        var lamp = new SceneObject("Lamp") { new RectTransform() };
        var sign = new SceneObject("Sign")
        {
            new Animator
            {
                // The lamp lies outside the sign, so a copy of the shop has to point this entry to
                // its own lamp. The call below can't be redirected that way: it holds the first
                // lamp itself, and that is reported.
                Parts = new() { ["Light"] = lamp },
                States =
                {
                    new AnimatorState("Blink").AtStart().Scale(3, 0, part: "Light").Calls(_ => lamp.Destroy()),
                },
            },
        };
        game.Expect("A call in 'Shop'");
        var copy = new SceneObject("Shop") { sign, lamp }.Copy();
        game.Frames(1);
        // Only the copied lamp has grown.
        Assert.Equal((1, 3), (lamp.Transform.LocalScale.X, copy.ChildAt(1).Transform.LocalScale.X));
    }

    [Fact]
    public void A_playing_animator_allocates_nothing()
    {
        var states = new AnimatorStates
        {
            new AnimatorState("Spin").AtStart().Turn(new(0, 0, 360), 1, from: default(Vector3)).Fade(0.5f, 1).Repeats(),
            new AnimatorState("Never").When("Speed", 9),
        };
        var animator = Show(states);
        // Set once and played for two seconds before the count, so that whatever is made on first
        // use already exists.
        animator.Set("Speed", 1);
        game.Seconds(2);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 200; i++)
            {
                // Goes from 0 to 6 and never reaches 9, so the condition is put to the test
                // without the state ever starting.
                animator.Set("Speed", i % 7);
                Updates.Animations.Value.Run();
            }
        }));
    }
}
