/*
 * Follows a player over several starts of the game: paid absence, the monthly gift of the VIP and
 * the purchase that ends the advertisements. Every test owns a TestGame, which keeps its saved
 * state over Restart, while Skip moves the time on between two starts. Start has to be called
 * again after each Restart, and only then do the pages and records belong to a running game.
 */
namespace Fairground.Fusemark.Tests;

public sealed class StoryTests : IDisposable
{
    readonly TestGame test = new();

    static double Gold => CommonRecords.Gold.Data!.Value;

    public void Dispose() => test.Dispose();

    [Fact]
    public void Who_comes_back_the_next_day_is_told_once_what_his_ships_have_earned()
    {
        Start();
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
            tutorial.IsCompleted = true;
        var slot = Records.Slots.Data!.All.First();
        slot.SetUnit(Records.UnitId(7), UnitAction.BoughtFast);
        slot.SetState(UnitState.Busy);
        test.Seconds(2);
        var gold = Gold;
        test.Restart();
        test.Skip(TimeSpan.FromDays(1));

        Start();
        // Nothing is paid while the card still asks, so the gold must be just what it was before
        // the restart.
        Assert.Equal((Page.OfflineEarning, gold), (BehaviourBase.UI!.CurrentPage, Gold));
        var shift = Scenes.First<WindowOfflineEarningFusemark>()!.Shift!;
        Assert.Equal("Paid for 2 hours, the longest shift", shift.Text);
        // Neither a film that is closed early nor a look at the gems takes the choice from him.
        test.Click("WindowOfflineEarning/ads");
        test.Seconds(1);
        test.Press(Key.Escape);
        test.Seconds(2);
        Assert.Equal(Page.OfflineEarning, BehaviourBase.UI.CurrentPage);
        // Without gems the gem button leads to the gem shop. Closing that shop must bring the
        // unanswered card back and not the harbour.
        CommonRecords.Gems.Data!.Set(0);
        test.Click("WindowOfflineEarning/gems");
        test.Seconds(1);
        Assert.Equal(Page.GemShop, BehaviourBase.UI.CurrentPage);
        test.Click("WindowShopGem/Close");
        test.Seconds(1);
        test.Click("WindowOfflineEarning/Close");
        test.Seconds(1);
        // Level 7 earns 374 a second, and of the whole day 7200 s are paid: 2,692,800. The
        // tolerance of 15 s covers what the ship earns while the test clicks.
        Assert.Equal(gold + 7200 * 374, Gold, 15 * 374.0);
        test.Seconds(30);
        Assert.Equal(Page.Base, BehaviourBase.UI.CurrentPage);
        // The 100 s above the two hours leave room for the half minute just played, but not for a
        // second payment.
        Assert.True(Gold < gold + 7300 * 374);

        test.Restart();
        // 1.9 hours are 6840 s, just under the limit, so the card explains the limit instead of
        // saying that it was reached.
        test.Skip(TimeSpan.FromHours(1.9));
        Start();
        Assert.Equal("Without you they fly for 2 hours, then they rest", Scenes.First<WindowOfflineEarningFusemark>()!.Shift!.Text);
    }

    [Fact]
    public void A_VIP_is_shown_at_once_and_each_month_what_it_brings()
    {
        Start();
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
            tutorial.IsCompleted = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.Achievements);
        test.Seconds(1);
        test.Click("Member/fusemark_vip");
        test.Seconds(1);
        test.Click("WindowVIP/Buy");
        test.Seconds(1);
        test.Click("Store/Buy");
        test.Seconds(2);
        Assert.Equal(Page.CongratulationReward, BehaviourBase.UI!.CurrentPage);
        // The gems are counted after the first gift has been given, so the 100 found after the
        // restart belong to the new month alone.
        var gems = CommonRecords.Gems.Data!.Value;
        test.Restart();
        test.Skip(TimeSpan.FromDays(31));
        Start();
        // In tests the store itself forgets.
        StaticType.InAppListener.Instance<IStoreListener>()!.OnSubscribed(StoreProduct.Of(Records.Vip.Data!.Reference!));
        test.Seconds(2);
        Assert.Equal((Page.CongratulationReward, gems + 100), (BehaviourBase.UI!.CurrentPage, CommonRecords.Gems.Data!.Value));
    }

    [Theory]
    [InlineData(Page.RemoveAds, "WindowRemoveAds/Buy")]
    [InlineData(Page.Career, "Settings/settings_no_ads")]
    public void Who_buys_the_end_of_the_advertisements_is_thanked(Page page, string button)
    {
        Start();
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        // Both pages lead to the same purchase in the store, and the thanks must not depend on
        // which button began it.
        StaticType.UI.Reaction(Message.RequestPage, page, 2);
        test.Seconds(1);
        test.Click(button);
        test.Seconds(1);
        test.Click("Store/Buy");
        test.Seconds(2);
        Assert.Equal(Page.CongratulationReward, BehaviourBase.UI!.CurrentPage);
    }

    void Start()
    {
        test.Play(new Fusemark());
        test.Seconds(4);
    }
}
