namespace Fairground.Runtime;

/// <summary>How a reward changes what there is.</summary>
public enum RRUType
{
    Addition = 0,
    Multiplication = 1,
}

/// <summary>Gives any thing of the player's: what it names decides what it makes of the amount.</summary>
public class ReferenceRewardUniversal : ReferencePrice
{
    public ReferenceRewardUniversal() { }

    public ReferenceRewardUniversal(ReferenceGetter resource, double amount) : base(resource, amount) { }

    public ReferenceRewardUniversal(ReferenceType resourceType, string resourceId, double amount)
        : this(new(resourceType, resourceId), amount) { }

    [Saved("rewardType")]
    public RRUType RewardType { get; set; }

    public override string PriceType => "reward.universal";

    public override double GetAmount(IPayer payer, long count = 1)
    {
        if (RewardType == RRUType.Addition)
            return base.GetAmount(payer, count);
        var present = ReferenceResource?.Data?.AmountValue ?? 0;
        var change = present * (Amount - 1);
        Log.Info($"AMOUNT {present} {Amount} {change}");
        return change;
    }

    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (OtherPrice is { } other)
            other.Do(payer, callback, count);
        else if (payer.GetDatas<DataCollection>(ResourceType)?.GetItem<Data>(ResourceId) is { } data)
            data.Reward(this, payer, count);
        else
            DebugTools.Error(DebugSubject.None, "Resource {0}:{1} is null!!!", ResourceType, ResourceId);
    }

    public override IPrice Clone() => new ReferenceRewardUniversal().From(Serialize());
}

/// <summary>One of several, of which the weights decide.</summary>
public sealed class ReferenceRewardWeight : ReferenceRewardUniversal
{
    public long Weight { get; set; } = 1;

    /// <summary>The key of what stands in place of the amount.</summary>
    public string Text { get; set; } = "";

    public override string GetAmountString(IPayer payer) => Text.Length > 0 ? Text.Translate() : base.GetAmountString(payer);
}
