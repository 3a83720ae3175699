using System.Numerics;

namespace Fairground.World;

/// <summary>What most sets of animations have in common: the names of their parameters, and how one turns.</summary>
public abstract class AnimatorLogic : IAnimatorLogic
{
    /// <summary>Who looks this nearly at something, in degrees, aims at it.</summary>
    const float AimTolerance = 10;

    const int SixtiethsBehind = 4;

    static readonly AnimatorKey sprintFactor = "SprintFactor", inputMagnitude = "InputMagnitude";

    bool isFollowing;

    protected AnimatorSystemBase System { get; private set; } = null!;

    protected Animator? Animator { get; private set; }

    protected Transform Root { get; private set; } = null!;

    /// <summary>The foot that touched the ground last was the right one.</summary>
    protected bool IsStopRU { get; private set; } = true;

    public virtual void Init(AnimatorSystemBase animatorSystemBase) =>
        (System, Animator, Root) = (animatorSystemBase, animatorSystemBase.Animator, animatorSystemBase.Root!);

    public virtual void Init(PController pController) { }

    public virtual void Move(Vector3 direction, float speed)
    {
        if (speed > 0.9f)
            Animator?.Set(sprintFactor, 1);
        Follow(speed);
    }

    public virtual bool Aim(Vector3 point) => Turn(point - Root.Position, Time.Delta * 10);

    public virtual void SetWeapon(int weapon) { }

    public virtual void SetHorizontal(float offset) => Animator?.Set("Body_Horizontal_f", offset);

    public virtual void Shoot() => Animator?.Fire("Shot_t");

    public virtual void Attack(int state) { }

    public virtual void Cooldown(int state) { }

    public virtual void Grenade(int state) { }

    public virtual void Reload(bool value) => Animator?.Set("IsReload", value);

    public virtual void Hit() => Animator?.Fire("Hit");

    public virtual void Death() => Animator?.Set("DeathType", 1);

    public virtual void Respawn() => Animator?.Set("DeathType", 0);

    public virtual void Crouch(bool value) => Animator?.Set("Crouch", value);

    public virtual void Jump(int jumpState) => Animator?.Fire("Jump");

    public virtual void Climb(bool enable, float direction) { }

    public virtual void Step(int foot) => IsStopRU = foot == 0;

    public virtual void State(int state) { }

    public virtual void Use(bool value) => Animator?.Set("Use", value);

    public virtual void Injured(bool value) => Animator?.Set("Injured", value);

    public virtual void SpinHead() => Animator?.Fire("SpinHead");

    /// <summary>Turns the unit by a part of what is missing, about its own height, and answers whether it aims there.</summary>
    protected bool Turn(Vector3 way, float part)
    {
        way.Y = 0;
        if (way == Vector3.Zero)
            return true;
        var goal = Angles.Look(way);
        Root.Rotation = Quaternion.Slerp(Root.Rotation, goal, Math.Clamp(part, 0, 1));
        return Aims(goal);
    }

    protected bool Aims(Quaternion goal) => AngleTo(goal) < AimTolerance;

    protected float AngleTo(Quaternion goal)
    {
        var alike = MathF.Abs(Quaternion.Dot(Root.Rotation, goal));
        return alike > 1 - 1e-6f ? 0 : 2 * float.RadiansToDegrees(MathF.Acos(alike));
    }

    /// <summary>The speed is shown in samples, some sixtieths of a second late, so that a short halt doesn't show.</summary>
    protected void Follow(float speed)
    {
        if (!isFollowing && Animator is not null && System.IsRunning)
            System.Run(Sample(speed));
    }

    /// <summary>For sets that show a hit as something that is so for a moment.</summary>
    protected IEnumerator<Wait> Jerk(string name)
    {
        Animator?.Set(name, true);
        try
        {
            yield return Wait.Seconds(0.2f);
        }
        finally
        {
            Animator?.Set(name, false);
        }
    }

    IEnumerator<Wait> Sample(float speed)
    {
        isFollowing = true;
        try
        {
            for (var passed = 0; passed < SixtiethsBehind; passed += Time.Sixtieths)
                yield return Wait.Frame;
            Animator?.Set(inputMagnitude, speed);
        }
        finally
        {
            isFollowing = false;
        }
    }
}
