/*
 * Draws one ship of the fish family into a sketch, from back to front: flames and fins first, then
 * the body over their roots, then markings and eyes. Not each part stays once it has come: spots,
 * lure and gills belong to certain steps, while the lower fins, the back fin and the crown stay
 * from their step on.
 */
namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Fish: eyes, stripes, more and more fins.</summary>
static class Fish
{
    static readonly string[] fins =
    [
        "M66 36Q86 40 86 58Q76 54 66 56Z",
        "M66 30Q92 34 94 62Q80 54 66 56Z",
        "M66 26Q88 24 96 50L86 50L88 60L66 54Z",
        "M66 26Q88 24 96 50L86 50L88 60L66 54Z",
        "M66 22Q90 16 98 44L90 44L92 55L82 52L82 62L66 54Z",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        sketch.Fires(60, 80, 5, paint).Pair("M50 68Q64 72 78 94Q62 90 50 84Z", paint.Wing, 4);
        if (step >= 2)
            sketch.Pair("M62 56Q80 58 84 78Q72 74 60 70Z", paint.Wing, 3);
        // Five shapes serve all steps: from step 4 on, Math.Min holds the index at the last one.
        sketch.Pair(fins[Math.Min(step, fins.Length - 1)], paint.Wing, 4);
        sketch.Solid("M50 8C72 14 78 40 64 66Q60 74 58 80H42Q40 74 36 66C22 40 28 14 50 8Z", paint.Hull, 6);
        // Stripes follow the round of the belly.
        if (step != 1)
            sketch.Flat("M28.5 43Q50 52 71.5 43L70 51Q50 60 30 51Z", paint.Trim);
        sketch.Flat("M36.5 66Q50 72 63.5 66L60.5 73Q50 77 39.5 73Z", paint.Trim);
        // Dots mirrors each place at x 50, so the one at 58 also gives 42, while those at 50 fall
        // on themselves.
        if (step is 1 or 5)
            sketch.Dots(paint.Trim, 3.6f, new(50, 44), new(58, 52), new(50, 60));
        if (step == 3)
            sketch.Stroke("M50 8Q50 -2 60 5", Ink, 3).Solid(Sketch.Circle(63, 8, 5), 0xFFF27A, 0);
        if (step >= 4)
            sketch.Flat("M50 42Q56 54 52 68H48Q44 54 50 42Z", step == 4 ? 0x46587Cu : paint.Wing);
        // The gills of the shark.
        if (step == 4)
            sketch.Stroke("M66 41Q63 45 64 50M71 42Q68 46 69 51M34 41Q37 45 36 50M29 42Q32 46 31 51", Ink, 2);
        if (step >= 6)
            sketch.Solid("M39 16L37 3L45 9L50 1L55 9L63 3L61 16Q50 12 39 16Z", Gold, 2);
        sketch.Eyes(12.5f, 30, step >= 4 ? 6.5f : 7.5f).Light("M33 50Q29 40 31 33", 3);
    }
}
