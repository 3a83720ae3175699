/*
 * Draws the water as one flat plane and tells how wet a place is, by which FarmGround sinks its
 * corners below that plane. The shore is thus where the ground dips under the surface, not an edge
 * of the water's mesh. WetnessOf averages Blend over nine points, and Blend mixes what Wet says of
 * whole cells.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Lies in the east, and the moon lies on it.</summary>
static class FarmLake
{
    const float Surface = -0.28f;

    /// <summary>
    /// Waves are reckoned from world coordinates, and the lane of moonlight wanders around x = 80.
    /// Outside it a wave begins to glint above 1.75, in its middle already above 1.
    /// </summary>
    static readonly Look water = new("night water", """
        vec2 at = world.xz;
        float wave = sin(at.y * 3.1 + 0.8 * sin(at.x * 0.9 + time * 0.6) + time)
            + 0.7 * sin(at.y * 1.7 - at.x * 0.6 - time * 0.7) + 0.5 * sin(at.x * 2.3 + at.y * 4.0);
        color.rgb *= 0.86 + 0.07 * wave;
        float lane = smoothstep(6.0, 1.0, abs(at.x - 80.0 + 1.5 * sin(at.y * 0.3)));
        float moon = smoothstep(1.75 - lane * 0.75, 2.1 - lane * 0.6, wave);
        color.rgb = mix(color.rgb, vec3(0.78, 0.9, 1.0), moon * (0.25 + 0.6 * lane));
        glow = 0.2 + moon * 0.6;
        """);

    public static SceneObject Make() => new("Lake", new(84, Surface, 50))
    {
        new MeshDrawer
        {
            Mesh = MeshShapes.Plane(34, 40),
            Material = new() { Color = Color.Hex(0x2B6E8E), Gloss = 0.5f, Look = water },
            CastsShadow = false,
        },
    };

    /// <summary>From 0 on dry land to 1 in the lake, with a soft and uneven shore between.</summary>
    public static float WetnessOf(Vector3 place)
    {
        var sum = 0f;
        for (var k = 0; k < 9; k++)
            sum += Blend(place + new Vector3(k % 3 - 1, 0, k / 3 - 1) * 1.2f) / 9;
        // The ripple can carry the sum up to 0.05 beyond 0 or 1, so callers have to clamp.
        return sum + 0.05f * MathF.Sin(place.X * 0.9f) * MathF.Sin(place.Z * 0.7f);
    }

    // Between the middles of four cells.
    static float Blend(Vector3 at)
    {
        // Less a half, since values belong to the middles of cells: 1 cell from the edge becomes
        // 0.5, halfway between the first two middles.
        var (x, z) = (at.X / FarmPlan.Cell - 0.5f, at.Z / FarmPlan.Cell - 0.5f);
        var (west, south) = (MathF.Floor(x), MathF.Floor(z));
        return float.Lerp(
            float.Lerp(Wet(west, south), Wet(west + 1, south), x - west),
            float.Lerp(Wet(west, south + 1), Wet(west + 1, south + 1), x - west), z - south);
    }

    // Below planks it is as wet as beside them.
    static float Wet(float west, float south)
    {
        var (column, row) = FarmPlan.CellOf(new Vector3(west + 0.5f, 0, south + 0.5f) * FarmPlan.Cell);
        // A jetty counts as water only with water north or south of it, so its end on land stays
        // dry.
        var isBridged = FarmPlan.At(column, row) == FarmPlan.Jetty && (IsWater(column, row - 1) || IsWater(column, row + 1));
        return isBridged || IsWater(column, row) ? 1 : 0;
    }

    static bool IsWater(int column, int row) => FarmPlan.At(column, row) is FarmPlan.Water or FarmPlan.Boat;
}
