namespace Fairground.Runtime;

/// <summary>A price that falls while a timer runs: for those who don't want to wait.</summary>
public sealed class ReferencePriceTime : ReferencePriceResource
{
    [Saved("requirementTime")]
    public RequirementTimeResource Requirement { get; set; } = new();

    [Saved("minAmount")]
    public double MinAmount { get; set; } = 1;

    [Saved("maxAmount")]
    public double MaxAmount { get; set; } = 2;

    /// <summary>How long the timer runs.</summary>
    public long Seconds { get => Requirement.Seconds; set => Requirement.Seconds = value; }

    /// <summary>Long after its end, the timer would make a gift of it.</summary>
    public override double GetAmount(IPayer payer, long count = 1)
    {
        var left = 1 - Requirement.Percent(payer);
        return MathF.Max(0, MathF.Ceiling((float)(MinAmount + left * (MaxAmount - MinAmount))));
    }
}
