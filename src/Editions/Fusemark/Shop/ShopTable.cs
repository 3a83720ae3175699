/*
 * Defines the time warps, the stardust exchange and the purchases for money, and hands them out
 * together through Tables. Warp, Forever and Vip make single records, while the gem packs are made
 * in a loop over one list of amounts and prices. WindowShopGemFusemark later picks the packs and
 * the sale out of the purchases by their Place. Durations are given in seconds.
 */
namespace Fairground.Fusemark;

/// <summary>What is sold for money, and the time that is sold for gems.</summary>
static class ShopTable
{
    /// <summary>
    /// The price and the gold of a warp both carry this category.
    /// </summary>
    const string Category = "time_warps";

    const int Minute = 60;
    const int Hour = 60 * Minute;
    const int Day = 24 * Hour;

    /// <summary>Gems and their price in dollars.</summary>
    static readonly (int Gems, float Dollars)[] packs = [(100, 0.99f), (400, 2.99f), (700, 4.99f), (1500, 9.99f), (3300, 19.99f)];

    /// <summary>
    /// The tables are built anew on every read, so a change made to one result doesn't show in the
    /// next.
    /// </summary>
    public static IEnumerable<ReferenceCollection> Tables => [TimeWarps, Actions, Products];

    /// <summary>
    /// The longer the warp, the cheaper the hour: 12, 8, 6.25 and about 4.2 gems. Keep that order
    /// when prices change.
    /// </summary>
    static ReferenceTimeWarps TimeWarps => new()
    {
        [Records.QuarterHour] = Warp("timeWarps.15min.name", 15 * Minute, gems: 3),
        [Records.OneHour] = Warp("timeWarps.1hour.name", Hour, gems: 8),
        [Records.FourHours] = Warp("timeWarps.4hours.name", 4 * Hour, gems: 25),
        [Records.OneDay] = Warp("timeWarps.1day.name", Day, gems: 100),
    };

    /// <summary>One stardust: the converter sells as many as the player likes.</summary>
    static ReferenceActions Actions => new()
    {
        [Records.Exchange] = new()
        {
            Price = new ReferencePriceResource(CommonRecords.Gold, BonusTable.GoldForOne) { Category = "exchange" },
            Reward = Gives.Some(CommonRecords.Premium, 1),
        },
    };

    static ReferencePurchases Products
    {
        get
        {
            var table = new ReferencePurchases
            {
                [Records.NoAds] = Forever(2.99f),
                // Once, to whoever has just seen his first one.
                [Records.FirstNoAds] = Forever(1.49f),
                // Worth what the shop strikes out: two packs of 400.
                [Records.Sale] = new()
                {
                    Name = "shop_gems",
                    BaseCost = 1.99f,
                    Place = BonusPlace.Sale,
                    SaleRequirement = new(Records.SaleTimer, Day),
                    Rewards = { Gives.Gems(800) },
                },
                [Records.Vip] = Vip,
            };
            // The position in the list matters: it chooses the picture, and number 2, the pack of
            // 700, gets the hot mark. A pack put in before it moves the mark.
            foreach (var (number, (gems, dollars)) in packs.Index())
            {
                // The amount is part of the id, as in "fusemark.gems.400". A pack with another
                // amount is therefore another product, and two packs can't have the same amount.
                table[$"fusemark.gems.{gems}"] =
                    new()
                    {
                        Name = "shop_gems",
                        Icon = GemPiles.PathOf(number),
                        BaseCost = dollars,
                        Bonus = MoreThanInFirst(gems, dollars),
                        Place = BonusPlace.Shop,
                        Rewards = { Gives.Gems(gems) },
                        Hot = number == 2 ? "shop_hot" : "",
                    };
            }
            return table;
        }
    }

    static string MoreThanInFirst(int gems, float dollars)
    {
        var (least, price) = packs[0];
        // Compares gems per dollar with the first pack: 400 / 2.99 is about 133.8, 100 / 0.99
        // about 101, so the result is 0.32 and the text "+32%". The first pack itself gives 0 and
        // an empty text, which hides its mark in the shop.
        var more = gems / dollars / (least / price) - 1;
        return more > 0 ? $"+{more * 100:0}%" : "";
    }

    /// <summary>
    /// The benefits are told twice, so change both together: the 0.5 in Settings appears as 1.5 in
    /// PermanentBonuses, and the slot and the spawn as 1 and -1. The sign follows DataSlot.Reward,
    /// where an amount below zero means places on the track.
    /// </summary>
    static ReferencePurchase Vip => new()
    {
        Name = "quests_member",
        BaseCost = 4.99f,
        CostLabel = "offer_buy",
        ProductType = ProductType.Subscription,
        RemovesAds = true,
        Bonus = "vip_terms",
        Settings = { [SettingName.Earning] = new(0.5f) },
        RewardSlot = new() { Amount = 1 },
        RewardSpawn = new() { Amount = 1 },
        // What the offer shows of the three above.
        PermanentBonuses =
        {
            new(CommonRecords.Gold, 1.5) { TextRight = "vip_gold" },
            new(Records.AnySlot, 1) { Icon = Signs.Boxes, TextRight = "vip_slot" },
            new(Records.AnySlot, -1) { Icon = Signs.Speed, TextRight = "vip_place" },
        },
        PeriodicRequirement = new(Records.VipTimer, 30 * Day),
        Rewards =
        {
            new(Records.FourHours, 1) { TextRight = "vip_hours" },
            new(Records.NoAds, 1) { TextRight = "vip_no_ads" },
            Gives.Gems(100),
        },
    };

    /// <summary>
    /// NoAds and FirstNoAds both come from here and differ only in id and price.
    /// </summary>
    static ReferencePurchase Forever(float dollars) => new()
    {
        Name = "shop_no_ads",
        Icon = Signs.Film,
        BaseCost = dollars,
        CostLabel = "offer_buy",
        ProductType = ProductType.NonConsumable,
        RemovesAds = true,
    };

    static ReferenceTimeWarp Warp(string name, int seconds, int gems) => new()
    {
        Name = name,
        Icon = Signs.Time,
        Price = Costs.Gems(gems, Category),
        Reward = new() { ResourceId = CommonRecords.Gold, Seconds = seconds, Category = Category },
    };
}
