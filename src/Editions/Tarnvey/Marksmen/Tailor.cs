/*
 * Gathers shapes in one MeshBuilder and turns them into a single mesh. The shape methods make a
 * primitive and hand it to Add, which gives it the dye as a texture coordinate and the shade as a
 * grey vertex colour, then returns the same tailor so that calls chain. Build closes the work,
 * with an outline if wanted, and Paint lays a second tailor's shapes over a finished mesh.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Joins shapes into a part of a figure, each in one of the dyes.</summary>
sealed class Tailor
{
    static readonly int dyes = Enum.GetValues<Dye>().Length;

    readonly MeshBuilder builder = new();

    /// <param name="shade">Lighter above 1, darker below.</param>
    public Tailor Box(Dye dye, Vector3 size, Vector3 at, float round = 0, Vector3 turn = default, float shade = 1) =>
        Add(MeshShapes.Box(size, round), dye, at, turn, shade: shade);

    /// <summary>
    /// A radius below 0.05 gets 8 as its detail, and from exactly 0.05 on it is 12.
    /// </summary>
    public Tailor Ball(Dye dye, float radius, Vector3 at, Vector3? scale = null, float shade = 1) =>
        Add(MeshShapes.Sphere(radius, radius < 0.05f ? 8 : 12), dye, at, scale: scale, shade: shade);

    public Tailor Disc(Dye dye, float radius, float height, Vector3 at, float round = 0, Vector3 turn = default, float shade = 1) =>
        Add(MeshShapes.Cylinder(radius, height, round, radius < 0.1f ? 12 : 20), dye, at, turn, shade: shade);

    public Tailor Cone(
        Dye dye, float radius, float topRadius, float height, Vector3 at, float round = 0, Vector3 turn = default, float shade = 1) =>
        Add(MeshShapes.Cone(radius, topRadius, height, round), dye, at, turn, shade: shade);

    public Tailor Roll(Dye dye, float radius, float length, Vector3 at, Vector3 turn = default, float shade = 1) =>
        Add(MeshShapes.Capsule(radius, length, radius < 0.05f ? 8 : 12), dye, at, turn, shade: shade);

    public Tailor Add(Mesh shape, Dye dye, Vector3 at, Vector3 turn = default, Vector3? scale = null, float shade = 1)
    {
        builder.Add(Dyed(shape, dye), new Color(shade, shade, shade), at, turn, scale);
        return this;
    }

    /// <param name="rim">How wide its dark outline is; 0 for none.</param>
    public Mesh Build(float rim) => rim > 0 ? builder.Build().Outlined(rim) : builder.Build();

    /// <summary>Adds what is painted on: a rim around each eye would be too much.</summary>
    public static Mesh Paint(Mesh below, Tailor painted)
    {
        // The painted shapes come straight from their builder, not through Build, so they get no
        // rim, while one already on the mesh below stays. White leaves the shades of both as they
        // are.
        var both = new MeshBuilder();
        both.Add(below, Color.White, default);
        both.Add(painted.builder.Build(), Color.White, default);
        return both.Build();
    }

    static Mesh Dyed(Mesh shape, Dye dye)
    {
        var corners = shape.Vertices.ToArray();
        // All corners get one point, the middle of the dye's strip: with 4 dyes, dye 1 lands at (1
        // + 0.5) / 4 = 0.375. This needs Dye values that run from 0 without gaps. Only the copied
        // array is changed, not the shape handed in.
        foreach (ref var corner in corners.AsSpan())
            corner = corner with { Uv = new(((int)dye + 0.5f) / dyes, 0.5f) };
        return new(corners, shape.Indices.ToArray());
    }
}
