namespace Fairground.Fusemark;

static class ServerTable
{
    /// <summary>What the best captain of a week has earned, as a power of ten.</summary>
    const int BestEarnings = 21;

    static readonly string[] captains =
    [
        "Captain Gull", "Old Anchor", "Marlin", "Saltbeard", "Coral", "Tidewater", "Barnacle", "Skipper Ray", "Pearl", "Driftwood",
        "Mistral", "Kelpie", "Harpoon", "Lady Squall", "Bosun Finn", "Nautilus", "Compass Rose", "Seadog", "Ebb", "Lantern", "Cutlass",
        "Plankton", "Admiral Tuna", "Windlass",
    ];

    /// <summary>The tables that make a player: with them he goes on from another device. The leaderboard comes from there too.</summary>
    [Template("SystemInstantiator/Server")]
    static SceneObject Service() =>
    [
        new ServerCrowd { Names = captains, BestPowers = { [Records.Earnings] = BestEarnings } },
        new ScoreSender(),
        new BackendAPI
        {
            Game = ProjectName.Harbolt,
            Senders =
            {
                new("resources", ReferenceType.Resources),
                new("strings", ReferenceType.Strings),
                new("purchases", ReferenceType.Purchases),
                new("units", ReferenceType.Units),
                new("slots", ReferenceType.Slots),
                new("permanentBonuses", ReferenceType.PermatentBonuses),
                new("timeBonuses", ReferenceType.TimeBonuses),
                new("randomBonuses", ReferenceType.RandomBonuses),
                new("roulettes", ReferenceType.LootBoxes),
                new("quests", ReferenceType.Quests),
                new("tutorials", ReferenceType.Tutorials),
                new("features", ReferenceType.Features),
                new("tops", ReferenceType.Tops),
            },
        },
    ];
}
