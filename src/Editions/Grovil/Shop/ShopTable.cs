/*
 * Builds the reference tables behind the shop's time warps, actions and gem packs. The static
 * records serve as keys of the first two tables and are named again in the list of gem offers, so
 * a warp needs both its table entry and its place in that list to come up for sale.
 * WindowShopGrovil reads the list and the products, and wraps what it finds in ShopItemData.
 */
namespace Fairground.Grovil;

/// <summary>What is sold for gems, and the gems themselves.</summary>
static class ShopTable
{
    const string Category = "shop";
    const int Hour = 3600;

    public static readonly Record<DataAction> QuickSeeds = new(ReferenceType.Actions, "actions.quickseeds");

    /// <summary>Only given, never sold.</summary>
    public static readonly Record<DataTimeWarp> TwoHours = new(ReferenceType.TimeWarps, "timeWarps.2hours");

    public static readonly Record<DataTimeWarp> Week = new(ReferenceType.TimeWarps, "timeWarps.7days");

    static readonly Record<DataTimeWarp> fourHours = new(ReferenceType.TimeWarps, "timeWarps.4hours");
    static readonly Record<DataTimeWarp> day = new(ReferenceType.TimeWarps, "timeWarps.1day");

    /// <summary>Gems and their price in dollars.</summary>
    static readonly (int Gems, float Dollars)[] products = [(80, 0.99f), (500, 4.99f), (1100, 9.99f), (2400, 19.99f), (6500, 49.99f)];

    /// <summary>
    /// The tables are built anew at each read, so a change made to one of them doesn't show in the
    /// next that is handed out.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables => [TimeWarps, Actions, ForGems, Products];

    /// <summary>
    /// With a price of 0 even a player without gems could pay for TwoHours, so it has to stay out
    /// of ForGems.
    /// </summary>
    static ReferenceTimeWarps TimeWarps => new()
    {
        [TwoHours] = Warp(2, gems: 0),
        [fourHours] = Warp(4, gems: 40),
        [day] = Warp(24, gems: 150),
        [Week] = Warp(7 * 24, gems: 700),
    };

    static ReferenceActions Actions => new()
    {
        // As many seeds as the season is worth: the amount is set whenever somebody looks at it.
        [QuickSeeds] = Offer(QuickSeeds, GardenIcons.Seed, Gems(150), Gives.Some(Records.Seeds, 1)),
        [BoxTable.Free] = Offer(BoxTable.Free, GardenIcons.Box, Gems(0), Gives.Boxes(0)),
        // Its price is set with each one that is bought.
        [BoxTable.Single] = Offer(BoxTable.Single, GardenIcons.Box, new(CommonRecords.Gold, 0) { Category = Category }, Gives.Boxes(1)),
        [BoxTable.Ten] = Offer(BoxTable.Ten, GardenIcons.Boxes, Gems(200), Gives.Boxes(10)),
        [BoxTable.Golden] = Offer(BoxTable.Golden, GardenIcons.GoldenBox, Gems(60), Gives.Some(Records.GoldenBox, 1)),
    };

    /// <summary>What the shop has for gems, in its order.</summary>
    static ReferenceRewardsUniversal ForGems
    {
        get
        {
            var offers = new ReferenceRewardsUniversal { Type = ReferenceType.Rewards };
            // The home tab picks one gem offer by its position, so a new order here changes which
            // one it shows. Positions also move up by one when PermanentProfits has no next grade,
            // because the window then skips it. The ten boxes are added behind these by the window
            // itself.
            foreach (var thing in (Record[])[Records.PermanentProfits, fourHours, day, Week, QuickSeeds])
                offers.Add(Gives.Some(thing, 1));
            return offers;
        }
    }

    static ReferencePurchases Products
    {
        get
        {
            var table = new ReferencePurchases();
            foreach (var (number, (gems, dollars)) in products.Index())
            {
                // The key holds the number of gems: two packs of the same size would share one
                // entry, and the later would replace the former. Index counts from 0 but the
                // pictures from 1, so 80 gems get picture 1 and 6500 get picture 5.
                table[$"grovil.gems.{gems}"] = new()
                {
                    Name = "products.gems.title",
                    Icon = GardenIcons.PathOf(GardenIcons.Gems(number + 1)),
                    BaseCost = dollars,
                    Rewards = { Gives.Gems(gems) },
                };
            }
            return table;
        }
    }

    /// <summary>
    /// The name must end in "title", since ShopItemData swaps that word for "text" to find the
    /// description: "actions.quickseeds.title" leads to "actions.quickseeds.text".
    /// </summary>
    static ReferenceAction Offer(string id, Picture icon, ReferencePriceResource price, ReferenceRewardUniversal reward) =>
        new() { Name = $"{id}.title", Icon = GardenIcons.PathOf(icon), Price = price, Reward = reward };

    /// <summary>
    /// All warps share one name, and ShopItemData puts the length into the text from the seconds of
    /// the reward. A week is 7 * 24 * 3600 = 604800 seconds, which are also multiplied by the
    /// earning per second to tell what it brought.
    /// </summary>
    static ReferenceTimeWarp Warp(int hours, int gems) => new()
    {
        Name = "timeWarps.title",
        Icon = GardenIcons.PathOf(GardenIcons.Clock),
        Price = Gems(gems),
        Reward = new() { Seconds = hours * Hour },
    };

    static ReferencePriceResource Gems(int amount) => new(CommonRecords.Gems, amount) { Category = Category };
}
