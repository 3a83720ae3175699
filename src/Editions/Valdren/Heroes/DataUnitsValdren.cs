namespace Fairground.Valdren;

/// <summary>What the player has of a skin.</summary>
public sealed class DataUnitValdren : Data
{
    /// <summary>With no more weapons than that, the table is not that of all there are.</summary>
    const int CarriedWeapons = 3;

    bool bought;
    DataPurchase? dataPurchase;

    [Saved("current")]
    public bool Current { get; set; }

    public bool Bought
    {
        get => bought || DataPurchase is { Count: > 0 };
        set
        {
            bought = value;
            Send();
        }
    }

    /// <summary>Its own weapons. Their grades last for one attempt.</summary>
    public DataWeaponsValdren Weapons { get; private set; } = new();

    public DataPurchase? DataPurchase
    {
        get
        {
            if (dataPurchase is not null || Reference is not { PurchaseId: { Length: > 0 } id })
                return dataPurchase;
            dataPurchase = ReferenceType.Purchases.GetData<DataPurchase>(id);
            dataPurchase?.OnChangedItem.Add(OnSale);
            return dataPurchase;
        }
    }

    public override ReferenceUnitValdren? Reference => base.Reference as ReferenceUnitValdren;

    public void SetCurrent(bool value)
    {
        if (Current == value)
            return;
        Current = value;
        Send();
    }

    public bool Available(IPayer payer) => Bought || Reference is { IsDefault: true };

    public bool Buy(IPrice price, IPayer payer)
    {
        var isPaid = price.Pay(payer);
        bought |= isPaid;
        Send();
        return isPaid;
    }

    // The store takes its time to confirm one, and whoever shows him has to hear of it.
    void OnSale()
    {
        if (!bought && Bought)
            Send();
    }

    /// <summary>The wheel of fortune gives it.</summary>
    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Bought = true;
        return base.Reward(price, payer, count);
    }

    public string GetFullPrice()
    {
        if (DataPurchase is { } purchase)
            return purchase.FullPrice;
        Log.Error($"Failed to get price for {ReferenceId}");
        return "";
    }

    /// <summary>Carries what its designers gave it, and nothing else.</summary>
    public void InitWeapons()
    {
        Weapons = new();
        foreach (var weapon in Reference?.Weapons ?? [])
            Weapons.Add(weapon.ReferenceId);
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("bought", Bought)
        .With("weapons", Weapons.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        bought = data.Extract<bool>("bought");
        Weapons = new();
        Weapons.Load("weapons", data);
        if (Weapons.Items.Count <= CarriedWeapons)
            InitWeapons();
    }

    protected override void SetDefaults()
    {
        Current = bought = Reference?.IsDefault ?? false;
        InitWeapons();
    }
}

/// <summary>All skins, of which the hero wears one.</summary>
public sealed class DataUnitsValdren() : DataTable<DataUnitValdren>(ReferenceType.Units)
{
    public override ReferenceUnitsValdren? Reference => base.Reference as ReferenceUnitsValdren;

    public DataUnitValdren? Current
    {
        get => Units.FirstOrDefault(unit => unit.Current);
        set
        {
            foreach (var unit in Units.ToList())
                unit.SetCurrent(unit == value);
        }
    }

    /// <summary>Who was worn may be gone, with a damaged file or a new version.</summary>
    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        Current ??= Units.FirstOrDefault(static unit => unit.Reference is { IsDefault: true });
    }

    public DataUnitValdren? Random => GetRandom([]);

    /// <summary>One that isn't in the scene yet; null when all of them are.</summary>
    public DataUnitValdren? GetRandom(IReadOnlyCollection<DataUnitValdren> inScene) => Units.Except(inScene).RandomElement();

    public DataUnitValdren? GetById(int galleryId) => Units.FirstOrDefault(unit => unit.Reference?.GalleryId == galleryId);

    /// <summary>Nobody wears what he hasn't got.</summary>
    public void TrySetCurrent(DataUnitValdren? unit)
    {
        if (unit is null)
            Log.Error("Unit == null!");
        else if (unit.Bought)
            Current = unit;
    }

    /// <summary>Buys a skin for the price that all of them have, and puts it on.</summary>
    public bool Pay(IPayer payer, DataUnitValdren unit)
    {
        if (Reference is null || !Reference.Price.Pay(payer))
            return false;
        unit.Bought = true;
        TrySetCurrent(unit);
        return true;
    }

    IEnumerable<DataUnitValdren> Units => Items.OfType<DataUnitValdren>();
}
