namespace Fairground.Grovil;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    /// <summary>Gold of this season.</summary>
    public static readonly Record<DataResource> GoldSeason = new(ReferenceType.Resources, "resources.gold.season");

    /// <summary>All gold that was ever earned.</summary>
    public static readonly Record<DataResource> GoldTotal = new(ReferenceType.Resources, "resources.gold.total");

    public static readonly Record<DataResource> Seeds = new(ReferenceType.Resources, "resources.seeds");
    public static readonly Record<DataResource> SeedsTotal = new(ReferenceType.Resources, "resources.seeds.total");

    // What the player has done so far. None of these ever falls: quests go by them.

    /// <summary>Harvests that went to the market, and so the seasons that are over.</summary>
    public static readonly Record<DataResource> Market = new(ReferenceType.Resources, "resources.market");

    public static readonly Record<DataResource> Boxes = new(ReferenceType.Resources, "resources.boxes");

    /// <summary>Beds that were planted.</summary>
    public static readonly Record<DataResource> CropsTotal = new(ReferenceType.Resources, "resources.cropsTotal");

    /// <summary>Plants that were added to them.</summary>
    public static readonly Record<DataResource> SeedsPlantedTotal = new(ReferenceType.Resources, "resources.seedsPlantedTotal");

    /// <summary>Purchases for gold.</summary>
    public static readonly Record<DataResource> ShopGold = new(ReferenceType.Resources, "resources.shopGold");

    /// <summary>Purchases for seeds.</summary>
    public static readonly Record<DataResource> ShopSeeds = new(ReferenceType.Resources, "resources.shopSeeds");

    public static readonly Record<DataResource> Cat = new(ReferenceType.Resources, "resources.cat");
    public static readonly Record<DataResource> Doghouse = new(ReferenceType.Resources, "resources.doghouse");
    public static readonly Record<DataResource> SunActivated = new(ReferenceType.Resources, "resources.sunActivated");
    public static readonly Record<DataResource> RainActivated = new(ReferenceType.Resources, "resources.rainActivated");
    public static readonly Record<DataResource> WeatherActivated = new(ReferenceType.Resources, "resources.weatherActivated");

    /// <summary>Seconds of play.</summary>
    public static readonly Record<DataResource> PlayTime = new(ReferenceType.Resources, "resources.time");

    // The moments in which timers began.

    public static readonly Record<DataResource> MarketOpens = new(ReferenceType.Resources, "resources.timer.market");
    public static readonly Record<DataResource> DailyDouble = new(ReferenceType.Resources, "resources.timer.dailyDouble");
    public static readonly Record<DataResource> RateUs = new(ReferenceType.Resources, "resources.timer.rateUs");
    public static readonly Record<DataResource> ChainAds = new(ReferenceType.Resources, "resources.timer.chain");
    public static readonly Record<DataResource> ChainAd = new(ReferenceType.Resources, "resources.timer.chainAd");
    public static readonly Record<DataResource> Quest1 = new(ReferenceType.Resources, "resources.timer.quest1");
    public static readonly Record<DataResource> Quest2 = new(ReferenceType.Resources, "resources.timer.quest2");
    public static readonly Record<DataResource> Quest3 = new(ReferenceType.Resources, "resources.timer.quest3");
    public static readonly Record<DataResource> SunAd = new(ReferenceType.Resources, "resources.timer.sunAd");
    public static readonly Record<DataResource> RainAd = new(ReferenceType.Resources, "resources.timer.rainAd");

    // Where the ladders of gifts have come to.

    public static readonly Record<DataLong> ChainStep = new(ReferenceType.Longs, "longs.chain");
    public static readonly Record<DataLong> CalendarDay = new(ReferenceType.Longs, "longs.daily");
    public static readonly Record<DataLong> CalendarMonth = new(ReferenceType.Longs, "longs.months");

    /// <summary>Quests that were collected since the last rainbow.</summary>
    public static readonly Record<DataLong> RainbowQuests = new(ReferenceType.Longs, "longs.rainbow");

    public static readonly Record<DataRewardCounter> Chain = new(ReferenceType.RewardsCounter, "rewards.counter.chain");
    public static readonly Record<DataRewardCounter> Daily = new(ReferenceType.RewardsCounter, "rewards.counter.daily");

    public static readonly Record<DataTimeBonus> Sun = new(ReferenceType.TimeBonuses, "timeBonuses.sun");
    public static readonly Record<DataTimeBonus> Rain = new(ReferenceType.TimeBonuses, "timeBonuses.rain");
    public static readonly Record<DataTimeBonus> Rainbow = new(ReferenceType.TimeBonuses, "timeBonuses.rainbow");

    /// <summary>All beds earn twice as much with each grade.</summary>
    public static readonly Record<DataBonusGrovil> Profits = new(ReferenceType.PermatentBonuses, "pBonus.profits");

    /// <summary>Each seed counts for more; for gold.</summary>
    public static readonly Record<DataBonusGrovil> SeedsWeight = new(ReferenceType.PermatentBonuses, "pBonus.seeds");

    /// <summary>Each seed counts for more; for seeds.</summary>
    public static readonly Record<DataBonusGrovil> SeedsPercent = new(ReferenceType.PermatentBonuses, "pBonus.seeds.percent");

    /// <summary>All beds earn more; for seeds.</summary>
    public static readonly Record<DataBonusGrovil> SeedsProfits = new(ReferenceType.PermatentBonuses, "pBonus.seeds.profits");

    /// <summary>Stays when a season ends.</summary>
    public static readonly Record<DataBonusGrovil> PermanentProfits =
        new(ReferenceType.PermatentBonuses, "pBonus.profits.permanent");

    public static readonly Record<DataBonusGrovil> Acceleration = new(ReferenceType.PermatentBonuses, "pBonus.acceleration");

    public static readonly Record<DataLootBoxGrovil> CommonBox = new(ReferenceType.LootBoxes, "lootBox.common");
    public static readonly Record<DataLootBoxGrovil> GoldenBox = new(ReferenceType.LootBoxes, "lootBox.golden");

    public static readonly Record<DataTutorial> Tutorial = new(ReferenceType.Tutorials, "tutorials.main");

    /// <summary>The root of all that the player has here. It is there as long as his profile is.</summary>
    public static DataGrovil Grovil => ReferenceType.Grovil.GetDatas<DataGrovil>()!;

    public static string BedId(int number) => $"slot.{number}";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Gold] = new() { Icon = GardenIcons.PathOf(Icons.Coin) },
            [CommonRecords.Gems] = new() { DefaultValue = 10, Icon = GardenIcons.PathOf(Icons.Gem) },
            [CommonRecords.Experience] = new(),
            [CommonRecords.Money] = new(),
            [Seeds] = new() { Icon = GardenIcons.PathOf(GardenIcons.Seed) },
            [GoldSeason] = new(),
            [GoldTotal] = new(),
            [SeedsTotal] = new(),
            [Market] = new(),
            [Boxes] = new(),
            [CropsTotal] = new(),
            [SeedsPlantedTotal] = new(),
            [ShopGold] = new(),
            [ShopSeeds] = new(),
            [Cat] = new(),
            [Doghouse] = new(),
            [SunActivated] = new(),
            [RainActivated] = new(),
            [WeatherActivated] = new(),
            [PlayTime] = new(),
            [MarketOpens] = new(),
            [DailyDouble] = new(),
            [RateUs] = new(),
            [ChainAds] = new(),
            [ChainAd] = new(),
            [Quest1] = new(),
            [Quest2] = new(),
            [Quest3] = new(),
            [SunAd] = new(),
            [RainAd] = new(),
        },
        new ReferenceLongs
        {
            [ChainStep] = new(),
            [CalendarDay] = new(),
            [CommonRecords.DailyDay] = new(),
            [CalendarMonth] = new(),
            [RainbowQuests] = new(),
        },
        new ReferenceStrings(),
    ];
}
