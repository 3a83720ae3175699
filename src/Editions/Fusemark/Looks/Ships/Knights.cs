/*
 * Draws one ship of the knight family into a sketch. Draw works from back to front: flames,
 * blades, shields, plume, helmet, then crest and crown, so each part hides the inner ends of those
 * before it. Shields and plumes are tables indexed by the step, where a repeated entry means that
 * the shape stays the same and another part makes the difference. Other parts come by thresholds
 * and stay.
 */
namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Knights: a helmet for a hull, a visor, shields and blades for wings.</summary>
static class Knights
{
    const uint Steel = 0xF1F5FF;

    static readonly string[] plumes =
    [
        "M46 16Q44 2 50 2Q56 2 54 16Z",
        "M44 18Q38 0 50 1Q62 0 56 18Z",
        "M44 18Q38 0 50 1Q62 0 56 18Z",
        "M43 18Q28 10 36 0Q44 4 50 0Q56 4 64 0Q72 10 57 18Z",
        "M43 18Q28 10 36 0Q44 4 50 0Q56 4 64 0Q72 10 57 18Z",
        "M42 18Q20 14 27 1Q36 6 41 -1Q46 4 50 -1Q54 4 59 -1Q64 6 73 1Q80 14 58 18Z",
    ];

    static readonly string[] shields =
    [
        "M66 42L90 50V66Q86 80 76 84L64 72Z",
        "M66 46L82 54L78 86L62 74Z",
        "M66 46L82 54L78 86L62 74Z",
        "M66 40L88 48V62Q84 78 74 86L62 74Z",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        sketch.Fires(60, 80, 6, paint);
        if (step >= 3)
            sketch.Fire(50, 82, 7, paint);
        // Blade, guard and grip are three pairs that meet end to end at y 62 and 69. The shields
        // come later and cover part of them.
        if (step >= 1)
            sketch.Pair("M79 10L85 22V62H73V22Z", Steel, 3).Pair("M67 62H91V69H67Z", paint.Trim).Pair("M75 69H83V80H75Z", paint.Wing);
        if (step >= 4)
            sketch.Pair("M93 28L98 38V66H88V38Z", Steel, 2).Pair("M85 66H99V72H85Z", paint.Trim);
        // Four shapes serve all steps, so from step 3 on the last one stays.
        sketch.Pair(shields[Math.Min(step, shields.Length - 1)], paint.Wing, 4);
        if (step >= 3)
            sketch.Pair("M72 53L82 56.5V63Q80 71 74 76L70 72Z", paint.Trim);
        // The plume reaches down to y 16 or 18, below the helmet's top at 11, so it must be drawn
        // before the helmet, which hides its foot.
        sketch.Solid(plumes[Math.Min(step, plumes.Length - 1)], paint.Wing, 3);
        DrawHelmet(sketch, step, paint);
        if (step >= 5)
            sketch.Solid("M50 58L60 62V69Q57 76 50 79Q43 76 40 69V62Z", paint.Trim, 2).Flat(Sketch.Star(50, 68, 5.5f, 2.5f), paint.Wing);
        if (step >= 6)
            sketch.Solid("M33 22L30 10L40 15L50 6L60 15L70 10L67 22Q50 16 33 22Z", Gold, 2).Flat(Sketch.Circle(50, 14, 2.4f), 0xE8304A);
        sketch.Light("M33 29Q36 20 43 18", 3.5f);
    }

    static void DrawHelmet(Sketch sketch, int step, ShipPaint paint)
    {
        sketch.Solid("M50 11Q73 13 73 40V58Q70 74 60 81H40Q30 74 27 58V40Q27 13 50 11Z", paint.Hull, 6)
            .Flat("M47 12H53V81H47Z", paint.Trim)
            .Solid("M31 35Q50 29 69 35V47Q60 51 50 56Q40 51 31 47Z", 0x2D2A55, 0)
            .FlatPair("M64 39.5Q58 38 53 38V46Q59 45 64 43Z", paint.Glass);
        // Two places give four rivets, as Dots adds 36 for 64. From step 5 on only their colour
        // changes.
        if (step >= 2)
            sketch.Dots(Rivet(step), 2.3f, new(64, 61), new(64, 68));
    }

    // Rivets, which the crest of the last ones leaves less room for.
    static uint Rivet(int step) => step >= 5 ? 0x6B6490u : 0x4A4470u;
}
