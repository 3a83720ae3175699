using Raylib_cs;

namespace Fairground.Engine;

/// <summary>One part of a vertex: so many numbers, or four bytes for a colour.</summary>
readonly record struct VertexPart(int Numbers)
{
    public static readonly VertexPart Bytes = new(0);

    public int Size => this == Bytes ? 4 : Numbers * sizeof(float);
}

/// <summary>A painting's quads on the graphics card. They leave it when nobody knows the painting any more.</summary>
sealed unsafe class GpuQuads<T>(FlatGpu gpu, params VertexPart[] parts) where T : unmanaged
{
    uint array;
    uint buffer;
    int room;

    /// <summary>Which stretch the array shows: the list of triangles can only name so many corners.</summary>
    int start = -1;

    ~GpuQuads() => gpu.Discard(array, buffer);

    public void Fill(ReadOnlySpan<T> vertices)
    {
        if (vertices.IsEmpty)
            return;
        if (vertices.Length > room)
            Make(vertices.Length * 3 / 2);
        fixed (T* first = vertices)
            Rlgl.UpdateVertexBuffer(buffer, first, vertices.Length * sizeof(T), 0);
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        while (count > 0)
        {
            var offset = first % FlatGpu.MostQuads;
            if (start != first - offset)
                Describe(first - offset);
            var drawn = Math.Min(count, FlatGpu.MostQuads - offset);
            Rlgl.DrawVertexArrayElements(offset * 6, drawn * 6, null);
            (first, count) = (first + drawn, count - drawn);
        }
    }

    void Make(int vertices)
    {
        gpu.Discard(array, buffer);
        room = vertices;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(T), true);
        Rlgl.EnableVertexBufferElement(gpu.Triangles);
        start = -1;
    }

    void Describe(int firstQuad)
    {
        start = firstQuad;
        Rlgl.EnableVertexBuffer(buffer);
        var offset = firstQuad * 4 * sizeof(T);
        for (var i = 0u; i < parts.Length; i++)
        {
            var isBytes = parts[i] == VertexPart.Bytes;
            var (numbers, type) = isBytes ? (4, Rlgl.UNSIGNED_BYTE) : (parts[i].Numbers, Rlgl.FLOAT);
            Rlgl.SetVertexAttribute(i, numbers, type, isBytes, sizeof(T), offset);
            Rlgl.EnableVertexAttribute(i);
            offset += parts[i].Size;
        }
    }
}
