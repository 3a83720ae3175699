using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Coarser copies of a mesh, for when it is small to see: corners of one colour that lie in one cell of a grid move to
/// one place, and what has no width then is left out.
/// </summary>
sealed class MeshDetail
{
    /// <summary>How many cells the copies are long. Their cells are never seen larger than some pixels.</summary>
    static readonly int[] fineness = [8, 16, 32, 64, 128];

    const float PixelsPerCell = 2.5f;

    /// <summary>There is nothing to gain from anything simpler.</summary>
    const int FewCorners = 60;

    /// <summary>Places on a texture stand for colours if there are no more than these.</summary>
    const int MostHues = 32;

    readonly Mesh?[] copies = new Mesh?[fineness.Length];

    /// <param name="pixels">How long the mesh is, as it is seen.</param>
    public Mesh For(Mesh mesh, float pixels)
    {
        for (var i = 0; i < fineness.Length; i++)
        {
            if (pixels < fineness[i] * PixelsPerCell)
                return copies[i] ??= Simplify(mesh, fineness[i]);
        }
        return mesh;
    }

    static Mesh Simplify(Mesh mesh, int cells)
    {
        if (mesh.VertexCount < FewCorners)
            return mesh;
        var size = mesh.Bounds.Size;
        var perUnit = cells / MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var hasHues = HasHues(mesh.Vertices);
        var places = new Dictionary<(Vector3 Cell, uint Color, Vector2 Hue), int>();
        var numbers = new Dictionary<(int Place, int Side), int>();
        var (positions, corners) = (new List<Vector3>(), new List<MeshVertex>());
        var (placeOf, numberOf) = (new int[mesh.VertexCount], new ushort[mesh.VertexCount]);
        // Of those that meet, the ones with the widest faces say how it looks there: a flat side stays as flat and as bright as
        // it is, and reaches to the edge where a rounding was.
        foreach (var i in CornersByWidth(mesh))
        {
            ref readonly var vertex = ref mesh.Vertices[i];
            var cell = Vector3.Round((vertex.Position - mesh.Bounds.Min) * perUnit);
            var side = SideOf(vertex.Normal);
            placeOf[i] = NumberOf(places, (cell, vertex.Color, hasHues ? vertex.Uv : default));
            if (placeOf[i] == positions.Count)
                positions.Add(vertex.Position);
            numberOf[i] = (ushort)NumberOf(numbers, (placeOf[i], side));
            if (numberOf[i] < corners.Count)
                continue;
            corners.Add(vertex);
            positions[placeOf[i]] = positions[placeOf[i]].WithElement(side % 3, vertex.Position[side % 3]);
        }
        for (var i = 0; i < placeOf.Length; i++)
            corners[numberOf[i]] = corners[numberOf[i]] with { Position = positions[placeOf[i]] };
        return new Mesh([.. corners], Connect(mesh.Indices, placeOf, numberOf));
    }

    static IEnumerable<int> CornersByWidth(Mesh mesh)
    {
        var widths = new float[mesh.VertexCount];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            var (start, end, other) = (mesh.Vertices[a].Position, mesh.Vertices[b].Position, mesh.Vertices[c].Position);
            var width = Vector3.Cross(end - start, other - start).Length();
            widths[a] += width;
            widths[b] += width;
            widths[c] += width;
        }
        return Enumerable.Range(0, widths.Length).OrderByDescending(i => widths[i]);
    }

    static int NumberOf<T>(Dictionary<T, int> known, T key) where T : notnull
    {
        known.TryAdd(key, known.Count);
        return known[key];
    }

    static bool HasHues(ReadOnlySpan<MeshVertex> corners)
    {
        var places = new HashSet<Vector2>();
        foreach (ref readonly var corner in corners)
        {
            if (places.Add(corner.Uv) && places.Count > MostHues)
                return false;
        }
        return true;
    }

    static ushort[] Connect(ReadOnlySpan<ushort> indices, int[] placeOf, ushort[] numberOf)
    {
        var left = new List<ushort>();
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            if (placeOf[a] != placeOf[b] && placeOf[b] != placeOf[c] && placeOf[c] != placeOf[a])
                left.AddRange([numberOf[a], numberOf[b], numberOf[c]]);
        }
        return [.. left];
    }

    // Of a box, the sides must stay apart.
    static int SideOf(Vector3 normal)
    {
        var length = Vector3.Abs(normal);
        var axis = length.X > length.Y && length.X > length.Z ? 0 : length.Y > length.Z ? 1 : 2;
        return normal[axis] > 0 ? axis : axis + 3;
    }
}
