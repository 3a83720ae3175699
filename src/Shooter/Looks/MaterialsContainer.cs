namespace Fairground.Shooter;

/// <summary>Has the materials of a whole thing, for those who change them all. It looks for them once. No game uses it yet.</summary>
public sealed class MaterialsContainer : Component
{
    List<Material>? materials;
    Dictionary<Drawer, Material>? materialsDict;

    /// <summary>Things with this tag keep theirs.</summary>
    public string IgnoreTag { get; set; } = "IgnoreMaterials";

    /// <summary>Without any, all that belong to the thing but shadows and particles.</summary>
    public List<Drawer> Renderers
    {
        get
        {
            if (field.Count == 0)
                field.AddRange(Object.GetAllBelow<Drawer>(alsoInactive: true).Where(Counts));
            return field;
        }
    } = [];

    public IReadOnlyList<Material> Materials => materials ??= [.. Renderers.Select(part => part.OwnMaterial)];

    public IReadOnlyDictionary<Drawer, Material> MaterialsDict =>
        materialsDict ??= Renderers.ToDictionary(part => part, part => part.OwnMaterial);

    bool Counts(Drawer part) =>
        !part.Name.Contains("hadow", StringComparison.Ordinal) && part.Object.Tag != IgnoreTag && part.Get<Particles>() is null;
}

/// <summary>Drives one number of the looks that things have: how fast cloth flutters.</summary>
public sealed class ShaderVector4Controller : Component
{
    const string Frequency = "_Freq";

    public float W { get; set; } = 1;

    public List<Drawer> Renderers { get; } = [];

    protected override void OnUpdate()
    {
        foreach (var part in Renderers)
        {
            if (part.Material[Frequency] != W)
                part.OwnMaterial[Frequency] = W;
        }
    }
}
