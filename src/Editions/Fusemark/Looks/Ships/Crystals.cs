/*
 * Draws one ship of the crystal family into a sketch, at the step its caller gives. Draw paints
 * from back to front: flames, splinters, a golden rim, then the hull and the gem on it, so moving
 * a call changes what covers what. Most parts appear from a certain step on, while the splinter
 * table gives one more pair per step until its six are used up. DrawSplinter and DrawHull each lay
 * facets over a fill and the outline over both.
 */
using System.Globalization;

namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Crystals: facets, then more and more splinters that fly along.</summary>
static class Crystals
{
    const string Hull = "M50 4L72 30L64 78H36L28 30Z";

    /// <summary>Their tip, right edge, foot and left edge.</summary>
    static readonly float[][] splinters =
    [
        [72, 44, 84, 60, 78, 84, 66, 74], [86, 34, 95, 50, 89, 66, 80, 52], [74, 12, 82, 26, 77, 40, 69, 28],
        [90, 68, 98, 78, 92, 92, 84, 82], [88, 6, 95, 17, 90, 29, 83, 18], [60, 82, 68, 88, 64, 99, 56, 92],
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        sketch.Fire(50, 78, 8, paint);
        if (step >= 1)
            sketch.Fires(68, 80, 5, paint);
        // Step 0 takes one splinter and step 5 all six. Take stops at the end of the table, so
        // step 6 asks for seven and still gets six.
        foreach (var (i, splinter) in splinters.Take(step + 1).Index())
        {
            DrawSplinter(sketch, splinter, i % 2 == 0 ? paint.Wing : paint.Hull);
            var (tip, right, foot, left) = (100 - splinter[0], 100 - splinter[2], 100 - splinter[4], 100 - splinter[6]);
            // Mirroring swaps left and right, so the two edges trade places in the list. Without
            // that, DrawSplinter would lighten the right half. The first splinter becomes 28 44,
            // 34 74, 22 84, 16 60.
            DrawSplinter(
                sketch, [tip, splinter[1], left, splinter[7], foot, splinter[5], right, splinter[3]], i % 2 == 0 ? paint.Wing : paint.Hull);
        }
        if (step >= 6)
            sketch.Limbs("M50 92Q92 90 95 54", Gold, 2.4f);
        DrawHull(sketch, paint.Hull);
        if (step >= 3)
            sketch.Solid("M30 66H70L66 78H34Z", step >= 6 ? Gold : 0xE6ECFA, 3);
        sketch.Solid(step switch
        {
            0 or 1 => "M50 40L57 49L50 60L43 49Z",
            2 or 3 => "M50 38L59 46V55L50 63L41 55V46Z",
            _ => Sketch.Star(50, 51, 14, 6.5f, 4),
        }, step >= 4 ? Gold : White, 2);
        if (step >= 5)
            sketch.Solid(Sketch.Circle(50, 51, 4), paint.Hull, 0).Dots(Ink, 2.2f, [new(61, 72)]);
    }

    static void DrawHull(Sketch sketch, uint color) => sketch
        .Solid(Hull, color, 0)
        .Flat("M50 4L28 30L42 36Z", White, 0.55f)
        .Flat("M28 30L42 36L40 78H36Z", White, 0.25f)
        .Flat("M50 4L72 30L58 36Z", Ink, 0.12f)
        .Flat("M72 30L58 36L60 78H64Z", Ink, 0.26f)
        .Stroke("M42 36L50 4L58 36M28 30L42 36H58L72 30M42 36L40 77M58 36L60 77", Ink, 1.8f, 0.55f)
        .Line(Hull);

    static void DrawSplinter(Sketch sketch, float[] at, uint color)
    {
        // The invariant culture keeps a point in fractions, where a decimal comma would break the
        // path.
        var outline = string.Create(CultureInfo.InvariantCulture, $"M{at[0]} {at[1]}L{at[2]} {at[3]}L{at[4]} {at[5]}L{at[6]} {at[7]}Z");
        var left = string.Create(CultureInfo.InvariantCulture, $"M{at[0]} {at[1]}L{at[6]} {at[7]}L{at[4]} {at[5]}Z");
        sketch.Solid(outline, color, 0).Flat(left, White, 0.45f).Line(outline);
    }
}
