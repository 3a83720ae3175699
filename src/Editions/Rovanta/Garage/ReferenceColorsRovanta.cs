namespace Fairground.Rovanta;

/// <summary>A paint that a vehicle can have.</summary>
public sealed class ReferenceColorRovanta : ReferenceSelectableObject
{
    public Color Color { get; set; } = Color.White;

    /// <summary>What the body of the vehicle is then made of.</summary>
    public Material Material { get; set; } = new();

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("color", Color).With("material", Material);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Color = data.Extract<Color>("color");
        Material = data.Extract<Material>("material") ?? Material;
        if (Name.Length == 0)
            Name = GetString("name");
    }
}

/// <summary>The paints of one vehicle.</summary>
public sealed class ReferenceColorsRovanta() : ReferenceList<ReferenceColorRovanta>(ReferenceType.Colors)
{
    /// <summary>Whoever has bought it may use all of them.</summary>
    public ReferenceGetter Purchase { get; set; } = new();
}
