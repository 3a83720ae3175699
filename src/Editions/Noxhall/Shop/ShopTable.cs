/*
 * Lists gem packs for money and coin packs for gems as tables keyed by id. Each read of Tables
 * builds both anew, so changes to a table reach only whoever holds that one.
 */
namespace Fairground.Noxhall;

/// <summary>What is sold besides boxes.</summary>
static class ShopTable
{
    public static IEnumerable<ReferenceCollection> Tables => [Products, Offers];

    static ReferencePurchases Products
    {
        get
        {
            var products = new ReferencePurchases();
            // Index counts from 0 and the ids from 1: 80 gems become noxhall.gems1 with Order 0.
            foreach (var (number, (gems, cost)) in new[] { (80, 0.99f), (260, 2.99f), (450, 4.99f), (1000, 9.99f) }.Index())
                products[$"noxhall.gems{number + 1}"] = new()
                {
                    Name = "resources.hard.name",
                    Icon = "UI/Icons/gem",
                    Order = number,
                    BaseCost = cost,
                    Rewards = { new(CommonRecords.HardCurrency, gems) },
                };
            return products;
        }
    }

    /// <summary>
    /// Larger offers give more coins for a gem: 30, about 33, then 37.5.
    /// </summary>
    static ReferenceActions Offers => new()
    {
        ["actions.coins1"] = Coins(300, 10, 0),
        ["actions.coins2"] = Coins(1000, 30, 1),
        ["actions.coins3"] = Coins(3000, 80, 2),
    };

    static ReferenceAction Coins(int coins, int gems, int order) => new()
    {
        Icon = "UI/Icons/coin",
        Order = order,
        Price = new ReferencePriceResource(CommonRecords.HardCurrency, gems) { Category = "iap" },
        Reward = new(CommonRecords.SoftCurrency, coins),
    };
}
