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

    public const string Money = "resources.money";

    /// <summary>Results that counted towards the next ad.</summary>
    public const string Results = "resources.resultCloseCount";

    public const string Rated = "bools.rateUs";

    public const string Cheat = "bools.cheat";

    /// <summary>The player's choice; 0 while he has made none.</summary>
    public const string Language = "longs.language";

    public const string Sounds = "bools.settings.sound";

    /// <summary>From 0 to 1.</summary>
    public const string MusicVolume = "resources.settings.music.volume";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceLongs
        {
            [Moves] = new(),
            [LastOfferDay] = new(),
            [ResultsPerAd] = new() { DefaultValue = 3 },
            [Language] = new(),
        },
        new ReferenceBools { [Rated] = new(), [Cheat] = new(), [Sounds] = new() { DefaultValue = true } },
        new ReferenceResources
        {
            [Money] = new(),
            ["resources.registrationDate"] = new() { IsVisible = false },
            [Results] = new() { IsVisible = false },
            [MusicVolume] = new() { DefaultValue = 1, IsVisible = false },
        },
        new ReferencePurchases { [RemoveAds] = new() { Name = "settings_no_ads", BaseCost = 2.99f, ProductType = ProductType.NonConsumable } },
        new ReferenceStrings { ["strings.username"] = new() { DefaultValue = "Player" } },
    ];
}
