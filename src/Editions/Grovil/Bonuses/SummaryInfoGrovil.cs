namespace Fairground.Grovil;

/// <summary>What acts on all beds, and how it is put together.</summary>
public sealed class SummaryInfoGrovil : StaticBehaviour, ISummaryInfo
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

    [Template("SystemInstantiator/SummaryInfo")]
    static SceneObject Service() =>
    [
        new SummaryInfoGrovil
        {
            Summary =
            {
                // Percent for each seed: 2 to begin with.
                new()
                {
                    SettingName = SettingName.Weight,
                    Multiply = false,
                    Addition = 0,
                    Bonuses = [Of(Records.SeedsPercent), Of(Records.SeedsWeight)],
                },
                new()
                {
                    SettingName = SettingName.Earning,
                    Bonuses =
                    [
                        Of(Records.Profits),
                        Of(Records.SeedsProfits),
                        Of(Records.PermanentProfits),
                        Of(Records.Rain),
                        Of(Records.Rainbow),
                        Of(Records.Sun),
                    ],
                },
                new() { SettingName = SettingName.Accelerate, Bonuses = [Of(Records.Acceleration)] },
            },
        },
    ];

    static DataBonusInfo Of(Record record) => new(record.Type, record.Id);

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
