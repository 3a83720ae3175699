namespace Fairground.Runtime;

/// <summary>What acts on a game's numbers, and how it is put together.</summary>
public sealed class BonusSummaries : StaticBehaviour, ISummaryInfo
{
    Dictionary<SettingName, DataBonusSummary>? dictionary;

    /// <summary>Of two for one setting the later counts.</summary>
    public List<DataBonusSummary> Summary { get; } = [];

    public override StaticType StaticType => StaticType.SummaryInfo;

    public DataBonusSummary? GetSummary(SettingName settingName)
    {
        dictionary ??= ByName();
        if (!dictionary.TryGetValue(settingName, out var summary))
            Log.Error($"Summary '{settingName}' was not found!");
        return summary;
    }

    Dictionary<SettingName, DataBonusSummary> ByName()
    {
        var found = new Dictionary<SettingName, DataBonusSummary>();
        foreach (var summary in Summary)
        {
            summary.Init();
            found[summary.SettingName] = summary;
        }
        return found;
    }
}
