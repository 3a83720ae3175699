/*
 * Derives the stats, the rewards and the displayed prices of a night from the one list in pay.
 * Tables declares a stat for each deed and two rewards, coins and experience, whose parameters
 * pair each deed with its worth. Because all of them walk the same list, a deed added there
 * reaches the stats, both rewards and Deeds together.
 */
namespace Fairground.Noxhall;

/// <summary>What a night pays, by what the player has done in it.</summary>
static class PayTable
{
    public const string Match = "stats.match", Repairs = "stats.repairs", Freed = "stats.freed", Escape = "stats.escape",
        Blows = "stats.blows", Knockdowns = "stats.knockdowns", Deaths = "stats.deaths";

    const string Coins = "rewards.match.coins", Experience = "rewards.match.experience";

    /// <summary>A generator counts by the part that he has mended himself.</summary>
    static readonly (string Deed, float Coins, float Experience)[] pay =
    [
        (Match, 20, 200),
        (Repairs, 40, 500), (Freed, 25, 300), (Escape, 60, 800),
        (Blows, 6, 80), (Knockdowns, 12, 150), (Deaths, 30, 400),
    ];

    /// <summary>What each deed pays in coins.</summary>
    public static IEnumerable<(string Deed, float Coins)> Deeds => pay.Select(static deed => (deed.Deed, deed.Coins));

    /// <summary>
    /// These ids have to match the ones that Tables gives to Reward, or the references would point
    /// to no reward declared here.
    /// </summary>
    public static ReferenceGetter[] Rewards => [new(ReferenceType.Rewards, Coins), new(ReferenceType.Rewards, Experience)];

    public static ReferenceCollection[] Tables
    {
        get
        {
            var stats = new ReferenceStats();
            foreach (var (deed, _, _) in pay)
                stats[deed] = new();
            return
            [
                stats,
                new ReferenceRewardsStats
                {
                    Reward(Coins, CommonRecords.SoftCurrency, static deed => deed.Coins),
                    Reward(Experience, CommonRecords.Experience, static deed => deed.Experience),
                },
            ];
        }
    }

    /// <summary>
    /// The deed has to be one of the ids in pay: a counter for another id would name a stat that
    /// Tables doesn't declare and neither reward weighs.
    /// </summary>
    public static StatValueChanger Counter(string deed) => new() { Stat = new(ReferenceType.Stats, deed) };

    static ReferenceRewardStats Reward(
        string id, Record<DataResource> resource, Func<(string Deed, float Coins, float Experience), float> worth)
    {
        var reward = new ReferenceRewardStats { Id = id, ResourceType = ReferenceType.Resources, ResourceId = resource.Id };
        // For coins this gives 20 for the match, 40 for repairs and so on; worth picks the column.
        reward.AdditiveParameters.AddRange(pay.Select(deed => new ParameterValue(deed.Deed, worth(deed))));
        return reward;
    }
}
