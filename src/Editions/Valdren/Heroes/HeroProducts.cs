/*
 * Builds the store's table afresh on each read: the removal of ads, and one product for each hero
 * in HeroTable that has a PurchaseId.
 */
namespace Fairground.Valdren;

/// <summary>What the store sells.</summary>
static class HeroProducts
{
    const float SimpleCost = 0.99f, AdditionalCost = 1.99f, NoAdsCost = 2.99f;

    public static ReferencePurchases Table
    {
        get
        {
            var products = new ReferencePurchases
            {
                [Records.RemoveAds] = new()
                {
                    Name = "settings_no_ads",
                    BaseCost = NoAdsCost,
                    CostLabel = "offer_buy",
                    ProductType = ProductType.NonConsumable,
                    RemovesAds = true,
                },
            };
            // The first hero has no PurchaseId and is passed over. The ranger, number 1, is Simple
            // and costs 0.99; the king, number 10, costs 1.99.
            foreach (var hero in HeroTable.Table.Records.Where(hero => hero.PurchaseId is not null))
            {
                products[hero.PurchaseId!] = new()
                {
                    Name = hero.Name,
                    BaseCost = hero.Group == SkinGroupValdren.Simple ? SimpleCost : AdditionalCost,
                    ProductType = ProductType.NonConsumable,
                };
            }
            return products;
        }
    }
}
