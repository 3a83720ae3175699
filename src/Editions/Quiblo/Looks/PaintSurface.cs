using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// How thick the paint lies at each point of a fine grid, and the mesh that this makes. Patches are laid down with
/// hard edges; smoothed, they run into each other as wet paint does. Paint only ever spreads, so only the points near
/// what flows are worked out anew.
/// </summary>
sealed class PaintSurface
{
    /// <summary>Points along one side of a cell.</summary>
    const int Fineness = 8;

    const float Thickness = 0.1f;

    /// <summary>In points. Paint that ended at a wall would have a rim there, which shines as white as clean floor.</summary>
    const int ReachUnderWalls = 3;

    /// <summary>Weights of a point's neighbours in its mean.</summary>
    static readonly float[] soft = [1 / 9f, 2 / 9f, 3 / 9f, 2 / 9f, 1 / 9f];

    readonly float top;
    readonly Vector2 corner;
    readonly int width;
    readonly int depth;
    readonly float[] covered;

    /// <summary>The point that says whether there is paint: itself on the floor, the nearest floor under the edge of a wall.</summary>
    readonly int[] sources;

    readonly float[] levels;
    readonly bool[] isSeen;
    readonly MeshVertex[] vertices;
    readonly ushort[] indices;
    int indexCount;

    public PaintSurface(List<Vector2> cells, float top)
    {
        this.top = top;
        corner = cells.Aggregate(Vector2.Min) - Vector2.One;
        var size = cells.Aggregate(Vector2.Max) + Vector2.One - corner;
        width = (int)MathF.Round(size.X * Fineness) + 1;
        depth = (int)MathF.Round(size.Y * Fineness) + 1;
        covered = new float[width * depth];
        sources = FindSources([.. cells.Select(cell => Round(cell - corner))]);
        levels = new float[width * depth];
        isSeen = new bool[width * depth];
        vertices = new MeshVertex[width * depth];
        indices = new ushort[6 * width * depth];
    }

    /// <param name="from">Where the paint of this cell comes from.</param>
    /// <param name="part">How far it has come, from 0 to 1.</param>
    public void Cover(Vector2 cell, Vector2 from, float part)
    {
        var middle = Vector2.Lerp(from, cell, part);
        var half = part * 0.5f;
        var area = AreaOf(middle, half);
        for (var z = area.Near; z <= area.Far; z++)
        {
            for (var x = area.Left; x <= area.Right; x++)
            {
                var away = Vector2.Abs(PlaceOf(x, z) - middle);
                ref var at = ref covered[z * width + x];
                at = Math.Max(at, Math.Clamp((half - Math.Max(away.X, away.Y)) * Fineness + 0.5f, 0, 1));
            }
        }
        Renew(area);
    }

    /// <summary>Takes the memory that the whole level will need, so that no slide has to.</summary>
    public void Reserve(Mesh mesh) => mesh.Change(vertices, indices);

    public void Write(Mesh mesh) => mesh.Change(vertices, indices.AsSpan(0, indexCount));

    void Renew(Area area)
    {
        var smoothed = area.Wider(soft.Length / 2 + ReachUnderWalls, width, depth);
        for (var z = smoothed.Near; z <= smoothed.Far; z++)
        {
            for (var x = smoothed.Left; x <= smoothed.Right; x++)
                levels[z * width + x] = Math.Clamp((Mean(x, z) - 0.3f) / 0.7f, 0, 1);
        }
        // Slopes reach one point further.
        var shaped = smoothed.Wider(1, width, depth);
        for (var z = shaped.Near; z <= shaped.Far; z++)
        {
            for (var x = shaped.Left; x <= shaped.Right; x++)
            {
                vertices[z * width + x] = At(x, z);
                Show(x, z);
            }
        }
    }

    float Mean(int x, int z)
    {
        var sum = 0f;
        var reach = soft.Length / 2;
        for (var besideZ = -reach; besideZ <= reach; besideZ++)
        {
            for (var besideX = -reach; besideX <= reach; besideX++)
                sum += soft[besideX + reach] * soft[besideZ + reach] * CoveredAt(x + besideX, z + besideZ);
        }
        return sum;
    }

    /// <summary>Once there is paint at any of its corners, a square of the grid belongs to the mesh.</summary>
    void Show(int x, int z)
    {
        var at = z * width + x;
        if (isSeen[at] || x == width - 1 || z == depth - 1
            || levels[at] + levels[at + 1] + levels[at + width] + levels[at + width + 1] <= 0)
            return;
        isSeen[at] = true;
        foreach (var step in (ReadOnlySpan<int>)[0, width, width + 1, 0, width + 1, 1])
            indices[indexCount++] = (ushort)(at + step);
    }

    MeshVertex At(int x, int z)
    {
        var level = levels[z * width + x];
        var flat = PlaceOf(x, z);
        var slopeX = (Bulge(Read(levels, x - 1, z)) - Bulge(Read(levels, x + 1, z))) * Fineness / 2;
        var slopeZ = (Bulge(Read(levels, x, z - 1)) - Bulge(Read(levels, x, z + 1))) * Fineness / 2;
        return new MeshVertex(
            new Vector3(flat.X, top + Bulge(level), flat.Y),
            Vector3.Normalize(new Vector3(slopeX, 1, slopeZ)),
            default,
            new Color(1, 1, 1, Math.Min(1, level * 3)).ToBytes());
    }

    Vector2 PlaceOf(int x, int z) => corner + new Vector2(x, z) / Fineness;

    float CoveredAt(int x, int z) => x < 0 || z < 0 || x >= width || z >= depth ? 0 : covered[sources[z * width + x]];

    float Read(float[] grid, int x, int z) => x < 0 || z < 0 || x >= width || z >= depth ? 0 : grid[z * width + x];

    int[] FindSources(HashSet<(int X, int Z)> cells)
    {
        var isFloor = new bool[width * depth];
        for (var i = 0; i < isFloor.Length; i++)
            isFloor[i] = IsFloor(i % width, i / width);
        var found = new int[isFloor.Length];
        for (var i = 0; i < found.Length; i++)
            found[i] = isFloor[i] ? i : Nearest(i % width, i / width);
        return found;

        // A point between two cells belongs to both.
        bool IsFloor(int x, int z) => cells.Contains((CellOf(x), CellOf(z))) && cells.Contains((CellOf(x - 1), CellOf(z)))
            && cells.Contains((CellOf(x), CellOf(z - 1))) && cells.Contains((CellOf(x - 1), CellOf(z - 1)));

        static int CellOf(int point) => (point + Fineness / 2) / Fineness;

        int Nearest(int x, int z)
        {
            var (nearest, least) = (z * width + x, int.MaxValue);
            var area = new Area(x, x, z, z).Wider(ReachUnderWalls, width, depth);
            for (var nearZ = area.Near; nearZ <= area.Far; nearZ++)
            {
                for (var nearX = area.Left; nearX <= area.Right; nearX++)
                {
                    var distance = (nearX - x) * (nearX - x) + (nearZ - z) * (nearZ - z);
                    if (distance < least && isFloor[nearZ * width + nearX])
                        (nearest, least) = (nearZ * width + nearX, distance);
                }
            }
            return nearest;
        }
    }

    static (int, int) Round(Vector2 place) => ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));

    // As a drop is: steep at the rim and flat on top.
    static float Bulge(float level) => Thickness * MathF.Sqrt(level * (2 - level));

    Area AreaOf(Vector2 middle, float half)
    {
        var (low, high) = ((middle - corner - new Vector2(half)) * Fineness, (middle - corner + new Vector2(half)) * Fineness);
        return new Area((int)low.X, (int)high.X + 1, (int)low.Y, (int)high.Y + 1).Wider(0, width, depth);
    }

    readonly record struct Area(int Left, int Right, int Near, int Far)
    {
        public Area Wider(int by, int width, int depth) => new(
            Math.Max(0, Left - by), Math.Min(width - 1, Right + by), Math.Max(0, Near - by), Math.Min(depth - 1, Far + by));
    }
}
