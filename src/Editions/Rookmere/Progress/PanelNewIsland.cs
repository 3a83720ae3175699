/*
 * Announces a new town with a blinking caption and closes by itself, while a second window darkens
 * what lies behind. The blinking lasts as long as the panel is enabled; AfterShow writes the
 * town's name and sets the closing time.
 */
namespace Fairground.Rookmere;

/// <summary>Calls out that there is a new place, and goes.</summary>
public sealed class PanelNewIsland : Window
{
    const float BlinkSeconds = 0.4f;

    static readonly Color red = Color.Hex(0xFF3B3B);

    Routine? blinking;

    public Label CaptionLabel { get; set; } = null!;

    public float DefaultShowTime { get; set; } = 3;

    protected override void OnEnable() => blinking = Run(Blink());

    protected override void OnDisable() => blinking?.Stop();

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        CaptionLabel.Text = string.Format("island_title".Translate(), Numbers.Game.Town?.TownName.Translate());
        Close(DefaultShowTime);
    }

    IEnumerator<Wait> Blink()
    {
        while (true)
        {
            // The tint itself remembers the phase: red and white change places every 0.4 seconds,
            // a full turn taking 0.8. Only OnDisable ends the loop.
            CaptionLabel.Tint = CaptionLabel.Tint == red ? Color.White : red;
            yield return Wait.RealSeconds(BlinkSeconds);
        }
    }
}

/// <summary>Darkens all windows that were there before it.</summary>
public sealed class WindowZShadow : Window
{
    protected override void OnStart()
    {
        base.OnStart();
        Object.MoveToFront();
    }
}
