/*
 * Checks how quests count, complete, pay and come through a restart. A test moves what a quest
 * follows, such as a balance or the count of wins, and then reads its amount, level and state. A
 * quest goes from Started to Completed when the amount reaches the grade; Collect then pays and
 * raises the level, and the last grade leaves the quest Collected. Quest looks the data up anew,
 * which is needed after Leave.
 */
namespace Fairground.Runtime.Tests;

public sealed class QuestTests : Shop
{
    /// <summary>
    /// The amounts of the grades are totals, not steps: six wins are enough for the grades 2, 5 and
    /// 6 together.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("gems", "ads", "total", "timer"),
        new ReferenceLongs { ["longs.wins"] = new() },
        new ReferenceQuests
        {
            ["quests.wins"] = new ReferenceQuestLong { LongId = "longs.wins", Grades = { Grade(2, 10), Grade(5, 20), Grade(6, 30) } },
            ["quests.ads"] = new ReferenceQuestAds
            {
                Name = "watch {0}",
                Requirement = new("resources.timer", 3600),
                Grades = { Grade(3, 5) },
            },
            ["quests.silent"] = new ReferenceQuestLong
            {
                LongId = "longs.wins",
                NextGradeOnComplete = true,
                Grades = { Grade(1, 1000), Grade(2, 1000) },
            },
            ["quests.total"] = new ReferenceQuestResource
            {
                Resource = new ReferenceGetterResource("resources.total"),
                Grades = { new() { Amount = 50, Rewards = { Gives(7, "gems"), Gives(1, "gems") } } },
            },
        },
    ];

    static ReferenceQuestGrade Grade(double amount, double gems) => new() { Amount = amount, Reward = Gives(gems, "gems") };

    static DataQuest Quest(string name) => ReferenceType.Quests.GetData<DataQuest>($"quests.{name}")!;

    static DataQuests All => ReferenceType.Quests.GetDatas<DataQuests>()!;

    static void Win(long count) => ReferenceType.Longs.GetData<DataLong>("longs.wins")!.Increment(count);

    static double Earned => Balance("gems").Value;

    [Fact]
    public void Grades_are_collected_one_by_one_and_each_once()
    {
        Start();
        var quest = Quest("wins");
        Assert.Equal((false, false), (quest.Collect(Payer), All.HasCompleted));
        Win(5);
        Leave(0);
        quest = Quest("wins");
        Assert.Equal((QuestState.Completed, 5, true), (quest.State, quest.Amount, All.HasCompleted));
        // Five wins meet the grades 2 and 5, so the quest is still Completed after the first
        // reward.
        quest.Collect(Payer);
        Assert.Equal((QuestState.Completed, 1, 10), (quest.State, quest.Level, Earned));
        quest.Collect(Payer);
        // The call before paid 20. This one finds the goal of 6 not reached and gives nothing.
        quest.Collect(Payer);
        Assert.Equal((QuestState.Started, 2, 30), (quest.State, quest.Level, Earned));
        Win(9);
        quest.Collect(Payer);
        quest.Collect(Payer);
        // 5 + 9 wins make 14, but the amount stops at 6, the last grade, and the second call adds
        // nothing to 10 + 20 + 30.
        Assert.Equal((QuestState.Collected, 60, 6), (quest.State, Earned, quest.Amount));
    }

    [Fact]
    public void A_quest_that_goes_on_by_itself_tells_each_step()
    {
        Start();
        var quest = Quest("silent");
        var heard = new List<string>();
        // The handler reads the level in the middle of the change: Started is told before the
        // level rises, hence "Started 0" and then "Completed 1".
        quest.OnStateChange.Add(changed => heard.Add($"{changed.State} {changed.Level}"));
        Win(1);
        Win(1);
        Assert.Equal(["Completed 0", "Started 0", "Completed 1", "Started 1"], heard);
        // A quest that goes on by itself passes its grades without Collect, so their 1000 gems are
        // not paid.
        Assert.Equal((2, 2, 0), (quest.Completed, quest.Level, Earned));
    }

    [Fact]
    public void A_copy_from_the_server_counts_nothing_twice()
    {
        Start();
        Balance("ads").Increment(1);
        var profile = BehaviourBase.Profile!;
        // The profile is read over the running game. If the quest listened twice afterwards, the
        // next increment would make 3 instead of 2.
        profile.Deserealize(profile.Serialize());
        Balance("ads").Increment(1);
        Assert.Equal((2, "watch 3"), (Quest("ads").Amount, Quest("ads").Reference!.Name));
    }

    [Fact]
    public void A_quest_with_a_timer_begins_anew_when_that_has_run_out()
    {
        Start();
        Balance("ads").Increment(2);
        Leave(1800);
        Assert.Equal(2, Quest("ads").Amount);
        // 1800 seconds lay within the 3600 of the timer, but 5400 in all do not.
        Leave(3600);
        Assert.Equal((0, QuestState.Started), (Quest("ads").Amount, Quest("ads").State));
        Win(1);
        // The quest of wins has no timer, so the long absence does not reset it.
        Leave(1e6);
        Assert.Equal(1, Quest("wins").Amount);
    }

    [Fact]
    public void A_balance_can_be_a_goal_with_several_rewards()
    {
        Start();
        Balance("total").Increment(49);
        Assert.Equal(QuestState.Started, Quest("total").State);
        Balance("total").Increment(1);
        // The goal is met at exactly 50, and one call pays both rewards, 7 + 1.
        Assert.True(Quest("total").Collect(Payer));
        Assert.Equal((QuestState.Collected, 8), (Quest("total").State, Earned));
    }

    [Fact]
    public void A_table_knows_the_kinds_by_their_words()
    {
        Start();
        var quests = new ReferenceQuests { ["quests.a"] = new ReferenceQuestUnit { UnitId = "units.ship001", Grades = { Grade(2, 3) } } };
        // The kind written by Serialize picks the class that CreateItem makes, so the copy comes
        // back with its own type and UnitId.
        var copy = Assert.IsType<ReferenceQuestUnit>(quests.CreateItem(quests["quests.a"]!.Serialize()));
        Assert.Equal(("units.ship001", 2, 3), (copy.UnitId, copy.Grades.GetGrade(0)!.Amount, copy.Grades.GetGrade(0)!.Reward.Amount));
        Assert.Equal("quests.unit007", quests.NewItem()["id"]);
        // An unknown word gives null instead of an exception.
        Assert.Null(quests.CreateItem(new() { ["id"] = "quests.x", ["questType"] = "quest.x" }));
    }
}
