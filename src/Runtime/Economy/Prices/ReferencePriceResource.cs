namespace Fairground.Runtime;

/// <summary>A fixed price, paid with whatever it names.</summary>
public class ReferencePriceResource : ReferencePrice
{
    public ReferencePriceResource() { }

    public ReferencePriceResource(ReferenceGetter resource, double amount) : base(resource, amount) { }

    public ReferencePriceResource(ReferenceType resourceType, string resourceId, double amount)
        : this(new(resourceType, resourceId), amount) { }

    public override string PriceType => "price.resource";

    /// <summary>Units are asked for by the piece: how many there are stands before how many it takes.</summary>
    public override string GetAmountString(IPayer payer)
    {
        if (ResourceType != ReferenceType.Units)
            return base.GetAmountString(payer);
        return ReferenceResource?.Data is { } owned ? $"{(long)owned.AmountValue}/{GetAmount(payer)}" : $"{GetAmount(payer)}";
    }

    public override bool Check(IPayer payer, long count = 1)
    {
        if (GetData(payer) is { } data)
            return data.CheckPay(this, payer, 1);
        DebugTools.Error(DebugSubject.None, "{0} data is null!", Id);
        return false;
    }

    public override IPrice Clone() => new ReferencePriceResource().From(Serialize());
}

/// <summary>The same with what the player has of it beside it.</summary>
public sealed class ReferencePriceCard : ReferencePriceResource
{
    public override string PriceType => "price.card";

    public override string GetAmountString(IPayer payer) => $"{GetData(payer)?.AmountValue ?? 0}/{GetAmount(payer)}";
}
