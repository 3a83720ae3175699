namespace Fairground.Grovil;

/// <summary>Everything that ranks, quests, ladders of gifts and the shop have to give.</summary>
static class Gives
{
    /// <summary>What analysts count gifts under.</summary>
    const string Category = "gifts";

    /// <summary>Pieces that open a plant, or bring one that is open a good way on.</summary>
    const int WholePlant = 4;

    public static ReferenceRewardUniversal Gems(int amount) => Some(CommonRecords.Gems, amount);

    public static ReferenceRewardUniversal Experience(int amount) => Some(CommonRecords.Experience, amount);

    public static ReferenceRewardUniversal Boxes(int amount) => Some(Records.CommonBox, amount);

    /// <summary>What all gardeners pick in two hours.</summary>
    public static ReferenceRewardUniversal TwoHours => Some(ShopTable.TwoHours, 1);

    /// <summary>Everything earns three times as much for good.</summary>
    public static ReferenceRewardUniversal PermanentProfits => Some(Records.PermanentProfits, 1);

    public static ReferenceRewardUniversal Plant(int bed, int place) => Plant(PlantTable.IdOf(bed, place));

    /// <summary>One that is drawn while the game runs.</summary>
    public static ReferenceRewardUniversal AnyPlant => Plant(PlantTable.IdOf(0, 0));

    public static ReferenceRewardUniversal Some(Record thing, double amount) => new(thing, amount) { Category = Category };

    static ReferenceRewardUniversal Plant(string id) => new(new(ReferenceType.Plants, id), WholePlant);
}
