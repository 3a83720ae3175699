/*
 * Holds the mountain models as meshes, each made once and then shared. A pen collects simple
 * solids, placed by their middle in metres, and Build joins them. Parts are coloured by hue and
 * not by a fixed colour.
 */
namespace Fairground.Rovanta;

/// <summary>What stands in the mountains. In autumn and in winter it is the same, in other colours.</summary>
static class AlpsModels
{
    /// <summary>
    /// The tiers overlap, so no gap shows: the lowest reaches from 0.85 to 2.95 m, and the next
    /// begins at about 2.18. Each is narrower and lighter than the one below.
    /// </summary>
    public static readonly Mesh Fir = new Pen()
        .Tube(Hue.Trunk, 0.28f, 1.4f, new(0, 0.6f, 0), sides: 7)
        .Times(3, (fir, i) => fir.Cone(
            i == 2 ? Hue.LeafLight : Hue.Leaf,
            1.75f - i * 0.42f,
            0.12f,
            2.1f - i * 0.25f,
            new(0, 1.9f + i * 1.2f, 0),
            0.1f,
            sides: 9,
            shade: 0.84f + 0.08f * i))
        .Build();

    /// <summary>
    /// Windows are on the sides of positive x and negative z only. They stand out 0.05 m or so, or
    /// the wall would hide them.
    /// </summary>
    public static readonly Mesh Barn = new Pen()
        .Box(Hue.Wall, new(7, 2.6f, 8), new(0, 1.3f, 0), 0.1f)
        .Box(Hue.WallDark, new(7.1f, 2.4f, 8.1f), new(0, 3.6f, 0), 0.1f)
        .Box(Hue.WallDark, new(4.4f, 2.2f, 7.9f), new(0, 5.1f, 0))
        .OnBothSides((barn, side) => barn
            .Box(Hue.Roof, new(5.4f, 0.35f, 9.6f), new(side * 2.2f, 5.6f, 0), 0.1f, new(0, 0, side * -32))
            .Box(Hue.Glass, new(0.1f, 1, 1), new(3.56f, 3.6f, side * 2))
            .Box(Hue.Glass, new(1, 1, 0.1f), new(side * 1.6f, 3.6f, -4.1f)))
        .Box(Hue.Accent, new(7.4f, 0.5f, 0.5f), new(0, 2.6f, -4.2f), 0.1f)
        .Build().Grounded(3, 0.82f);

    /// <summary>
    /// It looks along positive z. The dark patch is 0.03 m wider than the body, so it shows on both
    /// flanks.
    /// </summary>
    public static readonly Mesh Cow = new Pen()
        .Box(Hue.Cream, new(0.95f, 0.9f, 1.7f), new(0, 1.05f, 0), 0.3f)
        .Box(Hue.Ink, new(0.98f, 0.5f, 0.6f), new(0, 1.25f, 0.2f), 0.2f, shade: 1.3f)
        .Box(Hue.Cream, new(0.55f, 0.55f, 0.6f), new(0, 1.5f, 1.1f), 0.18f)
        .Box(Hue.Accent, new(0.45f, 0.25f, 0.2f), new(0, 1.35f, 1.42f), 0.08f)
        .OnBothSides((cow, side) => cow
            .Box(Hue.Cream, new(0.22f, 0.7f, 0.22f), new(side * 0.3f, 0.35f, 0.6f))
            .Box(Hue.Cream, new(0.22f, 0.7f, 0.22f), new(side * 0.3f, 0.35f, -0.6f)))
        .Build();

    /// <summary>3 m long, with one post.</summary>
    public static readonly Mesh Fence = new Pen()
        .Box(Hue.WallDark, new(0.16f, 0.9f, 0.16f), new(0, 0.45f, 0), 0.03f)
        .Box(Hue.WallDark, new(0.08f, 0.14f, 3.1f), new(0, 0.7f, 0))
        .Box(Hue.WallDark, new(0.08f, 0.14f, 3.1f), new(0, 0.38f, 0))
        .Build();

    /// <summary>Far away, with snow on its top.</summary>
    public static readonly Mesh Peak = new Pen()
        .Cone(Hue.HillFar, 42, 12, 40, new(0, 20, 0), sides: 7)
        .Cone(Hue.Cream, 12.5f, 0.5f, 17, new(0, 47, 0), sides: 7)
        .Build();
}
