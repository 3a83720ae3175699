namespace Fairground.Rookmere;

/// <summary>Something to collect, as the designers have it.</summary>
public class ReferenceObjectPellix : ReferenceSelectableObject
{
    /// <summary>A colour that nobody has chosen.</summary>
    const float Invisible = 0.1f;

    public ReferencePriceResource PriceResource { get; set; } = new();

    /// <summary>Rows choose their colours by it.</summary>
    [Saved("typeUnit")]
    public string TypeUnit { get; set; } = "";

    /// <summary>The product that unlocks it; empty for none.</summary>
    [Saved("purchaseId")]
    public string PurchaseId { get; set; } = "";

    public ObjectGroup ObjectGroup { get; set; }

    /// <summary>A quest that unlocks it; null when there is none.</summary>
    public RequirementQuestComplete? Requirement { get => field is { IsNull: false } ? field : null; set; }

    /// <summary>It has a price in money.</summary>
    public bool CanBuy => PriceResource is { Id.Length: > 0, Amount: > 0 };

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("price", PriceResource.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        PriceResource.Deserealize(data.Extract<Dictionary<string, object?>>("price"));
        PriceResource.Id = PriceResource.Amount > 0 ? $"{Id}.price" : "";
        if (PriceResource.Amount > 0 && PriceResource.Color.A < Invisible)
            PriceResource.Color = Color.White;
    }
}

/// <summary>An outfit.</summary>
public sealed class ReferenceUnitPellix : ReferenceObjectPellix
{
    /// <summary>Who has no part in the match wears it.</summary>
    [Saved("isNeutral")]
    public bool IsNeutral { get; set; }

    public bool IsCop { get; set; }

    /// <summary>The path of a finer model, for pages that show it from near; empty for none.</summary>
    public string MeshHQ { get; set; } = "";

    /// <summary>Over the clothes' own colours; null for none.</summary>
    public Material? Material { get; set; }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (PriceResource.ResourceId.Length == 0)
            PriceResource.ResourceId = CommonRecords.Money;
    }
}

/// <summary>Particles for one occasion.</summary>
public sealed class ReferenceEffectPellix : ReferenceObjectPellix
{
    /// <summary>The number that the effects service knows it by; -1 for nothing to see.</summary>
    public int EffectId { get; set; } = -1;

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (Icon.Length == 0)
            Icon = $"UI/Icons/Effects/{Id}";
    }
}

public sealed class ReferenceUnitsPellix() : ReferenceTable<ReferenceUnitPellix>(ReferenceType.Units);

public sealed class ReferenceEffectsPellix() : ReferenceTable<ReferenceEffectPellix>(ReferenceType.Effects);
