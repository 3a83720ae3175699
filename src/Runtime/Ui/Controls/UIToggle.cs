using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// A switch for a flag of the player's. It may be operated by a toggle, by a button or by a slider that has only two
/// ends; a picture and a text can show how it stands.
/// </summary>
public sealed class UIToggle : UIBase
{
    DataBool? data;
    int soundFrame = -1;

    public Toggle? Toggle { get; set; }

    public Button? Button { get; set; }

    public Slider? Slider { get; set; }

    /// <summary>A number of the sound library; -1 for none.</summary>
    public int SoundOnButtonClick { get; set; } = SoundId.Click;

    /// <summary>Told with each change.</summary>
    public Message Message { get; set; } = Message.None;

    public string DataBoolId { get; set; } = CommonRecords.Sounds;

    bool IsOn => Toggle?.IsOn ?? (Slider is not null ? Slider.Value > 0.5f : data?.Value == true);

    protected override void OnStart()
    {
        data = ReferenceType.Bools.GetData<DataBool>(DataBoolId);
        if (data is not null)
        {
            SetControls(data.Value);
            Button?.Clicked.Add(OnButtonClick);
            Listen(data.OnChangedItem, UpdateState);
        }
        Toggle?.Changed.Add(OnChange);
        Slider?.Changed.Add(OnChange);
        // The sound library speaks for the switch.
        Toggle?.Get<ClickSound>()?.Sound = null;
        ShowPicture(IsOn);
        UpdateText();
    }

    public void OnButtonClick()
    {
        var state = !IsOn;
        if (Toggle is null && Slider is null)
            OnChange(state);
        else
            SetControls(state);
        PlaySound();
    }

    public void OnChange(bool value)
    {
        ProcessData(value);
        UpdateData(value);
        PlaySound();
    }

    public void OnChange(float value) => OnChange(value > 0.5f);

    /// <summary>Tells the others and keeps it for the next start.</summary>
    public void ProcessData(bool state)
    {
        if (Message != Message.None)
            StaticType.UI.Reaction(Message, state);
        data?.Set(state);
    }

    public void UpdateState()
    {
        if (data is not null)
            UpdateData(data.Value);
    }

    public void UpdateData(bool state)
    {
        ShowPicture(state);
        SetControls(state);
        UpdateText();
        PlaySound();
    }

    /// <summary>One click changes several things, each of which asks for the sound: it is heard once.</summary>
    public void PlaySound()
    {
        if (SoundOnButtonClick < 0 || soundFrame == Time.Frame)
            return;
        soundFrame = Time.Frame;
        Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
    }

    void SetControls(bool state)
    {
        Slider?.Value = state ? 1 : 0;
        Toggle?.IsOn = state;
    }

    // How the switch shows whether it is on.

    public Image? TargetImage { get; set; }

    public Picture? OnOptionSprite { get; set; }

    public Color OnSpriteColor { get; set; } = Color.White;

    public Picture? OffOptionSprite { get; set; }

    public Color OffSpriteColor { get; set; } = Color.White;

    public Label? TargetTextContainer { get; set; }

    public string OnTextKey { get; set; } = "On";

    public FontWeight? OnFont { get; set; }

    public string OffTextKey { get; set; } = "Off";

    public FontWeight? OffFont { get; set; }

    public void UpdateText()
    {
        if (TargetTextContainer is not { } label)
            return;
        label.ShowKey(IsOn ? OnTextKey : OffTextKey);
        label.Weight = (IsOn ? OnFont : OffFont) ?? label.Weight;
    }

    void ShowPicture(bool state)
    {
        if (TargetImage is null)
            return;
        if (state && OnOptionSprite is not null)
            (TargetImage.Picture, TargetImage.Tint) = (OnOptionSprite, OnSpriteColor);
        else if (OffOptionSprite is not null)
            (TargetImage.Picture, TargetImage.Tint) = (OffOptionSprite, OffSpriteColor);
    }
}
