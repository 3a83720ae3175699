/*
 * Presses keys, moves the mouse and puts fingers on a test screen, and checks what the input
 * controller tells its subscribers and how far it says the view has turned. Begin sets up the
 * controller with one button and two axes and adds a listener that turns messages into short
 * strings. What is heard during the start is thrown away, so the lists in the tests hold only what
 * they caused themselves.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World.Tests;

public sealed class InputTests : IDisposable
{
    readonly TestGame game = new(1280, 720);
    readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    InputController Begin(bool asDictionary = false)
    {
        var input = new InputController
        {
            ButtonsEnums = [ButtonKey.Jump],
            AxisesEnums = [Axis.Horizontal, Axis.Mouse_X],
            SendAimer = false,
            AxisAsDictionary = asDictionary,
        };
        game.Add(new SceneObject("input") { input });
        input.AddSubscriber(new Listener(heard));
        // The list is emptied after the first frames have run, not before, because these may
        // already send messages.
        game.Frames(2);
        heard.Clear();
        return input;
    }

    [Fact]
    public void A_press_is_told_when_it_begins_while_it_lasts_and_when_it_ends()
    {
        Begin();
        game.Press(Key.Space);
        Assert.Equal(["Jump Down", "Jump Press", "Jump Up"], heard);
    }

    [Fact]
    public void What_is_written_moves_nobody_whichever_was_there_first()
    {
        Begin();
        // The field comes later than the controller and must still get the key first. The click
        // gives it the focus, and its own messages are cleared away.
        game.Add(new SceneObject("canvas") { new Canvas(), Widgets.Field("name").At(Spot.Middle) });
        game.Click("name");
        heard.Clear();
        game.Press(Key.Space);
        Assert.DoesNotContain("Jump Down", heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_covered_lets_go_also_in_the_moment_in_which_he_does_so_himself(bool doesSoHimself)
    {
        Begin();
        game.Hold(Key.Space);
        heard.Clear();
        game.Add(new SceneObject("canvas") { new Canvas(), Widgets.Card(400, 400, Widgets.Title("card")) });
        // In one case the key is let go in the same frame in which the card covers the game. Both
        // are reasons to end the press, but just one "Jump Up" may come of them.
        if (doesSoHimself)
            game.Release(Key.Space);
        game.Frames(2);
        Assert.Equal(["Jump Up"], heard);
    }

    [Fact]
    public void All_axes_of_a_frame_come_together_and_leave_nothing_behind()
    {
        Begin(asDictionary: true);
        game.Hold(Key.A);
        // One entry for the frame, though two axes are watched: they come in one dictionary. After
        // the release the value has to be 0 and not the -1 of the frame before.
        Assert.Equal(["-1"], heard);
        heard.Clear();
        game.Release(Key.A);
        Assert.Equal(["0"], heard);
    }

    [Fact]
    public void Who_pauses_while_he_looks_around_looks_on_afterwards()
    {
        var input = Begin();
        game.Point(new Vector2(700, 300));
        // The first point only sets where the mouse is; this one moves it by 100, so there is a
        // movement to be smoothed when the game is paused.
        game.Point(new Vector2(800, 300));
        Time.Scale = 0;
        game.Point(new Vector2(900, 300));
        Assert.Equal(Vector2.Zero, input.GetSmoothLook(1, 1));
        Time.Scale = 1;
        game.Point(new Vector2(1000, 300));
        // The range also shuts out infinite and undefined values, which could stay in the
        // smoothing after frames without any time.
        Assert.InRange(input.GetSmoothLook(0, 0).X, 0.1f, 10);
        input.MouseLookSmoothSteps = 50;
        game.Frames(1);
        // The number of steps is held to at most 20, and this happens in the next frame, not when
        // it is set.
        Assert.Equal(20, input.MouseLookSmoothSteps);
    }

    [Fact]
    public void Who_holds_the_trigger_looks_around_as_fast_as_without()
    {
        var input = Begin(asDictionary: true);
        game.Point(new Vector2(700, 300));
        // The arguments are evaluated from left to right, so the first turn goes from 700 to 720
        // and the second from 720 to 740. Both are 20 long and differ only in the held button.
        Assert.Equal(Turn(input, 720), Turn(input, 740, isFiring: true), 0.001f);
    }

    /// <summary>The other one fires.</summary>
    [Fact]
    public void Of_two_fingers_on_the_right_the_first_looks_around()
    {
        // Set before the controller starts, so that it begins with touch.
        Platform.Kind = PlatformKind.Android;
        var input = Begin(asDictionary: true);
        game.Touch(8);
        game.Touch(9);
        game.Add(new SceneObject("finger", new(800, 800, 0)));
        // Finger 8 came first, so its drag has to turn the view although finger 9 is also down.
        game.Push(8, "finger", new(100, 0));
        Assert.InRange(input.GetSmoothLook(0, 0).X, 0.1f, 10);
    }

    float Turn(InputController input, float to, bool isFiring = false)
    {
        // A second of rest lets earlier movement run out of the smoothing, so that only the next
        // one is measured.
        game.Seconds(1);
        if (isFiring)
            game.Hold(Key.MouseLeft);
        game.Point(new Vector2(to, 300));
        return input.GetSmoothLook(0, 0).X;
    }

    sealed class Listener(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            // Buttons are written as key and mode. Other messages count only if they carry a
            // dictionary of axes, so single axis values leave no entry.
            if (message == Message.Button)
                heard.Add($"{parameters.Get<ButtonKey>()} {parameters.Get<ButtonMode>()}");
            else if (parameters.Get<Dictionary<int, float>>() is { } axes)
                heard.Add($"{axes[(int)Axis.Horizontal]}");
        }
    }
}
