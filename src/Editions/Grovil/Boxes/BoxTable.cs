/*
 * Describes the boxes as two layers of weighted rewards. The common and the golden box each hold
 * four rewards, one for each rarity, and each of these names an inner box with the plants of that
 * rarity. DataLootBoxGrovil draws from the outer box first and then from the inner one it got.
 */
namespace Fairground.Grovil;

/// <summary>
/// What is in the boxes: one draw says how rare the piece is, a second one whose it is.
/// </summary>
static class BoxTable
{
    /// <summary>Opens one that the player has.</summary>
    public static readonly Record<DataAction> Free = new(ReferenceType.Actions, "actions.lootBox.free");

    /// <summary>
    /// The price of this action is overwritten by DataLootBoxesGrovil: from a start of 1000 it goes
    /// to 3000 and 9000 with each box bought.
    /// </summary>
    public static readonly Record<DataAction> Single = new(ReferenceType.Actions, "actions.lootBox.single");
    public static readonly Record<DataAction> Ten = new(ReferenceType.Actions, "actions.lootBox.common");
    public static readonly Record<DataAction> Golden = new(ReferenceType.Actions, "actions.lootBox.golden");

    /// <summary>
    /// The order counts: a position here is the number that PlantTable.RarityOf is compared with,
    /// and it picks the chance. The names also go into box ids and text keys.
    /// </summary>
    public static readonly string[] Rarities = ["common", "uncommon", "rare", "legendary"];

    /// <summary>Chances in percent, by rarity.</summary>
    static readonly int[] common = [60, 28, 10, 2];
    /// <summary>
    /// While some plant is unfinished, rarities without one are left out of the draw. If only the
    /// common ones are complete, 40, 30 and 10 remain, which no longer add up to 100.
    /// </summary>
    static readonly int[] golden = [20, 40, 30, 10];

    /// <summary>The last plant of each bed comes less often than the others.</summary>
    const int Usual = 3;
    const int Last = 2;

    public static ReferenceLootBoxesGrovil Table
    {
        get
        {
            var table = new ReferenceLootBoxesGrovil
            {
                StartPrice = 1000,
                [Records.CommonBox] = Of(
                    GardenIcons.Box, Rarities.Zip(common, static (rarity, chance) => (ReferenceType.LootBoxes, IdOf(rarity), chance))),
                [Records.GoldenBox] = Of(
                    GardenIcons.GoldenBox,
                    Rarities.Zip(golden, static (rarity, chance) => (ReferenceType.LootBoxes, IdOf(rarity), chance))),
            };
            // Stored under the same ids that the rewards above name; otherwise the first draw
            // would lead to no box.
            foreach (var (number, rarity) in Rarities.Index())
                table[IdOf(rarity)] = Of(null, PlantsOf(number));
            return table;
        }
    }

    static string IdOf(string rarity) => $"lootBox.{rarity}Plants";

    static IEnumerable<(ReferenceType, string, int)> PlantsOf(int rarity) =>
        from bed in Enumerable.Range(0, PlantTable.Beds.Length)
        where PlantTable.RarityOf(bed) == rarity
        from place in Enumerable.Range(0, PlantTable.Beds[bed].Length)
        select (ReferenceType.Plants, PlantTable.IdOf(bed, place), place + 1 < PlantTable.Beds[bed].Length ? Usual : Last);

    static ReferenceLootBox Of(Picture? icon, IEnumerable<(ReferenceType Type, string Id, int Weight)> things)
    {
        var box = new ReferenceLootBox { Icon = icon is null ? "" : GardenIcons.PathOf(icon) };
        foreach (var (type, id, weight) in things)
            box.Rewards.Add(new() { ResourceType = type, ResourceId = id, Amount = 1, Weight = weight });
        return box;
    }
}
