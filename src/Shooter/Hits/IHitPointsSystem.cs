using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What a unit can take.</summary>
public interface IHitPointsSystem
{
    Clamper HitPoints { get; }

    /// <summary>The unit's number in the match; -1 for one that only this machine knows.</summary>
    int ViewID { get; }

    SceneObject SceneObject { get; }

    /// <summary>True when the unit died of it.</summary>
    bool Damage(int performerId, ColliderType colliderType, float damage);
}

/// <summary>Finds the hit points of a unit by its number in the match, for what other machines report.</summary>
public interface IHitPointsContainer
{
    void Register(HitPointsSystem system);

    void UnRegister(HitPointsSystem system);

    /// <summary>Tells the others.</summary>
    void Damage(int viewId, float damage, int performerId, ColliderType colliderType);

    /// <inheritdoc cref="Damage"/>
    void Respawn(int viewId, Vector3 position, Quaternion rotation);
}

/// <summary>Whose a unit is, for those who know only its body. No game uses it yet.</summary>
public interface IHitPointsSystemHandler
{
    bool IsMine { get; }

    int Team { get; }

    int OwnerID { get; }
}

/// <summary>A unit tells the one that is part of it what befalls it.</summary>
public interface IHitHandler : ISubscriber;
