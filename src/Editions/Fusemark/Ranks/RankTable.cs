namespace Fairground.Fusemark;

/// <summary>The player's ranks: the experience that they take, and the room, gold and gems that they bring.</summary>
static class RankTable
{
    const int Ranks = 110;

    /// <summary>From the given rank on each step takes so much, and more with each further one.</summary>
    static readonly (int From, int First, int More)[] steps =
    [
        (2, 10, 25), (4, 50, 10), (12, 105, 0), (31, 170, 50), (38, 950, 5), (74, 2700, 90),
    ];

    static readonly int[] slots = [2, 4, 5, 7, 9, 11, 15, 19, 25, 38];
    static readonly int[] places = [3, 6, 10, 17, 22, 31, 46];

    /// <summary>Some seconds of a ship that the player has by then.</summary>
    static readonly Curve gold = new()
    {
        [2] = 60 * ShipTable.IncomeOf(3),
        [5] = 60 * ShipTable.IncomeOf(7),
        [10] = 60 * ShipTable.IncomeOf(11),
        [20] = 85 * ShipTable.IncomeOf(15),
        [30] = 120 * ShipTable.IncomeOf(18),
        [38] = 350 * ShipTable.IncomeOf(22),
        [50] = 680 * ShipTable.IncomeOf(30),
        [72] = 970 * ShipTable.IncomeOf(37),
        [90] = 1300 * ShipTable.IncomeOf(43),
        [110] = 1800 * ShipTable.IncomeOf(49),
    };

    public static ReferenceRanks Table
    {
        get
        {
            // They fly to their counters when the player has seen what he gets.
            var (table, cost) = (new ReferenceRanks { InstantReward = false }, 0);
            for (var rank = 1; rank <= Ranks; rank++)
            {
                cost += StepTo(rank);
                table.Add(Rank(rank, cost));
            }
            return table;
        }
    }

    [Template("SystemInstantiator/Ranks")]
    static SceneObject Service() => [new RankSystem()];

    static int StepTo(int rank)
    {
        var (from, first, more) = steps.LastOrDefault(step => step.From <= rank);
        return first + more * (rank - from);
    }

    static ReferenceRank Rank(int number, int cost)
    {
        var rank = new ReferenceRank { Name = $"{number}", Cost = cost };
        if (number == 1)
            return rank;
        var (hasSlot, hasPlace) = (slots.Contains(number), places.Contains(number));
        if (hasSlot)
            rank.Rewards.Add(Gives.Some(Records.AnySlot, 1));
        // Places on the track count below zero.
        if (hasPlace)
            rank.Rewards.Add(Gives.Some(Records.AnySlot, -1));
        if (number % 2 == 1 && !hasSlot && !hasPlace)
            rank.Rewards.Add(Gives.Gems(5 + number / 20 * 5));
        rank.Rewards.Add(Gives.Gold(Curve.Neat(gold.At(number))));
        return rank;
    }
}
