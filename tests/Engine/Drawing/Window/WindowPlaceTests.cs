/*
 * Checks when a remembered window place is used. Keep stores a place in the preferences and Last
 * reads it back, here after a restart. Last refuses text that makes no window, while IsOn decides
 * whether a readable place suits the present screen.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class WindowPlaceTests
{
    /// <summary>
    /// On a screen of 1920 by 1080 the second would show only 20 of its 500 across, the third
    /// begins above the upper edge, and the fourth is wider than the screen.
    /// </summary>
    [Theory]
    [InlineData(100, 50, 500, 900, true)]
    [InlineData(1900, 50, 500, 900, false)]
    [InlineData(100, -40, 500, 900, false)]
    [InlineData(0, 0, 2500, 900, false)]
    public void The_window_comes_back_to_where_the_player_finds_it(float x, float y, float width, float height, bool isFound)
    {
        using var game = new TestGame();
        new WindowPlace(new(x, y), new(width, height), Vector2.Zero).Keep();
        game.Restart();
        Assert.Equal(isFound, WindowPlace.Last!.Value.IsOn(new(0, 0, 1920, 1080)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("a b c d e f")]
    [InlineData("1 2 0 -5 0 0")]
    [InlineData("1 2 NaN 5 0 0")]
    [InlineData("100 100 3 3 1 1")]
    [InlineData("100 100 540 20 540 960")]
    public void What_makes_no_sense_is_no_place(string kept)
    {
        using var game = new TestGame();
        // Written past Keep, so that it is Last that must turn it down: too few parts, no numbers,
        // or numbers that make no usable window.
        Preferences.Set("window", kept);
        Assert.Null(WindowPlace.Last);
    }
}
