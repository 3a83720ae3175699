using Fairground.Runtime;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    public const string RemoveAds = "purchases.removeads";

    static IEnumerable<Exhibit> Questions =>
    [
        new("Settings", () => OpenSettings("Sound")) { Leave = "options_cancel" },
        new("Pictures", () => OpenSettings("Video")) { Leave = "options_ok" },
        new("About", () => OpenSettings("About")) { Leave = "options_ok" },
        new(Page.Language) { Name = "Language" },
        new(Page.RateUs) { Leave = "offer_later" },
        new(Page.NoAds) { Leave = "offer_later" },
    ];

    [Template("UI/Parts/Common/Settings")]
    static SceneObject Settings() => SettingsCard.Of(OptionsGroupType.Game, OptionsGroupType.Sound, OptionsGroupType.Video, OptionsGroupType.About);

    static void OpenSettings(string group)
    {
        StaticType.UI.Reaction(Message.ToSettings);
        UIBase.DelayedAction(0.1f, () => Scenes.First<WindowSettings>()!.Object.Descendant($"options_{group}")!.Get<Toggle>()!.IsOn = true);
    }

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(RemoveAds);
}
