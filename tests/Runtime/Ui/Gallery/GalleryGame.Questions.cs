/*
 * Supplies the gallery with the settings windows, the choice of a language and the questions about
 * rating and ads. Three entries open the same settings window at different groups through
 * OpenSettings; the others request a page of their own. Settings, GameSettings and NoAds build
 * windows for the paths in their Template attributes.
 */
using Fairground.Runtime;
using static Fairground.Runtime.SettingsRows;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    /// <summary>
    /// Also the key of the row in GalleryGame.Tables that has RemovesAds set.
    /// </summary>
    public const string RemoveAds = "purchases.removeads";

    static IEnumerable<Exhibit> Questions =>
    [
        new("Settings", () => OpenSettings("Sound")),
        new("Pictures", () => OpenSettings("Video")),
        new("About", () => OpenSettings("About")),
        new(Page.FastMenu) { Name = "Settings of a game" },
        new(Page.Language) { Name = "Language" },
        new(Page.RateUs),
        new(Page.NoAds),
    ];

    [Template("UI/Parts/Common/Settings")]
    static SceneObject Settings() => OptionsCards.Of(
        OptionsGroupType.Sound, OptionsGroupType.Video, OptionsGroupType.About);

    [Template("UI/Parts/Common/GameSettings")]
    static SceneObject GameSettings() => SettingsCards.Of(
        new WindowSettingsBase { Pages = { Page.FastMenu } },
        SoundSwitch(), MusicSwitch(), VibrationSwitch(CommonRecords.Sounds), SettingSlider("option_all", Icons.SoundOn),
        SettingChoice("option_quality", Icons.Palette),
        LanguageButton(), NoAdsButton(), RestoreButton(), RateButton(), TermsButton(), LeaveButton(), VersionLine());

    /// <summary>
    /// The group has to be one that Settings lists, since its name becomes part of the toggle's:
    /// "Sound" looks for "options_Sound".
    /// </summary>
    static void OpenSettings(string group)
    {
        StaticType.UI.Reaction(Message.ToSettings);
        // The toggle can be found once the window stands in the scene, so the choice of the group
        // waits 0.1 seconds after the request.
        UIBase.DelayedAction(0.1f, () =>
            Scenes.First<WindowSettings>()!.Object.Descendant($"options_{group}")!.Get<Toggle>()!.IsOn = true);
    }

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(RemoveAds);
}
