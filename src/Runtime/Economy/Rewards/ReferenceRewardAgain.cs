namespace Fairground.Runtime;

/// <summary>A reward that the player can have once more for watching an advertisement.</summary>
public abstract class ReferenceRewardAgain : ReferenceRewardUniversal
{
    [Saved("priceAds")]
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
}
