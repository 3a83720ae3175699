/*
 * Builds the six bodies that the ball can wear, each from a few coloured solids, and registers
 * each under a template path. A body is one chain of calls on a MeshBuilder: Eyes, Band and Ring
 * add composite shapes to it, and Model turns the result into an object that can be drawn. The
 * paths must match those that ReferenceUnitQuiblo.Complete derives from the skin's id, such as
 * Prefabs/Units/units.duck for units.duck.
 */
using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// What rolls over the tiles. All look along +z, fit into the ball's place (0.42 around its middle) and are made to
/// be known from above.
/// </summary>
static class Models
{
    static readonly Color ink = Color.Hex(0x2B2440);

    /// <summary>
    /// The stripe's radius of 0.43 exceeds the ball's 0.42, so it lies on the surface instead of
    /// sinking into it.
    /// </summary>
    [Template("Prefabs/Units/units.ball")]
    static SceneObject Ball() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0xFFD32B), 0.42f, Vector3.Zero)
        .Band(Color.White, 0.43f, 0.11f, new(90, 90, 0))
        .Eyes(ink, new(0, 0.2f, 0.31f), 0.13f));

    [Template("Prefabs/Units/units.duck")]
    static SceneObject Duck() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0xFFE04A), 0.36f, new(0, -0.08f, -0.08f), new(1, 0.85f, 1.12f))
        .Sphere(Color.Hex(0xFFE04A), 0.25f, new(0, 0.26f, 0.12f))
        .Cone(Color.Hex(0xFFE04A), 0.14f, 0.02f, 0.24f, new(0, 0.08f, -0.44f), 0.02f, new(-50, 0, 0))
        .Box(Color.Hex(0xFF8A2A), new(0.24f, 0.09f, 0.2f), new(0, 0.22f, 0.38f), 0.045f)
        .Sphere(Color.Hex(0xFFC928), 0.2f, new(0.28f, -0.04f, -0.1f), new(0.5f, 0.7f, 1.1f))
        .Sphere(Color.Hex(0xFFC928), 0.2f, new(-0.28f, -0.04f, -0.1f), new(0.5f, 0.7f, 1.1f))
        .Eyes(ink, new(0, 0.36f, 0.28f), 0.11f, 0.055f));

    /// <summary>
    /// The band takes the body's offset and scale, or it would leave the flattened shape. The dark
    /// spots come in pairs with opposite x.
    /// </summary>
    [Template("Prefabs/Units/units.ladybird")]
    static SceneObject Ladybird() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0xF2433B), 0.42f, new(0, -0.06f, -0.04f), new(1, 0.85f, 1))
        .Band(ink, 0.425f, 0.03f, new(0, 0, 90), new(0, -0.06f, -0.04f), new(1, 0.85f, 1))
        .Sphere(ink, 0.2f, new(0, -0.02f, 0.34f))
        .Sphere(ink, 0.1f, new(0.2f, 0.18f, 0.08f), new(1, 0.7f, 1))
        .Sphere(ink, 0.1f, new(-0.2f, 0.18f, 0.08f), new(1, 0.7f, 1))
        .Sphere(ink, 0.1f, new(0.22f, 0.16f, -0.2f), new(1, 0.7f, 1))
        .Sphere(ink, 0.1f, new(-0.22f, 0.16f, -0.2f), new(1, 0.7f, 1))
        .Eyes(Color.White, new(0, 0.08f, 0.47f), 0.09f, 0.055f));

    /// <summary>
    /// The pale belly is smaller than the body but sits lower: it reaches down to 0.08 + 0.36 *
    /// 0.85 = 0.386, the body only to 0.4 * 0.9 = 0.36, so it shows underneath.
    /// </summary>
    [Template("Prefabs/Units/units.whale")]
    static SceneObject Whale() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0x3FA7F5), 0.4f, new(0, 0, 0.04f), new(1, 0.9f, 1.1f))
        .Sphere(Color.Hex(0xE8F7FF), 0.36f, new(0, -0.08f, 0.1f), new(1, 0.85f, 1.1f))
        .Sphere(Color.Hex(0x2C8AD8), 0.15f, new(0.17f, 0.12f, -0.46f), new(1.2f, 0.4f, 0.8f))
        .Sphere(Color.Hex(0x2C8AD8), 0.15f, new(-0.17f, 0.12f, -0.46f), new(1.2f, 0.4f, 0.8f))
        .Cylinder(Color.Hex(0xBFEFFF), 0.045f, 0.2f, new(0, 0.42f, 0.06f), 0.03f)
        .Sphere(Color.Hex(0xBFEFFF), 0.1f, new(0.08f, 0.54f, 0.06f), new(1, 0.8f, 1))
        .Sphere(Color.Hex(0xBFEFFF), 0.1f, new(-0.08f, 0.54f, 0.06f), new(1, 0.8f, 1))
        .Eyes(ink, new(0, 0.14f, 0.39f), 0.2f, 0.055f));

    /// <summary>
    /// The ears differ in the sign of both x and the turn; changing only one of the two would spoil
    /// the mirror image.
    /// </summary>
    [Template("Prefabs/Units/units.cat")]
    static SceneObject Cat() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0xFF9C4A), 0.4f, new(0, -0.02f, 0))
        .Cone(Color.Hex(0xFF9C4A), 0.14f, 0.02f, 0.22f, new(0.22f, 0.38f, 0.08f), 0.02f, new(0, 0, -16))
        .Cone(Color.Hex(0xFF9C4A), 0.14f, 0.02f, 0.22f, new(-0.22f, 0.38f, 0.08f), 0.02f, new(0, 0, 16))
        .Sphere(Color.Hex(0xFFF3E3), 0.16f, new(0, 0, 0.31f), new(1.1f, 0.75f, 0.7f))
        .Sphere(Color.Hex(0xF0607A), 0.045f, new(0, 0.06f, 0.42f))
        .Box(Color.Hex(0xD9702A), new(0.1f, 0.06f, 0.26f), new(0, 0.35f, -0.08f), 0.03f, new(-14, 0, 0))
        .Capsule(Color.Hex(0xFF9C4A), 0.06f, 0.34f, new(0.1f, 0.08f, -0.46f), new(-30, 0, -20))
        .Eyes(ink, new(0, 0.18f, 0.33f), 0.15f, 0.055f));

    /// <summary>
    /// The ring's beads come no nearer to the middle than 0.47 - 0.068 = 0.402, which keeps them
    /// clear of the band at 0.345.
    /// </summary>
    [Template("Prefabs/Units/units.planet")]
    static SceneObject Planet() => Model(new MeshBuilder()
        .Sphere(Color.Hex(0x9B6BF2), 0.34f, Vector3.Zero)
        .Band(Color.Hex(0xC79BFF), 0.345f, 0.08f, new(14, 0, 10))
        .Ring(Color.Hex(0xFFC65C), 0.47f)
        .Eyes(ink, new(0, 0.2f, 0.27f), 0.11f, 0.055f));

    /// <summary>A pair, as far apart from each other as twice the given distance.</summary>
    static MeshBuilder Eyes(this MeshBuilder builder, Color color, Vector3 middle, float aside, float size = 0.065f)
    {
        // A collection expression has no type of its own for foreach to walk, so the cast supplies
        // one.
        foreach (var side in (ReadOnlySpan<float>)[-aside, aside])
        {
            var place = middle + new Vector3(side, 0, 0);
            // The offset grows with the eye and is not mirrored, so both eyes shine on the same
            // side. For the ball's right eye at (0.13, 0.2, 0.31) and size 0.065 the glint lies at
            // about (0.15, 0.23, 0.35).
            var glint = place + size * new Vector3(0.3f, 0.5f, 0.62f);
            // A white glint would be lost on a white eye, so there it turns dark and serves as the
            // pupil, as on the ladybird.
            builder.Sphere(color, size, place, new(0.85f, 1.2f, 0.85f))
                .Sphere(color == Color.White ? ink : Color.White, size * 0.42f, glint);
        }
        return builder;
    }

    /// <summary>Lies around a ball, as wide as its thickness.</summary>
    static MeshBuilder Band(
        this MeshBuilder builder, Color color, float radius, float width, Vector3 turn, Vector3 at = default, Vector3? scale = null) =>
        builder.Add(MeshShapes.Cylinder(radius, width, width / 2, sides: 64), color, at, turn, scale);

    /// <summary>Of beads, and a little askew.</summary>
    static MeshBuilder Ring(this MeshBuilder builder, Color color, float radius)
    {
        // An even count keeps light and plain beads alternating where the ring closes. At radius
        // 0.47 neighbours are about 0.147 apart and 0.136 thick, so they nearly touch; another
        // radius needs another count.
        const int beads = 20;
        for (var i = 0; i < beads; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / beads);
            // The height depends on the angle, which tilts the ring: bead 0 lies at (0.47, 0.085,
            // 0), bead 5, a quarter turn on, at (0, -0.056, 0.47).
            builder.Sphere(color.Lighter(i % 2 * 0.3f), 0.068f, new Vector3(cos, 0.18f * cos - 0.12f * sin, sin) * radius);
        }
        return builder;
    }

    static SceneObject Model(MeshBuilder shape) => new()
    {
        new MeshDrawer { Mesh = shape.Build(), Material = new Material { Gloss = 0.8f } },
    };
}
