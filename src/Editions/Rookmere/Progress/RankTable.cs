namespace Fairground.Rookmere;

/// <summary>The player's ranks. They go by the places in which he ends, and his rivals aim the better the higher he is.</summary>
static class RankTable
{
    const int Ranks = 30;

    const int FirstStep = 12;

    public static ReferenceRanks Table
    {
        get
        {
            var ranks = new ReferenceRanks();
            for (var rank = 1; rank <= Ranks; rank++)
            {
                var next = new ReferenceRank
                {
                    Name = $"{rank}",
                    Cost = FirstStep * (rank - 1) * (rank - 1),
                    Icon = RankPictures.PathOf(rank),
                };
                if (rank > 1)
                    next.Rewards.Add(new(CommonRecords.Money, 50 + 25 * rank));
                ranks.Add(next);
            }
            return ranks;
        }
    }

    /// <summary>What the places of a match earn; the last row is for those who died.</summary>
    public static ReferenceRewardsPlaceContainer Places => new()
    {
        [Records.SessionPlaces] = new()
        {
            Rewards = { Place(1, 1, 40), Place(2, 2, 25), Place(3, 3, 15), Place(4, 6, 8), Place(7, 14, 5), Place(-1, -1, 5) },
        },
        [TopTable.Rewards] = new() { Rewards = { TopTable.Place(1, 1, 1000), TopTable.Place(2, 3, 500), TopTable.Place(4, 10, 200) } },
    };

    /// <summary>What the list of a match says that the others have earned: what those had in their pockets whom they have beaten.</summary>
    public static ReferenceRewardsStats Match => new()
    {
        new()
        {
            Id = Records.MatchReward,
            ResourceType = ReferenceType.Resources,
            ResourceId = CommonRecords.Money,
            AdditiveParameters = { new("kills", 30) },
            PriceAds = new() { Id = "prices.result", PlacementId = "result" },
        },
    };

    [Template("SystemInstantiator/Ranks")]
    static SceneObject Service() => [new RankSystem { ShowRankOnGot = false }];

    static ReferenceRewardPlace Place(int first, int last, int experience) => new()
    {
        Place = first,
        MaxPlace = last,
        Order = first,
        ResourceType = ReferenceType.Resources,
        ResourceId = CommonRecords.Experience,
        Amount = experience,
    };
}

/// <summary>Badges: their metal gets nobler, and their chevrons more.</summary>
static class RankPictures
{
    const string Folder = "UI/Icons/Ranks/";

    const int Chevrons = 3;

    static readonly uint[] metals = [0xD08A5E, 0xB9C3E0, 0xFFC531, 0x5CC8FF, 0xC07BFF];

    static IEnumerable<string> Names => Enumerable.Range(0, metals.Length * Chevrons).Select(number => $"{number}");

    public static Picture First => Badge("0")!;

    public static string PathOf(int rank) => $"{Folder}{Math.Min((rank - 1) / 2, metals.Length * Chevrons - 1)}";

    [Resource(Folder + "*", Names = nameof(Names))]
    static Picture? Badge(string name)
    {
        if (!int.TryParse(name, out var number) || number >= metals.Length * Chevrons)
            return null;
        var badge = new Sketch().Solid("M50 6L90 20V52Q90 80 50 95Q10 80 10 52V20Z", metals[number / Chevrons], 6);
        for (var i = 0; i <= number % Chevrons; i++)
            badge.Stroke($"M33 {80 - i * 13}L50 {67 - i * 13}L67 {80 - i * 13}", 0xFFFFFF, 8);
        return badge.ToPicture($"rank {name}");
    }
}
