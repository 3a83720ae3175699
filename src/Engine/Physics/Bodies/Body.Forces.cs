using System.Numerics;
using System.Runtime.CompilerServices;
using Jitter2.LinearMath;

namespace Fairground.Engine;

// Forces wait here until the next step. They survive whatever is written to the velocity meanwhile.
public sealed partial class Body
{
    Vector3 force;
    Vector3 impulse;
    Vector3 torque;
    Vector3 spin;
    bool isQueued;
    bool isPushed;

    /// <summary>Pushes through one step, in newtons: for what pushes on and on.</summary>
    public void AddForce(Vector3 newtons) => Push(ref force, newtons);

    /// <summary>The same at a point of the world, which turns the body too.</summary>
    public void AddForce(Vector3 newtons, Vector3 at)
    {
        Push(ref force, newtons);
        Push(ref torque, Vector3.Cross(at - WorldCenter, newtons));
    }

    /// <summary>The same for what holds it where it stands: it may come to rest meanwhile.</summary>
    internal void Hold(Vector3 newtons, Vector3 at)
    {
        var wasPushed = isPushed;
        AddForce(newtons, at);
        isPushed = wasPushed;
    }

    /// <summary>One blow: changes the velocity by <paramref name="blow"/> / <see cref="Mass"/>.</summary>
    public void AddImpulse(Vector3 blow) => Push(ref impulse, blow);

    /// <inheritdoc cref="AddForce(Vector3, Vector3)"/>
    public void AddImpulse(Vector3 blow, Vector3 at)
    {
        Push(ref impulse, blow);
        Push(ref spin, Vector3.Cross(at - WorldCenter, blow));
    }

    /// <summary>Turns through one step, in newton metres about an axis of the world.</summary>
    public void AddTorque(Vector3 torque) => Push(ref this.torque, torque);

    /// <summary>One blow that only turns.</summary>
    public void AddSpin(Vector3 blow) => Push(ref spin, blow);

    /// <summary>The point about which it turns, in the world.</summary>
    public Vector3 WorldCenter
    {
        get
        {
            Physics.Simulation.Follow();
            return rigid is null ? Transform.Position : rigid.Position;
        }
    }

    /// <summary>
    /// Hands over what waits. Steady forces change the velocity in each part of the step, as gravity does: given at
    /// once, they would lift what they should only hold.
    /// </summary>
    internal void ApplyForces()
    {
        isQueued = false;
        if (rigid is not null && !isKinematic)
        {
            if (isPushed)
                rigid.SetActivationState(true);
            ref var data = ref rigid.Data;
            Vector3 lightness = data.InverseMassVector;
            data.Velocity += impulse * lightness;
            data.DeltaVelocity += force * lightness * Simulation.PartOfStep;
            data.AngularVelocity += JVector.Transform(spin, data.InverseInertiaWorld);
            data.DeltaAngularVelocity += JVector.Transform(torque * Simulation.PartOfStep, data.InverseInertiaWorld);
        }
        ForgetForces();
        isPushed = false;
    }

    bool HasForces => (force, impulse, torque, spin) != default;

    void ForgetForces() => force = impulse = torque = spin = Vector3.Zero;

    void Push(ref Vector3 waiting, Vector3 push, [CallerMemberName] string how = "")
    {
        if (!Finite.Accepts(push, this, how))
            return;
        waiting += push;
        isPushed = true;
        if (rigid is not null && !isQueued)
            Queue();
    }

    void Queue()
    {
        isQueued = true;
        Physics.Simulation.Pushed.Add(this);
    }
}
