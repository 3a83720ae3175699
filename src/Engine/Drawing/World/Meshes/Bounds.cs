using System.Numerics;

namespace Fairground.Engine;

/// <summary>An upright box in space, by its lowest and its highest corner.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Holds nothing; including anything gives that thing's bounds.</summary>
    public static readonly Bounds Empty = new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public bool IsEmpty => Min.X > Max.X || Min.Y > Max.Y || Min.Z > Max.Z;

    public static Bounds Around(Vector3 center, Vector3 size) => new(center - size / 2, center + size / 2);

    public Bounds Include(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds Include(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>What lies in both of them.</summary>
    public Bounds Cut(Bounds other) => new(Vector3.Max(Min, other.Min), Vector3.Min(Max, other.Max));

    public Bounds Move(Vector3 by) => new(Min + by, Max + by);

    public Bounds Grow(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    /// <summary>The upright box around this one after it was moved, turned and scaled.</summary>
    public Bounds Transform(in Matrix4x4 matrix)
    {
        if (IsEmpty)
            return Empty;
        var half = Size / 2;
        var center = Vector3.Transform(Center, matrix);
        var reach = Vector3.Abs(Row(matrix.X)) * half.X + Vector3.Abs(Row(matrix.Y)) * half.Y +
            Vector3.Abs(Row(matrix.Z)) * half.Z;
        return new Bounds(center - reach, center + reach);
    }

    static Vector3 Row(Vector4 row) => new(row.X, row.Y, row.Z);
}
