using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The few shapes that everything is made of, white and around their middle. Round edges have smooth normals.
/// </summary>
public static class MeshShapes
{
    /// <summary>The workhorse: a box whose edges and corners are rounded by a radius.</summary>
    /// <param name="steps">How finely it is rounded. Small things need less.</param>
    public static Mesh Box(Vector3 size, float round = 0, int? steps = null) => RoundedBox.Make(size, round, steps ?? StepsOf(round));

    internal static int StepsOf(float round) => round switch { < 0.06f => 1, < 0.12f => 2, _ => 3 };

    /// <param name="sides">Small ones need fewer.</param>
    public static Mesh Sphere(float radius, int? sides = null)
    {
        var around = sides ?? (radius < 0.15f ? 14 : 24);
        return Lathe.Turn(new Profile().Arc(new(0, 0), radius, 90, -90, around / 2), around);
    }

    /// <summary>Upright; its rims can be rounded.</summary>
    public static Mesh Cylinder(float radius, float height, float round = 0, int sides = 20) =>
        Cone(radius, radius, height, round, sides);

    /// <summary>A cylinder with a smaller or larger top; 0 makes a point.</summary>
    public static Mesh Cone(float radius, float topRadius, float height, float round = 0, int sides = 20)
    {
        var slope = float.RadiansToDegrees(MathF.Atan2(radius - topRadius, height));
        var top = new Vector2(topRadius, height / 2);
        var bottom = new Vector2(radius, -height / 2);
        return Lathe.Turn(new Profile()
            .Point(new(0, top.Y), 90)
            .Corner(top, round, 90, slope)
            .Corner(bottom, round, slope, -90)
            .Point(new(0, bottom.Y), -90), sides);
    }

    /// <summary>Upright; the height includes both caps.</summary>
    public static Mesh Capsule(float radius, float height, int sides = 20)
    {
        var middle = Math.Max(0, height / 2 - radius);
        return Lathe.Turn(new Profile()
            .Arc(new(0, middle), radius, 90, 0, sides / 4)
            .Arc(new(0, -middle), radius, 0, -90, sides / 4), sides);
    }

    /// <summary>Lies flat and is seen from above. One repeat of a picture covers it.</summary>
    public static Mesh Plane(float width, float depth) =>
        Quad(new(width / 2, 0, 0), new(0, 0, depth / 2), Vector3.UnitY);

    /// <summary>Stands upright and is seen from where a camera that looks forward would be.</summary>
    public static Mesh Upright(float width, float height) =>
        Quad(new(width / 2, 0, 0), new(0, height / 2, 0), -Vector3.UnitZ);

    static Mesh Quad(Vector3 right, Vector3 up, Vector3 normal)
    {
        const uint white = uint.MaxValue;
        return new Mesh(
            [
                new(-right - up, normal, new(0, 1), white), new(up - right, normal, new(0, 0), white),
                new(right + up, normal, new(1, 0), white), new(right - up, normal, new(1, 1), white),
            ],
            [0, 1, 2, 0, 2, 3]);
    }
}
