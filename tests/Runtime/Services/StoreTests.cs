/*
 * Follows purchases from the order to the gold in the saved game, through refusals, crashes,
 * renewals and changes of device. Start connects the store to the test's receipts, designs three
 * products and begins the game; Buy then places an order and clicks a button on the store card.
 * The receipts outlive the SavedGame, so they act as the store's memory while the game acts as the
 * device. Start has to run again after each restart or change of device.
 */
namespace Fairground.Runtime.Tests;

public sealed class StoreTests : IDisposable
{
    readonly ServerFolder receipts = new(path: null);
    readonly List<string> pages = [], sales = [];
    /// <summary>
    /// Not readonly, since ChangeDevice puts a new one in its place while receipts and sales carry
    /// on.
    /// </summary>
    SavedGame game = new();

    public void Dispose() => game.Dispose();

    void Start(PlatformKind platform = PlatformKind.Linux)
    {
        (StoreReceipts.Folder, Platform.Kind) = (receipts, platform);
        // The rewards of 10, 100 and 5 differ, so a gold total tells which products have paid: 110
        // is one garden and one gems.
        game.Design(new ReferencePurchases
        {
            ["gems"] = new() { BaseCost = 1.99f, Rewards = { Gives(10) } },
            ["garden"] = new() { ProductType = ProductType.NonConsumable, Rewards = { Gives(100) } },
            ["vip"] = new()
            {
                ProductType = ProductType.Subscription,
                Rewards = { Gives(5) },
                PeriodicRequirement = new("resources.vip", 60),
            },
        }, new ReferenceResources { ["resources.gold"] = new(), ["resources.vip"] = new(), ["resources.registrationDate"] = new() });
        game.Begin();
        game.Test.Add(new SceneObject { new InAppListener(), new EventsQueue(), new Coroutines(), new Till { Sales = sales } });
        game.Test.Seconds(2);
    }

    static DataPurchase Purchase(string id) => ReferenceType.Purchases.GetData<DataPurchase>(id)!;

    /// <summary>
    /// Takes the name of the button to click on the store card, or null where no card is expected
    /// and a click would find nothing. The second before the click matters, because the card
    /// ignores clicks that come too early.
    /// </summary>
    void Buy(string id, string? way = "Buy")
    {
        Purchase(id).Buy();
        game.Test.Seconds(1);
        if (way is not null)
            game.Test.Click($"Store/{way}");
        game.Test.Seconds(1);
    }

    /// <summary>The same player with a new device.</summary>
    void ChangeDevice(PlatformKind platform)
    {
        game.Dispose();
        game = new SavedGame();
        Start(platform);
    }

    [Fact]
    public void What_is_paid_for_is_given_once()
    {
        Start();
        Assert.Equal("1.99 USD", Purchase("gems").FullPrice);
        Buy("gems", "Cancel");
        Assert.Equal(0, game.Gold);
        Buy("gems");
        Buy("gems");
        Assert.Equal((20, 2), (game.Gold, Purchase("gems").Count));
        StoreSdk.IsRefusing = true;
        Buy("gems");
        Assert.Equal(20, game.Gold);
        // Nothing is asserted here: an unknown id passes as long as no exception is thrown.
        StaticType.InAppListener.Instance<IInAppListener>()!.BuyPurchase("nothing of the kind");
    }

    [Fact]
    public void Whoever_clicks_twice_on_an_offer_has_not_paid_yet()
    {
        Start();
        Purchase("gems").Buy();
        // At 0.3 seconds the card is open but its button doesn't count yet, so the first click
        // pays nothing. The same click a second later does.
        game.Test.Seconds(0.3);
        game.Test.Click("Store/Buy");
        game.Test.Seconds(1);
        Assert.Equal(0, game.Gold);
        game.Test.Click("Store/Buy");
        game.Test.Seconds(1);
        Assert.Equal(10, game.Gold);
    }

    [Fact]
    public void What_is_bought_for_good_is_never_paid_twice_and_comes_back_on_a_new_device()
    {
        Start();
        Buy("garden");
        Buy("gems");
        // Owned for good, so the order opens no card and the gold stays at 100 + 10.
        Buy("garden", null);
        Assert.Equal(110, game.Gold);

        ChangeDevice(PlatformKind.Linux);
        // Starting on Linux restores the garden from the receipts by itself. Gems are used up when
        // given and don't come back, hence 100 and a count of 0.
        Assert.Equal((100, 0), (game.Gold, Purchase("gems").Count));
        // Somebody has taken over a game in which it was never bought.
        game.Profile.Deserealize(JsonHelper.FromJSON("""{"purchases": {"items": [{"id": "1", "refId": "garden", "count": 0}]}}"""));
        // The loaded profile says the garden was bought 0 times while the receipts know of it, so
        // it is given again: 100 + 100, with the count back at 1.
        StaticType.UI.Reaction(Message.ProfileLoaded);
        Assert.Equal((200, 1), (game.Gold, Purchase("garden").Count));

        // Here the player has to ask for it.
        ChangeDevice(PlatformKind.IOS);
        Assert.Equal(0, game.Gold);
        StaticType.UI.Reaction(Message.RestoreTransactions);
        game.Test.Seconds(1);
        Assert.Equal((100, 0), (game.Gold, Purchase("gems").Count));
        // Asking a second time must add nothing, as the profile already holds the garden.
        StaticType.UI.Reaction(Message.RestoreTransactions);
        game.Test.Seconds(1);
        Assert.Equal(100, game.Gold);
        // Restoring is not a sale: across three devices only the two real payments are reported.
        Assert.Equal(["garden", "gems"], sales);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_crash_after_paying_neither_loses_nor_doubles_the_purchase(bool isDiskFull)
    {
        Start();
        if (isDiskFull)
            game.Test.Expect("can't be written");
        game.Test.IsDiskFull = isDiskFull;
        Buy("gems");
        game.Test.Seconds(5);
        Assert.Equal(10, game.Gold);
        // What could not be saved is gone with the process.
        game.Test.Restart(kill: true);
        game.Test.IsDiskFull = false;
        // With a full disk the gold was lost and the store has to deliver again; otherwise it was
        // saved and must not be doubled. Both cases have to end at 10 gold and a count of 1.
        Start();
        Assert.Equal((10, 1), (game.Gold, Purchase("gems").Count));
        // One more ordinary restart shows that the delivery is settled and isn't repeated at each
        // start.
        game.Test.Restart();
        Start();
        Assert.Equal((10, 1), (game.Gold, Purchase("gems").Count));
    }

    [Fact]
    public void A_subscription_gives_each_period_and_ends()
    {
        Start();
        var store = (InAppListener)StaticType.InAppListener.Instance()!;
        // Attached before the first check, so the list compared below covers the whole test: one
        // page opens although the subscription pays twice.
        StaticType.UI.AddSubscriber(new Listener("page", pages));
        // A negative answer for something never subscribed to changes nothing, as the total of 5
        // below shows.
        store.CheckSubscribtion(Purchase("vip"), result: false);
        store.CheckSubscribtion(Purchase("vip"), result: true);
        Assert.Equal((5, 1), (game.Gold, Purchase("vip").Count));
        game.Test.Skip(TimeSpan.FromMinutes(2));
        game.Test.Frames(1);
        // The period has run out by now, so this positive answer pays once more: 5 + 5 = 10.
        store.CheckSubscribtion(Purchase("vip"), result: true);
        game.Test.Frames(3);
        Assert.Equal(10, game.Gold);
        Assert.Equal(["page RequestPage", "page SetPage"], pages);
        store.CheckSubscribtion(Purchase("vip"), result: false);
        // The end of the subscription resets the count but takes no gold back.
        Assert.Equal((10, 0), (game.Gold, Purchase("vip").Count));
    }

    [Fact]
    public void A_subscriber_pays_once_and_finds_what_each_period_brings_at_the_next_start()
    {
        Start();
        Buy("vip");
        // Already subscribed, so no card opens and nothing is added.
        Buy("vip", null);
        Assert.Equal((5, 1), (game.Gold, Purchase("vip").Count));
        game.Test.Restart();
        Start();
        // Restarted within the same period, so the start brings no second payment.
        Assert.Equal(5, game.Gold);
        game.Test.Restart();
        game.Test.Skip(TimeSpan.FromMinutes(2));
        Start();
        // The renewal adds 5 gold but leaves the count at 1, because it isn't a new purchase.
        Assert.Equal((10, 1), (game.Gold, Purchase("vip").Count));
    }

    [Fact]
    public void A_sale_that_makes_no_sense_closes_no_store()
    {
        // Has to be written before Start, so that the store meets the empty record when it reads
        // its receipts. A later purchase must still go through.
        receipts.Write("purchases", "[null]");
        Start();
        Buy("gems");
        Assert.Equal(10, game.Gold);
    }

    [Fact]
    public void Without_the_store_nothing_is_sold()
    {
        game.Test.Expect("The store doesn't answer.");
        // Set before Start, so the store is already closed when the game looks for it.
        StoreSdk.IsClosed = true;
        Start();
        Buy("gems", null);
        StoreSdk.IsClosed = false;
        // Makes the game turn to the store again without a restart. The order placed while it was
        // closed isn't made up for: only the second one pays, giving 10.
        StaticType.UI.Reaction(Message.ProfileLoaded);
        game.Test.Seconds(1);
        Buy("gems");
        Assert.Equal(10, game.Gold);
    }

    /// <summary>
    /// Collects the id of each reported sale. Start hands it the test's own list, so entries from
    /// successive games end up together.
    /// </summary>
    internal sealed class Till : AnalyticsBase
    {
        [NotAuthored]
        public List<string> Sales { get; set; } = [];

        public override void SendPurchase(IInAppItem item) => Sales.Add(item.ID);
    }
}
