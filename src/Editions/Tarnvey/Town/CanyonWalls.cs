using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// Rock all around, as water and wind have left it: layers that run around the whole canyon, each a ledge of its own, and
/// higher ones behind the first.
/// </summary>
static class CanyonWalls
{
    /// <summary>Squares of rock that one can see behind each other.</summary>
    const int Rings = 3;

    /// <summary>So many squares in each direction are one mesh.</summary>
    const int Part = 8;

    const int Mesas = 18;

    /// <summary>From the ground up, over and over.</summary>
    static readonly (float Height, uint Color)[] layers =
    [
        (1.7f, 0xC9764C), (0.7f, 0xE9B582), (1.5f, 0xD98A5C), (1.1f, 0xC06A48), (0.6f, 0xF0C493), (1.6f, 0xD58254), (0.9f, 0xE3A372),
    ];

    public static SceneObject Make()
    {
        var canyon = new SceneObject("Canyon");
        foreach (var block in TownPlan.Blocks(TownPlan.Canyon))
            canyon.Add(Solid(block));
        var rocks = Rocks().GroupBy(rock => (Floor(rock.Column, Part), Floor(rock.Row, Part)), rock => rock);
        foreach (var part in rocks)
            canyon.Add(Cliffs(part));
        canyon.Add(Plateau.Make(TownPlan.Size / 2 + new Vector2((Rings - 0.5f) * TownPlan.Cell)));
        for (var i = 0; i < Mesas; i++)
            canyon.Add(Mesa(new(i, 0)));
        return canyon;
    }

    /// <summary>Nobody climbs out, and no shot leaves.</summary>
    static SceneObject Solid(TownBlock block)
    {
        const float height = 14;
        return new("Rock", block.Middle)
        {
            new BoxCollider { Size = new(block.Size.X, height, block.Size.Y), Center = new(0, height / 2, 0) },
        };
    }

    static IEnumerable<TownSquare> Rocks()
    {
        for (var row = -Rings; row < TownPlan.Rows + Rings; row++)
        {
            for (var column = -Rings; column < TownPlan.Columns + Rings; column++)
            {
                if (TownPlan.At(column, row) == TownPlan.Canyon && RingOf(column, row) <= Rings)
                    yield return new(column, row);
            }
        }
    }

    /// <summary>How far behind the first rocks it lies, which are ring 1.</summary>
    static int RingOf(int column, int row)
    {
        for (var ring = 1; ring <= Rings; ring++)
        {
            for (var i = -ring; i <= ring; i++)
            {
                if (IsOpen(column + i, row - ring) || IsOpen(column + i, row + ring) || IsOpen(column - ring, row + i)
                    || IsOpen(column + ring, row + i))
                    return ring;
            }
        }
        return Rings + 1;
    }

    static bool IsOpen(int column, int row) => TownPlan.At(column, row) != TownPlan.Canyon;

    static SceneObject Cliffs(IEnumerable<TownSquare> squares)
    {
        var cliffs = new MeshBuilder();
        foreach (var square in squares)
            Pile(cliffs, square, RingOf(square.Column, square.Row));
        return new("Cliffs") { cliffs.Build() };
    }

    static void Pile(MeshBuilder cliffs, TownSquare square, int ring)
    {
        // What the rocks before it hide is left out.
        var (first, last) = (ring == 1 ? 0 : 2 * ring - 1, 2 + 2 * ring + (int)(2.5f * Roll(square, 0)));
        var (height, back) = (0f, WayBack(square));
        for (var i = 0; i < last; i++)
        {
            var at = square.Middle + PlaceOf(square, i, back) + new Vector3(0, height, 0);
            if (i >= first)
                cliffs.Add(Slab.Make(SizeOf(square, i), 0.22f), ColorOf(square, i), at, new(0, 6 * Roll(square, i + 60) - 3, 0));
            height += layers[i % layers.Length].Height;
        }
        // Something grows even up there.
        if (Roll(square, 90) <= 0.78f)
            return;
        var plant = Roll(square, 91) > 0.6f ? Plants.Cactus : Plants.Agave;
        cliffs.Add(
            plant, Color.White, square.Middle + 1.4f * back + new Vector3(0, height, 0), new(0, 360 * Roll(square, 93), 0), new(1.3f));
    }

    /// <summary>It was harder here than there.</summary>
    static Vector3 SizeOf(TownSquare square, int layer) => new(
        TownPlan.Cell + 0.9f + 1.1f * Roll(square, 3 * layer + 1),
        layers[layer % layers.Length].Height + 0.04f,
        TownPlan.Cell + 0.9f + 1.1f * Roll(square, 3 * layer + 2));

    /// <summary>Nothing sticks out over the sand, where somebody would walk into it. The higher a ledge, the farther back it is.</summary>
    static Vector3 PlaceOf(TownSquare square, int layer, Vector3 back)
    {
        var size = SizeOf(square, layer);
        var aside = (new Vector3(size.X, 0, size.Z) - new Vector3(TownPlan.Cell)) / 2
            + new Vector3(0.12f * layer + MathF.Min(layer, 1) * Roll(square, layer + 120));
        return back * aside;
    }

    static Color ColorOf(TownSquare square, int layer) =>
        Color.Hex(layers[layer % layers.Length].Color).Lighter(0.12f * Roll(square, layer + 40) - 0.06f);

    /// <summary>Away from the town: -1, 0 or 1 along each axis.</summary>
    static Vector3 WayBack(TownSquare square)
    {
        var (column, row) = square;
        var east = IsOpen(column + 1, row);
        var west = IsOpen(column - 1, row);
        var north = IsOpen(column, row - 1);
        var south = IsOpen(column, row + 1);
        if (!(east || west || north || south))
        {
            // Only the corner touches it, if anything.
            east = IsOpen(column + 1, row - 1) || IsOpen(column + 1, row + 1);
            west = IsOpen(column - 1, row - 1) || IsOpen(column - 1, row + 1);
            north = IsOpen(column - 1, row - 1) || IsOpen(column + 1, row - 1);
            south = IsOpen(column - 1, row + 1) || IsOpen(column + 1, row + 1);
        }
        return new(Convert.ToInt32(west) - Convert.ToInt32(east), 0, Convert.ToInt32(south) - Convert.ToInt32(north));
    }

    /// <summary>Table mountains far away make the canyon a place in a country.</summary>
    static SceneObject Mesa(TownSquare number)
    {
        var (sin, cos) = MathF.SinCos((number.Column + 0.5f * Roll(number, 1)) * MathF.Tau / Mesas);
        var away = 130 + 80 * Roll(number, 2);
        var (width, scale) = (22 + 30 * Roll(number, 3), 3 + 2.5f * Roll(number, 4));
        var mesa = new MeshBuilder().Cone(Color.Hex(0xC9764C), width * 0.95f, width * 0.55f, 9, new(0, 4, 0));
        var height = 6f;
        for (var i = 1; i < 5; i++)
        {
            var layer = layers[i];
            mesa.Add(
                Slab.Make(new(width, layer.Height * scale, width * 0.7f), 1.5f), Color.Hex(layer.Color), new(0, height, 0),
                new(0, 9 * i, 0));
            height += layer.Height * scale;
            width *= 0.94f;
        }
        return new("Mesa", new(sin * away * 1.25f, Plateau.Height - 2, cos * away), yaw: 90 * Roll(number, 5))
        {
            new MeshDrawer { Mesh = mesa.Build(), CastsShadow = false },
        };
    }

    static float Roll(TownSquare square, int salt) => square.Dice(salt + 200);

    static int Floor(int number, int step) => (int)MathF.Floor((float)number / step);
}
