using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Says how to walk, and goes once the player does.</summary>
public sealed class PanelControls : UIBase, ISubscriber
{
    int fades;

    public CanvasGroup? CanvasGroup { get; set; }

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        // Each touch makes it fade faster.
        if (message == Message.Axis && IsWalking(parameters))
            fades++;
    }

    protected override void OnStart() => this.Hear(StaticType.Input);

    protected override void OnUpdate()
    {
        if (fades == 0 || CanvasGroup is null)
            return;
        if (CanvasGroup.Alpha <= 0)
            Object.Destroy();
        else
            CanvasGroup.Alpha -= fades * Time.Delta;
    }

    // The axes come one by one, or all that there are in one list.
    static bool IsWalking(object?[] parameters) => parameters.Get<Dictionary<int, float>>() is { } all
        ? all.GetValueOrDefault((int)Axis.Horizontal) != 0 || all.GetValueOrDefault((int)Axis.Vertical) != 0
        : parameters.Get<Axis?>() is Axis.Horizontal or Axis.Vertical && parameters.Get<float>() != 0;
}
