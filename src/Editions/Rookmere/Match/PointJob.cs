using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Moves many places at once, each at its own speed. They need nothing of each other, so any thread can take any of
/// them. No game uses it yet.
/// </summary>
/// <param name="Point">How fast each of them goes, in units a second.</param>
public readonly record struct PointJob(Vector3[] Point, Vector3[] Position, float DeltaTime)
{
    public void Execute(int index) => Position[index] += Point[index] * DeltaTime;
}
