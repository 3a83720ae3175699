namespace Fairground.Runtime.Tests;

public sealed class DailyTests : Shop
{
    const int Hour = 3600;

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("daily"),
        new ReferenceLongs
        {
            ["longs.given"] = new(), ["longs.months"] = new(), [CommonRecords.DailyCount] = new(), [CommonRecords.DailyDay] = new(),
        },
        new ReferenceRewardsCounter
        {
            ["rewards.counter.daily"] = new()
            {
                DataCounterId = "longs.given",
                Requirement = new("resources.daily", 24 * Hour),
                Rewards = { Gives(1), Gives(2), Gives(3) },
            },
            // The window that opens has a chain of its own.
            [CommonRecords.DailyGifts] = new() { DataCounterId = CommonRecords.DailyCount },
        },
    ];

    static DataRewardCounter Chain => ReferenceType.RewardsCounter.GetData<DataRewardCounter>("rewards.counter.daily")!;

    readonly List<string> shown = [];

    /// <summary>The player is on the base page; the windows of days are seen by the hub's listener.</summary>
    void ComeBack(bool byMonth = false)
    {
        Test.Add(new SceneObject("daily") { new DailyBonusController { ByMonth = byMonth }, new EventsQueue() });
        StaticType.UI.AddSubscriber(new Hearing(shown));
        Test.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Frames(6);
    }

    [Theory]
    [InlineData(20, 0, 2)]
    [InlineData(30, 1, 2)]
    [InlineData(50, 1, 0)]
    public void The_next_day_brings_the_next_reward_and_a_missed_one_the_first(int hours, int pages, int counter)
    {
        Start();
        ComeBack();
        Chain.Counter = 2;
        shown.Clear();
        Leave(hours * Hour);
        ComeBack();
        Assert.Equal((pages, counter), (shown.Count(page => page == "DailyBonus"), Chain.Counter));
        Assert.Equal(counter + 1, Chain.GetAmount(Payer));
    }

    [Fact]
    public void The_chain_begins_again_after_the_last_reward_and_with_a_new_month()
    {
        Start();
        Assert.Equal([1, 2, 3, 1], Enumerable.Range(0, 4).Select(_ => Chain.Get()!.Amount));
        Chain.Reference!.AutoCycle = false;
        Chain.Counter = 2;
        Assert.Equal((3, null), (Chain.Get()!.Amount, Chain.Get()));

        Chain.Counter = 1;
        ComeBack(byMonth: true);
        Assert.Equal(0, Chain.Counter);
    }

    sealed class Hearing(List<string> shown) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message == Message.SetPage)
                shown.Add($"{parameters.Get<Page>()}");
        }
    }
}
