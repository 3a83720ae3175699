using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Moves everybody on the farm, be he steered by the player or by a bot: always at full speed, and up to a thing before he
/// uses it. What one sees of him is loaded below.
/// </summary>
public sealed partial class UnitAnimatorController : UnitControllerBase, IDestroyObject, IInterestPointAI
{
    /// <summary>Who pushes a stick less than this doesn't mean it.</summary>
    const float Push = 0.1f;

    /// <summary>One stands on what is at most this far below one's feet.</summary>
    const float FootRoom = 0.1f;

    const float FallSpeed = 1;

    Vector3 axis;
    bool grounded;

    /// <summary>Shows him.</summary>
    public UnitModelLoader? Loader { get; set; }

    public Body? Rigidbody { get; set; }

    /// <summary>His tool, if he has one.</summary>
    public SimpleDamage? DamageSystem { get; set; }

    /// <summary>Over which his name and what he needs are shown.</summary>
    public Transform UIPoint { get => field ?? Transform; set; }

    /// <summary>Goes on without being steered.</summary>
    public bool ContinueInDirection { get; set; }

    public float SpeedMultiplier { get; set; } = 1;

    /// <summary>How quick his hands are.</summary>
    public Clamper UseMultiplier { get; set; } = new(0, 1, 2);

    [NotAuthored]
    public Action? OnDestroyObject { get; set; }

    /// <summary>Null until his model has come.</summary>
    [NotAuthored]
    public AnimatorSystemBase? AnimatorSystem { get; private set; }

    [NotAuthored]
    public PlayerState CurrentState { get; private set; }

    /// <summary>Where he goes while nobody steers him; null for straight on.</summary>
    [NotAuthored]
    public Transform? AutoMoveTarget { get; set; }

    public override Clamper? SpeedClamper => field ??= SettingsContainer?.GetSetting(SettingName.Speed);

    /// <summary>The walk is shown a little below a sprint.</summary>
    float AnimationSpeed => 0.9f * (SpeedClamper?.Percent ?? 0);

    /// <summary>Makes him somebody's, and lets his model come.</summary>
    public void Init(bool isMine, int team, DataUnitNoxhall dataUnit)
    {
        (IsMine, Team, unit) = (isMine, team, dataUnit);
        Actor?.IsMine = isMine;
        if (Loader is { } loader)
        {
            loader.OnModelLoaded -= OnModelLoaded;
            loader.OnModelLoaded += OnModelLoaded;
            loader.Init(isMine, dataUnit);
        }
        if (!isMine)
            return;
        this.Hear(StaticType.Input);
        this.Hear(StaticType.UI);
    }

    /// <summary>Tells the match how it goes with him. Who lies on the ground or sits in a cage can do nothing.</summary>
    public void SetState(PlayerState state)
    {
        CurrentState = state;
        Player?.SetState(state);
        Release();
    }

    /// <summary>Who is switched off has got away.</summary>
    public override void SetActive(bool active)
    {
        IsActive = active;
        Object.Active = active;
        if (!active)
            Player?.SetState(PlayerState.Escaped);
    }

    public override void SetAxis(float x, float z)
    {
        var isPushed = MathF.Abs(x) > Push || MathF.Abs(z) > Push;
        // Who is on his way to a thing goes on while nobody steers him.
        if (!CanAct || (IsApproaching && !isPushed))
            return;
        ControlAxis = new(x, 0, z);
        if (!isPushed)
            UseWhatWasPutOff();
        if (Actor is null || !isPushed)
            return;
        if (bonuses.GetBonus(Healing) is { Active: true } healing)
            healing.Stop(this);
        PutOffUse(Actor);
        // For this one frame he stands still.
        if (IsApproaching)
            StopApproach();
        Actor.StopUseCurrentObject();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (!IsMine)
            return;
        switch (message)
        {
            case Message.Use when parameters.Get<DataAbilityBindingBase>() is { } binding:
                UseAbility(binding);
                break;
            case Message.MiniGamePursuit when parameters.Get<bool>():
                SetPace("pursuit", PursuitPace, PursuitTime);
                break;
            case Message.Button when parameters.Get<ButtonKey>() == ButtonKey.Use && parameters.Get<ButtonMode>() == ButtonMode.Down:
                StartUse(null);
                break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is { } pushed:
                var way = new Vector3(
                    pushed.GetValueOrDefault((int)Runtime.Axis.Horizontal), 0, pushed.GetValueOrDefault((int)Runtime.Axis.Vertical));
                // The player pushes as he sees it.
                way = Vector3.Transform(way, MainCamera?.Transform.Rotation ?? Quaternion.Identity);
                SetAxis(way.X, way.Z);
                break;
        }
    }

    public override void Upd(float deltaTime)
    {
        if (!IsRunning || AnimatorSystem is null || Rigidbody is null)
            return;
        if (Time.Sixtieths > 0)
            AI?.Think();
        Steer();
        Walk(AnimatorSystem, Rigidbody);
    }

    protected override void OnEnable() => GameManager?.AddController(this);

    [MustCallBase]
    protected override void OnStart()
    {
        base.OnStart();
        StaticType.UI.Reaction(Message.PlayerInstantiated, Player);
        if (!IsMine)
            StaticType.UI.Reaction(Message.UnitInstantiated, this);
    }

    protected override void OnDisable()
    {
        bonuses.Stop();
        Rigidbody?.Velocity = Vector3.Zero;
        OnDestroyObject?.Invoke();
        GameManager?.RemoveController(this);
    }

    void Steer()
    {
        var way = !ContinueInDirection ? ControlAxis
            : AutoMoveTarget.Alive() is { } target ? target.Position - Transform.Position
            : Transform.Forward;
        way.Y = 0;
        axis = way.LengthSquared() > 1e-10f ? Vector3.Normalize(way) : Vector3.Zero;
    }

    void Walk(AnimatorSystemBase system, Body body)
    {
        grounded = Physics.Ray(Transform.Position + Vector3.UnitY, -Vector3.UnitY, out _, 1 + FootRoom, Layers.Default);
        body.Velocity = axis * ((SpeedClamper?.Current ?? 0) * SpeedMultiplier * paces.Factor) - (grounded ? 0 : FallSpeed) * Vector3.UnitY;
        var speed = body.Velocity with { Y = 0 };
        system.Move(axis, speed == Vector3.Zero ? 0 : AnimationSpeed);
        if (speed.LengthSquared() > 0.01f * 0.01f)
            system.Aim(system.Transform.Position + axis);
    }

    void OnModelLoaded()
    {
        var model = Loader!.CurrentModel!;
        AnimatorSystem = model.GetOrAdd<AnimatorSystemBase>();
        AnimatorSystem.Root = Transform;
        AnimatorSystem.LogicType = AnimatorLogicType.Noxhall;
        AnimatorSystem.Transform.LocalRotation = Quaternion.Identity;
        if (DamageSystem is { } damage)
        {
            AnimatorEventsHandler.Teach(model);
            damage.Init();
            damage.OnAttackBegin -= Strike;
            damage.OnAttackBegin += Strike;
        }
        if (IsMine)
            GameManager?.SetCurrent(Transform);
        if (Actor is not { } actor)
            return;
        actor.Team = Team;
        actor.OnStartUse -= OnStartUse;
        actor.OnStartUse += OnStartUse;
        actor.OnStopUse -= OnStopUse;
        actor.OnStopUse += OnStopUse;
    }

    void Strike(IDamageProcessor victim)
    {
        if (victim.Transform is { } target)
            AnimatorSystem?.Aim(target.Position);
        AnimatorSystem?.Attack(1, 0);
    }

    // A hunter's hands are never empty.

    void OnStartUse(IInteractive thing) => AnimatorSystem?.Use(Team == 0);

    void OnStopUse() => AnimatorSystem?.Use(false);
}
