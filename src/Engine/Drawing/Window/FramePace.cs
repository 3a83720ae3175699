using System.Diagnostics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Lets frames follow each other evenly and tells how long each took.</summary>
sealed class FramePace
{
    /// <summary>A screen that shows frames at about the wanted pace sets it alone: two clocks would drop some.</summary>
    const double Tolerance = 0.05;

    long began = Stopwatch.GetTimestamp();
    double ahead;

    /// <summary>Forgets the time in which nothing was played.</summary>
    public void Restart() => began = Stopwatch.GetTimestamp();

    /// <summary>Waits until the next frame is due. Answers the seconds since the last one.</summary>
    public double Next(int framesPerSecond)
    {
        var period = framesPerSecond > 0 ? 1.0 / framesPerSecond : 0;
        var left = period - Stopwatch.GetElapsedTime(began).TotalSeconds;
        if (left > period * Tolerance)
            Raylib.WaitTime(left);
        var now = Stopwatch.GetTimestamp();
        var elapsed = Stopwatch.GetElapsedTime(began, now).TotalSeconds;
        began = now;
        return Steady(elapsed, period);
    }

    /// <summary>
    /// Small differences between frames come from the measuring, not from what is seen: they are saved up until they
    /// make a difference.
    /// </summary>
    double Steady(double elapsed, double period)
    {
        ahead += elapsed - period;
        if (Math.Abs(ahead) < period / 4)
            return period;
        elapsed = period + ahead;
        ahead = 0;
        return Math.Max(0, elapsed);
    }
}
