namespace Fairground.Engine;

/// <summary>Fades what hangs below its control while that doesn't answer to the player.</summary>
public sealed class RestingFade : Component
{
    const float Faded = 0.45f;

    Control control = null!;
    bool isFaded;

    protected internal override bool NeedsRect => true;

    protected override void OnStart() => control = GetAbove<Control>()!;

    protected internal override void OnUpdate()
    {
        if (isFaded != control.Interactable)
            return;
        isFaded = !control.Interactable;
        Object.GetOrAdd<CanvasGroup>().Alpha = isFaded ? Faded : 1;
    }
}
