namespace Fairground.Fusemark;

/// <summary>The fifty ships, and what they cost.</summary>
static class ShipTable
{
    public const int Ships = 50;

    /// <summary>A level that doesn't exist: whoever needs it never gets there.</summary>
    const int Never = Ships + 1;

    /// <summary>Ships so much worse than the best one are sold for gems, until gold buys them.</summary>
    const int SoldBelow = 2;

    /// <summary>From this ship on one can be had for an ad.</summary>
    const int FirstForAd = 4;

    const int MinutesBetweenAds = 15;

    /// <summary>How many seconds a ship must fly to pay for itself. Between these levels that grows evenly.</summary>
    static readonly Curve payback = new()
    {
        [1] = 25,
        [6] = 380,
        [9] = 1300,
        [12] = 2500,
        [15] = 9000,
        [18] = 5e4,
        [22] = 2.5e5,
        [30] = 6e5,
        [36] = 9e5,
        [40] = 1.6e6,
        [50] = 9.5e6,
    };

    public static ReferenceUnits Table
    {
        get
        {
            var table = new ReferenceUnits();
            for (var level = 1; level <= Ships; level++)
                table[Records.UnitId(level)] = Ship(level);
            table[Records.Helicopter] = Helicopter;
            return table;
        }
    }

    /// <summary>Gold a second of a ship without any bonus.</summary>
    public static double IncomeOf(double level) => 4.3 * Math.Pow(2.105, level - 1);

    // It lands in a slot like a ship, and is none: nobody owns, sells or merges it.
    static ReferenceUnit Helicopter => new()
    {
        Level = -1,
        Draw = false,
        ItemType = UIItemType.ItemRandomBonus,
        Settings = { [SettingName.Speed] = new(0), [SettingName.Earning] = new(0) },
    };

    static ReferenceUnit Ship(int level) => new()
    {
        Level = level,
        Price = { Amount = Curve.Neat(Math.Round(IncomeOf(level)) * payback.At(level)), Q = 1.05 },
        PriceAds = Costs.Ad("ship", Records.ShipAd, MinutesBetweenAds),
        PriceInGems = { Amount = 20 + level },
        RewardOnCreate = new() { ResourceId = CommonRecords.Experience, Amount = level },
        Requirement = new(level == 1 ? 1 : Math.Min(level + SoldBelow, Never)),
        RequirementGoldPrice = new(FirstBestWith(best => BoxTable.FastBuyOf(best) >= level)),
        RequirementAdsPriceUnit = new(level == 1 ? Never : FirstBestWith(best => best >= FirstForAd && AdShipOf(best) == level)),
    };

    /// <summary>Just above the one that the button buys for gold: else nobody could buy that while an ad is ready.</summary>
    static int AdShipOf(int best) => Math.Min(best - SoldBelow, BoxTable.FastBuyOf(best) + 1);

    static int FirstBestWith(Func<int, bool> condition) => Enumerable.Range(1, Ships).FirstOrDefault(condition, Never);
}
