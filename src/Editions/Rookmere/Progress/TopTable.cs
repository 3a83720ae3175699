/*
 * Describes three leaderboards, each scored by one number record from Records, and builds the
 * money rewards for a range of places. The boards share a single RewardsId, so they all refer to
 * the same set of rewards.
 */
namespace Fairground.Rookmere;

/// <summary>Who has won and killed most.</summary>
static class TopTable
{
    public const string Wins = "tops.wins", Kills = "tops.kills", Event = "tops.event", Rewards = "rewards.place.tournament";

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceTops { [Wins] = By(Records.WinsTournament), [Kills] = By(Records.KillsTournament), [Event] = By(Records.EventScore) },
        new ReferenceMembers { ["members.usual"] = new() },
    ];

    /// <summary>
    /// Order repeats the first place, so ranges sort from the top: Place(4, 10, 50) has Order 4.
    /// </summary>
    public static ReferenceRewardPlace Place(int first, int last, int money) => new()
    {
        Place = first,
        MaxPlace = last,
        Order = first,
        ResourceType = ReferenceType.Resources,
        ResourceId = CommonRecords.Money,
        Amount = money,
        Category = "tournament",
    };

    static ReferenceTop By(Record score) => new()
    {
        ScoreReferenceType = score.Type,
        ScoreReferenceId = score,
        SplitByPow = false,
        Entered = true,
        UpdateOnChange = true,
        RewardsId = Rewards,
    };
}
