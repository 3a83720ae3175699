namespace Fairground.Grovil;

/// <summary>What the shop sells for good, or for a season. Grades without a list here are worked out: see <see cref="Grades"/>.</summary>
static class BonusTable
{
    /// <summary>
    /// Makes a bed's plants cheaper by that part, for so many times the price of its second plant. The first bed's must cost
    /// more than its gardener, who is the first thing that the player ever buys.
    /// </summary>
    const double Discount = 0.2;
    const double DiscountPrice = 100;
    const double FirstDiscountPrice = 500;

    /// <summary>Plants that come at once, and their price in prices of the bed's second plant.</summary>
    static readonly (int Plants, double Price)[] deliveries = [(10, 300), (25, 1e6), (50, 1e10)];
    const double FirstDeliveryPrice = 600;

    public static ReferenceBonusesGrovil Table
    {
        get
        {
            var table = new ReferenceBonusesGrovil
            {
                ShopItemsCount = 12,
                SlotProfitsStartValue = [.. BedTable.Beds.Select(bed => bed.Triple)],
                [Records.Profits] = ForAll(Records.Profits, Icons.Coin),
                [Records.SeedsWeight] = ForAll(Records.SeedsWeight, GardenIcons.Seed, isEndless: false),
                [Records.SeedsPercent] = ForAll(Records.SeedsPercent, GardenIcons.Seed),
                [Records.SeedsProfits] = ForAll(Records.SeedsProfits, Icons.Coin),
                [Records.PermanentProfits] = ForAll(Records.PermanentProfits, Icons.Trophy),
                [Records.Acceleration] = new ReferenceBonusGrovil { Grades = { new ReferenceBonusGrade() } },
            };
            foreach (var (number, bed) in BedTable.Beds.Index())
                AddBed(table, number, bed);
            return table;
        }
    }

    static ReferenceBonusGrovil ForAll(string id, Picture icon, bool isEndless = true) =>
        new() { Name = $"{id}.title", Icon = GardenIcons.PathOf(icon), Dynamic = isEndless };

    static void AddBed(ReferenceBonusesGrovil table, int number, Bed bed)
    {
        var isFirst = number == 0;
        table[$"pBonus.automation.{number}"] = Of("automation", number, Grade(bed.Gardener));
        table[$"pBonus.slot.profits.{number}"] = new ReferenceBonusGrovil
        {
            Name = "pBonus.slot.profits.title",
            SlotGroup = number,
            Dynamic = true,
        };
        table[$"pBonus.slot.discount.{number}"] = Of("slot.discount", number, Grade(
            bed.Price * (isFirst ? FirstDiscountPrice : DiscountPrice),
            (SettingName.Discount, Discount), (SettingName.Count, Discount)));
        table[$"pBonus.slot.delivery.{number}"] = Of("slot.delivery", number, [.. deliveries.Select((delivery, grade) =>
            Grade(bed.Price * (isFirst && grade == 0 ? FirstDeliveryPrice : delivery.Price), (SettingName.Count, delivery.Plants)))]);
    }

    /// <summary>The first grade is what everybody has.</summary>
    static ReferenceBonusGrovil Of(string kind, int bed, params ReferenceBonusGrade[] grades)
    {
        var bonus = new ReferenceBonusGrovil { Name = $"pBonus.{kind}.title", SlotGroup = bed, Grades = { new ReferenceBonusGrade() } };
        foreach (var grade in grades)
            bonus.Grades.Add(grade);
        return bonus;
    }

    static ReferenceBonusGrade Grade(double gold, params (SettingName Name, double Value)[] settings) =>
        Grades.Make(CommonRecords.Gold, gold, settings);
}
