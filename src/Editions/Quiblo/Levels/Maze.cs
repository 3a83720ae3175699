namespace Fairground.Quiblo;

/// <summary>
/// A level as it is written down: '#' is a wall, '.' is floor to paint and 'o' is where the ball begins. A blank is
/// nothing, but a wall stands wherever floor ends. The ball slides until a wall stops it.
/// </summary>
public sealed class Maze
{
    readonly bool[,] floor;
    readonly bool[,] walls;

    public Maze(string name, IReadOnlyList<string> rows)
    {
        Name = name;
        Height = rows.Count;
        Width = rows.Max(row => row.Length);
        floor = new bool[Width, Height];
        walls = new bool[Width, Height];
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < rows[y].Length; x++)
            {
                floor[x, y] = rows[y][x] is '.' or 'o';
                walls[x, y] = rows[y][x] == '#';
                if (rows[y][x] == 'o')
                    Start = (x, y);
            }
        }
    }

    public string Name { get; }

    public int Width { get; }

    /// <summary>Rows are counted from the top.</summary>
    public int Height { get; }

    public (int X, int Y) Start { get; }

    public bool IsFloor(int x, int y) => Holds(x, y) && floor[x, y];

    /// <summary>Whether one is written here, or floor would end at nothing, also around a corner.</summary>
    public bool IsWall(int x, int y)
    {
        if (Holds(x, y) && (floor[x, y] || walls[x, y]))
            return walls[x, y];
        for (var besideY = y - 1; besideY <= y + 1; besideY++)
        {
            for (var besideX = x - 1; besideX <= x + 1; besideX++)
            {
                if (IsFloor(besideX, besideY))
                    return true;
            }
        }
        return false;
    }

    public IEnumerable<(int X, int Y)> Cells()
    {
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
            {
                if (floor[x, y])
                    yield return (x, y);
            }
        }
    }

    /// <summary>Reads a file of levels: a line "= name" before the rows of each.</summary>
    public static List<Maze> ReadAll(string text)
    {
        var mazes = new List<Maze>();
        foreach (var block in text.Split("\n= ").Skip(1))
        {
            var lines = block.TrimEnd().Split('\n');
            mazes.Add(new Maze(lines[0].Trim(), lines[1..]));
        }
        return mazes;
    }

    bool Holds(int x, int y) => x >= 0 && y >= 0 && x < Width && y < Height;
}
