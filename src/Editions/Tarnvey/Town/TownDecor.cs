/*
 * Gathers things that are just for the eye: bunting across the town, a weathercock on each high
 * house and a ring of clouds far outside. Make puts them all under one object. The clouds take
 * their place, height and shape from numbered dice.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What nobody needs and everybody would miss.</summary>
static class TownDecor
{
    const int Clouds = 9;

    static readonly Material white = new() { Look = Look.Unlit };

    public static SceneObject Make()
    {
        var decor = new SceneObject("Decor");
        foreach (var x in new[] { -33, -16.4f, 16.4f, 33 })
            decor.Add(Bunting.Make(x, width: 9.6f));
        foreach (var house in TownPlan.Blocks(TownPlan.HighHouse))
            decor.Add(Weathercock.Make(house.Middle + new Vector3(2.6f, House.HighHeight + 1.5f, 2.6f)));
        for (var i = 0; i < Clouds; i++)
            decor.Add(Cloud(new(i, 1)));
        return decor;
    }

    static SceneObject Cloud(TownSquare number)
    {
        const int puffs = 7;
        // Each cloud has its own ninth of the circle and lies somewhere within it: number 2 with a
        // die of 0.5 is at 100 degrees.
        var (sin, cos) = MathF.SinCos((number.Column + number.Dice(1)) * MathF.Tau / Clouds);
        var cloud = new MeshBuilder();
        for (var i = 0; i < puffs; i++)
        {
            // The sine makes the middle puff the largest, from 7 to 11, and those at the ends
            // about 5.
            var radius = 4 + 5 * MathF.Sin((i + 0.5f) * MathF.PI / puffs) * (0.6f + 0.8f * number.Dice(10 + i));
            // Flat below, where the air is warmer.
            cloud.Add(MeshShapes.Sphere(radius, 12), Color.White, new((i - puffs / 2) * 6.5f, radius * 0.35f, 4 * number.Dice(30 + i)));
        }
        var at = new Vector3(sin * 190, 62 + 34 * number.Dice(2), cos * 190);
        return new("Cloud", at, yaw: float.RadiansToDegrees(MathF.Atan2(sin, cos)))
        {
            new MeshDrawer { Mesh = cloud.Build().Paint(Shade), Material = white, CastsShadow = false },
        };
    }

    /// <summary>
    /// White from 5.6 above the cloud's own middle, greyer below.
    /// </summary>
    static Color Shade(Vector3 at, Vector3 normal) => Color.Lerp(Color.Hex(0xDCE6EE), Color.White, Math.Clamp(0.3f + at.Y / 8, 0, 1));
}
