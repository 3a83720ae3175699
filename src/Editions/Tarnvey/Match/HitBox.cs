using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// Stands between shots and a marksman's hit points: nobody is hurt before the curtain has fallen, nor by his own side.
/// </summary>
public sealed class HitBox : Component, ICollider
{
    static LocalMaster? Master => StaticType.Master.Instance<LocalMaster>();

    /// <summary>Where he was hit last.</summary>
    [NotAuthored]
    public Vector3 Point { get; private set; }

    /// <summary>The part of him that was hit last, by its name. A blast meets none alone.</summary>
    [NotAuthored]
    public string Part { get; private set; } = "Front";

    /// <summary>The same as others know it: for the match there are only heads and bodies.</summary>
    public ColliderType Zone => Enum.TryParse<ColliderType>(Part, out var zone) ? zone : ColliderType.Body;

    public ITeam TeamController => Life;

    HitPointsSystem Life => field ??= Get<HitPointsSystem>()!;

    public void Process(int performerId, Collider collider, Settings parameters, Vector3 point, int team)
    {
        if (Master is not { Phase: GamePhase.Game } || team == Life.Team || Life.HitPoints.Minimum)
            return;
        // Only what goes off has a reach.
        (Point, Part) = (point, parameters.ValueOf(SettingName.Radius) > 0 ? "" : collider.Name);
        // A blade is nobody's: whoever stands nearest has struck. And no side gains by its own powder.
        var performer = performerId > 0 && Room?.Find(performerId) is { } known && known.Team != Life.Team
            ? known
            : Room?.FindNearestEnemy(this);
        Life.Process(performer?.ViewID ?? performerId, collider, parameters, point, team);
        Life.Subscribers.Tell(Message.Hit, [Life.HitPoints.Clone(), performer?.Transform]);
    }

    static LocalConnector? Room => StaticType.Connector.Instance<LocalConnector>();

    protected override void OnStart()
    {
        if (BehaviourBase.CollidersContainer is { } container)
        {
            Collider[] colliders = [.. Life.Colliders];
            container.RemoveCollidable(colliders);
            container.AddCollidable(this, colliders);
        }
    }
}
