/*
 * Checks the daily tasks from being drawn to being paid, on the data of a started game. The
 * dispatcher deals out a new day and counts progress, the Tasks record holds the six quests in
 * their slots, and Payer takes part in collecting and exchanging. Most progress is reported by
 * Increment instead of being played. The later tests also follow the alert that tells of a
 * finished task and the reading back of stored tasks.
 */
namespace Fairground.Noxhall.Tests;

public sealed class TaskTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public TaskTests()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
    }

    static DataQuestsNoxhall Tasks => Records.Tasks.Data!;

    static ITaskDispatcher Dispatcher => BehaviourBase.TaskDispatcher!;

    static IPayer Payer => BehaviourBase.Payer!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_day_has_two_tasks_of_each_difficulty_that_can_all_be_done()
    {
        // Tasks are drawn by chance, so twenty days are looked at. Sprint and Doors must not turn
        // up for a newcomer; DeedTests gives its characters level 5 to do them.
        for (var day = 0; day < 20; day++)
        {
            Dispatcher.ResetDay();
            Assert.Equal([0, 0, 1, 1, 2, 2], Tasks.Quests.Select(task => task.Difficulty));
            Assert.Equal(6, Tasks.Quests.Select(task => task.ReferenceId).Distinct().Count());
            Assert.DoesNotContain(Tasks.Quests, task => task.ReferenceId is TaskTable.Sprint or TaskTable.Doors or TaskTable.AsWren);
        }
    }

    [Fact]
    public void A_task_counts_from_where_the_day_began_and_pays_its_reward_once()
    {
        var task = Tasks.Quests[0];
        var coins = CommonRecords.SoftCurrency.Data!.Value;
        Assert.False(task.Collect(Payer));
        // TargetDelta is the whole way from the start of the day to the goal, so one step
        // completes the task.
        Dispatcher.Increment(task.ReferenceId, task.TargetDelta);
        Assert.Equal(QuestState.Completed, task.State);
        Assert.True(task.Collect(Payer));
        Assert.False(task.Collect(Payer));
        // Three attempts to collect, before completion, after it and once more, bring 40 coins
        // just once.
        Assert.Equal(coins + 40, CommonRecords.SoftCurrency.Data.Value);

        Dispatcher.ResetDay();
        // The same task is begun again at difficulty 2. Its progress starts at 0, although what
        // was counted before has not been undone.
        Tasks.ActivateQuest(task, 2, 0, Payer, replaceAvailable: true);
        Assert.Equal(QuestState.Started, task.State);
        Assert.Equal(0, task.CurrentProgress);
    }

    [Fact]
    public void An_exchanged_task_is_of_the_same_difficulty_and_stays()
    {
        // Slots 0 and 1 are easy, 2 and 3 middling, 4 and 5 hard; slot 3 therefore has to get
        // another task of difficulty 1.
        var former = Tasks.Quests[3];
        Tasks.ReplaceQuest(3, Payer);
        var next = Tasks.Quests[3];
        Assert.NotEqual(former.ReferenceId, next.ReferenceId);
        // ReplaceAvailable is false afterwards, so an exchanged task cannot be exchanged again.
        Assert.Equal((1, 3, false), (next.Difficulty, next.Slot, next.ReplaceAvailable));
        Assert.Equal((1, QuestState.Collected), (former.Completed, former.State));
    }

    [Fact]
    public void Without_a_film_a_task_stays_and_one_is_told_why()
    {
        var before = Tasks.Quests[0];
        GameComponent.isVideoAvailable = false;
        // The exchange is asked for as the page does it, by message. Without a film the very same
        // task object must remain, and a label has to give the reason.
        StaticType.UI.Reaction(Message.QuestSkip, before, 0);
        game.Seconds(0.5);
        Assert.Same(before, Tasks.Quests[0]);
        Assert.Contains(Scenes.All<Label>(), static label => label.Text == "caption_ads_no_available".Translate());
    }

    [Fact]
    public void A_task_that_is_done_is_told_before_any_other_page_was_seen()
    {
        Dispatcher.Increment(Tasks.Quests[0].ReferenceId, Tasks.Quests[0].TargetDelta);
        game.Seconds(1.5);
        game.Click("Alert");
        game.Seconds(1);
        Assert.Equal(Page.Quests, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void What_tells_of_a_task_that_is_done_can_be_pressed_only_as_long_as_one_sees_it()
    {
        // After 4 seconds the alert is gone and the click changes nothing; after 1.5 seconds it
        // still leads to the tasks. Two different tasks are used because each can be completed
        // only once.
        Assert.Equal(Page.UnitInfo, PageAfterClick(Tasks.Quests[0], secondsLater: 4));
        Assert.Equal(Page.Quests, PageAfterClick(Tasks.Quests[1], secondsLater: 1.5));

        Page PageAfterClick(DataQuestWithDifficulties task, double secondsLater)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Quests);
            game.Seconds(0.5);
            Dispatcher.Increment(task.ReferenceId, task.TargetDelta);
            // The page is changed after the task is completed, so that ending up at Quests can
            // only come from the click.
            StaticType.UI.Reaction(Message.RequestPage, Page.UnitInfo);
            game.Seconds(secondsLater);
            game.Click("Alert");
            game.Seconds(1);
            return BehaviourBase.UI!.CurrentPage;
        }
    }

    [Fact]
    public void The_days_tasks_come_back_from_a_file_without_those_that_are_no_more()
    {
        var ids = Tasks.Quests.Select(task => task.ReferenceId).ToList();
        var stored = Tasks.Serialize();
        // An ID that no table knows takes the place of the second task. Loading drops it and
        // leaves slot 1 empty, without moving the others up.
        stored["quest_1"] = "tasks.forgotten";
        Tasks.Load(stored);
        ids.RemoveAt(1);
        Assert.Equal(ids, Tasks.Quests.Select(task => task.ReferenceId));
        Assert.Equal([0, 2, 3, 4, 5], Tasks.Quests.Select(task => (int)task.Slot));
    }
}
