namespace Fairground.World;

/// <summary>What a unit consists of, for whoever has met one of its colliders. Games add what theirs have besides.</summary>
public class ColliderInfo : BehaviourBase, IColliderInfo
{
    /// <summary>The one that it is found by.</summary>
    public Collider? Collider { get; set; }

    [NotAuthored]
    public ISettingsContainer? SettingsContainer { get; set; }

    [NotAuthored]
    public PController? PController { get; set; }

    [NotAuthored]
    public AI? AI { get; set; }

    /// <summary>For those who send bots: this one is in play.</summary>
    [NotAuthored]
    public bool Spawned { get; set; }

    /// <summary>Finds all parts anew: to be called when one of them has changed.</summary>
    public virtual void Init()
    {
        Collider ??= Get<Collider>();
        (SettingsContainer, PController) = (Get<ISettingsContainer>(), Get<PController>());
        AI = PController?.AI;
        ColliderInfoContainer?.Register(this);
    }

    [MustCallBase]
    protected override void OnStart() => Init();

    [MustCallBase]
    protected override void OnDestroy() => ColliderInfoContainer?.UnRegister(this);
}
