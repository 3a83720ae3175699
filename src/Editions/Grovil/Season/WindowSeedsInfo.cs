namespace Fairground.Grovil;

/// <summary>What seeds are good for.</summary>
public sealed class WindowSeedsInfo : WindowGrovil
{
    /// <summary>Of one seed.</summary>
    public Label? Value1 { get; set; }

    /// <summary>Of all.</summary>
    public Label? Value2 { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Value1?.Text = $"{SeedsInfo.PercentPerSeed}%";
        Value2?.Text = $"{SeedsInfo.TotalPercent.ToFormatNumberGrovil(3)}%";
    }
}

/// <summary>What seeds make of all earnings, as players read it.</summary>
static class SeedsInfo
{
    /// <summary>Bonuses raise it.</summary>
    public static double PercentPerSeed => Math.Truncate(BehaviourBase.SummaryInfo?.GetSummary(SettingName.Weight)?.Bonus ?? 0);

    public static double TotalPercent => Math.Round(Records.Seeds.Data?.Value ?? 0) * PercentPerSeed;
}
