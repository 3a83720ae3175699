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

    /// <summary>Answers the amount that was drawn, which nobody could ask for a second time.</summary>
    public override List<IPrice> PayResult(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (OtherPrice is { } other)
            return other.PayResult(payer, callback, count);
        if (!Check(payer, count))
            return [];
        var drawn = new ReferenceRewardUniversal(Resource, GetAmount(payer, count)) { Id = Id, Icon = Icon, Category = Category };
        return drawn.PayResult(payer, callback);
    }
}
