using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Coarser copies of a mesh, for when it is small to see: corners that lie in one cell of a grid and look the same way
/// become one.
/// </summary>
sealed class MeshDetail
{
    /// <summary>How many cells the copies are long. Their cells are never seen larger than some pixels.</summary>
    static readonly int[] fineness = [8, 24];

    const float PixelsPerCell = 3;

    /// <summary>There is nothing to gain from anything simpler.</summary>
    const int FewCorners = 60;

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
        var numbers = new Dictionary<(Vector3 Cell, int Side, uint Color), int>();
        var corners = new List<MeshVertex>();
        var places = new ushort[mesh.VertexCount];
        for (var i = 0; i < places.Length; i++)
        {
            ref readonly var vertex = ref mesh.Vertices[i];
            var cell = Vector3.Round((vertex.Position - mesh.Bounds.Min) * perUnit);
            if (numbers.TryAdd((cell, SideOf(vertex.Normal), vertex.Color), corners.Count))
                corners.Add(vertex);
            places[i] = (ushort)numbers[(cell, SideOf(vertex.Normal), vertex.Color)];
        }
        return new Mesh([.. corners], Connect(mesh.Indices, places));
    }

    static ushort[] Connect(ReadOnlySpan<ushort> indices, ushort[] places)
    {
        var left = new List<ushort>();
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (places[indices[i]], places[indices[i + 1]], places[indices[i + 2]]);
            if (a != b && b != c && c != a)
                left.AddRange([a, b, c]);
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
