using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Things of one shape, drawn by one program with one texture, that go to the graphics card in one call.</summary>
sealed unsafe class Crowd(WorldGpu gpu, MeshBuffers mesh, WorldProgram program, Texture? texture)
{
    const int Float = Rlgl.FLOAT, Byte = Rlgl.UNSIGNED_BYTE;

    /// <summary>Levels bring textures of their own for the same meshes. What else nobody knows isn't kept for this.</summary>
    readonly WeakReference<Texture>? texture = texture is null ? null : new(texture);

    Instance[] members = new Instance[4];
    int count;
    int room;
    uint array;
    uint buffer;
    int meshEra;

    ~Crowd() => gpu.Discard(array, buffer);

    public WorldProgram Program => program;

    /// <summary>Its texture is gone, and no other thing will ever join it.</summary>
    public bool IsOver => texture is not null && !texture.TryGetTarget(out _);

    public bool IsEmpty => count == 0;

    public bool Has(Texture? other) =>
        other is null ? texture is null : texture is not null && texture.TryGetTarget(out var own) && own == other;

    public void Add(in Instance member)
    {
        if (count == members.Length)
            Array.Resize(ref members, 2 * count);
        members[count++] = member;
    }

    /// <summary>Draws them and is empty again.</summary>
    public void Draw()
    {
        if (room < count || meshEra != mesh.Era)
            Make();
        fixed (Instance* first = members)
            Rlgl.UpdateVertexBuffer(buffer, first, count * sizeof(Instance), 0);
        if (texture is null || (texture.TryGetTarget(out var own) && IsReady(own)))
        {
            Rlgl.EnableVertexArray(array);
            Rlgl.DrawVertexArrayElementsInstanced(0, mesh.IndexCount, null, count);
        }
        count = 0;
    }

    // They appear as soon as their picture is drawn.
    bool IsReady(Texture shown)
    {
        if (TextureOnGpu.Find(shown, gpu) is not { } id)
        {
            gpu.Picture.IsWaiting = true;
            return false;
        }
        Rlgl.EnableTexture(id);
        return true;
    }

    void Make()
    {
        gpu.Discard(array, buffer);
        (room, meshEra) = (members.Length, mesh.Era);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(mesh.Vertices);
        Describe(0, 3, Float, sizeof(MeshVertex), 0);
        Describe(1, 3, Float, sizeof(MeshVertex), 12);
        Describe(2, 2, Float, sizeof(MeshVertex), 24);
        Describe(3, 4, Byte, sizeof(MeshVertex), 32);
        Rlgl.EnableVertexBufferElement(mesh.Indices);
        buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(Instance), true);
        for (var row = 0u; row < 3; row++)
            DescribeEach(4 + row, Float, (int)row * 16);
        DescribeEach(7, Byte, 48);
        DescribeEach(8, Byte, 52);
        DescribeEach(9, Float, 56);
    }

    static void Describe(uint place, int numbers, int kind, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, numbers, kind, kind == Byte, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }

    static void DescribeEach(uint place, int kind, int offset)
    {
        Describe(place, 4, kind, sizeof(Instance), offset);
        Rlgl.SetVertexAttributeDivisor(place, 1);
    }
}
