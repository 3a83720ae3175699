namespace Fairground.Engine;

/// <summary>Shows what hangs below it only inside its own rectangle.</summary>
public sealed class Mask : Component
{
    protected internal override bool NeedsRect => true;

    protected override void OnEnable() => Canvases.MarkChanged(Object);
}
