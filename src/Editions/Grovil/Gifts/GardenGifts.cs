namespace Fairground.Grovil;

/// <summary>What only the garden has to give.</summary>
static class GardenGifts
{
    /// <summary>Pieces that open a plant, or bring one that is open a good way on.</summary>
    const int WholePlant = 4;

    extension(Gives)
    {
        public static ReferenceRewardUniversal Boxes(int amount) => Gives.Some(Records.CommonBox, amount);

        /// <summary>What all gardeners pick in two hours.</summary>
        public static ReferenceRewardUniversal TwoHours => Gives.Some(ShopTable.TwoHours, 1);

        /// <summary>Everything earns three times as much for good.</summary>
        public static ReferenceRewardUniversal PermanentProfits => Gives.Some(Records.PermanentProfits, 1);

        public static ReferenceRewardUniversal Plant(int bed, int place) =>
            new(new(ReferenceType.Plants, PlantTable.IdOf(bed, place)), WholePlant);

        /// <summary>One that is drawn while the game runs.</summary>
        public static ReferenceRewardUniversal AnyPlant => Gives.Plant(0, 0);
    }
}
