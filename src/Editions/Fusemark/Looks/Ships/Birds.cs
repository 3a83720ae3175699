/*
 * Draws a bird onto a sketch, with more and longer feathers at higher steps. Draw works from back
 * to front, so the body covers the roots of the wings and tail. Feathers computes the outline of
 * one right wing as path text, and Pair puts it on both sides.
 */
using System.Globalization;
using System.Text;

namespace Fairground.Fusemark;

/// <summary>Birds: wide wings whose feathers multiply, a beak, a tail.</summary>
static class Birds
{
    const uint Beak = 0xFFAA2B;

    static readonly string[] tails =
    [
        "M45 76L36 92L50 88L64 92L55 76Z",
        "M45 74L30 90Q40 96 50 91Q60 96 70 90L55 74Z",
        "M45 74L30 90Q40 96 50 91Q60 96 70 90L55 74Z",
        "M45 74L24 88L33 93L38 99L50 93L62 99L67 93L76 88L55 74Z",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        var isLarge = step >= 4;
        sketch.Fires(isLarge ? 64 : 68, isLarge ? 82 : 62, 5.5f, paint);
        if (isLarge)
            sketch.Pair(Feathers(3, 50, 44, 74, 56), paint.Trim, 3);
        // Steps past the end of the list keep the last tail.
        sketch.Solid(tails[Math.Min(step, tails.Length - 1)], paint.Wing, 4);
        // Whole-number division adds a feather at every second step: 3 at step 0, 4 at step 2, 5
        // from step 4 on. The first angle also falls from -18 to -42 by step 4, which lifts the
        // wing, as heights count downward.
        sketch.Pair(Feathers(Math.Min(3 + step / 2, 5), 37 + 1.8f * step, -18 - 6 * step, 34, 42), paint.Wing, 5);
        if (step >= 1)
            sketch.Pair(Feathers(2 + step / 3, 20 + step, -18 - 5 * step, 30, 43), paint.Trim, 2);
        if (step >= 5)
            sketch.Pair("M53 16Q58 1 72 0Q67 6 67 11Q73 11 76 15Q66 18 58 25Z", paint.Trim, 2);
        else if (step >= 2)
            sketch.Pair("M54 16Q62 4 71 7Q65 12 62 23Z", paint.Trim, 2);
        sketch.Solid("M50 13Q70 18 68 42Q66 66 56 83H44Q34 66 32 42Q30 18 50 13Z", paint.Hull, 6)
            .Flat("M50 46Q63 52 54 78H46Q37 52 50 46Z", paint.Trim, 0.9f)
            .Solid("M50 3L58 20Q50 25 42 20Z", Beak, 2)
            .Eyes(9, 32, step == 2 ? 8.5f : 6.5f);
        if (step >= 6)
            sketch.Solid("M50 52L57 61L50 73L43 61Z", 0xFF5C8A, 2);
        sketch.Light("M36.5 55Q35 49 35.5 44", 3);
    }

    /// <summary>A right wing: feathers spread between two angles, counted clockwise from the right.</summary>
    static string Feathers(int count, float length, float first, float last, float shoulder)
    {
        var path = new StringBuilder();
        path.Append(CultureInfo.InvariantCulture, $"M56 {shoulder - 8}");
        var turn = (last - first) / count;
        for (var i = 0; i < count; i++)
        {
            // Each feather is 7 percent shorter than the first: 37, then about 34.4, then 31.8.
            var reach = length * (1 - 0.07f * i);
            // A curve runs out to the tip near the feather's middle, then a line cuts back to 78
            // percent of its length, which makes the notch before the next one.
            path.Append('Q').Append(At(i - 0.1f, reach)).Append(' ')
                .Append(At(i + 0.45f, reach)).Append('L').Append(At(i + 0.95f, reach * 0.78f));
        }
        return path.Append(CultureInfo.InvariantCulture, $"L56 {shoulder + 12}Z").ToString();

        string At(float feather, float reach)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(first + turn * feather));
            // Angle 0, reach 37 and shoulder 42 give "95 42". The invariant culture matters, since
            // a decimal comma would break the path.
            return string.Create(CultureInfo.InvariantCulture, $"{58 + reach * cos:0.#} {shoulder + reach * sin:0.#}");
        }
    }
}
