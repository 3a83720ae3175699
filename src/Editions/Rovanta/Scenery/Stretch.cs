using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>A piece of road, as what stands beside it has to know it.</summary>
/// <param name="Way">Where the middle of the road is after so many metres, and where it leads there.</param>
/// <param name="Streets">
/// After how many metres other streets cross it. Those of its neighbours count too, for who comes from there must be seen
/// from here.
/// </param>
/// <param name="Seed">Another one places everything a bit differently.</param>
sealed record Stretch(Func<float, (Vector3 At, Vector3 Ahead)> Way, float Length, float[] Streets, int Seed)
{
    /// <summary>A place so far to the right of the road, and the yaw of the road there.</summary>
    public (Vector3 At, float Yaw) Beside(float metres, float right)
    {
        var (at, ahead) = Way(metres);
        return (at + new Vector3(ahead.Z, 0, -ahead.X) * right, float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z)));
    }

    /// <summary>How far it is from there to the nearest street.</summary>
    public float ToStreet(float metres)
    {
        var nearest = float.MaxValue;
        foreach (var street in Streets)
            nearest = MathF.Min(nearest, MathF.Abs(metres - street));
        return nearest;
    }
}
