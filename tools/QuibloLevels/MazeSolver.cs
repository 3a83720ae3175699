using Fairground.Quiblo;

namespace Fairground.Tools;

/// <summary>The four ways in which the ball can slide, as the player sees them.</summary>
public enum Slide
{
    Up,
    Down,
    Left,
    Right,
}

/// <summary>
/// Finds out whether a maze can always be finished and how. The ball rests only where a wall stops it, so a maze
/// is a small graph of resting places whose edges are the slides between them.
/// </summary>
public sealed class MazeSolver
{
    static readonly (int X, int Y)[] steps = [(0, -1), (0, 1), (-1, 0), (1, 0)];

    readonly Dictionary<(int, int), int> numbers = [];
    readonly List<Rest> rests = [];
    readonly UInt128 allCells;
    readonly UInt128 startCell;

    /// <summary>A resting place: for each slide the place where it ends (-1: a wall is in the way) and its cells.</summary>
    sealed record Rest(int[] Ends, UInt128[] Painted);

    public MazeSolver(Maze maze)
    {
        foreach (var cell in maze.Cells())
            numbers.Add(cell, numbers.Count);
        if (numbers.Count > 128)
            throw new ArgumentException($"{maze.Name} has {numbers.Count} cells; the solver takes 128.");
        allCells = numbers.Count == 128 ? UInt128.MaxValue : (UInt128.One << numbers.Count) - 1;
        startCell = UInt128.One << numbers[maze.Start];
        Explore(maze);
    }

    public int CellCount => numbers.Count;

    /// <summary>Places where the ball can come to rest, the start included.</summary>
    public int RestCount => rests.Count;

    /// <summary>True when every cell can still be painted wherever the ball has gone.</summary>
    public bool CanAlwaysBeFinished()
    {
        for (var from = 0; from < rests.Count; from++)
        {
            if ((Reach(from) | startCell) != allCells)
                return false;
        }
        return true;
    }

    /// <summary>A short way to paint everything, or null. The shortest one where the beam is wide enough to hold it.</summary>
    public List<Slide>? Solve(int beam = 3000)
    {
        var seen = new HashSet<(int, UInt128)>();
        var layer = new List<Step> { new(0, startCell, null, default) };
        while (layer.Count > 0)
        {
            var next = new List<Step>();
            foreach (var step in layer)
            {
                if (step.Painted == allCells)
                    return WayTo(step);
                for (var slide = 0; slide < 4; slide++)
                {
                    var end = rests[step.Rest].Ends[slide];
                    var painted = step.Painted | rests[step.Rest].Painted[slide];
                    if (end >= 0 && seen.Add((end, painted)))
                        next.Add(new Step(end, painted, step, (Slide)slide));
                }
            }
            if (next.Count > beam)
                next = [.. next.OrderByDescending(step => UInt128.PopCount(step.Painted)).Take(beam)];
            layer = next;
        }
        return null;
    }

    sealed record Step(int Rest, UInt128 Painted, Step? Before, Slide Slide);

    static List<Slide> WayTo(Step last)
    {
        var way = new List<Slide>();
        for (var step = last; step.Before is not null; step = step.Before)
            way.Add(step.Slide);
        way.Reverse();
        return way;
    }

    void Explore(Maze maze)
    {
        var places = new List<(int X, int Y)> { maze.Start };
        for (var i = 0; i < places.Count; i++)
        {
            var rest = new Rest([-1, -1, -1, -1], new UInt128[4]);
            for (var slide = 0; slide < 4; slide++)
            {
                var (end, painted) = Follow(maze, places[i], steps[slide]);
                if (end == places[i])
                    continue;
                if (!places.Contains(end))
                    places.Add(end);
                rest.Ends[slide] = places.IndexOf(end);
                rest.Painted[slide] = painted;
            }
            rests.Add(rest);
        }
    }

    ((int X, int Y) End, UInt128 Painted) Follow(Maze maze, (int X, int Y) at, (int X, int Y) step)
    {
        var painted = UInt128.Zero;
        while (maze.IsFloor(at.X + step.X, at.Y + step.Y))
        {
            at = (at.X + step.X, at.Y + step.Y);
            painted |= UInt128.One << numbers[at];
        }
        return (at, painted);
    }

    UInt128 Reach(int from)
    {
        var painted = UInt128.Zero;
        var seen = new bool[rests.Count];
        var open = new Stack<int>([from]);
        seen[from] = true;
        while (open.TryPop(out var at))
        {
            for (var slide = 0; slide < 4; slide++)
            {
                var end = rests[at].Ends[slide];
                painted |= rests[at].Painted[slide];
                if (end < 0 || seen[end])
                    continue;
                seen[end] = true;
                open.Push(end);
            }
        }
        return painted;
    }
}
