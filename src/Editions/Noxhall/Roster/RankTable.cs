namespace Fairground.Noxhall;

/// <summary>The player's ranks. Each brings coins and a card for everybody whom he has, some of them a box or gems.</summary>
static class RankTable
{
    const int Ranks = 30, CoinsEach = 25, Gems = 10, GemsEvery = 5;

    /// <summary>Experience in all; from the last of them on each step is 1000 longer than the one before.</summary>
    static readonly int[] first = [0, 1000, 2500, 4000, 6500, 10_000, 14_500];

    public static ReferenceRanks Table
    {
        get
        {
            var ranks = new ReferenceRanks { InstantReward = false };
            var (cost, step) = (0, 0);
            for (var rank = 1; rank <= Ranks; rank++)
            {
                step = rank <= first.Length ? first[rank - 1] - cost : step + 1000;
                cost += step;
                ranks.Add(Rank(rank, cost));
            }
            return ranks;
        }
    }

    [Template("SystemInstantiator/Ranks")]
    static SceneObject Service() => [new RankSystem()];

    static ReferenceRank Rank(int rank, int cost)
    {
        var next = new ReferenceRank { Name = $"{rank}", Cost = cost };
        if (rank == 1)
            return next;
        next.Rewards.Add(new(CommonRecords.SoftCurrency, CoinsEach * rank));
        next.Rewards.Add(new ReferenceRewardFriends { Id = "rewards.cards", Icon = "UI/Icons/card", Amount = 1 });
        if (rank % 2 == 0)
            next.Rewards.Add(new(ReferenceType.LootBoxes, BoxTable.Wooden, 1));
        if (rank % GemsEvery == 0)
            next.Rewards.Add(new(CommonRecords.HardCurrency, Gems));
        return next;
    }
}
