using System.Numerics;

namespace Fairground.Shooter;

// Wounds, death and return. Where several machines play together, each is told of all three.
public sealed partial class HitPointsSystem
{
    /// <summary>Until a dead unit comes back.</summary>
    public const float SecondsDead = 7;

    /// <summary>Nobody comes back that close to somebody else.</summary>
    const float RoomToRespawn = 2;

    static INetEventsDispatcher? Dispatcher => StaticType.NetEventsDispatcher.Instance<INetEventsDispatcher>();

    public void Process(int performerId, Collider collider, Settings parameters, Vector3 point, int team)
    {
        Log.Info($"[{Name}] Process: {parameters}", this);
        Processor.Process(performerId, collider, parameters, team);
    }

    public bool Damage(int performerId, ColliderType colliderType, float damage)
    {
        Container?.Damage(ViewID, damage, performerId, colliderType);
        return DamageReceive(performerId, colliderType, damage);
    }

    /// <summary>The same for what another machine has decided already.</summary>
    public bool DamageReceive(int performerId, ColliderType colliderType, float damage)
    {
        var hit = $"{Name} Damage: {damage}; Performer: {performerId}; Collider: {colliderType}";
        Log.Told(hit, this);
        var hitPoints = HitPoints;
        if (hitPoints.Minimum)
        {
            Log.Told($"{hit}! Hit Points MINIMUM! Respawn, please!", this);
            return false;
        }
        hitPoints.Current -= damage;
        ShowHitPoints();
        if (!hitPoints.Minimum)
            return false;
        Die(performerId, colliderType);
        return true;
    }

    public void Die(int performerId, ColliderType colliderType)
    {
        Log.Told($"{Name} Die: Performer: {performerId}; Collider: {colliderType}", this);
        Subscribers.Tell(Message.Destroy, [Team, ViewID, performerId, colliderType == ColliderType.Head, DestroyType.HPSystem]);
        if (LayerOnDestroy is { } layer)
            Object.SetLayer(layer);
        if (IsMine)
            StaticType.UI.Reaction(Message.Result, ResultContext.PlayerDead, true);
        if (Player?.IsLocal == true)
        {
            Dispatcher?.RaiseEventAll(NetEvent.PlayerDead, ViewID, performerId);
            Run(RespawnLater());
        }
        foreach (var target in aimingTargets)
            target.Send();
    }

    /// <summary>Brings the unit back, and tells the others where.</summary>
    public void Respawn(Transform point)
    {
        RespawnReceive(point.Position, point.Rotation);
        Container?.Respawn(ViewID, point.Position, point.Rotation);
    }

    /// <summary>Brings the unit back where another machine wants it.</summary>
    public void RespawnReceive(Vector3 position, Quaternion rotation)
    {
        (Transform.Position, Transform.Rotation) = (position, rotation);
        Processor.Respawn();
    }

    /// <summary>It has its hit points again.</summary>
    public void RespawnComplete()
    {
        Object.SetLayer(IsMine ? UnitLayers.LocalPlayer : UnitLayers.RemotePlayer);
        ShowHitPoints();
        if (IsMine)
            StaticType.UI.Reaction(Message.Result, false);
        Subscribers.Tell(Message.Respawn, []);
    }

    void ShowHitPoints()
    {
        if (IsMine)
            StaticType.UI.Reaction(Message.ParameterChanged, SettingName.HP, HitPoints.Current, HitPoints.Max);
    }

    IEnumerator<Wait> RespawnLater()
    {
        yield return Wait.Seconds(SecondsDead);
        // The match may want them to stay down for now, and brings them back itself.
        if (StaticType.Master.Instance<IMaster>() is { Respawn: false })
            yield break;
        if (RespawnController?.GetPoint(Team, RoomToRespawn) is { } point)
            Respawn(point);
    }
}
