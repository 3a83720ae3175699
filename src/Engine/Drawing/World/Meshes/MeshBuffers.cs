using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A mesh's copy on the graphics card, and the sets in which it is drawn there.</summary>
sealed unsafe class MeshBuffers(WorldCard card)
{
    int version = -1;
    int vertexRoom;
    int indexRoom;

    ~MeshBuffers()
    {
        card.DiscardBuffer(Vertices);
        card.DiscardBuffer(Indices);
    }

    public uint Vertices { get; private set; }

    public uint Indices { get; private set; }

    public int IndexCount { get; private set; }

    /// <summary>Changes when there are new buffers in place of ones that were too small.</summary>
    public int Era { get; private set; }

    public List<Crowd> Crowds { get; } = [];

    public static MeshBuffers Of(Mesh mesh, WorldCard card)
    {
        if (mesh.Buffers is not { } buffers || buffers.Card != card)
            mesh.Buffers = buffers = new MeshBuffers(card);
        if (buffers.version != mesh.Version)
            buffers.Take(mesh);
        return buffers;
    }

    WorldCard Card => card;

    void Take(Mesh mesh)
    {
        version = mesh.Version;
        IndexCount = mesh.Indices.Length;
        if (mesh.Vertices.Length > vertexRoom || mesh.Indices.Length > indexRoom)
            Make(mesh);
        fixed (MeshVertex* vertices = mesh.Vertices)
            Rlgl.UpdateVertexBuffer(Vertices, vertices, mesh.Vertices.Length * sizeof(MeshVertex), 0);
        fixed (ushort* indices = mesh.Indices)
            Rlgl.UpdateVertexBufferElements(Indices, indices, mesh.Indices.Length * sizeof(ushort), 0);
    }

    void Make(Mesh mesh)
    {
        card.DiscardBuffer(Vertices);
        card.DiscardBuffer(Indices);
        (vertexRoom, indexRoom) = (mesh.Vertices.Length, mesh.Indices.Length);
        Rlgl.DisableVertexArray();
        Vertices = Rlgl.LoadVertexBuffer(null, vertexRoom * sizeof(MeshVertex), false);
        Indices = Rlgl.LoadVertexBufferElement(null, indexRoom * sizeof(ushort), false);
        Era++;
    }
}
