/*
 * Ties two volume sliders, a hints toggle and a language dropdown to the player's stored settings.
 * Card builds the controls and hands them to the window, which needs all four by OnStart. OnStart
 * fills the languages, sets the controls and then attaches the handlers that write volumes and
 * hints back, while AfterShow reads the stored values again at each showing.
 */
namespace Fairground.Noxhall;

public sealed class WindowSettingsNoxhall : WindowSettingsBase
{
    static readonly Picture bulb = new Sketch()
        .Solid("M50 9C30 9 18 23 18 41C18 55 28 61 33 72H67C72 61 82 55 82 41C82 23 70 9 50 9Z", 0xFFC531)
        .Solid(Sketch.Box(35, 73, 30, 17, 5), 0xB9C3E0, shade: 3)
        .Light("M30 40Q31 27 42 22")
        .ToPicture("bulb");

    /// <summary>
    /// Runs parallel to the dropdown's options: the index chosen there is looked up here, so both
    /// must keep the same length and order.
    /// </summary>
    readonly List<SystemLanguage> languages = [];

    public Dropdown LanguageSelector { get; set; } = null!;

    public Slider MusicLevel { get; set; } = null!;

    public Slider SoundLevel { get; set; } = null!;

    public Toggle HintsLevel { get; set; } = null!;

    public Button? RestorePurchases { get => RestorePurchaseButton; set => RestorePurchaseButton = value; }

    protected override void OnStart()
    {
        base.OnStart();
        FillLanguages();
        // The sliders and the toggle get their stored values before their handlers are attached,
        // so this first fill writes nothing back through those.
        UpdateControls();
        MusicLevel.Changed.Add(value => CommonRecords.MusicVolume.Data?.Set((double)value));
        SoundLevel.Changed.Add(value => CommonRecords.SoundVolume.Data?.Set((double)value));
        HintsLevel.Changed.Add(value => Records.Hints.Data?.Set(value));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateControls();
    }

    /// <summary>
    /// Without stored data both volumes show as 1 and hints as on, since null is not equal to
    /// false.
    /// </summary>
    void UpdateControls()
    {
        MusicLevel.Value = (float)(CommonRecords.MusicVolume.Data?.Value ?? 1);
        SoundLevel.Value = (float)(CommonRecords.SoundVolume.Data?.Value ?? 1);
        HintsLevel.IsOn = Records.Hints.Data?.Value != false;
        // A current language missing from the list gives -1, which Math.Max turns into 0, the
        // first option.
        if (Localizator is { } localization)
            LanguageSelector.Value = Math.Max(0, languages.IndexOf(localization.CurrentLanguage));
    }

    void FillLanguages()
    {
        // Without a localization service the dropdown gets neither options nor a handler here.
        if (StaticType.Localization.Instance<ILocalization>() is not { } localization)
            return;
        languages.AddRange(localization.GetAvailableLanguages());
        LanguageSelector.Options.Clear();
        LanguageSelector.Options.AddRange(languages.Select(static language => $"lang_{language}".Translate()));
        LanguageSelector.Refresh();
        LanguageSelector.Changed.Add(index => localization.SetSystemLanguage(languages[index]));
    }

    [Template("UI/Parts/Common/Settings")]
    static SceneObject Card()
    {
        var sounds = SettingSlider("settings_sound", Icons.SoundOn).As(out Slider soundLevel);
        var music = SettingSlider("settings_music", Icons.MusicOn).As(out Slider musicLevel);
        var hints = SettingSwitch("settings_hints", bulb).As(out Toggle hintsLevel);
        var language = SettingChoice("settings_language", Icons.Globe).As(out Dropdown selector);
        return SettingsCards.Of(
            new WindowSettingsNoxhall
            {
                SoundLevel = soundLevel,
                MusicLevel = musicLevel,
                HintsLevel = hintsLevel,
                LanguageSelector = selector,
            },
            sounds, music, hints, language, RestoreButton(), RateButton(), VersionLine());
    }
}
