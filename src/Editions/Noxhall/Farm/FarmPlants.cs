/*
 * Builds the meshes of trees, hay and corn once, when the class is first used, and puts them into
 * a new SceneObject at each call, so that many plants share one mesh. The static fields depend on
 * their order in the text: colours come before the meshes painted with them, and the leaf before
 * the corn that is made of it. Corn has its chance from FarmPlan.Dice, so its kinds look the same
 * in every run.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>What grows on the farm and what was cut there.</summary>
static class FarmPlants
{
    static readonly Color apple = FarmColors.Red, band = Color.Hex(0xB5863C);

    /// <summary>
    /// The cones reach into one another, from 0.8 to 3, 2.25 to 4.15 and 3.65 to 5.35, so no gap
    /// shows between them.
    /// </summary>
    static readonly Mesh fir = new MeshBuilder()
        .Add(MeshShapes.Cylinder(0.22f, 1.2f, sides: 8), FarmColors.Bark, new(0, 0.5f, 0))
        .Add(MeshShapes.Cone(1.5f, 0.35f, 2.2f, 0.1f, 14), Color.Hex(0x2F6A58), new(0, 1.9f, 0))
        .Add(MeshShapes.Cone(1.15f, 0.2f, 1.9f, 0.1f, 12), Color.Hex(0x3B7D64), new(0, 3.2f, 0))
        .Add(MeshShapes.Cone(0.8f, 0.03f, 1.7f, 0.05f, 10), Color.Hex(0x4A9070), new(0, 4.5f, 0))
        .Build().Grounded(4, 0.5f);

    /// <summary>
    /// The shade is darkest up to a height of 1.4, half gone at 2.7 and gone at 4, near the top of
    /// the big sphere.
    /// </summary>
    static readonly Mesh tree = new MeshBuilder()
        .Add(MeshShapes.Cylinder(0.26f, 2.2f, 0.05f, 10), FarmColors.Bark, new(0, 1, 0))
        .Add(MeshShapes.Sphere(1.35f, 20), Color.Hex(0x3F8A62), new(0, 2.9f, 0), scale: new(1, 0.85f, 1))
        .Add(MeshShapes.Sphere(0.85f, 16), Color.Hex(0x5AA874), new(0.5f, 3.6f, 0.25f))
        .Add(MeshShapes.Sphere(0.7f, 14), Color.Hex(0x4A9868), new(-0.75f, 3.2f, -0.2f))
        .Add(MeshShapes.Sphere(0.13f, 8), apple, new(0.6f, 2.4f, -1.05f))
        .Add(MeshShapes.Sphere(0.13f, 8), apple, new(-0.5f, 2.9f, -1.1f))
        .Add(MeshShapes.Sphere(0.13f, 8), apple, new(0.1f, 3.3f, -0.95f))
        .Build().Paint((at, _) => Shade(at.Y, 1.4f, 2.6f, new(0.5f, 0.55f, 0.7f)));

    /// <summary>
    /// The bands are 0.04 higher and deeper than the straw: they stand out by 0.02 instead of
    /// flickering in the same plane.
    /// </summary>
    static readonly Mesh bale = new MeshBuilder()
        .Box(FarmColors.Straw, new(1.45f, 0.9f, 1.1f), new(0, 0.45f, 0), 0.14f)
        .Box(band, new(0.1f, 0.94f, 1.14f), new(-0.4f, 0.45f, 0), 0.02f)
        .Box(band, new(0.1f, 0.94f, 1.14f), new(0.4f, 0.45f, 0), 0.02f)
        .Build().Grounded(1, 0.6f);

    /// <summary>
    /// Turned by 90 degrees to lie along X. The inner cylinder is 0.04 longer, so it shows as a
    /// paler disc at both ends.
    /// </summary>
    static readonly Mesh roll = new MeshBuilder()
        .Cylinder(FarmColors.Straw, 0.68f, 1.2f, new(0, 0.66f, 0), 0.1f, new(0, 0, 90))
        .Cylinder(Color.Hex(0xE9CC7C), 0.4f, 1.24f, new(0, 0.66f, 0), 0.02f, new(0, 0, 90))
        .Build().Grounded(1.3f, 0.6f);

    /// <summary>Bent down at its tip, and green from both sides.</summary>
    static readonly Mesh leaf = new(
        [.. new Vector3[] { new(-0.04f, 0, 0), new(0.04f, 0, 0), new(0.085f, 0.3f, 0.3f), new(-0.085f, 0.3f, 0.3f), new(0, 0.12f, 0.68f) }
            .Select(at => new MeshVertex(at, Vector3.Normalize(new(0, 0.9f, -0.3f)), default, uint.MaxValue))],
        [0, 3, 2, 0, 2, 1, 3, 4, 2, 0, 2, 3, 0, 1, 2, 3, 2, 4]);

    /// <summary>
    /// Must stay below the leaf, which Stalks needs while these are made. Corn picks by remainder,
    /// so kind 3 is the first again; a kind must not be negative.
    /// </summary>
    static readonly Mesh[] corn = [Stalks(1), Stalks(2), Stalks(3)];

    /// <summary>Of corn there are three kinds.</summary>
    public static SceneObject Corn(int kind) => new("Corn") { corn[kind % corn.Length] };

    public static SceneObject Fir() => new("Fir") { fir };

    public static SceneObject Tree() => new("Tree") { tree };

    public static SceneObject Hay(bool isRound) => new("Hay") { isRound ? roll : bale };

    /// <summary>Little light gets down between leaves.</summary>
    static Color Shade(float height, float from, float over, Color low) =>
        Color.Lerp(low, Color.White, Math.Clamp((height - from) / over, 0, 1));

    static Mesh Stalks(int kind)
    {
        var field = new MeshBuilder();
        for (var i = 0; i < 5; i++)
        {
            // Two columns at -0.37 and 0.37 and, by whole division, three rows at -0.5, 0.02 and
            // 0.54; the fifth stalk is alone in the last. Any then moves each a little.
            var foot = new Vector3(i % 2 * 0.74f - 0.37f + Any(0, 0.3f), 0, i / 2 * 0.52f - 0.5f + Any(1, 0.2f));
            var height = 1.55f + Any(2, 0.4f);
            var green = Color.Lerp(Color.Hex(0x5C9A4C), Color.Hex(0x86B25A), 0.5f + Any(3, 1));
            field.Add(MeshShapes.Cone(0.045f, 0.02f, height, sides: 4), green, foot + new Vector3(0, height / 2, 0));
            // Turning by 137 degrees from leaf to leaf keeps them from hanging right above one
            // another.
            for (var k = 0; k < 6; k++)
                field.Add(
                    leaf, green.Lighter(0.05f * k), foot + new Vector3(0, 0.25f + height * k / 7f, 0),
                    new(Any(4 + k, 20), k * 137 + i * 50, 0));
            if (i % 2 == 0)
                field.Add(
                    MeshShapes.Box(new(0.13f, 0.3f, 0.13f), 0.05f, 1), Color.Hex(0xF0C24A),
                    foot + new Vector3(0.07f, height * 0.62f, -0.08f), new(12, 0, -14));

            // The kind and the stalk stand in for column and row. The result lies within half the
            // span on either side of 0: a span of 0.4 makes heights of 1.35 to 1.75.
            float Any(int what, float span) => (FarmPlan.Dice(kind, i, what) - 0.5f) * span;
        }
        return field.Build().Paint((at, _) => Shade(at.Y, 0, 1.5f, new(0.4f, 0.45f, 0.6f)));
    }
}
