namespace Fairground.Fusemark;

/// <summary>What the player buys for stardust and keeps.</summary>
static class BonusTable
{
    /// <summary>Gold of one stardust.</summary>
    public const double GoldForOne = 10_000;

    public static ReferencePermanentBonuses Table => new()
    {
        [Records.TrackEarning] = Bonus(Signs.Gold, BonusPlace.Shop, SettingName.Earning, 0.10f, grades: 20, from: 8, to: 46),
        [Records.UnitsDiscount] = Bonus(Signs.Shop, BonusPlace.Shop, SettingName.Discount, 0.02f, grades: 10, from: 9, to: 44),
        [Records.TrackSpeed] = Bonus(Signs.Speed, BonusPlace.Boosts, SettingName.Speed, 0.05f, grades: 10, from: 12, to: 47),
        [Records.OfflineEarning] = Bonus(Signs.Moon, BonusPlace.Boosts, SettingName.OfflineEarning, 0.10f, grades: 10, from: 13, to: 45),
        // Half of the two hours that everybody has.
        [Records.OfflineTime] = Bonus(
            Signs.Time, BonusPlace.Boosts, SettingName.Reduction, 0.50f, grades: 6, from: 14, to: 40, minutes: 30),
    };

    /// <summary>Each grade costs what a good track earns in some minutes at the ship that it is meant for.</summary>
    /// <param name="from">The ship of the first grade.</param>
    /// <param name="to">That of the last.</param>
    static ReferencePermanentBonus Bonus(
        string icon, BonusPlace place, SettingName setting, float step, int grades, double from, double to, int minutes = 20)
    {
        var bonus = new ReferencePermanentBonus { Icon = icon, Place = place };
        for (var grade = 0; grade <= grades; grade++)
        {
            // The tutorial buys the first one of the shop.
            var price = grade switch
            {
                0 => 0,
                1 when place == BonusPlace.Shop => 1,
                _ => PriceAt(from + (to - from) * (grade - 1) / (grades - 1)),
            };
            bonus.Grades.Add(new()
            {
                Icon = icon,
                Price = new ReferencePriceResource(CommonRecords.Premium, price) { Category = "upgrades" },
                Settings = { [setting] = new(step * grade) },
            });
        }
        return bonus;

        double PriceAt(double ship) => Curve.Neat(ShipTable.IncomeOf(ship) * (1 + ship / 10) * 2 * 60 * minutes / GoldForOne);
    }
}
