/*
 * Builds the settings card and keeps the game paused for as long as it is shown. AfterShow and
 * AfterHide both go through Pause, whose flag lets only real changes out to the UI. The page to
 * return to is kept in savedPageToClose: Reaction and AfterShow fill it, and Close moves it into
 * PageOnClose just before the base class closes the window.
 */
namespace Fairground.Valdren;

/// <summary>Nothing moves while the player is here.</summary>
public sealed class WindowSettingsHoppelValdren : WindowSettingsBase
{
    Page savedPageToClose;
    bool isPausing;

    public Button? ReloadBattleButton { get; set; }

    public Label? ReloadText { get; set; }

    public Image? ReloadIcon { get; set; }

    public ReferenceGetter RemoveADSData { get; init; } = Records.RemoveAds;

    /// <summary>
    /// Purchase data that is missing doesn't match the pattern, so the answer is then false, as it
    /// is after one purchase.
    /// </summary>
    protected override bool SeesAds => RemoveADSData.GetData<DataPurchase>() is { Count: < 1 };

    protected override void Init()
    {
        base.Init();
        ReloadBattleButton?.OnPress(Reload);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.LastPage && parameters.Get<Page>() is var page)
            PageOnClose = savedPageToClose = page;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<Page>(1) is var page and not Page.None)
            savedPageToClose = page;
        else if (savedPageToClose != Page.None)
            PageOnClose = savedPageToClose;
        // There is nothing to begin anew in the menu.
        ReloadBattleButton?.Object.Active = parameters.Get<Page>() == Page.FastMenu;
        // It leads to the menu, once there is one.
        var leadsHome = Records.Stages.Data?.CurrentStage > 0;
        // Without stage data the comparison above is false, so the button offers a restart.
        ReloadText?.Key = leadsHome ? "fail_menu" : "settings_again";
        // Of the two only the arrow takes the colour of the words.
        ReloadIcon?.Picture = leadsHome ? Icons.Home : Icons.Restart;
        // The right side is evaluated only when there is an icon, and may then need ReloadText
        // too: Card sets both together.
        ReloadIcon?.Tint = leadsHome ? Color.White : ReloadText!.Tint;
        Pause(true);
    }

    // Also when another page takes its place.
    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Pause(false);
    }

    public override void Close(float timeout, params object?[] parameters)
    {
        // The right side is read before either is assigned, so the page is handed over and
        // forgotten in one step.
        if (savedPageToClose != Page.None)
            (PageOnClose, savedPageToClose) = (savedPageToClose, Page.None);
        base.Close(timeout);
    }

    void Pause(bool isPause)
    {
        // Showing twice sends one message, and hiding without a pause sends none.
        if (isPausing == isPause)
            return;
        isPausing = isPause;
        StaticType.UI.Reaction(Message.PauseGame, isPause, isPause);
    }

    static void Reload()
    {
        StaticType.UI.Reaction(Message.Reload);
        GameControllerValdren.Pause();
    }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Card()
    {
        var again = SettingButton("settings_again", Icons.Restart).As(out Button reload).As(out Label text).As(out Image icon);
        return SettingsCards.Of(
            new WindowSettingsHoppelValdren
            {
                Pages = { Page.Settings, Page.FastMenu },
                ReloadBattleButton = reload,
                ReloadText = text,
                ReloadIcon = icon,
            },
            SoundSwitch(), MusicSwitch(), again, LanguageButton(), NoAdsButton(), RestoreButton(), RateButton(), VersionLine());
    }
}
