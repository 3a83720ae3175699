/*
 * Describes the three kinds of boxes: how long each takes to open, what it costs, and the chances
 * of what is in it. Table calls Box for each kind, and Box calls Money and Cards, which both end
 * in Of, where a wanted chance becomes the probability of a single draw. The ids tie it together,
 * since names, icons and timers are all made from them.
 */
namespace Fairground.Noxhall;

/// <summary>Boxes that take time to open. What is in them comes by chance, the coins always.</summary>
static class BoxTable
{
    /// <summary>
    /// Each id has to begin with "lootBoxes.", because TimerOf and Icon cut off that many
    /// characters unchecked.
    /// </summary>
    public const string Wooden = "lootBoxes.wooden", Iron = "lootBoxes.iron", Golden = "lootBoxes.golden";

    public static ReferenceLootBoxesUniversal Table => new()
    {
        [Wooden] = Box(Wooden, 5 * 60, 12, (40, 80), (2, 0.35f), (3, 0.05f)),
        [Iron] = Box(Iron, 3600, 35, (150, 300), (5, 0.45f), (10, 0.1f)),
        [Golden] = Box(Golden, 8 * 3600, 110, (600, 1000), (15, 0.5f), (40, 0.15f)),
    };

    /// <summary>The moments in which the boxes began to open.</summary>
    public static IEnumerable<string> Timers => [TimerOf(Wooden), TimerOf(Iron), TimerOf(Golden)];

    /// <summary>
    /// "lootBoxes.iron" gives "resources.timeiron".
    /// </summary>
    static string TimerOf(string id) => $"resources.time{id["lootBoxes.".Length..]}";

    /// <summary>
    /// The price serves as worth and as cost in gems. Half of it is the MaxAmount for ending the
    /// wait, in whole numbers: 35 gives 17. Gems have equal ends, so their amount does not vary.
    /// </summary>
    static ReferenceLootBoxUniversal Box(
        string id, int seconds, int price, (double Least, double Most) coins, (double Count, float Chance) cards,
        (double Count, float Chance) gems) =>
        new()
        {
            Name = $"{id}.name",
            Icon = $"UI/Icons/Boxes/{id["lootBoxes.".Length..]}",
            Cost = price,
            Price = new(CommonRecords.HardCurrency, price) { Category = "shop_others" },
            PriceTime = new()
            {
                ResourceType = ReferenceType.Resources,
                ResourceId = CommonRecords.HardCurrency,
                MaxAmount = price / 2,
                Requirement = new(TimerOf(id), seconds) { Label = "box_left" },
            },
            Rewards =
            {
                Money(CommonRecords.SoftCurrency, coins.Least, coins.Most, 1),
                Cards(cards.Count, cards.Chance),
                Money(CommonRecords.HardCurrency, gems.Count, gems.Count, gems.Chance),
            },
        };

    /// <summary>
    /// Coins come with chance 1, whose root is 1 again, so they stay sure.
    /// </summary>
    static ReferenceRewardRandom Money(string resource, double least, double most, float chance) => Of(new()
    {
        Id = $"rewards.{resource}",
        ResourceType = ReferenceType.Resources,
        ResourceId = resource,
    }, least, most, chance);

    /// <summary>
    /// A chance of 0.5 is stored as about 0.707, and ItemRewardInfo.ChanceOf squares it back to
    /// show 50 %.
    /// </summary>
    static ReferenceRewardRandom Cards(double count, float chance) =>
        Of(new ReferenceRewardFriend { Id = "rewards.cards", Icon = "UI/Icons/card" }, count, count, chance);

    // Each reward has to pass two draws: the chance of both together is what was asked for.
    static ReferenceRewardRandom Of(ReferenceRewardRandom reward, double least, double most, float chance)
    {
        (reward.MinAmount, reward.MaxAmount, reward.Probability) = (least, most, MathF.Sqrt(chance));
        return reward;
    }
}
