/*
 * Ties a price to a reward, so that a payer's purchase is one call. The tables hold the offers,
 * and a DataAction finds its own through Reference. Its Buy charges the offer's price first and
 * hands out the reward only if that succeeds.
 */
namespace Fairground.Runtime;

/// <summary>An offer: one price for one reward.</summary>
public abstract class ReferenceActionBase(ReferencePrice price) : Reference
{
    public virtual ReferencePrice Price { get; set; } = price;

    [Saved("reward")]
    public ReferenceRewardUniversal Reward { get; set; } = new();
}

/// <summary>One that is paid with a resource.</summary>
public sealed class ReferenceAction() : ReferenceActionBase(new ReferencePriceResource())
{
    /// <summary>
    /// Price has no Saved mark, so it is written by hand, under the key that Deserealize reads.
    /// </summary>
    public override Dictionary<string, object?> Serialize() => base.Serialize().With("price", Price.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        // Fills the price object already there, which keeps its class; null data leaves it
        // untouched.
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
    [Saved("reward")]
    public long RewardSummary { get; private set; }

    public override ReferenceAction? Reference => base.Reference as ReferenceAction;

    /// <summary>
    /// False without a ReferenceAction or when the price isn't paid. The cast drops fractions: an
    /// Amount of 2.7 gives a count of 2.
    /// </summary>
    public bool Buy(IPayer payer) =>
        Reference is { } offer && offer.Price.Pay(payer) && offer.Reward.Pay(payer, count: (long)offer.Reward.Amount);
}

public sealed class DataActions() : DataTable<DataAction>(ReferenceType.Actions);
