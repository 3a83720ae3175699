using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>Sends what it is on from corner to corner, round and round. Who is down waits until he is up again.</summary>
public sealed class Lap : Component, ISubscriber, IResettable
{
    const float Near = 1.2f;

    readonly Dictionary<int, float> push = [];
    readonly object?[] message = new object?[1];
    int next;
    bool isDown;

    public List<Vector3> Corners { get; } = [];

    /// <summary>He has one leg, and has to leap.</summary>
    public bool Hops { get; set; }

    /// <summary>Turns to the next corner, for those who walk where they look. Others are steered.</summary>
    public Transform? Look { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message what, params object?[] parameters)
    {
        if (what is Message.Destroy or Message.Respawn)
            isDown = what == Message.Destroy;
    }

    /// <summary>From the first corner.</summary>
    public void Reset() => next = 0;

    protected override void OnStart()
    {
        message[0] = push;
        if (Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
    }

    protected override void OnStep()
    {
        if (Get<PController>() is not { } walker || Corners.Count == 0)
            return;
        // They belong to the yard, wherever that is.
        var corner = Object.Parent?.Transform.ToWorld(Corners[next % Corners.Count]) ?? Corners[next % Corners.Count];
        var way = (corner - Transform.Position) with { Y = 0 };
        if (way.Length() < Near)
            next++;
        var aside = ExtensionMethods.AngleSigned(Transform.Forward, way, Vector3.UnitY);
        if (Look is { } look && way != Vector3.Zero)
            look.Rotation = Angles.Look(way);
        push[(int)Axis.Vertical] = isDown ? 0 : 1;
        push[(int)Axis.Horizontal] = Look is null ? Math.Clamp(aside / 20, -1, 1) : 0;
        walker.Reaction(Message.Axis, message);
        if (Hops && !isDown && Get<CharacterMover>() is { IsOnGround: true })
            walker.Reaction(Message.Button, ButtonKey.Jump, ButtonMode.Down);
    }
}
