/*
 * Holds the meshes for the roadside of any country, each built once from simple shapes, with Disc
 * and Flower as helpers for flat ground and blossoms. Roadside copies tufts, flowers, patches and
 * posts by the dozen into one mesh for a piece of road, which is why they have so few sides: each
 * added corner is paid for with every copy. The stop sign is drawn as an object of its own.
 * Origins lie at ground level, so that a model can be put straight onto a place beside the road.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>What there is beside every road.</summary>
static class RoadModels
{
    /// <summary>
    /// The four blades fan out: for i from 0 to 3 they stand at x -0.24, -0.08, 0.08 and 0.24 and
    /// lean by 33, 11, -11 and -33 degrees, the outer ones farthest. Every second one is set back
    /// by 0.1 and lighter, so that the tuft has some depth.
    /// </summary>
    public static readonly Mesh Tuft = new Pen()
        .Times(4, (tuft, i) => tuft.Add(
            MeshShapes.Cone(0.1f, 0, 0.55f, 0, 4),
            i % 2 == 0 ? Hue.Leaf : Hue.LeafLight,
            new(0.16f * (i - 1.5f), 0.24f, 0.1f * (i % 2)),
            new(0, 0, 22 * (1.5f - i))))
        .Build();

    /// <summary>
    /// The uneven places keep the three from looking like a row. They are strewn together as one
    /// model, so their distances grow and shrink with its scale.
    /// </summary>
    public static readonly Mesh Flowers = new Pen()
        .Flower(Hue.Accent, 0, 0)
        .Flower(Hue.Cream, 0.5f, 0.3f)
        .Flower(Hue.Roof, -0.35f, 0.45f)
        .Build();

    /// <summary>Darker ground, so that a meadow is never one flat colour.</summary>
    public static readonly Mesh Patch = new Pen()
        .Add(Disc(2.6f, 14), Hue.GroundDark, new(0, 0.004f, 0), scale: new(1, 1, 1.7f))
        .Add(Disc(1.5f, 12), Hue.GroundDark, new(2, 0.005f, 2.4f), scale: new(1, 1, 1.5f))
        .Build();

    /// <summary>White posts beat the rhythm: nothing else tells the speed as well.</summary>
    public static readonly Mesh Post = new Pen()
        .Box(Hue.Cream, new(0.2f, 0.85f, 0.2f), new(0, 0.4f, 0), 0.04f)
        .Box(Hue.Accent, new(0.22f, 0.2f, 0.22f), new(0, 0.68f, 0))
        .Build();

    /// <summary>Tells from afar that somebody may come from the side.</summary>
    public static readonly Mesh StopSign = new Pen()
        .Tube(Hue.Steel, 0.07f, 1.7f, new(0, 0.85f, 0), sides: 6)
        .Add(MeshShapes.Cylinder(0.6f, 0.1f, 0, 8), Hue.Cream, new(0, 1.9f, 0), new(90, 0, 0))
        .Add(MeshShapes.Cylinder(0.5f, 0.12f, 0, 8), Hue.Accent, new(0, 1.9f, -0.02f), new(90, 0, 0))
        .Box(Hue.Cream, new(0.62f, 0.17f, 0.1f), new(0, 1.9f, -0.08f))
        .Build();

    /// <summary>A shelter with a bench, open towards its left, where the road is.</summary>
    public static readonly Mesh Stop = new Pen()
        .Box(Hue.Kerb, new(3.4f, 0.16f, 5.4f), new(0, 0.08f, 0), 0.05f)
        .Box(Hue.Glass, new(0.1f, 1.9f, 4.6f), new(1.3f, 1.5f, 0), shade: 0.9f)
        .Box(Hue.Accent, new(3.2f, 0.28f, 5.2f), new(0, 2.75f, 0), 0.12f)
        .Box(Hue.Cream, new(3.24f, 0.12f, 5.24f), new(0, 2.62f, 0), 0.05f)
        .OnBothSides((stop, side) => stop
            .Tube(Hue.Cream, 0.08f, 2.6f, new(1.3f, 1.35f, side * 2.3f), sides: 8)
            .Tube(Hue.Cream, 0.08f, 2.6f, new(-1.2f, 1.35f, side * 2.3f), sides: 8))
        .Box(Hue.Trunk, new(0.5f, 0.12f, 2.8f), new(0.8f, 0.6f, 0), 0.04f)
        .Box(Hue.Ink, new(0.3f, 0.5f, 2.4f), new(0.8f, 0.3f, 0), shade: 1.4f)
        .Tube(Hue.Steel, 0.06f, 3.2f, new(-1.2f, 1.6f, 3.4f), sides: 6)
        .Tube(Hue.Accent, 0.5f, 0.1f, new(-1.2f, 3.1f, 3.4f), new(90, 0, 0), 16)
        .Tube(Hue.Cream, 0.3f, 0.12f, new(-1.2f, 3.1f, 3.4f), new(90, 0, 0), 16)
        .Build();

    /// <summary>Spans the whole road where a level ends, 11 m wide.</summary>
    public static readonly Mesh Gate = new Pen()
        .OnBothSides((gate, side) => gate
            .Box(Hue.Cream, new(0.7f, 5.6f, 0.7f), new(side * 5.4f, 2.8f, 0), 0.15f)
            .Box(Hue.Accent, new(1.1f, 0.6f, 1.1f), new(side * 5.4f, 0.3f, 0), 0.15f)
            .Ball(Hue.Accent, 0.5f, new(side * 5.4f, 5.9f, 0), sides: 12))
        .Times(20, (gate, i) =>
            gate.Box((i + i / 10) % 2 == 0 ? Hue.Ink : Hue.Cream, new(1, 0.62f, 0.3f), new(i % 10 - 4.5f, 4.7f + i / 10 * 0.62f, 0)))
        .Build();

    /// <summary>Lies flat and is seen from above.</summary>
    static Mesh Disc(float radius, int sides)
    {
        // There is no corner in the middle: the disc is a fan around corner 0, so 14 sides take 14
        // corners and 12 triangles. It needs at least 3 sides, and no more than the ushort indices
        // can count.
        var corners = new MeshVertex[sides];
        var indices = new List<ushort>();
        for (var i = 0; i < sides; i++)
        {
            // Starts at positive Z and goes round towards positive X.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
            corners[i] = new MeshVertex(new(sin * radius, 0, cos * radius), Vector3.UnitY, default, uint.MaxValue);
            // The first two corners make no triangle yet. The order 0, i - 1, i turns the face
            // upwards, in agreement with the normals; swapping two of them would turn it to the
            // ground.
            if (i > 1)
                indices.AddRange([0, (ushort)(i - 1), (ushort)i]);
        }
        return new Mesh(corners, [.. indices]);
    }

    /// <summary>
    /// The blossom's centre at 0.42 sits just above the stalk's end at 0.4, so the two join without
    /// a gap. Returns the pen, so that calls can be chained.
    /// </summary>
    static Pen Flower(this Pen pen, Hue hue, float x, float z) => pen
        .Tube(Hue.Leaf, 0.03f, 0.4f, new(x, 0.2f, z), sides: 4)
        .Ball(hue, 0.14f, new(x, 0.42f, z), sides: 6);
}
