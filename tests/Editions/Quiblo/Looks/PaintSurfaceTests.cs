/*
 * Checks the shape of the paint by the normals of the mesh it writes. Three cells form a corner,
 * and the test compares the cell in the angle with all of them painted and with one left clean.
 */
using System.Numerics;

namespace Fairground.Quiblo.Tests;

public sealed class PaintSurfaceTests
{
    static readonly List<Vector2> corner = [new(0, 0), new(1, 0), new(0, 1)];

    [Fact]
    public void Paint_has_a_rim_where_clean_floor_begins_and_none_along_a_wall()
    {
        Assert.True(SteepestAfter(corner) < 0.05f);
        // The third cell stays clean here, so the paint slopes down towards it.
        Assert.True(SteepestAfter(corner[..2]) > 0.3f);
    }

    /// <summary>How far the paint on the first cell leans at its steepest place.</summary>
    static float SteepestAfter(List<Vector2> painted)
    {
        var surface = new PaintSurface(corner, top: 0);
        foreach (var cell in painted)
            surface.Cover(cell, cell, 1);
        var mesh = new Mesh();
        surface.Write(mesh);
        // Keeps the vertices within half a unit of the first cell's middle. The sideways part of a
        // normal is 0 on level paint and grows as it leans.
        return mesh.Vertices.ToArray()
            .Where(vertex => MathF.Max(MathF.Abs(vertex.Position.X), MathF.Abs(vertex.Position.Z)) <= 0.5f)
            .Max(vertex => new Vector2(vertex.Normal.X, vertex.Normal.Z).Length());
    }
}
