using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// What the fallen player sees: himself from behind, and beyond him whoever has hit him, with his name lit. His eye is never in a wall
/// or in the sand.
/// </summary>
[UpdateOrder(1)] // The unit has moved by then, and the camera has not yet looked.
public sealed class LastLook : BehaviourBase, ISubscriber
{
    /// <summary>Whoever looks back is so much behind himself and above the ground, in metres.</summary>
    const float Behind = 2.6f, Above = 2.1f;

    /// <summary>Where nothing was in his way while he lived.</summary>
    const float Neck = 1.4f;

    /// <summary>To all sides of the eye; less than what he has walked with, or it would begin in a wall.</summary>
    const float Room = 0.2f;

    /// <summary>From there he gets up.</summary>
    const float Lying = 0.35f;

    /// <summary>So much of the picture's height the other one has at least, unless the lens would get narrower than that.</summary>
    const float Part = 0.16f, Narrowest = 14;

    const float HeightOfMarksman = 1.9f, SecondsToFall = 0.7f;

    double fallenAt;

    public FirstPersonCamera? Eyes { get; set; }

    /// <summary>Where the eyes of the fallen are.</summary>
    public Transform? Place { get; set; }

    /// <summary>In degrees; null while the player lives.</summary>
    public float? Lens { get; private set; }

    [NotAuthored]
    public string Description { get => $"[LastLook] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.NetMessageReceive && parameters.Get<NetEvent>() == NetEvent.PlayerDead
            && parameters.Get<INetPlayer>() is { IsMine: true } own)
            Begin(own, parameters.Get<INetPlayer>(1));
        else if (message == Message.Respawn && Lens is not null)
            End();
    }

    protected override void OnStart() => this.Hear(StaticType.NetEventsDispatcher);

    protected override void OnUpdate()
    {
        if (Lens is not { } lens || Eyes is not { } eyes)
            return;
        StepBack();
        if (eyes.Interest is not { } other || Time.Now - fallenAt < SecondsToFall)
            return;
        var away = Vector3.Distance(other.Position, eyes.Camera.Transform.Position);
        var wanted = float.RadiansToDegrees(2 * MathF.Atan(HeightOfMarksman / Part / away / 2));
        Lens = Easing.Towards(lens, Math.Clamp(wanted, Narrowest, Scope.BareEye), 3);
    }

    void Begin(INetPlayer own, INetPlayer? performer)
    {
        (Lens, fallenAt) = (Scope.BareEye, Time.Now);
        if ((own as Component)?.Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
        if (performer is null || performer == own || (performer as Component)?.Get<Presence>() is not { } other)
            return;
        Eyes?.Interest = other.ChestPlace;
        StaticType.UI.Reaction(Message.Highlighted, other.Get<Nameplate>());
    }

    void End()
    {
        Lens = null;
        Eyes?.Interest = null;
        Eyes?.Rig?.LocalPosition = Lying * Vector3.UnitY;
        StaticType.UI.Reaction(Message.Highlighted);
    }

    void StepBack()
    {
        if (Place is not { } place || Eyes?.RotationObject is not { } body)
            return;
        var (neck, goal) = (Neck * Vector3.UnitY, new Vector3(0, Above, -Behind));
        var (from, length) = (body.ToWorld(neck), Vector3.Distance(neck, goal));
        var isHeldUp = Physics.Sweep(Probe.Sphere(Room), from, body.ToWorld(goal) - from, out var wall, length, Layers.Ground);
        place.LocalPosition = Vector3.Lerp(neck, goal, isHeldUp ? wall.Distance / length : 1);
    }
}
