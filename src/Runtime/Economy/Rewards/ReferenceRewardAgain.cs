namespace Fairground.Runtime;

/// <summary>A reward that the player can have once more for watching an advertisement.</summary>
public abstract class ReferenceRewardAgain : ReferenceRewardUniversal
{
    public ReferencePriceAds PriceAds { get; set; } = new();

    public bool Get(IPayer payer, Action<bool>? callback)
    {
        Pay(payer);
        return true;
    }

    /// <summary>After the advertisement.</summary>
    public void OnPayComplete(IPayer payer, bool result, int count)
    {
        for (var i = 0; result && i < count; i++)
            Pay(payer);
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("priceAds", PriceAds.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            PriceAds = new ReferencePriceAds().From(data.Extract<Dictionary<string, object?>>("priceAds"));
    }
}
