namespace Fairground.Grovil;

/// <summary>What seeds, and what was bought for them, make of the income of all beds: now, and after a decision.</summary>
public readonly record struct SeedsOutlook(double Now, double Then)
{
    /// <summary>What a seed is worth at the beginning of each season, whatever was bought in the one before.</summary>
    public const double PercentPerSeed = 2;

    /// <summary>Below it nobody is advised to give up a season.</summary>
    const double WorthASeason = 1.1;

    public bool IsLoss => Then < Now;

    /// <summary>The player reads two different numbers.</summary>
    public bool IsChange => Times(Then) != Times(Now);

    public bool IsWorthASeason => Then >= Now * WorthASeason;

    static double Seeds => Records.Seeds.Data?.Value ?? 0;

    static double Weight => BehaviourBase.SummaryInfo?.GetSummary(SettingName.Weight)?.Bonus ?? 0;

    static double Profits => Records.SeedsProfits.Data!.GetBonus(SettingName.Earning) + 1;

    /// <summary>The market pays so many more.</summary>
    public static SeedsOutlook NextSeason(double more) => new(Of(Seeds, PercentPerSeed), Of(Seeds + more, PercentPerSeed));

    /// <summary>So many more in the season under way.</summary>
    public static SeedsOutlook With(double more) => new(Profits * Of(Seeds, Weight), Profits * Of(Seeds + more, Weight));

    /// <summary>The seeds are spent, and the grade acts.</summary>
    public static SeedsOutlook Buying(DataBonusGrovil bonus, ReferenceBonusGrade grade)
    {
        var weight = Weight + grade.Settings.ValueOf(SettingName.Weight) - bonus.GetBonus(SettingName.Weight);
        var profits = bonus.ReferenceId == Records.SeedsProfits ? grade.Settings.ValueOf(SettingName.Earning) + 1 : Profits;
        return new(Profits * Of(Seeds, Weight), profits * Of(Seeds - grade.Price.Amount, weight));
    }

    public override string ToString() => IsChange ? $"{Times(Now)} → {Times(Then)}" : Times(Now);

    static double Of(double seeds, double percent) => 1 + Math.Max(0, seeds) * percent / 100;

    static string Times(double factor) => factor < 100 ? $"{Math.Round(factor, 2)}X" : $"{factor.ToFormatNumberGrovil(3)}X";
}
