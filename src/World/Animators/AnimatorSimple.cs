using System.Numerics;

namespace Fairground.World;

/// <summary>The least that a set can have. Games register it under a number of their own. No game uses it yet.</summary>
public sealed class AnimatorSimple : AnimatorLogic
{
    public override void Move(Vector3 direction, float speed)
    {
        Animator?.Set("Speed", speed);
        if (speed > 0.1f)
            Animator?.Set("AngleMovement", ExtensionMethods.AngleSigned(Root.Forward, direction with { Y = 0 }, Vector3.UnitY));
    }

    public override bool Aim(Vector3 point) => Turn(point - Root.Position, System.AngularSpd * Time.Delta);

    public override void Death() => Animator?.Set("Dead", true);

    public override void Respawn() => Animator?.Set("Dead", false);

    public override void Hit() => System.Run(Jerk("Hit"));
}
