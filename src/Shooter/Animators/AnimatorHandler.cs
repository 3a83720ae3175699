/*
 * Stands between a unit's senders and those who animate it: input, hits, shots and speed changes
 * come in through Reaction and leave as AnimationRequest or Movement messages. Axis values and
 * speed are stored, and OnStep sends them on in each step. Leaps and shots take several frames, so
 * they run as routines: a new shot replaces the running one, while a new leap has to wait until
 * the last has ended.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>How ready somebody is to fight.</summary>
public enum AnimationState
{
    Normal = 0,
    Guard = 1,
}

/// <summary>Tells those who show a unit what it does, in their own words, and lets it leap.</summary>
public sealed class AnimatorHandler : Component, IAnimatorHandler
{
    /// <summary>Nearer to the ground, counted from a metre above the feet, one has landed.</summary>
    const float NearGround = 1.2f;

    const float Sight = 5, SecondsToLand = 0.05f;

    /// <summary>The phases of a leap.</summary>
    const int Landed = -1, TakesOff = 0, Falls = 1, Lands = 2;

    float currentSpeed;
    Routine? jumpRoutine, shootRoutine;
    AnimationState state;
    bool crouch;
    Vector3 axis;

    /// <summary>What one can land on.</summary>
    public LayerMask JumpMask { get; set; } = Layers.Ground;

    public float JumpHeight { get; set; } = 1.5f;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[AnimatorHangler] {Name}"; set => Object.Name = value; }

    /// <summary>
    /// Looked up at first use and then kept; while none is found, each use looks again.
    /// </summary>
    CharacterMover? Legs => field ??= Get<CharacterMover>();

    public void SetSender(ISender? sender) => sender?.AddSubscriber(this);

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Button: Press(parameters.Get<ButtonKey>(), parameters.Get<ButtonMode>()); break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is null:
                Push(parameters.Get<Axis>(), parameters.Get<float>());
                break;
            case Message.WeaponUsed when IsRunning:
                shootRoutine?.Stop();
                shootRoutine = Run(Shoot());
                break;
            case Message.Hit: Send(AnimationType.Hit); break;
            case Message.Destroy: Send(AnimationType.Death); break;
            // Nobody comes back on his knees.
            case Message.Respawn when crouch: Send(AnimationType.Crouch, crouch = false); break;
            case Message.AnimationRequest: Subscribers.Tell(message, parameters); break;
            // The number behind the enum value is itself the speed.
            case Message.SpeedChanged: currentSpeed = (int)parameters.Get<SpeedState>(); break;
        }
    }

    /// <summary>
    /// The push is clamped so that a diagonal isn't faster: 1 on both axes has length 1.41 but
    /// counts as 1, and half a push gives half the speed. The axis itself goes out unclamped.
    /// </summary>
    protected override void OnStep() => Subscribers.Tell(Message.Movement, [axis, Math.Clamp(axis.Length(), 0, 1) * currentSpeed]);

    void Press(ButtonKey key, ButtonMode mode)
    {
        // Stands before the return below because a grenade needs the release as well as the press.
        if (key == ButtonKey.Grenade && mode != ButtonMode.Press)
            Send(AnimationType.Grenade, mode == ButtonMode.Down ? 1 : 0);
        if (mode != ButtonMode.Down)
            return;
        if (key == ButtonKey.Jump && jumpRoutine is not { IsRunning: true } && IsRunning)
            jumpRoutine = Run(Jump());
        else if (key == ButtonKey.Sit)
            Send(AnimationType.Crouch, crouch = !crouch);
        else if (key == ButtonKey.Tab)
            Send(AnimationType.State, (int)(state = state == AnimationState.Normal ? AnimationState.Guard : AnimationState.Normal));
    }

    void Push(Axis direction, float value)
    {
        if (direction == Axis.Vertical)
            axis.Z = value;
        else if (direction == Axis.Horizontal)
            axis.X = value;
    }

    /// <summary>
    /// Sends the phases in the order 0, 1, 2, -1. Without a CharacterMover nothing rises, so it
    /// goes straight on to falling. While no ground comes near, the routine keeps running and Press
    /// starts no other leap.
    /// </summary>
    IEnumerator<Wait> Jump()
    {
        Send(AnimationType.Jump, TakesOff);
        yield return Wait.Frame;
        Legs?.Jump(JumpHeight);
        while (Legs is { IsRising: true })
            yield return Wait.Frame;
        Send(AnimationType.Jump, Falls);
        while (!IsNearGround)
            yield return Wait.Step;
        Send(AnimationType.Jump, Lands);
        yield return Wait.Seconds(SecondsToLand);
        Send(AnimationType.Jump, Landed);
    }

    /// <summary>
    /// The ray starts a metre above the object's position, so a hit at 1.2 means that the ground is
    /// 0.2 below it. No hit within Sight counts as not near.
    /// </summary>
    bool IsNearGround =>
        Physics.Ray(Transform.Position + Vector3.UnitY, -Vector3.UnitY, out var hit, Sight, JumpMask) && hit.Distance <= NearGround;

    /// <summary>
    /// The leading 0 matters when a shot cuts off the one before: that may have stopped at 1, and
    /// without the 0 the value wouldn't change.
    /// </summary>
    IEnumerator<Wait> Shoot()
    {
        Send(AnimationType.Shoot, 0);
        yield return Wait.FrameEnd;
        Send(AnimationType.Shoot, 1);
        yield return Wait.FrameEnd;
        Send(AnimationType.Shoot, 0);
    }

    void Send(AnimationType what) => Subscribers.Tell(Message.AnimationRequest, [what]);

    void Send(AnimationType what, object how) => Subscribers.Tell(Message.AnimationRequest, [what, how]);
}
