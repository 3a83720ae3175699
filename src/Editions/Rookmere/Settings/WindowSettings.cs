/*
 * Builds the settings card and keeps its texts up to date. Card makes the switches and labels and
 * hands them to the window, OnStart ties the captions to the switches, and AfterShow writes name
 * and id afresh each time the window is shown.
 */
namespace Fairground.Rookmere;

/// <summary>Tells those who report a fault also who they are.</summary>
public sealed class WindowSettings : WindowSettingsBase
{
    public Toggle SoundSwitcherToggle { get; set; } = null!;

    public Toggle MusicSwitcherToggle { get; set; } = null!;

    public Toggle VibrationSwitcherToggle { get; set; } = null!;

    public Label UserNickNameText { get; set; } = null!;

    public Label UserIDText { get; set; } = null!;

    /// <summary>
    /// Another name for VersionText, with no store of its own: setting either sets both.
    /// </summary>
    public Label? AppVersionText { get => VersionText; set => VersionText = value; }

    public Button? FreeADSButton { get => RemoveADSButton; set => RemoveADSButton = value; }

    protected override string WrittenVersion => $"{"c_version".Translate()}: {DevelopmentInfo?.Version}";

    protected override void OnStart()
    {
        base.OnStart();
        SoundSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
        MusicSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
        VibrationSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UserNickNameText.Text = CommonRecords.Login.Data?.Value ?? "";
        var id = CommonRecords.PlayerId.Data?.Value ?? "";
        // Without an id the line stays empty, rather than showing a caption with nothing behind
        // it.
        UserIDText.Text = id.Length > 0 ? $"{"c_id".Translate()}: {id}" : "";
        // Changed reports later switches; the captions also have to be right before the first of
        // them.
        UpdateToggleStrings();
    }

    void UpdateToggleStrings()
    {
        Write(SoundSwitcherToggle, "sound");
        Write(MusicSwitcherToggle, "music");
        Write(VibrationSwitcherToggle, "vibration");
    }

    /// <summary>
    /// Builds the key from name and state, sound switched off giving caption_sound_off, so each
    /// name needs both an on and an off text. A toggle with no label below it is passed over.
    /// </summary>
    static void Write(Toggle toggle, string name) => toggle.GetBelow<Label>()?.ShowKey($"caption_{name}_{(toggle.IsOn ? "on" : "off")}");

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Card()
    {
        SceneObject sounds = SoundSwitch().As(out Toggle soundToggle), music = MusicSwitch().As(out Toggle musicToggle);
        var vibration = VibrationSwitch(Records.Vibration).As(out Toggle vibrationToggle);
        var player = Turning(
            Caption("", 36).Named("Nickname").As(out Label nickname), Text("", 30).Named("Id").As(out Label id), VersionLine());
        // He has written it himself.
        nickname.IsPlain = true;
        // These properties start as null despite their types, and OnStart and AfterShow use them
        // unchecked, so each must be set here.
        var window = new WindowSettings
        {
            SoundSwitcherToggle = soundToggle,
            MusicSwitcherToggle = musicToggle,
            VibrationSwitcherToggle = vibrationToggle,
            UserNickNameText = nickname,
            UserIDText = id,
        };
        return SettingsCards.Of(
            window, sounds, music, vibration, LanguageButton(), NoAdsButton(), RestoreButton(), RateButton(), LeaveButton(), player);
    }
}
