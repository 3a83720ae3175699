namespace Fairground.Fusemark;

/// <summary>
/// The server's copy is ahead with more ships, gems or stardust, or with a good deal more gold. The player is asked then.
/// </summary>
public sealed class ServerProgressComparerHarbolt : ServerProgressComparerBase
{
    const double MoreGold = 0.1;

    public override bool Compare(Dictionary<string, object?> serverData)
    {
        var (units, resources) = (new DataUnitsMerge(), new DataResources());
        units.Load("units", serverData);
        resources.Load("resources", serverData);
        return units.Items.Count > Records.Units.Data!.Items.Count
            || HasMore(resources, CommonRecords.Gems) || HasMore(resources, CommonRecords.Premium)
            || HasMore(resources, CommonRecords.Gold, MoreGold);
    }
}
