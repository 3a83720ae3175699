namespace Fairground.Runtime;

/// <summary>What ranks, quests, wheels and shops have to give: <c>Rewards = { Gives.Gems(5), Gives.Some(Records.Key, 1) }</c>.</summary>
public static class Gives
{
    /// <summary>What analysts count gifts under.</summary>
    const string Category = "gifts";

    public static ReferenceRewardUniversal Gold(double amount) => Some(CommonRecords.Gold, amount);

    public static ReferenceRewardUniversal Gems(double amount) => Some(CommonRecords.Gems, amount);

    public static ReferenceRewardUniversal Experience(double amount) => Some(CommonRecords.Experience, amount);

    public static ReferenceRewardUniversal Some(Record thing, double amount) => new(thing, amount) { Category = Category };
}
