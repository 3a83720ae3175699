/*
 * Plays the daily gift page of the gallery game and checks how much each gift brings, how often it
 * can be taken and what happens to a player who leaves midway. Tests open the page by message,
 * click daily_collect and let game time run, since the page stays open for a while after the
 * click. Gold and Day read the static tables of the running game, so after a restart the gallery
 * has to be entered again before they are read.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class DailyBonusTests : IDisposable
{
    readonly TestGame game = new();

    public DailyBonusTests() => GalleryGame.Enter(game);

    static double Gold => SavedGame.Balance("resources.gold").Value;

    /// <summary>
    /// Counts the gifts taken in the present chain: 1 after the first, so 6 means that the seventh
    /// is next.
    /// </summary>
    static long Day => ReferenceType.Longs.GetData<DataLong>("longs.daily")!.Value;

    public void Dispose() => game.Dispose();

    // Answers what it brought.
    double Collect(DateTime day)
    {
        // Moves from the present game time to the given moment, so successive calls need rising
        // dates.
        game.Skip(day - Time.Utc);
        game.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        var before = Gold;
        game.Click("daily_collect");
        // The second click must bring nothing; if it did, the returned difference would be too
        // high.
        game.Click("daily_collect");
        game.Seconds(3);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
        return Gold - before;
    }

    [Fact]
    public void Each_day_brings_more_also_over_new_year_until_one_is_missed()
    {
        var day = new DateTime(2032, 12, 29, 12, 0, 0, DateTimeKind.Utc);
        // Starting on 29 December, the fourth gift falls on 1 January and must not break the
        // chain. After the seventh, worth 5000, it starts over at 25.
        Assert.Equal([25, 50, 75, 100, 150, 250, 5000, 25], Enumerable.Range(0, 8).Select(later => Collect(day.AddDays(later))));
        Assert.Equal(50, Collect(day.AddDays(8)));
        // Day 9 was skipped, so the chain falls back to its first gift.
        Assert.Equal(25, Collect(day.AddDays(10)));
        Assert.Equal(1, Day);
    }

    [Fact]
    public void There_is_one_gift_a_day()
    {
        Collect(TestGame.FirstMoment.AddHours(4));
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        var before = Gold;
        game.Click("daily_collect");
        game.Seconds(1);
        Assert.Equal((before, 1), (Gold, Day));
        // No gift was taken this time, so the page stays open until Escape leads back to Base.
        game.Press(Key.Escape);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_chain_that_goes_by_hours_gives_each_gift_once_whether_it_was_announced_or_not(bool isAnnounced)
    {
        // Switches the chain from calendar days to a waiting time of 24 × 3600 = 86400 seconds.
        var chain = ReferenceType.RewardsCounter.GetRef<ReferenceRewardCounter>("rewards.daily")!;
        (chain.DataDayId, chain.Requirement) = ("", new("resources.sale", 24 * 3600));
        if (isAnnounced)
            game.Add(new SceneObject("Daily") { new DailyBonusController { DataCounterId = "rewards.daily" } });
        // The hours are steps, not times of day: the visits come at 0, 1, 25 and 26 hours. Only
        // the first and third find the waiting time over.
        Assert.Equal([25, 0, 50, 0], new[] { 0, 1, 24, 1 }.Select(hours =>
        {
            game.Skip(TimeSpan.FromHours(hours));
            game.Frames(1);
            // A visit without a gift leaves the page open, so going to Base first makes each
            // request open it anew.
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Seconds(0.5);
            StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
            game.Seconds(0.5);
            var before = Gold;
            game.Click("daily_collect");
            game.Seconds(3);
            return Gold - before;
        }));
    }

    [Fact]
    public void Whoever_quits_amid_the_coins_has_them_all_when_he_comes_back()
    {
        // Makes the largest gift the next one, so that a partial payment would show clearly.
        ReferenceType.Longs.GetData<DataLong>("longs.daily")!.Set(6);
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        var before = Gold;
        game.Click("daily_collect");
        // Half a second is too short for the payment on screen to finish, yet all 5000 must be in
        // the saved game.
        game.Seconds(0.5);
        game.Restart();
        GalleryGame.Enter(game);
        Assert.Equal(before + 5000, Gold);
    }

    [Fact]
    public void A_gift_is_what_it_says()
    {
        // Only the resource of the first gift changes; its amount of 25 stays, so gems rise by 25
        // and gold doesn't move.
        var chain = ReferenceType.RewardsCounter.GetRef<ReferenceRewardCounter>("rewards.daily")!;
        ((ReferenceRewardUniversal)chain.Rewards.Records[0]).ResourceId = "resources.gems";
        var (gold, gems) = (Gold, SavedGame.Balance("resources.gems").Value);
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        game.Click("daily_collect");
        game.Seconds(1);
        Assert.Equal((gold, gems + 25), (Gold, SavedGame.Balance("resources.gems").Value));
    }

    [Fact]
    public void Whoever_leaves_at_the_last_moment_is_not_called_back()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        game.Click("daily_collect");
        // Two seconds after the click the page is still open, but its return to Base is close.
        // Going to Main now has to cancel that return, or the player would be pulled away a second
        // later.
        game.Seconds(2);
        Assert.Equal(Page.DailyBonus, BehaviourBase.UI!.CurrentPage);
        StaticType.UI.Reaction(Message.RequestPage, Page.Main);
        game.Seconds(1);
        Assert.Equal(Page.Main, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void The_days_stand_as_the_window_does()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        game.Seconds(0.5);
        Assert.Equal(["Day 1", "Day 2", "Day 3", "Day 4", "Day 5", "Day 6", "Day 7"], Captions());
        var upright = game.Find("daily_collect");
        game.Resize(1920, 1080);
        game.Frames(3);
        // Turning the window swaps in another layout with its own button. Seven captions, not
        // fourteen, show that the old layout is gone.
        Assert.NotSame(upright, game.Find("daily_collect"));
        Assert.Equal(7, Captions().Length);
    }

    static string[] Captions() => [.. Scenes.All<ItemDailyBonus>().Select(day => day.DayCaption!.Text)];
}
