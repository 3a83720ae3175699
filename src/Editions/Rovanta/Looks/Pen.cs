/*
 * Collects dyed shapes into a single mesh. Each shape method makes a plain mesh and hands it to
 * Add, which gives all its corners the UV of one hue and passes it to the shared builder with a
 * tint and a placing. Calls return the same pen, so they chain until Build. The mesh holds places
 * on the strip instead of colours, so it suits whichever country's texture is on the material.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Builds what stands beside the road, in the hues of whatever country it will stand in.</summary>
sealed class Pen
{
    /// <summary>
    /// Must match the number of hues that Countries paints on its strip. Road is 3 of 24, so its
    /// middle is 3.5 / 24, which is pixel 14 of 96.
    /// </summary>
    static readonly int hues = Enum.GetValues<Hue>().Length;

    readonly MeshBuilder builder = new();

    /// <summary>Where a hue is on the strip.</summary>
    public static Vector2 PlaceOf(Hue hue) => new(((int)hue + 0.5f) / hues, 0.5f);

    /// <param name="shade">Less than 1 is darker, and a bit bluer.</param>
    public Pen Box(Hue hue, Vector3 size, Vector3 at, float round = 0, Vector3 turn = default, float shade = 1) =>
        Add(MeshShapes.Box(size, round, round < 0.12f ? 1 : 2), hue, at, turn, shade: shade);

    public Pen Ball(Hue hue, float radius, Vector3 at, Vector3? scale = null, Vector3 turn = default, int sides = 11, float shade = 1) =>
        Add(MeshShapes.Sphere(radius, sides), hue, at, turn, scale, shade);

    public Pen Tube(Hue hue, float radius, float height, Vector3 at, Vector3 turn = default, int sides = 8, float shade = 1) =>
        Add(MeshShapes.Cylinder(radius, height, 0, sides), hue, at, turn, shade: shade);

    public Pen Cone(
        Hue hue, float radius, float topRadius, float height, Vector3 at, float round = 0, Vector3 turn = default, int sides = 8,
        float shade = 1) =>
    Add(MeshShapes.Cone(radius, topRadius, height, round, sides), hue, at, turn, shade: shade);

    public Pen Capsule(Hue hue, float radius, float height, Vector3 at) => Add(MeshShapes.Capsule(radius, height, 12), hue, at);

    public Pen Add(Mesh shape, Hue hue, Vector3 at, Vector3 turn = default, Vector3? scale = null, float shade = 1)
    {
        // Shade 0.8 gives a tint of 0.8, 0.8, 0.864. The cap keeps blue from passing 1.
        builder.Add(Dye(shape, hue), new Color(shade, shade, MathF.Min(1, shade * 1.08f)), at, turn, scale);
        return this;
    }

    public Pen OnBothSides(Action<Pen, float> add)
    {
        add(this, -1);
        add(this, 1);
        return this;
    }

    public Pen Times(int count, Action<Pen, int> add)
    {
        for (var i = 0; i < count; i++)
            add(this, i);
        return this;
    }

    public Mesh Build() => builder.Build();

    static Mesh Dye(Mesh shape, Hue hue)
    {
        // A copy, so that the given shape keeps its own UVs: the loop below writes by reference.
        var corners = shape.Vertices.ToArray();
        foreach (ref var corner in corners.AsSpan())
            corner = corner with { Uv = PlaceOf(hue) };
        return new Mesh(corners, shape.Indices.ToArray());
    }
}
