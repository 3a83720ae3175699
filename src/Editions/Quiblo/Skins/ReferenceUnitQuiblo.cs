/*
 * Describes the skins that exist and what each costs, and keeps them in a table by id. A skin
 * enters through Add from code or through CreateItem from saved data, and Complete fills in what
 * was left out.
 */
namespace Fairground.Quiblo;

/// <summary>A skin of the ball, as the designers have it. Paths and names that are left out follow from the id.</summary>
public sealed class ReferenceUnitQuiblo : Reference
{
    public ReferencePriceResource? Price { get; set; }

    /// <summary>What new players own and wear.</summary>
    [Saved("isDefault")]
    public bool IsDefault { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("price", Price?.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Price = new ReferencePriceResource().From(data.Extract<Dictionary<string, object?>>("price"));
        Complete();
    }

    /// <summary>
    /// Needs the Id. For units.duck it gives units.duck.name and units.duck.icon; texts already set
    /// stay, but the price's id is always overwritten.
    /// </summary>
    internal void Complete()
    {
        if (TemplatePath.Length == 0)
            TemplatePath = $"Prefabs/Units/{Id}";
        if (Name.Length == 0)
            Name = $"{Id}.name";
        if (Icon.Length == 0)
            Icon = $"{Id}.icon";
        Price?.Id = $"{Id}.price";
    }
}

public sealed class ReferenceUnitsQuiblo() : ReferenceTable<ReferenceUnitQuiblo>(ReferenceType.Units)
{
    public void Add(string id, ReferenceUnitQuiblo unit)
    {
        // Read before the unit is filed, so the first gets 0. Complete waits until afterwards,
        // because Add itself sets no Id.
        unit.Order = Records.Count;
        this[id] = unit;
        unit.Complete();
    }

    public override IReference CreateItem(Dictionary<string, object?>? data)
    {
        var unit = new ReferenceUnitQuiblo().From(data);
        unit.Order = Records.Count;
        return unit;
    }
}
