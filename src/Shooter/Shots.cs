using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What is in the way of a shot.</summary>
public static class Shots
{
    /// <summary>What weapons can hit: the world, and all who are alive in it.</summary>
    public static readonly LayerMask Targets = Layers.Ground | UnitLayers.All;

    /// <summary>The first thing that a shot meets. It passes by whoever fires it, and through triggers that nobody feels.</summary>
    /// <param name="weapon">What it comes from.</param>
    public static bool Trace(SceneObject weapon, Vector3 from, Vector3 direction, out Hit hit, float length, LayerMask mask)
    {
        var hits = new List<Hit>();
        Physics.Ray(from, direction, hits, length, mask);
        foreach (var met in hits)
        {
            if (!IsOwn(weapon, met.Collider) && IsSolid(met.Collider))
            {
                hit = met;
                return true;
            }
        }
        hit = default;
        return false;
    }

    /// <summary>The collider belongs to the unit that carries the weapon.</summary>
    public static bool IsOwn(SceneObject weapon, Collider collider) =>
        weapon.GetAbove<IHitPointsSystem>() is { } holder && collider.GetAbove<IHitPointsSystem>() == holder;

    /// <summary>Something flies through a trigger, unless that is a part of somebody.</summary>
    public static bool IsSolid(Collider collider) => !collider.IsTrigger || ReceiverOf(collider) is not null;

    /// <summary>Who feels a hit there; null for walls and ground.</summary>
    public static ICollider? ReceiverOf(Collider collider) => BehaviourBase.CollidersContainer?.GetCollider(collider);
}
