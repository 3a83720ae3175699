namespace Fairground.Shooter;

/// <summary>A place at which others can aim without having to meet it exactly.</summary>
public interface IAimingTarget
{
    /// <summary>It is gone, or dead.</summary>
    Signal OnDestroyEvent { get; }

    Transform Transform { get; }

    /// <summary>Tells that it is gone.</summary>
    void Send();
}

/// <summary>All places to aim at.</summary>
public interface IAimer
{
    IReadOnlyList<IAimingTarget> Targets { get; }

    void AddTarget(IAimingTarget target);

    void RemoveTarget(IAimingTarget target);
}

/// <inheritdoc cref="IAimer"/>
public sealed class AimingTargetsContainer : StaticBehaviour, IAimer
{
    readonly List<IAimingTarget> targets = [];

    public override StaticType StaticType => StaticType.AutoAimerContainer;

    public IReadOnlyList<IAimingTarget> Targets => targets;

    public void AddTarget(IAimingTarget target) => targets.Add(target);

    public void RemoveTarget(IAimingTarget target) => targets.Remove(target);
}

/// <inheritdoc cref="IAimingTarget"/>
public sealed class AimingTarget : Component, IAimingTarget
{
    public Signal OnDestroyEvent { get; } = new();

    static IAimer? Container => StaticType.AutoAimerContainer.Instance<IAimer>();

    public void Send() => OnDestroyEvent.Raise();

    protected override void OnStart() => Container?.AddTarget(this);

    protected override void OnDestroy()
    {
        Container?.RemoveTarget(this);
        Send();
    }
}
