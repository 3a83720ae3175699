using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// The hit points of a unit, from the first wound to its death and its return. Weapons reach it through the unit's colliders
/// alone: what a hit costs depends on which of them it was.
/// </summary>
public sealed class HitPointsSystem : BehaviourBase, IHitPointsSystem, ICollider, ISender, ISubscriber, ITeam
{
    /// <summary>Until a dead unit comes back.</summary>
    public const float SecondsDead = 7;

    /// <summary>Nobody comes back that close to somebody else.</summary>
    const float RoomToRespawn = 2;

    readonly Dictionary<Collider, float> multipliers = [];
    List<IAimingTarget> aimingTargets = [];

    /// <summary>Where the unit lies while it is dead; null leaves it where it was.</summary>
    public Layer? LayerOnDestroy { get; set; } = Layers.ParallelWorld;

    public Subscribers Subscribers { get; } = new();

    /// <summary>Who plays the unit.</summary>
    public INetPlayer? Player => field ??= Get<INetPlayer>();

    // Asked each time: the unit may get another table of numbers.
    public Clamper HitPoints => Get<SettingsContainer>()?.GetSetting(SettingName.HP) ?? Clamper.Zero;

    public int ViewID => Player?.Sync?.ViewID ?? -1;

    public SceneObject SceneObject => Object;

    public ITeam TeamController => this;

    /// <summary>The player's: it can't be set here.</summary>
    [NotAuthored]
    public int Team { get => Player?.TeamID ?? 0; set { } }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>Through which it is hit.</summary>
    public IReadOnlyCollection<Collider> Colliders => multipliers.Keys;

    bool IsMine => Player?.IsMine == true;

    /// <summary>Works out what a hit costs. Where several machines play together, each kind of unit needs another one.</summary>
    [NotAuthored]
    public IHPSystemProcessor Processor
    {
        get => field ??= HPSystemProcessor.For<SimpleHPSystemProcessor>(this);
        set
        {
            field = value;
            value.Init(this);
        }
    }

    static IHitPointsContainer? Container => StaticType.HitPointsContainer.Instance<IHitPointsContainer>();

    /// <summary>Looks for the unit's colliders: for whoever puts a unit together, once it has them all.</summary>
    public void Init()
    {
        multipliers.Clear();
        foreach (var collider in Object.GetAllBelow<Collider>())
        {
            // What the unit carries has switched its own off, and no shot stops at its hat.
            if (collider.Enabled && collider.Get<IGrazed>() is null)
                multipliers[collider] = MultiplierOf(collider.Name);
        }
    }

    /// <summary>How much more a hit there costs.</summary>
    public float GetMultiplier(Collider collider) => multipliers.GetValueOrDefault(collider, 1);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ImpactApplied)
            ShowHitPoints();
    }

    static float MultiplierOf(string part) => part switch
    {
        "Head" => 10,
        "Rear" => 2,
        "Left" or "Right" => 1.5f,
        "Hand" or "Foot" => 0.5f,
        _ => 1,
    };

    protected override void OnStart()
    {
        if (multipliers.Count == 0)
            Init();
        Tell(StaticType.Statistics.Instance());
        Tell(StaticType.Master.Instance());
        Tell(StaticType.BattleRankSystem.Instance());
        if (IsMine)
            Tell(StaticType.MainCamera.Instance());
        Get<BuffInteractor>()?.AddSubscriber(this);
        Tell(GetBelow<IAnimatorHandler>());
        Tell(GetBelow<ISoundSettings>());
        Tell(GetBelow<IHitHandler>());
        Tell(GetBelow<IUnitController>());
        Tell(Get<AnimatorSystemBase>());
        CollidersContainer?.AddCollidable(this, [.. Colliders]);
        Container?.Register(this);
        aimingTargets = Object.GetAllBelow<IAimingTarget>();
    }

    protected override void OnDestroy()
    {
        if (StaticType.Master.Instance<IMaster>() is { } master)
        {
            master.RemoveSubscriber(this);
            master.RemoveHPSystem(this);
        }
        CollidersContainer?.RemoveCollidable([.. Colliders]);
        Container?.UnRegister(this);
    }

    // Who isn't there needs no news.
    void Tell(object? listener)
    {
        if (listener is ISubscriber subscriber)
            Subscribers.Add(subscriber, this);
    }

    // Wounds, death and return. Where several machines play together, each is told of all three.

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
            Dispatcher?.RaiseEventAll(NetEvent.PlayerDead, ViewID, performerId, colliderType == ColliderType.Head);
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
