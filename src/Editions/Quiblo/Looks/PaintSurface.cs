using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>How thick the paint lies at each point of a fine grid, and the mesh that this makes.</summary>
sealed class PaintSurface
{
    /// <summary>Points along one side of a cell.</summary>
    const int Fineness = 7;

    /// <summary>How far the paint reaches beyond its cell, and over what distance it thins out.</summary>
    const float Reach = 0.03f;
    const float Rim = 0.2f;

    const float Thickness = 0.07f;

    readonly float top;
    readonly Vector2 corner;
    readonly int width;
    readonly int depth;
    readonly float[] dry;
    readonly float[] wet;
    readonly int[] numbers;
    readonly MeshVertex[] vertices;
    readonly ushort[] indices;

    public PaintSurface(List<Vector2> cells, float top)
    {
        this.top = top;
        corner = cells.Aggregate(Vector2.Min) - Vector2.One;
        var size = cells.Aggregate(Vector2.Max) + Vector2.One - corner;
        width = (int)MathF.Round(size.X * Fineness) + 1;
        depth = (int)MathF.Round(size.Y * Fineness) + 1;
        dry = new float[width * depth];
        wet = new float[width * depth];
        numbers = new int[width * depth];
        vertices = new MeshVertex[width * depth];
        indices = new ushort[6 * (width - 1) * (depth - 1)];
    }

    /// <summary>Only what has come to rest.</summary>
    public void Begin() => dry.CopyTo(wet, 0);

    /// <param name="from">Where the paint of this cell comes from.</param>
    /// <param name="part">How far it has come, from 0 to 1.</param>
    public void Cover(Vector2 cell, Vector2 from, float part, bool keep)
    {
        var middle = Vector2.Lerp(from, cell, part);
        var half = new Vector2((0.5f + Reach) * part);
        var (left, right) = Range(cell.X - corner.X, width);
        var (near, far) = Range(cell.Y - corner.Y, depth);
        for (var z = near; z <= far; z++)
        {
            for (var x = left; x <= right; x++)
            {
                var point = corner + new Vector2(x, z) / Fineness;
                var level = Math.Clamp(-Distance(point - middle, half) / Rim, 0, 1);
                var at = z * width + x;
                wet[at] = Join(wet[at], level);
                if (keep)
                    dry[at] = Join(dry[at], level);
            }
        }
    }

    public void Write(Mesh mesh)
    {
        var corners = 0;
        var edges = 0;
        Array.Clear(numbers);
        for (var z = 0; z < depth - 1; z++)
        {
            for (var x = 0; x < width - 1; x++)
            {
                var at = z * width + x;
                if (wet[at] + wet[at + 1] + wet[at + width] + wet[at + width + 1] == 0)
                    continue;
                var (a, b) = (Corner(x, z, ref corners), Corner(x, z + 1, ref corners));
                var (c, d) = (Corner(x + 1, z + 1, ref corners), Corner(x + 1, z, ref corners));
                (indices[edges], indices[edges + 1], indices[edges + 2]) = (a, b, c);
                (indices[edges + 3], indices[edges + 4], indices[edges + 5]) = (a, c, d);
                edges += 6;
            }
        }
        mesh.Change(vertices.AsSpan(0, corners), indices.AsSpan(0, edges));
    }

    /// <summary>Each point of the grid becomes a corner once, when it is first needed.</summary>
    ushort Corner(int x, int z, ref int count)
    {
        ref var number = ref numbers[z * width + x];
        if (number == 0)
        {
            vertices[count] = At(x, z);
            number = ++count;
        }
        return (ushort)(number - 1);
    }

    MeshVertex At(int x, int z)
    {
        var level = Level(x, z);
        var slope = new Vector2(Level(x - 1, z) - Level(x + 1, z), Level(x, z - 1) - Level(x, z + 1)) * (Thickness * Fineness / 2);
        var flat = corner + new Vector2(x, z) / Fineness;
        return new MeshVertex(
            new Vector3(flat.X, top + Thickness * Round(level), flat.Y),
            Vector3.Normalize(new Vector3(slope.X, 1 / 3f, slope.Y)),
            default,
            new Color(1, 1, 1, Math.Min(1, level * 2.5f)).ToBytes());
    }

    float Level(int x, int z) => x < 0 || z < 0 || x >= width || z >= depth ? 0 : wet[z * width + x];

    // As a drop is: steep at the rim and flat on top.
    static float Round(float level) => MathF.Sqrt(level * (2 - level));

    // Two patches that touch flow into one.
    static float Join(float a, float b) => Math.Min(1, a + b - a * b * 0.5f);

    /// <summary>To the rim of a rounded square; negative within.</summary>
    static float Distance(Vector2 point, Vector2 half)
    {
        var rounding = half.X * 0.35f;
        var beyond = Vector2.Abs(point) - half + new Vector2(rounding);
        return Vector2.Max(beyond, Vector2.Zero).Length() + Math.Min(Math.Max(beyond.X, beyond.Y), 0) - rounding;
    }

    static (int First, int Last) Range(float middle, int count) =>
        (Math.Max(0, (int)((middle - 1) * Fineness)), Math.Min(count - 1, (int)((middle + 1) * Fineness) + 1));
}
