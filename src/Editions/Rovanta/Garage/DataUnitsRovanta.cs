namespace Fairground.Rovanta;

/// <summary>What the player has of a vehicle.</summary>
public sealed class DataUnitRovanta : DataSelectableObject, IVehicleChoice
{
    public DataUnitRovanta() => Colors.OnChangedCollection.Add(Send);

    [Saved("bought")]
    public bool Bought { get; private set; }

    /// <summary>Films watched for it.</summary>
    [Saved("adsCount", Least = 0)]
    public long AdsCount { get; private set; }

    public DataColorsRovanta Colors { get; } = new();

    public override ReferenceUnitRovanta? Reference => base.Reference as ReferenceUnitRovanta;

    string IVehicleChoice.Model => Reference?.TemplatePath ?? "";

    Settings IVehicleChoice.Settings => Reference?.Settings ?? new();

    Material? IVehicleChoice.Paint => Colors.Current?.Reference?.Material;

    Signal IVehicleChoice.OnPaintChanged => Colors.OnChangedCollection;

    public bool Buy(IPrice price, IPayer payer)
    {
        if (!price.Pay(payer))
            return false;
        SetBought(true);
        return true;
    }

    public void IncrementAds()
    {
        AdsCount++;
        Bought |= AdsCount >= Reference?.CountAds;
        Send();
    }

    public void SetBought(bool value)
    {
        Bought = value;
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("colors", Colors.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (Reference is not { } design)
            return;
        Bought |= design.IsDefault;
        Colors.Reference = design.Colors;
        Colors.Load("colors", data);
    }

    protected override void SetDefaults()
    {
        base.SetDefaults();
        if (Reference is not { } design)
            return;
        Bought = design.IsDefault;
        Colors.Reference = design.Colors;
        Colors.Init();
    }
}

/// <summary>The player's garage.</summary>
public sealed class DataUnitsRovanta() : DataSelectableObjects<DataUnitRovanta>(ReferenceType.Units), IVehicleTable
{
    Dictionary<string, DataUnitRovanta>? unitsByModel;

    /// <summary>In the order of the garage.</summary>
    public IEnumerable<DataUnitRovanta> Known => ItemsSorted.OfType<DataUnitRovanta>().Where(unit => unit.Reference is not null);

    /// <summary>What the next vehicle of each rarity costs. The more of them the player has, the dearer it is.</summary>
    public Dictionary<long, IPrice> PriceByRare => Known
        .GroupBy(unit => unit.Reference!.Rare)
        .ToDictionary(rarity => rarity.Key, IPrice (rarity) => PriceAmong([.. rarity]));

    /// <summary>The cheapest of these prices; of equal ones the first.</summary>
    public IPrice? MostChip => BehaviourBase.Payer is { } payer ? PriceByRare.Values.MinBy(price => price.GetAmount(payer)) : null;

    public bool ReadyToBuy => Known.Any(IsForSale);

    /// <summary>By the last step of the path of their model.</summary>
    public IReadOnlyDictionary<string, DataUnitRovanta> UnitsByModel => unitsByModel ??= ByModel();

    /// <summary>For the traffic, which drives the same models.</summary>
    public DataUnitRovanta? GetByModel(string model) => UnitsByModel.GetValueOrDefault(model);

    IVehicleChoice? IVehicleTable.Current => Current;

    public Material? GetPaint(string model) => GetByModel(model)?.Colors.Random?.Reference?.Material;

    internal static bool IsForSale(DataUnitRovanta unit) => unit is { Bought: false, Reference.Page: PageUnlock.Buy };

    static ReferencePriceResource PriceAmong(List<DataUnitRovanta> units)
    {
        var forSale = units.Count(IsForSale);
        return units[forSale > 0 ? units.Count - forSale : 0].Reference!.Price;
    }

    Dictionary<string, DataUnitRovanta> ByModel()
    {
        var found = new Dictionary<string, DataUnitRovanta>();
        foreach (var unit in Known)
            found[unit.Reference!.TemplatePath.Split('/')[^1]] = unit;
        return found;
    }
}
