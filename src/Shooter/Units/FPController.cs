/*
 * Turns button and axis messages into movement. Reaction stores them as an axis, a jump state or a
 * new body height; OnStep then walks first and lets Rise lift the body after that. Upd only notes
 * the position and lets the brain think. Control is taken at the start and on Respawn if IsMine,
 * and given up on Destroy. Character and Direction must both be set, or OnStep does nothing.
 */
using System.Numerics;

namespace Fairground.Shooter;

public enum JumpState
{
    None = -1,
    Start = 0,
    Air = 1,
    Land = 2,
}

/// <summary>Walks as somebody does who looks out of his own eyes: relative to where those look. It jumps, and kneels.</summary>
public sealed class FPController : PController
{
    const float StandingHeight = 2, SittingHeight = 1;

    JumpState jumpState = JumpState.Land;

    /// <summary>How fast it rises while it jumps.</summary>
    public float Jump { get; set; } = 4.5f;

    public CharacterMover? Character { get; set; }

    /// <summary>Straight ahead is where this one looks.</summary>
    public Transform? Direction { get; set; }

    public override void Upd(float deltaTime)
    {
        Position = Transform.Position;
        if (Character is not null && Direction is not null && Time.Sixtieths > 0)
            AI?.Think();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            // Only presses count, so Sit works as a switch and letting go of Jump doesn't end the
            // leap.
            case Message.Button when parameters.Get<ButtonMode>() == ButtonMode.Down: Press(parameters.Get<ButtonKey>()); break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is { } axes: SetAxis(axes); break;
            case Message.Destroy: SetControlled(false); break;
            case Message.Respawn when IsMine: SetControlled(true); break;
            case Message.ModelInstantiated when IsMine: TakeWeapon(); break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        if (GetBelow<ModelSwitcher>() is { } models)
            models.Subscribers.Add(this, models);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Character is null)
            Log.Error("SET rigidbody!!!", this);
        else if (Direction is null)
            Log.Error("SET direction!!!", this);
        else if (IsMine)
            SetControlled(true);
    }

    public override void CalculateMovement()
    {
        // A zero axis is kept as it is, since normalizing it would give NaN. Dropping Y keeps a
        // look up or down from lifting the walker.
        var way = axis == Vector3.Zero ? axis : Vector3.Transform(Vector3.Normalize(axis), Direction!.Rotation) with { Y = 0 };
        Movement = way * Speed;
    }

    public override void Move(float deltaTime)
    {
        CalculateMovement();
        Character!.Walk(Movement * deltaTime);
    }

    protected override void OnStep()
    {
        if (Character is not { } body || Direction is null)
            return;
        Move(Time.Step);
        Rise(body);
    }

    void Rise(CharacterMover body)
    {
        if (jumpState == JumpState.Air && body.IsOnGround)
            jumpState = JumpState.Land;
        if (jumpState == JumpState.Land)
            return;
        body.Move(Jump * Time.Step * Vector3.UnitY);
        // Air begins only once the body is off the ground. Set at the press, it would turn into
        // Land at the next step's check, before anything had risen.
        if (!body.IsOnGround)
            jumpState = JumpState.Air;
    }

    void Press(ButtonKey key)
    {
        if (key == ButtonKey.Jump)
            jumpState = JumpState.Start;
        else if (key == ButtonKey.Sit && Character is { } body)
            body.Height = body.Height == SittingHeight ? StandingHeight : SittingHeight;
    }

    void TakeWeapon()
    {
        Log.Told("type == Message.ModelInstantiated", this);
        if (GetBelow<IWeaponBehaviour>() is not { } weapon)
            return;
        // From here on the weapon itself hears the input and the interface. Without a net view its
        // performer is -1.
        StaticType.Input.AddSubscriber(weapon);
        StaticType.UI.AddSubscriber(weapon);
        weapon.PerformerId = Get<INetPlayer>()?.Sync?.ViewID ?? -1;
    }
}
