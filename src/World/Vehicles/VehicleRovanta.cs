namespace Fairground.World;

/// <summary>
/// Every vehicle there is. It follows a way by itself, or its wheels take it where its driver wants to go; the
/// <see cref="ICarRecord"/> beside it says which. Prepare it with <see cref="Init"/>, then give it a model and a way.
/// </summary>
public sealed partial class VehicleRovanta : BehaviourBase
{
    /// <summary>How kind of pooled vehicles, and the path of what they are made from.</summary>
    public const string PoolKind = "vehicle_logic", TemplatePath = "Prefabs/Vehicles/vehicles.logic";

    static readonly AnimatorKey move = "move";

    /// <summary>Its speed, how fast it gains it and how fast it loses it.</summary>
    public Settings Settings { get; set; } = new();

    public Surface CrashMaterial { get; set; } = Surface.Plain;

    public Surface NormalMaterial { get; set; } = Surface.Plain;

    /// <summary>The model hangs below it, and money that it carries.</summary>
    public Transform? ModelParent { get; set; }

    /// <summary>How far it has come without an accident, when that is the player's.</summary>
    public ReferenceGetter? Scores { get; set; }

    public float RotationSpeed { get; set; } = 8;

    /// <summary>A driver turns it no faster, in degrees a second.</summary>
    public float MostTurn { get; set; } = float.PositiveInfinity;

    /// <summary>So near to a point of its way it goes on to the next.</summary>
    public float PointDistance { get; set; } = 2;

    /// <summary>Has "passenger", "brake", "landing" and "crash".</summary>
    public SoundEventsContainerBehaviour? SoundContainer { get; set; }

    /// <summary>The engine, which goes by "speed" from 0 to 1.</summary>
    public SoundGetter? EnginePlayer { get; set; }

    /// <summary>It never stops while a run is on.</summary>
    public float MinSpeed { get; set; } = 3;

    public int EffectPassenger { get; set; } = -1;

    public int EffectMoney { get; set; } = -1;

    /// <summary>So long a skid mark grows with the car.</summary>
    public float SkidmarksTime { get; set; } = 0.5f;

    /// <summary>Shown where a run goes on after an accident.</summary>
    public SceneObject? FieldTemplate { get; set; }

    /// <summary>In kilometres an hour, in each step.</summary>
    public Signal<float> OnSpeed { get; } = new();

    /// <summary>The part of the way that lies behind, in each step.</summary>
    public Signal<float> OnMove { get; } = new();

    /// <summary>The way has ended: at its goal, or with an accident.</summary>
    public Signal<VehicleRovanta, bool> OnEndMove { get; } = new();

    /// <summary>The player's own.</summary>
    [NotAuthored]
    public bool IsMe { get; private set; }

    /// <summary>The run is on. Others than the player's own always are.</summary>
    [NotAuthored]
    public bool InputOn { get; set; }

    [NotAuthored]
    public bool CanMove { get; set; }

    public bool CanRotate { get; set; } = true;

    /// <summary>Has taken part in an accident that ended a run.</summary>
    [NotAuthored]
    public bool IsCrashed { get; set; }

    /// <summary>Nothing pushes it out of its way, not even an accident.</summary>
    public bool KinematicOnCrash { get; set; }

    public bool IsTrain { get; set; }

    /// <summary>For the player's own: what follows it, and where it drives.</summary>
    [NotAuthored]
    public IVehicleCamera? Camera { get; set; }

    [NotAuthored]
    public IVehicleLevel? LevelRovanta { get; set; }

    public Body Body { get; private set; } = null!;

    /// <summary>What one sees of it.</summary>
    [NotAuthored]
    public SceneObject? Model { get; private set; }

    Clamper speed = new(), acceleration = Clamper.Zero, reduction = Clamper.Zero;
    ICarRecord? car;
    bool isInit, isPool;
    BodyAxes locked;

    protected override void OnWake()
    {
        Body = Object.GetOrAdd<Body>();
        locked = Body.Locked;
        ModelParent ??= Transform;
        Settings = Settings.Clone();
    }

    protected override void OnStart()
    {
        if (isInit)
            return;
        Init(false);
        Model ??= Object.Child("Model") is { ChildCount: > 0 } models ? models.ChildAt(0) : null;
        InitModel();
        InitRigidbody();
    }

    protected override void OnDestroy()
    {
        ForgetChoice();
        fieldObject.Alive()?.Destroy();
    }

    public void Init(bool isMe)
    {
        isInit = true;
        IsMe = isMe;
        speed = Settings[SettingName.Speed].Clone();
        (acceleration, reduction) = (Settings[SettingName.Accelerate], Settings[SettingName.Reduction]);
        InputOn = !isMe;
        speed.Min = speed.Current = 0;
        if (isMe)
        {
            WriteScores();
            Camera?.StartZoom();
            Camera?.SetTarget(Transform);
            Camera?.SetTargetPosition();
            CurrentDistance = 0;
        }
        fieldObject.Alive()?.Active = false;
        ClearSkidmarks();
        car = Get<ICarRecord>();
        if (car is null)
            Log.Error($"{this} doesn't know who drives it: add a {nameof(RoadCar)} or another {nameof(ICarRecord)}.", this);
    }

    public void SetSpeed(Clamper bounds) => speed = bounds.Clone();

    public void SetSpeed(float value) => speed.Current = value;

    public float GetSpeed() => speed.Current;

    public void SetFromPool(bool value) => isPool = value;

    public void PutIntoPull()
    {
        // Its next road is another one.
        (way, nextWaypoint) = (null, null);
        if (isPool)
            Pool?.PutIntoPool(PoolKind, this);
        else
            Object.Destroy();
    }
}
