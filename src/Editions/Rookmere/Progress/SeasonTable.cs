/*
 * Defines the two seasons, the products that are sold and the two features that open by matches
 * played. The snow season and its product point at each other: the season names the purchase in
 * PurchaseId, and the purchase rewards the season's id. Each property builds a new collection
 * whenever it is read, so a change to one that was returned does not reach the next reader.
 */
namespace Fairground.Rookmere;

/// <summary>The seasons of the city.</summary>
static class SeasonTable
{
    public const string Snow = "seasons.snow";

    /// <summary>
    /// Keys the product and fills the season's PurchaseId as well, so both must go on using this
    /// one record.
    /// </summary>
    static readonly Record<DataPurchase> snow = new(ReferenceType.Purchases, "rookmere.season.snow");

    public static ReferenceSeasons Table => new()
    {
        ["seasons.summer"] = new() { Name = "seasons.summer.name", Icon = SeasonCards.Summer, IsDefault = true, Order = 0 },
        [Snow] = new() { Name = "seasons.snow.name", Icon = SeasonCards.Snow, PurchaseId = snow, Order = 1, GalleryId = 1 },
    };

    public static ReferencePurchases Products => new()
    {
        [Records.RemoveAds] = new()
        {
            Name = "shop_no_ads",
            BaseCost = 2.99f,
            CostLabel = "offer_buy",
            ProductType = ProductType.NonConsumable,
            RemovesAds = true,
        },
        [Records.Vip] = new()
        {
            Name = "shop_vip",
            BaseCost = 4.99f,
            CostLabel = "offer_buy",
            ProductType = ProductType.NonConsumable,
            RemovesAds = true,
            Icon = "UI/Icons/gem",
            SaleRequirement = new(Records.VipTimer, 24 * 3600),
            Rewards = { new(CommonRecords.Money, 5000), new(Records.PeoplesBonus, 2) },
        },
        [snow] = new()
        {
            Name = "seasons.snow.name",
            BaseCost = 1.99f,
            CostLabel = "offer_buy",
            ProductType = ProductType.NonConsumable,
            Icon = SeasonCards.Snow,
            Rewards = { new(ReferenceType.Seasons, Snow, 1) },
        },
    };

    /// <summary>
    /// Both follow Records.Battles, which MatchPay.Count raises by one for a match: Gifts has its
    /// target at 2, Social only at 9.
    /// </summary>
    public static ReferenceFeaturesLong Features => new()
    {
        [Records.Gifts] = new() { DataLong = Records.Battles, Target = 2 },
        [Records.Social] = new() { DataLong = Records.Battles, Target = 9 },
    };

    /// <summary>None is running now.</summary>
    public static ReferenceABTests Tests => new();
}
