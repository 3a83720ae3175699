/*
 * Sets up the earnings leaderboard, its usual members and its rewards in gems. The leaderboard
 * finds its rewards by the key in Rewards, so both entries must use the same one.
 */
namespace Fairground.Fusemark;

/// <summary>Who earns the most gold, and what the places are worth.</summary>
static class TopTable
{
    const string Rewards = "rewards.place.tournament";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceTops { [Records.Earnings] = new() { Entered = true, UpdateOnChange = true, RewardsId = Rewards } },
        new ReferenceMembers { ["members.usual"] = new() },
        new ReferenceRewardsPlaceContainer
        {
            [Rewards] = new()
            {
                Rewards = { Place(1, 1, 200), Place(2, 2, 120), Place(3, 3, 80), Place(4, 10, 40), Place(11, 50, 20), Place(51, 250, 10) },
            },
        },
    ];

    /// <summary>
    /// Both ends of the range count: Place(4, 10, 40) covers places 4 to 10 with 40 gems. The rows
    /// above join without gap or overlap up to 250, so moving one bound means moving its neighbour.
    /// </summary>
    static ReferenceRewardPlace Place(int first, int last, int gems) => new()
    {
        Place = first,
        MaxPlace = last,
        Order = first,
        ResourceType = ReferenceType.Resources,
        ResourceId = CommonRecords.Gems,
        Amount = gems,
        Category = "tournament",
    };
}
