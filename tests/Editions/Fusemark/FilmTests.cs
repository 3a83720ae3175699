/*
 * Follows films from the request to the reward, also when they are closed early, cut off by a kill
 * or not to be had. A film starts through Buy, through the ad service or through a button in a
 * window; Watch then sits through it and goes on. The records of gifts, boosts and watched films
 * show what came of it.
 */
namespace Fairground.Fusemark.Tests;

/// <summary>What films pay for.</summary>
public sealed class FilmTests : Harbour
{
    static DataRandomBonus Gift => Records.EarningGift.Data!;

    static long Watched => (long)Records.Ads.Data!.Value;

    [Fact]
    public void A_film_that_is_closed_early_or_cut_off_costs_no_gift()
    {
        Assert.True(Gift.Buy(Payer, ads: true, null));
        Test.Seconds(1);
        Test.Press(Key.Escape);
        Test.Seconds(2);
        // Escape came after a second, so no gift is used up, no film counted and no boost begun.
        Assert.Equal((0, 0, false), (Gift.Boughts.Count, Watched, Records.EarningBoost.Data!.IsRunning));

        Assert.True(Records.SpeedBoost.Data!.Buy(Payer, ads: true, null));
        BehaviourBase.Profile!.SaveImmediate();
        Test.Seconds(1);
        // Kills the game while the film runs; the boost must be for sale again after the restart.
        Leave(0, kill: true);
        Test.Seconds(1);
        Assert.True(Records.SpeedBoost.Data!.Buy(Payer, ads: true, null));
        Watch();
        Assert.True(Records.SpeedBoost.Data.IsRunning);
        Assert.False(Records.SpeedBoost.Data.Buy(Payer, ads: true, null));

        Assert.True(Gift.Buy(Payer, ads: true, null));
        Watch();
        // One gift but two films, since the speed boost's film counts too and the two broken off
        // do not.
        Assert.Equal((1, 2, true), (Gift.Boughts.Values.Sum(), Watched, Records.EarningBoost.Data!.IsRunning));
    }

    [Fact]
    public void Nothing_lands_in_the_slot_of_the_ship_that_a_film_pays_for()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        // Fills the harbour up to a single free slot, the one that must still be free after the
        // film and ten minutes.
        while (Slots.All.Count(static slot => slot.IsFree) > 1)
            Put(1);
        Records.Tutorial.Data!.IsCompleted = true;
        Assert.True(AdSdk.Rewarded.IsReady("rewarded"));
        AdSdk.Rewarded.Show("rewarded");
        Test.Seconds(600);
        Assert.NotNull(Slots.GetFree());
    }

    [Fact]
    public void Only_who_asks_for_a_film_is_told_that_there_is_none()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Reach(7);
        GameComponent.isVideoAvailable = false;
        StaticType.UI.Reaction(Message.RequestPage, Page.NewResearch, Ship(7).Reference);
        Test.Seconds(1);
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Assert.False(IsWarning);
        Assert.Equal(Page.RemoveAds, BehaviourBase.UI!.CurrentPage);

        StaticType.UI.Reaction(Message.RequestPage, Page.UnitFreeUpgrade, Put(3));
        Test.Seconds(1);
        Test.Click("WindowUnitFreeUpgrade/ads");
        Test.Seconds(1);
        Assert.True(IsWarning);
        // Gives the first warning time to go; were it still up, the last assertion would fail.
        Test.Seconds(3);
        GameComponent.isVideoAvailable = true;
        Test.Click("WindowUnitFreeUpgrade/ads");
        Test.Seconds(1);
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Assert.False(IsWarning);
    }

    /// <summary>
    /// A panel that does not exist counts as no warning, just like one that is hidden.
    /// </summary>
    static bool IsWarning => Scenes.First<PanelWarning>() is { SelfRect.Object.Active: true };

    void Watch()
    {
        // The film must have been started before; after six seconds its button to go on can be
        // clicked.
        Test.Seconds(6);
        Test.Click("Advertisement/Go on");
        Test.Seconds(1);
    }
}
