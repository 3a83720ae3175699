/*
 * Designs the wheel: a spin costs ten gems or an ad, and the ad has a timer. The rewards stand in
 * the order of the places, clockwise from the top, because WindowRoulette pairs the two lists one
 * by one.
 */
namespace Fairground.Fusemark;

/// <summary>The wheel of fortune and its eight places. Gold goes with the player's ships, so it is given as time.</summary>
static class RouletteTable
{
    /// <summary>
    /// The weights add up to 100; the three gem prizes together hold 27 of them.
    /// </summary>
    public static ReferenceLootBoxes Table => new()
    {
        [Records.Roulette] = new()
        {
            Price = Costs.Gems(10, "roulette"),
            AdsPrice = Costs.Ad("roulette"),
            Requirement = new(Records.RouletteTimer, 4 * 3600) { Label = "roulette_timer" },
            Rewards =
            {
                Place(Records.QuarterHour, 1, weight: 30),
                Place(CommonRecords.Gems, 2, weight: 20),
                Place(Records.OneHour, 1, weight: 14),
                Place(Records.GoldBoxes, 1, weight: 12),
                Place(Records.SpeedBoost, 1, weight: 12),
                Place(CommonRecords.Gems, 10, weight: 6),
                Place(Records.FourHours, 1, weight: 5),
                Place(CommonRecords.Gems, 50, weight: 1),
            },
        },
    };

    /// <summary>
    /// Makes a new object at each call, which matters because WindowRoulette uses the rewards as
    /// dictionary keys.
    /// </summary>
    static ReferenceRewardWeight Place(Record thing, double amount, int weight) =>
        new() { ResourceType = thing.Type, ResourceId = thing.Id, Amount = amount, Weight = weight, Category = "roulette" };
}
