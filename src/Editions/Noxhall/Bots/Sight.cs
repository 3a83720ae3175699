using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Who sees whom. Corn and walls hide everybody from all but the nearest: that is how one gets away.</summary>
static class Sight
{
    /// <summary>Nobody hides from who is so near.</summary>
    const float Close = 4;

    /// <summary>Metres between two places that are looked at on the way.</summary>
    const float Step = 0.7f;

    /// <summary>Looks go from face to face.</summary>
    static readonly Vector3 eyes = new(0, 1.5f, 0);

    public static bool Reaches(Vector3 from, Vector3 to)
    {
        var way = to - from;
        if (way.Length() < Close)
            return true;
        return FarmPlan.At(to) != FarmPlan.Corn && !IsWallBetween(from, to)
            && !Physics.Ray(from + eyes, Vector3.Normalize(way), out _, way.Length(), FarmLayers.Leaf);
    }

    static bool IsWallBetween(Vector3 from, Vector3 to)
    {
        var steps = (int)(Vector3.Distance(from, to) / Step) + 1;
        for (var i = 1; i < steps; i++)
        {
            if (FarmPlan.At(Vector3.Lerp(from, to, (float)i / steps)) == FarmPlan.Wall)
                return true;
        }
        return false;
    }
}
