namespace Fairground.Runtime;

/// <summary>Comes by chance, and with an amount that is drawn anew each time that somebody asks for it.</summary>
public sealed class ReferenceRewardRandom : ReferenceRewardUniversal
{
    public float Probability { get; set; } = 1;

    public double MinAmount { get; set; }

    public double MaxAmount { get; set; } = 10;

    public override string PriceType => "reward.random";

    public override string GetAmountString(IPayer payer) => $"{MinAmount}-{MaxAmount}";

    public override bool Check(IPayer payer, long count = 1) => Chance.Value < Probability;

    public override double GetAmount(IPayer payer, long count = 1) =>
        Math.Round(MinAmount + Chance.Value * (MaxAmount - MinAmount));

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("probability", (double)Probability)
        .With("minAmount", MinAmount)
        .With("maxAmount", MaxAmount);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Probability = (float)data.Extract<double>("probability");
        MinAmount = data.Extract<double>("minAmount");
        MaxAmount = data.Extract<double>("maxAmount");
    }
}
