/*
 * Checks what a player advances through: ranks, tutorials, leaderboards with their quests, seasons
 * and visits to social networks. A test calls Start, looks its data up through ReferenceType,
 * changes it, and often calls Leave to see what the next game finds. Data fetched before Leave
 * belongs to the game that ended, so it is looked up again afterwards. Tests of ranks also call
 * BeginRanks after Start and again after Leave, because the rank system is an object in the scene.
 */
namespace Fairground.Runtime.Tests;

public sealed class ProgressTests : Shop
{
    /// <summary>
    /// Just two ranks are given, and the table is filled up to 100 from them.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("experience", "gems"),
        new ReferenceRanks { Rank(0, 100), Rank(1000, 7) },
        new ReferenceTutorials
        {
            ["tutorials.main"] = new() { Steps = { new() { Count = 3 }, new() { StepToSave = 0 }, new(), new() } },
        },
        new ReferenceTops { ["tops.earnings"] = new() { Entered = true, ScoreReferenceId = "resources.gems" } },
        new ReferenceMembers { ["members.usual"] = new() },
        new ReferenceRewardsPlaceContainer
        {
            ["rewards.place.tournament"] = new() { Rewards = { Place(1, 0, 50), Place(2, 0, 30), Place(4, 10, 5), Place(2, 0, 40) } },
        },
        new ReferenceQuests
        {
            ["quests.rise"] = new ReferenceQuestRating
            {
                Grades = { new() { Amount = 10, Reward = Gives(5, "gems") }, new() { Amount = 3, Reward = Gives(50, "gems") } },
            },
            ["quests.rank"] = new ReferenceQuestRank { Grades = { new() { Amount = 3 } } },
        },
        new ReferenceSeasons
        {
            ["seasons.summer"] = new() { IsDefault = true, GalleryId = 1 },
            ["seasons.winter"] = new() { GalleryId = 2, PurchaseId = "store.winter" },
        },
        new ReferencePurchases { ["store.winter"] = new() },
        new ReferenceSocialNetworks { ["social.page"] = new() { Reward = Gives(5, "gems") } },
    ];

    static ReferenceRank Rank(double cost, double gold) =>
        new() { Cost = cost, Rewards = { Gives(gold) } };

    /// <summary>
    /// A maxPlace of 0 means the one place, while place 4 with maxPlace 10 covers 4 to 10.
    /// </summary>
    static ReferenceRewardPlace Place(long place, long maxPlace, double amount) =>
        new() { Place = place, MaxPlace = maxPlace, Amount = amount };

    /// <summary>
    /// The flag is set before the rank system exists. The system then joins the scene, gets a frame
    /// to start in, and is handed ProfileLoaded directly, since the game is already running.
    /// </summary>
    RankSystem BeginRanks(bool instantReward = true)
    {
        ReferenceType.Ranks.GetRefs<ReferenceRanks>()!.InstantReward = instantReward;
        var ranks = new RankSystem();
        Test.Add(new SceneObject("ranks") { ranks });
        Test.Frames(1);
        ranks.Reaction(Message.ProfileLoaded);
        return ranks;
    }

    /// <summary>
    /// Costs grow by a tenth from rank to rank: 1000, 1100, 1210, 1331. A StartError of 100 lowers
    /// the four costs by 100, so level 2 begins at 900 instead of 1000.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1000, "1000 1100 1210 1331")]
    [InlineData(100, 1, 900, "900 1000 1110 1231")]
    public void Two_ranks_show_how_it_goes_on(int startError, long level, double experience, string costs)
    {
        Start();
        ReferenceType.Ranks.GetRefs<ReferenceRanks>()!.StartError = startError;
        var ranks = BeginRanks();
        Assert.Equal(100, ReferenceType.Ranks.GetRefs<ReferenceRanks>()!.Records.Count);
        // A whole number asks for a rank by its place, counted from 0, and a double for the rank
        // that this much experience reaches. Place 1 costs 1000 and has level 2.
        Assert.Equal(costs, string.Join(' ', Enumerable.Range(1, 4).Select(place => ranks.GetRank(place)!.Cost)));
        Assert.Equal((level, level + 1), (ranks.GetRank(experience - 1)!.Level, ranks.GetRank(experience)!.Level));
        // Experience beyond the table stays at the last rank.
        Assert.Equal((100, "100"), (ranks.GetRank(1e9)!.Level, ranks.GetRank(1e9)!.Name));
    }

    [Fact]
    public void Each_rank_on_the_way_pays_once_even_when_it_pays_in_experience()
    {
        Start();
        var ranks = BeginRanks();
        // Place 3 is level 4, reached at 1210.
        ranks.GetRank(3)!.Rewards.Add(Gives(200, "experience"));
        Balance("experience").Increment(500);
        // The 100 gold are the starting balance: the first rank does not pay its own reward. 500
        // of the 1000 for level 2 is halfway.
        Assert.Equal((100, 1, 0.5f), (Gold, ranks.Current!.Level, ranks.Current.Expa!.Percent));
        // 1210 reaches level 4, whose 200 experience make 1410 and so pass 1331, the cost of level
        // 5. Levels 2 to 5 pay 7 gold each.
        Balance("experience").Increment(710);
        Assert.Equal((5, 100 + 4 * 7), (ranks.Current.Level, Gold));
        Leave(0);
        // The new rank system meets experience that has been paid for already and must not pay
        // again.
        ranks = BeginRanks();
        Assert.Equal((5, 128), (ranks.Current!.Level, Gold));
    }

    [Fact]
    public void Rewards_that_wait_for_their_window_are_sent_once()
    {
        Start();
        BeginRanks(instantReward: false);
        var sent = new List<long>();
        StaticType.UI.AddSubscriber(new Hearing(Message.AnimateResources, parameters => sent.Add(parameters.Get<ReferenceRank>()!.Level)));
        // 1100 passes levels 2 and 3, and 1210 level 4. They wait for the first LevelUpReward, and
        // the second one finds none left.
        Balance("experience").Set(1100);
        Balance("experience").Set(1210);
        StaticType.UI.Reaction(Message.LevelUpReward);
        StaticType.UI.Reaction(Message.LevelUpReward);
        Assert.Equal([2, 3, 4], sent);
        // Sending the rewards to the window does not put them into the balance.
        Assert.Equal(100, Gold);
    }

    [Fact]
    public void Rewards_that_wait_when_the_game_ends_are_paid_by_the_next_one()
    {
        Start();
        BeginRanks(instantReward: false);
        Balance("experience").Set(1100);
        // Two ranks wait, so the next game pays 2 * 7 gold. The second round checks that a later
        // start does not pay them again.
        for (var starts = 0; starts < 2; starts++)
        {
            Leave(0);
            BeginRanks(instantReward: false);
            Assert.Equal(114, Gold);
        }
    }

    [Fact]
    public void The_steps_of_a_tutorial_are_counted_whatever_a_file_says()
    {
        var steps = new ReferenceTutorialSteps { new(), new() };
        var data = steps.Serialize();
        // Gives both steps the same order, so the levels 0 and 1 below can come just from their
        // positions.
        foreach (var step in (List<object?>)data["items"]!)
            ((Dictionary<string, object?>)step!)["order"] = 7L;
        steps.Deserealize(data);
        Assert.Equal([0, 1], steps.Records.Select(static step => step.Level));
    }

    [Fact]
    public void A_tutorial_goes_on_where_it_makes_sense_and_an_update_ends_it_for_good()
    {
        Start();
        // Looked up at each call, because the data of one game is of no use after Leave.
        DataTutorial Tutorial() => ReferenceType.Tutorials.GetDatas<DataTutorials>()!.CurrentTutorial!;
        // Three counts fill the first step and the fourth fills the second, so Step is 2.
        for (var i = 0; i < 4; i++)
            Tutorial().IncrementAmount();
        Assert.Equal((2, 0), (Tutorial().Step, Tutorial().StepToSave));
        Tutorial().IncrementStep();
        Leave(0);
        Assert.Equal((3, 0, false), (Tutorial().Step, Tutorial().Amount, Tutorial().IsCompleted));
        Tutorial().DecrementStep();
        Assert.Equal(2, Tutorial().Step);

        // Nothing is left to do behind the end.
        for (var i = 0; i < 5; i++)
            Tutorial().IncrementStep();
        // Two of the five calls lead from 2 to 4, the number of steps, and the other three change
        // nothing.
        Assert.Equal((4, true), (Tutorial().Step, Tutorial().IsCompleted));
        Tutorial().DecrementStep();

        // From here on the files are those of another version.
        Platform.Version = "0.0.1";
        // The second start meets the same version as the first, so the completion must have been
        // kept.
        for (var i = 0; i < 2; i++)
        {
            Leave(0);
            Assert.True(Tutorial().IsCompleted);
        }
    }

    [Fact]
    public void A_leaderboard_rewards_places_and_moves_its_quest()
    {
        Start();
        var top = ReferenceType.Tops.GetData<DataTop>("tops.earnings")!;
        // Place 2 has two rewards, and the later one, 40, counts. Place 3 lies in a gap and 11
        // behind the last range.
        Assert.Equal(
            [50, 40, null, 5, 5, null], new[] { 1, 2, 3, 4, 10, 11 }.Select(place => top.Reference!.Rewards!.GetByPlace(place)?.Amount));

        var quest = ReferenceType.Quests.GetData<DataQuest>("quests.rise")!;
        // The place sent counts from 0, so the quest sees place + 1, and a grade is met at its
        // amount or below. 11 gives 12 and misses 10, 9 gives 10 and raises the level, and 2 gives
        // 3 and passes the last grade. The state turns to Completed when the same place is sent
        // once more.
        foreach (var (place, level, state) in new[]
        {
            (11L, 0L, QuestState.Started), (9, 1, QuestState.Started), (2, 2, QuestState.Started), (2, 2, QuestState.Completed),
        })
        {
            // With two dollar signs single braces belong to the JSON, and just the doubled ones
            // take the value.
            top.Members.Load(JsonHelper.FromJSON($$"""
                {"items": [{
                    "id": "0", "refId": "members.usual", "type": 11, "nick": "Ann", "score": 1.0,
                    "isMe": true, "place": {{place}}, "isDead": false
                }]}
                """));
            top.Send();
            Assert.Equal((place + 1.0, level, state), (quest.Amount, quest.Level, quest.State));
        }
        // He passes the grades in silence, and is paid for all of them.
        Assert.Equal((true, false, 55), (quest.Collect(Payer), quest.Collect(Payer), Balance("gems").Value));
    }

    [Fact]
    public void One_season_is_played_and_what_is_sold_must_be_bought()
    {
        Start();
        var seasons = ReferenceType.Seasons.GetDatas<DataSeasons>()!;
        var winter = seasons.GetById(2)!;
        // Summer is played because it is the default, while winter names a purchase and stays
        // closed until that is final.
        Assert.Equal((1, false), (seasons.Current!.Reference!.GalleryId, winter.Available(Payer)));
        winter.DataPurchase!.Final(Payer, null);
        Assert.True(winter.Available(Payer));
        seasons.Current = winter;
        Leave(0);
        seasons = ReferenceType.Seasons.GetDatas<DataSeasons>()!;
        // With winter left out, summer is the one season to choose, so the random pick is known.
        Assert.Equal((2, 1), (seasons.Current!.Reference!.GalleryId, seasons.GetRandom([seasons.Current])!.Reference!.GalleryId));
    }

    [Fact]
    public void A_visit_to_a_social_network_pays_once()
    {
        Start();
        var page = ReferenceType.SocialNetworks.GetData<DataSocialNetwork>("social.page")!;
        // The operands run from left to right, so the balance is read after both visits.
        Assert.Equal((true, false, 5), (page.Pay(Payer, null), page.Pay(Payer, null), Balance("gems").Value));
    }

    /// <summary>
    /// Passes on the parameters of the awaited message and ignores other messages.
    /// </summary>
    sealed class Hearing(Message awaited, Action<object?[]> hear) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message == awaited)
                hear(parameters);
        }
    }
}
