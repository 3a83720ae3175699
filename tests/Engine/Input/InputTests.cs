/*
 * Checks how raw device events become the state that games read from Input. Events given to
 * Input.Devices wait until a frame passes, while the helpers of TestGame such as Hold and Scroll
 * let it pass themselves. Much of what is read, such as presses, typed text and wheel turns, holds
 * for a single frame, so the number of frames between event and check matters.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class InputTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Joins the states in a fixed order. The blanks after "down" and "pressed" are part of the
    /// expected strings.
    /// </summary>
    static string Seen(Key key) =>
        (Input.IsDown(key) ? "down " : "") + (Input.WentDown(key) ? "pressed " : "") + (Input.WentUp(key) ? "released" : "");

    [Fact]
    public void A_key_is_pressed_and_released_for_one_frame_each()
    {
        Input.Devices.Press(Key.Space);
        game.Frames(1);
        Assert.Equal("down pressed ", Seen(Key.Space));
        game.Frames(1);
        Assert.Equal("down ", Seen(Key.Space));
        Input.Devices.Release(Key.Space);
        game.Frames(1);
        Assert.Equal("released", Seen(Key.Space));
        game.Frames(1);
        Assert.Equal("", Seen(Key.Space));
    }

    [Fact]
    public void The_quickest_double_click_is_seen_whole_and_where_it_was_made()
    {
        var seen = new List<string>();
        // Both clicks arrive before any frame has passed. They must be spread over the following
        // frames, each with the place where it was made, and not collapse into the last state.
        for (var i = 0; i < 2; i++)
        {
            Input.Devices.MoveMouse(new Vector2(10 + i, 20));
            Input.Devices.Press(Key.MouseLeft);
            Input.Devices.Release(Key.MouseLeft);
        }
        for (var i = 0; i < 5; i++)
        {
            game.Frames(1);
            foreach (var touch in Input.Touches)
                seen.Add($"{touch.Phase} {touch.Position.X}");
        }
        Assert.Equal(["Began 10", "Ended 10", "Began 11", "Ended 11"], seen);
    }

    [Fact]
    public void A_press_that_somebody_has_taken_still_ends()
    {
        game.Hold(Key.MouseLeft);
        // Taking the press removes it from the game's view, yet its release must still be
        // digested: no touch is left over, and the next press starts as Began.
        Input.Take(Key.MouseLeft);
        game.Release(Key.MouseLeft);
        game.Frames(1);
        Assert.Equal(0, Input.Touches.Length);
        game.Hold(Key.MouseLeft);
        Assert.Equal(TouchPhase.Began, Input.Touches[0].Phase);
    }

    [Fact]
    public void Who_slows_down_while_he_fires_doesnt_turn_back()
    {
        var middle = new Vector2(200, 200);
        Input.Devices.SetMouse(middle);
        game.Hold(Key.MouseLeft);
        // MoveMouse is the player's movement, SetMouse puts the pointer back and must not count as
        // movement. So the second round gives 205 - 200 = 5 and no jump back from the 100 before.
        foreach (var way in (Vector2[])[new(100, 0), new(5, 0)])
        {
            Input.Devices.MoveMouse(middle + way);
            Input.Devices.SetMouse(middle);
            game.Frames(1);
            Assert.Equal((way, way), (Input.MouseMovement, Input.Touches[0].Movement));
        }
    }

    [Fact]
    public void Who_moves_the_mouse_when_he_comes_back_moves_it_from_where_it_was_in_the_meantime()
    {
        game.Point(new Vector2(200, 200));
        Input.Devices.MoveMouse(new Vector2(500, 300));
        // The move to 500 happens before the rest and is swallowed by it. The next one counts from
        // there: 505 - 500 = 5, not 305 from the old place.
        Game.Rest(0.05);
        Input.Devices.MoveMouse(new Vector2(505, 300));
        game.Frames(1);
        Assert.Equal(new Vector2(5, 0), Input.MouseMovement);
    }

    [Fact]
    public void Fingers_have_phases_and_movements()
    {
        Input.Devices.TouchDown(3, new Vector2(100, 100));
        game.Frames(1);
        Assert.Equal(new Touch(3, TouchPhase.Began, new Vector2(100, 100), Vector2.Zero), Input.Touches[0]);
        Input.Devices.TouchMove(3, new Vector2(110, 100));
        // Moves between two frames add up: from (100, 100) by way of (110, 100) to (110, 130)
        // gives (10, 30).
        Input.Devices.TouchMove(3, new Vector2(110, 130));
        game.Frames(1);
        Assert.Equal(new Touch(3, TouchPhase.Moved, new Vector2(110, 130), new Vector2(10, 30)), Input.Touches[0]);
        game.Frames(1);
        Assert.Equal(TouchPhase.Resting, Input.Touches[0].Phase);
        Input.Devices.TouchUp(3);
        game.Frames(1);
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
        // Ended lasts one frame, after which the finger is gone from the list.
        game.Frames(1);
        Assert.Equal(0, Input.Touches.Length);
    }

    /// <summary>
    /// Keys give the full -1 or 1. A tilt of 0.1 is small enough to count as rest, while -0.6 comes
    /// through unscaled. An unknown axis gives 0 and does not throw.
    /// </summary>
    [Theory]
    [InlineData(Key.A, 0, -1)]
    [InlineData(Key.Right, 0, 1)]
    [InlineData(Key.None, 0.1f, 0)]
    [InlineData(Key.None, -0.6f, -0.6f)]
    public void A_named_axis_follows_keys_and_stick(Key key, float tilt, float expected)
    {
        Input.Devices.Press(key);
        Input.Devices.Tilt(GamePadAxis.LeftX, tilt);
        game.Frames(1);
        Assert.Equal(expected, Input.Axis("Horizontal"));
        Assert.Equal(0, Input.Axis("unknown"));
    }

    [Fact]
    public void A_named_button_can_be_given_other_keys()
    {
        // The new list replaces the old one, so Space no longer triggers the jump.
        Input.KeyMap.Buttons["Jump"] = [Key.J];
        game.Hold(Key.J);
        Assert.True(Input.WentDown("Jump"));
        game.Press(Key.Space);
        Assert.False(Input.WentDown("Jump"));
        Assert.False(Input.IsDown("unknown"));
    }

    [Fact]
    public void Text_and_wheel_count_for_one_frame()
    {
        game.Type("ß€");
        Assert.Equal("ß€", string.Concat(Input.Typed.ToArray().Select(static stroke => stroke.Sign)));
        game.Scroll(2);
        Assert.Equal(2, Input.Wheel.Y);
        // Scroll has let a frame pass, so the text typed before it is gone.
        Assert.True(Input.Typed.IsEmpty);
        game.Frames(1);
        Assert.Equal(0, Input.Wheel.Y);
    }
}
