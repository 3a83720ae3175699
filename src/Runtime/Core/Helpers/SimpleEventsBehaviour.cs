namespace Fairground.Runtime;

/// <summary>Tells when its object starts and when it is destroyed. No game uses it yet.</summary>
public sealed class SimpleEventsBehaviour : BehaviourBase
{
    public SceneEvent Started { get; } = new();

    public SceneEvent Destroyed { get; } = new();

    protected override void OnStart() => Started.Raise(this);

    protected override void OnDestroy() => Destroyed.Raise(this);
}
