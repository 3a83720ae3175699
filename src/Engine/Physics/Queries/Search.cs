/*
 * Answers rays, sweeps and overlap tests against the simulation's trees of shapes. Each search
 * goes through Begin, which takes in pending scene changes and leaves the start, unit direction,
 * mask and list in fields. During rays and sweeps the trees call back into CanSee to pass shapes
 * by and into Take to judge hits, and both read those fields. Because that state is shared, one
 * search has to end before another begins on the same instance.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Fairground.Engine;

/// <summary>Looks for colliders. Its calls into the tree of shapes are made once, so that a search allocates nothing.</summary>
sealed class Search
{
    readonly Simulation simulation;
    readonly DynamicTree.RayCastFilterPre seesByRay;
    readonly DynamicTree.RayCastFilterPost takesRay;
    readonly DynamicTree.SweepCastFilterPre seesBySweep;
    readonly DynamicTree.SweepCastFilterPost takesSweep;
    readonly List<IDynamicTreeProxy> near = [];
    int mask;
    /// <summary>
    /// Set only while RayPast or SweepPast runs. It hides that body's own colliders and keeps the
    /// tree of triggers out.
    /// </summary>
    Body? mover;
    Vector3 start;
    Vector3 way;
    /// <summary>
    /// Null when only the nearest hit is wanted, which makes Take accept hits instead of gathering
    /// them.
    /// </summary>
    List<Hit>? all;

    public Search(Simulation simulation)
    {
        this.simulation = simulation;
        seesByRay = CanSee;
        seesBySweep = CanSee;
        takesRay = Take;
        takesSweep = Take;
    }

    public bool Ray(Vector3 from, Vector3 direction, float length, int layers, out Hit hit)
    {
        Begin(from, direction, layers, null);
        hit = default;
        foreach (var tree in Trees(layers))
        {
            if (!tree.RayCast(from, way, length, seesByRay, takesRay, out var shape, out var normal, out var distance))
                continue;
            // Only what is nearer still counts.
            length = distance;
            // Overwrites without comparing, which holds only because the length has shrunk: after
            // a wall at 5, the next tree can still report 3 but not 7.
            hit = new Hit(ColliderOf(shape), from + way * distance, normal, distance);
        }
        return hit.Collider is not null;
    }

    public void Ray(Vector3 from, Vector3 direction, float length, int layers, List<Hit> hits)
    {
        Begin(from, direction, layers, hits);
        // The results are ignored because Take refuses each hit after noting it in the list.
        foreach (var tree in Trees(layers))
            tree.RayCast(from, way, length, seesByRay, takesRay, out _, out _, out _);
        Sort(hits);
    }

    public bool Sweep(Probe probe, Vector3 from, Vector3 direction, float length, int layers, out Hit hit)
    {
        Begin(from, direction, layers, null);
        hit = default;
        foreach (var tree in Trees(layers))
        {
            if (!tree.SweepCast(
                probe.ToForm(), probe.Rotation, from, way, length, seesBySweep, takesSweep,
                out var shape, out _, out var point, out var normal, out var distance))
                continue;
            length = distance;
            // The tree's normal points into what was met, so it is turned round to point away from
            // the surface.
            hit = new Hit(ColliderOf(shape), point, -normal, distance);
        }
        return hit.Collider is not null;
    }

    public void Sweep(Probe probe, Vector3 from, Vector3 direction, float length, int layers, List<Hit> hits)
    {
        Begin(from, direction, layers, hits);
        foreach (var tree in Trees(layers))
        {
            tree.SweepCast(
                probe.ToForm(), probe.Rotation, from, way, length, seesBySweep, takesSweep,
                out _, out _, out _, out _, out _);
        }
        Sort(hits);
    }

    // For whoever feels for what is solid around him: he passes himself by, and triggers.

    public bool RayPast(Body own, Vector3 from, Vector3 direction, float length, int layers, out Hit hit)
    {
        mover = own;
        var isHit = Ray(from, direction, length, layers, out hit);
        mover = null;
        return isHit;
    }

    public bool SweepPast(Body own, Probe probe, Vector3 from, Vector3 direction, float length, int layers, out Hit hit)
    {
        mover = own;
        var isHit = Sweep(probe, from, direction, length, layers, out hit);
        mover = null;
        return isHit;
    }

    public bool Overlap(Probe probe, Vector3 at, int layers, List<Collider>? found)
    {
        Begin(at, Vector3.Zero, layers, null);
        found?.Clear();
        var form = probe.ToForm();
        ShapeHelper.CalculateBoundingBox(form, probe.Rotation, at, out var box);
        // Cleared first, since the early return below leaves candidates behind.
        near.Clear();
        foreach (var tree in Trees(layers))
            tree.Query(near, box);
        // The query compared boxes only, so layer and exact shape are still to be checked.
        foreach (var proxy in near)
        {
            var shape = (RigidBodyShape)proxy;
            var body = shape.RigidBody;
            if (!CanSee(proxy) || !NarrowPhase.Overlap(form, shape, probe.Rotation, body.Orientation, at, body.Position))
                continue;
            if (found is null)
                return true;
            if (!found.Contains(ColliderOf(proxy)))
                found.Add(ColliderOf(proxy));
        }
        // Without a list this compares null with 0 and gives false, rightly, as a match would have
        // returned above.
        return found?.Count > 0;
    }

    /// <summary>
    /// The direction gets length one so that distances along it are in world units: (0, 0, 4) with
    /// length 10 reaches 10, not 40. Zero stays zero, as normalizing it would give NaN.
    /// </summary>
    void Begin(Vector3 from, Vector3 direction, int layers, List<Hit>? hits)
    {
        simulation.Follow();
        hits?.Clear();
        // No direction leads nowhere.
        (start, way, mask, all) = (from, direction == Vector3.Zero ? direction : Vector3.Normalize(direction), layers, hits);
    }

    /// <summary>
    /// Asking for no layers leaves only the solid tree; CanSee still filters by the real mask.
    /// </summary>
    ReadOnlySpan<DynamicTree> Trees(int layers) => simulation.TreesFor(mover is null ? layers : 0);

    bool CanSee(IDynamicTreeProxy shape)
    {
        var collider = ColliderOf(shape);
        // With mask 5 (binary 101), layer 2 gives 1 and is seen, layer 1 gives 0 and is not.
        return (mask >> collider.Layer & 1) != 0 && (mover is null || collider.Carrier != mover);
    }

    // To refuse a hit makes the tree go on to the next.
    bool Take(DynamicTree.RayCastResult hit) => Take(hit.Entity, start + way * hit.Lambda, hit.Normal, hit.Lambda);

    bool Take(DynamicTree.SweepCastResult hit) => Take(hit.Entity, hit.PointB, -hit.Normal, hit.Lambda);

    /// <summary>
    /// A zero normal marks a shape that the search started inside of, refused in both modes.
    /// </summary>
    bool Take(IDynamicTreeProxy? shape, Vector3 point, Vector3 normal, float distance)
    {
        var startsInside = normal == Vector3.Zero;
        if (all is null || startsInside)
            return !startsInside;
        Add(all, new Hit(ColliderOf(shape), point, normal, distance));
        return false;
    }

    // One of many shapes is hit at several places: the nearest counts.
    static void Add(List<Hit> hits, Hit hit)
    {
        // By reference, so that a nearer hit replaces the entry in the list itself.
        foreach (ref var known in CollectionsMarshal.AsSpan(hits))
        {
            if (known.Collider != hit.Collider)
                continue;
            if (hit.Distance < known.Distance)
                known = hit;
            return;
        }
        hits.Add(hit);
    }

    /// <summary>
    /// Trees report hits in no order of distance, and equal distances may end up either way round.
    /// </summary>
    static void Sort(List<Hit> hits) => hits.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));

    static Collider ColliderOf(IDynamicTreeProxy? shape) => ((IPart)shape!).Collider;
}
