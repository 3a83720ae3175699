/*
 * Runs the game in a real window to check drawing, idle frames, typing, focus and the hold on the
 * pointer, with RealHand doing what a player and his desktop would. Two ways of stepping matter:
 * the private Play reads events and runs each frame itself, while window.Play may leave frames out
 * when the game rests. Events from the X server arrive late, so WaitFor must see a change before a
 * test goes on. Tests return early without a window, and those with a RealHand also where it is
 * not there.
 */
using System.Numerics;
using Fairground.Harness;
using Raylib_cs;

namespace Fairground.Engine.Tests;

[Trait("needs", "screen")]
public sealed class WindowTests(TestWindow window) : IClassFixture<TestWindow>
{
    [Theory, InlineData(300, 400), InlineData(800, 340)]
    public void Shows_what_was_drawn_in_windows_of_all_shapes(int width, int height)
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(width, height);
        game.Add(new SceneObject("canvas")
        {
            new Canvas(),
            Half("left", 0, Color.Hex(0xFF8000)),
            Half("right", 0.5f, Color.Hex(0x0080FF)),
        });
        game.Frames(1);
        using var picture = TestWindow.Look(game);
        Assert.Equal((width, height), (picture.Width, picture.Height));
        // Alpha stands first in these strings. The two points lie in opposite corners, so they
        // also show that the halves reach the edges.
        Assert.Equal("#ffff8000", picture.GetPixel(2, 2).ToString());
        Assert.Equal("#ff0080ff", picture.GetPixel(width - 3, height - 3).ToString());
    }

    [Fact]
    public void A_still_frame_allocates_nothing()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(300, 400);
        game.Add(new SceneObject("camera") { new Camera() });
        game.Add(new SceneObject("cube") { new MeshDrawer { Mesh = MeshShapes.Box(Vector3.One) } });
        game.Add(new SceneObject("canvas")
        {
            new Canvas(),
            new SceneObject("button") { new Box(), new Button(), new SceneObject("text") { new Label { Text = "Play" } } },
        });
        // The first hundred frames take the allocations that happen only once, such as filling
        // caches, so that just the steady state is measured.
        Play(game, 100);
        Assert.Equal(0, Garbage.Of(() => Play(game, 10)));
    }

    [Fact]
    public void What_lay_over_the_window_leaves_no_marks()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        game.Add(new SceneObject("canvas") { new Canvas(), Half("left", 0, Color.Hex(0xFF8000)) });
        Play(game, 10);
        using var hand = new RealHand();
        Assert.Equal(0xFF8000u, hand.ColorAt(50, 50));
        hand.Cover();
        // Shows that covering did leave black behind. No frame has run since, so the check after
        // the next two frames means something.
        Assert.Equal(0u, hand.ColorAt(50, 50));
        // Nothing in the scene has changed, so the repaint has to come from the window's having
        // been uncovered.
        Play(game, 2);
        Assert.Equal(0xFF8000u, hand.ColorAt(50, 50));
    }

    /// <summary>
    /// Traced from "5" in the second case: 7 makes 57, Left goes between the two, BackSpace leaves
    /// 7, 1 makes 17, Right goes to the end and 2 makes 172. Any other order gives another text.
    /// </summary>
    [Theory]
    [InlineData("12", "BackSpace", "1", "2")]
    [InlineData("172", "7", "Left", "BackSpace", "1", "Right", "2")]
    public void What_is_typed_within_one_frame_is_written_in_its_order(string expected, params string[] keys)
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        game.Add(new SceneObject("canvas") { new Canvas(), Widgets.Field("amount").As(out TextField field) });
        window.WaitFor(() => Game.IsFocused, "the focus");
        field.Focus();
        field.Text = "5";
        using var hand = new RealHand();
        // All keys are sent before a frame runs, so they wait together for the first one.
        hand.Type(keys);
        window.WaitFor(() => Input.Devices.HasPress, "the keys");
        // More frames than the six keys of the longest case, should they be handled one at a time.
        game.Frames(9);
        Assert.Equal(expected, field.Text);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Rests_with_its_last_picture_while_another_window_has_the_focus(bool runsInBackground)
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        Game.RunsInBackground = runsInBackground;
        game.Add(new SceneObject("canvas") { new Canvas(), Half("left", 0, Color.Hex(0xFF8000)) });
        window.WaitFor(() => Game.IsFocused, "the first focus");
        Assert.True(Plays());
        using var hand = new RealHand();
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        // Without the focus, frames go on only if the game runs in the background.
        Assert.Equal(runsInBackground, Plays());
        // Even a resting game must restore its picture after something lay over it.
        hand.Cover();
        window.Play(2);
        Assert.Equal(0xFF8000u, hand.ColorAt(50, 50));

        // Where no window manager gives it the focus, this must do.
        hand.Click(times: 1);
        // A press ends the pause though the focus is still away. A game that runs in the
        // background is not paused, and this passes at once.
        window.WaitFor(() => !Game.IsPaused, "a press");
        Assert.True(Plays());
        // A second round, since the press has woken the game: losing the focus again must make it
        // rest as before.
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused, "the focus");
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        Assert.Equal(runsInBackground, Plays());
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused, "the focus");
        Assert.True(Plays());

        bool Plays()
        {
            // The frame counter stands still while the game rests, so it tells whether all three
            // calls became frames.
            var frame = Time.Frame;
            window.Play(3);
            return Time.Frame == frame + 3;
        }
    }

    [Fact]
    public void Who_comes_back_to_another_size_looks_where_he_looked()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        Input.PointerMode = PointerMode.Locked;
        window.Play(2);
        window.WaitFor(() => Game.IsFocused, "the first focus");
        using var hand = new RealHand();
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        // WaitFor asks again and again, and each time the pointer is sent away anew.
        window.WaitFor(IsOutside, "the pointer's leaving");
        // Changed while the focus is away, the middle of the window, to which a locked pointer
        // goes, shifts from (200, 150) to (300, 250). The jump there must not count as the
        // player's movement.
        window.Resize(600, 500);
        window.Play(1);
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused && Raylib.IsCursorOnScreen(), "the pointer's return");
        window.Play(1);
        Assert.Equal(Vector2.Zero, Input.MouseMovement);

        // Letting go of it, the window may fetch it once more.
        bool IsOutside()
        {
            hand.MoveMouse(-9999, -9999);
            return !Raylib.IsCursorOnScreen();
        }
    }

    [Fact]
    public void Who_moves_the_window_looks_where_he_looked()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        Input.PointerMode = PointerMode.Locked;
        window.Play(2);
        window.WaitFor(() => Game.IsFocused && Raylib.IsCursorOnScreen(), "the pointer's coming");
        // Takes in the pointer's arrival before any movement is counted.
        window.Play(1);
        var turned = Vector2.Zero;
        Raylib.SetWindowPosition(0, 0);
        // The move may be noticed in any of the next frames, so their movements are added up.
        for (var frame = 0; frame < 10; frame++)
        {
            window.Play(1);
            turned += Input.MouseMovement;
        }
        Assert.Equal(Vector2.Zero, turned);
    }

    /// <summary>Some desktops do so when it was minimised.</summary>
    [Fact]
    public void A_window_that_has_the_focus_before_it_is_to_be_seen_fetches_the_pointer_afterwards()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        window.WaitFor(() => Game.IsFocused, "the first focus");
        using var hand = new RealHand();
        // Sent away before the lock, so that its coming shows that the lock fetched it.
        hand.MoveMouse(-9999, -9999);
        Input.PointerMode = PointerMode.Locked;
        window.WaitFor(() => Raylib.IsCursorOnScreen(), "the pointer's coming");
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        var corner = Raylib.GetWindowPosition();
        // The window gets the focus while off the screen, where the pointer cannot follow. It must
        // still fetch it once it is back, though no new focus event comes then.
        Raylib.SetWindowPosition(9999, 9999);
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused, "the focus");
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        window.WaitFor(() => Raylib.IsCursorOnScreen(), "the pointer's return");
    }

    /// <summary>It would follow the pointer that it fetches, until it is off the screen. A match may also begin meanwhile.</summary>
    [Theory, InlineData(PointerMode.Locked), InlineData(PointerMode.Free)]
    public void A_window_that_is_moved_by_its_title_fetches_the_pointer_afterwards(PointerMode before)
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        Input.PointerMode = before;
        window.Play(2);
        window.WaitFor(() => Game.IsFocused, "the first focus");
        using var hand = new RealHand();
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        hand.MoveMouse(50, 20);
        window.Play(2);
        // Held before the focus returns, as when a player grabs the title: the window wakes up and
        // finds the pointer taken.
        hand.HoldMouse();
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused, "the focus");
        // In the Free case this is where the lock begins, in the middle of the drag.
        Input.PointerMode = PointerMode.Locked;
        hand.MoveMouse(50, -10);
        window.Play(3);
        // Three frames have run and the pointer is still above the content, where the hand put it.
        // A window fetching it now would have moved it to the middle.
        Assert.Equal(new Vector2(50, -10), hand.Mouse);
        hand.ReleaseMouse();
        // The middle of 400 by 300.
        window.WaitFor(() => hand.Mouse == new Vector2(200, 150), "the pointer's return");
    }

    [Fact]
    public void A_match_that_ends_in_the_moment_in_which_the_player_leaves_lets_go_of_the_pointer()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        Input.PointerMode = PointerMode.Locked;
        window.WaitFor(() => Game.IsFocused && Raylib.IsCursorOnScreen(), "the pointer's coming");
        window.Play(1);
        using var hand = new RealHand();
        hand.TakeFocus();
        // Called before the game has noticed the loss of focus, which is the moment in question.
        PointerGrip.LetGo();
        Input.PointerMode = PointerMode.Free;
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        // Holds the check of this test: it asserts that the server grants the pointer, which it
        // refuses while the game still has it.
        hand.HoldMouse();
        hand.ReleaseMouse();
    }

    [Fact]
    public void Nothing_is_drawn_for_what_moves_in_a_window_that_is_faded_out()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 300);
        var (group, part) = (new CanvasGroup { Alpha = 0 }, Half("part", 0, Color.White));
        game.Add(new SceneObject("canvas") { new Canvas(), new SceneObject("window") { group, part } });
        Play(game, 2);
        // At alpha 0 the move changes nothing to be seen. Once the group shows again, the canvas
        // must report a change.
        part.Transform.LocalPosition += Vector3.UnitX;
        Assert.False(Canvases.HaveChanged());
        group.Alpha = 1;
        Assert.True(Canvases.HaveChanged());
    }

    /// <summary>
    /// At ease, a small step of 2 may wait and a step of 30 may not. Asked without ease, both count
    /// as changes.
    /// </summary>
    [Theory, InlineData(2, false), InlineData(30, true)]
    public void What_only_sways_can_wait_for_the_next_picture(float step, bool isLookedAt)
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 300);
        var leaf = new SceneObject("leaf") { new Box() }.Size(50, 50);
        game.Add(new SceneObject("canvas") { new Canvas(), leaf });
        for (var i = 0; i < 4; i++)
        {
            game.Frames(1);
            // Follows the frame, so the last step is not yet painted when the canvas is asked.
            leaf.Transform.LocalPosition += new Vector3(step, 0, 0);
        }
        Assert.Equal(isLookedAt, Canvases.HaveChanged(isAtEase: true));
        Assert.True(Canvases.HaveChanged());
    }

    /// <summary>
    /// Events are read before each frame, so the frame works with the newest input.
    /// </summary>
    void Play(TestGame game, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            window.Read();
            game.Frames(1);
        }
    }

    /// <summary>
    /// Anchored from the given share of the width to half the width further on, over the full
    /// height. A zero SizeDelta adds nothing to that, so two halves meet without a gap.
    /// </summary>
    static SceneObject Half(string name, float from, Color color) => new(name)
    {
        new RectTransform { AnchorMin = new Vector2(from, 0), AnchorMax = new Vector2(from + 0.5f, 1), SizeDelta = default },
        new Plain { Top = color, Bottom = color },
    };

    [Fact]
    public void Tells_of_focus_and_of_clicks_that_no_frame_is_short_enough_for()
    {
        if (!window.IsThere || !RealHand.IsThere)
            return;
        using var game = window.Begin(400, 300);
        game.Frames(1);
        window.WaitFor(() => Game.IsFocused, "the first focus");
        using var hand = new RealHand();
        // Added after the first focus has come, so the diary starts with the loss.
        Game.FocusChanged.Add(focused => Diary.Write($"focus:{focused}"));
        hand.TakeFocus();
        window.WaitFor(() => !Game.IsFocused, "the lost focus");
        hand.GiveFocus();
        window.WaitFor(() => Game.IsFocused, "the focus");
        // Reading also empties the diary, as the later check expects only the clicks.
        Assert.Equal("focus:False focus:True", Diary.Read());

        hand.MoveMouse(100, 50);
        hand.Click(times: 2);
        window.WaitFor(() => Input.Devices.HasPress, "a click");
        for (var i = 0; i < 6; i++)
        {
            // Four events arrived together and are handed out one a frame, so each press and
            // release is seen. The last two frames show that none is left over.
            game.Frames(1);
            Diary.Write(Input.WentDown(Key.MouseLeft) ? "down" : Input.WentUp(Key.MouseLeft) ? "up" : "-");
        }
        Assert.Equal("down up down up - -", Diary.Read());
        // The hand counts from the top and the game from the bottom: 300 - 50 = 250.
        Assert.Equal(new Vector2(100, 250), Input.MousePosition);
    }
}
