using System.Numerics;
using Jitter2.Dynamics;

namespace Fairground.Engine;

// How a body joins the simulation, tells it its settings and leaves it.
public sealed partial class Body
{
    protected override void OnEnable()
    {
        rigid = Physics.Simulation.CreateBody(this);
        actual = before = shown = new Pose(Transform.Position, Transform.Rotation);
        Apply(rigid);
        rigid.Velocity = velocity;
        rigid.AngularVelocity = angularVelocity;
        if (HasForces)
            Queue();
        Unsettle();
        // Colliders that are here already have stood by themselves, or hung on a body further up.
        Object.IsPhysical = true;
        Physics.MarkAllChanged(Object);
    }

    protected override void OnDisable() => Withdraw();

    /// <summary>Pushes have added up to more than numbers can hold. It begins anew where it was last seen.</summary>
    internal void BeginAnew()
    {
        Log.Error($"{this} was pushed harder than can be worked out, so it stops where it was: look for forces that grow.", this);
        Withdraw();
        OnEnable();
    }

    /// <summary>What comes back later comes back at rest.</summary>
    void Withdraw()
    {
        if (rigid is null)
            return;
        Simulation.Remove(rigid);
        rigid = null;
        velocity = angularVelocity = Vector3.Zero;
        ForgetForces();
        foreach (var collider in colliders)
            collider.Renew();
    }

    void Apply(RigidBody rigid)
    {
        var motion = isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        if (rigid.MotionType != motion)
        {
            rigid.MotionType = motion;
            rigid.Velocity = rigid.AngularVelocity = Vector3.Zero;
            Unsettle();
        }
        // To set these axes again, even to the same, would cost the body its hold on what it stands on.
        var allowed = (MotionAxes)(BodyAxes.All & ~locked);
        if (rigid.AllowedMotion != allowed)
            rigid.AllowedMotion = allowed;
        rigid.Damping = (LossPerStep(drag), LossPerStep(angularDrag));
        rigid.EnableCcd = isContinuous;
        rigid.DeactivationTime = canSleep ? TimeSpan.FromSeconds(1) : TimeSpan.MaxValue;
        rigid.SetMassInertia(inertiaOfKilogram * Weight, Weight);
        rigid.AffectedByGravity = usesGravity;
        // The pull of the next step is worked out at the end of the last one: too early to know of this change.
        rigid.Data.DeltaVelocity = usesGravity && !isKinematic ? Physics.Gravity * Simulation.PartOfStep : Vector3.Zero;
        rigid.SetActivationState(true);
    }

    static float LossPerStep(float drag) => Math.Clamp(drag * Time.Step, 0, 1);
}
