/*
 * Holds the meshes of fountain, pond, fronts and towers, each built once from simple solids and
 * then shared by the blocks that show it. Heights count from the ground, and what has a front
 * turns it to negative z. BlockBuilder places them and sizes their colliders with numbers of its
 * own, so whoever changes an outline here must look there too.
 */
namespace Fairground.Rookmere;

/// <summary>What one finds one's way by.</summary>
static class Landmarks
{
    const uint Stone = 0xF5EBDC;

    /// <summary>
    /// The basin is a full cylinder that ends at 1, and the water on it ends at 1.05: any lower and
    /// the stone would hide it.
    /// </summary>
    public static readonly Mesh Fountain = new Toy()
        .Tube(Stone, 4.2f, 1, new(0, 0.5f, 0), 0.25f, sides: 24)
        .Tube(0x4FBDF0, 3.6f, 0.1f, new(0, 1, 0), sides: 24)
        .Tube(Stone, 0.8f, 2.4f, new(0, 1.4f, 0), 0.15f)
        .Tube(Stone, 1.9f, 0.4f, new(0, 2.6f, 0), 0.12f, sides: 16)
        .Ball(0xBFEBFF, 0.8f, new(0, 3.2f, 0))
        .Build().Grounded(1.5f, 0.75f);

    /// <summary>Nobody gets over the stones around it.</summary>
    public static readonly Mesh Pond = new Toy()
        .Tube(0x4FBDF0, 5.8f, 0.3f, new(0, 0.15f, 0), sides: 24)
        .Tube(0x7ED2F7, 4.2f, 0.04f, new(0.3f, 0.31f, 0.5f), sides: 20)
        .Tube(0x4FBDF0, 3.7f, 0.04f, new(0.1f, 0.33f, 0.2f), sides: 20)
        .Times(16, static (pond, number) =>
        {
            // Sixteen stones stand 22.5 degrees apart at 6.1, just outside of the water's 5.8, and
            // so cover its edge.
            var (x, z) = MathF.SinCos(number * MathF.Tau / 16);
            // The remainder runs 0, 3, 2, 1 and starts again, which gives sizes of 0.8, 1.16, 1.04
            // and 0.92.
            var size = 0.8f + 0.12f * (number * 7 % 4);
            pond.Ball(number % 3 == 0 ? 0xCFC6DAu : 0xE6DCE4, size, new(6.1f * x, 0.2f, 6.1f * z), new(1.1f, 0.8f, 1), 8);
        })
        .Tube(0x7CD06F, 0.9f, 0.08f, new(2, 0.38f, 1), sides: 10)
        .Tube(0x7CD06F, 0.7f, 0.08f, new(-2.4f, 0.38f, -1.6f), sides: 10)
        .Ball(0xFF8AC0, 0.3f, new(2, 0.56f, 1), sides: 8)
        .Ball(Toy.White, 0.62f, new(-1.2f, 0.6f, 2.2f), new(1.3f, 0.8f, 0.9f), 10)
        .Ball(Toy.White, 0.36f, new(-0.5f, 1.15f, 2.2f), sides: 8)
        .Box(0xFF9A2E, new(0.4f, 0.12f, 0.26f), new(-0.1f, 1.12f, 2.2f), 0.05f)
        .Build().Grounded(1.4f, 0.8f);

    /// <summary>
    /// The columns run from 0.1 to 6.5, into the base below and the beam above, so no gap shows.
    /// The round sign, 1.9 in radius around 9.4, rests on the beam's top at 7.5.
    /// </summary>
    public static readonly Mesh BankFront = new Toy()
        .Box(Stone, new(30, 0.6f, 2.4f), new(0, 0.2f, 0), 0.1f)
        .OnBothSides((front, side) => front
            .Tube(Toy.White, 0.7f, 6.4f, new(side * 5, 3.3f, 0))
            .Tube(Toy.White, 0.7f, 6.4f, new(side * 13, 3.3f, 0)))
        .Box(Toy.Gold, new(30, 1.2f, 2.2f), new(0, 6.9f, 0), 0.2f)
        .Tube(Toy.Gold, 1.9f, 0.5f, new(0, 9.4f, 0), 0.1f, new(90, 0, 0), 20)
        .Tube(Toy.White, 1.4f, 0.6f, new(0, 9.4f, 0), 0.1f, new(90, 0, 0), 20)
        .Box(0x3E8C5A, new(0.4f, 1.8f, 0.8f), new(0, 9.4f, 0), 0.08f)
        .Build().Grounded(3, 0.75f);

    /// <summary>
    /// Its height is part of the mesh, since BlockBuilder.Show puts things at 0.
    /// </summary>
    public static readonly Mesh PoliceSign = new Toy()
        .Box(0x2A3A80, new(14, 1.8f, 0.6f), new(0, 4.4f, 0), 0.25f)
        .Tube(Toy.Gold, 1.3f, 0.8f, new(0, 4.5f, 0), 0.1f, new(90, 0, 0), 16)
        .Box(Toy.Red, new(2, 0.8f, 0.8f), new(-5, 4.5f, -0.1f), 0.15f)
        .Box(Toy.Blue, new(2, 0.8f, 0.8f), new(5, 4.5f, -0.1f), 0.15f)
        .Build();

    /// <summary>
    /// Each cone starts with the radius and height at which the one below ends: 4.2 at 5.9, then
    /// 3.6 at 9.9. Whoever changes one must move those above it.
    /// </summary>
    public static readonly Mesh Lighthouse = new Toy()
        .Tube(0xD8CDB8, 7.6f, 1.4f, new(0, 0.5f, 0), 0.3f, sides: 24)
        .Cone(Toy.White, 5, 4.2f, 5, new(0, 3.4f, 0), sides: 20)
        .Cone(0xE8475B, 4.2f, 3.6f, 4, new(0, 7.9f, 0), sides: 20)
        .Cone(Toy.White, 3.6f, 3, 4, new(0, 11.9f, 0), sides: 20)
        .Tube(Toy.Ink, 3.9f, 0.5f, new(0, 14, 0), 0.15f, sides: 20)
        .Tube(0xFFE38A, 2.2f, 2.4f, new(0, 15.4f, 0), sides: 12)
        .Cone(0xE8475B, 2.9f, 0.2f, 2, new(0, 17.6f, 0), sides: 14)
        .Build().Grounded(4);

    /// <summary>
    /// The doors stand 0.04 before the wall at -6.5, and the hands before the dial. They show three
    /// o'clock from the south.
    /// </summary>
    public static readonly Mesh ClockTower = new Toy()
        .Box(0xF4C8A0, new(13, 6, 13), new(0, 3, 0), 0.4f)
        .Box(0xFFF8EA, new(13.6f, 0.5f, 13.6f), new(0, 6, 0), 0.1f)
        .Box(0xF6DC9A, new(8, 9, 8), new(0, 10, 0), 0.3f)
        .OnBothSides((tower, side) => tower.Face(0x6B3F35, 2, 3.4f, new(side * 4, 1.7f, -6.54f)))
        .Tube(Toy.White, 2.8f, 0.5f, new(0, 11.4f, -4.1f), 0.1f, new(90, 0, 0), 20)
        .Box(Toy.Ink, new(0.4f, 2, 0.3f), new(0, 12.1f, -4.5f))
        .Box(Toy.Ink, new(1.4f, 0.4f, 0.3f), new(0.6f, 11.4f, -4.5f))
        .Cone(0xC9564B, 6.6f, 0.3f, 5, new(0, 16.8f, 0), new(0, 45, 0), 4)
        .Ball(Toy.Gold, 0.7f, new(0, 19.6f, 0), sides: 8)
        .Build().Grounded(4);

    /// <summary>One looks at the stars from here.</summary>
    public static readonly Mesh Observatory = new Toy()
        .Tube(0xE6DFF5, 7.4f, 5, new(0, 2.5f, 0), 0.3f, sides: 24)
        .Ball(0x8463C2, 7, new(0, 5.2f, 0), new(1, 0.85f, 1), 24)
        .Box(0x2C3B66, new(2, 7, 5), new(0, 8, -3.6f), 0.3f, new(38, 0, 0))
        .Tube(Toy.White, 0.9f, 6, new(0, 10.4f, -5), 0.15f, new(-48, 0, 0))
        .Build().Grounded(4);
}
