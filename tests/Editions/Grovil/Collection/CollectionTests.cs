/*
 * Follows plants from the picking page into a bed, and through golden boxes until nothing is
 * missing.
 */
namespace Fairground.Grovil.Tests;

public sealed class CollectionTests : Garden
{
    [Fact]
    public void What_is_chosen_for_a_bed_grows_there()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.PickPlant, Bed(0));
        Test.Seconds(0.5);
        // The last two are still closed.
        Test.Click("PickPlant/ItemPickPlant");
        Test.Seconds(0.5);
        Assert.Equal(("plants.carrot", 1, Page.Base), (Bed(0).PlantId, Bed(0).SeedsCount, BehaviourBase.UI!.CurrentPage));
    }

    [Fact]
    public void Golden_boxes_have_what_is_missing_and_none_is_sold_when_nothing_is()
    {
        for (var bed = 0; bed < 9; bed++)
            Fill(bed);
        // Leaves one plant unfinished, so the boxes have just that one to offer.
        foreach (var plant in Root.Plants.Items.Cast<DataPlant>().Except([Plant(3, 2)]))
            plant.UpgradeNTimes(100);
        Root.Gems.Set(1000d);
        var offer = new ShopItemData(BoxTable.Golden.Data!);
        // The limit of 40 ends the loop if the boxes never bring the plant. Bought through the
        // record they cost no gems, so the 1000 are still there when the shop's offer is refused.
        for (var boxes = 0; !Plant(3, 2).IsFinished; boxes++)
        {
            Assert.True(boxes < 40 && offer.EnoughMoney);
            Records.GoldenBox.Data!.Buy(Payer, ads: false, null);
        }
        Assert.Equal((1000d, false), (Root.Gems.Value, offer.Buy(Payer, confirmed: true)));
    }
}
