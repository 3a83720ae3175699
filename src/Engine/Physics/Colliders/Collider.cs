using System.Numerics;
using System.Runtime.CompilerServices;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Fairground.Engine;

/// <summary>
/// Where something is solid, or notices what comes. It belongs to the nearest <see cref="Engine.Body"/> on its
/// object or above; without one it stands still unless its transform is moved.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>Things are often scaled up from nothing, which no shape can be.</summary>
    const float SmallestExtent = 0.001f;

    /// <summary>Nothing larger can be weighed.</summary>
    const float LargestExtent = 100_000;

    bool isTrigger;
    Surface surface = Surface.Plain;
    Vector3 center;

    RigidBody? anchor;
    Placement place;
    bool isStale;
    bool isTriggerListed;
    List<Collider>? ignored;

    /// <summary>Lets everything through and tells of it: see <see cref="ITriggerEnter"/>.</summary>
    public bool IsTrigger { get => isTrigger; set => Set(ref isTrigger, value); }

    public Surface Surface { get => surface; set => Set(ref surface, value); }

    /// <summary>Its middle in the object's own space.</summary>
    public Vector3 Center { get => center; set => Set(ref center, value); }

    /// <summary>Calls made when another collider and this one begin to overlap, one of them being a trigger.</summary>
    public SceneEvent<Collider> Entered { get; } = new();

    /// <inheritdoc cref="Entered"/>
    public SceneEvent<Collider> Left { get; } = new();

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => GetAbove<Body>();

    /// <summary>
    /// The two pass through each other from now on, or with false no longer. Triggers go on noticing.
    /// </summary>
    public void Ignore(Collider other, bool isIgnored = true)
    {
        if ((Ignores(other) || other.Ignores(this)) == isIgnored)
            return;
        // One that lasts, as a bullet of a pool, may outlive hundreds.
        ignored?.RemoveAll(static former => former.IsDestroyed);
        if (isIgnored)
            (ignored ??= []).Add(other);
        else if (ignored?.Remove(other) != true)
            other.ignored?.Remove(this);
        Renew();
    }

    /// <summary>Asked from several threads.</summary>
    internal bool Ignores(Collider other) => ignored?.Contains(other) == true;

    protected override void OnEnable()
    {
        Object.IsPhysical = true;
        Number = Physics.Simulation.NextNumber();
        Physics.MarkChanged(Object);
    }

    protected override void OnDisable()
    {
        Withdraw();
        Physics.Simulation.Meetings.End(this);
        if (IsLeaving)
            Physics.Simulation.Meetings.TellEnds(this);
    }

    // One that was switched off in this very frame still has its ends to tell.
    protected override void OnDestroy() => Physics.Simulation.Meetings.TellEnds(this);

    private protected void Set<T>(ref T field, T value, [CallerMemberName] string setting = "")
    {
        if (!Finite.Accepts(value, this, setting))
            return;
        field = value;
        Renew();
    }

    // How a collider stands in the simulation: on a body, or on an anchor of its own.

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
        // A transform tells of its next move only when somebody has seen the last one.
        _ = Transform.Matrix;
        var carrier = FindCarrier();
        var placeNow = PlaceOn(isTrigger ? Object : carrier?.Object ?? Object);
        if (IsStanding && !isStale && carrier == Carrier && placeNow == place && Layer == Object.Layer)
        {
            MoveAnchor();
            return;
        }
        Withdraw();
        (Carrier, place, Layer, isStale) = (carrier, placeNow, Object.Layer, false);
        if (carrier is null || isTrigger)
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

    private protected static float Extent(float extent) => Math.Clamp(Math.Abs(extent), SmallestExtent, LargestExtent);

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
        anchor = isTrigger ? Physics.Simulation.Triggers.CreateAnchor(Layer) : Physics.Simulation.CreateBody(this);
        anchor.MotionType = MotionType.Static;
        anchor.Restitution = surface.Bounce;
        MoveAnchor();
        MakeParts();
        foreach (var part in Parts)
            anchor.AddShape(part, MassInertiaUpdateMode.Preserve);
    }

    // The simulation wakes whatever rests on a body whose place is set, so it is set only when it is new.
    internal void MoveAnchor()
    {
        if (anchor is null)
            return;
        if (isTrigger)
        {
            Physics.Simulation.Triggers.Move(anchor, Transform);
            return;
        }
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
        if (anchor is not null)
            Simulation.Remove(anchor);
        else
            Carrier?.Drop(this);
        (anchor, Carrier) = (null, null);
    }
}
