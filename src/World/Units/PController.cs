using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.World;

/// <summary>
/// Steers a unit by what its player presses, or by what its bot wants. How it then moves is up to the kinds of it.
/// </summary>
public class PController : UnitControllerBase
{
    readonly GameEventProcessor eventSpeedProcessor = new("events.dayOfSpeed");

    /// <summary>These bounds have had their share of a day of speed.</summary>
    Clamper? hastened;

    ISender? sender;
    IUnitController? target;

    public ControlType ControlType { get; set; }

    public PhysicsControllerType PhysicsControllerType { get; set; }

    /// <summary>For a unit that can be used as a thing: whoever uses it steers it.</summary>
    public ISender? Interactive { get; set; }

    /// <summary>Looks for somebody to aim at.</summary>
    public bool FindNear { get; set; }

    /// <summary>Stands where it is put.</summary>
    public bool Block { get; set; }

    public bool CanStop { get; set; } = true;

    /// <summary>The bounds of its speed are the unit's own setting: who changes that changes them.</summary>
    public override Clamper SpeedClamper => speed;

    public override float Speed { get => speed.Current; set => speed.Current = value; }

    public bool InCar { get; protected set; }

    /// <summary>Who plays the unit; null while nobody does.</summary>
    public INetPlayer? NetPlayer => field ??= Object?.Get<INetPlayer>();

    /// <summary>That of whoever plays it, if anybody does.</summary>
    public override int Team
    {
        get => NetPlayer?.TeamID ?? field;
        set
        {
            field = value;
            NetPlayer?.TeamID = value;
        }
    }

    public ColliderInfo? ColliderInfo => field ??= Get<ColliderInfo>();

    /// <summary>What one sees of the unit.</summary>
    public virtual SceneObject Model => Object;

    public AnimatorSystemBase AnimatorSystem => field ??= FindAnimatorSystem();

    public Body Rigidbody => field ??= Object.GetOrAdd<Body>();

    public virtual CharacterMover Controller => field ??= Object.GetOrAdd<CharacterMover>();

    /// <summary>Where it was when this frame began.</summary>
    public Vector3 Position { get; protected set; }

    /// <summary>Its speed in the world, as it is steered.</summary>
    public Vector3 Movement { get; protected set; }

    protected Vector3 Velocity { get; set; }

    protected override string NickName => NetPlayer?.NickName ?? Name;

    /// <summary>How much faster than usual everybody is today.</summary>
    public float K => eventSpeedProcessor.Check() ? eventSpeedProcessor.Reference!.Settings.ValueOf(SettingName.Count) : 1;

    /// <summary>Steered to the side (X) and ahead (Z).</summary>
    protected Vector3 axis;

    /// <summary>Where it aims, measured from where it stands.</summary>
    protected Vector3 aim;

    protected Clamper speed = Clamper.Zero;

    /// <summary>A bot thinks only on every fifth.</summary>
    Turns turns = new(5);

    public override void SetAxis(float x, float z) => axis = new(x, 0, z);

    public override void SetAim(float x, float z) => aim = new(x, 0, z);

    /// <summary>Hands the unit to the player at this machine, or takes it from him.</summary>
    public void SetControlled(bool value)
    {
        if (!value)
        {
            ResetSender();
            return;
        }
        SetSender(InputController);
        GameManager?.SetCurrent(this);
    }

    /// <summary>The unit and its weapons hear this one from now on.</summary>
    public void SetSender(ISender? newSender)
    {
        if (newSender is null)
            return;
        if (sender != newSender)
            ResetSender();
        sender = newSender;
        sender.AddSubscriber(this);
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>(alsoInactive: true))
        {
            sender.AddSubscriber(weapon);
            StaticType.UI.AddSubscriber(weapon);
        }
        Log.Told($"[{Name}] set sender: {sender.Description}", this);
    }

    public void ResetSender()
    {
        if (sender is null)
            return;
        axis = Vector3.Zero;
        sender.RemoveSubscriber(this);
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>(alsoInactive: true))
        {
            sender.RemoveSubscriber(weapon);
            StaticType.UI.RemoveSubscriber(weapon);
        }
        sender = null;
    }

    public override void AddSubscriberToWeapons(ISubscriber subscriber)
    {
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>())
            weapon.AddSubscriberToWeapon(subscriber);
    }

    /// <summary>For kinds that show who plays them.</summary>
    public virtual void SetPlayer(INetPlayer player) { }

    /// <summary>Gets into a car that is near, or out of the one it is in.</summary>
    public virtual void EnterCar() { }

    // The steps that carry it through the world. Each kind of unit runs those that it needs, in its own order.

    /// <summary>The player pushes as he sees it; bots know the world.</summary>
    public virtual void CalculateMovement()
    {
        var direction = axis;
        if (IsMine && axis != Vector3.Zero)
        {
            var yaw = float.DegreesToRadians(MainCamera?.Transform.EulerAngles.Y ?? 0);
            direction = Vector3.Transform(Vector3.Normalize(axis), Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw));
        }
        Movement = direction * speed.Current;
    }

    public virtual void Move(float deltaTime)
    {
        CalculateMovement();
        if (PhysicsControllerType == PhysicsControllerType.CharacterController)
            Controller.Move(Movement * deltaTime);
        else
            Rigidbody.Velocity += Movement * deltaTime;
        CalculateVelocity();
    }

    public virtual void CalculateVelocity() => Velocity = Movement;

    public virtual void Rotate(float deltaTime) { }

    /// <summary>Leans as the ground does.</summary>
    public virtual void Gravity(float deltaTime) { }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Button when parameters.Get<ButtonKey>() == ButtonKey.Space && parameters.Get<ButtonMode>() == ButtonMode.Down:
                EnterCar();
                break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is { } axes:
                axis = new(axes.GetValueOrDefault((int)Axis.Horizontal), 0, axes.GetValueOrDefault((int)Axis.Vertical));
                aim = new(axes.GetValueOrDefault((int)Axis.HorizontalAim), 0, axes.GetValueOrDefault((int)Axis.VerticalAim));
                break;
            case Message.Destroy:
                SetControlled(false);
                break;
            case Message.Aiming:
                TurnTo(parameters.Get<Vector3>());
                Event(message, parameters);
                break;
            case Message.Use:
                SetControlled(parameters.Get<PController>() is not null);
                break;
            case Message.Respawn when IsMine:
                SetControlled(true);
                break;
        }
    }

    public override void Upd(float deltaTime)
    {
        Position = Transform.Position;
        if (AI is { } brain)
        {
            turns.Next();
            if (turns.Has(0))
                brain.Think();
        }
        if (FindNear && GameManager is { } match && match.GetAngleTech(this) is var found && found != target)
        {
            target = found;
            Event(Message.Targetting, target?.Transform);
        }
    }

    /// <summary>Once the unit has all its parts. On a day of speed it runs faster, however often it is asked to begin.</summary>
    public virtual void Init()
    {
        speed = SettingsContainer?.GetSetting(SettingName.Speed) ?? speed;
        if (hastened != speed)
        {
            speed.Current *= K;
            speed.Min *= K;
        }
        hastened = speed;
        if (IsMine)
            SetControlled(true);
    }

    [MustCallBase]
    protected override void OnWake() => Interactive?.AddSubscriber(this);

    [MustCallBase]
    protected override void OnStart()
    {
        base.OnStart();
        Init();
    }

    [MustCallBase]
    protected override void OnDestroy()
    {
        base.OnDestroy();
        ResetSender();
    }

    void TurnTo(Vector3 point)
    {
        var way = (point - Transform.Position) with { Y = 0 };
        if (way != Vector3.Zero)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(way), Math.Clamp(Time.Delta * 5, 0, 1));
    }

    AnimatorSystemBase FindAnimatorSystem()
    {
        var system = Model.GetOrAdd<AnimatorSystemBase>();
        system.PController = this;
        return system;
    }
}
