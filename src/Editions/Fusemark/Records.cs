/*
 * Pairs what is saved with its table type and id, so that other code names a field and the id is
 * spelled in one place. The live state is read through Data, as WindowRoulette does with Roulette
 * and DataUnitMerge with Slots. Tables takes the same fields as keys when it designs the plain
 * tables: resources, bools, longs and strings. A saved value is found by its id, so a changed
 * string loses what players have under the old one.
 */
namespace Fairground.Fusemark;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    /// <summary>
    /// The whole table of ships; ServerProgressComparerHarbolt counts in it the ships that the
    /// player has ever owned, to set them against the server's copy.
    /// </summary>
    public static readonly Table<DataUnitsMerge> Units = new(ReferenceType.Units);
    /// <summary>
    /// DataUnitMerge counts, places and removes ships through this table and takes its data as
    /// given, so it must be loaded before a ship is asked for its Amount.
    /// </summary>
    public static readonly Table<DataSlots> Slots = new(ReferenceType.Slots);
    public static readonly Table<DataRandomBonuses> RandomBonuses = new(ReferenceType.RandomBonuses);

    /// <summary>Brings gifts. It lies in a slot like a ship.</summary>
    public static readonly Record<DataUnitMerge> Helicopter = new(ReferenceType.Units, "units.helicopter");

    public static readonly Record<DataPermanentBonus> TrackEarning = new(ReferenceType.PermatentBonuses, "permanentBonuses.trackEarning");

    /// <summary>Makes ships cheaper.</summary>
    public static readonly Record<DataPermanentBonus> UnitsDiscount = new(ReferenceType.PermatentBonuses, "permanentBonuses.unitsDiscount");

    public static readonly Record<DataPermanentBonus> TrackSpeed = new(ReferenceType.PermatentBonuses, "permanentBonuses.trackSpeed");
    /// <summary>
    /// Concerns how much a second of absence earns, while OfflineTime concerns how many seconds
    /// count. DataUnitMerge keeps these two factors apart, as AbsenceBonus and
    /// CurrentTimeReduction.
    /// </summary>
    public static readonly Record<DataPermanentBonus> OfflineEarning = new(
        ReferenceType.PermatentBonuses, "permanentBonuses.offlineEarning");

    /// <summary>Longer absences are paid.</summary>
    public static readonly Record<DataPermanentBonus> OfflineTime = new(ReferenceType.PermatentBonuses, "permanentBonuses.offlineTime");

    /// <summary>Both make all ships better for a while.</summary>
    public static readonly Record<DataTimeBonus> SpeedBoost = new(ReferenceType.TimeBonuses, "timeBonuses.speedboost");

    /// <inheritdoc cref="SpeedBoost"/>
    public static readonly Record<DataTimeBonus> EarningBoost = new(ReferenceType.TimeBonuses, "timeBonuses.earningboost");

    // What the helicopter brings.

    public static readonly Record<DataRandomBonus> EarningGift = new(ReferenceType.RandomBonuses, "randomBonuses.earnings");
    /// <summary>
    /// Also a prize of the wheel, so a change to this bonus is felt in RouletteTable too.
    /// </summary>
    public static readonly Record<DataRandomBonus> GoldBoxes = new(ReferenceType.RandomBonuses, "randomBonuses.goldboxes");
    public static readonly Record<DataRandomBonus> GoldBoxesForAd = new(ReferenceType.RandomBonuses, "randomBonuses.goldboxes4");

    /// <summary>Gold for stardust.</summary>
    public static readonly Record<DataAction> Exchange = new(ReferenceType.Actions, "actions.goldtopremium");

    /// <summary>
    /// RouletteTable designs this box under the same record from which WindowRoulette reads its
    /// state, so the two meet only through this id.
    /// </summary>
    public static readonly Record<DataLootBox> Roulette = new(ReferenceType.LootBoxes, "roulettes.main");

    /// <summary>The leaderboard.</summary>
    public static readonly Record<DataTop> Earnings = new(ReferenceType.Tops, "tops.earnings");

    public static readonly Record<DataTutorial> Tutorial = new(ReferenceType.Tutorials, "tutorials.main");

    /// <summary>Stands for each of them: they are all alike.</summary>
    public static readonly Record<DataSlot> AnySlot = new(ReferenceType.Slots, "slots.usual");

    // What is sold.

    public static readonly Record<DataPurchase> Vip = new(ReferenceType.Purchases, "fusemark.vip");
    /// <summary>
    /// Kept apart from FirstNoAds: they are two ids with data of their own, so a look at one says
    /// nothing of the other.
    /// </summary>
    public static readonly Record<DataPurchase> NoAds = new(ReferenceType.Purchases, "fusemark.noads");
    public static readonly Record<DataPurchase> FirstNoAds = new(ReferenceType.Purchases, "fusemark.noads.first");
    public static readonly Record<DataPurchase> Sale = new(ReferenceType.Purchases, "fusemark.sale");
    /// <summary>
    /// The warps are prizes as well as goods: the wheel gives this one, OneHour and FourHours, but
    /// not OneDay.
    /// </summary>
    public static readonly Record<DataTimeWarp> QuarterHour = new(ReferenceType.TimeWarps, "timeWarps.15min");
    public static readonly Record<DataTimeWarp> OneHour = new(ReferenceType.TimeWarps, "timeWarps.1hour");
    public static readonly Record<DataTimeWarp> FourHours = new(ReferenceType.TimeWarps, "timeWarps.4hours");
    public static readonly Record<DataTimeWarp> OneDay = new(ReferenceType.TimeWarps, "timeWarps.1day");

    /// <summary>The gems for a newcomer's first speed boost are still to come.</summary>
    public static readonly Record<DataBool> FirstBoostGems = new(ReferenceType.Bools, "bools.firstBoostGems");

    /// <summary>The next offer to play without ads is a cheap one.</summary>
    public static readonly Record<DataBool> FirstNoAdsOffer = new(ReferenceType.Bools, "bools.firstNoAds");

    /// <summary>The day of the last such offer.</summary>
    public static readonly Record<DataLong> NoAdsDay = new(ReferenceType.Longs, "longs.noAdsDay");

    /// <summary>How often the player has left the shop.</summary>
    public static readonly Record<DataResource> ShopCloseCount = new(ReferenceType.Resources, "resources.shopCloseCount");

    /// <summary>Ads that were watched.</summary>
    public static readonly Record<DataResource> Ads = new(ReferenceType.Resources, "resources.ads");

    // The moments in which timers began.

    public static readonly Record<DataResource> ShipAd = new(ReferenceType.Resources, "resources.timeUnitAds");
    /// <summary>
    /// A timer is a resource whose amount is a moment and not a stock. The field holds no length:
    /// that belongs to whoever checks the timer.
    /// </summary>
    public static readonly Record<DataResource> UpgradeAd = new(ReferenceType.Resources, "resources.timeUnitLevelUpAds");
    public static readonly Record<DataResource> RateUs = new(ReferenceType.Resources, "resources.timeRateUs");
    public static readonly Record<DataResource> SaleTimer = new(ReferenceType.Resources, "resources.timeSale");
    public static readonly Record<DataResource> VipTimer = new(ReferenceType.Resources, "resources.timeVip");
    /// <summary>
    /// Not the boost itself, which is SpeedBoost among the time bonuses, but the clock for its ads.
    /// </summary>
    public static readonly Record<DataResource> SpeedBoostAd = new(ReferenceType.Resources, "resources.timeSpeedBoostAds");
    public static readonly Record<DataResource> HelicopterTimer = new(ReferenceType.Resources, "resources.timeRandomBonus");
    /// <summary>
    /// RouletteTable asks for 4 * 3600 = 14400 seconds on this timer, which is four hours.
    /// </summary>
    public static readonly Record<DataResource> RouletteTimer = new(ReferenceType.Resources, "resources.timeRoulette");
    /// <summary>
    /// Three ids keep three moments, so that starting one of these timers leaves the other two as
    /// they are.
    /// </summary>
    public static readonly Record<DataResource> DailyQuest1 = new(ReferenceType.Resources, "resources.timeQuest1");
    public static readonly Record<DataResource> DailyQuest2 = new(ReferenceType.Resources, "resources.timeQuest2");
    public static readonly Record<DataResource> DailyQuest3 = new(ReferenceType.Resources, "resources.timeQuest3");

    /// <summary>
    /// Builds new tables at every read, so a change made to one result doesn't show in the next.
    /// The DataResource, DataBool and DataLong fields above all have an entry here, and a new field
    /// of these types needs one as well. Timers and counters are marked invisible, because they are
    /// bookkeeping and no currency to show. The two flags default to true, so a new player starts
    /// with the gems still to come and the cheap offer ahead.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            // Equal to FilterShops at present but a list of its own: WindowQuestsFusemark hands
            // FilterShops to the player's panel, so a currency added only here would not appear
            // there.
            DefaultFilter = [CommonRecords.Gems, CommonRecords.Premium],
            FilterShops = [CommonRecords.Gems, CommonRecords.Premium],
            [CommonRecords.Gold] = new() { DefaultValue = 250, Icon = "UI/Icons/coin" },
            [CommonRecords.Gems] = new() { Icon = "UI/Icons/gem", PageOnClick = Page.GemShop },
            [CommonRecords.Premium] = new() { Icon = "UI/Icons/stardust", PageOnClick = Page.CurrencyExchange },
            [CommonRecords.Experience] = new() { IsVisible = false },
            [ShipAd] = new() { IsVisible = false },
            [UpgradeAd] = new() { IsVisible = false },
            [RateUs] = new() { IsVisible = false },
            [SaleTimer] = new() { IsVisible = false },
            [VipTimer] = new() { IsVisible = false },
            [SpeedBoostAd] = new() { IsVisible = false },
            [HelicopterTimer] = new() { IsVisible = false },
            [RouletteTimer] = new() { IsVisible = false },
            [DailyQuest1] = new() { IsVisible = false },
            [DailyQuest2] = new() { IsVisible = false },
            [DailyQuest3] = new() { IsVisible = false },
            [Ads] = new() { IsVisible = false },
            [ShopCloseCount] = new() { IsVisible = false },
        },
        new ReferenceBools
        {
            [CommonRecords.PrivacyPolicy] = new(),
            [FirstBoostGems] = new() { DefaultValue = true },
            [FirstNoAdsOffer] = new() { DefaultValue = true },
        },
        new ReferenceLongs
        {
            [NoAdsDay] = new(),
        },
        new ReferenceStrings
        {
            [CommonRecords.Login] = new() { DefaultValue = "Player" },
            [CommonRecords.PlayerId] = new(),
        },
    ];

    /// <summary>
    /// Pads the level to three digits: 7 gives "units.ship007" and 12 gives "units.ship012", while
    /// 1000 keeps its four. It only writes the id and doesn't check that such a ship exists.
    /// </summary>
    public static string UnitId(long level) => $"units.ship{level:000}";
}
