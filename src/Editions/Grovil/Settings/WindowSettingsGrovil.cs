/*
 * Puts the settings card together from switches and buttons around its window, which keeps the
 * rate button in the base's RateUsButton.
 */
namespace Fairground.Grovil;

public sealed class WindowSettingsGrovil : WindowSettingsBase
{
    public Button? BtnRate { get => RateUsButton; set => RateUsButton = value; }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Card() => SettingsCards.Of(
        new WindowSettingsGrovil(),
        SoundSwitch(),
        MusicSwitch(),
        SettingButton("settings_stat", Icons.Trophy, Page.Stat),
        LanguageButton(),
        RestoreButton(),
        RateButton());
}
