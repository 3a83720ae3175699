/*
 * Translates the player's input into messages for those who show the figure. Button and hit
 * messages go on at once as animation requests, while axis messages are only stored in
 * movementVector. In each frame OnUpdate sends that vector as seen from the camera, then the point
 * aimed at, and turns the figure towards this point while it is pushed.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Lets a figure do at once what the player does, and go where his camera looks.</summary>
public sealed class AnimatorDirectInputHandler : BehaviourBase, IAnimatorHandler
{
    /// <summary>Pushed less than that, it doesn't turn.</summary>
    const float Moving = 0.1f;

    AnimationState state;
    Vector3 movementVector;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[AnimatorHangler] {Name}"; set => Object.Name = value; }

    public void SetSender(ISender? sender) => sender?.AddSubscriber(this);

    public void Reaction(Message message, params object?[] parameters)
    {
        // Press mode is dropped, so a key counts only when it changes: Down is on, the other modes
        // are off. Axis messages that carry a dictionary are ignored.
        if (message == Message.Hit)
            Send(AnimationType.Hit);
        else if (message == Message.Button && parameters.Get<ButtonMode>() is var mode && mode != ButtonMode.Press)
            Press(parameters.Get<ButtonKey>(), mode == ButtonMode.Down);
        else if (message == Message.Axis && parameters.Get<Dictionary<int, float>>() is null)
            Push(parameters.Get<Axis>(), parameters.Get<float>());
    }

    protected override void OnStart() => this.Hear(StaticType.Input);

    protected override void OnUpdate()
    {
        if (MainCamera is not { } camera)
            return;
        // Not clamped: 1 on both axes gives about 1.41.
        var push = movementVector.Length();
        Subscribers.Tell(Message.Movement, [Vector3.Transform(movementVector, camera.Camera.Transform.Rotation), push]);
        var point = camera.PointFromCamera;
        Subscribers.Tell(Message.Aiming, [point]);
        // Without height the figure stays upright, and a point straight above or below gives no
        // direction, so it keeps its rotation.
        if (push > Moving && (point - Transform.Position) with { Y = 0 } is var way && way != Vector3.Zero)
            Transform.Rotation = Angles.Look(way);
    }

    void Push(Axis direction, float value)
    {
        if (direction == Axis.Vertical)
            movementVector.Z = value;
        else if (direction == Axis.Horizontal)
            movementVector.X = value;
    }

    void Press(ButtonKey key, bool isDown)
    {
        switch (key)
        {
            case ButtonKey.Fire1: Send(AnimationType.Shoot, isDown ? 1 : 0); break;
            case ButtonKey.Sit: Send(AnimationType.Crouch, isDown); break;
            case ButtonKey.Use: Send(AnimationType.Climb, isDown, isDown ? 1f : 0f); break;
            case ButtonKey.Grenade: Send(AnimationType.Grenade, isDown ? 1 : 0); break;
            case ButtonKey.Reload when isDown: Send(AnimationType.Reload, true); break;
            case ButtonKey.Tab when isDown:
                // The new state is stored and sent in one step: the first Tab sends 1 for Guard,
                // the next 0.
                Send(AnimationType.State, (int)(state = state == AnimationState.Normal ? AnimationState.Guard : AnimationState.Normal));
                break;
        }
    }

    void Send(AnimationType what, params ReadOnlySpan<object> how) => Subscribers.Tell(Message.AnimationRequest, [what, .. how]);
}
