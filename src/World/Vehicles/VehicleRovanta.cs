using System.Numerics;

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

    // Its model.

    bool isInitModel;
    Drawer? mainRenderer;
    Collider? mainCollider;
    SoundEventPlayer? soundPlayer;
    SceneObject? skidmarks, effects;
    WheelVisual[] wheelsAll = [], wheelsForward = [];

    /// <summary>Takes another model; the one before goes back to the pool.</summary>
    public void SetModel(SceneObject? model)
    {
        if (model is null)
            return;
        if (Model is { IsDestroyed: false } last && last != model)
        {
            Object.Active = model.Active = false;
            // By themselves they have nothing to carry.
            foreach (var wheel in wheelsAll)
                wheel.SetEnabled(false);
            // Nobody could ask the pool for one without a name.
            if (last.Name.Length == 0)
                last.Destroy();
            else
                Pool?.PutIntoPool(last.Name, last.Transform);
        }
        isInitModel &= Model == model;
        Model = model;
        InitModel();
    }

    public void InitModel()
    {
        if (isInitModel || Model is null)
            return;
        isInitModel = true;
        Model.Transform.SetParent(ModelParent);
        Model.Active = Object.Active = true;
        Model.Descendant("shadow_quad_5m").SetLayer(Layers.Garage);
        (skidmarks, effects) = (Model.Descendant("skidmarks"), Model.Descendant("effects"));
        if (car?.Driver is null)
            effects?.Active = false;
        wheelsAll = [.. Model.GetAllBelow<WheelVisual>(alsoInactive: true)];
        wheelsForward = Array.FindAll(wheelsAll, wheel => wheel.Forward);
        foreach (var wheel in wheelsAll)
        {
            wheel.SetEnabled(true);
            wheel.Object.SetLayer(Layers.Wheels);
        }
        mainRenderer = Model.GetBelow<Drawer>();
        mainCollider = Model.GetBelow<Collider>();
        mainCollider?.Object.Layer = Layers.Vehicle;
        mainCollider?.Surface = NormalMaterial;
        soundPlayer = Model.GetBelow<SoundEventPlayer>();
        paint = null;
    }

    public void InitRigidbody()
    {
        Body.IsKinematic = false;
        Body.Velocity = Body.AngularVelocity = Vector3.Zero;
        (Body.Drag, Body.AngularDrag) = (1, 10);
        Body.CenterOfMass = new(0, -0.1f, 0);
        // An accident has set it free.
        Body.Locked = IsMe ? BodyAxes.None : locked;
        mainCollider?.Surface = NormalMaterial;
    }

    // The player's own goes by what is chosen in the garage.

    IVehicleTable? table;
    IVehicleChoice? choice;
    Material? paint;

    void FollowChoice()
    {
        table ??= ReferenceType.Units.GetDatas<IVehicleTable>();
        if (table is null)
            return;
        if (!IsMe)
        {
            SetColor(table.GetPaint(Model.GetName()));
            return;
        }
        table.OnChangedCollection.Remove(OnChangeUnits);
        table.OnChangedCollection.Add(OnChangeUnits);
        OnChangeUnits();
    }

    public void OnChangeUnits()
    {
        if (table?.Current is not { } current || current == choice)
            return;
        choice?.OnPaintChanged.Remove(OnChangeColor);
        choice = current;
        Log.Told($"{Name.Color("cyan")} set current: {current.ReferenceId.Color("yellow")}", this);
        SetModel(ResourcesLoader?.Load<SceneObject>(current.Model)?.Copy());
        current.OnPaintChanged.Add(OnChangeColor);
        soundPlayer?.Stop();
        OnChangeColor();
        Settings[SettingName.Reduction].SetAll(current.Settings.ValueOf(SettingName.Reduction));
        Settings[SettingName.Accelerate].SetAll(current.Settings.ValueOf(SettingName.Accelerate));
        Settings[SettingName.Speed].Set(0, current.Settings.ValueOf(SettingName.Speed));
    }

    public void OnChangeColor() => SetColor(choice?.Paint);

    public void SetColor(Material? color)
    {
        if (color == paint)
            return;
        paint = color;
        if (paint is not null)
            mainRenderer?.Material = paint;
    }

    void ForgetChoice()
    {
        table?.OnChangedCollection.Remove(OnChangeUnits);
        choice?.OnPaintChanged.Remove(OnChangeColor);
    }
}
