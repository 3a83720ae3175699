using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Who sees whom. Corn and walls hide everybody from all but the nearest: that is how one gets away.</summary>
static class Sight
{
    /// <summary>Nobody hides from who is so near.</summary>
    const float Close = 4;

    /// <summary>Looks go from face to face.</summary>
    static readonly Vector3 eyes = new(0, 1.5f, 0);

    static readonly LayerMask walls = Layers.Ground | FarmLayers.Leaf;

    public static bool Reaches(Vector3 from, Vector3 to)
    {
        var way = to - from;
        if (way.Length() < Close)
            return true;
        return FarmPlan.At(to) != FarmPlan.Corn && !Physics.Ray(from + eyes, Vector3.Normalize(way), out _, way.Length(), walls);
    }
}
