using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Fairground.Engine;

// Where the body is. Its transform and the simulation both may move it; each then takes over from the other.
public sealed partial class Body
{
    readonly record struct Pose(Vector3 Position, Quaternion Rotation);

    RigidBody? rigid;
    Pose actual;
    Pose before;
    Pose shown;
    int lastStep;

    internal bool IsSimulated => rigid is not null;

    /// <summary>For what ties it to others; null while it is disabled.</summary>
    internal RigidBody? Rigid => rigid;

    /// <summary>Goes where its transform has been put by somebody else.</summary>
    internal void Follow()
    {
        if (rigid is null)
            return;
        if (IsLeaving)
        {
            Withdraw();
            return;
        }
        var place = new Pose(Transform.Position, Transform.Rotation);
        if (place == shown)
            return;
        // A smooth body is shown on its way: only what was written counts, the rest goes on as it was.
        if (place.Position != shown.Position)
            (before, actual) = (before with { Position = place.Position }, actual with { Position = place.Position });
        if (place.Rotation != shown.Rotation)
            (before, actual) = (before with { Rotation = place.Rotation }, actual with { Rotation = place.Rotation });
        shown = place;
        PutAt(rigid, actual);
    }

    /// <summary>Takes its object to where the simulation has brought it.</summary>
    internal void Move(int step)
    {
        if (rigid is not { IsActive: true } || lastStep == step || StaysWhereItIsPut)
            return;
        lastStep = step;
        if (!IsFinite(rigid))
        {
            Physics.Simulation.Lost.Add(this);
            return;
        }
        // A body above takes this one's transform along, so it has to go first.
        Object.Parent?.GetAbove<Body>()?.Move(step);
        before = actual;
        var rotation = (Quaternion)rigid.Orientation;
        actual = new Pose(rigid.Position - Vector3.Transform(centre, rotation), rotation);
        Show(actual);
        if (IsSmooth)
            Physics.Simulation.Smooth.Add(this);
    }

    /// <summary>Somewhere between its last two steps.</summary>
    internal void Show(float partOfStep) => Show(new Pose(
        Vector3.Lerp(before.Position, actual.Position, partOfStep),
        Quaternion.Slerp(before.Rotation, actual.Rotation, partOfStep)));

    static bool IsFinite(RigidBody rigid) => Finite.Is(rigid.Position) && Finite.Is(rigid.Orientation)
        && Finite.Is(rigid.Velocity) && Finite.Is(rigid.AngularVelocity);

    // It goes along with what it hangs on, which the simulation knows nothing of.
    bool StaysWhereItIsPut =>
        isKinematic && rigid!.Velocity == JVector.Zero && rigid.AngularVelocity == JVector.Zero;

    void Show(Pose pose)
    {
        Physics.Simulation.Moving = Object;
        Transform.Position = pose.Position;
        Transform.Rotation = pose.Rotation;
        shown = new Pose(Transform.Position, Transform.Rotation);
        Physics.Simulation.Moving = null;
    }

    void PutAt(RigidBody rigid, Pose pose)
    {
        rigid.Orientation = pose.Rotation;
        rigid.Position = pose.Position + Vector3.Transform(centre, pose.Rotation);
    }
}
