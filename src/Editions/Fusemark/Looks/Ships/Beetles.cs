/*
 * Draws a beetle onto a sketch, richer with each step. Draw lays the shapes from back to front:
 * flames, glass wings or legs, head, wing cases, pattern, seam and eyes. Later shapes cover
 * earlier ones, so the order of the calls is part of the picture.
 */
using System.Numerics;

namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Beetles: wing cases with dots, feelers, then horns and wings of glass.</summary>
static class Beetles
{
    /// <summary>
    /// One entry for each of the steps 0 to 3; from step 4 on DrawHead draws horns instead.
    /// </summary>
    static readonly string[] feelers =
    [
        "M55 18Q58 8 66 6",
        "M56 18Q62 4 74 10",
        "M56 18Q72 12 70 2",
        "M58 20Q78 14 72 0",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        sketch.Fires(59, 84, 5.5f, paint);
        if (step >= 2)
            sketch.GlassWings("M68 42Q98 44 99 66Q90 82 66 68Z", paint.Glass);
        if (step >= 4)
            sketch.GlassWings("M66 60Q90 70 86 92Q70 92 58 78Z", paint.Glass);
        // Legs only show at steps 0 and 1, before the glass wings take their room.
        if (step < 2)
            sketch.Limbs("M74 46L86 38M77 58H91M73 70L85 79", paint.Wing, 2.5f);
        DrawHead(sketch, step, paint);
        sketch.Solid("M50 32Q79 32 79 60Q77 84 54 87L50 84L46 87Q23 84 21 60Q21 32 50 32Z", paint.Hull, 6);
        DrawPattern(sketch, step, paint.Trim);
        // Comes after the pattern, so that the seam stays visible between the two halves.
        sketch.Stroke("M50 34V84", Ink, 3.2f);
        if (step >= 6)
            sketch.Solid("M50 40L57 49L50 60L43 49Z", 0xFF5C8A, 2).Limbs("M79 60Q77 84 54 87", Gold, 1.8f);
        sketch.Eyes(7, 23, 5).Light("M27 57Q28 44 38 39", 3.5f);
    }

    static void DrawHead(Sketch sketch, int step, ShipPaint paint)
    {
        if (step < feelers.Length)
            sketch.Limbs(feelers[step], paint.Wing, 1.5f);
        else
        {
            // Step 4 has the smaller horns, later ones the large. They turn gold if the trim is
            // gold, else they match the head.
            sketch.Pair(step == 4 ? "M55 18Q72 16 66 2Q80 12 70 26Z" : "M55 20Q78 18 66 0Q88 8 80 22L86 24Q76 34 60 28Z",
                paint.Trim == Gold ? Gold : paint.Wing, 2);
        }
        if (step == 5)
            sketch.Solid("M45 18L50 -1L55 18Z", paint.Trim, 2);
        sketch.Solid(Sketch.Ellipse(50, 26, 17, 13), paint.Wing, 3);
    }

    static void DrawPattern(Sketch sketch, int step, uint color)
    {
        if (step is 3 or 5)
        {
            sketch.FlatPair("M77 53Q64 47 51.5 51V58Q64 54 78 61Z", color).FlatPair("M75 70Q64 64 51.5 67V73Q64 70 72 76Z", color);
            return;
        }
        // Steps 3 and 5 have left with stripes, so the last case serves step 4 and those from 6
        // on.
        Vector2[] dots = step switch
        {
            0 => [new(63, 48), new(66, 66)],
            1 => [new(60, 44), new(69, 55), new(60, 63), new(66, 74)],
            2 => [new(64, 50), new(63, 69)],
            _ => [new(62, 46), new(70, 57), new(61, 64), new(66, 75)],
        };
        // Patterns of two dots get larger ones than patterns of four.
        sketch.Dots(color, step switch { 0 => 5, 2 => 5.5f, _ => 4 }, dots);
    }
}
