using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Fairground.Engine;

/// <summary>
/// Ties its object's body to another one where its object begins, as a limb hangs on its joint: it swings and twists about
/// that point as far as it may. The two bodies pass through each other only if their layers do.
/// </summary>
public sealed class Joint : Component
{
    readonly List<Constraint> ties = [];

    /// <summary>What it hangs on.</summary>
    public Body? HangsOn { get; set; }

    /// <summary>Where the limb points when it hangs at rest, for both bodies.</summary>
    public Vector3 Axis { get; set; } = -Vector3.UnitY;

    /// <summary>How far it swings out, in degrees.</summary>
    public float Swing { get; set; } = 60;

    /// <summary>How far it twists either way, in degrees.</summary>
    public float Twist { get; set; } = 30;

    protected override void OnEnable()
    {
        // The bodies have to know their weight by now: they hang by places on them that are measured from its middle.
        Physics.Simulation.Follow();
        if (HangsOn?.Rigid is not { } holder || Get<Body>()?.Rigid is not { } limb)
        {
            Log.Error($"{Name} has nothing to hang on: enable both bodies before their joint.", this);
            return;
        }
        var (atRest, now) = (Vector3.Transform(Axis, HangsOn.Transform.Rotation), Vector3.Transform(Axis, Transform.Rotation));
        Tie<BallSocket>(holder, limb).Initialize(Transform.Position);
        Tie<ConeLimit>(holder, limb).Initialize(atRest, now, AngularLimit.FromDegree(0, Swing));
        Tie<TwistAngle>(holder, limb).Initialize(now, now, AngularLimit.FromDegree(-Twist, Twist));
    }

    protected override void OnDisable()
    {
        // Ties go with either of their bodies.
        foreach (var tie in ties)
        {
            if (tie.IsValid)
                tie.Body1.World.Remove(tie);
        }
        ties.Clear();
    }

    T Tie<T>(RigidBody holder, RigidBody limb) where T : Constraint, new()
    {
        var tie = holder.World.CreateConstraint<T>(holder, limb);
        ties.Add(tie);
        return tie;
    }
}
