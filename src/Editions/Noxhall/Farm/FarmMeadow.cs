/*
 * Scatters small geometry over a square block of the farm plan, adding it to a MeshBuilder that
 * the caller owns and builds. The public Grow cuts the block off at the plan's far edges and hands
 * over cell by cell; the private one chooses by letter between boards, a pebble and plants. Chance
 * comes from FarmPlan.Dice alone, so a cell looks the same whichever block it is grown in.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Tufts, flowers, pebbles and boards: what makes a green plane a farm.</summary>
static class FarmMeadow
{
    const int TuftsPerCell = 3;

    static readonly Mesh tuft = Blades(count: 4, height: 0.34f, width: 0.055f);

    static readonly Mesh flower = new MeshBuilder()
        .Add(MeshShapes.Box(new(0.16f, 0.08f, 0.16f), 0.04f, 1), Color.White, new(0, 0.24f, 0))
        .Add(MeshShapes.Box(new(0.03f, 0.22f, 0.03f)), Color.Hex(0x6FA870), new(0, 0.1f, 0)).Build();

    static readonly Mesh pebble = MeshShapes.Box(new(0.3f, 0.12f, 0.24f), 0.06f, 1), board = MeshShapes.Plane(FarmPlan.Cell, 0.47f);

    public static void Grow(MeshBuilder meadow, int left, int top, int size)
    {
        for (var row = top; row < Math.Min(top + size, FarmPlan.Rows); row++)
        {
            for (var column = left; column < Math.Min(left + size, FarmPlan.Columns); column++)
                Grow(meadow, column, row);
        }
    }

    static void Grow(MeshBuilder meadow, int column, int row)
    {
        var place = FarmPlan.MiddleOf(column, row);
        switch (FarmPlan.At(column, row))
        {
            case FarmPlan.Floor or FarmPlan.Door or FarmPlan.MainSwitch:
                // Boards 0.47 wide lie 0.5 apart, which leaves a dark joint of 0.03. Dividing the
                // column by 3 gives three neighbouring cells the same shade, so a board looks 4.5
                // metres long.
                for (var i = 0; i < 3; i++)
                    meadow.Add(
                        board,
                        FarmColors.Floor.Lighter(0.16f * FarmPlan.Dice(column / 3, row * 3 + i, 8) - 0.05f),
                        place + new Vector3(0, 0.02f, (i - 1) * 0.5f));
                break;
            case FarmPlan.Road when FarmPlan.Dice(column, row, 9) > 0.6f:
                meadow.Add(
                    pebble, FarmColors.Road.Lighter(0.15f), place + Spread(column, row, 1) + new Vector3(0, 0.03f, 0),
                    new(0, column * 40, 0));
                break;
            case FarmPlan.Meadow or FarmPlan.Survivor or FarmPlan.Hunter or FarmPlan.Tree or FarmPlan.Forest:
                for (var i = 0; i < TuftsPerCell; i++)
                    Plant(meadow, column, row, i);
                break;
        }
    }

    static void Plant(MeshBuilder meadow, int column, int row, int number)
    {
        // Spread gives up to half a unit each way; times Cell that is 0.75 metres, so a plant
        // stays in its own square.
        var foot = FarmPlan.MiddleOf(column, row) + Spread(column, row, 10 + number) * FarmPlan.Cell;
        if (FarmLake.WetnessOf(foot) > 0.2f)
            return;
        // One roll decides: about 7 in 100 become flowers, 58 become tufts and the rest stay bare.
        switch (FarmPlan.Dice(column, row, 30 + number))
        {
            case > 0.93f:
                meadow.Add(flower, Color.Hex(FarmPlan.Dice(column, row, 40 + number) > 0.5f ? 0xF2E8FFu : 0xFFD978), foot);
                break;
            case > 0.35f:
                meadow.Add(
                    tuft, FarmColors.Grass.Lighter(0.08f + 0.3f * FarmPlan.Dice(column, row, 50 + number)), foot,
                    new(0, column * 70 + number * 50, 0));
                break;
        }
    }

    /// <summary>
    /// The second roll takes salt + 100, so salts passed in must not lie 100 apart, or two
    /// questions get one answer.
    /// </summary>
    static Vector3 Spread(int column, int row, int salt) =>
        new(FarmPlan.Dice(column, row, salt) - 0.5f, 0, FarmPlan.Dice(column, row, salt + 100) - 0.5f);

    // Lit as the ground is, or they would be dark spots on it.
    static Mesh Blades(int count, float height, float width)
    {
        var corners = new List<MeshVertex>();
        var indices = new List<ushort>();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.4f);
            var first = (ushort)corners.Count;
            foreach (var (along, up) in new (float, float)[] { (-width, 0), (width, 0), (0, height * (0.75f + 0.25f * (i % 2))) })
            {
                // A blade leans outward and brightens as it rises: a tip at 0.34 is 0.2 from the
                // middle with a shade of 0.996. Above a height of 0.35 the shade would pass 1.
                var (outward, shade) = (0.05f + up * 0.45f, 0.86f + up * 0.4f);
                corners.Add(new(
                    new(sin * outward + cos * along, up, cos * outward - sin * along), Vector3.UnitY, default,
                    new Color(shade, shade, shade - 0.05f).ToBytes()));
            }
            // The same triangle in both windings, so that a blade is seen from either side.
            indices.AddRange([first, (ushort)(first + 1), (ushort)(first + 2), first, (ushort)(first + 2), (ushort)(first + 1)]);
        }
        return new Mesh([.. corners], [.. indices]);
    }
}
