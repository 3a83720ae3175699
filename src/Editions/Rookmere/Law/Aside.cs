using System.Numerics;

namespace Fairground.Rookmere;

static class Aside
{
    /// <summary>So far from a place, on any side of it.</summary>
    public static Vector3 Of(Vector3 place, float distance)
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        return place + distance * new Vector3(sin, 0, cos);
    }
}
