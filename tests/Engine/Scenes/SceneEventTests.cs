namespace Fairground.Engine.Tests;

public sealed class SceneEventTests
{
    public sealed class Door : Component
    {
        public int Openings { get; private set; }

        public void Open(int times = 1) => Openings += times;
    }

    readonly Door above = new();
    readonly Door named = new();
    readonly Door button = new();

    public SceneEventTests()
    {
        Game.Reset();
        Scenes.Main.Add(new SceneObject("room") { above, new SceneObject("wall") { new SceneObject("button") { button } } });
        Scenes.Main.Add(new SceneObject("other") { named });
    }

    [Fact]
    public void It_calls_the_nearest_above_then_named_things_then_code()
    {
        var pressed = new SceneEvent<int>();
        pressed.Runs<Door>((door, times) => door.Open(times));
        pressed.Calls(named, (door, times) => door.Open(times));
        pressed.Add(times => above.Open(times));
        pressed.Raise(button, 3);
        Assert.Equal((3, 3, 3), (button.Openings, named.Openings, above.Openings));

        named.Object.DestroyNow();
        pressed.Raise(button, 1);
        Assert.Equal((4, 3, 4), (button.Openings, named.Openings, above.Openings));
    }

    [Fact]
    public void A_handler_that_leaves_or_fails_costs_the_others_nothing()
    {
        var (pressed, former) = (new SceneEvent(), Log.Handler);
        Log.Handler = line => Diary.Write($"({line.Context})");
        pressed.Runs<Door>(_ => throw new InvalidOperationException());
        pressed.Add(Leave);
        pressed.Add(() => throw new InvalidOperationException());
        pressed.Add(() => Diary.Write("stayed"));
        pressed.Raise(button);
        pressed.Raise(button);
        Log.Handler = former;
        Assert.Equal(
            "(Door on button) left (Door on button) stayed (Door on button) (Door on button) stayed", Diary.Read());

        void Leave()
        {
            Diary.Write("left");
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
        Assert.Equal((4, 2), (named.Openings, above.Openings));
        Game.Reset();
        signal.Raise(2);
        Assert.Equal(4, named.Openings);
    }
}
