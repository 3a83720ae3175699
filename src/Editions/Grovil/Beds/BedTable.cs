using System.Numerics;

namespace Fairground.Grovil;

/// <summary>The numbers of one bed. Prices are in gold, times in seconds.</summary>
/// <param name="Start">Of the first plant. The first bed's is free: a season begins without gold.</param>
/// <param name="Price">Of the second plant. Each further one costs <paramref name="Growth"/> times as much.</param>
/// <param name="Income">Of one plant in one interval.</param>
/// <param name="Gardener">Of whoever goes on picking by himself.</param>
/// <param name="Triple">Of the first time that the bed earns three times as much.</param>
/// <param name="Place">Column and row in the diamond of beds.</param>
sealed record Bed(double Start, double Price, double Growth, double Interval, double Income, double Gardener, double Triple, Vector2 Place);

/// <summary>
/// The beds, from the player's feet up to the hilltop. The late ones look poor on paper: by then the seeds of all seasons
/// make up for it.
/// </summary>
static class BedTable
{
    /// <summary>How far apart columns and rows are.</summary>
    static readonly Vector2 step = new(180, -196);

    public static readonly Bed[] Beds =
    [
        new(0, 5, 1.10, 2, 1, 2e3, 1e6, new(0, 4)),
        new(250, 100, 1.12, 6, 15, 1e6, 5e7, new(-1, 3)),
        new(8e3, 3e3, 1.15, 15, 500, 3e8, 1e9, new(1, 3)),
        new(1.5e5, 6e4, 1.18, 40, 1.6e4, 1e10, 5e9, new(0, 2)),
        new(2.5e6, 1e6, 1.21, 90, 2.5e5, 3e11, 2.5e10, new(-2, 2)),
        new(5e7, 2e7, 1.25, 240, 8e6, 1e13, 1.2e11, new(2, 2)),
        new(8e9, 3e9, 1.38, 600, 7e8, 1e14, 1e12, new(-1, 1)),
        new(1e14, 4e13, 1.48, 1800, 1.5e11, 1e18, 1e19, new(1, 1)),
        new(1e21, 4e20, 1.60, 3600, 5e12, 1e25, 1e28, new(0, 0)),
    ];

    public static ReferenceSlotsGrovil Table
    {
        get
        {
            var table = new ReferenceSlotsGrovil();
            foreach (var (number, bed) in Beds.Index())
            {
                table[Records.BedId(number)] = new()
                {
                    Group = number,
                    Order = number,
                    Position = bed.Place * step,
                    IncomeInterval = bed.Interval,
                    IncomeValue = bed.Income,
                    StartPrice = new() { Amount = bed.Start },
                    Price = new() { Amount = bed.Price, Q = bed.Growth, DiscountId = $"pBonus.slot.discount.{number}" },
                    ProfitsBonusID = $"pBonus.slot.profits.{number}",
                    Prices20BonusID = $"pBonus.slot.discount.{number}",
                };
            }
            return table;
        }
    }
}

public sealed class ReferenceSlotsGrovil() : ReferenceTable<ReferenceSlotGrovil>(ReferenceType.Slots)
{
    public int MaxSlots { get; set; } = 9;

    /// <summary>For what was earned in the player's absence, once more.</summary>
    public ReferencePriceAds OffLineEarningAdsPrice { get; set; } = new() { PlacementId = "offline" };
}
