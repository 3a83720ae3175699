namespace Fairground.Fusemark;

/// <summary>
/// The server's copy is ahead with more ships, experience, gems or stardust, or with a good deal more gold: the player is asked.
/// </summary>
public sealed class ServerProgressComparerHarbolt : ServerProgressComparerBase
{
    const double MoreGold = 0.1;

    public override bool Compare(Dictionary<string, object?> serverData)
    {
        var (units, resources) = (new DataUnitsMerge(), new DataResources());
        units.Load("units", serverData);
        resources.Load("resources", serverData);
        return Known(units) > Known(Records.Units.Data!) || HasMore(resources, CommonRecords.Experience)
            || HasMore(resources, CommonRecords.Gems) || HasMore(resources, CommonRecords.Premium)
            || HasMore(resources, CommonRecords.Gold, MoreGold);

        // Each table has a record of every ship.
        static int Known(DataUnitsMerge ships) => ships.Items.Count(static ship => ship is DataUnitMerge { OwnNumber: > 0 });
    }
}
