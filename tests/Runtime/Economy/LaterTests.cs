/*
 * Checks quests, chains, totals, boards and ranks whose beginning and end lie in different runs of
 * the game. A test starts, changes balances, and then calls Leave to let seconds pass and come
 * back, with or without a kill. Data looked up before Leave belongs to the run that ended, so it
 * is looked up again afterwards. Gold begins at 100, and many of the expected sums include it.
 */
namespace Fairground.Runtime.Tests;

/// <summary>What was begun on one day and ends on another, after a restart, an update or a purchase.</summary>
public sealed class LaterTests : Shop
{
    /// <summary>
    /// Chain reads this whenever the tables are built, so changing it before Leave plays an update
    /// that altered the design.
    /// </summary>
    int rewardsOfChain = 7;

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            ["resources.gold"] = new() { DefaultValue = 100 },
            ["resources.total"] = new() { IncrementSources = { new ReferenceGetterResource("resources.gold") } },
            ["resources.gems"] = new(),
            ["resources.ads"] = new(),
            ["resources.timer"] = new(),
            ["resources.day"] = new(),
            ["resources.experience"] = new(),
            ["resources.registrationDate"] = new(),
        },
        new ReferenceLongs { ["longs.day"] = new() },
        new ReferenceRanks { new() { Cost = 0 }, new() { Cost = 100, Rewards = { Gives(11, "gems") } } },
        new ReferenceTops { ["tops.earnings"] = new() },
        new ReferenceQuests
        {
            ["quests.ads"] = new ReferenceQuestAds
            {
                Requirement = new("resources.timer", 86400),
                Grades = { new() { Amount = 3, Reward = Gives(5, "gems") } },
            },
            ["quests.rank"] = new ReferenceQuestRank { Grades = { new() { Amount = 2 } } },
            ["quests.gold"] = new ReferenceQuestResource
            {
                Resource = new ReferenceGetterResource("resources.gold"),
                Grades = { new() { Amount = 150, Rewards = { Gives(7, "gems") } } },
            },
        },
        new ReferenceRewardsCounter { ["rewards.daily"] = Chain() },
    ];

    ReferenceRewardCounter Chain()
    {
        var chain = new ReferenceRewardCounter { DataCounterId = "longs.day", Requirement = new("resources.day", 86400) };
        // Day n gives n, so the amount of a reward tells its place.
        for (var day = 1; day <= rewardsOfChain; day++)
            chain.Rewards.Add(Gives(day));
        return chain;
    }

    static DataQuest Quest(string name) => ReferenceType.Quests.GetData<DataQuest>($"quests.{name}")!;

    static double Gems => Balance("gems").Value;

    void BeginRanks(bool instantReward = true)
    {
        // The flag has to be set before ProfileLoaded, the message on which the rank system looks
        // at what is owed.
        ReferenceType.Ranks.GetRefs<ReferenceRanks>()!.InstantReward = instantReward;
        var ranks = new RankSystem();
        Test.Add(new SceneObject("ranks") { ranks });
        Test.Frames(1);
        ranks.Reaction(Message.ProfileLoaded);
    }

    [Fact]
    public void A_daily_quest_is_collected_tomorrow_and_then_begins_anew()
    {
        Start();
        Balance("ads").Increment(3);
        Leave(100_000);
        // The values are taken from left to right: the state is read before Collect, the gems
        // after it. More than a day has passed, 100,000 seconds against 86,400, yet the finished
        // quest is kept until it is collected.
        Assert.Equal((QuestState.Completed, true, 5), (Quest("ads").State, Quest("ads").Collect(Payer), Gems));
        // The round that was collected is closed, so this film counts as the first of the next.
        Balance("ads").Increment(1);
        Assert.Equal((QuestState.Started, 1), (Quest("ads").State, Quest("ads").Amount));
        // The game stays open overnight.
        Test.Skip(TimeSpan.FromDays(2));
        Test.Frames(1);
        // Without a restart nobody has read the quests again, so they are renewed by hand. The one
        // film of the old round is dropped.
        ReferenceType.Quests.GetDatas<DataQuests>()!.Renew();
        Assert.Equal(0, Quest("ads").Amount);
        Balance("ads").Increment(3);
        Assert.Equal(QuestState.Completed, Quest("ads").State);
    }

    [Fact]
    public void What_is_reached_is_earned_even_if_it_is_spent()
    {
        Start();
        // Gold touches 160, above the 150 asked for, and falls back to 100. The quest keeps the
        // highest point, not the balance.
        Balance("gold").Increment(60);
        Balance("gold").Increment(-60);
        Assert.Equal((true, 7), (Quest("gold").Collect(Payer), Gems));
    }

    [Fact]
    public void A_repeating_chain_that_an_update_has_shortened_begins_again()
    {
        Start();
        // Counter 6 was the last of seven rewards, but it lies beyond the end of five. The chain
        // then begins at its first reward instead of giving nothing.
        ReferenceType.Longs.GetData<DataLong>("longs.day")!.Set(6);
        rewardsOfChain = 5;
        Leave(100_000);
        var chain = ReferenceType.RewardsCounter.GetData<DataRewardCounter>("rewards.daily")!;
        Assert.Equal((1, 2), (chain.Get()!.Amount, chain.Get()!.Amount));
    }

    [Fact]
    public void Totals_count_each_gain_once_and_boards_what_came_since_their_round_began()
    {
        Start();
        var top = ReferenceType.Tops.GetData<DataTop>("tops.earnings")!;
        Balance("gold").Increment(500);
        Balance("gold").Increment(-550);
        Balance("gold").Send();
        // The total holds only the gain of 500, neither the opening 100 nor the loss. The board
        // counts the opening gold too and has 600.
        Assert.Equal((500, 600), (Balance("total").Value, top.Score));
        top.BeginRound(1);
        Leave(0);
        // Sending again after the restart mustn't add the old 600 to the new round. The 20 that
        // follow are all it has, while the gold's own score goes on to 620.
        Balance("gold").Send();
        Balance("gold").Increment(20);
        top = ReferenceType.Tops.GetData<DataTop>("tops.earnings")!;
        Assert.Equal((520, 20, 620, 70), (Balance("total").Value, top.Score, Balance("gold").Score, Gold));
    }

    [Fact]
    public void Ranks_pay_once_however_often_experience_is_spent_and_also_after_a_crash()
    {
        Start();
        BeginRanks(instantReward: false);
        Balance("experience").Increment(100);
        // Without instant rewards the rank is reached but not paid, which leaves something owed
        // when the game is killed.
        Assert.Equal((QuestState.Completed, 0), (Quest("rank").State, Gems));
        // A kill leaves no time for saving, so the experience has to be stored before it.
        Test.Seconds(12);
        Leave(0, kill: true);
        BeginRanks();
        Assert.Equal(11, Gems);
        // Each turn spends the experience and crosses the threshold of 100 again. The rank stays
        // paid, so the gems remain at 11.
        for (var i = 0; i < 3; i++)
        {
            Costs(100, "experience").Pay(Payer);
            Balance("experience").Increment(100);
        }
        Leave(0);
        BeginRanks();
        Assert.Equal(11, Gems);
    }

    [Fact]
    public void A_price_asks_for_what_it_takes_and_an_authored_reward_stands()
    {
        Start();
        var price = new ReferencePriceTableUniversal
        {
            ResourceId = "resources.gold",
            Prices = [Costs(10), Costs(60), Costs(300)],
            Category = Category,
        };
        // Price 2 asks for 300 with only 100 there, so it fails and takes nothing. Price 1 then
        // takes 60, and the gold, read last, is 40.
        Assert.Equal((false, true, 40), (price.Pay(Payer, null, 2), price.Pay(Payer, null, 1), Gold));
        // The first level brings its own reward and keeps it. The second has none and is given
        // one, 101 of resources.money.
        var levels = new ReferenceLevels { new() { Reward = { Amount = 500, ResourceId = "resources.gems" } }, new() };
        Assert.Equal(
            ["500 resources.gems", "101 resources.money"],
            levels.Records.Select(level => $"{level.Reward.Amount} {level.Reward.ResourceId}"));
    }
}
