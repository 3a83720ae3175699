using System.Diagnostics;

namespace Fairground.Bench;

/// <summary>Takes the time from one frame to the next, drawing and all.</summary>
sealed class FrameTimer : Component
{
    /// <summary>By then the busy code has been compiled for speed.</summary>
    const double WarmUpSeconds = 1;

    static readonly int Frames = int.Parse(Environment.GetEnvironmentVariable("FRAMES") ?? "200");

    public bool NeedsStep { get; init; }

    readonly List<double> times = [];
    readonly long began = Stopwatch.GetTimestamp();
    long last;
    int steps;

    public bool IsDone => times.Count == Frames;

    public double Median => times.Order().ElementAt(Frames / 2);

    protected internal override void OnStep() => steps++;

    protected internal override void OnUpdate()
    {
        var now = Stopwatch.GetTimestamp();
        if (Stopwatch.GetElapsedTime(began).TotalSeconds > WarmUpSeconds && (!NeedsStep || steps == 1) && !IsDone)
            times.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
        (last, steps) = (now, 0);
    }
}
