namespace Fairground.Runtime;

/// <summary>Prices or rewards in a row.</summary>
public abstract class ReferencePriceList<T>() : ReferenceList<T>(ReferenceType.Prices) where T : ReferencePrice
{
    /// <summary>Prices are of one type wherever they are. A table in which a game looks them up has another.</summary>
    public override ReferenceType Type { get; set; } = ReferenceType.Prices;

    /// <summary>Pays one after the other, up to the first that can't be paid. Those before it stay paid.</summary>
    protected bool PayAll(IPayer payer)
    {
        foreach (var price in Records)
        {
            if (!price.Pay(payer))
                return false;
        }
        return true;
    }
}

/// <summary>Prices of any kind. No game uses it yet.</summary>
public sealed class ReferencePrices : ReferencePriceList<ReferencePrice>
{
    /// <summary>By the word that a price's dictionary has for its kind.</summary>
    public static readonly Kinds<ReferencePrice> Kinds = new(new()
    {
        ["price.resource"] = () => new ReferencePriceResource(),
        ["price.resources"] = () => new ReferencePriceResource(),
        ["price.ads"] = () => new ReferencePriceAds(),
        ["reward.slot"] = () => new ReferenceRewardSlot(),
        ["reward.spawn"] = () => new ReferenceRewardSpawn(),
        ["reward.resource"] = () => new ReferenceRewardResource(),
        ["reward.universal"] = () => new ReferenceRewardUniversal(),
    });

    public IReadOnlyList<ReferencePrice> ItemsPrice => Records;

    public override IReference? CreateItem(Dictionary<string, object?>? data)
    {
        var word = data.Extract<string>("priceType");
        var price = Kinds.Make(word, data);
        if (price is null)
            Log.Error($"Try create price '{word}'! Result: ");
        return price;
    }

    public bool Pay(IPayer payer) => PayAll(payer);
}
