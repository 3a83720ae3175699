using System.Collections;

namespace Fairground.Engine;

/// <summary>A line through points: <c>new Curve { { 0, 0.6f }, { 1, 1.4f } }</c>. Flat before the first and after the last.</summary>
[Shared]
public sealed class Curve : IEnumerable
{
    readonly List<(float At, float Value)> points = [];

    /// <summary>Where its last point is.</summary>
    public float Length => points is [.., var last] ? last.At : 0;

    /// <summary>The points come in order.</summary>
    public void Add(float at, float value) => points.Add((at, value));

    public float At(float place)
    {
        if (points.Count == 0)
            return 0;
        var next = 0;
        while (next < points.Count && points[next].At <= place)
            next++;
        if (next == 0 || next == points.Count)
            return points[Math.Max(next - 1, 0)].Value;
        var (from, to) = (points[next - 1], points[next]);
        return float.Lerp(from.Value, to.Value, (place - from.At) / (to.At - from.At));
    }

    IEnumerator IEnumerable.GetEnumerator() => points.GetEnumerator();
}
