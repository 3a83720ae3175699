namespace Fairground.Quiblo.Tests;

/// <summary>A way through each level, found once for all tests.</summary>
static class Solutions
{
    public static IReadOnlyList<List<Slide>> All { get; } =
    [
        .. Levels.All.AsParallel()
            .AsOrdered()
            .Select(maze => new MazeSolver(maze).Solve() ?? throw new InvalidDataException($"{maze.Name} has no way found")),
    ];
}
