namespace Fairground.Engine;

/// <summary>Fades everything on its object and below it as one, or lets the pointer through all of it.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>From 0 to 1, and read back exactly as it was written.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>The pointer reaches what lies behind.</summary>
    public bool LetsPointerThrough { get; set; }

    /// <summary>On its way out: what the player presses is no longer meant for it.</summary>
    public bool IsFadingOut { get; set; }

    protected internal override bool NeedsRect => true;

    protected override void OnEnable() => Canvases.MarkChanged(Object);
}
