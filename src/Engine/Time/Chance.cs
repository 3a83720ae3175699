using System.Numerics;

namespace Fairground.Engine;

/// <summary>The games' dice. Whole numbers exclude the upper end, real ones include both.</summary>
public static class Chance
{
    static readonly PerRun<Random> source = new(() => Create(Environment.TickCount));

    /// <summary>From here on the same seed gives the same game.</summary>
    public static void Seed(int seed) => source.Value = Create(seed);

    public static int Range(int from, int to) => from >= to ? from : source.Value.Next(from, to);

    public static float Range(float from, float to) => from + (to - from) * Value;

    /// <summary>From 0 to 1, both included.</summary>
    public static float Value => source.Value.Next(1 << 24) / (float)((1 << 24) - 1);

    /// <summary>A point inside the circle of radius 1.</summary>
    public static Vector2 InsideCircle()
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(Value);
    }

    /// <summary>A point inside the ball of radius 1.</summary>
    public static Vector3 InsideSphere()
    {
        var height = Range(-1f, 1f);
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        var ring = MathF.Sqrt(1 - height * height);
        return new Vector3(cos * ring, height, sin * ring) * MathF.Cbrt(Value);
    }

#pragma warning disable RS0030 // The one place that makes a source of chance.
    static Random Create(int seed) => new(seed);
#pragma warning restore RS0030
}
