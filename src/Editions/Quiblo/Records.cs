namespace Fairground.Quiblo;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public const string RemoveAds = "pravel.tessowfinder.removeads";

    /// <summary>Slides in the present level.</summary>
    public const string Moves = "longs.moves.session";

    /// <summary>The day of the year on which the player was last asked to buy the game free of ads.</summary>
    public const string LastOfferDay = "longs.time.lastAdsShowData";

    /// <summary>An ad comes after so many results.</summary>
    public const string ResultsPerAd = "longs.counter.adsOnEndSession";

    /// <summary>Results that counted towards the next ad.</summary>
    public const string Results = "resources.resultCloseCount";

    public const string Cheat = "bools.cheat";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceLongs
        {
            [Moves] = new(),
            [LastOfferDay] = new(),
            [ResultsPerAd] = new() { DefaultValue = 3 },
            [CommonRecords.Language] = new(),
        },
        new ReferenceBools
        {
            [CommonRecords.Rated] = new(),
            [CommonRecords.Sounds] = new() { DefaultValue = true },
            [Cheat] = new(),
        },
        new ReferenceResources
        {
            [CommonRecords.Money] = new(),
            [CommonRecords.RegistrationDate] = new() { IsVisible = false },
            [Results] = new() { IsVisible = false },
            [CommonRecords.MusicVolume] = new() { DefaultValue = 1, IsVisible = false },
        },
        new ReferencePurchases { [RemoveAds] = new() { Name = "settings_no_ads", BaseCost = 2.99f, ProductType = ProductType.NonConsumable } },
    ];
}
