using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>A leaf is in the way only while it is shut, and never shuts into somebody: he would be stuck in it.</summary>
public sealed class DoorLatch : BehaviourBase
{
    /// <summary>Degrees from where it rests.</summary>
    const float Ajar = 15;

    float rest;

    public BoxCollider Solid { get; set; } = null!;

    protected override void OnStart() => rest = Transform.LocalEulerAngles.Y;

    protected override void OnUpdate()
    {
        var isShut = MathF.Abs(MathF.IEEERemainder(Transform.LocalEulerAngles.Y - rest, 360)) < Ajar;
        if (isShut != Solid.Enabled)
            Solid.Enabled = isShut && !IsSomebodyThere;
    }

    bool IsSomebodyThere => Physics.Overlaps(
        Probe.Box(Solid.Size, Transform.Rotation), Transform.Position + Vector3.Transform(Solid.Center, Transform.Rotation), Layers.Unit);
}
