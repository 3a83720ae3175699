/*
 * Shows the state with a picture and a text that learn of it differently: ShowPicture is handed
 * the state, while UpdateText asks IsOn, so the controls must be set before the text is renewed.
 */
namespace Fairground.Runtime;

// How the switch shows whether it is on.
public sealed partial class UIToggle
{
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
        // Without a weight for the present state the label keeps the one it has, perhaps that of
        // the other state.
        label.Weight = (IsOn ? OnFont : OffFont) ?? label.Weight;
    }

    void ShowPicture(bool state)
    {
        if (TargetImage is null)
            return;
        // Being on without a picture for it falls through to the off picture and its tint.
        if (state && OnOptionSprite is not null)
            (TargetImage.Picture, TargetImage.Tint) = (OnOptionSprite, OnSpriteColor);
        else if (OffOptionSprite is not null)
            (TargetImage.Picture, TargetImage.Tint) = (OffOptionSprite, OffSpriteColor);
    }
}
