/*
 * Lays four strips of land around the canyon's opening and strews stones and plants on them. Make
 * builds every strip as if it lay ahead, along z, and turns the finished object by a quarter for
 * each side. Surface makes the ground, and Plant adds things to the same builder, so a strip is
 * one mesh. As Make is an iterator, nothing is built until its result is walked through, and
 * walking through it again builds it anew.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>The land that the canyon is cut into. One only sees it from above, on the map.</summary>
static class Plateau
{
    public const float Height = 6.6f;

    const float Step = 12;

    const int Things = 60;

    /// <summary>Behind the canyon's edge. Where one looks, the ground is finer.</summary>
    static readonly float[] rows = [0, 4, 9, 16, 28, 50, 100, 340];

    static readonly Color light = Color.Hex(0xE2A674), dark = Color.Hex(0xC98357);

    /// <param name="opening">Half the size of the canyon.</param>
    public static IEnumerable<SceneObject> Make(Vector2 opening)
    {
        for (var side = 0; side < 4; side++)
        {
            // The first and the third reach around the corners.
            var (width, away) = side % 2 == 0 ? (opening.X + rows[^1], opening.Y) : (opening.Y, opening.X);
            var land = new MeshBuilder().Add(Surface(side, width, away), Color.White, default);
            // The long sides reach far around the corners; without the limit their sixty things
            // would be thinly spread over land that is hardly seen.
            for (var i = 0; i < Things; i++)
                Plant(land, new(side, i), MathF.Min(width, opening.X + 30), away);
            yield return new("Plateau", new(0, Height, 0), yaw: side * 90) { new MeshDrawer { Mesh = land.Build(), CastsShadow = false } };
        }
    }

    static Mesh Surface(int side, float width, float away)
    {
        // Rounded down, so columns come out a little wider than the step: a width of 370 gives 61
        // columns of about 12.1. The width must be at least 6, or there is no column to divide by.
        var columns = (int)(2 * width / Step);
        var corners = new List<MeshVertex>();
        var indices = new List<ushort>();
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column <= columns; column++)
            {
                var color = Color.Lerp(light, dark, new TownSquare(column, row).Dice(side));
                corners.Add(new(new(width * (2f * column / columns - 1), 0, away + rows[row]), Vector3.UnitY, default, color.ToBytes()));
                // Corners of the last row and column have no neighbour beyond them to make a
                // square with.
                if (row + 1 == rows.Length || column == columns)
                    continue;
                var (here, behind) = (row * (columns + 1) + column, (row + 1) * (columns + 1) + column);
                indices.AddRange(
                [
                    (ushort)here, (ushort)behind, (ushort)(behind + 1), (ushort)here, (ushort)(behind + 1), (ushort)(here + 1),
                ]);
            }
        }
        return new Mesh([.. corners], [.. indices]);
    }

    static void Plant(MeshBuilder land, TownSquare number, float width, float away)
    {
        // Two dice multiplied lean towards zero, so things crowd near the edge: two halves give 10
        // metres behind the first 2, not 20.
        var at = new Vector3(width * (2 * number.Dice(1) - 1), 0, away + 2 + 40 * number.Dice(2) * number.Dice(3));
        var (turn, size) = (new Vector3(0, 360 * number.Dice(4), 0), new Vector3(1 + 1.5f * number.Dice(5)));
        switch (number.Dice(6))
        {
            case < 0.35f:
                land.Add(Plants.Pebble, dark.Lighter(0.2f * number.Dice(7)), at, turn, 3 * size);
                break;
            case < 0.5f:
                land.Add(Plants.Cactus, Color.White, at, turn, size);
                break;
            default:
                land.Add(Plants.Agave, Color.White, at, turn, 1.5f * size);
                break;
        }
    }
}
