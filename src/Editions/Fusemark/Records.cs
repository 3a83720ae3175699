namespace Fairground.Fusemark;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataUnitsMerge> Units = new(ReferenceType.Units);
    public static readonly Table<DataSlots> Slots = new(ReferenceType.Slots);

    /// <summary>Brings gifts. It lies in a slot like a ship.</summary>
    public static readonly Record<DataUnitMerge> Helicopter = new(ReferenceType.Units, "units.helicopter");

    public static readonly Record<DataPermanentBonus> TrackEarning = new(ReferenceType.PermatentBonuses, "permanentBonuses.trackEarning");

    /// <summary>Makes ships cheaper.</summary>
    public static readonly Record<DataPermanentBonus> UnitsDiscount = new(ReferenceType.PermatentBonuses, "permanentBonuses.unitsDiscount");

    public static readonly Record<DataPermanentBonus> TrackSpeed = new(ReferenceType.PermatentBonuses, "permanentBonuses.trackSpeed");
    public static readonly Record<DataPermanentBonus> OfflineEarning = new(ReferenceType.PermatentBonuses, "permanentBonuses.offlineEarning");

    /// <summary>Longer absences are paid.</summary>
    public static readonly Record<DataPermanentBonus> OfflineTime = new(ReferenceType.PermatentBonuses, "permanentBonuses.offlineTime");

    public static readonly Record<DataTutorial> Tutorial = new(ReferenceType.Tutorials, "tutorials.main");

    /// <summary>Stands for each of them: they are all alike.</summary>
    public static readonly Record<DataSlot> AnySlot = new(ReferenceType.Slots, "slots.usual");

    // What is sold.

    public static readonly Record<DataPurchase> Vip = new(ReferenceType.Purchases, "fusemark.vip");
    public static readonly Record<DataPurchase> NoAds = new(ReferenceType.Purchases, "fusemark.noads");
    public static readonly Record<DataPurchase> FirstNoAds = new(ReferenceType.Purchases, "fusemark.noads.first");
    public static readonly Record<DataPurchase> Sale = new(ReferenceType.Purchases, "fusemark.sale");
    public static readonly Record<DataTimeWarp> QuarterHour = new(ReferenceType.TimeWarps, "timeWarps.15min");
    public static readonly Record<DataTimeWarp> OneHour = new(ReferenceType.TimeWarps, "timeWarps.1hour");
    public static readonly Record<DataTimeWarp> FourHours = new(ReferenceType.TimeWarps, "timeWarps.4hours");
    public static readonly Record<DataTimeWarp> OneDay = new(ReferenceType.TimeWarps, "timeWarps.1day");

    // The moments in which timers began.

    public static readonly Record<DataResource> ShipAd = new(ReferenceType.Resources, "resources.timeUnitAds");
    public static readonly Record<DataResource> UpgradeAd = new(ReferenceType.Resources, "resources.timeUnitLevelUpAds");
    public static readonly Record<DataResource> RateUs = new(ReferenceType.Resources, "resources.timeRateUs");
    public static readonly Record<DataResource> SaleTimer = new(ReferenceType.Resources, "resources.timeSale");
    public static readonly Record<DataResource> VipTimer = new(ReferenceType.Resources, "resources.timeVip");

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Gold] = new() { DefaultValue = 250 },
            [CommonRecords.Gems] = new(),
            [CommonRecords.Premium] = new(),
            [CommonRecords.Experience] = new(),
            [CommonRecords.RegistrationDate] = new(),
            [CommonRecords.SoundVolume] = new() { DefaultValue = 1 },
            [CommonRecords.MusicVolume] = new() { DefaultValue = 1 },
            [ShipAd] = new(),
            [UpgradeAd] = new(),
            [RateUs] = new(),
            [SaleTimer] = new(),
            [VipTimer] = new(),
        },
        new ReferenceBools
        {
            [CommonRecords.Rated] = new(),
            [CommonRecords.Sounds] = new() { DefaultValue = true },
            [CommonRecords.Music] = new() { DefaultValue = true },
        },
        new ReferenceLongs
        {
            [CommonRecords.Language] = new(),
        },
    ];

    public static string UnitId(long level) => $"units.ship{level:000}";
}
