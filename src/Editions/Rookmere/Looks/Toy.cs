using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Builds the things of the city out of simple shapes with few corners. Colours are written as 0xRRGGBB. What has a face
/// turns it to the south, where the camera is.
/// </summary>
sealed class Toy
{
    public const uint
        Ink = 0x2A2347, White = 0xFFF6DF, Steel = 0x4A5272, Dark = 0x2A2F48, Wood = 0xB0703E, Gold = 0xFFC52E, Red = 0xE0303A,
        Blue = 0x3A8BFF;

    /// <summary>How wide the dark rim is that all things have which move or can be taken.</summary>
    public const float Rim = 0.05f;

    readonly MeshBuilder builder = new();

    /// <summary>How many times as many corners as usual: 2 for what is seen from near.</summary>
    public int Fineness { get; init; } = 1;

    public Toy Box(uint color, Vector3 size, Vector3 at, float round = 0, Vector3 turn = default) =>
        Add(MeshShapes.Box(size, round, Fineness * (round < 0.2f ? 1 : 2)), color, at, turn);

    public Toy Ball(uint color, float radius, Vector3 at, Vector3? scale = null, int sides = 12) =>
        Add(MeshShapes.Sphere(radius, Fineness * sides), color, at, scale: scale);

    public Toy Tube(uint color, float radius, float height, Vector3 at, float round = 0, Vector3 turn = default, int sides = 12) =>
        Add(MeshShapes.Cylinder(radius, height, round, Fineness * sides), color, at, turn);

    public Toy Cone(uint color, float radius, float topRadius, float height, Vector3 at, Vector3 turn = default, int sides = 12) =>
        Add(MeshShapes.Cone(radius, topRadius, height, 0, Fineness * sides), color, at, turn);

    /// <summary>Lies flat and is seen from above.</summary>
    public Toy Flat(uint color, float width, float depth, Vector3 at) => Add(MeshShapes.Plane(width, depth), color, at);

    /// <summary>A face of something upright.</summary>
    /// <param name="yaw">0 looks to the south, 90 to the west.</param>
    public Toy Face(uint color, float width, float height, Vector3 at, float yaw = 0) =>
        Add(MeshShapes.Upright(width, height), color, at, new(0, yaw, 0));

    public Toy Add(Mesh shape, uint color, Vector3 at, Vector3 turn = default, Vector3? scale = null)
    {
        builder.Add(shape, Color.Hex(color), at, turn, scale);
        return this;
    }

    public Toy Add(Mesh shape, Vector3 at = default) => Add(shape, 0xFFFFFF, at);

    public Toy Times(int count, Action<Toy, int> add)
    {
        for (var i = 0; i < count; i++)
            add(this, i);
        return this;
    }

    /// <summary>Once with -1 and once with 1, to be multiplied with a distance to the right.</summary>
    public Toy OnBothSides(Action<Toy, float> add)
    {
        add(this, -1);
        add(this, 1);
        return this;
    }

    public Mesh Build() => builder.Build();

    /// <summary>A darker or lighter one of the same hue.</summary>
    public static uint Shade(uint color, float by)
    {
        var shaded = Color.Hex(color).Lighter(by);
        return (uint)(shaded.R * 255) << 16 | (uint)(shaded.G * 255) << 8 | (uint)(shaded.B * 255);
    }
}
