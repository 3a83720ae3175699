/*
 * Strews pebbles, tufts and agaves over the open squares of the plan, as drawn meshes without
 * colliders. Make groups the squares into parts and gives each part one MeshBuilder, which Sow and
 * DropStones fill square by square. All chance comes from TownSquare.Dice, so a square looks the
 * same each time it is built.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Grass and stones that nobody stumbles over, in a few large meshes.</summary>
static class TownScatter
{
    /// <summary>So many squares in each direction are one mesh.</summary>
    const int Part = 5;

    public static SceneObject Make()
    {
        var scatter = new SceneObject("Scatter");
        var squares = TownPlan.Squares(TownPlan.Sand).Concat(TownPlan.Squares(TownPlan.Cactus)).Concat(TownPlan.Squares(TownPlan.Rock));
        // Whole division puts columns 0 to 4 into part 0, 5 to 9 into part 1, and so on; the same
        // goes for rows.
        foreach (var part in squares.GroupBy(square => (square.Column / Part, square.Row / Part)))
        {
            var plants = new MeshBuilder();
            foreach (var square in part)
                Sow(plants, square);
            scatter.Add(new SceneObject("Plants") { new MeshDrawer { Mesh = plants.Build(), CastsShadow = false } });
        }
        return scatter;
    }

    /// <summary>What has come down from the walls lies at their foot.</summary>
    static void DropStones(MeshBuilder plants, TownSquare square)
    {
        for (var side = 0; side < 4; side++)
        {
            // A step to the north, east, south or west. Rows count southwards while Z grows
            // northwards, hence the minus at the row below.
            var (sin, cos) = side switch { 0 => (0, 1), 1 => (1, 0), 2 => (0, -1), _ => (-1, 0) };
            if (TownPlan.At(square.Column + sin, square.Row - cos) != TownPlan.Canyon)
                continue;
            for (var i = 0; i < 3; i++)
            {
                var along = TownPlan.Cell * (square.Dice(80 + 10 * side + i) - 0.5f);
                // The wall is 1.5 metres from the middle, so stones lie 0.18 metres before it. The
                // second vector runs along the wall, as one of sin and cos is 0.
                var at = square.Middle + new Vector3(sin, 0, cos) * 1.32f + along * new Vector3(cos, 0, sin);
                var size = 0.8f + 1.6f * square.Dice(120 + 10 * side + i);
                plants.Add(
                    Plants.Pebble, Color.Hex(0xC9764C).Lighter(0.25f * square.Dice(160 + i)), at, new(0, 90 * i + 40 * side, 0), new(size));
            }
        }
    }

    static void Sow(MeshBuilder plants, TownSquare square)
    {
        DropStones(plants, square);
        // The street is trodden bare.
        var isStreet = MathF.Abs(square.Middle.Z) < 4;
        // Dice stays below 1, so this makes one or two. Each question has its own salt, or place,
        // kind and turn would go together.
        for (var i = 0; i < 1 + (int)(2 * square.Dice(11)); i++)
        {
            var at = square.Middle + TownPlan.Cell * new Vector3(square.Dice(20 + i) - 0.5f, 0, square.Dice(30 + i) - 0.5f);
            var (kind, turn) = (square.Dice(40 + i), new Vector3(0, 360 * square.Dice(50 + i), 0));
            // Below 0.3 a pebble, up to 0.9 a tuft, above that an agave. On the street the last
            // two leave the spot empty.
            if (kind < 0.3f)
                plants.Add(
                    Plants.Pebble, Color.Hex(0xC98F63).Lighter(0.2f * square.Dice(60 + i)), at, turn, new(0.6f + square.Dice(70 + i)));
            else if (!isStreet)
                plants.Add(kind > 0.9f ? Plants.Agave : Plants.Tuft, Color.White, at, turn);
        }
    }
}
