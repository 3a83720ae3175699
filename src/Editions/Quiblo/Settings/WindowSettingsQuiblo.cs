/*
 * Gives the buttons of WindowSettingsBase the names used here: each property stores nothing itself
 * but reads and writes the inherited one, so the base works with whatever the card sets.
 */
namespace Fairground.Quiblo;

public sealed class WindowSettingsQuiblo : WindowSettingsBase
{
    public Button? BtnPurchases { get => RestorePurchaseButton; set => RestorePurchaseButton = value; }

    public Button? BtnAds { get => RemoveADSButton; set => RemoveADSButton = value; }

    public Button? BtnRateUs { get => RateUsButton; set => RateUsButton = value; }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Card() => SettingsCards.Of(
        new WindowSettingsQuiblo(), SoundSwitch(), MusicSwitch(), LanguageButton(), NoAdsButton(), RestoreButton(), RateButton());
}
