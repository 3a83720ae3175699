/*
 * Lays out the settings card and hands the window behaviour the controls it has to work with,
 * while the language, rating and ad buttons open their pages by themselves.
 */
namespace Fairground.Rovanta;

static class SettingsCard
{
    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        var card = Card(760, 0,
            Title("settings_title"),
            Toggle("settings_sound").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = CommonRecords.Sounds }),
            Toggle("settings_vibration").As(out Toggle vibration).With(new UIToggle { Toggle = vibration, DataBoolId = Records.Vibration }),
            Button("settings_language", Icons.Globe).Opens(Page.Language),
            Button("settings_restore", Icons.Restart).As(out Button restore),
            Button("settings_rate", Icons.Star).Opens(Page.RateUs).Named("Rate"),
            Button("settings_no_ads", Icons.Film).Opens(Page.NoAds).Named("No ads"),
            Text("", 32).As(out Label version),
            CloseButton());
        // The card must be built first: it fills the out variables and gives two buttons the names
        // "Rate" and "No ads", by which they are found here. Rename them in both places.
        return new()
        {
            new WindowSettingsRovanta
            {
                Pages = { Page.Settings },
                Version = version,
                RestorePurchaseButton = restore,
                RateUsButton = card.Descendant("Rate"),
                AdsButton = card.Descendant("No ads"),
            },
            card,
        };
    }
}
