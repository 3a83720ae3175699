namespace Fairground.Runtime;

/// <summary>What an authored button calls when its pulse has ended.</summary>
public sealed class ButtonCalls : BehaviourBase
{
    public SceneEvent Pressed { get; } = new();

    protected override void OnWake() => Get<Button>()?.OnPress(() => Pressed.Raise(this));
}
