/*
 * Pays a reward straight into a DataResource of the payer's. Do finds the table, then the balance,
 * and logs an error if either is missing; subclasses change only how much is added, by overriding
 * GetAmount.
 */
namespace Fairground.Runtime;

/// <summary>Adds to a balance, and knows nothing else.</summary>
public class ReferenceRewardResource : ReferencePrice
{
    public override string PriceType => "reward.resource";

    public override void Do(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        // A reward that names no resource is passed over silently, not reported as an error.
        if (ResourceId.Length == 0)
            return;
        if (payer.GetDatas<DataResources>(ResourceType) is not { } resources)
            Log.Error($"Data Resources is NULL: {ResourceType}");
        else if (resources.GetItem<DataResource>(ResourceId) is not { } resource)
            Log.Error($"Data Resources is NULL: {ResourceType}=>{ResourceId}");
        else
            resource.Increment(GetAmount(payer));
    }

    public override IPrice Clone() => new ReferenceRewardResource().From(Serialize());
}

/// <summary>What the player earns in that time.</summary>
public sealed class ReferenceRewardEarning : ReferenceRewardResource
{
    [Saved("seconds")]
    public long Seconds { get; set; } = 14400;

    /// <summary>The table that earns.</summary>
    public ReferenceType ReferenceType { get; set; } = ReferenceType.Slots;

    /// <summary>
    /// Do adds this to the balance: at 2 a second, the default 14400 seconds give 28800. A payer
    /// without that table gets 0.
    /// </summary>
    public override double GetAmount(IPayer payer, long count = 1) =>
        (payer.GetDatas<DataCollection>(ReferenceType)?.EarningPerSecond ?? 0) * Seconds;
}
