using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Moves everybody in the city, seen from above. Its body is a capsule that nobody sees; what one sees follows it smoothly
/// and turns to where it aims.
/// </summary>
public sealed partial class TopDownPController : PController, IAnimatorHandler
{
    /// <summary>The part of the way to the body that its picture makes up in a second.</summary>
    const float Haste = 16;

    /// <summary>Who pushes the stick less than this lets it go.</summary>
    const float Push = 0.5f;

    static readonly Surface slippery = new() { Friction = 0 };

    SceneObject? interpolator;
    UnitComponent? unit;
    Vector3 interpolatorPosition, aimPoint;
    bool started;

    /// <summary>Plays a part in a scripted scene: never fires by itself.</summary>
    public bool IsActor { get; set; }

    /// <summary>Seconds in which the unit can do nothing.</summary>
    [NotAuthored]
    public float Stunned { get; set; }

    /// <summary>Where it aims, measured from where it stands; zero while it doesn't.</summary>
    public Vector3 Aim => aim;

    /// <summary>Pushed to the side (X) and ahead (Z).</summary>
    public Vector3 Axis => axis;

    public override SceneObject Model => Info?.Model ?? Object;

    /// <summary>Carries the model. It belongs to no unit's object, for the dead lie on when theirs is gone.</summary>
    public SceneObject Interpolator => interpolator ??= MakeInterpolator();

    /// <summary>Tells whether the unit is in sight.</summary>
    public Drawer? SeenPart => field ??= interpolator?.GetBelow<MeshDrawer>(alsoInactive: true);

    /// <summary>What a frame leaves of a weak push, and of a jump over a kerb.</summary>
    static float Fading => MathF.Pow(0.8f, Time.Sixtieths);

    ColliderInfo? Info => field ??= Get<ColliderInfo>();

    public override CharacterMover Controller => field ??= MakeController();

    /// <summary>What one sees of it lies in the street.</summary>
    public bool IsFallen => interpolator?.GetBelow<Ragdoll>(alsoInactive: true)?.IsDown == true;

    /// <summary>It is dead: what one sees of it falls down the way it was going, and away from whoever did it.</summary>
    public void Fall(UnitComponent? killer)
    {
        var push = killer.IsAlive() ? (Transform.Position - killer.Transform.Position) with { Y = 0 } : Vector3.Zero;
        if (push != Vector3.Zero)
            push = Vector3.Normalize(push) * 9 + new Vector3(0, 4, 0);
        Interpolator.Transform.LocalPosition = interpolatorPosition;
        Model.GetOrAdd<Ragdoll>().Fall(0.6f * Movement + push);
    }

    public override void Stun(float time) => Stunned = MathF.Max(Stunned, time);

    public override void Init()
    {
        if (PhysicsControllerType == PhysicsControllerType.CharacterController)
            Controller.Enabled = true;
        else
            MakeBody();
        interpolatorPosition = Position = Transform.Position;
        Interpolator.Transform.Position = interpolatorPosition;
        AnimatorSystem.InitSimple(this);
        unit = Get<UnitComponent>();
        base.Init();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.SwitchWeapon when IsMine && unit is not null:
                UnitComponent.OnNextWeapon.Raise(unit, parameters.Get<int>());
                break;
            case Message.Shot when unit is not null:
                UnitComponent.OnShotTry.Raise(unit);
                break;
            case Message.Respawn when IsMine && unit is not null:
                unit.Armor = unit.MaxArmor;
                UnitComponent.OnAddArmor.Raise(unit, 0);
                break;
        }
    }

    public override void Upd(float deltaTime)
    {
        var before = Position;
        Position = Transform.Position;
        if (unit is { Lives: <= 0 } && !Object.IsActive)
            return;
        if (Stunned > 0)
            Stunned -= deltaTime;
        if (flyingHips.Alive() is { } hips)
        {
            FollowHips(hips);
            return;
        }
        Steer();
        if (InCar)
        {
            Ride();
        }
        else
        {
            if (!Block)
                Walk();
            interpolatorPosition = Easing.Behind(interpolatorPosition, before, Position, Haste);
            Interpolator.Transform.LocalPosition = interpolatorPosition;
            Show();
        }
        if (IsMine)
            GameComponent.MyPosition = Transform.Position;
    }

    // The player pushes as he sees it; bots know the world.
    void Steer()
    {
        var direction = axis;
        if (IsMine && !IsActor)
        {
            var yaw = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(MainCamera?.Transform.EulerAngles.Y ?? 0));
            aim = Vector3.Transform(aim, yaw);
            // Two keys at once lead no further than a stick does.
            direction = Vector3.Transform(direction, yaw) / MathF.Max(1, direction.Length());
        }
        Movement = Stunned > 0 ? Vector3.Zero : direction * speed.Current;
        if (Stunned > 0)
            aim = Vector3.Zero;
    }

    void Walk()
    {
        if (PhysicsControllerType == PhysicsControllerType.CharacterController)
        {
            Controller.Walk(Movement);
            return;
        }
        // Kerbs would throw a runner into the air.
        var rise = Rigidbody.Velocity.Y;
        Rigidbody.Velocity = Movement with { Y = rise > 0 ? rise * Fading : rise };
    }

    void Show()
    {
        var push = axis.LengthSquared();
        if (push < Push)
            axis = push < 0.1f ? Vector3.Zero : axis * Fading;
        started |= push > 0;
        var pace = speed.Current < speed.Min ? MathF.Min(push, 0.4f) : started ? MathF.Min(push * 8 + 0.23f, 1) : 0;
        AnimatorSystem.Move(Movement, pace);
        if (aim != Vector3.Zero && unit is { Lives: > 0 })
        {
            if (TurnTo(aim) && aim.LengthSquared() >= 0.1f && !IsActor && unit.Gang is not { IsAgressive: false })
                Reaction(Message.Shot);
        }
        else if (Movement != Vector3.Zero)
        {
            TurnTo(Movement);
        }
    }

    bool TurnTo(Vector3 way)
    {
        aimPoint = Position + way;
        return AnimatorSystem.Aim(aimPoint);
    }

    [MustCallBase]
    protected override void OnStart()
    {
        base.OnStart();
        if (IsMine)
            this.Hear(StaticType.UI);
    }

    [MustCallBase]
    protected override void OnDestroy()
    {
        base.OnDestroy();
        interpolator?.Destroy();
    }

    SceneObject MakeInterpolator()
    {
        var carrier = new SceneObject("interpolator", Transform.Position);
        Scenes.Main.Add(carrier);
        var model = Model;
        if (model != Object)
            carrier.Add(model);
        model.Transform.LocalPosition = Vector3.Zero;
        return carrier;
    }

    void MakeBody()
    {
        var body = Rigidbody;
        (body.Locked, body.IsSmooth) = (BodyAxes.Turn, true);
        var shape = Object.GetOrAdd<CapsuleCollider>();
        (shape.Radius, shape.Height, shape.Center, shape.Surface) = (Figure.Radius, Figure.Height, new(0, Figure.Height / 2, 0), slippery);
    }

    CharacterMover MakeController()
    {
        var mover = Object.GetOrAdd<CharacterMover>();
        (mover.Radius, mover.Height, mover.Center) = (Figure.Radius, Figure.Height, new(0, Figure.Height / 2, 0));
        return mover;
    }
}
