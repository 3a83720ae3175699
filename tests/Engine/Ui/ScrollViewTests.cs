/*
 * Drags, throws, taps and scrolls a ScrollView in a TestGame and checks where its content comes to
 * lie. The constructor builds the same view for each test and lets Changed write to the Diary, so
 * an empty Diary means that nothing moved. The content can travel 300 upwards and 100 to the left;
 * Position expresses this from 0 to 1, with y falling from 1 to 0 as AnchoredPosition.Y grows from
 * 0 to 300.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    readonly TestGame game = new();
    readonly ScrollView view;

    /// <summary>A window of 200 x 100 on a content of 300 x 400 that hangs from its top.</summary>
    public ScrollViewTests()
    {
        // Anchors and pivot are all at the upper left, so an AnchoredPosition of zero is the
        // content's start, and moving towards its end makes y positive and x negative.
        var content = new RectTransform { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), SizeDelta = new(300, 400) };
        view = new ScrollView { Content = content };
        game.Add(new SceneObject("canvas")
        {
            new Canvas(),
            new SceneObject("view") { new RectTransform { SizeDelta = new(200, 100) }, view, new SceneObject("content") { content } },
        });
        // The first frame runs before anyone listens, so the initial layout leaves nothing in the
        // Diary.
        game.Frames(1);
        view.Changed.Add(_ => Diary.Write("changed"));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Its_position_is_1_at_the_top_and_reports_only_changes()
    {
        Assert.Equal(new Vector2(0, 1), view.Position);
        view.Position = new(0, 1);
        Assert.Equal("", Diary.Read());
        // Three quarters of the way down: 0.75 x 300 = 225. The second, equal value is no change
        // and is not reported.
        view.Position = new(0, 0.25f);
        view.Position = new(0, 0.25f);
        Assert.Equal(new Vector2(0, 225), view.Content!.AnchoredPosition);
        Assert.Equal("changed", Diary.Read());
        // Values beyond the ends are brought back to them, so -5 becomes 0.
        view.Position = new(1, -5);
        Assert.Equal(new Vector2(1, 0), view.Position);
        Assert.Equal(new Vector2(-100, 300), view.Content.AnchoredPosition);
    }

    [Fact]
    public void A_drag_moves_it_along_the_axes_that_are_free()
    {
        game.Drag("view", new Vector2(-50, 60));
        // The range is wide because the release throws the content on beyond the 60 of the drag.
        // The sideways part of the same drag is ignored until Horizontal is set.
        Assert.InRange(view.Content!.AnchoredPosition.Y, 50, 200);
        Assert.Equal(0, view.Content.AnchoredPosition.X);
        (view.Horizontal, view.Vertical) = (true, false);
        view.Position = new(0, 1);
        game.Drag("view", new Vector2(-50, 60));
        Assert.Equal(0, view.Content.AnchoredPosition.Y, 0.001f);
        Assert.InRange(view.Content.AnchoredPosition.X, -100, -40);
    }

    [Fact]
    public void Thrown_it_goes_on_and_comes_to_rest_and_beyond_its_end_it_returns()
    {
        game.Drag("view", new Vector2(0, 60));
        var released = view.Position.Y;
        game.Frames(5);
        var thrown = view.Position.Y;
        Assert.True(thrown < released, "It should go on.");
        game.Point("view");
        // A press in flight must stop it at once: ten frames later it is still where it was.
        game.Hold(Key.MouseLeft);
        var held = view.Position.Y;
        game.Frames(10);
        Assert.Equal(held, view.Position.Y);
        game.Release(Key.MouseLeft);

        view.Position = new(0, 1);
        // Pulls the content down although it is at its top already. It gives way, so y exceeds 1,
        // and is back at 1 within a second; after that it must stop reporting.
        game.Drag("view", new Vector2(0, -90));
        Assert.True(view.Position.Y > 1, "It should stretch.");
        game.Seconds(1);
        Assert.Equal(1, view.Position.Y, 0.0001f);
        Diary.Read();
        game.Seconds(1);
        Assert.Equal("", Diary.Read());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(12)]
    public void It_stays_under_the_finger_however_few_frames_a_drag_has(int frames)
    {
        game.Point("view");
        Input.Devices.Press(Key.MouseLeft);
        for (var i = 1; i <= frames; i++)
            game.Point(Input.MousePosition + new Vector2(0, 60f / frames));
        // The lower limit allows for the 10 units a drag needs before it begins; the upper one
        // leaves a little for rounding.
        Assert.InRange(view.Content!.AnchoredPosition.Y, 50, 60.01f);
    }

    /// <summary>
    /// The first press after a throw only stops the list, and the row does not even hear the down.
    /// The next press is an ordinary click.
    /// </summary>
    [Fact]
    public void A_tap_that_stops_it_in_flight_presses_nothing_and_the_next_one_does()
    {
        view.Content!.Object.Grow("row", new Presser()).Rect!.Stretch();
        game.Drag("view", new Vector2(0, 60));
        Diary.Read();
        game.Press(Key.MouseLeft);
        Assert.DoesNotContain("row", Diary.Read());
        game.Press(Key.MouseLeft);
        Assert.Equal("row:down row:up row:click", Diary.Read());

        // The next flick of a list that flies is none of a slider's business.
        game.Drag("view", new Vector2(0, 60));
        var slider = new Dragger();
        view.Content.Object.Add(slider);
        game.Drag("view", new Vector2(0, 60));
        Assert.DoesNotContain("begin", Diary.Read());
        slider.Destroy();

        game.Drag("view", new Vector2(0, 60));
        // Being switched off ends the flight, so the first press after it has come back is a click
        // and not a stop.
        view.Object.Active = false;
        game.Frames(1);
        view.Object.Active = true;
        Diary.Read();
        game.Press(Key.MouseLeft);
        Assert.Equal("row:down row:up row:click", Diary.Read());
    }

    [Theory]
    [InlineData(10)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_tap_right_after_it_flew_to_its_end_was_meant_to_stop_it(int framesPerSecond)
    {
        game.FrameSeconds = 1.0 / framesPerSecond;
        view.Content!.Object.Grow("row", new Presser()).Rect!.Stretch();
        var (center, way) = (Display.Size / 2, new Vector2(0, 40));
        foreach (var (wait, presses) in new[] { (0.1, false), (0.3, true) })
        {
            view.Position = new(0, 0.4f);
            // Lasts a tenth of a second at each rate, in 1, 6 or 14 frames, so the throw is about
            // equally fast. From 0.4 there are 120 units to the end and the drag covers at most
            // 80; the flight must do the rest, or the loop below would not finish.
            game.Drag(center - way, center + way, frames: framesPerSecond / 10);
            while (view.Position.Y > 0)
                game.Frames(1);
            // A tap 0.1 seconds after the arrival still counts as an attempt to stop the list;
            // after 0.3 seconds it is meant for the row.
            game.Seconds(wait);
            Diary.Read();
            game.Press(Key.MouseLeft);
            Assert.Equal(presses, Diary.Read().Contains("row:click"));
        }
    }

    [Fact]
    public void The_wheel_moves_it_no_further_than_its_ends()
    {
        game.Point("view");
        game.Scroll(-1);
        Assert.Equal(120, view.Content!.AnchoredPosition.Y);
        // Nine more notches of 120 would go far beyond the 300 there are, so it stops at the end.
        game.Scroll(-9);
        Assert.Equal(0, view.Position.Y);
    }

    [Fact]
    public void What_fits_stays_where_it_is()
    {
        // Smaller than the window of 200 x 100, so there is nowhere to go, and the position reads
        // as the top.
        view.Content!.SizeDelta = new(200, 80);
        game.Drag("view", new Vector2(0, 60));
        Assert.Equal(Vector2.Zero, view.Content.AnchoredPosition);
        Assert.Equal(new Vector2(0, 1), view.Position);
    }

    [Fact]
    public void What_comes_to_fit_after_it_was_moved_goes_back_into_sight()
    {
        // At its lower end the content lies 300 up. Shrunk to 80 it would be out of sight there,
        // so the view must bring it back without being touched.
        view.Position = new(0, 0);
        view.Content!.SizeDelta = new(200, 80);
        game.Frames(2);
        Assert.Equal(Vector2.Zero, view.Content.AnchoredPosition);
    }
}
