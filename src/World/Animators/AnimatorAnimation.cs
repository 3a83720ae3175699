using System.Numerics;

namespace Fairground.World;

/// <summary>A set without parameters: whole clips are played by their names.</summary>
public sealed class AnimatorAnimation : AnimatorOfUnit
{
    float oldSpeed;

    /// <summary>Faces where it aims. Without that it goes on turning to that side, which suits towers.</summary>
    public bool LookRotation { get; set; } = true;

    public override void Move(Vector3 direction, float speed)
    {
        if (speed == oldSpeed)
            return;
        oldSpeed = speed;
        System.Animation?.Play(speed > 0.5f ? "run" : speed > 0 ? "walk" : "idle");
    }

    public override bool Aim(Vector3 point)
    {
        if (LookRotation || Unit is not { } unit)
            return base.Aim(point);
        var aside = ExtensionMethods.AngleSigned(Root.Forward, (point - unit.Position) with { Y = 0 }, Vector3.UnitY);
        Root.Turn(new(0, aside * Time.Delta * System.AngularSpd, 0));
        return true;
    }
}
