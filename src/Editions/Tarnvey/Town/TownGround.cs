/*
 * Builds the town's floor: one flat collider, a plain far plane, and a grid of sand meshes that
 * are only drawn. Make cuts the plan into patches, and Surface fills each with a lattice of
 * corners. ColorAt tints every corner and darkens it by what ShadeAt finds nearby in TownPlan.
 * Colour and texture depend on the place alone, so neighbouring patches match along their seams.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The sand that one walks on, in squares, so that only those in sight are drawn. Its colours are painted on its corners: dunes,
/// the street with its ruts, and the shade at the foot of walls.
/// </summary>
static class TownGround
{
    /// <summary>
    /// Patches from west to east; half as many go from south to north, so keep it even. The plan of
    /// 90 by 51 metres gives 18 patches of 15 by 17 metres.
    /// </summary>
    const int Squares = 6;

    const float Step = 0.75f;

    static readonly Material fine = new() { Texture = SandTexture.Fine };

    static readonly Color sand = Color.Hex(0xEFC98F), street = Color.Hex(0xDDB27C), shade = Color.Hex(0xB98F78);

    public static SceneObject Make()
    {
        // The collider is 2 metres thick and centred at -1, so its top is at height 0, level with
        // the patches. Far lies 0.3 lower, so that they cover it.
        var ground = new SceneObject("Ground")
        {
            new BoxCollider { Size = new(300, 2, 300), Center = new(0, -1, 0) },
            Far(),
        };
        var size = TownPlan.Size / new Vector2(Squares, Squares / 2);
        for (var i = 0; i < Squares * Squares / 2; i++)
        {
            var corner = new Vector2(i % Squares, i / Squares) * size - TownPlan.Size / 2;
            ground.Add(new SceneObject("Sand") { new MeshDrawer { Mesh = Surface(corner, size), Material = fine, CastsShadow = false } });
        }
        return ground;
    }

    /// <summary>Behind the rocks, as far as one can see.</summary>
    static SceneObject Far() => new("Far", new(0, -0.3f, 0))
    {
        new MeshDrawer { Mesh = MeshShapes.Plane(900, 900), Material = new() { Color = sand }, CastsShadow = false },
    };

    static Mesh Surface(Vector2 corner, Vector2 size)
    {
        // Rounded up, so that no step exceeds Step: 15 by 17 metres gives 20 by 23 squares and 504
        // corners, which ushort indices can number.
        var (columns, rows) = ((int)MathF.Ceiling(size.X / Step), (int)MathF.Ceiling(size.Y / Step));
        var corners = new List<MeshVertex>();
        var indices = new List<ushort>();
        for (var j = 0; j <= rows; j++)
        {
            for (var i = 0; i <= columns; i++)
            {
                var at = corner + size * new Vector2((float)i / columns, (float)j / rows);
                corners.Add(new(new(at.X, 0, at.Y), Vector3.UnitY, at / SandTexture.Metres, ColorAt(at).ToBytes()));
                // The last column and row only supply corners: a square starting there would reach
                // past the patch.
                if (i == columns || j == rows)
                    continue;
                var (here, above) = (j * (columns + 1) + i, (j + 1) * (columns + 1) + i);
                indices.AddRange([(ushort)here, (ushort)above, (ushort)(above + 1), (ushort)here, (ushort)(above + 1), (ushort)(here + 1)]);
            }
        }
        return new Mesh([.. corners], [.. indices]);
    }

    static Color ColorAt(Vector2 at)
    {
        var dune = MathF.Sin(at.X * 0.35f + MathF.Sin(at.Y * 0.22f) * 2.2f) * MathF.Sin(at.Y * 0.31f + 1);
        var ripple = MathF.Sin(at.X * 2.2f + 1.6f * MathF.Sin(at.Y * 0.9f) + dune * 2);
        var middle = MathF.Abs(at.Y + 0.8f * MathF.Sin(at.X * 0.12f));
        // All street up to 3.2 metres from its winding middle line, all sand from 5.2 metres on.
        var trodden = Math.Clamp((5.2f - middle) / 2, 0, 1);
        // The middle is a distance without sign, so this makes one rut on each side, strongest at
        // 1.2 metres and gone half a metre to either side of that.
        var rut = MathF.Max(0, 1 - MathF.Abs(middle - 1.2f) / 0.5f) * trodden;
        var color = Color.Lerp(sand, street, trodden).Lighter(0.05f * dune + 0.03f * ripple * (1 - trodden) - 0.08f * rut);
        return Color.Lerp(color, shade, 0.75f * ShadeAt(at));
    }

    /// <summary>How much stands around a place, from 0 to 1.</summary>
    static float ShadeAt(Vector2 at)
    {
        const int directions = 8;
        const float near = 0.55f, far = 1.2f;
        var count = 0;
        // Eight directions on two rings. At 0.3 metres from a long straight wall, three probes of
        // each ring hit it: 6 of 16, or 0.375. Beyond 1.2 metres none do.
        for (var i = 0; i < 2 * directions; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / directions);
            var beside = at + new Vector2(cos, sin) * (i < directions ? near : far);
            if (TownPlan.At(beside) is TownPlan.Canyon or TownPlan.LowHouse or TownPlan.HighHouse)
                count++;
        }
        return count / (2f * directions);
    }
}
