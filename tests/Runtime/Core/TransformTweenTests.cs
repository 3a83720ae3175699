/*
 * Tests the tween calls on Transform, the node graph that chains tweens, and the colour tween of
 * an image. The button is shared by the transform tests, and clicks counts the callbacks.
 * AddServices is separate from the constructor because one test needs the services to be absent.
 * Times are simulated by the game, and the checks lie between the moments when something is due.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class TransformTweenTests : IDisposable
{
    readonly TestGame game = new();
    readonly Transform button = new SceneObject("button").Transform;
    int clicks;

    public TransformTweenTests()
    {
        game.Add(button.Object);
        // A starting scale other than 1 shows that a tween returns to the button's own size and
        // not to a fixed one.
        button.LocalScale = new Vector3(2);
    }

    public void Dispose() => game.Dispose();

    void AddServices()
    {
        game.Add(new SceneObject("tweens") { new TweenContainer(), new TweenAnimation(), new Coroutines() });
        // The components get a frame before a test starts any tween.
        game.Frames(1);
    }

    [Fact]
    public void A_pressed_button_shrinks_comes_back_and_acts_though_paused_and_hidden()
    {
        AddServices();
        Time.Scale = 0;
        button.TweenScale(() => clicks++);
        button.Object.Active = false;
        game.Frames(2);
        // The pressed size is 0.95 itself, not 0.95 times the starting 2. The action waits until
        // the button has come back.
        Assert.Equal(0.95f, button.LocalScale.X, 0.001f);
        Assert.Equal(0, clicks);
        game.Seconds(0.1);
        Assert.Equal((2, 1), (button.LocalScale.X, clicks));
    }

    [Fact]
    public void A_second_press_acts_for_the_first_at_once_and_leaves_the_size_as_it_was()
    {
        AddServices();
        button.TweenScale(() => clicks++);
        game.Frames(2);
        // Pressing again in the middle of the first tween calls its action at once. The size to
        // return to must still be 2: taking the shrunken scale of this moment would make the
        // button smaller with every quick press.
        button.TweenScale(() => clicks += 10);
        Assert.Equal(1, clicks);
        game.Seconds(0.3);
        Assert.Equal((2, 11), (button.LocalScale.X, clicks));
    }

    [Fact]
    public void Without_the_services_buttons_act_at_once()
    {
        button.TweenScale(() => clicks++);
        // The container alone is not enough: without the other services the action still runs at
        // once and the scale is not touched.
        game.Add(new SceneObject("tweens") { new TweenContainer() });
        button.TweenScale(() => clicks++);
        Assert.Equal((2, 2), (button.LocalScale.X, clicks));
    }

    [Fact]
    public void Pulses_are_counted_and_endless_ones_are_stopped()
    {
        AddServices();
        // Six rounds of 0.05 seconds each way take about 0.6 seconds, so the single call at the
        // finish lies between the two checks.
        button.TweenScale(() => clicks++, 1.075f, 0.05f, TweenMode.PingPong, 6, callbackOnFinish: true);
        game.Seconds(0.5);
        Assert.Equal(0, clicks);
        game.Seconds(0.4);
        Assert.Equal(1, clicks);

        button.TweenPosition(() => clicks++, Vector3.Zero, Vector3.UnitX, 0.05f, TweenMode.PingPong, -1, 0);
        game.Seconds(1);
        // The endless move calls back once per round of 0.1 seconds, adding about ten to the one
        // click so far. The range leaves room for time lost to whole frames.
        Assert.InRange(clicks, 9, 12);
        button.StopAllTweens();
        var (place, before) = (button.LocalPosition, clicks);
        game.Seconds(1);
        Assert.Equal((place, before), (button.LocalPosition, clicks));
    }

    [Fact]
    public void Without_any_time_a_move_arrives_and_an_endless_one_leaves_the_game_its_frames()
    {
        AddServices();
        button.TweenPosition(() => clicks++, Vector3.UnitX, 0, TweenMode.OneWay);
        // A round without length could repeat for ever within one frame. It has to give the frame
        // back, or Frames would not return.
        button.TweenScale(null, 3, 0, TweenMode.PingPong, -1, false);
        game.Frames(2);
        Assert.Equal((Vector3.UnitX, 2, 1), (button.LocalPosition, button.LocalScale.X, clicks));
    }

    [Fact]
    public void Nodes_hand_out_values_one_chain_after_the_other()
    {
        AddServices();
        List<float> values = [];
        var first = new TweenNodeFloat { Time = 0 };
        // The curve turns the elapsed part, 0 to 1, into 0 to 10, which makes the values of the
        // second node easy to tell from the 1 of the first.
        var second = new TweenNodeFloat { Time = 0.05f, Curve = part => 10 * part };
        first.FloatEvent.Add(values.Add);
        second.FloatEvent.Add(values.Add);
        var cycle = new TweenNodeCycle { Cycles = 2 };
        var sequence = new TweenNodeSequence
        {
            Output = { new TweenNodePlay { Output = first }, new TweenNodePlay { Output = second } },
        };
        sequence.AddListener(() => clicks++);
        cycle.Output = sequence;
        game.Add(new SceneObject("graph") { first, second, sequence.Output[0], sequence.Output[1], sequence, cycle });
        game.Frames(1);

        cycle.Play();
        // Play works at once: the first node has no duration and hands out its end value 1, and
        // the second follows in the same call with its start value 0.
        Assert.Equal([1, 0], values);
        game.Seconds(1);
        Assert.Equal(2, clicks);
        // Each of the two cycles has to reach the exact end value once.
        Assert.Equal(2, values.Count(value => value == 10));
        Assert.Equal(10, values[^1]);
    }

    [Fact]
    public void A_chain_with_a_cycle_in_it_tells_its_end_and_can_be_stopped()
    {
        AddServices();
        var values = 0;
        var value = new TweenNodeFloat { Time = 0.1f };
        value.FloatEvent.Add(_ => values++);
        var play = new TweenNodePlay { Output = new TweenNodeCycle { Output = value } };
        play.EndCompleteCallback.Add(() => clicks++);
        // The value reports its end to play directly, although a cycle stands between the two.
        // That makes play tell the end of the chain.
        value.AddListener(() => play.OnCompleteNode(value));
        game.Add(new SceneObject("graph") { value, play.Output, play });
        game.Frames(1);
        play.Play();
        game.Seconds(0.15);
        Assert.Equal(1, clicks);
        // Stopping the value node itself must be enough to keep the chain from handing out
        // anything more.
        value.Stop();
        var before = values;
        game.Seconds(1);
        Assert.Equal(before, values);
    }

    [Fact]
    public void A_picture_goes_to_another_colour_and_back_as_long_as_it_is_seen()
    {
        game.Add(new SceneObject("tweens") { new TweenEngineAPI() });
        var lamp = new Image();
        var fade = new TweenColor { Use = true, Image = lamp, EndValue = Color.Black, Time = 0.2f, Mode = TweenMode.PingPong, Cycles = -1 };
        var blinking = new TweenBehaviour { TweenColor = fade };
        blinking.OnEndTween.Add(() => clicks++);
        var post = game.Add(new SceneObject("post") { lamp, blinking });
        game.Seconds(0.2);
        Assert.InRange(lamp.Tint.R, 0, 0.2f);
        game.Seconds(0.7);
        // There and back takes 0.4 seconds, so two rounds have ended after 0.9. The callback
        // counts rounds, not single passes.
        Assert.Equal(2, clicks);
        // Hiding the object stops the blinking where it is: the tint stays as it was and no
        // further end is reported.
        post.Active = false;
        var last = lamp.Tint;
        game.Seconds(1);
        Assert.Equal((last, 2), (lamp.Tint, clicks));
    }
}
