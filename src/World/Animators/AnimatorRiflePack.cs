/*
 * Turns movement and aim into parameters measured against where Root faces. Move takes the
 * stopping foot from what Step last stored in the base, and Aim turns Root even while there is no
 * Animator.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>A set in which one turns, starts and stops on either foot.</summary>
public sealed class AnimatorRiflePack : AnimatorLogic
{
    public override void Move(Vector3 direction, float speed)
    {
        var flat = direction with { Y = 0 };
        var angle = ExtensionMethods.AngleSigned(Root.Forward, flat, Vector3.UnitY);
        var local = Vector3.Transform(flat, Quaternion.Inverse(Root.Rotation));
        Animator?.Set("InputAngle", -angle);
        Animator?.Set("Horizontal", local.X);
        Animator?.Set("Vertical", local.Z);
        Animator?.Set(speed > 0.05f ? "WalkStartAngle" : "WalkStopAngle", -angle);
        if (speed > 0.9f)
            Animator?.Set("SprintFactor", 1);
        // At 0.1 and below Running keeps its last value, so a halt doesn't change it.
        if (speed > 0.1f)
            Animator?.Set("Running", speed > 0.5f);
        // Both are false from 0.05 upwards; below that the last foot picks one, so speed 0 after a
        // right step sets IsStopRU alone.
        Animator?.Set("IsStopRU", speed < 0.05f && IsStopRU);
        Animator?.Set("IsStopLU", speed < 0.05f && !IsStopRU);
        Follow(speed);
    }

    public override bool Aim(Vector3 point)
    {
        var way = point - Root.Position;
        // Taken before the turn: HorAimAngle shows what was missing, while the answer judges what
        // is left afterwards.
        var angle = ExtensionMethods.AngleSigned(Root.Forward, way, Vector3.UnitY);
        if (way != Vector3.Zero)
            Root.Rotation = Quaternion.Slerp(Root.Rotation, Angles.Look(way), Math.Clamp(Time.Delta * 10, 0, 1));
        Animator?.Set("HorAimAngle", angle);
        return way == Vector3.Zero || Aims(Angles.Look(way));
    }

    public override void SetWeapon(int weapon) => Animator?.Set("WeaponClass", 1);

    public override void Death() => Animator?.Set("IsDead", true);

    public override void Respawn() => Animator?.Set("IsDead", false);

    public override void Hit() => System.Run(Jerk("IsHit1"));
}
