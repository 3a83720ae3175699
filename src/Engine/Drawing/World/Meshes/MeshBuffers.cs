using Raylib_cs;

namespace Fairground.Engine;

/// <summary>A mesh's copy on the graphics card, and the crowds in which it is drawn there.</summary>
sealed unsafe class MeshBuffers(WorldGpu gpu)
{
    readonly List<Crowd> crowds = [];
    int version = -1;
    int vertexRoom;
    int indexRoom;

    ~MeshBuffers()
    {
        gpu.Discard(0, Vertices);
        gpu.Discard(0, Indices);
    }

    public uint Vertices { get; private set; }

    public uint Indices { get; private set; }

    public int IndexCount { get; private set; }

    /// <summary>Changes when there are new buffers in place of ones that were too small.</summary>
    public int Era { get; private set; }

    public static MeshBuffers Of(Mesh mesh, WorldGpu gpu)
    {
        if (mesh.Buffers is not { } buffers || buffers.Gpu != gpu)
            mesh.Buffers = buffers = new MeshBuffers(gpu);
        if (buffers.version != mesh.Version)
            buffers.Take(mesh);
        return buffers;
    }

    public Crowd CrowdFor(WorldProgram program, Texture? texture)
    {
        foreach (var crowd in crowds)
        {
            if (crowd.Program == program && crowd.Has(texture))
                return crowd;
        }
        crowds.RemoveAll(static crowd => crowd.IsOver);
        var added = new Crowd(gpu, this, program, texture);
        crowds.Add(added);
        return added;
    }

    WorldGpu Gpu => gpu;

    void Take(Mesh mesh)
    {
        version = mesh.Version;
        IndexCount = mesh.Indices.Length;
        // An array that is still in use would take these indices for its own.
        Rlgl.DisableVertexArray();
        if (mesh.Vertices.Length > vertexRoom || mesh.Indices.Length > indexRoom)
            Make(mesh);
        fixed (MeshVertex* vertices = mesh.Vertices)
            Rlgl.UpdateVertexBuffer(Vertices, vertices, mesh.Vertices.Length * sizeof(MeshVertex), 0);
        fixed (ushort* indices = mesh.Indices)
            Rlgl.UpdateVertexBufferElements(Indices, indices, mesh.Indices.Length * sizeof(ushort), 0);
    }

    void Make(Mesh mesh)
    {
        gpu.Discard(0, Vertices);
        gpu.Discard(0, Indices);
        (vertexRoom, indexRoom) = (mesh.Vertices.Length, mesh.Indices.Length);
        Vertices = Rlgl.LoadVertexBuffer(null, vertexRoom * sizeof(MeshVertex), true);
        Indices = Rlgl.LoadVertexBufferElement(null, indexRoom * sizeof(ushort), true);
        Era++;
    }
}
