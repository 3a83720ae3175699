using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// Windows for what only some games have. A game that wants one puts it among its own:
/// <code>
/// [Template("UI/Parts/Common/NoAds")]
/// static SceneObject NoAds() => OfferCards.NoAds("purchases.removeads");
/// </code>
/// </summary>
public static class OfferCards
{
    /// <param name="purchaseId">The product that removes them.</param>
    public static SceneObject NoAds(string purchaseId)
    {
        var card = Card(800, 0,
            Title("no_ads_title"),
            Picture(OfferPictures.NoAds, 260),
            Text("no_ads_text"),
            MainButton("").Named("Buy").As(out Button buy).As(out Label price),
            Button("offer_later").As(out Button later));
        return new()
        {
            new WindowNoAds { Pages = { Page.NoAds }, PurchaseId = purchaseId, BtnConfirm = buy, BtnCancel = later, PriceText = price },
            card,
        };
    }
}
