using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class PaceTests
{
    [Theory]
    [InlineData("even frames stay even though they are measured unevenly", "16 17 16 18 15 17", "16 16 16 16 16 16")]
    [InlineData("a slow machine tells its real pace", "33 33 33", "33 33 33")]
    [InlineData("small delays are made up for", "18 18 18 18 18", "16 16 22 16 16")]
    [InlineData("a late frame is told once", "16 66 16 16", "16 66 16 16")]
    public void Frames_tell_the_time_that_has_passed(string what, string measured, string told)
    {
        var pace = new FramePace();
        var steady = measured.Split(' ').Select(elapsed => pace.Steady(int.Parse(elapsed) / 1000.0, 0.016));
        Assert.Equal((what, told), (what, string.Join(' ', steady.Select(elapsed => $"{elapsed * 1000:0}"))));
    }

    [Theory]
    [InlineData(1920, 1080, false, 522, 929)]
    [InlineData(1920, 1080, true, 1651, 929)]
    [InlineData(1366, 768, false, 372, 660)]
    [InlineData(1080, 1920, true, 929, 522)]
    public void A_new_window_fits_on_the_screen(int screenWidth, int screenHeight, bool isWide, int width, int height) =>
        Assert.Equal(new Vector2(width, height), Window.SizeFor(new Vector2(screenWidth, screenHeight), isWide));
}
