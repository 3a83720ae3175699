/*
 * Lays out the settings card and ties it to the game in two ways. The sound and music switches
 * each carry a component of their own that knows which record it serves, while the four buttons
 * are handed to a WindowSettingsQuiblo.
 */
namespace Fairground.Quiblo;

static class SettingsCard
{
    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        // As assigns its out variable before the arguments of With are evaluated, so a switch can
        // be named and used in one chain.
        var card = Card(760, 0,
            Title("settings_title"),
            Toggle("settings_sound").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = CommonRecords.Sounds }),
            Toggle("settings_music").As(out Toggle music).With(new VolumeSwitch { Toggle = music, Volume = CommonRecords.MusicVolume }),
            Button("settings_language", Icons.Globe).As(out Button language),
            Button("settings_no_ads", Icons.Film).As(out Button noAds),
            Button("settings_restore", Icons.Restart).As(out Button restore),
            Button("settings_rate", Icons.Star).As(out Button rate),
            CloseButton());
        return new()
        {
            new WindowSettingsQuiblo
            {
                Pages = { Page.Settings },
                BtnLanguage = language,
                BtnAds = noAds,
                BtnPurchases = restore,
                BtnRateUs = rate,
            },
            card,
        };
    }
}
