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
        for (var i = 0; i < Mesas; i++)
            canyon.Add(Mesa(new(i, 0)));
        return canyon;
    }

    /// <summary>Nobody climbs out, and no shot leaves.</summary>
    static SceneObject Solid(TownBlock block)
    {
        const float height = 14;
        return new("Rock", block.Middle) { new BoxCollider { Size = new(block.Size.X, height, block.Size.Y), Center = new(0, height / 2, 0) } };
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
                if (IsOpen(column + i, row - ring) || IsOpen(column + i, row + ring) || IsOpen(column - ring, row + i) || IsOpen(column + ring, row + i))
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
        var (first, last) = (ring == 1 ? 0 : 2 * ring - 2, 2 + 2 * ring + (int)(2.5f * Roll(square, 0)));
        var (height, width) = (0f, ring == 1 ? 3.9f : 4.6f);
        for (var i = 0; i < last; i++)
        {
            var layer = layers[i % layers.Length];
            if (i >= first)
            {
                // It was harder here than there.
                var size = new Vector3(width + 0.9f * Roll(square, 3 * i + 1), layer.Height + 0.04f, width + 0.9f * Roll(square, 3 * i + 2));
                var color = Color.Hex(layer.Color).Lighter(0.1f * Roll(square, i + 40) - 0.05f);
                cliffs.Add(Slab.Make(size, 0.22f), color, square.Middle + new Vector3(0, height, 0), new(0, 16 * Roll(square, i + 60) - 8, 0));
            }
            height += layer.Height;
            width -= 0.14f;
        }
        // Something grows even up there.
        if (Roll(square, 90) > 0.78f)
            cliffs.Add(Roll(square, 91) > 0.6f ? Plants.Cactus : Plants.Agave, Color.White, square.Middle + new Vector3(Roll(square, 92) - 0.5f, height, 0), new(0, 360 * Roll(square, 93), 0), new(1.3f));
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
            mesa.Add(Slab.Make(new(width, layer.Height * scale, width * 0.7f), 1.5f), Color.Hex(layer.Color), new(0, height, 0), new(0, 9 * i, 0));
            height += layer.Height * scale;
            width *= 0.94f;
        }
        return new("Mesa", new(sin * away * 1.25f, 0, cos * away), yaw: 90 * Roll(number, 5)) { new MeshDrawer { Mesh = mesa.Build(), CastsShadow = false } };
    }

    static float Roll(TownSquare square, int salt) => square.Dice(salt + 200);

    static int Floor(int number, int step) => (int)MathF.Floor((float)number / step);
}
