/*
 * Holds the measurements that have a limit and turns each into a line of text. ToString does the
 * work: it calls Measure for at least a second as a warm-up, then three times in full, and sets
 * the middle figure against Most. Many of the methods behind Measure play fewer rounds than they
 * are asked for. They work on the shared Game and Scenes, so they have to run one after the other.
 */
using System.Diagnostics;

namespace Fairground.Bench;

/// <summary>Something that has to stay fast, whatever else is built.</summary>
/// <param name="Measure">Finds the figure out, by so many rounds.</param>
public sealed record HotPath(string Name, double Most, string Unit, Func<int, double> Measure)
{
    const int ManyRounds = 5000;

    static readonly TimeSpan warmUp = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Most is in the entry's own unit. With "times" the figure is a ratio of two medians, so 3
    /// allows three times as long as the other. A limit of 0 bytes is kept only by a figure of
    /// exactly 0.
    /// </summary>
    public static readonly HotPath[] All =
    [
        new("copying a template, against building it", 3, "times", TemplateCopies.Measure),
        new("1,000 tweens, against a plain loop", 3, "times", Tweens.Measure),
        new("memory for a still frame", 0, "bytes", StillFrame.Measure),
        new("a garden that never rests", 8000, "microseconds", RestlessGarden.MeasureTime),
        new("memory for its frames", 0, "bytes", RestlessGarden.MeasureMemory),
        new("a page change among 20 windows", 2000, "microseconds", PageChanges.Measure),
        new("loading saved data, against a JSON tree", 2, "times", SavedData.MeasureLoading),
        new("saving data, against a JSON tree", 2, "times", SavedData.MeasureSaving),
        new("a frame that saves 500 balances", 2000, "microseconds", SavedData.MeasureFrame),
        new("a frame with 60 vehicles on their way", 4000, "microseconds", Traffic.Measure),
        new("a frame of a harbour with 15 ships", 8000, "microseconds", Harbour.Measure),
        new("memory for a still frame of that harbour", 0, "bytes", Harbour.MeasureMemory),
        new("a frame of the fullest stage of islands", 4000, "microseconds", LongNight.Measure),
        new("memory for one in which nothing happens", 0, "bytes", LongNight.MeasureMemory),
        new("a frame of a match in the city", 4000, "microseconds", BusyTown.Measure),
        new("the same with 500 more townspeople", 6000, "microseconds", BusyTown.MeasureCrowd),
        new("finding a way through a town", 20, "microseconds", WaysOnFoot.Measure),
        new("starting a sound", 2, "microseconds", SoundStarts.Measure),
    ];

    /// <summary>
    /// Formatting the record runs the benchmark: each call takes more than a second and resets the
    /// game.
    /// </summary>
    public override string ToString()
    {
        // At first the code is still being compiled for speed.
        for (var began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began) < warmUp;)
            Measure(ManyRounds / 10);
        // Of three the middle one: tidying up memory slows some of them down.
        var figure = Enumerable.Range(0, 3).Select(_ => Measure(ManyRounds)).Order().ElementAt(1);
        // A figure equal to Most still passes. The comparison uses the unrounded figure, so 3.004
        // against 3 prints as 3 and is marked all the same.
        return $"{Name}: {figure:0.##} {Unit} (at most {Most}){(figure > Most ? " TOO MUCH" : "")}";
    }
}
