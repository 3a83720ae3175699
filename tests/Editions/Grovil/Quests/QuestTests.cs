/*
 * Checks the three places for quests: when they are filled, when a quest is completed and
 * collected, and how its place is filled again. New quests come in through QuestsCheck, which the
 * tests call themselves after learning steps or waiting. Progress is made by raising the resource
 * that a quest watches, not the quest itself.
 */
namespace Fairground.Grovil.Tests;

public sealed class QuestTests : Garden
{
    static DataQuestsGrovil Quests => Root.Quests;

    void Learn(int steps)
    {
        for (var i = 0; i < steps; i++)
            Root.Tutorial.IncrementStep();
        Root.QuestsCheck(Payer);
    }

    /// <summary>
    /// Gives plain values instead of the quest, so that two readings can be compared after Leave;
    /// an empty place gives the default tuple. The second reward is the experience.
    /// </summary>
    static (string?, double?, double?, QuestState?, double?) At(int place) => Quests.At(place) is { } quest
        ? (quest.ReferenceId, quest.Amount, quest.TargetAmount, quest.State, quest.CurrentGrade?.Rewards.Records[1].Amount)
        : default;

    [Fact]
    public void Three_quests_come_when_the_player_has_learnt_enough()
    {
        Learn(12);
        Assert.Equal(["", "", ""], Quests.ActiveItems);
        Learn(1);
        Assert.Equal(3, Quests.ActiveItems.Where(id => id.Length > 0).Distinct().Count());
        // ToList reads the values now. A lazy query would be read again after Leave and be
        // compared with itself.
        var before = Enumerable.Range(0, 3).Select(At).ToList();
        Assert.All(before, quest => Assert.Equal((QuestState.Started, 200), (quest.Item4, quest.Item5)));
        Leave(0);
        Assert.Equal(before, Enumerable.Range(0, 3).Select(At));
    }

    [Fact]
    public void Only_the_place_of_a_collected_quest_waits_for_another()
    {
        Learn(13);
        var quest = Quests.At(1)!;
        var watched = ((ReferenceQuestResource)quest.Reference!).Resource.GetData<DataResource>()!;
        watched.Increment(quest.Amount - 1);
        Assert.Equal(QuestState.Started, quest.State);
        watched.Increment(1);
        Assert.Equal(QuestState.Completed, quest.State);
        // It is earned, whatever has become of what it watches.
        Leave(1e6);
        quest = Quests.At(1)!;
        Assert.True(quest.Collect(Payer));
        Assert.False(quest.Collect(Payer));
        Assert.Equal(200, CommonRecords.Experience.Data!.Value);
        Assert.InRange(Root.Gems.Value, 12, 16 + 5);

        var others = (At(0), At(2));
        // After 119 seconds the collected quest still holds its place; at 121 seconds another has
        // come. The others must not change meanwhile.
        Wait(119);
        Root.QuestsCheck(Payer);
        Assert.Same(quest, Quests.At(1));
        Wait(2);
        Root.QuestsCheck(Payer);
        Assert.Equal(others, (At(0), At(2)));
        Assert.Equal(QuestState.Started, Quests.At(1)!.State);
        Assert.NotEqual(quest.ReferenceId, Quests.At(1)!.ReferenceId);
    }

    [Fact]
    public void A_quest_for_gold_asks_for_a_part_of_all_that_was_earned()
    {
        Root.AddGold(1000);
        var quest = Quests.GetItem<DataQuestGrovil>(QuestTable.Gold)!;
        for (var i = 0; i < 100; i++)
        {
            Quests.ActivateQuest(quest, 0, Payer);
            Assert.InRange(quest.Amount, 332, 1270);
            Assert.Equal((1000 + quest.Amount, QuestState.Started), (quest.TargetAmount, quest.State));
        }
        // The target lies on top of the 1000 already earned. Spending 500 afterwards doesn't undo
        // it, since the quest watches what was earned and not what is left.
        Root.AddGold(quest.Amount);
        Root.Gold.Increment(-500);
        Assert.Equal(QuestState.Completed, quest.State);
    }
}
