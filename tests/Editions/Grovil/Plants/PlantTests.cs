/*
 * Checks plants, their levels and the boxes that hold their pieces. Pieces raise a plant from
 * level -1, which is still closed, to level 4; what comes beyond that is paid in gems. A
 * subscriber of the UI messages collects what each opened box held, so that boxes, pieces and gems
 * can be held against each other. Leave stands between two readings where a state has to outlast
 * the player's going.
 */
namespace Fairground.Grovil.Tests;

public sealed class PlantTests : Garden
{
    [Fact]
    public void Pieces_open_a_plant_and_raise_it_up_to_its_highest_level()
    {
        // Two of the four pieces are there. Three more make five: four open level 0, and one
        // counts for the next.
        var plant = Plant(0, 5);
        Assert.Equal((-1, 2, 4), (plant.Level, plant.PartsFound, plant.PartsCount));
        plant.UpgradeNTimes(3);
        Assert.Equal((0, 1, 4, 1), (plant.Level, plant.PartsFound, plant.PartsCount, plant.ProfitsLevelBonus));
        Leave(0);
        plant = Plant(0, 5);
        Assert.Equal((0, 1), (plant.Level, plant.PartsFound));

        // 3, 4, 9 and 16 more are all that there is to find.
        plant.UpgradeNTimes(3 + 4 + 9 + 16);
        Assert.Equal((4, 0, 10, 10), (plant.Level, plant.PartsCount, plant.ProfitsLevelBonus, Root.Gems.Value));
        // At the highest level pieces turn into gems: the two payments add 4 * 3 = 12 to the 10
        // that were there.
        plant.UpgradeAt(0);
        Gives.Plant(0, 5).Pay(Payer);
        Leave(0);
        Assert.Equal((4, 0, 10 + 4 * 3), (Plant(0, 5).Level, Plant(0, 5).PartsFound, Root.Gems.Value));
    }

    [Fact]
    public void A_bed_earns_with_the_level_of_its_plant()
    {
        var bed = Fill(0);
        Plant(0).UpgradeNTimes(4);
        Assert.Equal((1, 1.5), (Plant(0).Level, bed.IncomeValue));
    }

    [Fact]
    public void What_is_in_a_box_belongs_to_the_player_at_once()
    {
        var found = new List<FoundPart>();
        StaticType.UI.AddSubscriber(new Finder(found));
        var (common, golden) = (Records.CommonBox.Data!, Records.GoldenBox.Data!);
        Assert.False(common.Buy(Payer, ads: false, null));
        Gives.Boxes(200).Pay(Payer);
        Assert.Equal((200, 200), (Root.LootBoxes.Owned, Value(Records.Boxes)));
        for (var i = 0; i < 200; i++)
            Assert.True(common.Buy(Payer, ads: false, null));
        Assert.False(common.Buy(Payer, ads: false, null));
        // Each duplicate pays 3 gems, so 40 of them would make 10 + 120 = 130.
        var duplicates = found.Count(part => part.IsDuplicate);
        Assert.Equal((200, 0, 10 + 3 * duplicates), (found.Count, Root.LootBoxes.Owned, Root.Gems.Value));
        Assert.InRange(duplicates, 10, 150);

        found.Clear();
        Gives.Some(Records.GoldenBox, 50).Pay(Payer);
        Assert.Equal((50, 0, 0), (found.Count, found.Count(part => part.IsDuplicate), Root.LootBoxes.Owned));
    }

    [Fact]
    public void Each_box_for_gold_costs_three_times_the_last()
    {
        for (var bed = 0; bed < 9; bed++)
            Fill(bed);
        var offer = new ShopItemData(BoxTable.Single.Data!);
        Root.Gold.Increment(1000 + 3000 + 8999);
        for (var i = 0; i < 3; i++)
        {
            // Prices run 1000, 3000, 9000. After two purchases 8999 is left, one too little for
            // the third. Owned then stays at 2, so OneBought isn't called and the price stays at
            // 9000.
            offer.Buy(Payer, confirmed: true);
            if (Root.LootBoxes.Owned > i)
                Root.LootBoxes.OneBought(golden: false);
        }
        Assert.Equal((2, 2, 8999, 9000), (Root.LootBoxes.Owned, Value(Records.Boxes), Root.Gold.Value, offer.Price.Amount));
        Leave(0);
        Assert.Equal(9000, Root.LootBoxes.CurrentPrice);
    }

    sealed class Finder(List<FoundPart> found) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message == Message.OpenBox)
                found.Add(parameters.Get<FoundPart>()!);
        }
    }
}
