namespace Fairground.Fusemark;

/// <summary>
/// The server's copy is ahead with more ships, gems or stardust, or with a good deal more gold that was not merely spent
/// here since. The player is asked then.
/// </summary>
public sealed class ServerProgressComparerHarbolt : ServerProgressComparerBase
{
    const double MoreGold = 0.1;

    public override bool Compare(Dictionary<string, object?> serverData)
    {
        var (units, resources) = (new DataUnitsMerge(), new DataResources());
        units.Load("units", serverData);
        resources.Load("resources", serverData);
        var (serverGold, gold) = Both(CommonRecords.Gold);
        var earned = resources.GetItem<DataResource>(CommonRecords.Gold)?.Score ?? 0;
        return units.Items.Count > Records.Units.Data!.Items.Count
            || IsMore(CommonRecords.Gems) || IsMore(CommonRecords.Premium)
            || earned > CommonRecords.Gold.Data!.Score && (serverGold - gold) / gold > MoreGold;

        bool IsMore(Record<DataResource> resource) => Both(resource) is var (server, local) && server > local;

        (double Server, double Local) Both(Record<DataResource> resource) =>
            (resources.GetItem<DataResource>(resource)?.Value ?? 0, resource.Data!.Value);
    }
}
