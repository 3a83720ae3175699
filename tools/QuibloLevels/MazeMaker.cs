using Fairground.Quiblo;

namespace Fairground.Tools;

/// <summary>
/// Fills a silhouette with mirrored walls until the ball has to think. A level must be finishable from wherever
/// the ball has gone; among those that are, the ones with long ways and few, large walls win.
/// </summary>
sealed class MazeMaker(string name, string[] shape, int seed)
{
    static readonly (int Width, int Height)[] blocks = [(1, 1), (2, 1), (1, 2), (3, 1), (1, 3), (2, 2), (4, 1), (1, 4)];

#pragma warning disable RS0030 // A tool, not a game: its levels are committed.
    readonly Random random = new(seed);
#pragma warning restore RS0030
    readonly int width = shape.Max(row => row.Length);

    /// <summary>The best of many tries for a wanted number of moves.</summary>
    public (Maze Maze, string[] Rows, int Moves)? Search(int tries, int wantedMoves)
    {
        (Maze, string[], int)? best = null;
        var bestScore = double.MinValue;
        for (var i = 0; i < tries; i++)
        {
            var (rows, walls) = Draw();
            if (rows is null)
                continue;
            var maze = new Maze(name, rows);
            var solver = new MazeSolver(maze);
            if (!solver.CanAlwaysBeFinished() || solver.Solve(beam: 300) is not { } way)
                continue;
            // A silhouette is recognised as long as most of it is floor.
            var score = -Math.Abs(way.Count - wantedMoves) - walls * 0.6
                - 25.0 * rows.Sum(row => row.Count(c => c == '#')) / solver.CellCount;
            if (score <= bestScore)
                continue;
            bestScore = score;
            best = (maze, rows, way.Count);
        }
        return best;
    }

    (string[]? Rows, int Walls) Draw()
    {
        var rows = shape.Select(row => row.PadRight(width).ToCharArray()).ToArray();
        var walls = random.Next(0, 7);
        for (var i = 0; i < walls; i++)
            Build(rows);
        var floor = new List<(int X, int Y)>();
        for (var y = 0; y < rows.Length; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (rows[y][x] == '.')
                    floor.Add((x, y));
            }
        }
        if (floor.Count is < 6 or > 128)
            return (null, 0);
        var (startX, startY) = PickStart(rows, floor);
        rows[startY][startX] = 'o';
        return (rows.Select(row => new string(row)).ToArray(), walls);
    }

    void Build(char[][] rows)
    {
        var block = blocks[random.Next(blocks.Length)];
        var left = random.Next(width);
        var top = random.Next(rows.Length);
        for (var y = top; y < Math.Min(top + block.Height, rows.Length); y++)
        {
            for (var x = left; x < Math.Min(left + block.Width, width); x++)
            {
                Wall(rows, x, y);
                Wall(rows, width - 1 - x, y);
            }
        }
    }

    static void Wall(char[][] rows, int x, int y)
    {
        if (rows[y][x] == '.')
            rows[y][x] = '#';
    }

    // The ball begins where it could have come to rest: in a corner, the lower ones first.
    (int, int) PickStart(char[][] rows, List<(int X, int Y)> floor)
    {
        bool IsFloor(int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < width && rows[y][x] == '.';
        var corners = floor.Where(cell =>
            (!IsFloor(cell.X - 1, cell.Y) || !IsFloor(cell.X + 1, cell.Y)) &&
            (!IsFloor(cell.X, cell.Y - 1) || !IsFloor(cell.X, cell.Y + 1))).ToList();
        return corners.Count == 0 ? floor[^1] : corners[Math.Max(0, corners.Count - 1 - random.Next(4))];
    }
}
