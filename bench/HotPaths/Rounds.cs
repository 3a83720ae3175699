using System.Diagnostics;

namespace Fairground.Bench;

static class Rounds
{
    /// <summary>The median time of a round, in microseconds: what disturbs some of them doesn't count.</summary>
    public static double Time(int rounds, Action round) => MedianTimes(rounds, round)[0];

    /// <summary>How many times longer one takes than the other. They take turns, so that a slow moment of the machine hits both.</summary>
    public static double Compare(int rounds, Action one, Action other) => MedianTimes(rounds, one, other) is [var first, var second]
        ? first / second
        : 0;

    static double[] MedianTimes(int rounds, params Action[] actions)
    {
        var times = Array.ConvertAll(actions, _ => new double[rounds]);
        // The first half only makes the code warm.
        for (var i = -rounds; i < rounds; i++)
        {
            foreach (var (number, action) in actions.Index())
            {
                var began = Stopwatch.GetTimestamp();
                action();
                times[number][Math.Max(i, 0)] = Stopwatch.GetElapsedTime(began).TotalMicroseconds;
            }
        }
        return Array.ConvertAll(times, of => of.Order().ElementAt(rounds / 2));
    }

    /// <summary>A frame of a game at its usual pace, without a window.</summary>
    public static void PlayFrame() => Game.Frame(1.0 / Display.FrameRate, DateTime.UnixEpoch);
}
