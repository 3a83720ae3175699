/*
 * Maps a unit's orders to numbered states and one-shot triggers, so most methods pass their
 * argument straight on. Only Move and Aim calculate: Move splits the direction from the speed, and
 * Aim converts a pace in degrees into the share of the way that Turn expects.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>A set of soldiers, who climb, throw and fall in several ways.</summary>
public sealed class AnimatorSoldierPack : AnimatorLogic
{
    const int Deaths = 5;

    public override void Move(Vector3 direction, float speed)
    {
        // Normalizing a zero vector would give NaN, so standing still is kept apart.
        var way = direction == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(direction);
        Animator?.Set("Speed", speed);
        Animator?.Set("Vertical", way.Z);
        // Who walks backwards steps to the other side.
        Animator?.Set("Horizontal", way.Z < -0.1f ? -way.X : way.X);
    }

    /// <summary>At an even pace, in degrees a second.</summary>
    public override bool Aim(Vector3 point)
    {
        var way = (point - Root.Position) with { Y = 0 };
        if (way == Vector3.Zero)
            return true;
        var goal = Angles.Look(way);
        var missing = AngleTo(goal);
        // With AngularSpd 90, a frame of 0.02 s and 45 degrees missing, the part is 1.8 / 45 =
        // 0.04, which is 1.8 degrees. Turn caps it at 1, so the last step doesn't overshoot, and
        // nothing missing avoids a division by zero.
        return Turn(way, missing > 0 ? System.AngularSpd * Time.Delta / missing : 1);
    }

    public override void SetWeapon(int weapon) => Animator?.Set("WeaponClass", 1);

    public override void Attack(int state) => Animator?.Set("ShootState", state);

    public override void Grenade(int state) => Animator?.Fire("Grenade");

    public override void Reload(bool value) => Animator?.Fire("Reload");

    public override void Death()
    {
        var death = Chance.Range(0, Deaths);
        Log.Told($"Death: {death}", Root);
        Animator?.Set("Death", death);
    }

    /// <summary>
    /// -1 lies outside the numbers that Death draws, which start at 0.
    /// </summary>
    public override void Respawn() => Animator?.Set("Death", -1);

    public override void Jump(int jumpState) => Animator?.Set("AirState", jumpState);

    public override void Climb(bool enable, float direction)
    {
        Animator?.Set("Climb", enable);
        Animator?.Set("ClimbDirection", direction);
    }

    public override void State(int state) => Animator?.Set("State", state);
}
