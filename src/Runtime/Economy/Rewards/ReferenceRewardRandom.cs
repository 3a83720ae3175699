namespace Fairground.Runtime;

/// <summary>Comes by chance, and with an amount that is drawn anew each time that somebody asks for it.</summary>
public class ReferenceRewardRandom : ReferenceRewardUniversal
{
    [Saved("probability")]
    public float Probability { get; set; } = 1;

    [Saved("minAmount")]
    public double MinAmount { get; set; }

    [Saved("maxAmount")]
    public double MaxAmount { get; set; } = 10;

    public override string PriceType => "reward.random";

    public override string GetAmountString(IPayer payer) => $"{MinAmount}-{MaxAmount}";

    public override bool Check(IPayer payer, long count = 1) => Chance.Value < Probability;

    public override double GetAmount(IPayer payer, long count = 1) =>
        Math.Round(MinAmount + Chance.Value * (MaxAmount - MinAmount));
}
