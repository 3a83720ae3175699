/*
 * Holds the models of street furniture, trees, boats and market goods, built once when the class
 * is first used and then shared by whoever draws them or, like Plot, copies them into larger
 * meshes. Parts are put together in a Toy; shading and outlines follow Build because they work on
 * the finished mesh. Stall and Container make the colour variants of their arrays. Crown differs:
 * it makes a new scene object with a collider at each call.
 */
namespace Fairground.Rookmere;

/// <summary>What stands about on pavements, in parks and in yards.</summary>
static class StreetThings
{
    /// <summary>
    /// The factor for Paint depends on height alone: bluish shade up to 2, white from 6 on, halfway
    /// at 4. So the trunk and the underside of the leaves are darker than the top.
    /// </summary>
    public static readonly Mesh Tree = new Toy()
        .Tube(0x8E5A3C, 0.4f, 3, new(0, 1.5f, 0), sides: 8)
        .Ball(0x57B35C, 2.2f, new(0, 4.2f, 0), new(1, 0.9f, 1), 14)
        .Ball(0x7CD06F, 1.4f, new(0.9f, 5.2f, 0.5f))
        .Build().Paint((at, _) => Color.Lerp(new(0.62f, 0.68f, 0.8f), Color.White, Math.Clamp((at.Y - 2) / 4, 0, 1)));

    public static readonly Mesh SmallTree = new Toy()
        .Box(0xD08A5E, new(1.8f, 0.7f, 1.8f), new(0, 0.35f, 0), 0.15f)
        .Tube(0x8E5A3C, 0.2f, 1.6f, new(0, 1.4f, 0), sides: 6)
        .Ball(0x5FBE62, 1.3f, new(0, 2.8f, 0), sides: 10)
        .Ball(0x86D878, 0.8f, new(0.5f, 3.4f, 0.2f), sides: 8)
        .Build().Grounded(2, 0.75f);

    /// <summary>Of a tree: nobody bumps into its leaves, but they turn see-through before the player as houses do.</summary>
    public static SceneObject Crown(float radius, float height)
    {
        // The height is local to whatever the crown is added to. The layer needs a statement of
        // its own, because an initializer that adds components cannot set properties as well.
        var leaves = new SceneObject("Crown", new(0, height, 0)) { new SphereCollider { Radius = radius } };
        leaves.Layer = Layers.Garage;
        return leaves;
    }

    /// <summary>
    /// The globe reaches down to 4.18 and the post up to 4.4, so no gap shows between them.
    /// </summary>
    public static readonly Mesh Lamp = new Toy()
        .Tube(Toy.Ink, 0.14f, 4.4f, new(0, 2.2f, 0), sides: 6)
        .Tube(Toy.Ink, 0.34f, 0.3f, new(0, 0.15f, 0), sides: 8)
        .Ball(0xFFF3C0, 0.42f, new(0, 4.6f, 0), sides: 8)
        .Build();

    public static readonly Mesh Planter = new Toy()
        .Box(0xD08A5E, new(2.6f, 0.8f, 1.3f), new(0, 0.4f, 0), 0.15f)
        .Ball(0x57B35C, 0.8f, new(-0.6f, 1.1f, 0), new(1, 0.8f, 0.8f), 8)
        .Ball(0x7CD06F, 0.7f, new(0.6f, 1, 0), new(1, 0.8f, 0.8f), 8)
        .Ball(0xFF6F91, 0.22f, new(-0.5f, 1.65f, 0.1f), sides: 6)
        .Ball(Toy.Gold, 0.22f, new(0.5f, 1.5f, 0.1f), sides: 6)
        .Build().Grounded(1.2f, 0.75f);

    /// <summary>The lines between parked cars, in two rows.</summary>
    public static readonly Mesh Bays = new Toy()
        .Times(10, (park, i) => park
            .Flat(Toy.White, 0.3f, 8.6f, new(i * 4 - 18, 0.03f, 13.5f))
            .Flat(Toy.White, 0.3f, 8.6f, new(i * 4 - 18, 0.03f, -11)))
        .Build();

    /// <summary>
    /// The back rest is at positive Z, so whoever sits here looks towards negative Z.
    /// </summary>
    public static readonly Mesh Bench = new Toy()
        .Box(0xC8804A, new(3, 0.2f, 1), new(0, 0.8f, 0), 0.06f)
        .Box(0xC8804A, new(3, 0.6f, 0.2f), new(0, 1.3f, 0.5f), 0.06f)
        .OnBothSides((bench, side) => bench.Box(Toy.Ink, new(0.2f, 0.8f, 0.9f), new(side * 1.1f, 0.4f, 0)))
        .Build();

    /// <summary>
    /// The red ball is slightly wider but lies lower than the white one, so it shows only around
    /// the bottom of the hull. The mast starts at 0.9, inside the hull, and the sail is a cone of
    /// four sides.
    /// </summary>
    public static readonly Mesh Boat = new Toy()
        .Ball(0xFFFFFF, 1, new(0, 0.2f, 0), new(1.5f, 0.9f, 4), 12)
        .Ball(0xE8475B, 1, new(0, -0.1f, 0), new(1.6f, 0.7f, 4.1f), 12)
        .Box(Toy.Wood, new(1.6f, 0.1f, 4.4f), new(0, 1.02f, -0.3f), 0.04f)
        .Tube(Toy.Wood, 0.12f, 7, new(0, 4.4f, 0.6f), sides: 6)
        .Cone(Toy.White, 1.9f, 0.05f, 5.4f, new(0, 4.6f, -0.9f), new(0, 45, 0), 4)
        .Build();

    /// <summary>Of the market, each with an awning of its own colour.</summary>
    public static readonly Mesh[] Stalls = [Stall(0xE8475B), Stall(0x3F9FD8), Stall(0x5FB85A), Stall(0xFF8A1E)];

    /// <summary>Of the gang yard: cover for whoever fights there.</summary>
    public static readonly Mesh[] Containers = [Container(0xD0563E), Container(0x3F7FC0), Container(0xE0A030), Container(0x5A9A6A)];

    /// <summary>
    /// Screen and slot stick out of the front at negative Z by 0.07 and 0.09; turn the model so
    /// that this side faces the customers.
    /// </summary>
    public static readonly Mesh CashMachine = new Toy()
        .Box(0x2FA86A, new(2.2f, 3.2f, 1.5f), new(0, 1.6f, 0), 0.3f)
        .Box(0xBFF5E0, new(1.5f, 0.9f, 0.2f), new(0, 2.2f, -0.72f), 0.08f)
        .Box(Toy.Gold, new(1.5f, 0.2f, 0.2f), new(0, 1.3f, -0.74f), 0.05f)
        .Build().Outlined(Toy.Rim);

    /// <summary>
    /// Six strips, 1.2 wide and 1.2 apart, close up to an awning of 7.2 over a table of 6.6.
    /// </summary>
    static Mesh Stall(uint color) => new Toy()
        .Box(Toy.Wood, new(6.6f, 1.4f, 3), new(0, 0.7f, 0), 0.1f)
        .Times(6, (stall, i) => stall
            .Box(i % 2 == 0 ? color : Toy.White, new(1.2f, 0.18f, 4.6f), new(i * 1.2f - 3, 3.3f, 0), turn: new(-10, 0, 0))
            .Ball(i % 2 == 0 ? 0xFF6A4Du : Toy.Gold, 0.4f, new(i * 1.1f - 2.7f, 1.6f, -0.8f), sides: 8))
        .OnBothSides((stall, side) => stall.Tube(Toy.Ink, 0.12f, 3.4f, new(side * 3.1f, 1.7f, -1.4f), sides: 6))
        .Build().Grounded(1.5f, 0.75f);

    /// <summary>
    /// The ribs are 5.14 deep against 5, so they stand out by 0.07 on both long sides. Eight of
    /// them run from -4.9 to 4.9.
    /// </summary>
    static Mesh Container(uint color) => new Toy()
        .Box(color, new(12, 4.4f, 5), new(0, 2.2f, 0), 0.12f)
        .Times(8, (box, i) => box.Box(Toy.Shade(color, -0.2f), new(0.5f, 3.6f, 5.14f), new(i * 1.4f - 4.9f, 2.2f, 0)))
        .Build().Grounded(3, 0.7f);
}
