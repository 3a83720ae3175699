/*
 * Draws one ship of the star family into a sketch, from back to front: halo, flames, wings, body,
 * then star and crown. Wings come from a table by step, the halo is computed in DrawHalo, and the
 * other parts come by thresholds. The last step changes colours instead of shapes, so each colour
 * that would be lost there is chosen by comparing the step with Sun.
 */
namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Stars: golden wings, a halo that gains rays, a crown at the end.</summary>
static class Stars
{
    /// <summary>
    /// The last step of this family. It has every shape of step 6 and differs in colours only.
    /// </summary>
    const int Sun = 7;

    static readonly string[] wings =
    [
        "M60 44Q86 42 97 74Q78 68 60 76Z",
        "M60 40Q92 38 98 70Q88 66 82 74Q72 68 60 76Z",
        "M60 42Q84 30 98 44Q97 64 84 70Q74 68 60 76Z",
        "M60 42Q84 30 98 44Q97 64 84 70Q74 68 60 76Z",
        "M60 44Q78 22 99 26Q99 42 94 50Q92 64 80 66Q74 72 60 74Z",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        // Red would be lost on its golden hull.
        var (gold, accent) = step == Sun ? (paint.Trim, paint.Trim) : (Gold, paint.Hull);
        DrawHalo(sketch, step);
        sketch.Fire(50, 80, 8, paint).Fires(67, 76, 6, paint);
        if (step >= 4)
            sketch.Pair("M58 62Q84 66 95 86Q78 92 58 80Z", accent, 4);
        var wing = wings[Math.Min(step, wings.Length - 1)];
        // Within scales by 0.72 and adds 17.5, so the inner wing shrinks towards 62.5 62.5: an x
        // of 98 becomes 88.06. The golden wing stays visible as a rim.
        sketch.Pair(wing, Gold, 3).Pair(Within(wing), paint.Wing);
        // Steps 1 and 3 put the star at 79 56. As step 4 has none, the higher place is for step 5
        // and up, where the wing reaches higher.
        if (step is 1 or 3 or >= 5)
            sketch.Pair(step >= 4 ? Sketch.Star(82, 43, 7, 3.3f) : Sketch.Star(79, 56, 7, 3.3f), accent);
        sketch.Solid("M50 8Q74 28 70 56Q68 72 62 81H38Q32 72 30 56Q26 28 50 8Z", paint.Hull, 6)
            .Flat("M35.5 68Q50 75 64.5 68L61 77.5H39Z", Gold)
            .Solid("M50 8Q60 16 65 27Q50 34 35 27Q40 16 50 8Z", gold, 3)
            .Solid("M37 41Q50 34 63 41Q65 56 50 60Q35 56 37 41Z", paint.Glass, 3)
            .Flat("M41 43.5Q46 40 51 40L44 53Q40 49 41 43.5Z", White, 0.9f);
        if (step >= 2)
            sketch.Solid(Sketch.Star(50, 70, 8, 3.8f), step == Sun ? gold : 0xFFF6D0u, 0);
        if (step >= 5)
        {
            sketch.Solid("M35 18L30 0L42 7L50 -2L58 7L70 0L65 18Q50 12 35 18Z", Gold, 2)
                .Flat(Sketch.Circle(50, 9, 3), 0xE8304A)
                .Dots(0x4FB4F2, 2, [new(62, 11)]);
        }
        if (step >= 6)
            sketch.Pair(Sketch.Star(91, 12, 7, 3), White);
        sketch.Light("M36 62Q33.5 54 34 47", 3.2f);
    }

    // Behind the head, so that wings and rays never cross.
    static void DrawHalo(Sketch sketch, int step)
    {
        // The division is of whole numbers, so rays come in pairs: 9 up to step 2, 9 + 2 * 1 = 11
        // at step 3, 13 at 4 and 5, 15 at 6 and 7.
        var halo = step == 0
            ? Sketch.Circle(50, 34, 30)
            : Sketch.Star(50, 34, step < 3 ? 33 : 35, step < 5 ? 28 : 25, step < 3 ? 9 : 9 + 2 * (step / 2));
        sketch.Solid(halo, step == Sun ? 0xFF9F2Eu : Gold, 2).Flat(Sketch.Circle(50, 34, 23), step == Sun ? 0xFFF0B8u : 0xFFEBAAu);
    }
}
