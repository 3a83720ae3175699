using System.Numerics;

namespace Fairground.Engine;

/// <summary>A corner of triangles. The colour is as <see cref="Color.ToBytes"/> gives it.</summary>
public readonly record struct MeshVertex(Vector3 Position, Vector3 Normal, Vector2 Uv, uint Color);

/// <summary>
/// A surface of triangles with a colour at each corner. <c>Cross(b - a, c - a)</c> of each triangle points
/// outward. It needs no window: the graphics card gets its copy when the mesh is first drawn.
/// </summary>
[Shared]
public sealed class Mesh
{
    MeshVertex[] vertices = [];
    ushort[] indices = [];
    MeshDetail? detail;
    Mesh? insideOut;
    int insideOutVersion;

    public Mesh() { }

    public Mesh(MeshVertex[] vertices, ushort[] indices)
    {
        this.vertices = vertices;
        this.indices = indices;
        VertexCount = vertices.Length;
        IndexCount = indices.Length;
        Measure();
    }

    public ReadOnlySpan<MeshVertex> Vertices => vertices.AsSpan(0, VertexCount);

    /// <summary>Three for each triangle.</summary>
    public ReadOnlySpan<ushort> Indices => indices.AsSpan(0, IndexCount);

    public Bounds Bounds { get; private set; }

    /// <summary>Some of its corners are, so that one sees what lies behind.</summary>
    internal bool IsTransparent { get; private set; }

    internal int VertexCount { get; private set; }

    internal int IndexCount { get; private set; }

    /// <summary>Counts the changes, so that the copy on the graphics card can follow.</summary>
    internal int Version { get; private set; }

    internal MeshBuffers? Buffers { get; set; }

    /// <summary>As much of it as can be seen when it is so many pixels long. What changes is always shown whole.</summary>
    internal Mesh SeenAt(float pixels) => Version > 0 ? this : (detail ??= new MeshDetail()).For(this, pixels);

    /// <summary>The same with its triangles the other way round, for things that are mirrored by their scale.</summary>
    internal Mesh InsideOut
    {
        get
        {
            if (insideOut is not null && insideOutVersion == Version)
                return insideOut;
            insideOutVersion = Version;
            var turned = Indices.ToArray();
            turned.AsSpan().Reverse();
            (insideOut ??= new Mesh()).Change(Vertices, turned);
            return insideOut;
        }
    }

    /// <summary>For surfaces that change while they are shown: keeps its memory for the next change.</summary>
    public void Change(ReadOnlySpan<MeshVertex> newVertices, ReadOnlySpan<ushort> newIndices)
    {
        Take(ref vertices, newVertices);
        Take(ref indices, newIndices);
        VertexCount = newVertices.Length;
        IndexCount = newIndices.Length;
        Version++;
        Measure();
    }

    static void Take<T>(ref T[] own, ReadOnlySpan<T> given)
    {
        if (own.Length < given.Length)
            own = new T[Math.Max(given.Length, own.Length * 2)];
        given.CopyTo(own);
    }

    void Measure()
    {
        var bounds = Bounds.Empty;
        var colors = uint.MaxValue;
        foreach (ref readonly var vertex in Vertices)
        {
            bounds = bounds.Include(vertex.Position);
            colors &= vertex.Color;
        }
        Bounds = bounds;
        IsTransparent = colors >> 24 != byte.MaxValue;
    }
}
