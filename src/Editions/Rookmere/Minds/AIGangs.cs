using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// The brain of everybody in the city but the player. What it wants is decided by the systems of the city; it knows how to
/// get there.
/// </summary>
public sealed class AIGangs : AI
{
    /// <summary>Of the lowest speed of those who run.</summary>
    const float Stroll = 0.25f;

    const float SpawnTime = 5, PointTime = 10, ChaseTime = 13, StrollTime = 5;

    readonly Route drive = new();
    readonly List<Collider> met = [];
    PController? owner;
    PlayerPellix? chased;

    [NotAuthored]
    public BotTarget BotTarget { get; set; }

    [NotAuthored]
    public BotType BotType { get; set; }

    /// <summary>Strolls about, and is nobody's enemy.</summary>
    public bool Neutral { get; set; }

    /// <summary>Nobody reads it: the kind of bot says how fierce it is.</summary>
    public int AgressionCount { get; set; }

    /// <summary>Whom it is after.</summary>
    [NotAuthored]
    public UnitComponent? UnitTarget { get => field.Alive(); set; }

    [NotAuthored]
    public NPCComponent? NpcTarget { get => field.Alive(); set; }

    /// <summary>Where it goes: to a place, or after somebody.</summary>
    [NotAuthored]
    public Transform? TargetTransform { get => field.Alive(); set; }

    public TopDownPController? PController => field ??= Get<TopDownPController>();

    /// <summary>Takes the next step to a point, around whatever is in the way. Where no way leads it stands still: false.</summary>
    public bool Steer(Vector3 point)
    {
        var at = Transform.Position;
        // Below 0 nobody knows ways here, and one goes straight on.
        var count = PController is { InCar: true } && WalkableGround.Current?.Streets is { } streets
            ? streets.Find(at, point, drive, Way)
            : Navigation?.GetWayNonAlloc(at, point, this, Way) ?? -1;
        if (count == 0)
        {
            Stop();
            return false;
        }
        Head(count > 1 ? Way[1] : point);
        return true;
    }

    /// <summary>Goes straight on, whatever is there.</summary>
    public void Head(Vector3 point)
    {
        var way = (point - Transform.Position) with { Y = 0 };
        if (way != Vector3.Zero)
            way = Vector3.Normalize(way);
        PController?.SetAxis(way.X, way.Z);
    }

    public void Stop() => PController?.SetAxis(0, 0);

    public override bool Follow(Vector3 point)
    {
        const float tolerance = 1.2f;
        return !Steer(point) || (Main && FlatDistanceSquared(point) < AttackDistance * AttackDistance * tolerance);
    }

    public override bool MoveToPoint(Vector3 point, float stopDistance)
    {
        AimintToPoint(point);
        if (Vector3.DistanceSquared(Transform.Position, point) > stopDistance * stopDistance)
            return !Steer(point);
        Stop();
        return true;
    }

    public override bool Search(bool enemy)
    {
        if (PController is null)
            return true;
        if (Neutral || (Team == TeamColors.Police && GameComponent.Wanted == 0))
            return GetSpawn() is { } spawn && Go(spawn, SpawnTime);
        if (BotTarget == BotTarget.Enemy && Get<UnitComponent>() is { } hunter)
            UnitTarget = NavigationSystem.GetEnemy(hunter);
        if (BotTarget == BotTarget.Enemy && UnitTarget?.PController is { } foe)
            return Chase(foe);
        if (BotTarget is BotTarget.Enemy or BotTarget.NPC)
            NpcTarget = NavigationSystem.GetNeutral(Get<UnitComponent>(), Transform.Position);
        if (BotTarget is BotTarget.Enemy or BotTarget.NPC && NpcTarget?.PController is { } walker)
            return Chase(walker);
        TargetTransform = NavigationSystem.GetPoint(BotTarget, Transform.Position);
        return TargetTransform is { } place && Go(place, PointTime);
    }

    public float FlatDistanceSquared(Vector3 point) => ((point - Transform.Position) with { Y = 0 }).LengthSquared();

    // Things of a pool remember whom they last met, and with him all that he had in mind.
    protected override void OnDestroy()
    {
        base.OnDestroy();
        Chase(null as PlayerPellix);
        (UnitTarget, NpcTarget, TargetTransform, Spawns) = (null, null, null, []);
    }

    protected override void OnStart()
    {
        base.OnStart();
        SetPace();
    }

    void SetPace()
    {
        if (PController?.SpeedClamper is { } speed)
            speed.Current = speed.Min * (Neutral ? Stroll : 1);
    }

    bool Chase(PController target)
    {
        AddAction(AIStatus.Calmness, Actions.CreateFollow(target, this, Neutral ? StrollTime : ChaseTime));
        return true;
    }

    bool Go(Transform place, float seconds)
    {
        AddAction(AIStatus.Calmness, Actions.CreateFollow(place, this, seconds));
        return true;
    }

    // A bot that belongs to somebody, and whom such a one goes after. Nobody recruits anybody in this game.

    /// <summary>Its leader. Without one it strolls about and is nobody's enemy.</summary>
    [NotAuthored]
    public PController? Owner
    {
        get => owner.Alive();
        set
        {
            (AIDispacther as AIDispatcherBase)?.SetOwner(Owner?.Team ?? TeamColors.Nobody, value?.Team ?? TeamColors.Nobody, this);
            owner = value;
            Neutral = value is null;
            if (value is null)
                Stop();
            else
                Transform.Position = Transform.Position with { Y = 0 };
            SetPace();
        }
    }

    /// <summary>One of the places near which it began.</summary>
    public Transform? GetSpawn() => Spawns.RandomElement();

    /// <summary>Sets out for the next place that has what it wants.</summary>
    public Transform? GetRandomSpawn()
    {
        TargetTransform = NavigationSystem.GetPoint(BotTarget, Transform.Position);
        if (TargetTransform is { } place)
            Go(place, PointTime);
        return TargetTransform;
    }

    /// <summary>Somebody who belongs to nobody, looked for in wider and wider circles.</summary>
    public PController? GetNeutral()
    {
        const int circles = 19;
        AttackDistance = 7;
        for (var i = 1; i <= circles; i++)
        {
            if (Around(SearchDistance * i, Layers.Neutral) is { Count: > 0 } found)
                return found.RandomElement()?.Get<PController>();
        }
        return null;
    }

    /// <summary>The nearest leader of another group.</summary>
    public PController? GetEnemy()
    {
        const int circles = 9;
        const float width = 30;
        for (var i = 1; i <= circles; i++)
        {
            foreach (var collider in Around(width * i, Layers.Player))
            {
                if (collider.Get<PlayerPellix>() is not { IsDead: false } group || group.Team == Team || !IsPrey(collider, group))
                    continue;
                Chase(group);
                AttackDistance = 0;
                return collider.Get<PController>();
            }
        }
        return null;
    }

    // The police leave those in peace who belong to nobody.
    bool IsPrey(Collider collider, PlayerPellix group) => collider.Get<PController>()?.AI is null or { Main: true }
        && !(Team == TeamColors.Police && group.Team == TeamColors.Nobody);

    void Chase(PlayerPellix? group)
    {
        chased?.OnChange.Remove(OnChangePlayer);
        chased = group;
        chased?.OnChange.Add(OnChangePlayer);
    }

    // A smaller group is still worth it.
    void OnChangePlayer()
    {
        if (chased is { IsDead: false } && chased.Count < Get<PlayerPellix>()?.Count)
            return;
        Chase(null as PlayerPellix);
        ClearActions();
        AddAction(AIStatus.Calmness, Actions.CreateSearch(enemy: false, 0.01f, this));
    }

    List<Collider> Around(float radius, LayerMask layers)
    {
        met.Clear();
        Physics.Overlaps(Probe.Sphere(radius), Transform.Position, met, layers);
        met.RemoveAll(collider => collider.Object == Object);
        return met;
    }
}
