using System.Diagnostics;

namespace Fairground.Bench;

static class Rounds
{
    /// <summary>The median time of a round, in microseconds: what disturbs some of them doesn't count.</summary>
    public static double Time(int rounds, Action round)
    {
        var times = new double[rounds];
        // The first half only makes the code warm.
        for (var i = -rounds; i < rounds; i++)
        {
            var began = Stopwatch.GetTimestamp();
            round();
            times[Math.Max(i, 0)] = Stopwatch.GetElapsedTime(began).TotalMicroseconds;
        }
        return times.Order().ElementAt(rounds / 2);
    }

    /// <summary>A frame of a game at its usual pace, without a window.</summary>
    public static void PlayFrame() => Game.Frame(1.0 / Display.FrameRate, DateTime.UnixEpoch);
}
