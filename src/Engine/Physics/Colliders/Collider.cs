using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Where something is solid, or notices what comes. It belongs to the nearest <see cref="Engine.Body"/> on its
/// object or above; without one it stands still unless its transform is moved.
/// </summary>
public abstract partial class Collider : Component
{
    bool isTrigger;
    Surface surface = Surface.Plain;
    Vector3 center;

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

    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        Renew();
    }
}
