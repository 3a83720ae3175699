namespace Fairground.Fusemark;

/// <summary>What ranks, quests, the wheel and the shop have to give.</summary>
static class Gives
{
    /// <summary>What analysts count gifts under.</summary>
    const string Category = "gifts";

    public static ReferenceRewardUniversal Gems(double amount) => Some(CommonRecords.Gems, amount);

    public static ReferenceRewardUniversal Gold(double amount) => Some(CommonRecords.Gold, amount);

    public static ReferenceRewardUniversal Slot => Some(Records.AnySlot, 1);

    /// <summary>On the track: those count below zero.</summary>
    public static ReferenceRewardUniversal Place => Some(Records.AnySlot, -1);

    public static ReferenceRewardUniversal Some(Record thing, double amount) => new(thing, amount) { Category = Category };
}
