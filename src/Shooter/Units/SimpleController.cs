/*
 * Drives a walking unit by messages from the input, the camera, the net player or a brain.
 * Reaction turns them into an axis, a required rotation and a speed state, and OnUpdate moves and
 * turns the unit by these. Join picks the senders by IsMine, and Obey ties the weapons and the
 * unit to the brain. The setters of IsMine and AI put that off until the unit runs; OnStart does
 * it for values set earlier.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Walks, runs and sprints, and faces where its player or its brain aims.</summary>
public sealed class SimpleController : UnitControllerBase
{
    /// <summary>Pushed less than that, it doesn't go ahead.</summary>
    const float Ahead = 0.1f;

    const float Backwards = 0.8f;

    const int StepsToThink = 5;

    /// <summary>
    /// X is the push aside and Z the push ahead; Y stays 0.
    /// </summary>
    Vector3 axis;
    Quaternion requiredRotation;
    SpeedState currentState, lastState = SpeedState.Run;
    /// <summary>
    /// The Sprint key is down, even while the unit stands and so isn't in the Sprint state.
    /// </summary>
    bool sprinted;
    int steps;

    public override bool IsMine
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                Join();
        }
    }

    /// <summary>Its brain thinks.</summary>
    [NotAuthored]
    public bool AIEnabled { get => AI is { Enabled: true }; set => AI?.Enabled = value; }

    /// <summary>How far down it aims, in degrees.</summary>
    public float Pitch { get; private set; }

    /// <summary>It and its weapons do what this one wants.</summary>
    public override AI? AI
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                Obey(value);
        }
    }

    /// <summary>
    /// Speed is worked out here as the state changes, so new settings take effect with the next
    /// change.
    /// </summary>
    public SpeedState CurrentState
    {
        get => currentState;
        set
        {
            if (currentState == value)
                return;
            currentState = value;
            Event(Message.SpeedChanged, value, Speed);
            Speed = GetSpeed();
        }
    }

    CharacterMover Mover => field ??= Object.GetOrAdd<CharacterMover>();

    public float GetSpeed()
    {
        var speed = SettingsContainer?.GetSetting(SettingName.Speed) ?? Clamper.Zero;
        return currentState switch
        {
            SpeedState.Walk => speed.Min,
            SpeedState.Run => speed.Current,
            SpeedState.Sprint => speed.Max,
            _ => 0,
        };
    }

    public override void AddSubscriberToWeapons(ISubscriber subscriber)
    {
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>(alsoInactive: true))
            weapon.AddSubscriberToWeapon(subscriber);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            // Who lies there neither leaps nor kneels.
            case Message.Button when Enabled:
                Event(message, parameters);
                Press(parameters.Get<ButtonKey>(), parameters.Get<ButtonMode>());
                break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is null:
                Event(message, parameters);
                Push(parameters.Get<Axis>(), parameters.Get<float>());
                break;
            // A ray straight up or down has no heading, so it changes neither rotation nor pitch.
            // A direction of (0, -1, 1) gives a pitch of 45, as down is positive.
            case Message.Aiming when parameters.Get<Ray>().Direction is var way && (way with { Y = 0 }) != Vector3.Zero:
                requiredRotation = Angles.Look(way with { Y = 0 });
                Pitch = -float.RadiansToDegrees(MathF.Atan2(way.Y, (way with { Y = 0 }).Length()));
                break;
            // Ends a sprint and drops the push, so that after Respawn it stands until a new axis
            // message comes.
            case Message.Destroy:
                Press(ButtonKey.Sprint, ButtonMode.Up);
                axis = Vector3.Zero;
                Enabled = false;
                break;
            case Message.Respawn: Enabled = true; break;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        // A default quaternion is all zeros and no rotation, yet OnUpdate would apply it until
        // somebody aims.
        requiredRotation = Transform.Rotation;
        if (Get<IAnimatorHandler>() is { } handler)
        {
            handler.SetSender(this);
            AddSubscriber(handler);
        }
        Join();
        Obey(AI);
        CurrentState = SpeedState.Run;
    }

    protected override void OnStep()
    {
        if (++steps % StepsToThink == 0)
            AI?.Think();
    }

    protected override void OnUpdate()
    {
        var isSprinting = currentState == SpeedState.Sprint && axis != Vector3.Zero;
        // Normalizing makes a diagonal push no faster than a straight one, and a slight push as
        // fast as a full one. Zero is left out, as it would give NaN.
        var way = axis == Vector3.Zero ? axis : Vector3.Transform(Vector3.Normalize(axis), requiredRotation);
        Mover.Walk(way * (axis.Z < 0 ? Speed * Backwards : Speed));
        // A sprinter faces the way he runs: pushed by (1, 0, 1), he turns 45 degrees aside from
        // his aim. Otherwise he faces the aim, and can step sideways or back.
        Transform.Rotation = isSprinting ? Angles.Look(way) : requiredRotation;
    }

    // The player's own hears him and sees with his camera, all others do neither. Those of other machines hear theirs.
    void Join()
    {
        if (IsMine)
        {
            GameManager?.SetCurrent(this);
            Get<INetPlayer>()?.RemoveSubscriber(this);
            this.Hear(StaticType.MainCamera);
            this.Hear(StaticType.Input);
        }
        else
        {
            StaticType.MainCamera.RemoveSubscriber(this);
            StaticType.Input.RemoveSubscriber(this);
            Get<INetPlayer>()?.AddSubscriber(this);
        }
    }

    void Obey(ISender? brain)
    {
        if (brain is null)
            return;
        foreach (var weapon in Object.GetAllBelow<IWeaponBehaviour>(alsoInactive: true))
            brain.AddSubscriber(weapon);
        Run(Listen(brain));
    }

    // A brain presses Walk as it starts: whoever heard that would creep through the whole match.
    IEnumerator<Wait> Listen(ISender brain)
    {
        yield return Wait.Frame;
        // The brain may have been replaced during that frame, and an old one must not steer the
        // unit.
        if (brain == AI)
            brain.AddSubscriber(this);
    }

    /// <summary>
    /// Walk is a switch and has no effect in a sprint; Sprint works for as long as it is held.
    /// </summary>
    void Press(ButtonKey key, ButtonMode mode)
    {
        if (key == ButtonKey.Walk && mode == ButtonMode.Down && currentState != SpeedState.Sprint)
        {
            CurrentState = currentState == SpeedState.Walk ? SpeedState.Run : SpeedState.Walk;
        }
        else if (key == ButtonKey.Sprint && mode == ButtonMode.Down)
        {
            (sprinted, lastState) = (true, currentState);
            if (axis.Z > Ahead)
                CurrentState = SpeedState.Sprint;
        }
        else if (key == ButtonKey.Sprint && mode == ButtonMode.Up)
        {
            sprinted = false;
            CurrentState = lastState;
        }
    }

    /// <summary>
    /// Say Sprint goes down while the unit stands in Walk: pushing Z to 1 starts the sprint, Z back
    /// at 0 returns it to Walk, and with the key still held the next push sprints again.
    /// </summary>
    void Push(Axis direction, float value)
    {
        if (direction == Axis.Horizontal)
            axis.X = value;
        if (direction != Axis.Vertical)
            return;
        axis.Z = value;
        if (value < Ahead && currentState == SpeedState.Sprint)
            CurrentState = lastState;
        else if (value >= Ahead && sprinted)
            CurrentState = SpeedState.Sprint;
    }
}
