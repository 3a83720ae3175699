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
}
