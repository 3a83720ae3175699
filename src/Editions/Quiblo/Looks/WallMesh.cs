using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// The walls in and around a maze as one soft piece. Blocks that overlap at the same height look like one: a long
/// one for each row and column of walls, and a square one wherever four meet, which fills the dent between them.
/// </summary>
static class WallMesh
{
    const float Rounding = 0.2f;

    /// <summary>How far a wall rises above the middle of the tiles, and how far it reaches down.</summary>
    const float Top = 1.05f;
    const float Bottom = -0.55f;

    public static Mesh Build(Maze maze, Func<float, float, Vector3> placeOf)
    {
        var builder = new MeshBuilder();
        void Block(int x, int y, int width, int height)
        {
            var middle = placeOf(x + (width - 1) / 2f, y + (height - 1) / 2f);
            builder.Box(Color.White, new Vector3(width, Top - Bottom, height), middle with { Y = (Top + Bottom) / 2 }, Rounding);
        }
        for (var y = -1; y <= maze.Height; y++)
        {
            for (var x = -1; x <= maze.Width; x++)
            {
                if (!maze.IsWall(x, y))
                    continue;
                if (!maze.IsWall(x - 1, y))
                    Block(x, y, Run(maze, x, y, 1, 0), 1);
                if (!maze.IsWall(x, y - 1) && Run(maze, x, y, 0, 1) is > 1 and var height)
                    Block(x, y, 1, height);
                if (maze.IsWall(x + 1, y) && maze.IsWall(x, y + 1) && maze.IsWall(x + 1, y + 1))
                    Block(x, y, 2, 2);
            }
        }
        return builder.Build();
    }

    static int Run(Maze maze, int x, int y, int stepX, int stepY)
    {
        var length = 1;
        while (maze.IsWall(x + stepX * length, y + stepY * length))
            length++;
        return length;
    }
}
