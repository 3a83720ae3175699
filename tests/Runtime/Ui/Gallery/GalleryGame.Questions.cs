using Fairground.Runtime;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    public const string RemoveAds = "purchases.removeads";

    static IEnumerable<Exhibit> Questions => [new(Page.Language) { Name = "Language" }, new(Page.RateUs), new(Page.NoAds)];

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(RemoveAds);
}
