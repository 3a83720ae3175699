using System.Numerics;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Fairground.Engine;

/// <summary>
/// Finds what every trigger overlaps. The simulation itself can't say it: it looks only at what moves and can be
/// pushed, while a trigger also notices what sleeps, grows or was put there.
/// </summary>
sealed class TriggerSearch(Simulation simulation)
{
    // Their shapes are kept apart: among solid ones, each would be one more pair to look at for all who come near.
    readonly World world = new() { DynamicTree = { Filter = static (_, _) => false } };
    readonly List<Collider> triggers = [];
    readonly List<IDynamicTreeProxy> near = [];
    int layers;
    bool haveMoved;

    public DynamicTree Tree => world.DynamicTree;

    public void Add(Collider trigger) => triggers.Add(trigger);

    /// <summary>Something to hang the shapes of a trigger on.</summary>
    public RigidBody CreateAnchor(int layer)
    {
        layers |= 1 << layer;
        return world.CreateRigidBody();
    }

    public void Move(RigidBody anchor, Transform place)
    {
        haveMoved = true;
        (anchor.Data.Position, anchor.Data.Orientation) = (place.Position, place.Rotation);
        foreach (var shape in anchor.Shapes)
            shape.UpdateWorldBoundingBox();
    }

    /// <summary>Whether one is on any of these layers. If so, the tree is right from now on.</summary>
    public bool AreOn(int someLayers)
    {
        if ((layers & someLayers) == 0)
            return false;
        if (haveMoved)
            Arrange();
        return true;
    }

    public void Run(int step)
    {
        var kept = 0;
        layers = 0;
        for (var i = 0; i < triggers.Count; i++)
        {
            if (!triggers[i].StaysListed())
                continue;
            layers |= 1 << triggers[i].Layer;
            triggers[kept++] = triggers[i];
            if (triggers[i].Carrier is not null)
                triggers[i].MoveAnchor();
        }
        triggers.RemoveRange(kept, triggers.Count - kept);
        foreach (var trigger in triggers)
            Search(trigger, step);
        simulation.Meetings.EndOverlaps(step);
    }

    // The tree leaves some room around each shape, and finding a new place for one is its dearest work.
    void Arrange()
    {
        haveMoved = false;
        foreach (var trigger in triggers)
        {
            foreach (var part in trigger.Parts)
            {
                if (trigger.IsStanding && !Tree.Nodes[((IDynamicTreeProxy)part).NodePtr].ExpandedBox.Contains(part.WorldBoundingBox))
                    Tree.Update(part);
            }
        }
    }

    void Search(Collider trigger, int step)
    {
        foreach (var part in trigger.Parts)
        {
            foreach (var tree in simulation.TreesFor(simulation.Layers.MetBy(trigger.Layer)))
                tree.Query(near, part.WorldBoundingBox);
            foreach (var proxy in near)
            {
                var other = ((IPart)proxy).Collider;
                if (CanNotice(trigger, other) && Overlap(part, (RigidBodyShape)proxy))
                    simulation.Meetings.Overlap(trigger, other, step);
            }
            near.Clear();
        }
    }

    // One of the two has to hang on a body, or a door would open for its own floor. Two triggers find each other
    // once, not twice.
    bool CanNotice(Collider trigger, Collider other) =>
        trigger.Carrier != other.Carrier
        && (!other.IsTrigger || trigger.Number < other.Number)
        && simulation.Layers.CanMeet(trigger.Layer, other.Layer);

    // Most triggers are balls, and for most others it is plain to see whether they are in one.
    static bool Overlap(RigidBodyShape one, RigidBodyShape other)
    {
        if (one is Part { Radius: > 0 } ball)
        {
            var (middle, reach) = ((Vector3)one.WorldBoundingBox.Center, ball.Radius * ball.Radius);
            var nearest = Vector3.Clamp(middle, other.WorldBoundingBox.Min, other.WorldBoundingBox.Max);
            if (Vector3.DistanceSquared(middle, nearest) > reach)
                return false;
            if (other is Part { IsEven: true } && Vector3.DistanceSquared(middle, other.WorldBoundingBox.Center) < reach)
                return true;
        }
        return OverlapExactly(one, other);
    }

    static bool OverlapExactly(RigidBodyShape one, RigidBodyShape other) => NarrowPhase.Overlap(
        one, other, one.RigidBody.Orientation, other.RigidBody.Orientation, one.RigidBody.Position, other.RigidBody.Position);
}
