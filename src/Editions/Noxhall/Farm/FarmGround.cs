/*
 * Cuts the farm into squares of cells and makes one mesh of each, with its meadow plants built
 * into the same mesh. Surface lays out the grid of a square, and CornerAt gives each corner its
 * colour from the plan and its height from the lake's wetness. Rows of the plan count from the
 * north, but Z grows from the south, so the two run against each other here.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// What one walks on, in squares, so that only those in sight are drawn. It has a corner each half metre: lamps paint their
/// pools of light between them.
/// </summary>
static class FarmGround
{
    /// <summary>
    /// A full square has (8 * 3 + 1)² = 625 corners, far below what a ushort index can count.
    /// Larger values have to keep to that limit.
    /// </summary>
    const int Square = 8, Fineness = 3;

    const float Step = FarmPlan.Cell / Fineness, Depth = 0.8f;

    /// <summary>Whoever stands at the southern edge sees the ground between the trees behind it.</summary>
    static readonly int lastRow = FarmPlan.Rows + Square;

    public static SceneObject Make()
    {
        // The far plane lies at -0.9, just under the deepest ground at -0.8, so it does not cut
        // through the lake's bed.
        var ground = new SceneObject("Ground") { FarmLake.Make(), Far() };
        for (var row = 0; row < lastRow; row += Square)
        {
            for (var column = 0; column < FarmPlan.Columns; column += Square)
            {
                var meadow = new MeshBuilder().Add(Surface(column, row), Color.White, default);
                FarmMeadow.Grow(meadow, column, row, Square);
                ground.Add(new SceneObject("Meadow") { new MeshDrawer { Mesh = meadow.Build(), CastsShadow = false } });
            }
        }
        return ground;
    }

    /// <summary>Under the forest, as far as one can see.</summary>
    static SceneObject Far() => new("Far", new(FarmPlan.Size.X / 2, -Depth - 0.1f, FarmPlan.Size.Y / 2))
    {
        new MeshDrawer { Mesh = MeshShapes.Plane(400, 400), Material = new() { Color = Color.Hex(0x3E5244) }, CastsShadow = false },
    };

    static Mesh Surface(int column, int row)
    {
        // At the eastern and southern edge a square takes only the cells that are left: three
        // cells make 9 steps.
        var (columns, rows) = (Math.Min(Square, FarmPlan.Columns - column) * Fineness, Math.Min(Square, lastRow - row) * Fineness);
        var corners = new List<MeshVertex>();
        var indices = new List<ushort>();
        for (var j = 0; j <= rows; j++)
        {
            for (var i = 0; i <= columns; i++)
            {
                // Neighbouring squares ask for their common edge with the same i and j, so their
                // corners meet there. South of the plan the second number goes below zero.
                corners.Add(CornerAt(column * Fineness + i, FarmPlan.Rows * Fineness - row * Fineness - j));
                if (i == columns || j == rows)
                    continue;
                // A row holds columns + 1 corners, one more than it has steps, so that is the
                // stride to the corner south of this one.
                var (here, below) = (j * (columns + 1) + i, (j + 1) * (columns + 1) + i);
                indices.AddRange([(ushort)here, (ushort)(here + 1), (ushort)below, (ushort)below, (ushort)(here + 1), (ushort)(below + 1)]);
            }
        }
        return new Mesh([.. corners], [.. indices]);
    }

    /// <param name="i">Counted in steps from the south-western corner of the farm.</param>
    static MeshVertex CornerAt(int i, int j)
    {
        var place = new Vector3(i, 0, j) * Step;
        var color = Vector4.Zero;
        for (var k = 0; k < 4; k++)
        {
            // Four samples, one to each side diagonally and each shifted a little, so that borders
            // between kinds of ground are blended and ragged instead of following the cells.
            var around = new Vector3(k % 2 - 0.5f, 0, k / 2 - 0.5f)
                + 0.4f * new Vector3(FarmPlan.Dice(i, j, k) - 0.5f, 0, FarmPlan.Dice(j, i, k) - 0.5f);
            color += ColorOf(FarmPlan.At(place + around * 0.6f)).ToVector() / 4;
        }
        var uneven = 0.9f + 0.2f * FarmPlan.Dice(i, j) * (0.5f + 0.5f * MathF.Sin(i * 0.21f + MathF.Sin(j * 0.17f) * 2));
        // Dry up to a wetness of about 0.27 and at full depth from about 0.73. At 0.5 the ease is
        // halfway, which gives -0.4, already under the water's surface at -0.28.
        var height = -Depth * Easing.At(Ease.InOutQuad, Math.Clamp(FarmLake.WetnessOf(place) * 2.2f - 0.6f, 0, 1));
        return new MeshVertex(
            place with { Y = height }, Vector3.UnitY, default, (Color.FromVector(color * uneven) with { A = 1 }).ToBytes());
    }

    static Color ColorOf(char what) => what switch
    {
        FarmPlan.Road or FarmPlan.Gate => FarmColors.Road,
        FarmPlan.Corn => FarmColors.Soil,
        FarmPlan.Water or FarmPlan.Boat => FarmColors.Bank,
        FarmPlan.Floor or FarmPlan.MainSwitch or FarmPlan.Door => FarmColors.Floor,
        FarmPlan.Wall => FarmColors.Bark,
        FarmPlan.Forest => FarmColors.Grass.Lighter(-0.35f),
        _ => FarmColors.Grass,
    };
}
