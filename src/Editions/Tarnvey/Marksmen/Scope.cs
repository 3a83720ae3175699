using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>
/// The glass on the player's rifle, and the seat of his eyes: it keeps them on his unit, brings things nearer, and lets the sight
/// wander as breath and hands do. Who has just looked through it is not calm yet.
/// </summary>
[UpdateOrder(1)] // The unit has moved by then, and the camera has not yet looked.
public sealed class Scope : BehaviourBase, ICameraEffecter
{
    public const float BareEye = 62;

    const float SecondsToZoom = 0.2f, SecondsToSettle = 2, Unrest = 0.9f, Restless = 1.3f, Kneeling = 0.45f;

    /// <summary>Through the glass the hand is nearly as much finer as the eye.</summary>
    const float Fineness = 1.3f;

    readonly Dictionary<int, float> axes = [];
    readonly object?[] all = new object?[1];

    Transform? unit;
    Vector3 lastPosition;
    double zoomedAt;
    float sway, pace, height;
    bool isLow;

    public FirstPersonCamera? Eyes { get; set; }

    public bool InZoom { get; private set; }

    public Clamper ZoomFOV { get; } = new(BareEye, BareEye, BareEye);

    /// <summary>How fast the unit goes, in metres a second.</summary>
    public float Pace => pace;

    [NotAuthored]
    public string Description { get => $"[Scope] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Zoom: Zoom(parameters.Get<bool>()); break;
            case Message.WeaponChase: Mount(parameters.Get<IWeaponBehaviour>()); break;
            case Message.Choose when parameters.Get<Transform>() is { } chosen: Sit(chosen); break;
            case Message.AnimationRequest when parameters.Get<AnimationType>() == AnimationType.Crouch: Kneel(parameters.Get<bool>()); break;
            case Message.Axis when parameters.Get<Dictionary<int, float>>() is null:
                axes[(int)parameters.Get<Axis>()] = parameters.Get<float>();
                break;
            // For those who watch, and for those who come back.
            case Message.Destroy: StaticType.CameraSwitcher.Reaction(message, parameters); break;
            case Message.Respawn:
                StaticType.CameraSwitcher.Reaction(message, parameters);
                Stand();
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Input);
        this.Hear(StaticType.GameManager);
        if (GameManager?.CurrentTransform is { } present)
            Sit(present);
    }

    protected override void OnDestroy() => Show(false);

    protected override void OnUpdate()
    {
        Tell();
        Follow();
        Show(Eyes?.Camera.Enabled == true);
        if (Eyes?.Camera is not { } camera)
            return;
        var step = (ZoomFOV.Max - ZoomFOV.Min) * Time.Delta / SecondsToZoom;
        ZoomFOV.Plus(InZoom ? -step : step);
        camera.Angle = ZoomFOV.Current;
        camera.Transform.LocalEulerAngles = InZoom ? Wander() : Vector3.Zero;
    }

    void Zoom(bool isZoomed)
    {
        (InZoom, zoomedAt) = (isZoomed, Time.Now);
        Slow();
    }

    void Mount(IWeaponBehaviour? weapon)
    {
        if (Rifles.Find(weapon?.WeaponData?.Name) is not { } rifle)
            return;
        (ZoomFOV.Min, sway) = (rifle.Glass, rifle.Sway);
        Eyes?.SencitivityZoom = Eyes.SencitivityNormal * (rifle.Glass / BareEye * Fineness);
    }

    void Kneel(bool low)
    {
        isLow = low;
        Eyes?.Reaction(Message.Crouch, low);
        Slow();
    }

    // Nobody runs on his knees or with a glass before his eye.
    void Slow() => unit.Alive()?.Object.Get<SimpleController>()?.CurrentState = isLow || InZoom ? SpeedState.Walk : SpeedState.Run;

    void Sit(Transform newUnit)
    {
        if (unit == newUnit)
            return;
        unit = newUnit;
        newUnit.Object.Get<IAnimatorHandler>()?.AddSubscriber(this);
        newUnit.Object.Get<HitPointsSystem>()?.Subscribers.Add(this, newUnit.Object.Get<HitPointsSystem>()!);
        Mount(newUnit.Object.Get<IWeaponSwitcher>()?.CurrentWeapon);
        Stand();
    }

    // Who looks around from elsewhere sees himself, too.
    void Show(bool isSeenThrough)
    {
        if (unit.Alive()?.Object.Get<Marksman>() is { } body && body.IsSeenThrough != isSeenThrough)
            body.IsSeenThrough = isSeenThrough;
    }

    // Where the unit looks is where he looks.
    void Stand()
    {
        if (unit.Alive() is not { } present)
            return;
        (lastPosition, height) = (present.Position, present.Position.Y);
        Eyes?.Face(present.EulerAngles.Y);
    }

    void Follow()
    {
        if (unit.Alive() is not { } present)
            return;
        var way = (present.Position - lastPosition) with { Y = 0 };
        lastPosition = present.Position;
        if (Time.Delta > 0)
            pace = Easing.Towards(pace, MathF.Min(way.Length() / Time.Delta, 8), 10);
        // Steps don't shake him.
        height = MathF.Abs(height - lastPosition.Y) < 1 ? Easing.Towards(height, lastPosition.Y, 18) : lastPosition.Y;
        Transform.Position = lastPosition with { Y = height };
    }

    // Hints and others want all axes at once.
    void Tell()
    {
        if (axes.Count == 0)
            return;
        all[0] = axes;
        InputController?.Event(Message.Axis, all);
        axes.Clear();
    }

    Vector3 Wander()
    {
        var now = (float)Time.Now;
        var calm = Math.Clamp((float)(Time.Now - zoomedAt) / SecondsToSettle, 0, 1);
        var reach = sway * (1 + Unrest * (1 - calm)) * (1 + Restless * pace) * (isLow ? Kneeling : 1);
        return reach * new Vector3(
            MathF.Sin(now * 1.21f + 2) + 0.6f * MathF.Sin(now * 0.47f), MathF.Sin(now * 0.83f) + 0.5f * MathF.Sin(now * 1.97f + 1), 0) * 0.7f;
    }
}
