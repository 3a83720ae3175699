namespace Fairground.Runtime;

/// <summary>An offer: one price for one reward.</summary>
public abstract class ReferenceActionBase(ReferencePrice price) : Reference
{
    public virtual ReferencePrice Price { get; set; } = price;

    public ReferenceRewardUniversal Reward { get; set; } = new();

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("reward", Reward.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Reward = new ReferenceRewardUniversal().From(data.Extract<Dictionary<string, object?>>("reward"));
    }
}

/// <summary>One that is paid with a resource.</summary>
public sealed class ReferenceAction() : ReferenceActionBase(new ReferencePriceResource())
{
    public override Dictionary<string, object?> Serialize() => base.Serialize().With("price", Price.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Price.Deserealize(data.Extract<Dictionary<string, object?>>("price"));
    }
}

/// <summary>One that is paid by watching an advertisement.</summary>
public sealed class ReferenceActionADS() : ReferenceActionBase(new ReferencePriceAds());

public sealed class ReferenceActions() : ReferenceTable<ReferenceAction>(ReferenceType.Actions);

public sealed class ReferenceActionsADS() : ReferenceTable<ReferenceActionADS>(ReferenceType.Actions);

/// <inheritdoc cref="ReferenceAction"/>
public sealed class DataAction : Data
{
    public long RewardSummary { get; private set; }

    public override ReferenceAction? Reference => base.Reference as ReferenceAction;

    public bool Buy(IPayer payer) =>
        Reference is { } offer && offer.Price.Pay(payer) && offer.Reward.Pay(payer, count: (long)offer.Reward.Amount);

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("reward", RewardSummary);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        RewardSummary = data.Extract<long>("reward");
    }
}

public sealed class DataActions() : DataTable<DataAction>(ReferenceType.Actions);
