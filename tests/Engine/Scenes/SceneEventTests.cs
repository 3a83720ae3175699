/*
 * Tests how events and signals reach their handlers: through a component found from the sender
 * upwards, through a named component, or through plain code. The constructor sets up three doors,
 * and the number of openings on each tells which route was taken. Failures of handlers are
 * collected by TestGame.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class SceneEventTests : IDisposable
{
    public sealed class Door : Component
    {
        public int Openings { get; private set; }

        public void Open(int times = 1) => Openings += times;
    }

    readonly TestGame game = new();
    readonly Door above = new();
    readonly Door named = new();
    readonly Door button = new();

    public SceneEventTests()
    {
        // The button's object has a Door of its own, so the search upwards ends there and does not
        // reach the one in the room.
        game.Add(new SceneObject("room") { above, new SceneObject("wall") { new SceneObject("button") { button } } });
        game.Add(new SceneObject("other") { named });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void It_calls_the_nearest_above_then_named_things_then_code()
    {
        var pressed = new SceneEvent<int>();
        pressed.Runs<Door>((door, times) => door.Open(times));
        pressed.Calls(named, (door, times) => door.Open(times));
        pressed.Add(times => above.Open(times));
        pressed.Raise(button, 3);
        // Each door is reached by one route: button by Runs, named by Calls, above by Add.
        Assert.Equal((3, 3, 3), (button.Openings, named.Openings, above.Openings));

        named.Object.DestroyNow();
        pressed.Raise(button, 1);
        Assert.Equal((4, 3, 4), (button.Openings, named.Openings, above.Openings));
    }

    [Fact]
    public void A_handler_that_leaves_or_fails_costs_the_others_nothing()
    {
        var pressed = new SceneEvent();
        pressed.Runs<Door>(_ => throw new InvalidOperationException());
        pressed.Add(Leave);
        pressed.Add(() => throw new InvalidOperationException());
        pressed.Add(() => Diary.Write("stayed"));
        pressed.Raise(button);
        pressed.Raise(button);
        Assert.Equal("left stayed stayed", Diary.Read());
        // Two handlers throw in each of two raises, which makes four failures, all with the sender
        // as context.
        Assert.Equal(Enumerable.Repeat(button, 4), game.TakeFailures().Select(line => line.Context));

        void Leave()
        {
            Diary.Write("left");
            // Removes itself while the event is being raised; the handlers behind it must still be
            // called.
            pressed.Remove(Leave);
        }
    }

    [Fact]
    public void Signals_skip_destroyed_components_and_forget_everybody_in_a_new_run()
    {
        var signal = new Signal<int>();
        signal.Add(named.Open);
        above.Listen(signal, above.Open);
        signal.Raise(2);
        above.Object.DestroyNow();
        signal.Raise(2);
        // The second raise adds 2 to named alone, because above is destroyed by then.
        Assert.Equal((4, 2), (named.Openings, above.Openings));
        Game.Reset();
        signal.Raise(2);
        // Still 4: the reset dropped the handler, though named.Open was never removed by hand.
        Assert.Equal(4, named.Openings);
    }
}
