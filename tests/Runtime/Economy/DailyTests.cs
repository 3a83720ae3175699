/*
 * Checks the daily rewards: when one is due, which one it is and when its window opens. The tables
 * hold one chain that waits 24 hours by a timer and one that goes by calendar days. ComeBack plays
 * a visit with a new controller and a request for the base page, and Leave ends the visit and
 * moves the clock. The list of shown pages belongs to the test, so it goes on through several
 * visits unless it is cleared.
 */
namespace Fairground.Runtime.Tests;

public sealed class DailyTests : Shop
{
    const int Hour = 3600;

    /// <summary>
    /// Each reward's amount is its place in the chain, so an amount tells where the counter stands:
    /// counter 2 offers 3.
    /// </summary>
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
            [CommonRecords.DailyGifts] = new()
            {
                DataCounterId = CommonRecords.DailyCount,
                DataDayId = CommonRecords.DailyDay,
                AutoCycle = false,
                Rewards = { Gives(1), Gives(2), Gives(3), Gives(4), Gives(5), Gives(6), Gives(7) },
            },
        },
    ];

    static DataRewardCounter Chain => ReferenceType.RewardsCounter.GetData<DataRewardCounter>("rewards.counter.daily")!;

    readonly List<string> shown = [];

    /// <summary>The player is on the base page; the windows of days are seen by the hub's listener.</summary>
    void ComeBack(string chain = "rewards.counter.daily", bool opensPage = true)
    {
        var daily = new DailyBonusController { DataCounterId = chain, AutoClaim = opensPage, Notification = !opensPage };
        Test.Add(new SceneObject("daily") { daily, new EventsQueue() });
        // The listener comes before the request for the page, or the window could open unheard.
        StaticType.UI.AddSubscriber(new Hearing(shown));
        Test.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Frames(6);
    }

    /// <summary>
    /// The counter is at 2 when the player leaves. After 20 hours nothing is due, after 30 the
    /// third reward waits, and after 50 a whole day was missed, so the chain is back at 0.
    /// </summary>
    [Theory]
    [InlineData(20, 0, 2)]
    [InlineData(30, 1, 2)]
    [InlineData(50, 1, 0)]
    public void The_next_day_brings_the_next_reward_and_a_missed_one_the_first(int hours, int pages, int counter)
    {
        Start();
        ComeBack();
        Chain.Counter = 2;
        // The first visit may have opened a window of its own, which mustn't be counted.
        shown.Clear();
        Leave(hours * Hour);
        ComeBack();
        Assert.Equal((pages, counter), (shown.Count(page => page == "DailyBonus"), Chain.Counter));
        Assert.Equal(counter + 1, Chain.GetAmount(Payer));
    }

    [Fact]
    public void A_reward_that_was_announced_waits_for_whoever_has_left_and_is_given_once()
    {
        Start();
        ComeBack();
        Leave(Hour);
        // Coming and leaving without taking doesn't use the reward up. After Get it is gone, and
        // another hour away doesn't bring it back.
        Assert.True(Chain.IsDue);
        Chain.Get();
        Leave(Hour);
        Assert.False(Chain.IsDue);
        // Chains that go by the calendar are stored as ever.
        Assert.DoesNotContain("offered", CommonRecords.DailyGifts.Data!.Serialize().Keys);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_reward_that_waits_until_the_next_one_is_due_is_still_one(bool opensPage)
    {
        Start();
        ComeBack(opensPage: opensPage);
        // A second reward falls due while the first still waits. One Get must clear both, with the
        // window and with the notification alike.
        Leave(30 * Hour);
        ComeBack(opensPage: opensPage);
        Chain.Get();
        Assert.False(Chain.IsDue);
    }

    [Fact]
    public void The_chain_begins_again_after_the_last_reward_and_with_a_new_month()
    {
        Start();
        // Get returns the reward and moves the counter on, so the fourth call has wrapped round to
        // the first.
        Assert.Equal([1, 2, 3, 1], Enumerable.Range(0, 4).Select(_ => Chain.Get()!.Amount));
        Chain.Reference!.AutoCycle = false;
        Chain.Counter = 2;
        // Without AutoCycle the end is final: counter 2 still gives 3, and the next call gives
        // null.
        Assert.Equal((3, null), (Chain.Get()!.Amount, Chain.Get()));

        // The counter stands at 1 and missed days are forgiven, so only the change of month can
        // bring it to 0.
        Chain.Counter = 1;
        (Chain.Reference.ByMonth, Chain.Reference.ResetOnMiss) = (true, false);
        ReferenceType.Longs.GetData<DataLong>("longs.months")!.Set(12);
        ComeBack();
        Assert.Equal(0, Chain.Counter);
    }

    /// <summary>
    /// A step is the hours to pass and whether the gift is taken; the result lists what each visit
    /// was offered, 0 for nothing. In the second row the visits fall at hours 0, 1, 24, 26 and 48.
    /// Gift 2 is looked at twice and still offered at 48, since coming without taking neither moves
    /// the ladder nor breaks it. In the fourth, -89976 after +90000 leaves the clock 24 hours on,
    /// where 3 follows.
    /// </summary>
    [Theory]
    // Whoever comes every day keeps the ladder, at whatever hour, and whether he takes the gift or not.
    [InlineData(false, "+12 take, +24 take, +24 take, +16 take, +25 take", "1 2 3 4 5")]
    [InlineData(false, "+0 take, +1 look, +23 look, +2 look, +22 take", "1 0 2 2 2")]
    [InlineData(false, "+0 take, +24 take, +48 take, +24 take", "1 2 1 2")]
    // A clock that is wrong for a while.
    [InlineData(false, "+0 take, +24 take, +90000 look, -89976 take, +24 take", "1 2 1 3 4")]
    [InlineData(false, "+0 take, +24 take, +90000 take, -89976 look, +24 take", "1 2 1 3 3")]
    [InlineData(false, "+0 take, +24 take, -90000 take, +24 take, +90000 take", "1 2 1 2 3")]
    // The ladder of a month: no day is lost, and with the next month there is another.
    [InlineData(true, "+0 take, +24 take, +240 take, +480 take, +24 take", "1 2 3 1 2")]
    [InlineData(true, "+0 take, +24 take, -744 take, +768 take, +8760 take", "1 2 1 3 1")]
    public void Each_day_of_the_calendar_has_its_gift(bool byMonth, string days, string gifts)
    {
        Start();
        var offered = new List<double>();
        foreach (var day in days.Split(", ").Select(static day => day.Split(' ')))
        {
            Leave(int.Parse(day[0]) * Hour, kill: true);
            // The tables set neither flag for this chain, so both are set after each Leave and
            // before the controller looks at the chain.
            var chain = CommonRecords.DailyGifts.Data!;
            (chain.Reference!.ByMonth, chain.Reference.ResetOnMiss) = (byMonth, !byMonth);
            ComeBack(CommonRecords.DailyGifts);
            // The offer is noted before it is taken, as nothing is due afterwards.
            offered.Add(chain.IsDue ? chain.GetAmount(Payer) : 0);
            if (day[1] == "take")
                chain.Get();
            // The next step begins with a kill, so the state has to be saved now.
            BehaviourBase.Profile!.SaveImmediate();
            Test.Frames(2);
        }
        Assert.Equal(gifts, string.Join(' ', offered));
    }

    [Fact]
    public void The_card_opens_by_itself_once_in_a_run_and_day()
    {
        Start();
        int Opened() => shown.Count(static page => page == "DailyBonus");
        ComeBack(CommonRecords.DailyGifts);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Frames(6);
        // The second request on the same day opens nothing. A day later in the same run it opens
        // again, and so it does in a new run only an hour after that.
        Assert.Equal(1, Opened());
        Test.Skip(TimeSpan.FromDays(1));
        Test.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Frames(6);
        Assert.Equal(2, Opened());
        Leave(Hour);
        ComeBack(CommonRecords.DailyGifts);
        Assert.Equal(3, Opened());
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
