/*
 * Draws one ship of the rocket family into a sketch. Flames, fins and boosters come first, so that
 * the hull covers their inner edges, and bands, nose, porthole and stars lie on top. The step
 * picks one of two hulls and a fin shape, and adds the other parts by thresholds.
 */
namespace Fairground.Fusemark;

using static ShipParts;

/// <summary>Tin rockets: fins, stripes, then boosters.</summary>
static class Rockets
{
    const string SmallHull = "M50 15Q69 32 66 58Q65 70 62 77H38Q35 70 34 58Q31 32 50 15Z";
    const string Hull = "M50 7Q70 26 67 54Q66 68 62 77H38Q34 68 33 54Q30 26 50 7Z";

    static readonly string[] fins =
    [
        "M62 56Q78 64 80 82L62 76Z",
        "M62 50Q82 60 86 84L62 76Z",
        "M62 46Q84 50 90 74L84 86L62 76Z",
        "M62 52L92 74L92 88L62 78Z",
    ];

    public static void Draw(Sketch sketch, int step, ShipPaint paint)
    {
        var (isSmall, hasBoosters) = (step < 2, step >= 3);
        sketch.Fire(50, 80, isSmall ? 6 : 8, paint);
        if (hasBoosters)
            sketch.Fires(74, 80, 5, paint);
        if (step >= 5)
            sketch.Pair("M64 34L90 58Q92 62 90 66L64 58Z", paint.Trim, 3);
        // Steps 0 to 3 each have fins of their own, and later ones keep the last.
        sketch.Pair(fins[Math.Min(step, fins.Length - 1)], paint.Wing, 4);
        if (hasBoosters)
            sketch.Pair("M74 42Q83 52 82 66L81 80H67L66 66Q66 52 74 42Z", paint.Trim, 3);
        sketch.Solid("M43 74H57L60 83H40Z", 0x6B6490, 2).Solid(isSmall ? SmallHull : Hull, paint.Hull, 6);
        if (step >= 1)
            sketch.Flat("M36 64H64L62.5 71H37.5Z", paint.Trim);
        // The cap's tip at y 7 is that of the larger hull. The small one begins at 15, so the cap
        // may not come before step 2.
        if (step >= 2)
            sketch.Solid("M50 7Q59 15 62.5 25H37.5Q41 15 50 7Z", paint.Trim, 3);
        sketch.Porthole(42, isSmall ? 10 : 9.5f, paint);
        if (step >= 4)
            sketch.Flat(Sketch.Star(50, 61, 6.5f, 3), White);
        if (step >= 6)
            sketch.Solid(Sketch.Circle(50, 6, 4), Gold, 1).Pair(Sketch.Star(74, 60, 5, 2.4f), Gold);
        sketch.Light(isSmall ? "M39 50Q37 38 43 28" : "M38 54Q36 42 39 31", 3.5f);
    }
}
