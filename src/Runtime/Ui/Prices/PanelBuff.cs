namespace Fairground.Runtime;

/// <summary>What all bonuses together make of one of the player's numbers: "x1.5". No game uses it yet.</summary>
public sealed class PanelBuff : UIBase
{
    DataBonusSummary? summary;

    public Label? Value { get; set; }

    public SettingName SettingName { get; set; } = SettingName.Speed;

    public void UpdateInfo()
    {
        if (summary is not null)
            Value?.Text = $"x{summary.Bonus.Round(2)}";
    }

    protected override void OnStart()
    {
        summary = SummaryInfo?.GetSummary(SettingName);
        if (summary is null)
            return;
        summary.OnChanged += UpdateInfo;
        UpdateInfo();
    }

    protected override void OnDestroy() => summary?.OnChanged -= UpdateInfo;
}
