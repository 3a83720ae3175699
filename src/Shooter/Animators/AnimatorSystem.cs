/*
 * Turns messages about a unit into parameters of its animator and rotations of its root. The base
 * class handles hits and death alike for all figures and leaves movement and aiming to the derived
 * classes, which also name the parameters. AnimatorSystem reports the angles of its look and turns
 * only while its animator shows movement; AnimatorSystemSimple turns at every aiming message. Both
 * turn through TurnTo.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Shows a figure that has no more to it: what befalls it, where it goes, and at what it looks.</summary>
public abstract class FigureAnimator : Component, ISubscriber
{
    const float SecondsHit = 0.2f;

    public Animator? Animator { get; set; }

    /// <summary>
    /// Has to be set before OnStart, by Init or by hand, because the figure subscribes only there.
    /// </summary>
    public HitPointsSystem? HitPointsSystem { get; set; }

    /// <summary>What turns; by default the whole figure.</summary>
    public Transform Root { get => field.Alive() ?? Transform; set; } = null!;

    /// <summary>The part of a turn that it makes in a second.</summary>
    public float AngularSpd { get; set; } = 2;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>
    /// Names a parameter of the animator that takes true or false.
    /// </summary>
    protected abstract string HitName { get; }

    protected abstract string DeathName { get; }

    public void Init() => (HitPointsSystem, Animator) = (Get<HitPointsSystem>(), Get<Animator>());

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Hit when IsRunning: Run(Jerk()); break;
            case Message.Destroy: Death(); break;
            case Message.Movement: Move(parameters.Get<Vector3>(), parameters.Get<float>()); break;
            case Message.Aiming: Aim(parameters.Get<Vector3>()); break;
        }
    }

    public void Death()
    {
        if (Animator is { } animator)
            animator.Set(DeathName, true);
        else
            Log.Error($"{Name}animator == null!", this);
    }

    public abstract void Move(Vector3 direction, float speed);

    public abstract void Aim(Vector3 point);

    /// <summary>
    /// Makes a part of the remaining turn, so it slows down towards the goal: at 2 a second and a
    /// frame of 0.02 seconds it is 4 percent. The clamp keeps a long frame from going past the
    /// goal. Height is left out, and a point straight above or below changes nothing.
    /// </summary>
    protected void TurnTo(Vector3 point)
    {
        if ((point - Root.Position) with { Y = 0 } is var way && way != Vector3.Zero)
            Root.Rotation = Quaternion.Slerp(Root.Rotation, Angles.Look(way), Math.Clamp(AngularSpd * Time.Delta, 0, 1));
    }

    protected override void OnStart()
    {
        if (HitPointsSystem is { } life)
            life.Subscribers.Add(this, life);
        else
            Log.Error($"{Name}hitPointsSystem == null!", this);
    }

    protected override void OnDestroy() => HitPointsSystem?.Subscribers.Remove(this);

    IEnumerator<Wait> Jerk()
    {
        Animator?.Set(HitName, true);
        yield return Wait.Seconds(SecondsHit);
        Animator?.Set(HitName, false);
    }
}

/// <summary>For figures that look up and aside before they turn. No game uses it yet.</summary>
public sealed class AnimatorSystem : FigureAnimator
{
    /// <summary>In degrees; what is farther aside it can't look up to.</summary>
    const float WidestLook = 85;

    const float Moving = 0.05f;

    protected override string HitName => "IsHit1";

    protected override string DeathName => "IsDead";

    public override void Move(Vector3 direction, float speed)
    {
        var local = Vector3.Transform(direction with { Y = 0 }, Quaternion.Inverse(Root.Rotation));
        Animator?.Set("Speed", speed);
        Animator?.Set("Angle", ExtensionMethods.AngleSigned(Root.Forward, local, Vector3.UnitY));
    }

    public override void Aim(Vector3 point)
    {
        // Without an animator the comparison with null is false, so the figure doesn't turn.
        if (Animator?.Get("InputMagnitude") > Moving)
            TurnTo(point);
        var way = point - Root.Position;
        // Measured after the turn, so it is what the turn has left over.
        var aside = ExtensionMethods.AngleSigned(Root.Forward, way, Vector3.UnitY);
        Animator?.Set("HorAimAngle", aside);
        // Farther aside, VerAimAngle keeps its last value.
        if (MathF.Abs(aside) < WidestLook)
            Animator?.Set("VerAimAngle", ExtensionMethods.AngleSigned(Root.Forward, way, -Vector3.UnitX));
    }
}

/// <summary>For figures that turn as a whole.</summary>
public sealed class AnimatorSystemSimple : FigureAnimator
{
    protected override string HitName => "Hit";

    protected override string DeathName => "Dead";

    public override void Move(Vector3 direction, float speed)
    {
        Animator?.Set("Speed", speed);
        // A figure that hardly moves has no useful direction, so it keeps its last angle.
        if (speed > 0.1f)
            Animator?.Set("Angle", ExtensionMethods.AngleSigned(Root.Forward, direction with { Y = 0 }, Vector3.UnitY));
    }

    public override void Aim(Vector3 point) => TurnTo(point);
}
