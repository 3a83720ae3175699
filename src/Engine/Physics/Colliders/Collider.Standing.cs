using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Fairground.Engine;

// How a collider stands in the simulation: on a body, or on an anchor of its own.
public abstract partial class Collider
{
    /// <summary>Things are often scaled up from nothing, which no shape can be.</summary>
    const float SmallestExtent = 0.001f;

    RigidBody? anchor;
    Placement place;
    bool isStale;
    bool isTriggerListed;

    /// <summary>Counts up with each arrival: the order in which things are told.</summary>
    internal int Number { get; private set; }

    internal Body? Carrier { get; private set; }

    /// <summary>The layer under which it stands.</summary>
    internal int Layer { get; private set; }

    internal List<RigidBodyShape> Parts { get; } = [];

    /// <summary>All that goes on between it and others.</summary>
    internal List<Meeting> Meetings { get; } = [];

    internal bool IsStanding => Carrier is not null || anchor is not null;

    /// <summary>Things that are leaving are passed by, though they are still there.</summary>
    internal bool CanMeet => IsRunning && !IsLeaving;

    /// <summary>Brings it in line with its object.</summary>
    internal void Follow()
    {
        if (!CanMeet)
        {
            Withdraw();
            return;
        }
        var carrier = FindCarrier();
        var placeNow = PlaceOn(carrier?.Object ?? Object);
        if (IsStanding && !isStale && carrier == Carrier && placeNow == place && Layer == Object.Layer)
        {
            MoveAnchor();
            return;
        }
        Withdraw();
        (Carrier, place, Layer, isStale) = (carrier, placeNow, Object.Layer, false);
        if (carrier is null)
            DropAnchor();
        else
            carrier.Carry(this);
        if (isTrigger && !isTriggerListed)
            Physics.Simulation.Triggers.Add(this);
        isTriggerListed |= isTrigger;
    }

    /// <summary>A setting of it has changed, or a rule that it stands by.</summary>
    internal void Renew()
    {
        isStale = true;
        Physics.MarkChanged(Object);
    }

    internal void MakeParts()
    {
        Parts.Clear();
        MakeParts(place, Parts);
    }

    /// <summary>False once it no longer watches; it is then off the list.</summary>
    internal bool StaysListed() => isTriggerListed = isTrigger && IsStanding;

    private protected static float Extent(float extent) => Math.Max(Math.Abs(extent), SmallestExtent);

    /// <summary>The shapes that stand for it, at its place on what carries it.</summary>
    private protected abstract void MakeParts(in Placement place, List<RigidBodyShape> parts);

    Body? FindCarrier()
    {
        for (var thing = Object; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<Body>() is { IsSimulated: true } body)
                return body;
        }
        return null;
    }

    // Worked out from local values alone, so that it stays exactly the same while the carrier moves.
    Placement PlaceOn(SceneObject carrier)
    {
        var position = Vector3.Zero;
        var rotation = Quaternion.Identity;
        for (var thing = Object; thing != carrier; thing = thing.Parent!)
        {
            var local = thing.Transform;
            position = local.LocalPosition + Vector3.Transform(position * local.LocalScale, local.LocalRotation);
            rotation = local.LocalRotation * rotation;
        }
        return new Placement(position * carrier.Transform.WorldScale, rotation, Transform.WorldScale);
    }

    void DropAnchor()
    {
        anchor = Physics.Simulation.CreateBody(this);
        anchor.MotionType = MotionType.Static;
        anchor.Restitution = surface.Bounce;
        MoveAnchor();
        MakeParts();
        foreach (var part in Parts)
            anchor.AddShape(part, MassInertiaUpdateMode.Preserve);
    }

    // The simulation wakes whatever rests on a body whose place is set, so it is set only when it is new.
    void MoveAnchor()
    {
        if (anchor is null)
            return;
        if ((Vector3)anchor.Position != Transform.Position)
            anchor.Position = Transform.Position;
        if ((Quaternion)anchor.Orientation != Transform.Rotation)
            anchor.Orientation = Transform.Rotation;
    }

    void Withdraw()
    {
        if (!IsStanding)
            return;
        Physics.Simulation.Meetings.Interrupt(this);
        Carrier?.Drop(this);
        Carrier = null;
        if (anchor is not null)
            Physics.Simulation.Remove(anchor);
        anchor = null;
    }
}
