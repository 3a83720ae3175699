/*
 * Writes speed, weapon and death straight to the Animator, and leaves aiming to the base, which
 * turns from the unit's own position.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>The set of a city's people: a speed, a weapon, and little else.</summary>
public sealed class AnimatorSimplePack : AnimatorOfUnit
{
    static readonly AnimatorKey hashSpeed = "Speed_f", hashWeapon = "WeaponType_int";

    float oldSpeed;

    public override void Move(Vector3 direction, float speed)
    {
        // Only a changed speed is written; as oldSpeed begins at 0, a first call with 0 writes
        // nothing.
        if (speed == oldSpeed)
            return;
        oldSpeed = speed;
        Animator?.Set(hashSpeed, speed);
    }

    public override void SetWeapon(int weapon) => Animator?.Set(hashWeapon, weapon);

    public override void Death()
    {
        Animator?.Set("DeathType_int", 1);
        Animator?.Set("Death_b", true);
    }

    public override void Respawn() => Animator?.Set("Death_b", false);
}
