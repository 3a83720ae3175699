/*
 * Builds the settings window and the two questions asked before leaving the game or a match.
 * Settings and Exit first make a card, catching its controls through out variables or finding them
 * by name, and then hand them to a window component that sits beside the card under one scene
 * object. The card has to come first, since the window is filled from it. FromGame and FromMatch
 * go through Exit and differ in their texts and in the pages they lead to.
 */
namespace Fairground.Rookmere;

static class SettingsScreens
{
    [Template("UI/Parts/Base/Settings")]
    static SceneObject Settings()
    {
        // The window finds the buttons Rate and No ads by these names further down, so a name
        // changed here has to change there too.
        var card = Card(820, 0,
            Title("settings_title"),
            Toggle("caption_sound_on").As(out Toggle sounds).With(new UIToggle { Toggle = sounds, DataBoolId = CommonRecords.Sounds }),
            Toggle("caption_music_on").As(out Toggle music).With(new VolumeSwitch { Toggle = music, Volume = CommonRecords.MusicVolume }),
            Toggle("caption_vibration_on").As(out Toggle vibration).With(new UIToggle { Toggle = vibration, DataBoolId = Records.Vibration }),
            Row(Button("settings_language", Icons.Globe).Size(340, 116).Opens(Page.Language), Button("settings_rate", Icons.Star).Named("Rate").Size(340, 116).Opens(Page.RateUs)),
            Row(Button("settings_no_ads", Icons.Film).Named("No ads").Size(340, 116).Opens(Page.NoAds), Button("settings_quit", Icons.Close).Named("Quit").Size(340, 116).Opens(Page.ExitMenu)),
            Column(Caption("", 36).Named("Nickname").As(out Label nickname), Text("", 30).Named("Id").As(out Label id), Text("", 30).Named("Version").As(out Label version)),
            CloseButton());
        // He has written it himself.
        nickname.IsPlain = true;
        return new()
        {
            new WindowSettings
            {
                Pages = { Page.Settings }, SoundSwitcherToggle = sounds, MusicSwitcherToggle = music, VibrationSwitcherToggle = vibration, UserNickNameText = nickname,
                UserIDText = id, AppVersionText = version, RateUsButton = card.Descendant("Rate")!, FreeADSButton = card.Descendant("No ads")!,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/Exit")]
    static SceneObject FromGame() => Exit("exit_game", "", Page.None, Page.Base);

    [Template("UI/Parts/Battle/Exit")]
    static SceneObject FromMatch() => Exit("exit_match", "exit_match_text", Page.Base, Page.Battle);

    /// <summary>
    /// With Page.None as goTo, leaving quits the game. The cancel page is where staying leads, and
    /// it also tells WindowExit whether a match lies behind the question: time stands still only
    /// for Page.Battle.
    /// </summary>
    static SceneObject Exit(string question, string text, Page goTo, Page cancel)
    {
        // Only developers can change these, and only where there are cars.
        var isTrial = DevelopmentInfo.IsForDevelopers && cancel == Page.Battle;
        // Outside a trial the default leaves all three null. The card then gets null in their
        // places, and WindowExit gets null sliders and labels, which it passes over.
        var (radius, hold, slip) = isTrial ? (Trial("exit_joystick"), Trial("exit_hold"), Trial("exit_slip")) : default;
        var card = Card(900, 0,
            Title(question), text.Length > 0 ? Text(text) : null, radius, hold, slip,
            Row(Button("exit_leave").Named("Leave").As(out Button leave), MainButton("exit_stay").Named("Stay").With(new EnterKey()).As(out Button stay)));
        return new()
        {
            new WindowExit
            {
                Pages = { Page.ExitMenu }, GoToPage = goTo, CancelPage = cancel, PageOnClose = cancel, ExitButton = leave, CancelButton = stay,
                JoystickRadius = radius?.GetBelow<Slider>(), JoystickRadiusLabel = NumberOf(radius),
                DriftExtremum = hold?.GetBelow<Slider>(), DriftExtremumLabel = NumberOf(hold),
                DriftAsymptote = slip?.GetBelow<Slider>(), DriftAsymptoteLabel = NumberOf(slip),
            },
            new Canvas { Order = CanvasOrder.Questions }, card,
        };
    }

    /// <summary>
    /// NumberOf finds the label by the name Number, as a direct child of this row.
    /// </summary>
    static SceneObject Trial(string name) => Row(Slider(name).Grows(1, 0), Caption("", 40).Named("Number").Size(100, 60));

    static Label? NumberOf(SceneObject? trial) => trial?.Child("Number")?.Get<Label>();
}
