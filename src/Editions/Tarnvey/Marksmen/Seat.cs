using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Keeps the player's eyes and hands on his unit, and lets them feel what befalls it.</summary>
[UpdateOrder(1)] // The unit has moved by then, and the camera has not yet looked.
public sealed class Seat : BehaviourBase, ISubscriber
{
    Transform? unit;
    Vector3 lastPosition;
    float height;
    bool isDown;

    public FirstPersonCamera? Eyes { get; set; }

    /// <summary>How fast the unit goes, in metres a second.</summary>
    public float Pace { get; private set; }

    public bool IsLow { get; private set; }

    [NotAuthored]
    public string Description { get => $"[Seat] {Name}"; set => Object.Name = value; }

    Marksman? Body => unit.Alive()?.Object.Get<Marksman>();

    SimpleController? Walker => unit.Alive()?.Object.Get<SimpleController>();

    /// <summary>Nobody runs on his knees or with a glass before his eye.</summary>
    SpeedState Gait => IsLow || Eyes?.Effecter is { InZoom: true } ? SpeedState.Walk : SpeedState.Run;

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Choose when parameters.Get<Transform>() is { } chosen: Take(chosen); break;
            case Message.AnimationRequest when parameters.Get<AnimationType>() == AnimationType.Crouch:
                IsLow = parameters.Get<bool>();
                Eyes?.Reaction(Message.Crouch, IsLow);
                break;
            case Message.Button when parameters.Get<ButtonKey>() == ButtonKey.Sprint && parameters.Get<ButtonMode>() == ButtonMode.Down:
                GetUp();
                break;
            case Message.Hit: Eyes?.Camera.Shake(1.4f, 0.35f); break;
            case Message.Destroy or Message.Respawn:
                isDown = message == Message.Destroy;
                StaticType.CameraSwitcher.Reaction(message, parameters);
                if (!isDown)
                    LookAhead();
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Input);
        this.Hear(StaticType.GameManager);
        if (GameManager?.CurrentTransform is { } present)
            Take(present);
    }

    protected override void OnDestroy() => Body?.IsSeenThrough = false;

    protected override void OnUpdate()
    {
        if (unit.Alive() is not { } present || Eyes is not { } eyes)
            return;
        Follow(present);
        if (Walker is { CurrentState: SpeedState.Walk or SpeedState.Run } walker && walker.CurrentState != Gait)
            walker.CurrentState = Gait;
        // Who has fallen, or looks around from elsewhere, sees himself, too.
        var isInside = eyes.Camera.Enabled && !isDown;
        if (Body is { } body && body.IsSeenThrough != isInside)
            body.IsSeenThrough = isInside;
    }

    void Take(Transform newUnit)
    {
        if (unit == newUnit)
            return;
        unit = newUnit;
        newUnit.Object.Get<IAnimatorHandler>()?.AddSubscriber(this);
        if (newUnit.Object.Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
        LookAhead();
    }

    // Where the unit looks is where he looks.
    void LookAhead()
    {
        if (unit.Alive() is not { } present)
            return;
        (lastPosition, height) = (present.Position, present.Position.Y);
        Eyes?.Face(present.EulerAngles.Y);
    }

    // Whoever wants to run doesn't kneel or aim any more.
    void GetUp()
    {
        if (IsLow)
            Walker?.Reaction(Message.Button, ButtonKey.Sit, ButtonMode.Down);
        if (Eyes?.Effecter is { InZoom: true })
            StaticType.UI.Reaction(Message.Zoom, false);
    }

    void Follow(Transform present)
    {
        var way = (present.Position - lastPosition) with { Y = 0 };
        lastPosition = present.Position;
        if (Time.Delta > 0)
            Pace = Easing.Towards(Pace, MathF.Min(way.Length() / Time.Delta, 8), 10);
        // Stairs don't shake him, his steps do a little.
        height = MathF.Abs(height - lastPosition.Y) < 1 ? Easing.Towards(height, lastPosition.Y, 18) : lastPosition.Y;
        Transform.Position = lastPosition with { Y = height + (present.Object.GetBelow<Pose>()?.Bounce ?? 0) / 2 };
    }
}
