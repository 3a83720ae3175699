/*
 * Describes the land around a town as a catalogue of plots, each with a shared flat ground, a
 * number of things and a delegate that adds one of them to a toy. Things walks through the
 * numbers, works out a place for each, hands both to Add and bakes the result into one mesh; it
 * leaves Ground to the caller, who must expect null for the sea. Nothing is random: colour, turn,
 * size and kind come from the number, so the same plot comes out alike each time. Models such as
 * sheep and huts are built once and copied into those meshes.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A piece of land behind the wall of a town.</summary>
/// <param name="Ground">What is flat.</param>
/// <param name="Count">Of the things that stand on it.</param>
/// <param name="Add">Puts the one with that number at a place.</param>
sealed record Plot(Mesh? Ground, int Count, Action<Toy, Vector3, int> Add)
{
    public const float Size = 46;

    const uint Straw = 0xF3D57C, Soil = 0xB07C52, Grass = 0x7FC25E, Stone = 0x98A2B6, Sand = 0xF7EDCF, Alp = 0xA6CBA0;

    /// <summary>How far from the edge that is next to the town its things stand, by turns.</summary>
    static readonly float[] depths = [2.4f, 7, 3.6f, 13, 5];

    /// <summary>
    /// Seven leaves stand 51.4 degrees apart, which closes the circle. The same angle moves a leaf
    /// 1.6 out from the trunk and turns it; change both together, or the leaves point across
    /// instead of outwards.
    /// </summary>
    public static readonly Mesh Palm = new Toy()
        .Tube(0xB98A5A, 0.35f, 4.6f, new(0, 2.3f, 0), sides: 7)
        .Times(7, (palm, i) => palm.Add(
            MeshShapes.Sphere(1, 8), i % 2 == 0 ? 0x57B35Cu : 0x7CD06Fu,
            new Vector3(0, 4.4f, 0) + Vector3.Transform(new(0, 0, 1.6f), Angles.FromEuler(0, i * 51.4f, 0)),
            new(20, i * 51.4f, 0), new(0.6f, 0.24f, 1.9f)))
        .Build();

    /// <summary>So flat that snow lies on it.</summary>
    public static readonly Mesh Fir = new Toy()
        .Tube(0x8E5A3C, 0.4f, 1.4f, new(0, 0.7f, 0), sides: 6)
        .Cone(0x3F8F6C, 2.4f, 0.7f, 1.5f, new(0, 1.9f, 0), sides: 9)
        .Cone(0x4BA179, 1.9f, 0.4f, 1.4f, new(0, 3.1f, 0), sides: 9)
        .Cone(0x5CB488, 1.3f, 0.05f, 1.3f, new(0, 4.3f, 0), sides: 9)
        .Build();

    /// <summary>
    /// The head lies towards positive Z, so that is where an unturned sheep looks. Legs are 0.7
    /// long around 0.35, which puts the feet at height zero.
    /// </summary>
    static readonly Mesh sheep = new Toy()
        .Ball(0xFFFFFF, 0.95f, new(0, 1.1f, 0), new(1, 0.95f, 1.4f), 10)
        .Ball(Toy.Ink, 0.5f, new(0, 1.5f, 1.4f), sides: 8)
        .OnBothSides((sheep, side) => sheep
            .Tube(Toy.Ink, 0.14f, 0.7f, new(side * 0.5f, 0.35f, 0.7f), sides: 5)
            .Tube(Toy.Ink, 0.14f, 0.7f, new(side * 0.5f, 0.35f, -0.7f), sides: 5))
        .Build();

    static readonly Mesh
        farmhouse = new House(10, 8, 1, 0, HasShop: false).Build(), barn = new House(8, 8, 1, 5, HasShop: false).Build(),
        chalet = new House(10, 8, 1, 1, HasShop: false).Build();

    /// <summary>As it grows on dunes: a tuft whose blades lean outwards.</summary>
    static readonly Mesh grass = new Toy()
        .Times(9, (tuft, i) => tuft.Cone(
            i % 2 == 0 ? 0x8FB052u : 0xB4C972, 0.2f, 0.02f, 2.2f,
            new Vector3(0, 0.9f, 0) + Vector3.Transform(new(0, 0, 0.5f), Angles.FromEuler(0, i * 40, 0)), new(30, i * 40, 0), 4))
        .Build();

    /// <summary>On the beach.</summary>
    static readonly Mesh[] huts = [Hut(0x5CB8E4), Hut(0xF58A7A), Hut(0x6CC79A), Hut(0xF7C85A)];

    /// <summary>
    /// What a number adds also depends on depths, which repeats after five. In Farm and Chalets the
    /// houses have numbers 1 and 3 and so get the depths 7 and 13, while trees take the shallow
    /// ones. A house 8 deep reaches 4 to each side and would stick out over the edge at 2.4 or 3.6.
    /// Keep this in mind when changing a count, a remainder or the order of depths.
    /// </summary>
    public static readonly Plot
        Wheat = new(Striped(Straw, 0xE6BF5C, 15), 9, static (field, at, i) =>
            field.Tube(0xFBE6A2, 1.4f, 2.1f, at + new Vector3(0, 1.4f, 0), 0.2f, new(90, i * 50, 0))),
        Cabbages = new(Striped(Soil, 0x9A6944, 15), 26, static (field, at, i) => field
            .Ball(i % 5 == 2 ? 0xA66BC0u : 0x6CBF55u, 0.8f, at + new Vector3(0, 0.4f, 0), new(1, 0.8f, 1), 8)),
        Pasture = new(Patches(Grass, 0x9AD872), 10, static (field, at, i) => field.Add(sheep, 0xFFFFFF, at, new(0, i * 67, 0))),
        Farm = new(Patches(Grass, 0xE8D3A4), 5, static (yard, at, i) =>
            yard.Add(i == 1 ? farmhouse : i == 3 ? barn : StreetThings.Tree, 0xFFFFFF, at)),
        Parasols = new(Patches(Sand, 0xE3CF98), 10, static (beach, at, i) => beach
            .Tube(Toy.White, 0.12f, 3, at + new Vector3(0, 1.5f, 0), sides: 6)
            .Cone(i % 2 == 0 ? 0xE8475Bu : 0x3F9FD8u, 2.2f, 0.1f, 1.1f, at + new Vector3(0, 3.2f, 0), sides: 8)
            .Cone(Toy.White, 1.2f, 0.1f, 0.66f, at + new Vector3(0, 3.46f, 0), sides: 8)
            .Box(i % 3 == 0 ? Toy.Gold : 0xFF8AC0, new(1.5f, 0.12f, 3), at + new Vector3(2.5f, 0.06f, 0.4f), turn: new(0, i * 20 - 30, 0))),
        Huts = new(Patches(Sand, 0xE3CF98), 8, static (beach, at, i) => beach.Add(huts[i % huts.Length], at)),
        Dunes = new(Patches(Sand, 0xE3CF98), 14, static (dune, at, i) =>
        {
            // Every third thing is a hill, sunk by 0.3 so that its rim lies in the sand: 5.4 *
            // 0.26 is 1.4, of which 1.1 shows. The tufts between them take four sizes by turns,
            // from 0.8 to 1.25.
            if (i % 3 == 0)
                dune.Ball(0xEFDFB2, 5.4f, at - new Vector3(0, 0.3f, 0), new(1.3f, 0.26f, 0.6f), 24);
            else
                dune.Add(grass, 0xFFFFFF, at, new(0, i * 40, 0), new(0.8f + i % 4 * 0.15f));
        }),
        Shore = new(Patches(Sand, 0xE3CF98), 7, static (beach, at, i) => beach
            .Add(i % 2 == 1 ? StreetThings.Boat : Palm, 0xFFFFFF, at, new(0, i * 40 - 60, i % 2 * 8))),
        Wood = new(Patches(Alp, 0x8DB98C), 11, static (wood, at, i) => wood.Add(Fir, 0xFFFFFF, at, scale: new(0.8f + i * 0.37f % 0.4f))),
        Chalets = new(Patches(Alp, 0xD8D2C0), 5, static (yard, at, i) => yard.Add(i % 2 == 1 ? chalet : Fir, 0xFFFFFF, at)),
        Tarn = new(Patches(Alp, 0xC9D2DC), 5, static (alp, at, i) =>
        {
            // Pools are the odd numbers, 1 and 3, at depths 7 and 13: with radius 6 the nearer one
            // still ends 1 short of the edge. The water is narrower than its stone rim and lies
            // 0.04 higher, or the stone would hide it.
            if (i % 2 == 0)
                alp.Add(Fir, 0xFFFFFF, at);
            else
                alp.Tube(Stone, 6, 0.3f, at + new Vector3(0, 0.1f, 0), sides: 20)
                    .Tube(0x6FC6E6, 5.3f, 0.3f, at + new Vector3(0, 0.14f, 0), sides: 20);
        }),
        Rocks = new(Patches(0xA9B4C2, Alp), 12, static (slope, at, i) => slope
            .Ball(i % 3 == 0 ? 0xB4BDCCu : Stone, 1.1f + i % 4 * 0.5f, at, new(1.3f, 1, 1), 8)),
        Sea = new(null, 5, static (sea, at, i) =>
        {
            // Boats are again the numbers with depths 7 and 13. Their hull, scaled by 1.2, reaches
            // almost 5 from its middle, so at a shallower depth it could cross the edge. The rest
            // are buoys.
            if (i % 2 == 1)
                sea.Add(StreetThings.Boat, 0xFFFFFF, at, new(0, i * 65, 0), new(1.2f));
            else
                sea.Tube(Toy.White, 0.9f, 0.7f, at + new Vector3(0, 0.2f, 0), 0.2f)
                    .Cone(Toy.Red, 0.7f, 0.25f, 1.8f, at + new Vector3(0, 1.4f, 0));
        });

    /// <param name="way">Leads away from the town.</param>
    /// <param name="tree">Stands at both ends of the edge that is next to the town.</param>
    public Mesh Things(Vector3 way, Mesh? tree)
    {
        // This is 25.6, so the two trees stand 2.6 outside the plot's own width.
        const float beside = Size / 2 + 2.6f;
        // Swapping X and Z gives a direction square to way only if way runs along one axis: (0, 0,
        // 1) becomes (1, 0, 0). For a diagonal such as (1, 0, 1) both would be the same, and
        // everything would stand in one line.
        var (things, aside) = (new Toy(), new Vector3(way.Z, 0, way.X));
        // Each thing gets the middle of an equal share of the width less 4. With 5 things the
        // places along the edge are -16.8, -8.4, 0, 8.4 and 16.8.
        for (var i = 0; i < Count; i++)
            Add(things, Place(((i + 0.5f) / Count - 0.5f) * (Size - 4), depths[i % depths.Length]), i);
        if (tree is not null)
            things.Add(tree, Place(-beside, 3)).Add(tree, Place(beside, 4.5f));
        return things.Build();

        // The plot is centred on zero, so depth 0 is the edge next to the town, 23 against way,
        // and depth 7 lies 16 before the middle.
        Vector3 Place(float along, float depth) => along * aside + (depth - Size / 2) * way;
    }

    /// <summary>
    /// The gable is a square box turned by 45 degrees about the top of the walls. Its diagonal,
    /// 2.26 * 1.414, is the 3.2 of the wall's width, so its corners meet the walls and its lower
    /// half hides inside them. Change both sizes together.
    /// </summary>
    static Mesh Hut(uint color) => new Toy()
        .Box(color, new(3.2f, 2.6f, 3.2f), new(0, 1.3f, 0), 0.1f)
        .Box(color, new(2.26f, 2.26f, 3.2f), new(0, 2.6f, 0), turn: new(0, 0, 45))
        .OnBothSides((hut, side) => hut
            .Box(Toy.White, new(0.5f, 2.6f, 3.3f), new(side * 0.9f, 1.3f, 0))
            .Box(Toy.Shade(color, -0.2f), new(2.8f, 0.24f, 4), new(side * 0.95f, 3.35f, 0), 0.1f, new(0, 0, side * -45)))
        .Build();

    /// <summary>
    /// The second colour covers half of each share: 15 stripes on 46 give one every 3.07, each 1.53
    /// wide, raised by 0.02 above the first.
    /// </summary>
    static Mesh Striped(uint one, uint other, int count) => new Toy()
        .Flat(one, Size, Size, default)
        .Times(count, (field, i) => field.Flat(other, Size, Size / count / 2, new(0, 0.02f, ((i + 0.5f) / count - 0.5f) * Size)))
        .Build();

    /// <summary>
    /// Keeps the fraction and spreads it over -19 to 19: 0.7549 becomes 9.7. It needs a value of
    /// zero or more, as % keeps the sign and a negative one would land outside that range.
    /// </summary>
    static float Strewn(float by) => (by % 1 - 0.5f) * (Size - 8);

    /// <summary>Wild land is nowhere of one colour.</summary>
    static Mesh Patches(uint one, uint other) => new Toy()
        .Times(34, (land, i) => land.Add(
            Pavements.Disc(1.6f + i % 5 * 0.8f), i % 3 == 0 ? other : one,
            new(Strewn(i * 0.7549f), i * 0.002f, Strewn(i * 0.5698f)), scale: new(1.4f, 1, 1)))
        .Build();
}
