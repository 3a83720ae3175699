namespace Fairground.Rookmere;

static class ServerTable
{
    /// <summary>Of what no table holds.</summary>
    public const string Progress = "progress";

    /// <summary>The tables that make a player: with them he goes on from another device. The leaderboards come from there too.</summary>
    [Template("SystemInstantiator/Server")]
    static SceneObject Service() =>
    [
        new ServerCrowd { Names = Nicknames.All, Bests = { [TopTable.Wins] = 40, [TopTable.Kills] = 360, [TopTable.Event] = 16 } },
        new ServerRounds { Daily = { TopTable.Event } },
        new ScoreSender(),
        new BackendAPI
        {
            Game = ProjectName.Rookmere,
            HardCurrency = CommonRecords.Money,
            Timer = 15,
            Senders =
            {
                new("resources", ReferenceType.Resources),
                new("strings", ReferenceType.Strings),
                new("purchases", ReferenceType.Purchases),
                new("units", ReferenceType.Units),
                new("effects", ReferenceType.Effects),
                new("quests", ReferenceType.Quests),
                new("longs", ReferenceType.Longs),
                new("bools", ReferenceType.Bools),
                new("rewardsCounter", ReferenceType.RewardsCounter),
                new("features", ReferenceType.Features),
                new("events", ReferenceType.GameEvents),
                new("seasons", ReferenceType.Seasons),
                new("tops", ReferenceType.Tops),
                new(Progress, Kept.Serialize),
            },
        },
    ];
}

/// <summary>
/// The server's copy is ahead with more experience, outfits or money. The player is asked then.
/// </summary>
public sealed class ServerProgressComparerRookmere : ServerProgressComparerBase
{
    public override bool Compare(Dictionary<string, object?> serverData)
    {
        var (units, resources) = (new DataUnitsPellix(), new DataResources());
        units.Load("units", serverData);
        resources.Load("resources", serverData);
        return Kept.ExperienceIn(serverData) > Kept.Experience.Value
            || Bought(units) > Bought(Records.Skins.Data!) || HasMore(resources, CommonRecords.Money);

        static int Bought(DataUnitsPellix outfits) => outfits.Items.Count(static item => item is DataUnitPellix { Bought: true });
    }
}
