using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// How thick the paint lies at each point of a fine grid, and the mesh that this makes. Patches are laid down with
/// hard edges; smoothed, they run into each other as wet paint does.
/// </summary>
sealed class PaintSurface
{
    /// <summary>Points along one side of a cell.</summary>
    const int Fineness = 8;

    /// <summary>Points over which the paint is smoothed, to each side.</summary>
    const int Softness = 1;

    const float Thickness = 0.1f;

    readonly float top;
    readonly Vector2 corner;
    readonly int width;
    readonly int depth;
    readonly float[] dry;
    readonly float[] wet;
    readonly float[] smooth;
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
        smooth = new float[width * depth];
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
        var half = part * 0.5f;
        var (left, right) = Range(middle.X - corner.X, half, width);
        var (near, far) = Range(middle.Y - corner.Y, half, depth);
        for (var z = near; z <= far; z++)
        {
            for (var x = left; x <= right; x++)
            {
                var away = Vector2.Abs(corner + new Vector2(x, z) / Fineness - middle);
                var level = Math.Clamp((half - Math.Max(away.X, away.Y)) * Fineness + 0.5f, 0, 1);
                var at = z * width + x;
                wet[at] = Math.Max(wet[at], level);
                if (keep)
                    dry[at] = wet[at];
            }
        }
    }

    public void Write(Mesh mesh)
    {
        Smooth();
        Array.Clear(numbers);
        var corners = 0;
        var edges = 0;
        for (var z = 0; z < depth - 1; z++)
        {
            for (var x = 0; x < width - 1; x++)
            {
                if (Level(x, z) + Level(x + 1, z) + Level(x, z + 1) + Level(x + 1, z + 1) <= 0)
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

    // Twice along each axis: the mean of means is round.
    void Smooth()
    {
        for (var i = 0; i < 2; i++)
        {
            Mean(wet, smooth, 1);
            Mean(smooth, wet, width);
        }
    }

    void Mean(float[] from, float[] to, int step)
    {
        var border = Softness * step;
        for (var i = border; i < from.Length - border; i++)
        {
            var sum = 0f;
            for (var beside = -border; beside <= border; beside += step)
                sum += from[i + beside];
            to[i] = sum / (2 * Softness + 1);
        }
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
        var flat = corner + new Vector2(x, z) / Fineness;
        var slopeX = (Bulge(Level(x - 1, z)) - Bulge(Level(x + 1, z))) * Fineness / 2;
        var slopeZ = (Bulge(Level(x, z - 1)) - Bulge(Level(x, z + 1))) * Fineness / 2;
        return new MeshVertex(
            new Vector3(flat.X, top + Bulge(level), flat.Y),
            Vector3.Normalize(new Vector3(slopeX, 1, slopeZ)),
            default,
            new Color(1, 1, 1, Math.Min(1, level * 3)).ToBytes());
    }

    /// <summary>From 0 at the rim, which lies a little within the smoothed edge, to 1 where the paint is full.</summary>
    float Level(int x, int z) =>
        x < 0 || z < 0 || x >= width || z >= depth ? 0 : Math.Clamp((wet[z * width + x] - 0.3f) / 0.7f, 0, 1);

    // As a drop is: steep at the rim and flat on top.
    static float Bulge(float level) => Thickness * MathF.Sqrt(level * (2 - level));

    static (int First, int Last) Range(float middle, float half, int count) =>
        (Math.Max(0, (int)((middle - half) * Fineness) - 1), Math.Min(count - 1, (int)((middle + half) * Fineness) + 2));
}
