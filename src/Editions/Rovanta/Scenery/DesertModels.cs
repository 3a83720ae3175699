/*
 * Builds the desert's scenery meshes once, so that a model placed many times is still a single
 * mesh. Each chain sets simple shapes around an origin at ground level and ends in Build, some
 * then in Grounded. Roadside.Desert reads the bounds: what stays under 2 high is merged into one
 * mesh, the rest become objects of their own, so resizing a model can change how it is placed.
 */
namespace Fairground.Rovanta;

/// <summary>What stands in the sand.</summary>
static class DesertModels
{
    /// <summary>
    /// The lying tubes join the arms to the trunk: the one centred at x 0.5 with length 0.9 runs
    /// from 0.05 to 0.95, where the right arm stands.
    /// </summary>
    public static readonly Mesh Cactus = new Pen()
        .Capsule(Hue.Leaf, 0.42f, 3.4f, new(0, 1.6f, 0))
        .Capsule(Hue.Leaf, 0.28f, 1.6f, new(0.95f, 2.1f, 0))
        .Capsule(Hue.Leaf, 0.26f, 1.1f, new(-0.9f, 1.75f, 0))
        .Tube(Hue.Leaf, 0.24f, 0.9f, new(0.5f, 1.5f, 0), new(0, 0, 90))
        .Tube(Hue.Leaf, 0.22f, 0.9f, new(-0.45f, 1.3f, 0), new(0, 0, 90))
        .Ball(Hue.Accent, 0.2f, new(0, 3.35f, 0), sides: 8)
        .Ball(Hue.Accent, 0.15f, new(0.95f, 2.95f, 0), sides: 8)
        .Build().Grounded(2.5f, 0.7f);

    /// <summary>
    /// The balls reach below zero, the largest from 0.3 - 0.64 = -0.34, so that no gap shows where
    /// the ground is uneven.
    /// </summary>
    public static readonly Mesh Rocks = new Pen()
        .Ball(Hue.Rock, 0.8f, new(0, 0.3f, 0), new(1.2f, 0.8f, 1), sides: 8)
        .Ball(Hue.RockDark, 0.5f, new(0.9f, 0.2f, 0.3f), sides: 8)
        .Ball(Hue.LeafLight, 0.35f, new(-0.8f, 0.2f, 0.5f), sides: 8)
        .Build();

    /// <summary>A mountain with a flat top, and a needle beside it.</summary>
    public static readonly Mesh Mesa = new Pen()
        .Cone(Hue.Hill, 13, 9.9f, 3, new(0, 1.5f, 0), 0.3f, sides: 18)
        .Cone(Hue.RockDark, 9.5f, 9, 4, new(0, 5, 0), 0.3f, new(0, 60, 0), 18)
        .Cone(Hue.Rock, 9, 8.6f, 3.4f, new(0, 8.7f, 0), 0.3f, new(0, 140, 0), 18)
        .Cone(Hue.RockDark, 8.7f, 8.3f, 2.2f, new(0, 11.5f, 0), 0.3f, new(0, 208, 0), 18)
        .Cone(Hue.Rock, 8.8f, 8.4f, 3, new(0, 14.1f, 0), 0.3f, new(0, 252, 0), 18)
        .Cone(Hue.Rock, 3.4f, 2.8f, 10, new(12, 4, 3), 0.4f, sides: 14)
        .Build().Grounded(7, 0.8f);

    /// <summary>
    /// The front looks towards negative Z: doors and windows are centred at -2.55, just before the
    /// wall's face at -2.5. For i from 0 to 3 the doors stand at x -4.7, -1.7, 1.3 and 4.3, with a
    /// window 1.5 beside each.
    /// </summary>
    public static readonly Mesh Motel = new Pen()
        .Box(Hue.Wall, new(12, 3.2f, 5), new(0, 1.6f, 0), 0.1f)
        .Box(Hue.Roof, new(12.8f, 0.45f, 6.4f), new(0, 3.35f, -0.5f), 0.15f)
        .Times(4, (motel, i) => motel
            .Box(i % 2 == 0 ? Hue.Accent : Hue.Roof, new(1.1f, 2.1f, 0.1f), new(-4.7f + i * 3, 1.2f, -2.55f))
            .Box(Hue.Glass, new(1.2f, 1, 0.1f), new(-3.2f + i * 3, 1.8f, -2.55f)))
        .Tube(Hue.Steel, 0.18f, 8, new(7.5f, 4, -2))
        .Box(Hue.Accent, new(3.6f, 1.7f, 0.5f), new(7.5f, 7.6f, -2), 0.3f)
        .Box(Hue.Roof, new(2.6f, 0.9f, 0.5f), new(7.5f, 6.1f, -2), 0.2f)
        .Ball(Hue.Cream, 0.7f, new(7.5f, 8.9f, -2), sides: 10)
        .Build().Grounded(3, 0.82f);

    /// <summary>Warns of something, and makes the speed felt.</summary>
    public static readonly Mesh Sign = new Pen()
        .Tube(Hue.Steel, 0.1f, 3, new(0, 1.5f, 0), sides: 6)
        .Box(Hue.Ink, new(1.5f, 1.5f, 0.12f), new(0, 3.2f, 0), 0.05f, new(0, 0, 45))
        .Box(Hue.Accent, new(1.3f, 1.3f, 0.14f), new(0, 3.2f, -0.02f), 0.05f, new(0, 0, 45))
        .Build();
}
