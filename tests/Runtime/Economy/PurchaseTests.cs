/*
 * Checks purchases in the store and offers for gold: what they give, how often, and what remains
 * after a restart. The constructor starts the game, and Vip is looked up at each use because Leave
 * goes on to a new game, later by the given seconds. Final confirms a sale and Return takes it
 * back, while Item and Store play the part of the shop.
 */
namespace Fairground.Runtime.Tests;

public sealed class PurchaseTests : Shop
{
    /// <summary>
    /// In seconds, the unit of the requirements and of Leave.
    /// </summary>
    const int Day = 86400;

    public PurchaseTests() => Start();

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("gems", "month", "sale"),
        new ReferencePurchases
        {
            ["store.vip"] = new()
            {
                Rewards = { Gives(50, "gems") },
                PeriodicRequirement = new("resources.month", 30 * Day),
                SaleRequirement = new("resources.sale", Day),
                Settings = new() { [SettingName.Earning] = new(2) },
                CostLabel = "only {0}!",
            },
        },
        new ReferenceActions
        {
            ["actions.gems"] = new()
            {
                Price = Costs(60),
                Reward = Gives(2.9, "gems"),
            },
        },
    ];

    static DataPurchase Vip => ReferenceType.Purchases.GetData<DataPurchase>("store.vip")!;

    static double Gems => Balance("gems").Value;

    [Fact]
    public void A_sale_gives_once_however_often_the_store_confirms_it()
    {
        Assert.Equal(("0.99$", 0f), (Vip.FullPrice, Vip.GetBonus(SettingName.Earning)));
        // The same transaction counts once, also after a restart, so its id has to be kept with
        // the purchase. The new id A2 counts again.
        Vip.Final(Payer, "A1");
        Vip.Final(Payer, "A1");
        Leave(Day);
        Vip.Final(Payer, "A1");
        Assert.Equal((1, 50, 2f), (Vip.Count, Gems, Vip.GetBonus(SettingName.Earning)));
        Vip.Final(Payer, "A2");
        Assert.Equal((2, 100), (Vip.Count, Gems));
        // One return clears both sales and the bonus, but the 50 + 50 gems stay.
        Vip.Return(Payer);
        Assert.Equal((0, 100, 0f), (Vip.Count, Gems, Vip.GetBonus(SettingName.Earning)));
    }

    [Fact]
    public void A_subscriber_gets_his_rewards_again_after_each_period()
    {
        Vip.Final(Payer, null);
        Assert.Null(Vip.GetPeriodic(Payer));
        // 31 days go past one period of 30, which is paid once.
        Leave(31 * Day);
        Assert.Single(Vip.GetPeriodic(Payer)!);
        Assert.Null(Vip.GetPeriodic(Payer));
        Assert.Equal(100, Gems);
    }

    /// <summary>
    /// The sale lasts a day. 8 days after its start it has been over for 7, while after 9 it is
    /// open again for a full day, as it is when the start lies 100 days ahead.
    /// </summary>
    [Theory]
    [InlineData(0.5, 0.5)]
    [InlineData(8, -7)]
    [InlineData(9, 1)]
    [InlineData(-100, 1)]
    public void A_sale_comes_back_long_after_it_has_ended(double daysAgo, double daysLeft)
    {
        Balance("sale").Set(ExtensionsBase.CurrentTime - daysAgo * Day);
        // One second of tolerance, since the clock may run on between setting the balance and
        // reading it.
        Assert.Equal(daysLeft * Day, Vip.SaleLeftTime(Payer), 1.0);
    }

    [Fact]
    public void The_store_tells_the_price_and_is_asked_to_sell()
    {
        Vip.SetInfo(new Item());
        Assert.Equal(("only 3 €!", "EUR", 3m), (Vip.FullPrice, Vip.ISO, Vip.LocalizedPrice));
        // The price from the store is still known after a restart, without another SetInfo.
        Leave(0);
        Assert.Equal("only 3 €!", Vip.FullPrice);
        var store = new Store();
        Test.Add(new SceneObject("store") { store });
        // Buy hands the id to the listener in the scene, so the store is added first.
        Vip.Buy();
        Assert.Equal("store.vip", store.Sold);
    }

    [Fact]
    public void An_offer_gives_its_reward_for_its_price()
    {
        var offer = ReferenceType.Actions.GetData<DataAction>("actions.gems")!;
        Assert.True(offer.Buy(Payer));
        Assert.False(offer.Buy(Payer));
        // 100 - 60 leaves 40 gold, too little for a second offer, and the 2.9 gems are rounded to
        // 3.
        Assert.Equal((40, 3), (Gold, Gems));
    }

    sealed class Item : IInAppItem
    {
        public string ID => "store.vip";

        public string Title => "VIP";

        public string TransactionID { get; set; } = "";

        public string Receipt { get; set; } = "";

        public string Price => "3 €";

        public decimal LocalizedPrice => 3;

        public string ISO => "EUR";
    }

    internal sealed class Store : StaticBehaviour, IInAppListener
    {
        public string Sold { get; private set; } = "";

        public bool IsInited => true;

        public override StaticType StaticType => StaticType.InAppListener;

        public IInAppItem? GetProductById(string productId) => null;

        public void BuyPurchase(string productId) => Sold = productId;
    }
}
