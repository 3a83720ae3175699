/*
 * Holds the models for the seaside as meshes, made once when the class is first used and shared
 * from then on. Most are a single chain of solids on a pen, placed by their middle; the palm needs
 * some reckoning and has a method of its own. Striped things get their stripes from the parity of
 * a counter. The scene also gives the villa to the game controller as a building.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>What stands by the sea.</summary>
static class CoastModels
{
    public static readonly Mesh Palm = GrowPalm();

    /// <summary>
    /// The big ball reaches about 0.2 m below the ground, so the bush doesn't seem to hover. The
    /// two blossoms have their middles close to its surface, so that about half of each shows.
    /// </summary>
    public static readonly Mesh Bush = new Pen()
        .Ball(Hue.Leaf, 0.75f, new(0, 0.45f, 0), new(1, 0.85f, 1))
        .Ball(Hue.LeafLight, 0.5f, new(0.5f, 0.6f, 0.3f))
        .Ball(Hue.Accent, 0.13f, new(0.2f, 1.05f, -0.3f), sides: 6)
        .Ball(Hue.Cream, 0.12f, new(-0.4f, 0.85f, -0.4f), sides: 6)
        .Build().Grounded(1, 0.7f);

    /// <summary>With a deck chair in its shade.</summary>
    public static readonly Mesh Umbrella = new Pen()
        .Tube(Hue.Cream, 0.07f, 2.3f, new(0, 1.1f, 0), sides: 6)
        .Cone(Hue.Accent, 1.5f, 0.05f, 0.7f, new(0, 2.4f, 0), sides: 8)
        .Cone(Hue.Cream, 0.78f, 0.03f, 0.38f, new(0, 2.62f, 0), sides: 8)
        .Box(Hue.WallDark, new(0.8f, 0.12f, 1.9f), new(1.3f, 0.25f, 0), 0.05f)
        .Box(Hue.WallDark, new(0.8f, 0.12f, 0.8f), new(1.3f, 0.5f, -1.1f), 0.05f, new(-50, 0, 0))
        .Build();

    /// <summary>Where one changes into a swimming suit.</summary>
    public static readonly Mesh Hut = new Pen()
        .Times(5, (hut, i) => hut.Box(i % 2 == 0 ? Hue.Cream : Hue.Accent, new(0.62f, 2.1f, 2.4f), new((i - 2) * 0.62f, 1.35f, 0)))
        .Box(Hue.Wall, new(3.4f, 0.25f, 2.9f), new(0, 0.2f, 0))
        .OnBothSides((hut, side) => hut.Box(Hue.Roof, new(2.15f, 0.2f, 3), new(side * 0.88f, 2.85f, 0), 0.05f, new(0, 0, side * -30)))
        .Box(Hue.Ink, new(1.1f, 1.3f, 0.1f), new(0, 1.4f, -1.22f), shade: 1.6f)
        .Build();

    /// <summary>
    /// The upper floor spans x from -3.8 to 0.8, and its side windows at 0.83 just stand out of
    /// that wall. Whoever moves the floor has to move them too. The five awning strips are 1.05 m
    /// wide and set 1.05 m apart, so they close up to one of 5.25 m.
    /// </summary>
    public static readonly Mesh Villa = new Pen()
        .Box(Hue.Wall, new(8, 3.4f, 6.5f), new(0, 1.7f, 0), 0.12f)
        .Box(Hue.Roof, new(8.5f, 0.4f, 7), new(0, 3.45f, 0), 0.15f)
        .Box(Hue.Wall, new(4.6f, 3, 5.4f), new(-1.5f, 4.8f, 0), 0.12f)
        .Box(Hue.Roof, new(5.2f, 0.5f, 6), new(-1.5f, 6.4f, 0), 0.2f)
        .Box(Hue.WallDark, new(1.2f, 2.1f, 0.1f), new(2.6f, 1.1f, -3.28f), 0.02f)
        .Times(3, (villa, i) => villa
            .Box(Hue.Glass, new(1.2f, 1.3f, 0.1f), new(-2.8f + i * 1.9f, 1.9f, -3.28f))
            .Box(Hue.Glass, new(0.1f, 1.2f, 1.2f), new(0.83f, 5, (i - 1) * 1.7f))
            .Box(Hue.Glass, new(0.1f, 1.3f, 1.2f), new(4.03f, 1.9f, (i - 1) * 2)))
        .Times(5, (villa, i) => villa.Box(
            i % 2 == 0 ? Hue.Cream : Hue.Accent, new(1.5f, 0.12f, 1.05f), new(4.6f, 2.85f, (i - 2) * 1.05f), turn: new(0, 0, -16)))
        .Build()
        .Grounded(3, 0.82f);

    /// <summary>
    /// Each section's upper radius is the lower radius of the next, such as 1.74 after the first,
    /// and they are as far apart as they are high. So the tower tapers without a step, from 1.1 to
    /// 13.1 m.
    /// </summary>
    public static readonly Mesh Lighthouse = new Pen()
        .Cone(Hue.Rock, 5, 3.4f, 2.4f, default, 0.3f)
        .Times(5, (tower, i) =>
            tower.Cone(i % 2 == 0 ? Hue.Cream : Hue.Roof, 1.9f - i * 0.16f, 1.74f - i * 0.16f, 2.4f, new(0, 2.3f + i * 2.4f, 0), sides: 14))
        .Tube(Hue.Ink, 1.5f, 0.3f, new(0, 13.3f, 0))
        .Tube(Hue.Accent, 0.8f, 1.5f, new(0, 14.2f, 0))
        .Cone(Hue.Roof, 1.3f, 0, 1.2f, new(0, 15.5f, 0))
        .Build();

    /// <summary>
    /// The sail is a cone with three sides, pressed to 0.06 of its width, which leaves a thin
    /// triangle.
    /// </summary>
    public static readonly Mesh Sailboat = new Pen()
        .Box(Hue.Cream, new(1.6f, 0.7f, 5), new(0, 0.2f, 0), 0.3f)
        .Box(Hue.Accent, new(1.62f, 0.2f, 5.02f), new(0, 0.1f, 0), 0.1f)
        .Tube(Hue.Trunk, 0.09f, 6.6f, new(0, 3.5f, 0.4f), sides: 6)
        .Add(MeshShapes.Cone(1.9f, 0, 5.6f, 0, 3), Hue.Cream, new(0, 3.7f, -0.7f), scale: new(0.06f, 1, 1))
        .Build();

    /// <summary>Foam on the water, 0.9 m below the road.</summary>
    public static readonly Mesh Wave = new Pen()
        .Box(Hue.Foam, new(0.16f, 0.02f, 2.4f), new(0, -0.89f, 0))
        .Box(Hue.Foam, new(0.14f, 0.02f, 1.1f), new(0.7f, -0.89f, 1.3f))
        .Build();

    // A bent trunk, and eight leaves of two parts each: out, and down.
    static Mesh GrowPalm()
    {
        // Where the trunk ends: its last piece has its middle at (1.25, 4.85) and leans by 15
        // degrees. Leaves and nuts hang on this point, so it must follow when the trunk changes.
        var top = new Vector3(1.35f, 5.35f, 0);
        var leaf = MeshShapes.Sphere(1, 6);
        // The square of i bends the trunk more and more to the side. The pieces are 0.95 high but
        // only 0.88 apart, which hides the joints.
        return new Pen()
            .Times(6, (trunk, i) => trunk.Cone(
                Hue.Trunk, 0.3f - i * 0.025f, 0.24f - i * 0.02f, 0.95f, new(0.05f * i * i, 0.45f + i * 0.88f, 0), 0, new(0, 0, -5 - 2 * i),
                7, 0.8f + 0.04f * i))
            .Times(8, (crown, i) =>
            {
                var yaw = i * 45 + 12;
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
                // The same direction into which yaw turns a leaf's long axis, so each leaf points
                // away from the trunk.
                var (outward, hue) = (new Vector3(sin, 0, cos), i % 2 == 0 ? Hue.Leaf : Hue.LeafLight);
                // The ball has a radius of 1, so the scales are half the leaf's measures in
                // metres. The inner part ends about 2.14 m out and the steeper outer one begins at
                // about 1.62, so they overlap.
                crown.Add(leaf, hue, top + outward + new Vector3(0, 0.18f, 0), new(8, yaw, 0), new(0.42f, 0.13f, 1.15f))
                    .Add(leaf, hue, top + outward * 2.25f + new Vector3(0, -0.3f, 0), new(42, yaw, 0), new(0.34f, 0.11f, 0.85f), 0.9f);
            })
            .OnBothSides((nuts, side) => nuts.Ball(Hue.Trunk, 0.22f, top + new Vector3(side * 0.18f, -0.2f, side * 0.2f), sides: 8))
            .Build();
    }
}
