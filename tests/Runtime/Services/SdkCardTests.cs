namespace Fairground.Runtime.Tests;

public sealed class SdkCardTests
{
    [Fact]
    public void Advertisements_and_the_store_fit_into_every_window()
    {
        PageWalk.Check("Advertisement", game => AdCard.Open(AdSdk.Rewarded, "unit"));
        PageWalk.Check(
            "Store", game => StoreCard.Open(new StoreProduct("gems", default, "A very large bag of gems", null, 99.99m, "USD"), _ => { }));
    }
}
