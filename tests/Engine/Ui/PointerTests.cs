/*
 * Moves a mouse and a finger over piles of scene objects and checks who hears of it, and in which
 * order. The objects carry the ears that write to the Diary; a test compares everything written
 * since the last Read, so an event too many fails as surely as a missing one. Calls on the game
 * play the input through, while calls on Input.Devices only change the state of a device, which
 * lets several things happen before the next frame.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class PointerTests : IDisposable
{
    /// <summary>
    /// Half of 1080 x 1920. Objects without a RectTransform of their own choosing lie here, on top
    /// of each other.
    /// </summary>
    static readonly Vector2 middle = new(540, 960);

    readonly TestGame game = new();
    readonly SceneObject canvas;

    public PointerTests() => canvas = game.Add(new SceneObject("canvas") { new Canvas() });

    public void Dispose() => game.Dispose();

    /// <summary>Everything lies in the middle, later things over earlier ones. The first one is a button.</summary>
    public static TheoryData<string, SceneObject[], string> Piles => new()
    {
        { "alone", [], "button" },
        { "under a picture", [new("picture") { new Patch() }], "button" },
        { "under something solid", [new("box") { new Patch { IsSolid = true } }], "" },
        { "under another button", [Other], "other" },
        { "under a text on another button", [new("other") { new Presser(), new SceneObject { new Patch { IsSolid = true } } }], "other" },
        { "under a disabled button", [new("other") { new Presser { Enabled = false } }], "button" },
        { "under a hidden button", [Hidden(Other)], "button" },
        { "under a button that lets the pointer through", [new("other") { new Presser(), Glass }], "button" },
        { "under a group that lets the pointer through", [new("group") { GlassGroup, Other }], "button" },
        { "under a canvas of a lower order", [new("low") { new Canvas { Order = -1 }, Other }], "button" },
        { "under a canvas that is switched off", [new("off") { new Canvas { Enabled = false }, Other }], "button" },
        { "under a canvas among its siblings", [new("inner") { new Canvas(), Other }, Last], "last" },
        { "under a canvas of a higher order", [new("high") { new Canvas { Order = CanvasOrder.Questions }, Other }, Last], "other" },
        { "under what a mask cuts off", [new("mask") { Far(), new Mask(), new SceneObject("other") { Back(), new Presser() } }], "button" },
        { "under a turned button that points past it", [new("other") { Turned(), new Presser() }], "button" },
    };

    static Patch Glass => new() { LetsPointerThrough = true };

    static CanvasGroup GlassGroup => new() { LetsPointerThrough = true };

    /// <summary>
    /// Built anew at each reading, which matters as several piles use it and an object hangs under
    /// one parent only.
    /// </summary>
    static SceneObject Other => new("other") { new Presser() };

    static SceneObject Last => new("last") { new Presser() };

    /// <summary>
    /// The pile goes over a button, and an empty expectation means that nobody hears the click:
    /// something solid swallows it. A solid child hands it up to the Presser above it in the tree,
    /// which is why a text does not block its own button. The turned button spans -100 to 300
    /// around the middle as long as it lies flat; at 45 degrees its axis passes the middle at a
    /// distance of about 71, far more than half its thickness of 10.
    /// </summary>
    [Theory]
    [MemberData(nameof(Piles))]
    public void The_topmost_thing_that_stops_the_pointer_is_clicked(string name, SceneObject[] above, string clicked)
    {
        canvas.Add(new SceneObject("button") { new Presser() });
        canvas.Add(above);
        game.Click(middle);
        // The name stands on both sides only so that a failure tells which pile it was.
        Assert.Equal((name, clicked == "" ? "" : $"{clicked}:down {clicked}:up {clicked}:click"), (name, Diary.Read()));
    }

    [Fact]
    public void A_click_on_a_row_presses_its_button_and_a_drag_on_it_moves_the_list()
    {
        canvas.Add(new SceneObject("list") { new Dragger(), new SceneObject("row") { new Presser() } });
        game.Click(middle);
        Assert.Equal("row:down row:up row:click", Diary.Read());
        // The row has no ear for drags, so they go up to the list, while down and up stay with the
        // row. The first of two steps of 15 already exceeds the 10 units, so begin and the first
        // drag come in the same frame. A press that became a drag ends without a click.
        game.Drag(middle, middle + new Vector2(30, 0), frames: 2);
        Assert.Equal("row:down list:begin list:drag list:drag row:up list:end", Diary.Read());
    }

    /// <summary>
    /// The canvas is 1080 units wide in either window. At a width of 540 a pixel is two units, so
    /// 4.5 pixels are 9 units and still a click, and 5.5 are 11 and a drag.
    /// </summary>
    [Theory]
    [InlineData(1080, 9, false)]
    [InlineData(1080, 11, true)]
    [InlineData(540, 4.5f, false)]
    [InlineData(540, 5.5f, true)]
    public void A_drag_begins_after_10_canvas_units(int width, float pixels, bool isDrag)
    {
        game.Resize(width, width * 16 / 9);
        canvas.Add(new SceneObject("thing") { new Dragger(), new Presser() });
        // Read after the resize, since the middle used elsewhere fits the large window only.
        var center = Display.Size / 2;
        game.Drag(center, center + new Vector2(pixels, 0), frames: 1);
        Assert.Equal(isDrag ? "thing:down thing:begin thing:drag thing:up thing:end" : "thing:down thing:up thing:click", Diary.Read());
    }

    /// <summary>
    /// Without an ear for drags there is no drag to take the click away. What counts is whether the
    /// pointer is still on the button at the release: it is after 40, and after 400 it is not.
    /// </summary>
    [Fact]
    public void A_finger_that_slips_on_a_plain_button_still_clicks_it_and_one_that_leaves_it_does_not()
    {
        canvas.Add(new SceneObject("button") { new Presser() });
        game.Drag(middle, middle + new Vector2(40, 0));
        Assert.Equal("button:down button:up button:click", Diary.Read());
        game.Drag(middle, middle + new Vector2(400, 0));
        Assert.Equal("button:down button:up", Diary.Read());
    }

    [Fact]
    public void A_press_means_what_lay_there_though_the_pointer_has_left_it_within_the_frame()
    {
        canvas.Add(new SceneObject("source") { new Dragger(), new Presser() });
        canvas.Add(new SceneObject("other") { Far(), new Dragger(), new Presser() });
        game.Point(middle);
        // Puts the button down without a frame of its own, so the press and the move of 300 are
        // handled together. The press must go to what lay under the pointer when it came, not to
        // "other", where the pointer is by then.
        Input.Devices.Press(Key.MouseLeft);
        game.Point(middle + new Vector2(300, 0));
        Assert.Equal("source:down source:begin source:drag", Diary.Read());
    }

    [Fact]
    public void What_is_dropped_reaches_its_target_before_the_source_hears_of_the_end()
    {
        canvas.Add(new SceneObject("source") { new Dragger(), new Hoverer() });
        canvas.Add(new SceneObject("target") { Far(), new Dropper(), new Hoverer() });
        // A single frame carries the whole drag, so all steps follow at once: first the pointer
        // changes what it hovers over, then the drag begins and moves, then comes the drop. The
        // end comes last, when the target has already dealt with the drop.
        game.Drag(middle, middle + new Vector2(300, 0), frames: 1);
        Assert.Equal(
            "source:enter source:exit target:enter source:begin source:drag target:drop of source source:end", Diary.Read());
    }

    [Fact]
    public void Each_finger_has_its_own_press()
    {
        canvas.Add(new SceneObject("left") { new Presser() });
        canvas.Add(new SceneObject("right") { Far(), new Dragger() });
        var right = middle + new Vector2(300, 0);
        // The finger presses the right object while the mouse presses the left one, and both stay
        // down together. The finger's 20 units begin a drag that must not cost the mouse its
        // click.
        Input.Devices.TouchDown(7, right);
        game.Point(middle);
        game.Hold(Key.MouseLeft);
        Input.Devices.TouchMove(7, right + new Vector2(0, 20));
        game.Frames(1);
        game.Release(Key.MouseLeft);
        Input.Devices.TouchUp(7);
        game.Frames(1);
        Assert.Equal("left:down right:begin right:drag left:up left:click right:end", Diary.Read());
    }

    [Fact]
    public void What_is_hidden_during_a_press_hears_no_more_and_what_is_destroyed_is_told_the_end_of_its_drag()
    {
        var hidden = canvas.Grow("hidden", new Presser());
        game.Point(middle);
        game.Hold(Key.MouseLeft);
        // Hidden between down and up, the object gets neither the up nor the click.
        hidden.Active = false;
        game.Release(Key.MouseLeft);
        Assert.Equal("hidden:down", Diary.Read());

        var dragged = canvas.Grow("dragged", new Dragger());
        game.Hold(Key.MouseLeft);
        game.Point(middle + new Vector2(20, 0));
        // Release and destruction fall into the same frame. Even so the end must come, and only
        // once, as whoever began a drag relies on it to put things in order.
        Input.Devices.Release(Key.MouseLeft);
        dragged.Destroy();
        game.Frames(1);
        Assert.Equal("dragged:begin dragged:drag dragged:end", Diary.Read());
    }

    [Fact]
    public void A_locked_pointer_points_at_nothing()
    {
        canvas.Add(new SceneObject("button") { new Presser(), new Hoverer() });
        game.Point(middle);
        // Locking takes the pointer off the button, hence the exit, and the press that follows
        // finds nothing under it.
        Input.PointerMode = PointerMode.Locked;
        game.Press(Key.MouseLeft);
        Assert.Equal("button:enter button:exit", Diary.Read());
    }

    [Theory]
    [InlineData("button")]
    [InlineData("window")]
    public void What_is_being_destroyed_is_passed_by(string destroyed)
    {
        canvas.Grow("behind", new Presser());
        canvas.Add(new SceneObject("window") { new SceneObject("button") { new Presser() } });
        game.Point(middle);
        // Destroying the window must count for the button within it too. The press follows at once
        // and has to reach what lies behind.
        game.Find(destroyed).Destroy();
        game.Hold(Key.MouseLeft);
        Assert.Equal("behind:down", Diary.Read());
    }

    /// <summary>
    /// Returns the same object, so that it can stand in the middle of a collection expression.
    /// </summary>
    static SceneObject Hidden(SceneObject thing)
    {
        thing.Active = false;
        return thing;
    }

    static RectTransform Far() => new() { AnchoredPosition = new(300, 0) };

    /// <summary>
    /// Undoes Far for a child: it lies in the middle again, but outside its parent's mask, which
    /// alone keeps the click from it.
    /// </summary>
    static RectTransform Back() => new() { AnchoredPosition = new(-300, 0) };

    /// <summary>Long and thin, it crosses the middle only unless it is turned.</summary>
    static RectTransform Turned() => new()
    {
        SizeDelta = new(400, 20),
        AnchoredPosition = new(100, 0),
        LocalEulerAngles = new(0, 0, 45),
    };
}
