/*
 * Checks with plain numbers, without a window or a clock, how FramePace picks a frame period for a
 * screen and smooths measured frame times, and how large a new window is made. Follow sets the
 * wanted rate and the screen's rate before Steady or Period is used. Steady takes and returns
 * seconds, while the tables are in milliseconds.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class PaceTests
{
    /// <summary>
    /// What is told may lag behind what was measured and catch up later: five frames of 20 make
    /// 100, of which 17 + 18 + 18 + 19 + 19 = 91 are told.
    /// </summary>
    [Theory]
    [InlineData("even frames stay even though they are measured unevenly", "16 18 17 16 18 15", "17 17 17 17 17 17")]
    [InlineData("a slow machine tells its real pace", "33 33 33 33", "33 33 33 33")]
    [InlineData("small delays are shared out", "20 20 20 20 20", "17 18 18 19 19")]
    [InlineData("a late frame is told once", "17 66 17 17", "17 66 17 17")]
    [InlineData("a short one after it takes nothing back at once", "17 66 2 17", "17 66 15 15")]
    public void Frames_tell_the_time_that_has_passed(string what, string measured, string told)
    {
        var pace = new FramePace();
        pace.Follow(60, screen: 0);
        // Steady remembers earlier frames, and this query runs only when it is read. The Join
        // below reads it once and in order; a second reading would feed the same frames in again.
        var steady = measured.Split(' ').Select(elapsed => pace.Steady(int.Parse(elapsed) / 1000.0));
        // The case's name stands on both sides only so that a failure shows it.
        Assert.Equal((what, told), (what, string.Join(' ', steady.Select(elapsed => $"{elapsed * 1000:0}"))));
    }

    /// <summary>50, 60, 72, 75 and 90 frames a second, and a machine that makes only 50 for a screen of 60.</summary>
    [Theory]
    [InlineData(50, 20)]
    [InlineData(60, 16.7)]
    [InlineData(144, 13.9)]
    [InlineData(75, 13.3)]
    [InlineData(90, 11.1)]
    [InlineData(60, 20)]
    public void Even_frames_are_told_evenly_however_they_are_measured(int screen, double milliseconds)
    {
        // The fixed seed gives the same frames in every run.
        var (pace, dice) = (new FramePace(), new Random(1));
        pace.Follow(60, screen);
        var (passed, sum, last, mistake) = (0.0, 0.0, 0.0, 0.0);
        for (var frame = 0; frame < 5000; frame++)
        {
            var former = mistake;
            mistake = 2 * dice.NextDouble() - 1;
            // Each frame's end is misread by up to 1 ms, and the next frame starts from that
            // misreading, so errors do not pile up. With 20 ms and mistakes of 0.5 and then -0.5,
            // the frames measure 20.5 and 19.
            var measured = milliseconds + mistake - former;
            var told = 1000 * pace.Steady(measured / 1000);
            (passed, sum) = (passed + measured, sum + told);
            // The first frame has none before it, and last is still zero.
            if (frame > 0)
                Assert.InRange(told / last, 0.9, 1.1);
            // The told time may be at most one frame ahead or behind on the way, and 2 ms at the
            // end.
            Assert.InRange(sum - passed, -milliseconds, milliseconds);
            last = told;
        }
        Assert.InRange(sum - passed, -2, 2);
    }

    /// <summary>
    /// The period is a whole number of screen refreshes, with a rate near the wanted 60: 144 / 2 =
    /// 72, 165 / 3 = 55. A screen of 30 cannot show more than 30, and an unknown one, given as 0,
    /// gets the 60.
    /// </summary>
    [Theory]
    [InlineData(0, 60)]
    [InlineData(50, 50)]
    [InlineData(60, 60)]
    [InlineData(75, 75)]
    [InlineData(90, 90)]
    [InlineData(100, 50)]
    [InlineData(120, 60)]
    [InlineData(144, 72)]
    [InlineData(165, 55)]
    [InlineData(240, 60)]
    [InlineData(30, 30)]
    public void Every_picture_stands_equally_long(int screen, int framesPerSecond)
    {
        var pace = new FramePace();
        pace.Follow(60, screen);
        Assert.Equal(1.0 / framesPerSecond, pace.Period, 1e-9);
    }

    /// <summary>
    /// The side that limits the window takes about 86 percent of the screen, and the other follows
    /// at 16 to 9: 1080 * 0.86 is about 929, which gives 1651 across when wide and 522 when
    /// upright.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, false, 522, 929)]
    [InlineData(1920, 1080, true, 1651, 929)]
    [InlineData(1366, 768, false, 372, 660)]
    [InlineData(1080, 1920, true, 929, 522)]
    public void A_new_window_fits_on_the_screen(int screenWidth, int screenHeight, bool isWide, int width, int height) =>
        Assert.Equal(new Vector2(width, height), Window.SizeFor(new Vector2(screenWidth, screenHeight), isWide));
}
