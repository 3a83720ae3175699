/*
 * Checks the shop and the windows that take gems, mostly by pressing real buttons. Each test sets
 * its own gold, gems or premium, opens a page by a message and lets time pass before it clicks,
 * because windows and speech ignore clicks that come too soon. What was spent or put in a slot
 * then tells which clicks counted.
 */
namespace Fairground.Fusemark.Tests;

public sealed class ShopTests : Harbour
{
    [Fact]
    public void What_is_too_dear_stays_grey_while_ships_become_better()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Reach(8);
        CommonRecords.Gold.Data!.Set(0);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        Test.Seconds(1);
        CommonRecords.Premium.Data!.Set(1);
        // The purchase is what could wrongly refresh the ship rows: gold stays at 0, so the button
        // must remain disabled and keep its resting look.
        Assert.True(Records.TrackEarning.Data!.Buy(Payer));
        Test.Seconds(0.5);
        var button = Scenes.First<WindowShopFusemark>()!.UnitsScroller!.Object.GetAllBelow<ItemShopUnitFusemark>()[0].ButtonBuy!;
        Assert.Equal((false, button.Get<PressMotion>()!.Resting), (button.Interactable, button.Get<Box>()!.Look));
    }

    [Fact]
    public void A_discount_is_seen_wherever_ships_are_sold()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Reach(8);
        CommonRecords.Gold.Data!.Set(1e6);
        CommonRecords.Premium.Data!.Set(1);
        Test.Seconds(1);
        var fast = Scenes.First<ButtonFastBuyUnitFusemark>()!.Price!;
        var dear = fast.Text;
        Assert.True(Records.UnitsDiscount.Data!.Buy(Payer));
        Test.Seconds(1);
        // One grade of the discount takes 2% off: 19,000 * 0.98 = 18,620. The text is read again
        // from the same button, so it has to refresh without a page being opened.
        Assert.Equal("19,000 18,620", $"{dear} {fast.Text}");
    }

    [Fact]
    public void Clicks_in_a_row_buy_one_thing_and_more_only_for_gold()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Reach(28);
        Slots.IncrementSlots(4);
        CommonRecords.Gold.Data!.Set(1e15);
        CommonRecords.Gems.Data!.Set(1000);
        CommonRecords.Premium.Data!.Set(1e9);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        Test.Seconds(1);
        var shop = Scenes.First<WindowShopFusemark>()!;
        // What a row is paid with depends on the best ship, so the rows are grouped by the
        // resource of their present price. Index + 1 is the level, which holds only while the rows
        // are listed from level 1 upwards.
        var ships = shop.UnitsScroller!.Object.GetAllBelow<ItemShopUnitFusemark>().Index()
            .ToLookup(static row => Ship(row.Index + 1).Reference!.GetPrice(Payer).ResourceId, static row => row.Item);
        // Two clicks on a gold row fill two slots. The same two clicks on a gem row fill only one,
        // which makes three, and a single click on another gem row makes four.
        Click(ships[CommonRecords.Gold].Last(), times: 2);
        Assert.Equal(2, Slots.All.Count(static slot => !slot.IsFree));
        Click(ships[CommonRecords.Gems].First(), times: 2);
        Assert.Equal(3, Slots.All.Count(static slot => !slot.IsFree));
        // Nobody clicks twice in two places.
        Click(ships[CommonRecords.Gems].ElementAt(1), times: 1);
        Assert.Equal(4, Slots.All.Count(static slot => !slot.IsFree));
        shop.TabOthers!.IsOn = true;
        Test.Seconds(0.5);
        // Four clicks at the same spot may raise only one bonus by one grade, so the two grades
        // are added up to catch a purchase of either.
        Click(shop.BonusesScroller!.Object.GetBelow<ItemShopOthersFusemark>()!, times: 4);
        Assert.Equal(1, Records.TrackEarning.Data!.Grade + Records.UnitsDiscount.Data!.Grade);
    }

    [Fact]
    public void A_window_that_comes_up_under_the_finger_takes_no_gems()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        var ship = Put(5);
        CommonRecords.Gems.Data!.Set(1000);
        foreach (var (page, window, about) in new (Page, string, object)[]
        {
            (Page.UnitFreeUpgrade, "WindowUnitFreeUpgrade", ship),
            (Page.RandomBonus, "WindowRandomBonus", Records.GoldBoxes.Data!),
            (Page.OfflineEarning, "WindowOfflineEarning", ship),
        })
        {
            StaticType.UI.Reaction(Message.RequestPage, page, about);
            // Twelve frames after the request the window can be seen, but a click on its gem
            // button must still do nothing. The same click half a second later has to be paid for.
            Test.Frames(12);
            Test.Click($"{window}/gems");
            Test.Seconds(0.5);
            Assert.Equal((page, 1000), (BehaviourBase.UI!.CurrentPage, CommonRecords.Gems.Data.Value));
            Test.Click($"{window}/gems");
            Test.Seconds(0.5);
            Assert.True(CommonRecords.Gems.Data.Value < 1000);
            // The next window starts from 1000 again, since its first check compares the exact
            // number.
            CommonRecords.Gems.Data.Set(1000);
        }
    }

    [Fact]
    public void A_double_click_that_puts_a_prize_away_pays_for_no_other()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        // The lesson of the roulette would otherwise speak over the window and swallow the clicks.
        ReferenceType.Tutorials.GetData<DataTutorial>("tutorials.roulette")!.IsCompleted = true;
        CommonRecords.Gems.Data!.Set(100);
        StaticType.UI.Reaction(Message.RequestPage, Page.CongratulationRoulette, Page.Roulette, Gives.Gems(50));
        Test.Seconds(1);
        Test.Click("WindowCongratulatePrice/Close");
        // The click 0.3 s after the card closes is ignored and leaves 100 gems. The one that
        // follows after a further second pays 10 for a spin and leaves 90.
        foreach (var (wait, gems) in new[] { (0.3, 100), (1, 90) })
        {
            Test.Seconds(wait);
            Test.Click("WindowRoulette/gems");
            Test.Seconds(0.5);
            Assert.Equal((Page.Roulette, gems), (BehaviourBase.UI!.CurrentPage, CommonRecords.Gems.Data.Value));
        }
    }

    [Theory, InlineData(Page.Roulette, "WindowRoulette/gems", 10), InlineData(Page.BoostShop, "WindowShopBoost/buy", 3)]
    public void A_double_click_on_what_the_captain_says_pays_for_nothing_below(Page page, string below, int price)
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        Put(5, onTrack: true);
        CommonRecords.Gems.Data!.Set(100);
        StaticType.UI.Reaction(Message.RequestPage, page);
        Test.Seconds(1.5);
        Assert.True(Scenes.First<PanelTutorial>()!.IsSpeaking);
        // The pointer rests on the button under the speech for all three presses. The first ends
        // the speech, the second comes 0.3 s later and is swallowed, and only the third, a second
        // after that, pays: 100 - 10 = 90 for the roulette.
        Test.Point(below);
        foreach (var (wait, gems) in new[] { (0.3, 100), (1, 100), (1, 100 - price) })
        {
            Test.Press(Key.MouseLeft);
            Test.Seconds(wait);
            Assert.Equal(gems, CommonRecords.Gems.Data.Value);
        }
    }

    void Click(ItemShopRow row, int times)
    {
        var button = row.ButtonBuy!.Rect;
        // The pointer is placed once and stays, so later presses hit whatever has come up at that
        // spot, as they would for a real double click.
        Test.Point(Canvas.ToWindow(button, button.Local.Center));
        for (var i = 0; i < times; i++)
        {
            Test.Press(Key.MouseLeft);
            Test.Seconds(0.3);
        }
    }
}
