using System.Numerics;

namespace Fairground.World;

/// <summary>The set of a city's people: a speed, a weapon, and little else.</summary>
public sealed class AnimatorSimplePack : AnimatorLogic
{
    static readonly AnimatorKey hashSpeed = "Speed_f", hashWeapon = "WeaponType_int";

    PController? pController;
    float oldSpeed;

    public override void Init(AnimatorSystemBase animatorSystemBase)
    {
        base.Init(animatorSystemBase);
        pController = animatorSystemBase.PController;
    }

    public override void Init(PController pController) => this.pController = pController;

    public override void Move(Vector3 direction, float speed)
    {
        if (speed == oldSpeed)
            return;
        oldSpeed = speed;
        Animator?.Set(hashSpeed, speed);
    }

    /// <summary>From where the unit really is: what one sees of it comes a little later.</summary>
    public override bool Aim(Vector3 point) =>
        pController is not null && Turn(point - pController.Position, System.AngularSpd * Time.Delta);

    public override void SetWeapon(int weapon) => Animator?.Set(hashWeapon, weapon);

    public override void Death()
    {
        Animator?.Set("DeathType_int", 1);
        Animator?.Set("Death_b", true);
    }

    public override void Respawn() => Animator?.Set("Death_b", false);
}
