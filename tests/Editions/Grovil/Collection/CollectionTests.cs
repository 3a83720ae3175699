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
}
