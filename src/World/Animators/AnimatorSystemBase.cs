using System.Numerics;

namespace Fairground.World;

/// <summary>
/// Shows what a unit does. It knows no set of animations: what it is told, it hands to the logic of the set that its
/// model was made for.
/// </summary>
public sealed class AnimatorSystemBase : BehaviourBase, ISubscriber
{
    static readonly PerRun<Dictionary<AnimatorLogicType, Func<IAnimatorLogic>>> logics = new(() => new()
    {
        [AnimatorLogicType.RiflePack] = () => new AnimatorRiflePack(),
        [AnimatorLogicType.SoldierPack] = () => new AnimatorSoldierPack(),
        [AnimatorLogicType.SimplePack] = () => new AnimatorSimplePack(),
        [AnimatorLogicType.Animation] = () => new AnimatorAnimation(),
    });

    IAnimatorLogic? logic;
    ISender? handler;

    /// <summary>The set of animations. Another one begins anew.</summary>
    public AnimatorLogicType LogicType
    {
        get;
        set
        {
            field = value;
            if (isAwake)
                Choose();
        }
    } = AnimatorLogicType.RiflePack;

    /// <summary>How fast it turns to where it aims; what that means is up to the set.</summary>
    public float AngularSpd { get; set; } = 2;

    /// <summary>What turns; null for the whole object.</summary>
    public Transform? Root { get => field ?? (Object is null ? null : Transform); set; }

    /// <summary>What looks to where it aims; null for what turns. No game uses it yet.</summary>
    public Transform? AimingPoint { get => field ?? Root; set; }

    /// <summary>Out of sight of all cameras the unit doesn't aim. Without one it always does.</summary>
    public Drawer? Renderer { get; set; }

    /// <summary>Whole clips, for sets that have no parameters.</summary>
    public Animator? Animation { get; set; }

    public Animator? Animator => field ??= GetBelow<Animator>(alsoInactive: true);

    /// <summary>What moves them, clips or a <see cref="Gait"/>.</summary>
    Component? Limbs => field ??= (Component?)Animation ?? Get<Gait>();

    [NotAuthored]
    public PController? PController { get; set; }

    [NotAuthored]
    public string Description { get => $"[{nameof(AnimatorSystemBase)}] {Name}"; set => Object.Name = value; }

    bool isAwake;

    /// <summary>Games bring the logic of sets that they alone have.</summary>
    public static void Register(AnimatorLogicType type, Func<IAnimatorLogic> create) => logics.Value[type] = create;

    public void InitSimple(PController pController) => logic?.Init(PController = pController);

    public void Move(Vector3 direction, float speed) => logic?.Move(direction, speed);

    /// <inheritdoc cref="IAnimatorLogic.Aim"/>
    public bool Aim(Vector3 point) => Renderer is not { WasSeen: false } && logic?.Aim(point) == true;

    public void SetWeapon(int weapon) => logic?.SetWeapon(weapon);

    public void SetHorizontal(float offset) => logic?.SetHorizontal(offset);

    public void Shoot() => logic?.Shoot();

    public void Attack(int state, int cooldown)
    {
        logic?.Cooldown(cooldown);
        logic?.Attack(state);
    }

    public void Grenade(int state) => logic?.Grenade(state);

    public void Reload(bool value) => logic?.Reload(value);

    public void Hit() => logic?.Hit();

    public void Death() => logic?.Death();

    public void Respawn() => logic?.Respawn();

    public void Crouch(bool value) => logic?.Crouch(value);

    public void Jump(int jumpState) => logic?.Jump(jumpState);

    public void Climb(bool enable, float direction) => logic?.Climb(enable, direction);

    public void State(int state) => logic?.State(state);

    public void Use(bool value) => logic?.Use(value);

    public void SetInjured(bool value) => logic?.Injured(value);

    public void SpinHead() => logic?.SpinHead();

    /// <summary>For the events of a walk.</summary>
    public void LeftFoot() => logic?.Step(1);

    /// <inheritdoc cref="LeftFoot"/>
    public void RightFoot() => logic?.Step(0);

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Destroy:
                Death();
                break;
            case Message.Movement:
                Move(parameters.Get<Vector3>(), parameters.Get<float>());
                break;
            case Message.Aiming:
                Aim(parameters.Get<Vector3>());
                break;
            case Message.Respawn:
                Respawn();
                break;
            case Message.AnimationRequest:
                Answer(parameters.Get<AnimationType>(), parameters);
                break;
        }
    }

    void Answer(AnimationType request, object?[] parameters)
    {
        switch (request)
        {
            case AnimationType.Aiming:
                Aim(parameters.Get<Vector3>());
                break;
            case AnimationType.Reload:
                Reload(parameters.Get<bool>());
                break;
            case AnimationType.Crouch:
                Crouch(parameters.Get<bool>());
                break;
            case AnimationType.Grenade:
                Grenade(parameters.Get<int>());
                break;
            case AnimationType.Death:
                Death();
                break;
            case AnimationType.Hit:
                Hit();
                break;
            case AnimationType.Jump:
                Jump(parameters.Get<int>());
                break;
            case AnimationType.Respawn:
                Respawn();
                break;
            case AnimationType.State:
                State(parameters.Get<int>());
                break;
            case AnimationType.Shoot:
                Attack(parameters.Get<int>(), parameters.Get<int>(1));
                break;
            case AnimationType.Climb:
                Climb(parameters.Get<bool>(), parameters.Get<float>());
                break;
        }
    }

    protected override void OnWake()
    {
        isAwake = true;
        Choose();
    }

    protected override void OnStart()
    {
        handler = Get<IAnimatorHandler>();
        handler?.AddSubscriber(this);
        if (Limbs is { } limbs)
            AnimationController?.AddAnimation(limbs);
    }

    protected override void OnDestroy()
    {
        handler?.RemoveSubscriber(this);
        if (Limbs is { } limbs)
            AnimationController?.RemoveAnimation(limbs);
    }

    // A set that nobody knows leaves things as they are.
    void Choose()
    {
        if (!logics.Value.TryGetValue(LogicType, out var create))
            return;
        logic = create();
        logic.Init(this);
    }
}
