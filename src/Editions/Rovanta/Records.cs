namespace Fairground.Rovanta;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataLevels> Levels = new(ReferenceType.Scenes);

    public static readonly Table<DataUnitsRovanta> Garage = new(ReferenceType.Units);

    public static readonly Record<DataPurchase> RemoveAds = new(ReferenceType.Purchases, "rovanta.removeads");

    /// <summary>Metres without an accident.</summary>
    public static readonly Record<DataResource> Metres = new(ReferenceType.Resources, "resources.metres");

    /// <summary>Runs that have ended since the last film.</summary>
    public static readonly Record<DataLong> RunsEnded = new(ReferenceType.Longs, "longs.counter.runs");

    /// <summary>An ad comes after so many of them.</summary>
    public static readonly Record<DataLong> RunsPerAd = new(ReferenceType.Longs, "longs.counter.adsOnEndSession");

    /// <summary>The day of the year on which the player was last asked to buy the game free of ads.</summary>
    public static readonly Record<DataLong> LastOfferDay = new(ReferenceType.Longs, "longs.time.lastAdsShowData");

    public static readonly Record<DataBool> Vibration = new(ReferenceType.Bools, "bools.settings.vibration");

    /// <summary>Money for a film.</summary>
    public const string FilmMoney = "actions.money";

    const double MoneyOfAFilm = 100;

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Money] = new() { Icon = "UI/Icons/coin" },
            [Metres] = new() { IsVisible = false },
        },
        new ReferenceBools
        {
            [Vibration] = new() { DefaultValue = true },
        },
        new ReferenceLongs
        {
            [RunsEnded] = new(),
            [RunsPerAd] = new() { DefaultValue = 4 },
            [LastOfferDay] = new(),
        },
        new ReferenceActionsADS
        {
            [FilmMoney] = new()
            {
                Price = new ReferencePriceAds { Id = "prices.money", PlacementId = "money" },
                Reward = new(CommonRecords.Money, MoneyOfAFilm),
            },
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
