namespace Fairground.Shooter;

/// <summary>
/// A stain that lies on the ground as the ground is, each time that it is shown. Where it would hang over an edge, there is
/// none. No game uses it yet.
/// </summary>
public sealed class Blood : BehaviourBase
{
    Mesh? flat, laid;

    /// <summary>One of them is drawn by lot; without any, it looks as it was authored.</summary>
    public List<TextureVariant> Variants { get; } = [];

    /// <summary>How deep below it the ground can be.</summary>
    public float Distance { get; set; } = 1;

    /// <summary>Above the ground, so that both can be told apart.</summary>
    public float Height { get; set; } = 0.03f;

    /// <summary>What it can lie on.</summary>
    public LayerMask Mask { get; set; } = Layers.Ground;

    protected override void OnEnable()
    {
        if (Get<MeshDrawer>() is not { } drawer)
            return;
        if (Variants.RandomElement() is { } variant)
            variant.Apply(drawer.OwnMaterial);
        // The authored mesh belongs to all stains of that kind.
        if ((flat ??= drawer.Mesh) is { } mesh)
            Lay(drawer, mesh);
    }

    void Lay(MeshDrawer drawer, Mesh mesh)
    {
        var vertices = mesh.Vertices.ToArray();
        foreach (ref var vertex in vertices.AsSpan())
        {
            if (!Physics.Ray(Transform.ToWorld(vertex.Position), -Transform.Up, out var ground, Distance, Mask))
            {
                Log.Told("Hit is null!", this);
                Object.Destroy();
                return;
            }
            vertex = vertex with { Position = Transform.ToLocal(ground.Point + Height * Transform.Up) };
        }
        (laid ??= new Mesh()).Change(vertices, mesh.Indices);
        drawer.Mesh = laid;
    }
}

/// <summary>One look out of several.</summary>
public sealed record TextureVariant(params IReadOnlyList<TextureMap> Textures)
{
    public void Apply(Material material)
    {
        foreach (var map in Textures)
            map.Apply(material);
    }
}

/// <param name="Name">What the texture is for. Materials have one, which gives them their colours.</param>
public sealed record TextureMap(string Name, Texture Texture)
{
    public void Apply(Material material) => material.Texture = Texture;
}
