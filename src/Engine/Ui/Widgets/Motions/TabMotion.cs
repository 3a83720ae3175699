/*
 * Blends a tab's box and label between two surfaces when its toggle changes. OnStart finds the
 * parts and shows the toggle's state without a transition; OnUpdate then moves the shown part
 * towards 0 or 1 through Show, which alone stores it.
 */
namespace Fairground.Engine;

/// <summary>Lifts the chosen tab out of the ground that all of them lie on, and shows what belongs to it.</summary>
public sealed class TabMotion : Component
{
    const float Haste = 22;

    Toggle toggle = null!;
    Box box = null!;
    Label? label;
    float shown = float.NaN;

    public UiSurface? Off { get; set; }

    public UiSurface? On { get; set; }

    public SceneObject? Page { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnStart()
    {
        toggle = Get<Toggle>()!;
        box = Get<Box>()!;
        label = GetBelow<Label>();
        Show(toggle.IsOn ? 1 : 0);
    }

    protected internal override void OnUpdate()
    {
        var wanted = toggle.IsOn ? 1f : 0;
        if (Page is not null)
            Page.Active = toggle.IsOn;
        if (shown != wanted)
            Show(Easing.Towards(shown, wanted, Haste, near: 0.02f));
    }

    void Show(float part)
    {
        shown = part;
        box.Tint = Color.White.WithAlpha(part);
        if (label is null || Off is null || On is null)
            return;
        label.Tint = Color.Lerp(Off.Text, On.Text, part);
        // A text look isn't blended but swapped halfway: at 0.49 it is still Off's, at 0.5 On's.
        label.Look = part < 0.5f ? Off.Lettering : On.Lettering;
    }
}
