namespace Fairground.Rookmere;

/// <summary>What the player has of something to collect.</summary>
public class DataObjectPellix : DataSelectableObject
{
    DataPurchase? dataPurchase;

    [Saved("bought")]
    public bool Bought { get; private set; }

    /// <summary>He was told that it is unlocked.</summary>
    [Saved("show")]
    public bool Show { get; private set; }

    /// <summary>Unlocked in this run, and he hasn't looked at it yet.</summary>
    public bool FirstTimeAvailable { get; set; }

    public override ReferenceObjectPellix? Reference => base.Reference as ReferenceObjectPellix;

    /// <summary>The product that unlocks it; null when none does.</summary>
    public DataPurchase? DataPurchase => dataPurchase ??=
        Reference is { PurchaseId.Length: > 0 } design ? ReferenceType.Purchases.GetNamed<DataPurchase>(design.PurchaseId) : null;

    public bool Available(IPayer payer)
    {
        if (Bought || DataPurchase?.Count > 0)
            return true;
        if (Reference is not { ObjectGroup: not ObjectGroup.Uniform } design)
            return false;
        return design.Requirement?.Check(payer) ?? (!design.CanBuy && DataPurchase is null);
    }

    /// <summary>For money. Whoever buys it wears it.</summary>
    public bool Buy(IPayer payer)
    {
        if (Reference is not { } design || !design.PriceResource.Pay(payer))
            return false;
        Own();
        return true;
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Own();
        return base.Reward(price, payer, 1);
    }

    public void SetShow(bool value)
    {
        Show = value;
        Send();
    }

    void Own()
    {
        Bought = true;
        (DataCollection as DataObjectsPellix)?.SetCurrent(this);
        Send();
    }
}

/// <inheritdoc/>
public sealed class DataUnitPellix : DataObjectPellix
{
    public override ReferenceUnitPellix? Reference => base.Reference as ReferenceUnitPellix;

    /// <summary>A price can also be to have this outfit.</summary>
    public override bool CheckPay(IPrice? price, IPayer payer, long count) =>
        price is not null && (price.ResourceType == Type && price.ResourceId == ReferenceId ? Available(payer) : price.Check(payer));
}

/// <inheritdoc/>
public sealed class DataEffectPellix : DataObjectPellix
{
    public override ReferenceEffectPellix? Reference => base.Reference as ReferenceEffectPellix;
}
