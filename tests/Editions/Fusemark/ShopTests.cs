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
        Assert.Equal("19,000 18,620", $"{dear} {fast.Text}");
    }
}
