/*
 * Builds the painted ground of blocks as static meshes, centred on the origin with the walking
 * level at height zero, plus a disc that Plot also uses for its land. Tiles and Lawn start from
 * Border, which fills the outer half unit with kerb and drops side faces to the asphalt; Rosette
 * lays rings over finished tiles. Sheets that overlap are lifted by a few hundredths, since at
 * equal height they would flicker through each other.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// What blocks stand on. They are painted, not raised: everything that walks and rolls does so on one level, and only the
/// asphalt lies a little lower to the eye.
/// </summary>
static class Pavements
{
    /// <summary>Of the asphalt.</summary>
    public const float Street = -0.12f;

    const float Half = Town.BlockSize / 2, Kerb = 0.5f;

    public static readonly Mesh Slabs = Tiles(11, 0xE8DCC6, 0xEEE4D2, 0xC9BBA4);

    public static readonly Mesh Square = Rosette(Tiles(16, 0xEED9C2, 0xE9D0B6, 0xC9A890));

    public static readonly Mesh Yard = Tiles(4, 0x8A90AA, 0x929AB4, 0x767C98);

    public static readonly Mesh Lawn = new Toy()
        .Add(Border(0xC9BBA4))
        .Flat(0x86C866, Town.BlockSize - 2 * Kerb, Town.BlockSize - 2 * Kerb, default)
        .Flat(0xF0DDB8, 4, Town.BlockSize - 2 * Kerb, new(-4, 0.03f, 0))
        .Flat(0xF0DDB8, Town.BlockSize - 2 * Kerb, 4, new(0, 0.04f, -6))
        .Times(26, Flower)
        .Build();

    // Strewn by the golden section, but neither on the paths nor in the pond.
    static void Flower(Toy lawn, int number)
    {
        const float reach = Town.BlockSize - 5;
        // The fractions depend on the number alone, so each start strews the same flowers: number
        // 1 gives 0.2549 and 0.0698 of reach.
        var at = new Vector3(number * 0.7549f % 1 - 0.5f, 0, number * 0.5698f % 1 - 0.5f) * reach;
        // Paths are 4 wide, so 2.6 from their middle leaves 0.6 beside them. Numbers that fall
        // here are dropped, not moved, so fewer than 26 may grow.
        if (MathF.Abs(at.X + 4) < 2.6f || MathF.Abs(at.Z + 6) < 2.6f || Vector3.Distance(at, new(6, 0, 4)) < 7)
            return;
        lawn.Ball(0x6DB552, 0.42f, at, new(1, 0.5f, 1), 6);
        lawn.Ball(number % 3 == 0 ? 0xFFFFFF : number % 3 == 1 ? 0xFF8AC0 : Toy.Gold, 0.2f, at + new Vector3(0.1f, 0.26f, 0), sides: 6);
    }

    /// <summary>A white quay around a basin.</summary>
    public static readonly Mesh Quay = new Toy()
        .OnBothSides((quay, side) => quay
            .Box(Toy.White, new(Town.BlockSize, 1.4f, 0.8f), new(0, -0.45f, side * (Half - 0.4f)), 0.1f)
            .Box(Toy.White, new(0.8f, 1.4f, Town.BlockSize), new(side * (Half - 0.4f), -0.45f, 0), 0.1f))
        .Build();

    static Mesh Tiles(int count, uint one, uint other, uint kerb)
    {
        // The kerb is taken off first, so the tiles fill exactly what Border leaves open. Centres
        // run evenly around zero: with 4 tiles, from -1.5 to 1.5 sizes.
        var size = (Town.BlockSize - 2 * Kerb) / count;
        var tiles = new Toy().Add(Border(kerb));
        for (var x = 0; x < count; x++)
        {
            for (var z = 0; z < count; z++)
                tiles.Flat(
                    (x + z) % 2 == 0 ? one : other, size, size, new((x - (count - 1) / 2f) * size, 0, (z - (count - 1) / 2f) * size));
        }
        return tiles.Build();
    }

    static Mesh Border(uint color) => new Toy()
        .OnBothSides((kerb, side) => kerb
            .Flat(color, Town.BlockSize, Kerb, new(0, 0, side * (Half - Kerb / 2)))
            .Flat(color, Kerb, Town.BlockSize - 2 * Kerb, new(side * (Half - Kerb / 2), 0, 0))
            .Face(Toy.Shade(color, -0.2f), Town.BlockSize, -Street, new(0, Street / 2, side * Half), side < 0 ? 0 : 180)
            .Face(Toy.Shade(color, -0.2f), Town.BlockSize, -Street, new(side * Half, Street / 2, 0), side < 0 ? 90 : -90))
        .Build();

    static Mesh Rosette(Mesh tiles)
    {
        var rings = new Toy().Add(tiles);
        // Smaller discs must lie higher or the larger would cover them: radius 15.5 lies at 0.023,
        // radius 9 at 0.062.
        foreach (var (radius, color) in new[] { (15.5f, 0xD9A98Cu), (14.8f, 0xF6E6D2u), (9.6f, 0xD9A98Cu), (9, 0xF2DCC4u) })
            rings.Add(Disc(radius), color, new(0, (16 - radius) * 0.006f + 0.02f, 0));
        return rings.Build();
    }

    public static Mesh Disc(float radius)
    {
        const int sides = 32;
        var corners = new MeshVertex[sides];
        // A fan around corner 0: 32 sides need 30 triangles, so 90 indices. The first is written
        // at i = 2 as (0, 1, 2), the last at i = 31 into places 87 to 89.
        var indices = new ushort[(sides - 2) * 3];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
            corners[i] = new(new Vector3(sin, 0, cos) * radius, Vector3.UnitY, default, uint.MaxValue);
            if (i > 1)
                (indices[i * 3 - 6], indices[i * 3 - 5], indices[i * 3 - 4]) = (0, (ushort)(i - 1), (ushort)i);
        }
        return new Mesh(corners, indices);
    }
}
