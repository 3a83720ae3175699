namespace Fairground.Rovanta;

/// <summary>How a vehicle comes into the garage.</summary>
public enum PageUnlock
{
    Buy = 0,
    Ads = 1,
}

/// <summary>A vehicle, as the designers have it.</summary>
public sealed class ReferenceUnitRovanta : ReferenceSelectableObject
{
    const int VehiclesOfOneRarity = 9;

    public ReferenceColorsRovanta Colors { get; set; } = [];

    [Saved("page")]
    public PageUnlock Page { get; set; }

    /// <summary>So many films unlock a vehicle of the page <see cref="PageUnlock.Ads"/>.</summary>
    public long CountAds { get; set; } = 4;

    public SoundGetter? Engine { get; set; }

    [Saved("price")]
    public ReferencePriceResource Price { get; set; } = new();

    [Saved("settings")]
    public Settings Settings { get; set; } = new();

    /// <summary>Vehicles of one rarity share a price, which grows with each that the player has.</summary>
    [Saved("rare")]
    public long Rare { get; set; } = -1;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("enum_page", typeof(PageUnlock).FullName);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        if (Name.Length == 0)
            Name = GetString("name");
        Settings.Contact(new Settings
        {
            [SettingName.Speed] = new(20, 25, 30),
            [SettingName.Reduction] = new(45, 60, 75),
            [SettingName.Accelerate] = new(12, 18, 24),
        });
        if (!data.ContainsKey("rare"))
            Rare = 0;
        else if (Rare == -1)
            Rare = Order / VehiclesOfOneRarity;
    }
}

/// <summary>All vehicles that there are to have.</summary>
public sealed class ReferenceUnitsRovanta() : ReferenceList<ReferenceUnitRovanta>(ReferenceType.Units)
{
    public ReferencePriceGeometryProgression Price { get; set; } = new();

    /// <summary>One for each rarity.</summary>
    public ReferencePriceTableUniversal[] Prices { get; set; } = [];

    /// <summary>For a paint.</summary>
    public ReferencePriceAds PriceColor { get; set; } = new();

    /// <summary>For one step towards a vehicle that is unlocked by films.</summary>
    public ReferencePriceAds PriceAds { get; set; } = new();

    public ReferencePriceTableUniversal GetPrice(long rare) => Prices[Math.Min(rare, Prices.Length - 1)];
}
