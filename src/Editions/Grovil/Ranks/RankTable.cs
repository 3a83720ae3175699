namespace Fairground.Grovil;

/// <summary>The player's levels, what experience they take and what he gets for each.</summary>
static class RankTable
{
    const int Levels = 100;

    /// <summary>From there on each level takes a good part more than the one before.</summary>
    const int SteepFrom = 40;

    /// <summary>Bed and place of the plants that levels 2, 4, 6 and so on open.</summary>
    static readonly (int Bed, int Place)[] plants =
    [
        (0, 1), (1, 1), (2, 1), (3, 1), (0, 2), (4, 1), (1, 2), (5, 1), (2, 2), (3, 2), (6, 1), (4, 2), (0, 3),
        (5, 2), (1, 3), (7, 1), (2, 3), (3, 3), (6, 2), (4, 3), (8, 1), (5, 3), (7, 2), (6, 3), (8, 2),
    ];

    public static ReferenceRanks Table
    {
        get
        {
            var table = new ReferenceRanks();
            for (var level = 1; level <= Levels; level++)
                table.Add(Rank(level));
            return table;
        }
    }

    [Template("SystemInstantiator/Ranks")]
    static SceneObject Service() => [new RankSystem { CallPageOnLevelUp = Page.None }];

    static ReferenceRank Rank(int level)
    {
        // The gems come first: the window of a new level shows the first gift large.
        var rank = new ReferenceRank { Name = $"{level}", Cost = CostOf(level), Rewards = { Gives.Gems(level % 5 == 0 ? 20 : 5) } };
        rank.Rewards.Add(Gives.Boxes(level % 2 == 0 ? 1 : level % 5 == 0 ? 3 : 2));
        if (level % 2 == 0 && plants.ElementAtOrDefault(level / 2 - 1) is var (bed, place) && level / 2 <= plants.Length)
            rank.Rewards.Add(Gives.Plant(bed, place));
        return rank;
    }

    static double CostOf(int level)
    {
        var steps = Math.Min(level, SteepFrom) - 1;
        var cost = (14 * Math.Pow(steps, 2.2) + 90 * steps) * Math.Pow(1.06, Math.Max(0, level - SteepFrom));
        return Math.Round(cost / 50) * 50;
    }
}
