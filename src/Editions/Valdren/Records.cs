namespace Fairground.Valdren;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    /// <summary>What the tower is built with.</summary>
    public static readonly Record<DataResource> Stars = new(ReferenceType.Resources, "resources.stars");

    public static readonly Table<DataStagesValdren> Stages = new(ReferenceType.Stages);

    public static readonly Table<DataUnitsValdren> Heroes = new(ReferenceType.Units);

    public static readonly Record<DataTowerValdren> Tower = new(ReferenceType.Towers, "towers.main");

    public static readonly Record<DataLong> BestScore = new(ReferenceType.Longs, "longs.score.best");

    /// <summary>The day of the year on which the player last saw the menu.</summary>
    public static readonly Record<DataLong> PlayDay = new(ReferenceType.Longs, "longs.playDay");

    /// <summary>The stars that the menu has shown him.</summary>
    public static readonly Record<DataLong> ShownStars = new(ReferenceType.Longs, "longs.lastProcessedStars");

    public static readonly Record<DataPurchase> RemoveAds = new(ReferenceType.Purchases, "leapwick.purchases.adsremove");

    /// <summary>The wheel of fortune.</summary>
    public static readonly Record<DataLootBox> Roulette = new(ReferenceType.LootBoxes, "roulettes.main");

    /// <summary>Gold for an advertisement.</summary>
    public static readonly Record<Data> FreeGold = new(ReferenceType.Actions, "actions.freegold");

    /// <summary>The moment in which he last had some.</summary>
    public static readonly Record<DataResource> FreeGoldTime = new(ReferenceType.Resources, "resources.timer.freegold");

    /// <summary>The moment in which he was last asked for a rating.</summary>
    public static readonly Record<DataResource> RateUsTime = new(ReferenceType.Resources, "resources.timer.rateus");

    /// <summary>How the hero moves, as far as the designers say so.</summary>
    public static readonly ReferenceGetter Player = new(ReferenceType.Players, "players.valdren");

    /// <summary>The product under which the store sells a hero.</summary>
    public static string StoreIdOf(string hero) => $"valdren.hero.{hero}";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Gold] = new() { Icon = "UI/Icons/coin" },
            [Stars] = new() { Icon = "UI/Icons/star" },
            [CommonRecords.Gems] = new(),
            [CommonRecords.Experience] = new(),
            [CommonRecords.Money] = new(),
            [FreeGoldTime] = new() { IsVisible = false },
            [RateUsTime] = new() { IsVisible = false },
        },
        new ReferenceLongs
        {
            [BestScore] = new(),
            [PlayDay] = new(),
            [ShownStars] = new(),
            [CommonRecords.DailyCount] = new(),
            [CommonRecords.DailyDay] = new(),
            [CommonRecords.Breaks] = new(),
            [CommonRecords.BreaksPerAd] = new() { DefaultValue = 4 },
            [CommonRecords.NoAdsDay] = new(),
        },
        new ReferencePlayersValdren { [Player.ReferenceId] = new() { JumpSpeed = 30, JumpMovementDuration = 0.1f } },
        new ReferenceActionsADS
        {
            [FreeGold] = new()
            {
                Price = new ReferencePriceAds
                {
                    Id = "prices.freegold",
                    PlacementId = "freegold",
                    Requirement = new(FreeGoldTime, FreeGoldSeconds),
                },
                Reward = new(CommonRecords.Gold, FreeGoldAmount) { Category = "ads" },
            },
        },
    ];

    const int FreeGoldSeconds = 10 * 60, FreeGoldAmount = 50;
}
