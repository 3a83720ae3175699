/*
 * Checks what prices ask and charge: discounts, growing and tabled amounts, prices by time,
 * advertisements, and how a table of prices is read and paid. The constructor starts the game, so
 * a test begins with 100 gold and with the balances, discounts and units of Tables. The purchase
 * count of the ship unit feeds some of the prices that depend on a count. Messages that the game
 * is to log are announced with Test.Expect before the call that causes them.
 */
namespace Fairground.Runtime.Tests;

public sealed class PriceTests : Shop
{
    public PriceTests() => Start();

    /// <summary>
    /// The last discount is smaller than the one before it, which tells the last grade from the
    /// largest one.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("gems", "timer"),
        new ReferencePermanentBonuses
        {
            ["permanentBonuses.sale"] = new()
            {
                Grades =
                {
                    new() { Settings = new() { [SettingName.Discount] = new(0.25f) } },
                    new() { Settings = new() { [SettingName.Discount] = new(0.5f) } },
                    new() { Settings = new() { [SettingName.Discount] = new(0.3f) } },
                },
            },
        },
        new ReferenceUnits { ["units.ship001"] = new() },
    ];

    /// <summary>
    /// Id and Category end up in the event for the analysts, as in "soft_currency boxes chest 70".
    /// </summary>
    static ReferencePriceResource Costs(double amount, string resource = "gold") =>
        new(ReferenceType.Resources, $"resources.{resource}", amount) { Id = "chest", Category = "boxes" };

    static DataPermanentBonus Sale => ReferenceType.PermatentBonuses.GetData<DataPermanentBonus>("permanentBonuses.sale")!;

    static DataUnit Ships => ReferenceType.Units.GetData<DataUnit>("units.ship001")!;

    /// <summary>
    /// 10 less a quarter is 7.5 and becomes 8, while 5 less a half is 2.5 and becomes 2. Grade 9
    /// lies past the three grades and takes the last one, 10 * 0.7 = 7.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0, 8)]
    [InlineData(5, 1, 0, 2)]
    [InlineData(1000, 2, 2, 700)]
    [InlineData(10, 9, 0, 7)]
    public void A_discount_makes_cheaper_and_halves_go_to_the_even_number(double amount, int grade, int round, double expected)
    {
        // The amount of the reward is the index of the grade, counted from 0.
        Sale.Reward(new ReferenceRewardUniversal { Amount = grade }, Payer, 1);
        var price = Costs(amount);
        (price.DiscountId, price.Round) = ("permanentBonuses.sale", round);
        Assert.Equal(expected, price.GetAmount(Payer));
        // An unknown discount is reported and leaves the full price.
        Test.Expect("'permanentBonuses.none'");
        price.DiscountId = "permanentBonuses.none";
        Assert.Equal(amount, price.GetAmount(Payer));
    }

    [Fact]
    public void Paying_asks_tells_the_analysts_and_charges()
    {
        Assert.Equal("70", Costs(70).GetAmountString(Payer));
        Assert.True(Costs(70).Pay(Payer));
        // The first call left 30 gold, too little for this one and the next, and neither of them
        // sends an event.
        Assert.False(Costs(70).Pay(Payer));
        Assert.Empty(Costs(70).PayResult(Payer));
        Assert.Equal((30, "soft_currency boxes chest 70"), (Gold, Assert.Single(Events)));

        // Without a category the price is still charged, 30 - 5 = 25, but no event is sent.
        var silent = Costs(5);
        silent.Category = "";
        Test.Expect("'chest' has no category");
        Assert.Equal(5, Assert.Single(silent.PayResult(Payer)).Amount);
        Assert.Equal((25, 1), (Gold, Events.Count));
        // A missing balance refuses even a price of 0.
        Test.Expect("resources.wood was not found!");
        Test.Expect("chest data is null!");
        Assert.False(Costs(0, "wood").Pay(Payer));
    }

    [Fact]
    public void Prices_that_depend_on_a_count()
    {
        // With three bought already, the next costs 100 * 2^3 = 800, and two cost 800 + 1600 =
        // 2400. A count of 0 or less costs nothing.
        Ships.Bought = 3;
        var growing = new ReferencePriceGeometryProgression { ResourceId = "resources.gold", Amount = 100, Q = 2 };
        Assert.Equal([0, 0, 800, 2400], new[] { -1, 0, 1, 2 }.Select(count => growing.GetAmount(Payer, count)));
        var table = new ReferencePriceTable { Amounts = [10, 20, 30] };
        // Bought picks the entry and is held within the table: 7 takes the last, -1 the first. The
        // query runs lazily, so each purchase count is set just before its price is read.
        Assert.Equal([30, 10, 20], new[] { 7, -1, 1 }.Select(bought =>
        {
            Ships.Bought = bought;
            return table.GetAmount(Payer);
        }));
        Assert.Equal(0, new ReferencePriceTable().GetAmount(Payer));
        // Here the count given picks the price: Bought is 1 by now, yet a count of 0 gives the
        // first one.
        var universal = new ReferencePriceTableUniversal { Prices = [Costs(1), Costs(2), Costs(3)] };
        Assert.Equal([1, 2, 3], [universal.GetAmount(Payer, 0), universal.GetAmount(Payer, 1), universal.GetAmount(Payer, 5)]);
    }

    /// <summary>
    /// With 100 gold, nine at 10.5 cost 94.5 and a tenth would need 105. At 100 growing by 1.5, a
    /// second would bring the sum to 250. A free price has no limit of its own and stops at 1
    /// &lt;&lt; 20.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(10, 1, 10)]
    [InlineData(10.5, 1, 9)]
    [InlineData(100, 1.5, 1)]
    [InlineData(101, 1.5, 0)]
    [InlineData(0, 1, 1 << 20)]
    public void The_most_that_a_balance_pays_at_once(double amount, double q, long expected)
    {
        // The row with amount 1 is the one for an empty balance.
        if (amount == 1)
            Balance("gold").Set(0);
        var price = new ReferencePriceGeometryProgression { ResourceId = "resources.gold", Amount = amount, Q = q, Round = 1 };
        Assert.Equal(expected, price.GetMaximumCount(Payer));
    }

    /// <summary>
    /// The timer holds the moment of the start, and the requirement is 100 seconds long. At 100
    /// seconds the price is 1, at 200 and later 0, and a start 5 seconds ahead of now does not
    /// raise it above 2.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(50, 2)]
    [InlineData(100, 1)]
    [InlineData(200, 0)]
    [InlineData(100000, 0)]
    [InlineData(-5, 2)]
    public void A_price_falls_with_time_and_never_becomes_a_gift(double passed, double expected)
    {
        var price = new ReferencePriceTime { Requirement = new("resources.timer", 100) };
        Balance("timer").Set(ExtensionsBase.CurrentTime - passed);
        Assert.Equal(expected, price.GetAmount(Payer));
    }

    [Theory]
    [InlineData("chests", true, true)]
    [InlineData("chests", false, false)]
    [InlineData("onbattlecomplete", true, false)]
    public void An_advertisement_pays_when_one_is_ready_and_the_last_is_long_past(string placement, bool isVideoReady, bool expected)
    {
        var (shown, results) = (new List<string>(), new List<bool>());
        GameComponent.isVideoAvailable = isVideoReady;
        // Confirms the video at once, so the callbacks have run by the time the results are
        // compared.
        GameComponent.OnVideoRewarded.Add((place, done) =>
        {
            shown.Add(place);
            done(true);
        });
        var price = new ReferencePriceAds
        {
            PlacementId = placement,
            Requirement = new("resources.timer", 60),
            ResourceId = "resources.gems",
            Amount = -1,
        };
        Assert.Equal(expected, price.Pay(Payer, results.Add));
        // Refused in each row: where the first call paid, the 60 seconds have not passed yet.
        Assert.False(price.Pay(Payer, results.Add));
        Test.Skip(TimeSpan.FromSeconds(60));
        Test.Frames(1);
        // Paid without a callback, so results stays at two entries.
        Assert.Equal(expected, price.Pay(Payer));
        Assert.Equal([expected, false], results);
        Assert.Equal(expected ? 2 : 0, shown.Count);
        // An amount of -1 gives instead of taking: one gem for each video shown.
        Assert.Equal(shown.Count, Balance("gems").Value);
    }

    [Fact]
    public void A_table_knows_the_kinds_by_their_words_and_games_add_their_own()
    {
        // Kinds ties the word in priceType to a maker, so the word must be added before CreateItem
        // meets it.
        ReferencePrices.Kinds.Add("price.time", () => new ReferencePriceTime());
        var table = new ReferencePrices();
        Assert.IsType<ReferencePriceTime>(table.CreateItem(new ReferencePriceTime().Serialize().With("priceType", "price.time")));
        var copy = Assert.IsType<ReferencePriceResource>(table.CreateItem(Costs(70).Serialize()));
        Assert.Equal(JsonHelper.ToJSON(Costs(70).Serialize()), JsonHelper.ToJSON(copy.Serialize()));
        Test.Expect("Try create price 'price.unknown'!");
        Assert.Null(table.CreateItem(Costs(70).Serialize().With("priceType", "price.unknown")));

        // 100 gold covers the first 60 but not the second. Payment stops there, before the price
        // of 1, and the first 60 stays charged.
        table.SetList([Costs(60), Costs(60), Costs(1)]);
        Assert.False(table.Pay(Payer));
        Assert.Equal(40, Gold);
    }

    [Fact]
    public void What_a_file_does_not_name_is_a_balance()
    {
        var upgrade = new ReferenceTimeComplete().From(new() { ["price"] = new Dictionary<string, object?> { ["amount"] = 5.0 } });
        Assert.Equal((ReferenceType.Resources, "resources.soft"), (upgrade.Price.ResourceType, upgrade.Price.ResourceId));
    }

    public static TheoryData<ReferencePrice> Kinds =>
    [
        new ReferencePriceResource(),
        new ReferencePriceGeometryProgression { Q = 1.1 },
        new ReferencePriceTable { Amounts = [10, 20] },
        new ReferencePriceTime { Requirement = new("resources.timer", 100) },
        new ReferencePriceAds { Requirement = new("resources.timer", 100) },
    ];

    /// <summary>
    /// The prices are built when the test runs rather than at discovery.
    /// </summary>
    [Theory, MemberData(nameof(Kinds), DisableDiscoveryEnumeration = true)]
    public void A_look_at_a_price_allocates_nothing(ReferencePrice price)
    {
        (price.ResourceId, price.Amount, price.DiscountId) = ("resources.gold", 50, "permanentBonuses.sale");
        // The first check is not measured, because work done once, such as filling a cache, would
        // be counted too.
        price.Check(Payer);
        Assert.Equal(0, Garbage.Of(() => price.Check(Payer)));
    }
}
