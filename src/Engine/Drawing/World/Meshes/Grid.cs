using System.Numerics;

namespace Fairground.Engine;

/// <summary>Spans triangles between the corners of a bent grid, given column by column.</summary>
static class Grid
{
    const float Coincident = 1e-10f;

    public static void Connect(ReadOnlySpan<MeshVertex> vertices, int first, int columns, int rows, List<ushort> indices)
    {
        for (var column = 0; column + 1 < columns; column++)
        {
            for (var row = 0; row + 1 < rows; row++)
            {
                var here = first + column * rows + row;
                Add(vertices, here, here + rows, here + rows + 1, indices);
                Add(vertices, here, here + rows + 1, here + 1, indices);
            }
        }
    }

    // At a pole, and between the two surfaces of a hard edge, the grid has cells without width.
    static void Add(ReadOnlySpan<MeshVertex> vertices, int a, int b, int c, List<ushort> indices)
    {
        var (first, second, third) = (vertices[a].Position, vertices[b].Position, vertices[c].Position);
        if (Vector3.DistanceSquared(first, second) > Coincident &&
            Vector3.DistanceSquared(second, third) > Coincident &&
            Vector3.DistanceSquared(third, first) > Coincident)
            indices.AddRange([(ushort)a, (ushort)b, (ushort)c]);
    }
}
