/*
 * Keeps the settings window's texts and buttons in step with the player's records. OnStart listens
 * to the toggles and to both purchases that remove the ads button, and AfterShow writes everything
 * anew, which catches the name, id and rating, as nothing here listens to those. The toggles only
 * change their captions here.
 */
namespace Fairground.Rookmere;

public sealed class WindowSettings : Window
{
    public Toggle SoundSwitcherToggle { get; set; } = null!;

    public Toggle MusicSwitcherToggle { get; set; } = null!;

    public Toggle VibrationSwitcherToggle { get; set; } = null!;

    public Label UserNickNameText { get; set; } = null!;

    public Label UserIDText { get; set; } = null!;

    public Label AppVersionText { get; set; } = null!;

    public SceneObject RateUsButton { get; set; } = null!;

    public SceneObject FreeADSButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        SoundSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
        MusicSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
        VibrationSwitcherToggle.Changed.Add(_ => UpdateToggleStrings());
        foreach (var product in new[] { Records.RemoveAds.Data, Records.Vip.Data })
        {
            // A product without data can't be listened to and is left out.
            if (product is not null)
                Listen(product.OnChangedItem, UpdateData);
        }
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateData();
        UpdateToggleStrings();
    }

    void UpdateData()
    {
        AppVersionText.Text = $"{"c_version".Translate()}: {DevelopmentInfo?.Version}";
        UserNickNameText.Text = CommonRecords.Login.Data?.Value ?? "";
        var id = CommonRecords.PlayerId.Data?.Value ?? "";
        // Without an id the line stays empty instead of showing a bare caption.
        UserIDText.Text = id.Length > 0 ? $"{"c_id".Translate()}: {id}" : "";
        // Shown only while the record exists and says he hasn't rated; a missing record hides it.
        RateUsButton.Active = CommonRecords.Rated.Data is { Value: false };
        // The two records differ when missing: without RemoveAds the button is hidden, without Vip
        // it may still show.
        FreeADSButton.Active = Records.RemoveAds.Data is { Count: < 1 } && Records.Vip.Data is not { Count: > 0 };
    }

    void UpdateToggleStrings()
    {
        Write(SoundSwitcherToggle, "sound");
        Write(MusicSwitcherToggle, "music");
        Write(VibrationSwitcherToggle, "vibration");
    }

    /// <summary>
    /// Builds the key from name and state: sound switched off gives caption_sound_off.
    /// </summary>
    static void Write(Toggle toggle, string name) => toggle.GetBelow<Label>()?.ShowKey($"caption_{name}_{(toggle.IsOn ? "on" : "off")}");
}
