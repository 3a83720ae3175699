using System.Numerics;

namespace Fairground.Engine;

/// <summary>An upright rectangle, y up: its lower left corner and its size.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect Around(Vector2 center, Vector2 size) =>
        new(center.X - size.X / 2, center.Y - size.Y / 2, size.X, size.Y);

    public static Rect Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    public bool Contains(Vector2 point) =>
        point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    public bool Overlaps(Rect other) =>
        X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    public bool Holds(Rect other) =>
        other.X >= X && other.Right <= Right && other.Y >= Y && other.Top <= Top;

    /// <summary>What lies in both. Where they don't meet it has no width or no height.</summary>
    public Rect Cut(Rect other)
    {
        var x = MathF.Max(X, other.X);
        var y = MathF.Max(Y, other.Y);
        return new Rect(x, y, MathF.Max(0, MathF.Min(Right, other.Right) - x), MathF.Max(0, MathF.Min(Top, other.Top) - y));
    }

    /// <summary>The smallest one that holds both.</summary>
    public Rect Around(Rect other) => Between(
        Vector2.Min(Position, other.Position), Vector2.Max(new Vector2(Right, Top), new Vector2(other.Right, other.Top)));

    /// <summary>The upright rectangle around this one after it was moved, turned and scaled.</summary>
    public Rect Transform(in Matrix3x2 matrix)
    {
        var half = Size / 2;
        var reach = Vector2.Abs(matrix.X * half.X) + Vector2.Abs(matrix.Y * half.Y);
        return Around(Vector2.Transform(Center, matrix), 2 * reach);
    }

    public Rect Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);
}
