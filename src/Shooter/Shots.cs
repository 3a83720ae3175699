using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Is worn so loosely that a shot knocks it off and flies on. Its collider belongs to nobody's body.</summary>
public interface IGrazed
{
    void Graze();
}

/// <summary>What is in the way of a shot.</summary>
public static class Shots
{
    /// <summary>What weapons can hit: the world, and all who are alive in it.</summary>
    public static readonly LayerMask Targets = Layers.Ground | UnitLayers.All;

    /// <summary>
    /// The first thing that a shot meets. It passes by whoever fires it and those of his side, unless these can hurt each other, and
    /// through triggers that nobody feels.
    /// </summary>
    /// <param name="weapon">What it comes from.</param>
    public static bool Trace(SceneObject weapon, Vector3 from, Vector3 direction, out Hit hit, float length, LayerMask mask)
    {
        var side = weapon.GetAbove<ITeam>()?.Team;
        return First(weapon, from, direction, out hit, length, mask, collider => !IsFriend(side, collider));
    }

    /// <summary>The first thing that one sees there who holds the weapon, be it a friend.</summary>
    /// <inheritdoc cref="Trace"/>
    public static bool Look(SceneObject weapon, Vector3 from, Vector3 direction, out Hit hit, float length, LayerMask mask) =>
        First(weapon, from, direction, out hit, length, mask, IsSeen);

    /// <summary>Knocks off whatever others wear loosely there. It doesn't stop the shot.</summary>
    public static void Graze(SceneObject weapon, Vector3 from, Vector3 direction, float length, LayerMask mask)
    {
        var (side, hits) = (weapon.GetAbove<ITeam>()?.Team, new List<Hit>());
        Physics.Ray(from, direction, hits, length, mask);
        foreach (var met in hits)
        {
            if (met.Object.Get<IGrazed>() is { } thing && met.Collider.GetAbove<ITeam>()?.Team != side)
                thing.Graze();
        }
    }

    static bool First(
        SceneObject weapon, Vector3 from, Vector3 direction, out Hit hit, float length, LayerMask mask, Predicate<Collider> stops)
    {
        var hits = new List<Hit>();
        Physics.Ray(from, direction, hits, length, mask);
        foreach (var met in hits)
        {
            if (!IsOwn(weapon, met.Collider) && IsSolid(met.Collider) && stops(met.Collider))
            {
                hit = met;
                return true;
            }
        }
        hit = default;
        return false;
    }

    static bool IsSeen(Collider collider) => collider.Object.Root.Get<IHighlightable>() is not { IsSeen: false };

    static bool IsFriend(int? side, Collider collider) =>
        side is not null && ReceiverOf(collider)?.TeamController?.Team == side
        && StaticType.Master.Instance<IMaster>() is { TeamDamage: false };

    /// <summary>The collider belongs to the unit that carries the weapon.</summary>
    public static bool IsOwn(SceneObject weapon, Collider collider) =>
        weapon.GetAbove<IHitPointsSystem>() is { } holder && collider.GetAbove<IHitPointsSystem>() == holder;

    /// <summary>Something flies through a trigger, unless that is a part of somebody.</summary>
    public static bool IsSolid(Collider collider) => !collider.IsTrigger || ReceiverOf(collider) is not null;

    /// <summary>Who feels a hit there; null for walls and ground.</summary>
    public static ICollider? ReceiverOf(Collider collider) => BehaviourBase.CollidersContainer?.GetCollider(collider);
}
