/*
 * Zoom messages show and hide the whole panel, and AutoShotTimer messages drive the countdown
 * within it. OnStart listens to the input besides the hub that its base hears, and hides both
 * panel and countdown. Every Zoom hides the countdown again, until a running timer is reported.
 */
namespace Fairground.World;

/// <summary>What one sees through a sight, and how long it is until the weapon fires by itself.</summary>
public sealed class PanelCrosshair : BattlePanelBase
{
    bool firstZoom = true;

    public Label? TimerText { get; set; }

    public Slider? TimerImage { get; set; }

    public Slider? ZoomValue { get; set; }

    protected override string Title => $"[PanelCrosshair] {Name}";

    protected override void OnStart()
    {
        base.OnStart();
        this.Hear(StaticType.Input);
        TimerImage?.Object.Active = false;
        Object.Active = false;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Zoom)
            Zoom(parameters.Get<bool>());
        else if (message == Message.AutoShotTimer && parameters.Get<Clamper>() is { } timer)
            Show(timer);
    }

    void Zoom(bool isZoomed)
    {
        Object.Active = isZoomed;
        TimerImage?.Object.Active = false;
        // The slider takes over the camera's zoom only once. While the slider or the effecter is
        // missing, firstZoom stays true, and the next zooming in tries again.
        if (!isZoomed || !firstZoom || ZoomValue is null || MainCamera?.Effecter is not { } effecter)
            return;
        ZoomValue.Value = effecter.ZoomFOV.Percent;
        firstZoom = false;
    }

    void Show(Clamper timer)
    {
        // Full counts as not running, just as empty does: with a Max of 3, 3 and 0 hide the
        // slider, while 1.5 shows it.
        var isRunning = timer.Current > 0 && timer.Current != timer.Max;
        TimerImage?.Object.Active = isRunning;
        if (!isRunning)
            return;
        // The braces belong to it.
        TimerText?.Text = $"{{{MathF.Round(timer.Current, 2):0.00}}}";
        TimerImage?.Value = timer.Percent;
    }
}
