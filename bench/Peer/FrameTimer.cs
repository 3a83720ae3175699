using System.Diagnostics;

namespace Fairground.Bench;

/// <summary>Takes the time from one frame to the next, drawing and all.</summary>
sealed class FrameTimer(bool needsStep)
{
    /// <summary>By then the busy code has been compiled for speed.</summary>
    const double WarmUpSeconds = 1;

    const int Frames = 200;

    readonly List<double> times = [];
    readonly long began = Stopwatch.GetTimestamp();
    long last;
    int steps;

    public bool IsDone => times.Count == Frames;

    public double Median => times.Order().ElementAt(Frames / 2);

    public void CountStep() => steps++;

    public void CountFrame()
    {
        var now = Stopwatch.GetTimestamp();
        if (Stopwatch.GetElapsedTime(began).TotalSeconds > WarmUpSeconds && (!needsStep || steps == 1))
            times.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
        (last, steps) = (now, 0);
    }
}
