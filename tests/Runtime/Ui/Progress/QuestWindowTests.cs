/*
 * Checks that quest progress reaches the mark for waiting rewards and the rows of the quest
 * window. Both tests call Start themselves before they touch quest data or build a view. The row
 * template supplies an ItemQuest that writes down its Initialize calls, so a test can tell a first
 * drawing from a refresh.
 */
namespace Fairground.Runtime.Tests;

public sealed class QuestWindowTests : Shop
{
    [Template("UI/Items/ItemType/ItemQuest")]
    static SceneObject Row() => [new ItemQuest()];

    /// <summary>
    /// Both quests count the same wins. One win completes the first and leaves the second at 1 of
    /// 9, so the mark depends on the first quest alone.
    /// </summary>
    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("gems"),
        new ReferenceLongs { ["longs.wins"] = new() },
        new ReferenceQuests
        {
            ["quests.one"] = new ReferenceQuestLong { LongId = "longs.wins", Grades = { new() { Amount = 1, Reward = Gives(5) } } },
            ["quests.two"] = new ReferenceQuestLong { LongId = "longs.wins", Grades = { new() { Amount = 9 } } },
        },
    ];

    static DataQuest Quest => ReferenceType.Quests.GetData<DataQuest>("quests.one")!;

    [Fact]
    public void A_mark_shows_that_a_reward_waits()
    {
        Start();
        var mark = new SceneObject("mark");
        Test.Add(new SceneObject { new QuestsChecker { IconHasCompleted = mark }, mark });
        Assert.False(mark.Active);
        ReferenceType.Longs.GetData<DataLong>("longs.wins")!.Increment(1);
        Assert.True(mark.Active);
        // Collecting the reward leaves no finished quest waiting, and the mark goes out again.
        Quest.Collect(Payer);
        Assert.False(mark.Active);
    }

    [Fact]
    public void Rows_are_drawn_once_and_refreshed_afterwards()
    {
        Start();
        Test.Add([new ItemsFactory()]);
        var rows = Test.Add(ProgressCards.Quests());
        Test.Frames(2);
        // Going to another page and back must not draw the rows anew: the expected text holds one
        // drawing, with quest and index, and one refresh without parameters.
        foreach (var page in (Page[])[Page.Quests, Page.Base, Page.Quests])
        {
            StaticType.UI.Reaction(Message.RequestPage, page);
            Test.Seconds(1);
        }
        Assert.Equal(["DataQuest 0, nothing", "DataQuest 1, nothing"], rows.GetAllBelow<ItemQuest>().Select(row => row.Told));
    }

    internal sealed class ItemQuest : UIBase, IUIItem
    {
        public string Told { get; private set; } = "";

        public UIItemType ItemType => UIItemType.ItemQuest;

        /// <summary>
        /// Appends instead of replacing, so a second drawing would show up as a repeated
        /// "DataQuest".
        /// </summary>
        public void Initialize(object?[] parameters) => Told += parameters.Length == 0
            ? ", nothing"
            : string.Join(" ", parameters.Select(parameter => parameter is DataQuest ? "DataQuest" : $"{parameter}"));

        public void DestroySelf() => Object.Destroy();
    }
}
