using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// Offers for a game to put among its windows, with what it offers:
/// <code>
/// [Template("UI/Parts/Common/NoAds")]
/// static SceneObject NoAds() => OfferCards.NoAds("purchases.removeads");
/// </code>
/// </summary>
public static class OfferCards
{
    /// <param name="purchaseId">The product that removes them.</param>
    /// <param name="textKey">What changes with it, for games where it is more than that.</param>
    public static SceneObject NoAds(string purchaseId, string textKey = "no_ads_text")
    {
        var card = Card(800, 0,
            Title("no_ads_title"),
            Picture(OfferPictures.NoAds, 260),
            Text(textKey),
            MainButton("").Named("Buy").As(out Button buy).As(out Label price),
            Button("offer_later").As(out Button later));
        return new()
        {
            new WindowNoAds
            {
                Pages = { Page.NoAds },
                PurchaseId = purchaseId,
                PriceText = price,
                BtnConfirm = buy,
                BtnCancel = later,
            },
            card,
        };
    }

    /// <summary>A product in its sale.</summary>
    /// <param name="things">What is in it.</param>
    public static SceneObject Vip(string purchaseId, string titleKey, string textKey, params SceneObject[] things)
    {
        var left = Row(Text("vip_left", 36), Caption("", 48).As(out Label time));
        var card = Card(840, 0,
            Title(titleKey),
            Picture(OfferPictures.Crown, 220),
            Row(things),
            Text(textKey),
            left,
            MainButton("").Named("Buy").As(out Button buy).As(out Label price),
            CloseButton());
        return new()
        {
            new WindowVIP
            {
                Pages = { Page.VIP },
                PurchaseId = purchaseId,
                TimeLeftText = time,
                BuyButton = buy,
                ButtonCaption = price,
            },
            card,
        };
    }

    /// <summary>
    /// For a visit to our page in a social network. It is on the page of the languages: a game with both has to give one
    /// of them another page, else it leaves "UI/Parts/Common/Language" out.
    /// </summary>
    public static SceneObject Social(ReferenceRewardUniversal reward)
    {
        var card = Card(800, 0,
            Title("social_title"),
            Picture(OfferPictures.Social, 260),
            Text("social_text"),
            Row(Picture(reward.GetSprite() ?? Icons.Star, 96), Caption("", 72).As(out Label amount)),
            MainButton("social_open", Icons.Heart).As(out Button open),
            CloseButton());
        amount.Text = reward.Amount.ToFormatNumber();
        return new() { new WindowInstagram { Pages = { Page.Instagram }, OkButton = open, Reward = reward }, card };
    }
}
