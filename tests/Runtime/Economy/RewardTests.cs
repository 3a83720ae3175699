/*
 * Checks what rewards put into the balances: plain, listed, random and weighted ones, hours of
 * earnings, cards and match results. The constructor starts the game, and as xUnit makes a new
 * instance for each case, each begins with 100 gold and fresh tables. The tests then pay through
 * Payer and compare Gold, Balance or the returned rewards with sums that can be worked out by
 * hand.
 */
namespace Fairground.Runtime.Tests;

public sealed class RewardTests : Shop
{
    public RewardTests() => Start();

    /// <summary>
    /// The card's reward has equal minimum and maximum, so its draw can only give 3 gems. The match
    /// reward is a formula over counted stats, and "kills" has an icon because a test looks for it
    /// on the shown stat.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("gems", "experience"),
        new ReferenceUnits { ["units.ship001"] = new() },
        new ReferenceRewardsStats
        {
            ["rewards.result"] = new()
            {
                ResourceId = "resources.gold",
                Category = Category,
                AdditiveParameters = { new("kills", 10), new("wins", 50), new("deaths", -1) },
                MultiplyParameters = { new("wins", 0.5) },
            },
        },
        new ReferenceStats { ["kills"] = new() { Icon = "skull" }, ["wins"] = new() },
        new ReferenceRewardCards
        {
            Type = ReferenceType.Cards,
            ["cards.luck"] = new()
            {
                Rewards =
                {
                    new ReferenceRewardRandom { ResourceId = "resources.gems", MinAmount = 3, MaxAmount = 3, Category = Category },
                },
            },
        },
    ];

    /// <summary>
    /// The count of 5 must have no effect: adding 10 to 100 gives 110 and not 150, and a factor of
    /// 2 gives 200. A factor below one takes gold away.
    /// </summary>
    [Theory]
    [InlineData(RRUType.Addition, 10, 110)]
    [InlineData(RRUType.Multiplication, 2, 200)]
    [InlineData(RRUType.Multiplication, 1, 100)]
    [InlineData(RRUType.Multiplication, 0.5, 50)]
    public void A_reward_adds_or_multiplies_whatever_the_count(RRUType type, double amount, double expected)
    {
        var reward = Gives(amount);
        reward.RewardType = type;
        // Paying through the clone also proves that the type and the amount are copied.
        var copy = (ReferenceRewardUniversal)reward.Clone();
        Assert.True(copy.Pay(Payer, count: 5));
        Assert.Equal(expected, Gold);
    }

    [Fact]
    public void A_list_gives_everything_and_what_nobody_has_is_said()
    {
        var rewards = new ReferenceRewardsUniversal { Gives(5), Gives(1, "wood"), Gives(7, "gems") };
        // No table has "wood", so that one reward is reported and skipped. The list still answers
        // true and pays the others: 100 + 5 gold, and 7 gems.
        Test.Expect("Can't find resource: 'resources.wood'");
        Test.Expect("Resource Resources:resources.wood is null!!!");
        Assert.True(rewards.Pay(Payer));
        Assert.Equal((105, 7), (Gold, Balance("gems").Value));
        // Reading back keeps the order and also the reward that could not be paid.
        var read = new ReferenceRewardsUniversal();
        read.Deserealize(rewards.Serialize());
        Assert.Equal([5, 1, 7], read.Select(reward => reward.Amount));
    }

    [Fact]
    public void Hours_of_earnings_and_plain_balances()
    {
        // The units earn 3 a second, so 100 seconds give 300 gold. The plain reward below adds its
        // 1 once, despite a count of 9: 100 + 300 + 1 = 401.
        new ReferenceRewardEarning
        {
            ResourceId = "resources.gold",
            ReferenceType = ReferenceType.Units,
            Seconds = 100,
            Category = Category,
        }.Pay(Payer);
        new ReferenceRewardResource { ResourceId = "resources.gold", Amount = 1, Category = Category }.Pay(Payer, count: 9);
        Assert.Equal(401, Gold);
    }

    [Fact]
    public void A_random_reward_has_to_pass_two_draws()
    {
        // The first reward is expected in about a quarter of the runs, 0.5 × 0.5, which is 250 of
        // 1000. A probability of 0 never pays, and the gold, with no probability given, pays in
        // each run.
        var rewards = new ReferenceRewardsRandom
        {
            new ReferenceRewardRandom
            {
                ResourceId = "resources.gems", Probability = 0.5f, MinAmount = 1, MaxAmount = 1, Category = Category,
            },
            new ReferenceRewardRandom
            {
                ResourceId = "resources.experience", Probability = 0, MinAmount = 1, MaxAmount = 1, Category = Category,
            },
            new ReferenceRewardRandom { ResourceId = "resources.gold", MinAmount = 5, MaxAmount = 15, Category = Category },
        };
        Assert.Equal("5-15", rewards.Last().GetAmountString(Payer));
        var paid = 0;
        for (var i = 0; i < 1000; i++)
            paid += rewards.Pay(Payer).Count;
        var gems = Balance("gems").Value;
        Assert.InRange(gems, 200, 300);
        // Draws from 5 to 15 average 10, so a thousand of them come near 10000 on top of the first
        // 100.
        Assert.InRange(Gold, 100 + 9500, 100 + 10500);
        // Pay returns just the rewards that were given: one of gold for each run, and one for each
        // single gem.
        Assert.Equal(1000 + gems, paid);
        Assert.Equal(0, Balance("experience").Value);
    }

    [Fact]
    public void A_price_that_names_a_card_gives_what_is_in_it()
    {
        // The price names a card, yet what comes back and is paid is the reward inside the card.
        var price = new ReferencePriceResource(ReferenceType.Cards, "cards.luck", 1);
        Assert.Equal("resources.gems", Assert.Single(price.PayResult(Payer)).ResourceId);
        Assert.Equal(3, Balance("gems").Value);
    }

    /// <summary>
    /// Shares follow weight over total: 1 1 2 makes 4, so 1000 draws split near 250, 250 and 500.
    /// With nothing but zeros the first is drawn each time. The last case has a total of about
    /// 10^18, far beyond an int.
    /// </summary>
    [Theory]
    [InlineData("1 1 2", "250 250 500")]
    [InlineData("0 0 5", "0 0 1000")]
    [InlineData("0 0 0", "1000 0 0")]
    [InlineData("900000000000000001 1 100000000000000000", "900 0 100")]
    public void Weights_decide_among_several(string weights, string expected)
    {
        var rewards = new ReferenceRewardsWeight();
        foreach (var weight in weights.Split(' '))
            rewards.Add(new ReferenceRewardWeight { Weight = long.Parse(weight) });
        // The rewards get no id here, and the drawn ones are told apart by their place in the
        // list: "0", "1", "2".
        var drawn = Enumerable.Range(0, 1000).Select(_ => rewards.GetOne()!.Id).CountBy(id => id).ToDictionary();
        // An index that was never drawn is missing from the dictionary and reads as 0. Counts may
        // differ from the expected ones by 60.
        foreach (var (index, count) in expected.Split(' ').Index())
            Assert.Equal(int.Parse(count), drawn.GetValueOrDefault($"{index}"), 60.0);
        Assert.Null(new ReferenceRewardsWeight().GetOne());
    }

    [Fact]
    public void A_match_pays_for_what_was_counted()
    {
        var stats = new Stats();
        Test.Add(new SceneObject("match") { stats, new StatValueChanger { Stat = new(ReferenceType.Stats, "kills") } });
        // The changer shares an object with the stats and raises the stat that it names, "kills",
        // to 3.
        stats.Object.Get<StatValueChanger>()!.Increment(3);
        stats.SetStat("wins", 1);
        var shown = Assert.IsType<ReferenceRewardUniversal>(stats.GetStats()[0]);
        Assert.Equal(("skull", 3), (shown.Icon, shown.Amount));

        var reward = (ReferenceRewardStats)stats.GetRewards([new(ReferenceType.Rewards, "rewards.result")])[0];
        // With 3 kills and 1 win the sum is 3 × 10 + 1 × 50 = 80, and the win's 0.5 raises it by
        // half to 120. Asking for the rewards clears the counted stats, while the reward keeps its
        // own figures.
        Assert.Equal((120, 0), (reward.GetAmount(Payer), stats.GetStat("kills")));
        reward.Get(Payer, null);
        // Get pays once and a successful completion with a count of 2 pays twice more. The failed
        // one adds nothing, which makes three times 120.
        reward.OnPayComplete(Payer, true, 2);
        reward.OnPayComplete(Payer, false, 2);
        Assert.Equal(100 + 3 * 120, Gold);
        Test.Expect("Stats is null!!!");
        // A clone does not carry the stats over, so it reports that and is worth 0.
        Assert.Equal(0, ((ReferenceRewardStats)reward.Clone()).GetAmount(Payer));
    }
}
