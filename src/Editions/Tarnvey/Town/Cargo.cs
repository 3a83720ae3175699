/*
 * Builds the meshes of crates, barrels, straw bales, firewood and fences from boxes, cylinders and
 * cones. The crate and the two barrels have a fixed size, so they are built once and shared by
 * whoever shows them; the others are built anew at each call, for the size asked. The meshes stand
 * on height 0 around the middle of their object. Colliders are left to the caller.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What is stored in the streets.</summary>
static class Cargo
{
    public static readonly Mesh Crate = MakeCrate(), Barrel = MakeBarrel();

    /// <summary>Red bands, a flame and a fuse say what is in it.</summary>
    public static readonly Mesh PowderBarrel = MakePowder();

    static Mesh MakeCrate()
    {
        var crate = new MeshBuilder().Box(TownColors.Wood, new(1.32f, 1.32f, 1.32f), new(0, 0.7f, 0));
        for (var side = 0; side < 4; side++)
        {
            var turn = new Vector3(0, side * 90, 0);
            foreach (var x in new[] { -0.6f, 0.6f })
                Add(TownColors.DarkWood, new(0.2f, 1.4f, 0.08f), new(x, 0.7f), 0);
            foreach (var y in new[] { 0.1f, 1.3f })
                Add(TownColors.DarkWood, new(1.4f, 0.2f, 0.08f), new(0, y), 0);
            // The brace is thinner than the frame and reaches only 0.705 out, so its face stays
            // behind the frame's 0.72.
            Add(TownColors.DarkWood.Lighter(0.1f), new(1.55f, 0.16f, 0.05f), new(0, 0.7f), 45);

            // Places a plank on the side that faces -Z and swings place and plank together to the
            // side in turn. At 0.68 and 0.08 thick it reaches 0.72, past the face of the body at
            // 0.66.
            void Add(Color color, Vector3 size, Vector2 at, float lean) =>
                crate.Add(
                    MeshShapes.Box(size), color, Vector3.Transform(new(at, -0.68f), Angles.FromEuler(turn)),
                    turn + new Vector3(0, 0, lean));
        }
        return crate.Build().Grounded(1.4f, 0.72f);
    }

    static Mesh MakeBarrel() => Staves(Color.Hex(0xC98A4B))
        .Add(MeshShapes.Cylinder(0.44f, 0.09f, 0, 14), TownColors.Iron, new(0, 0.28f, 0))
        .Add(MeshShapes.Cylinder(0.44f, 0.09f, 0, 14), TownColors.Iron, new(0, 0.84f, 0))
        .Build().Grounded(1, 0.7f);

    static Mesh MakePowder()
    {
        var red = Color.Hex(0xD8412B);
        var barrel = Staves(Color.Hex(0xB9743C))
            .Add(MeshShapes.Cylinder(0.445f, 0.13f, 0, 14), red, new(0, 0.26f, 0))
            .Add(MeshShapes.Cylinder(0.445f, 0.13f, 0, 14), red, new(0, 0.86f, 0))
            .Add(MeshShapes.Cylinder(0.03f, 0.3f, 0, 6), TownColors.Cloth, new(0.12f, 1.2f, 0), new(0, 0, -24));
        for (var side = 0; side < 3; side++)
        {
            var turn = new Vector3(0, side * 120, 0);
            // Both cones are squashed to a quarter of their depth. The flame reaches 0.42 + 0.13 /
            // 4, about 0.453, and the glow 0.45 + 0.07 / 4, about 0.468, so the glow shows in
            // front.
            var (flame, glow) = (MeshShapes.Cone(0.13f, 0, 0.3f, 0, 6), MeshShapes.Cone(0.07f, 0, 0.17f, 0, 6));
            barrel.Add(flame, Color.Hex(0xFF8A1E), Vector3.Transform(new(0, 0.58f, 0.42f), Angles.FromEuler(turn)), turn, new(1, 1, 0.25f))
                .Add(glow, Color.Hex(0xFFE08A), Vector3.Transform(new(0, 0.53f, 0.45f), Angles.FromEuler(turn)), turn, new(1, 1, 0.25f));
        }
        return barrel.Build().Grounded(1, 0.7f);
    }

    /// <summary>Straw, tied with two strings.</summary>
    public static Mesh Bale(Vector3 size)
    {
        var bale = new MeshBuilder().Add(MeshShapes.Box(size - new Vector3(0.04f), 0.14f, 1), Color.Hex(0xE6C368), new(0, size.Y / 2, 0));
        // The strings have the full size and the straw 0.04 less, so they stand out by 0.02 on
        // each side.
        for (var side = -1; side <= 1; side += 2)
            bale.Box(TownColors.DarkWood.Lighter(0.2f), new(0.06f, size.Y, size.Z), new(side * size.X / 4, size.Y / 2, 0));
        return bale.Build().Grounded(1.4f, 0.7f);
    }

    /// <summary>Firewood between four posts.</summary>
    public static Mesh Logs(Vector3 size)
    {
        // The size sets only how long the logs are and where the posts stand. The pile itself
        // follows from radius, step and count: 7 * 0.33 + 0.34 = 2.65 wide and 3 * 0.29 + 0.34 =
        // 1.21 high.
        const float radius = 0.17f;
        var logs = new MeshBuilder();
        var log = MeshShapes.Cylinder(radius, size.Z, 0, 8);
        var cut = MeshShapes.Cylinder(radius - 0.05f, size.Z + 0.02f, 0, 8);
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 8 - row % 2; i++)
            {
                // Odd rows have seven logs, shifted by half a step into the gaps below: the first
                // lies at -3.5 * 0.33 in row 0 and at -3 * 0.33 in row 1.
                var at = new Vector3((i - (7 - row % 2) / 2f) * 0.33f, radius + row * 0.29f, 0);
                logs.Add(log, TownColors.DarkWood.Lighter((i * 3 + row) % 4 * 0.05f), at, new(90, 0, 0))
                    .Add(cut, TownColors.Sack.Lighter(-0.1f), at, new(90, 0, 0));
            }
        }
        for (var i = 0; i < 4; i++)
            logs.Box(
                TownColors.DarkWood,
                new(0.08f, size.Y, 0.08f),
                new((i % 2 - 0.5f) * (size.X - 0.08f), size.Y / 2, (i / 2 - 0.5f) * (size.Z - 0.08f)));
        return logs.Build().Grounded(1.2f, 0.7f);
    }

    /// <summary>Boards nailed to both sides of their posts.</summary>
    public static Mesh Fence(Vector3 size)
    {
        const int boards = 4;
        var fence = new MeshBuilder();
        for (var i = 0; i < 2 * boards; i++)
        {
            // The boards come in pairs: i / 2 is the row and i % 2 the side. For i = 5 that is row
            // 2, at 2.5 / 4 of the height, on side 1.
            var (height, side) = ((i / 2 + 0.5f) * size.Y / boards, i % 2 * 2 - 1);
            fence.Box(
                TownColors.Wood.Lighter(i * 5 % 4 * 0.05f - 0.1f),
                new(size.X, size.Y / boards - 0.03f, 0.1f),
                new(0, height, side * (size.Z / 2 - 0.05f)));
        }
        // The posts are 0.12 less deep than the fence, so they end inside the boards, which are
        // 0.1 thick, and do not show through.
        for (var i = -1; i <= 1; i++)
            fence.Box(TownColors.DarkWood, new(0.2f, size.Y, size.Z - 0.12f), new(i * (size.X / 2 - 0.12f), size.Y / 2, 0));
        return fence.Build().Grounded(1.2f, 0.72f);
    }

    // Wider in the middle.
    static MeshBuilder Staves(Color wood) => new MeshBuilder()
        .Add(MeshShapes.Cone(0.36f, 0.43f, 0.55f, 0, 14), wood, new(0, 0.28f, 0))
        .Add(MeshShapes.Cone(0.43f, 0.36f, 0.55f, 0, 14), wood, new(0, 0.83f, 0))
        .Add(MeshShapes.Cylinder(0.31f, 0.02f, 0, 14), TownColors.DarkWood, new(0, 1.11f, 0));
}
