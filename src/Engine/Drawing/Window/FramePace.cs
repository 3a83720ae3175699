using System.Diagnostics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Lets frames follow each other evenly and tells how long each took.</summary>
sealed class FramePace
{
    /// <summary>The part of what a game wants that does as well, where a screen can show that evenly.</summary>
    const double Enough = 5 / 6.0;

    /// <summary>A screen that shows frames at about the wanted pace sets it alone: two clocks would drop some.</summary>
    const double Tolerance = 0.05;

    /// <summary>Who takes so many times as long as usual, or as short, is an exception.</summary>
    const double Odd = 1.5;

    /// <summary>So many frames share what one of them was measured beside the others.</summary>
    const int Several = 10;

    /// <summary>In seconds, for frames that follow nothing.</summary>
    const double FirstFrame = 1 / 60.0;

    long? began;
    /// <summary>In seconds: how long the last frame took and how long they usually do, and what wasn't told yet.</summary>
    double last, usual, untold;
    int timesShown = 1;

    /// <summary>The seconds from one frame to the next; 0 for as many as possible.</summary>
    public double Period { get; private set; }

    /// <summary>Forgets the time in which nothing was played.</summary>
    public void Restart() => began = null;

    /// <summary>
    /// A screen shows each picture equally often only if the game makes a whole part of what it can show: the lowest
    /// that is enough.
    /// </summary>
    /// <param name="framesPerSecond">What the game wants; 0 for as many as possible.</param>
    /// <param name="screen">Pictures a second; 0 where the screen doesn't tell.</param>
    public void Follow(int framesPerSecond, int screen)
    {
        var isKnown = framesPerSecond > 0 && screen > 0;
        timesShown = isKnown ? Math.Max(1, (int)(screen / (framesPerSecond * Enough))) : 1;
        var wanted = isKnown ? (double)timesShown / screen : framesPerSecond > 0 ? 1.0 / framesPerSecond : 0;
        if (wanted != Period)
            (Period, usual) = (wanted, wanted);
    }

    /// <summary>Waits until the next frame is due. Answers the seconds since the last one.</summary>
    public double Next()
    {
        var elapsed = Period > 0 ? Period : FirstFrame;
        if (began is { } start)
        {
            WaitUntil(start, Period, Period * Tolerance);
            elapsed = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
        began = Stopwatch.GetTimestamp();
        return Steady(elapsed);
    }

    /// <summary>
    /// A finished picture waits for its turn where the screen shows each several times: too early, it would cut the one
    /// before it short.
    /// </summary>
    public void HoldBack()
    {
        if (timesShown > 1 && began is { } start)
            WaitUntil(start, Period * (timesShown - 0.75) / timesShown);
    }

    static void WaitUntil(long start, double seconds, double tolerance = 0)
    {
        var left = seconds - Stopwatch.GetElapsedTime(start).TotalSeconds;
        if (left > tolerance)
            Raylib.WaitTime(left);
    }

    /// <summary>
    /// Small differences between frames come from measuring, not from what is seen: several frames share them. A late
    /// frame is seen, and told at once.
    /// </summary>
    internal double Steady(double elapsed)
    {
        var isOdd = !AreAlike(elapsed, usual);
        if (!isOdd)
            usual += (elapsed - usual) / Several;
        else if (AreAlike(elapsed, last))
            usual = elapsed;
        last = elapsed;
        untold += elapsed - usual;
        var share = isOdd && elapsed > usual ? untold : untold / Several;
        untold -= share;
        return usual + share;

        static bool AreAlike(double one, double other) => one < other * Odd && other < one * Odd;
    }
}
