using System.Diagnostics;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Lets frames follow each other evenly and tells how long each took.</summary>
sealed class FramePace
{
    /// <summary>A screen that shows frames at about the wanted pace sets it alone: two clocks would drop some.</summary>
    const double Tolerance = 0.05;

    /// <summary>In seconds, for frames that follow nothing.</summary>
    const double FirstFrame = 1 / 60.0;

    long? began;
    double ahead;

    /// <summary>Forgets the time in which nothing was played.</summary>
    public void Restart() => began = null;

    /// <summary>Waits until the next frame is due. Answers the seconds since the last one.</summary>
    /// <param name="framesPerSecond">0 for as many as possible.</param>
    public double Next(int framesPerSecond)
    {
        var period = framesPerSecond > 0 ? 1.0 / framesPerSecond : 0;
        var elapsed = FirstFrame;
        if (began is { } last)
        {
            var left = period - Stopwatch.GetElapsedTime(last).TotalSeconds;
            if (left > period * Tolerance)
                Raylib.WaitTime(left);
            elapsed = Stopwatch.GetElapsedTime(last).TotalSeconds;
        }
        began = Stopwatch.GetTimestamp();
        return Steady(elapsed, period);
    }

    /// <summary>
    /// Small differences between frames come from measuring, not from what is seen: they are saved up until they
    /// make a difference.
    /// </summary>
    internal double Steady(double elapsed, double period)
    {
        ahead += elapsed - period;
        if (Math.Abs(ahead) < period / 4)
            return period;
        elapsed = period + ahead;
        ahead = 0;
        return elapsed;
    }
}
