/*
 * Keeps two separate maps keyed by collider, one to whoever feels a hit and one to the unit's
 * parts. Owners add and remove their own entries, and lookups answer null for unknown colliders or
 * owners no longer alive.
 */
namespace Fairground.World;

/// <summary>Who feels it when a collider is hit, and which unit it belongs to. Weapons ask here.</summary>
public sealed class CollidersContainer : StaticBehaviour, ICollidersContainer, IColliderInfoContainer
{
    readonly Dictionary<Collider, IColliderInfo> infos = [];
    readonly Dictionary<Collider, ICollider> collidableObjects = [];

    public override StaticType StaticType => StaticType.CollidersContainer;

    [NotAuthored]
    public override string Description
    {
        get => $"[CollidersContainer] {Name}";
        set => Object.Name = value;
    }

    public void AddCollidable(ICollider receiver, params ReadOnlySpan<Collider> colliders)
    {
        // The first receiver keeps a collider: adding a second one for it changes nothing until
        // the first is removed.
        foreach (var collider in colliders)
            collidableObjects.TryAdd(collider, receiver);
    }

    public void RemoveCollidable(params ReadOnlySpan<Collider> colliders)
    {
        foreach (var collider in colliders)
            collidableObjects.Remove(collider);
    }

    public ICollider? GetCollider(Collider collider) => collidableObjects.GetValueOrDefault(collider).Alive();

    public void Register(IColliderInfo info)
    {
        // Here the last one wins, so registering again after a change is harmless. Without a
        // collider nothing is stored.
        if (info.Collider is { } collider)
            infos[collider] = info;
    }

    public void UnRegister(IColliderInfo info)
    {
        // If B has registered the same collider after A, A's leaving must not remove B's entry.
        // The collider must still be the one used to register, since it is the key.
        if (info.Collider is { } collider && infos.GetValueOrDefault(collider) == info)
            infos.Remove(collider);
    }

    public IColliderInfo? GetInfo(Collider collider) => infos.GetValueOrDefault(collider).Alive();

    protected override void OnWake()
    {
        Object.SurviveSceneChanges();
        base.OnWake();
    }
}
