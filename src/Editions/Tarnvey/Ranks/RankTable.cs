namespace Fairground.Tarnvey;

/// <summary>The player's ranks. Enemies aim the better the higher he is.</summary>
static class RankTable
{
    /// <summary>Everybody begins with so much experience.</summary>
    public const int Start = 1_000_000;

    /// <summary>What the second rank takes, and how much longer each further step is.</summary>
    const int FirstStep = 700, Longer = 300;

    const int Ranks = 20;

    public static ReferenceRanks Table
    {
        get
        {
            var (ranks, cost, step) = (new ReferenceRanks(), Start, FirstStep);
            for (var rank = 1; rank <= Ranks; rank++)
            {
                ranks.Add(new() { Id = $"ranks.{rank:00}", Name = $"ranks.{rank:00}.name", Cost = cost, Icon = RankBadges.PathOf(rank) });
                (cost, step) = (cost + step, step + Longer);
            }
            return ranks;
        }
    }

    [Template("SystemInstantiator/Ranks")]
    static SceneObject Service() => [new RankSystem { CallPageOnLevelUp = Page.None }, new Promotion()];
}
