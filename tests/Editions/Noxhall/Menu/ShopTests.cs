/*
 * Buys in the shop and opens boxes with gems, mostly to show that the second half of a double
 * click never spends anything while deliberate clicks do. Each test starts its own game, sets the
 * purse to a known sum and compares it after clicks with measured pauses between them. Some clicks
 * go to the button itself and others to a place in the window, where whatever lies on top at that
 * moment receives them.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class ShopTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_is_short_of_gems_in_the_shop_can_stay_there_or_is_led_to_them()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        RunShort();
        // The button names the whole price of 1000 that RunShort asks for, with a comma between
        // the thousands.
        Assert.Equal("1,000", Scenes.First<WindowWarningResorceNoxhall>()!.AceptButtonText!.Text);
        game.Press(Key.Escape);
        game.Seconds(1);
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);

        RunShort();
        var get = game.Find("Get").Rect!;
        // The place is chosen within the button so that the second press, made without moving the
        // pointer, falls on what comes into view beneath it.
        game.Click(Canvas.ToWindow(get, get.Local.Position + 0.3f * get.Local.Size));
        // The first gems for money lie just below.
        game.Seconds(0.3);
        game.Press(Key.MouseLeft);
        game.Seconds(1);
        // No canvas of the store may be open, or the second press would have begun a purchase for
        // money.
        Assert.DoesNotContain(Scenes.All<Canvas>(), static canvas => canvas.Order == CanvasOrder.Store);
        var shop = Scenes.First<WindowShopNoxhall>()!;
        Assert.True(shop.HardItemsPlace.IsActive);
        Assert.Equal(4, shop.HardItemsPlace.GetAllBelow<ItemShopNoxhall>().Count);
    }

    /// <summary>
    /// A box costs 12. Two clicks 0.3 seconds apart take 100 to 88 and not to 76; a further click
    /// after a pause does count.
    /// </summary>
    [Fact]
    public void A_double_click_buys_once()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        var gems = CommonRecords.HardCurrency.Data!;
        gems.Set(100);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Seconds(1);
        var box = Scenes.First<WindowShopNoxhall>()!.LootBoxesItemsPlace.GetAllBelow<ItemShopNoxhall>()[0].Button;
        for (var i = 0; i < 2; i++)
        {
            box.Click();
            game.Seconds(0.3);
        }
        Assert.Equal(88, gems.Value);
        game.Seconds(1);
        box.Click();
        game.Seconds(1);
        Assert.Equal(76, gems.Value);
    }

    [Fact]
    public void Whoever_takes_his_time_or_goes_elsewhere_buys_more()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        var gems = CommonRecords.HardCurrency.Data!;
        gems.Set(1000);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Seconds(1);
        // The places are worked out once, as points in the window, so that the clicks below pass
        // through the pointer as a player's would.
        var places = Scenes.First<WindowShopNoxhall>()!.LootBoxesItemsPlace.GetAllBelow<ItemShopNoxhall>()
            .Select(static box => Canvas.ToWindow(box.Button.Rect, box.Button.Rect.Local.Center)).ToList();
        // More than half a second from press to press, however long he holds the button.
        game.Point(places[0]);
        game.Hold(Key.MouseLeft);
        game.Seconds(0.2);
        game.Release(Key.MouseLeft);
        game.Seconds(0.3);
        game.Press(Key.MouseLeft);
        game.Seconds(0.2);
        // Both presses count, for the pause is measured from press to press, with the 0.2 seconds
        // of holding included: 1000 - 2 * 12 = 976.
        Assert.Equal(976, gems.Value);
        // Two quick clicks on different boxes are no double click, so both are paid: 976 - 35 - 12
        // = 929.
        game.Click(places[1]);
        game.Click(places[0]);
        game.Seconds(0.2);
        // The other box costs 35.
        Assert.Equal(929, gems.Value);
    }

    /// <summary>
    /// The lobby has been shown, left for the tasks and shown again before the box is bought, so it
    /// has to take up the new box when it returns.
    /// </summary>
    [Fact]
    public void A_bought_box_stands_in_the_lobby_at_once_and_answers()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        CommonRecords.HardCurrency.Data!.Set(100);
        StaticType.UI.Reaction(Message.RequestPage, Page.Quests);
        game.Seconds(1);
        game.Press(Key.Escape);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Seconds(1);
        Scenes.First<WindowShopNoxhall>()!.LootBoxesItemsPlace.GetAllBelow<ItemShopNoxhall>()[0].Button.Click();
        game.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(1);
        var box = Scenes.First<ItemLootBox>();
        // A missing box gives null here, which fails the check just as an inactive one does.
        Assert.True(box?.Object.IsActive);
        box!.ButtonOpen.Click();
        game.Seconds(1);
        Assert.Equal(Page.LootBoxInfo, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void A_double_click_begins_to_open_a_box_and_pays_for_nothing()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        var gems = CommonRecords.HardCurrency.Data!;
        gems.Set(100);
        new ReferenceRewardUniversal(ReferenceType.LootBoxes, BoxTable.Wooden, 1).Pay(BehaviourBase.Payer!);
        var box = Records.Boxes.Data!.GetItem<DataLootBoxUniversal>(BoxTable.Wooden)!;
        StaticType.UI.Reaction(Message.RequestPage, Page.LootBoxInfo, box);
        game.Seconds(1);
        var button = game.Find("Box/Unlock").Rect!;
        // The offer for gems comes up below its right half.
        game.Click(Canvas.ToWindow(button, button.Local.Center + new Vector2(0.4f * button.Width, 0)));
        game.Seconds(0.3);
        game.Press(Key.MouseLeft);
        game.Seconds(1);
        // The first click has started the box and the quick second one has bought nothing. The
        // later press at the same place pays 6 gems and finishes it.
        Assert.Equal((true, 100), (box.InProcess, gems.Value));
        game.Press(Key.MouseLeft);
        game.Seconds(1);
        Assert.Equal((true, 94), (box.IsTimeOut, gems.Value));
    }

    void RunShort()
    {
        // The shop is opened first, and the shortage of 1000 gems is then announced directly,
        // without an attempt to buy.
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Seconds(1);
        Shortage.Tell(new ReferencePriceResource(CommonRecords.HardCurrency, 1000), BehaviourBase.Payer!, Page.Shop);
        game.Seconds(1);
    }
}
