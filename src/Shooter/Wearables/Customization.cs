namespace Fairground.Shooter;

/// <summary>
/// Gives a model one of several shapes for each of its parts, and all of them the same variant of their surfaces.
/// No game uses it yet.
/// </summary>
public sealed class Customization : BehaviourBase
{
    public List<CustomizeSkin> Skin { get; } = [];

    public int MaterialVariants { get; set; } = 10;

    public string MeshesPath { get; set; } = "Custom/Meshes/";

    public string MaterialsPath { get; set; } = "Custom/Materials/";

    protected override void OnStart()
    {
        var material = Chance.Range(0, MaterialVariants) + 1;
        foreach (var part in Skin)
            Dress(part, Chance.Range(0, part.MeshVariants) + 1, material);
    }

    void Dress(CustomizeSkin part, int mesh, int material)
    {
        if (part.Skin is not { } drawer)
            return;
        drawer.Mesh = ResourcesLoader?.Load<Mesh>($"{MeshesPath}{part.ResourceMesh}_{mesh:00}");
        if (ResourcesLoader?.Load<Material>($"{MaterialsPath}{part.ResourceMaterial}{mesh}_{material}") is { } surface)
            drawer.Material = surface;
    }
}

/// <summary>A part that comes in several shapes. No game uses it yet.</summary>
public sealed class CustomizeSkin
{
    public string ResourceMesh { get; set; } = "head";

    public string ResourceMaterial { get; set; } = "head";

    public MeshDrawer? Skin { get; set; }

    public int MeshVariants { get; set; }
}
