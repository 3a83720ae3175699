/*
 * Checks in a real window that full screen leaves no place to return to and that a size can be
 * asked for again after a change by hand. Play reads the window's events before each of three
 * frames, so that a requested change has arrived before the place is kept.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

[Trait("needs", "screen")]
public sealed class FullScreenTests(TestWindow window) : IClassFixture<TestWindow>
{
    [Fact]
    public void What_fills_the_screen_goes_on_filling_it_and_has_no_place_to_come_back_to()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 300);
        // The second and third rounds ask for full screen while it is already on, each with
        // another frame rate.
        foreach (var frameRate in new[] { 60, 0, 60 })
        {
            Display.FrameRate = frameRate;
            Display.Show(new(800, 600), fullScreen: true);
            Play(game);
            Window.Current!.KeepPlace();
            Assert.Null(WindowPlace.Last);
        }
        Display.Show(new(400, 300), fullScreen: false);
        Play(game);
        Window.Current!.KeepPlace();
        Assert.NotNull(WindowPlace.Last);
    }

    [Fact]
    public void Who_wants_a_size_again_after_changing_it_by_hand_gets_it()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 300);
        // The second round asks for the same 500 by 400 after the resize to 600 by 450. If Show
        // passed over a request equal to the last one, the wait would fail.
        for (var i = 0; i < 2; i++)
        {
            Display.Show(new(500, 400), fullScreen: false);
            window.WaitFor(static () => Display.Size == new Vector2(500, 400), "the size that was asked for");
            window.Resize(600, 450);
        }
    }

    void Play(TestGame game)
    {
        for (var i = 0; i < 3; i++)
        {
            window.Read();
            game.Frames(1);
        }
    }
}
