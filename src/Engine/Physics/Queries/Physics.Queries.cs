using System.Numerics;

namespace Fairground.Engine;

// Rays, sweeps and overlaps see triggers too, on the layers of a mask. What they start inside of they pass by.
public static partial class Physics
{
    /// <summary>The nearest collider along a ray.</summary>
    public static bool Ray(
        Vector3 from, Vector3 direction, out Hit hit, float length = float.PositiveInfinity, LayerMask layers = default) =>
        Simulation.Search.Ray(from, direction, length, layers.Bits, out hit);

    /// <summary>All colliders along a ray, the nearest first, in place of what was in the list.</summary>
    public static void Ray(
        Vector3 from, Vector3 direction, List<Hit> hits, float length = float.PositiveInfinity, LayerMask layers = default) =>
        Simulation.Search.Ray(from, direction, length, layers.Bits, hits);

    /// <summary>What a probe would meet first if it were moved along.</summary>
    public static bool Sweep(
        Probe probe, Vector3 from, Vector3 direction, out Hit hit, float length, LayerMask layers = default) =>
        Simulation.Search.Sweep(probe, from, direction, length, layers.Bits, out hit);

    /// <summary>All that a probe would meet, the nearest first, in place of what was in the list.</summary>
    public static void Sweep(
        Probe probe, Vector3 from, Vector3 direction, List<Hit> hits, float length, LayerMask layers = default) =>
        Simulation.Search.Sweep(probe, from, direction, length, layers.Bits, hits);

    /// <summary>Whether anything is where a probe is held.</summary>
    public static bool Overlaps(Probe probe, Vector3 at, LayerMask layers = default) =>
        Simulation.Search.Overlap(probe, at, layers.Bits, null);

    /// <summary>All that is where a probe is held, in place of what was in the list.</summary>
    public static void Overlaps(Probe probe, Vector3 at, List<Collider> found, LayerMask layers = default) =>
        Simulation.Search.Overlap(probe, at, layers.Bits, found);
}
