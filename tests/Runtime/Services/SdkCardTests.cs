/*
 * Opens the advertisement card and the store card through PageWalk.Check, each once Localization
 * has run for a frame; the store card gets a long product name to make the fit harder.
 */
namespace Fairground.Runtime.Tests;

public sealed class SdkCardTests
{
    [Fact]
    public void Advertisements_and_the_store_fit_into_every_window()
    {
        Check("Advertisement", static () => AdCard.Open(AdSdk.Rewarded, "unit"));
        var gems = new StoreProduct("gems", default, "A very large bag of gems", null, 99.99m, "USD");
        Check("Store", () => StoreCard.Open(gems, static _ => { }));
    }

    static void Check(string name, Action open) => PageWalk.Check(name, game =>
    {
        game.Add(new SceneObject { new Localization() });
        game.Frames(1);
        open();
    });
}
