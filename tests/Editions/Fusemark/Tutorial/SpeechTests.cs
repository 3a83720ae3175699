/*
 * Checks that speech, cards, advertisements and gifts take turns and never block the player or
 * cost him anything unasked. A test usually calls Enter, brings about a situation with ships or a
 * page request, and gets rid of pending cards with CloseCards. It then reads Page and
 * IsSomebodySpeaking, which look at the running game anew on every use. Speech starts and ends
 * with a delay, so time has to pass before each check.
 */
using System.Numerics;

namespace Fairground.Fusemark.Tests;

/// <summary>What is said beside the main tutorial holds nobody up.</summary>
public sealed class SpeechTests : Harbour
{
    /// <summary>
    /// The property has the name of its type: Page alone is the page shown now, while Page.Base and
    /// the like still name values of the type.
    /// </summary>
    static Page Page => BehaviourBase.UI!.CurrentPage;

    static bool IsSomebodySpeaking => Scenes.First<PanelTutorial>()!.IsSpeaking;

    [Fact]
    public void A_remark_makes_no_boost_free()
    {
        Enter();
        CommonRecords.Gems.Data!.Set(100);
        Open(Page.Quests);
        Open(Page.SpeedBoost);
        Test.Click("WindowSpeedBoost/gems");
        Test.Seconds(1);
        // The boost costs 3 gems, so 97 of 100 are left. A click taken for part of a lesson would
        // leave all 100.
        Assert.Equal(97, CommonRecords.Gems.Data.Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_click_or_Enter_is_enough_for_whatever_is_said(bool byKey)
    {
        Enter();
        // So much experience brings cards for new levels as well as something to say. The cards
        // have to be closed first, because speech waits for them.
        CommonRecords.Experience.Data!.Increment(1e9);
        Test.Seconds(2);
        CloseCards();
        Assert.True(IsSomebodySpeaking);
        if (byKey)
            Test.Press(Key.Enter);
        else
            Test.Click("Character");
        Test.Seconds(2);
        Assert.False(IsSomebodySpeaking);
    }

    [Fact]
    public void The_lesson_of_the_bin_tears_no_card_away_and_hides_no_gold()
    {
        Enter();
        Reach(8);
        foreach (var level in (int[])[8, 7, 3])
            Put(level, onTrack: level == 8);
        StaticType.UI.Reaction(Message.RequestPage, Page.NewResearch, Ship(8).Reference);
        Test.Seconds(1);
        // The fourth ship fills the last slot, which calls for the lesson of the bin, but the card
        // that is open has to hold it back.
        Put(2);
        Test.Seconds(2);
        Assert.Equal((Page.NewResearch, false), (Page, IsSomebodySpeaking));
        CloseCards();
        Slot(3).SwapWith(Slot(2));
        Test.Seconds(2);
        Assert.True(IsSomebodySpeaking);

        Leave(3600);
        Test.Seconds(2);
        // After an hour away the card with the earnings comes first. The unfinished lesson returns
        // once the card has been closed.
        Assert.Equal((Page.OfflineEarning, false), (Page, IsSomebodySpeaking));
        Test.Click("WindowOfflineEarning/Close");
        Test.Seconds(2);
        Assert.True(IsSomebodySpeaking);
    }

    [Fact]
    public void Offers_wait_for_the_advertisement_and_for_each_other()
    {
        Enter();
        Records.NoAdsDay.Data!.Set(-1);
        Records.RateUs.Data!.Set(ExtensionsBase.CurrentTime);
        NewShips.Announce(Ship(20).Reference!, Payer);
        var seen = new List<Page>();
        for (var half = 0; half < 60; half++)
        {
            Test.Seconds(0.5);
            // An advertisement may only come up over the harbour, so the page must be Base while
            // one is showing. Escape closes it and lets the next offer come.
            if (AdSdk.IsShowing)
            {
                Assert.Equal(Page.Base, Page);
                Test.Press(Key.Escape);
            }
            else if (Page != Page.Base)
            {
                seen.Add(Page);
                Open(Page.Base);
            }
        }
        // Comparing the whole list checks the order and also that no offer is made twice.
        Assert.Equal([Page.NewResearch, Page.VIP, Page.RemoveAds], seen);
    }

    [Fact]
    public void Only_what_is_dropped_on_the_bin_is_gone()
    {
        Enter();
        Reach(9);
        foreach (var level in (int[])[9, 7, 3, 2])
            Put(level);
        CloseCards();
        // The weakest ship, level 2, moves from the last slot to Slot(2), from where it is dragged
        // below.
        Slot(2).SwapWith(Slot(3));
        Test.Seconds(2);
        Test.Click("Character");
        Test.Seconds(1);
        Test.Click("Character");
        Test.Seconds(1);
        var bin = Scenes.First<PanelMain>()!.Trash!;
        var area = Canvas.ToWindow(bin.Rect, bin.Rect.Local.Center);
        // This drop misses the bin by the bin's own height, so all four ships must still be there.
        // Only the second drop, on its centre, removes the 2.
        Test.Drag(PlaceOf(Slot(2)), area + new Vector2(0, -bin.Rect.Local.Height), frames: 30);
        Test.Seconds(1);
        Assert.Equal(4, Levels.Count(static level => level > 0));
        Test.Drag(PlaceOf(Slot(2)), area, frames: 30);
        Test.Seconds(1);
        Assert.DoesNotContain(2, Levels);
        Test.Click("Character");
        Test.Seconds(1);
        // The bin was there for the lesson only: after the last line it no longer stays and has
        // shrunk back.
        Assert.Equal((false, Vector2.Zero), (bin.Stays, bin.Rect.SizeDelta));
    }

    [Fact]
    public void A_line_about_the_harbour_goes_when_a_card_opens()
    {
        Enter();
        CloseCards();
        StaticType.UI.Reaction(Message.ShowSimplePanel, 2, "fusemark_no_slots".Translate());
        Test.Seconds(0.1);
        Assert.True(Scenes.First<PanelSimpleShow>()!.Panel!.Active);
        StaticType.UI.Reaction(Message.RequestPage, Page.LevelUp);
        Test.Seconds(0.5);
        Assert.False(Scenes.First<PanelSimpleShow>()!.Panel!.Active);
    }

    [Fact]
    public void A_ship_that_flies_merges_with_none_and_comes_home_when_it_is_called()
    {
        Enter();
        var (home, away) = (Put(3), Put(3, onTrack: true));
        CloseCards();
        Test.Drag(PlaceOf(home), PlaceOf(away), frames: 30);
        Test.Seconds(0.5);
        Assert.True(Scenes.First<PanelSimpleShow>()!.Panel!.Active);
        // The ship in flight still belongs to its slot, so a drop on that slot must be refused
        // with a line of text. Both ships of level 3 remain.
        Assert.Equal(2, Levels.Count(static level => level == 3));
        Test.Seconds(3);
        Assert.False(Scenes.First<PanelSimpleShow>()!.Panel!.Active);

        var flying = Scenes.First<ItemUnitSpawnFusemark>()!;
        flying.OnReturnClick();
        Test.Seconds(0.5);
        Assert.Equal(UnitState.Normal, away.State);
    }

    [Fact]
    public void A_gift_that_is_refused_by_Escape_leaves_its_slot()
    {
        Enter();
        CloseCards();
        // Within this minute the helicopter comes by itself and lands in a slot, which is then
        // found by its unit id.
        Test.Seconds(60);
        CloseCards();
        var slot = Slots.All.First(static slot => slot.UnitId == Records.Helicopter.Id);
        Test.Seconds(4);
        Test.Click(PlaceOf(slot));
        Test.Seconds(1);
        Assert.Equal(Page.RandomBonus, Page);
        Test.Press(Key.Escape);
        Test.Seconds(3);
        // Refusing frees the slot but doesn't end the gift at once: the helicopter flies about
        // while the gift runs out and can still be pressed.
        Assert.True(slot.UnitId != Records.Helicopter.Id && Records.RandomBonuses.Data!.IsExpiring);
        var visitor = Scenes.First<ItemUnitHelicopter>()!;
        Test.Seconds(3);
        // In the air it can be pressed wherever it is seen.
        foreach (var height in new[] { 0.25f, 0.75f })
        {
            Test.Click(Canvas.ToWindow(visitor.Rect, visitor.Rect.Local.Position + visitor.Rect.Size * new Vector2(0.5f, height)));
            Test.Seconds(1);
            Assert.Equal(Page.RandomBonus, Page);
            Test.Press(Key.Escape);
            Test.Seconds(1);
        }
        // It flies by its rotor, from the first second to the last.
        for (var second = 0; second < 110; second += 10, Test.Seconds(10))
            Assert.True(visitor.HelicopterProp!.Active, $"It hangs in the air after {second} s.");
    }

    [Theory]
    [InlineData("ads", "randomBonuses.earnings", "x5")]
    [InlineData("gems", "randomBonuses.earnings", "x5")]
    [InlineData("gems", "randomBonuses.goldboxes", "x4")]
    public void Whoever_takes_a_gift_is_home_again_and_hears_of_it(string price, string gift, string words)
    {
        Enter();
        CloseCards();
        CommonRecords.Gems.Data!.Set(5);
        StaticType.UI.Reaction(Message.RequestPage, Page.RandomBonus, ReferenceType.RandomBonuses.GetData<DataRandomBonus>(gift));
        Test.Seconds(1);
        Test.Click($"WindowRandomBonus/{price}");
        var heard = new HashSet<string?>();
        for (var half = 0; half < 30; half++)
        {
            Test.Seconds(0.5);
            // The advertisement is left at 6.5 s, long enough for it to be finished and the gift
            // earned. For gems none is showing and the click is skipped.
            if (half == 12 && AdSdk.IsShowing)
                Test.Click("Advertisement/Go on");
            if (Page == Page.BonusInfo)
                heard.Add(Scenes.First<WindowBonusInfoFusemark>()!.TxtBonusName!.Text);
        }
        // A set is used because the card is seen on several rounds. It must have shown this one
        // name and nothing else.
        Assert.Equal([words], heard);
        Assert.Equal(Page.Base, Page);
    }

    [Fact]
    public void Nobody_speaks_over_the_gems_that_a_gift_costs()
    {
        Enter();
        Reach(9);
        CloseCards();
        StaticType.UI.Reaction(Message.RequestPage, Page.RandomBonus, Records.EarningGift.Data);
        Test.Seconds(1);
        Test.Click("WindowRandomBonus/gems");
        Test.Seconds(1);
        // Four different ships in four slots would call for the lesson of the bin, which must keep
        // silent while the gem shop is open.
        for (var level = 2; Slots.GetFree() is not null; level++)
            Put(level);
        Test.Seconds(2);
        Assert.Equal((true, false), (Test.Find("WindowShopGem").IsActive, IsSomebodySpeaking));
        // Each Escape closes only the topmost window: first the gem shop, then the gift that
        // waited beneath it.
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Assert.True(Test.Find("WindowRandomBonus").IsActive);
        Test.Press(Key.Escape);
        Test.Seconds(1);
        Assert.Equal(Page.Base, Page);
    }

    /// <summary>Its lesson refuses the merge that an idle player would be shown.</summary>
    [Fact]
    public void While_the_bin_is_taught_one_hand_shows_one_thing()
    {
        Enter();
        Reach(9);
        CloseCards();
        // One weak ship is there for the bin, and three equal ones could merge, so both the lesson
        // and the hint for idle players have something to show.
        foreach (var slot in Slots.All)
            slot.SetUnit(Ship(slot == Slot(0) ? 2 : 3).ReferenceId, UnitAction.BoughtFast);
        Test.Seconds(2);
        Test.Click("Character");
        Test.Seconds(1);
        Test.Click("Character");
        Test.Seconds(20);
        Assert.Single(Scenes.All<Hand>(), static hand => hand.Shown is not null);
    }

    static Vector2 PlaceOf(DataSlot slot)
    {
        // The cell of the slot is measured and not the ship, so this also works for a slot that is
        // empty or whose ship is flying.
        var cell = Scenes.First<PanelSlots>()!.Find(slot)!.Rect;
        return Canvas.ToWindow(cell, cell.Local.Center);
    }

    void Enter()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
    }

    /// <summary>All that the player is told of new things.</summary>
    void CloseCards()
    {
        // Going home can bring up the next waiting card, so this is repeated until the harbour is
        // still shown a second later. It runs at least once, even from the harbour.
        do
            Open(Page.Base);
        while (Page != Page.Base);
    }

    void Open(Page page)
    {
        StaticType.UI.Reaction(Message.RequestPage, page);
        Test.Seconds(1);
    }
}
