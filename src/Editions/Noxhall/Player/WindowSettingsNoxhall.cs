/*
 * Connects the controls of the settings window with the saved records and the localization.
 * OnStart fills the controls before it adds their handlers; from then on each change goes straight
 * to its record, with no button to confirm. AfterShow reads the records again, so the window shows
 * what they hold at that moment.
 */
namespace Fairground.Noxhall;

public sealed class WindowSettingsNoxhall : Window
{
    /// <summary>
    /// In the same order as the options of LanguageSelector, because the chosen index is looked up
    /// here.
    /// </summary>
    readonly List<SystemLanguage> languages = [];

    public Label VersionText { get; set; } = null!;

    public Dropdown LanguageSelector { get; set; } = null!;

    public Slider MusicLevel { get; set; } = null!;

    public Slider SoundLevel { get; set; } = null!;

    public Toggle HintsLevel { get; set; } = null!;

    public Button RestorePurchases { get; set; } = null!;

    public Button RateUsButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        FillLanguages();
        UpdateControls();
        MusicLevel.Changed.Add(value => CommonRecords.MusicVolume.Data?.Set((double)value));
        SoundLevel.Changed.Add(value => CommonRecords.SoundVolume.Data?.Set((double)value));
        HintsLevel.Changed.Add(value => Records.Hints.Data?.Set(value));
        RestorePurchases.Clicked.Add(() => RestorePurchases.Transform.TweenScale(static () => StaticType.UI.Reaction(Message.RestoreTransactions)));
        RateUsButton.Clicked.Add(() => RateUsButton.Transform.TweenScale(() => StaticType.UI.Reaction(Message.RequestPage, Page.RateUs, Pages[0])));
        // The button to rate the game also reacts while the window is open, as soon as the record
        // changes.
        if (CommonRecords.Rated.Data is { } rated)
            Listen(rated.OnChangedItem, UpdateRate);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateControls();
        UpdateRate();
        VersionText.Text = $"v{DevelopmentInfo?.Version}";
    }

    void UpdateControls()
    {
        // Without a record the volume counts as full.
        MusicLevel.Value = (float)(CommonRecords.MusicVolume.Data?.Value ?? 1);
        SoundLevel.Value = (float)(CommonRecords.SoundVolume.Data?.Value ?? 1);
        // Only a stored false turns the hints off; a missing record counts as on.
        HintsLevel.IsOn = Records.Hints.Data?.Value != false;
    }

    /// <summary>
    /// Shown only while the record exists and is false; without a record the button is hidden.
    /// </summary>
    void UpdateRate() => RateUsButton.Object.Active = CommonRecords.Rated.Data is { Value: false };

    /// <summary>
    /// Meant to run once, from OnStart: another call would append the languages again and add a
    /// second handler.
    /// </summary>
    void FillLanguages()
    {
        if (StaticType.Localization.Instance<ILocalization>() is not { } localization)
            return;
        languages.AddRange(localization.GetAvailableLanguages());
        LanguageSelector.Options.Clear();
        LanguageSelector.Options.AddRange(languages.Select(static language => $"lang_{language}".Translate()));
        // IndexOf gives -1 for a language that isn't in the list, and Max turns that into 0, the
        // first option.
        LanguageSelector.Value = Math.Max(0, languages.IndexOf(localization.CurrentLanguage));
        LanguageSelector.Refresh();
        // Added after Value is set, so the first selection doesn't set the language again.
        LanguageSelector.Changed.Add(index => localization.SetSystemLanguage(languages[index]));
    }
}
