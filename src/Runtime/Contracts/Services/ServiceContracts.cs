using System.Numerics;

namespace Fairground.Runtime;

// Services that are found by these contracts; the members come with the services themselves.

/// <summary>Finds who is hit by the collider that is.</summary>
public interface ICollidersContainer
{
    /// <summary>A collider that has a receiver already keeps it.</summary>
    void AddCollidable(ICollider receiver, params ReadOnlySpan<Collider> colliders);

    void RemoveCollidable(params ReadOnlySpan<Collider> colliders);

    /// <summary>Null for what nobody feels.</summary>
    ICollider? GetCollider(Collider collider);
}

/// <summary>Feels what hits its colliders.</summary>
public interface ICollider
{
    string Name { get; }

    /// <summary>Null for things that belong to nobody.</summary>
    ITeam? TeamController { get; }

    /// <param name="parameters">The weapon's.</param>
    void Process(int performerId, Collider collider, Settings parameters, Vector3 point, int team);
}

/// <summary>Somebody's side.</summary>
public interface ITeam
{
    int Team { get; set; }
}

/// <summary>Finds the unit that a collider belongs to.</summary>
public interface IColliderInfoContainer
{
    /// <summary>Under its present collider. Who came earlier under the same one is no longer found.</summary>
    void Register(IColliderInfo info);

    void UnRegister(IColliderInfo info);

    /// <summary>Null for what belongs to no unit.</summary>
    IColliderInfo? GetInfo(Collider collider);
}

/// <summary>What a unit consists of.</summary>
public interface IColliderInfo
{
    Collider? Collider { get; }
}

/// <summary>Things of a match that break.</summary>
public interface ICrashableContainer
{
    void AddCrashableObject(ICrashable thing);

    void RemoveCrashableObject(ICrashable thing);

    /// <summary>Asks whoever decides for all players to break a thing. False when nobody does.</summary>
    bool DestroyRequest(int id);

    /// <summary>It was decided.</summary>
    void DestroyReceive(int id);
}

/// <summary>A thing that breaks.</summary>
public interface ICrashable
{
    /// <summary>-1 for a thing that no list knows.</summary>
    int Id { get; set; }

    string Name { get; }

    /// <summary>What it takes when it is whole.</summary>
    float HP { get; }

    SceneObject SceneObject { get; }

    /// <summary>True when this was the last that it took.</summary>
    /// <param name="performerId">-1 for nobody.</param>
    bool GetDamage(int performerId, float damage, Vector3 point);

    void Death();

    /// <summary>It stands there as if nothing had happened.</summary>
    void Restore();
}

/// <summary>Ways over walkable ground.</summary>
public interface INavigation
{
    /// <summary>
    /// Writes the corners of the way, the origin being the first, and answers how many: 0 when there is none. Below 0 nobody
    /// here knows ways, and one goes straight on.
    /// </summary>
    /// <param name="walker">Whoever asks: his way is remembered.</param>
    int GetWayNonAlloc(Vector3 origin, Vector3 point, object walker, Span<Vector3> way);

    /// <summary>All corners of the way; null when there is none.</summary>
    Vector3[]? GetWay(Vector3 origin, Vector3 point, object walker);

    /// <summary>The nearest place to stand on; false when there is none near.</summary>
    bool GetPoint(Vector3 position, out Vector3 point);
}

/// <summary>The objectives of a match.</summary>
public interface IQuestDispatcher;

/// <summary>Drops boxes with new units.</summary>
public interface ICaseGenerator
{
    /// <summary>An ordinary box at once, where there is room.</summary>
    void Generate();

    /// <param name="unitType">1 for a golden box; 0 for an ordinary one, which waits for no other.</param>
    void AddToQueue(int unitType);
}

/// <summary>What all bonuses together make of a number.</summary>
public interface ISummaryInfo
{
    /// <summary>Null when nothing changes that number.</summary>
    DataBonusSummary? GetSummary(SettingName settingName);
}

/// <summary>Makes changes that bonuses bring.</summary>
public interface IImpactFactory
{
    /// <summary>Null when the parameters name no kind of change.</summary>
    IImpact? CreateImpact(params object?[] parameters);
}

/// <summary>A change of somebody's numbers, at once or over some time.</summary>
public interface IImpact
{
    /// <param name="parameters">The numbers, and the component that lives as long as the change can last.</param>
    void Begin(params object?[] parameters);

    void Apply();

    void End();
}

/// <summary>Makes what bots do next.</summary>
public interface IActionsFactory;

/// <summary>Places where units come back, by their team.</summary>
public interface IRespawnController
{
    void Register(ISpawn spawn);

    void UnRegister(ISpawn spawn);

    /// <summary>
    /// One of those used least, with nobody that near to it if there is such a one. Null when the team has no places.
    /// </summary>
    Transform? GetPoint(int team, float checkDistance);

    /// <summary>The first ones that are nearer than the radius.</summary>
    List<Transform> GetNear(int team, Vector3 position, float radius, int count);

    /// <summary>Of any team.</summary>
    Transform? GetNearest(int team, Vector3 position);
}

/// <summary>A place to come back to.</summary>
public interface ISpawn
{
    /// <summary>-1 for everybody.</summary>
    int Team { get; }

    Transform Transform { get; }

    /// <summary>Where it was when it woke.</summary>
    Vector3 Position { get; }

    /// <summary>How often it was handed out.</summary>
    int SpawmCount { get; set; }
}

/// <summary>Actions of a match that several take part in.</summary>
public interface IActionDispatcher;

/// <summary>Saves on the animations of units when there are many in sight.</summary>
public interface IAnimationController
{
    /// <param name="animation">Whatever moves somebody's limbs while it is enabled.</param>
    void AddAnimation(Component animation);

    void RemoveAnimation(Component animation);

    /// <summary>For those whose limbs move by parameters. Whoever has a use for them says what becomes of it.</summary>
    void AddAnimator(Animator animator) { }
}
