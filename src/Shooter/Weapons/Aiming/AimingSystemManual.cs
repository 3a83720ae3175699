/*
 * Keeps the last push on each of two input axes and turns the turret that way, frame by frame.
 * OnStart signs up for input, Reaction stores what comes in, and OnUpdate reads it.
 */
using System.Numerics;
using Direction = Fairground.Runtime.Axis;

namespace Fairground.Shooter;

/// <summary>Turns where the player pushes. Until he does, it stays as it is.</summary>
public sealed class AimingSystemManual : AimingSystemBase
{
    Vector3 axisInput;

    public Direction XAxis { get; set; } = Direction.Horizontal;

    public Direction YAxis { get; set; } = Direction.Vertical;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Axis || parameters.Get<Dictionary<int, float>>() is not null)
            return;
        // The sign is flipped: a push of 1 on XAxis leaves X at -1.
        var (direction, push) = (parameters.Get<Direction>(), -parameters.Get<float>());
        if (direction == XAxis)
            axisInput.X = push;
        else if (direction == YAxis)
            axisInput.Z = push;
    }

    protected override void OnStart() => this.Hear(StaticType.Input);

    protected override void OnUpdate()
    {
        // With both pushes at 0 there is no direction to look in.
        if (Obj is { } turret && axisInput != Vector3.Zero)
            turret.Rotation = Quaternion.Slerp(turret.Rotation, Angles.Look(axisInput), Turn);
    }
}
