using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Six grids, bent at their borders: each corner of a grid is a direction from the nearest point of an inner,
/// sharp box, so that neighbouring sides meet in the middle of an edge with the same normals.
/// </summary>
static class RoundedBox
{
    public static Mesh Make(Vector3 size, float round, int steps)
    {
        round = Math.Clamp(round, 0, Math.Min(size.X, Math.Min(size.Y, size.Z)) / 2);
        var line = Line(round > 0 ? steps : 0);
        var cells = line.Length * line.Length;
        var vertices = new MeshVertex[6 * cells];
        var indices = new List<ushort>();
        for (var side = 0; side < 6; side++)
        {
            FillSide(vertices.AsSpan(side * cells, cells), line, side, size, round);
            Grid.Connect(vertices, side * cells, line.Length, line.Length, indices);
        }
        return new Mesh(vertices, [.. indices]);
    }

    static void FillSide(Span<MeshVertex> vertices, (float Lean, int Border)[] line, int side, Vector3 size, float round)
    {
        var outward = Axis(side / 2) * (side % 2 == 0 ? 1 : -1);
        var right = Axis((side / 2 + 1) % 3);
        var up = Vector3.Cross(outward, right);
        var next = 0;
        foreach (var (u, uBorder) in line)
        {
            foreach (var (v, vBorder) in line)
            {
                var normal = Vector3.Normalize(outward + right * u + up * v);
                var corner = outward + right * uBorder + up * vBorder;
                var position = corner * (size / 2 - new Vector3(round)) + normal * round;
                var uv = new Vector2(
                    0.5f + Vector3.Dot(position / size, right), 0.5f - Vector3.Dot(position / size, up));
                vertices[next++] = new MeshVertex(position, normal, uv, uint.MaxValue);
            }
        }
    }

    // How far a direction leans to the side, in equal steps of its angle up to half of a right angle.
    static (float Lean, int Border)[] Line(int steps)
    {
        var line = new (float, int)[2 * (steps + 1)];
        for (var i = 0; i <= steps; i++)
        {
            var lean = steps == 0 ? 0 : MathF.Tan(MathF.PI / 4 * (steps - i) / steps);
            line[i] = (-lean, -1);
            line[^(i + 1)] = (lean, 1);
        }
        return line;
    }

    static Vector3 Axis(int index) => index switch
    {
        0 => Vector3.UnitX,
        1 => Vector3.UnitY,
        _ => Vector3.UnitZ,
    };
}
