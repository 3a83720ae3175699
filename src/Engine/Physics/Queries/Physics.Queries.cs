using System.Numerics;

namespace Fairground.Engine;

// Rays, sweeps and overlaps see triggers too, on the layers of a mask. What they start inside of they pass by.
public static partial class Physics
{
    public const int AllLayers = ~0;

    /// <summary>The nearest collider along a ray.</summary>
    public static bool Ray(
        Vector3 from, Vector3 direction, out Hit hit, float length = float.PositiveInfinity, int layers = AllLayers) =>
        Simulation.Search.Ray(from, direction, length, layers, out hit);

    /// <summary>All colliders along a ray, the nearest first, in place of what was in the list.</summary>
    public static void Ray(
        Vector3 from, Vector3 direction, List<Hit> hits, float length = float.PositiveInfinity, int layers = AllLayers) =>
        Simulation.Search.Ray(from, direction, length, layers, hits);

    /// <summary>What a probe would meet first if it were moved along.</summary>
    public static bool Sweep(
        Probe probe, Vector3 from, Vector3 direction, out Hit hit, float length, int layers = AllLayers) =>
        Simulation.Search.Sweep(probe, from, direction, length, layers, out hit);

    /// <summary>All that a probe would meet, the nearest first, in place of what was in the list.</summary>
    public static void Sweep(
        Probe probe, Vector3 from, Vector3 direction, List<Hit> hits, float length, int layers = AllLayers) =>
        Simulation.Search.Sweep(probe, from, direction, length, layers, hits);

    /// <summary>Whether anything is where a probe is held.</summary>
    public static bool Overlaps(Probe probe, Vector3 at, int layers = AllLayers) =>
        Simulation.Search.Overlap(probe, at, layers, null);

    /// <summary>All that is where a probe is held, in place of what was in the list.</summary>
    public static void Overlaps(Probe probe, Vector3 at, List<Collider> found, int layers = AllLayers) =>
        Simulation.Search.Overlap(probe, at, layers, found);
}
