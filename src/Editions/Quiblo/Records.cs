namespace Fairground.Quiblo;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataLevels> Levels = new(ReferenceType.Scenes);

    public static readonly Table<DataUnitsQuiblo> Skins = new(ReferenceType.Units);

    public static readonly Record<DataPurchase> RemoveAds = new(ReferenceType.Purchases, "pravel.tessowfinder.removeads");

    /// <summary>Slides in the present level.</summary>
    public static readonly Record<DataLong> Moves = new(ReferenceType.Longs, "longs.moves.session");

    /// <summary>The day of the year on which the player was last asked to buy the game free of ads.</summary>
    public static readonly Record<DataLong> LastOfferDay = new(ReferenceType.Longs, "longs.time.lastAdsShowData");

    /// <summary>An ad comes after so many results.</summary>
    public static readonly Record<DataLong> ResultsPerAd = new(ReferenceType.Longs, "longs.counter.adsOnEndSession");

    /// <summary>Results that counted towards the next ad.</summary>
    public static readonly Record<DataResource> Results = new(ReferenceType.Resources, "resources.resultCloseCount");

    /// <summary>What <see cref="GameControllerQuiblo.Cheat"/> says, for the windows.</summary>
    public static readonly Record<DataBool> Cheat = new(ReferenceType.Bools, "bools.cheat");

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceLongs
        {
            [Moves] = new(),
            [LastOfferDay] = new(),
            [ResultsPerAd] = new() { DefaultValue = 3 },
        },
        new ReferenceBools
        {
            [Cheat] = new(),
        },
        new ReferenceResources
        {
            [CommonRecords.Money] = new(),
            [Results] = new() { IsVisible = false },
        },
        new ReferencePurchases
        {
            [RemoveAds] = new()
            {
                Name = "settings_no_ads",
                BaseCost = 2.99f,
                CostLabel = "offer_buy",
                ProductType = ProductType.NonConsumable,
                RemovesAds = true,
            },
        },
    ];
}
