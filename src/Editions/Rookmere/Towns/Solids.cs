using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What one stands on, and the wall that nobody gets over.</summary>
sealed class Solids(Town town)
{
    const float Thickness = 2, WallWidth = 1, WallSeen = 1.1f, WallHeight = 12, WallRound = 0.19f;

    public SceneObject Build()
    {
        var solids = new SceneObject("Solids");
        foreach (var (from, to) in Pieces())
        {
            var size = to - from;
            solids.Add(new SceneObject("Ground", (from + to) / 2)
            {
                new BoxCollider { Size = size with { Y = Thickness }, Center = new(0, -Thickness / 2, 0) },
            });
        }
        var half = town.Size / 2 + new Vector2(WallWidth / 2);
        foreach (var side in new[] { -1, 1 })
        {
            solids.Add(Wall(new(0, 0, side * half.Y), new(town.Size.X + 2 * WallWidth, 0, WallWidth)));
            solids.Add(Wall(new(side * half.X, 0, 0), new(WallWidth, 0, town.Size.Y)));
        }
        return solids;
    }

    /// <summary>Low to the eye, but no bullet and no car gets over it. Its round lower edges lie in the ground.</summary>
    SceneObject Wall(Vector3 at, Vector3 size)
    {
        const float foot = Pavements.Street - WallRound;
        var seen = new Toy().Box(town.Wall, size with { Y = WallSeen - foot }, new(0, (WallSeen + foot) / 2, 0), WallRound);
        return new("Wall", at)
        {
            seen.Build().Grounded(1.2f, 0.75f),
            new BoxCollider { Size = size with { Y = WallHeight }, Center = new(0, WallHeight / 2, 0) },
        };
    }

    /// <summary>
    /// The ground without its basins, in as few pieces as can be, the largest first: wheels and soles feel the joints.
    /// </summary>
    List<(Vector3 From, Vector3 To)> Pieces()
    {
        // Streets and blocks by turns, from the south-west.
        var (columns, rows) = (2 * town.Columns + 1, 2 * town.RowCount + 1);
        var isDone = new bool[columns, rows];
        for (var column = 1; column < columns; column += 2)
        {
            for (var row = 1; row < rows; row += 2)
                isDone[column, row] = town.KindAt(column / 2, town.RowCount - 1 - row / 2) == BlockKind.Water;
        }
        var pieces = new List<(Vector3, Vector3)>();
        while (Largest(isDone) is { } piece)
        {
            for (var column = piece.Left; column < piece.Right; column++)
            {
                for (var row = piece.Bottom; row < piece.Top; row++)
                    isDone[column, row] = true;
            }
            pieces.Add((Corner(piece.Left, piece.Bottom), Corner(piece.Right, piece.Top)));
        }
        return pieces;
    }

    static (int Left, int Bottom, int Right, int Top)? Largest(bool[,] isDone)
    {
        (int Left, int Bottom, int Right, int Top)? best = null;
        var most = 0f;
        for (var left = 0; left < isDone.GetLength(0); left++)
        {
            for (var bottom = 0; bottom < isDone.GetLength(1); bottom++)
            {
                var top = isDone.GetLength(1);
                for (var right = left + 1; right <= isDone.GetLength(0); right++)
                {
                    for (var row = bottom; row < top; row++)
                        top = isDone[right - 1, row] ? row : top;
                    var area = (Edge(right) - Edge(left)) * (Edge(top) - Edge(bottom));
                    if (area > most)
                        (best, most) = ((left, bottom, right, top), area);
                }
            }
        }
        return best;
    }

    Vector3 Corner(int column, int row) => new(Edge(column) - town.Size.X / 2, 0, Edge(row) - town.Size.Y / 2);

    /// <summary>Where the street or the block of that number begins.</summary>
    static float Edge(int number) => number / 2 * Town.Pitch + number % 2 * Town.StreetWidth;
}
