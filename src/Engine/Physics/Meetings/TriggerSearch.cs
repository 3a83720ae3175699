using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>
/// Finds what every trigger overlaps. The simulation itself can't say it: it looks only at what moves and can be
/// pushed, while a trigger also notices what sleeps, grows or was put there.
/// </summary>
sealed class TriggerSearch(Simulation simulation)
{
    readonly List<Collider> triggers = [];
    readonly List<IDynamicTreeProxy> near = [];

    public void Add(Collider trigger) => triggers.Add(trigger);

    public void Run(int step)
    {
        var kept = 0;
        for (var i = 0; i < triggers.Count; i++)
        {
            if (!triggers[i].StaysListed())
                continue;
            triggers[kept++] = triggers[i];
            Search(triggers[i], step);
        }
        triggers.RemoveRange(kept, triggers.Count - kept);
        simulation.Meetings.EndOverlaps(step);
    }

    void Search(Collider trigger, int step)
    {
        foreach (var part in trigger.Parts)
        {
            simulation.Tree.Query(near, part.WorldBoundingBox);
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

    static bool Overlap(RigidBodyShape one, RigidBodyShape other) => NarrowPhase.Overlap(
        one, other, one.RigidBody.Orientation, other.RigidBody.Orientation, one.RigidBody.Position, other.RigidBody.Position);
}
