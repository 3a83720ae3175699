/*
 * Draws a flat icon for each of the six skins and registers it as a resource. Each Sketch is a
 * chain of paths in which later shapes cover earlier ones, so the order of calls matters; y grows
 * downwards. The resource names must match the icon names that ReferenceUnitQuiblo.Complete
 * derives, such as units.cat.icon.
 */
namespace Fairground.Quiblo;

/// <summary>The skins as they stand in lists.</summary>
static class Pictures
{
    const uint Ink = 0x2A2150;

    /// <summary>
    /// The circle's line follows the stripe, so that the rim runs over the stripe's ends at y 11
    /// and 89.
    /// </summary>
    [Resource("units.ball.icon")]
    static Picture Ball() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 40), 0xFFD32B)
        .Stroke("M52 11Q40 50 52 89", 0xFFFFFF, 9)
        .Line(Sketch.Circle(50, 50, 40))
        .Eyes(31, 65, 52, 7)
        .Light("M20 42A31 31 0 0 1 33 24")
        .ToPicture("ball");

    /// <summary>
    /// The beak begins at x 80 and the head, drawn after it, reaches to 61 + 22 = 83, which hides
    /// the beak's root.
    /// </summary>
    [Resource("units.duck.icon")]
    static Picture Duck() => new Sketch()
        .Solid("M12 50Q20 55 30 51Q40 46 62 52Q84 56 83 68Q80 89 48 89Q14 88 12 50Z", 0xFFE04A)
        .Solid("M80 32Q96 31 94 40Q90 48 76 46Z", 0xFF8A2A, shade: 4)
        .Solid(Sketch.Circle(61, 35, 22), 0xFFE04A)
        .Solid("M28 62Q46 56 57 66Q50 80 38 77Q29 73 28 62Z", 0xFFC928, shade: 4)
        .Eye(68, 31, 6)
        .Light("M46 33A15 15 0 0 1 55 20")
        .ToPicture("duck");

    [Resource("units.ladybird.icon")]
    static Picture Ladybird() => new Sketch()
        .Stroke("M42 18Q38 8 30 8M58 18Q62 8 70 8", Ink, 5)
        .Solid(Sketch.Circle(50, 28, 17), 0x3B3358, shade: 4)
        .Solid(Sketch.Ellipse(50, 58, 37, 33), 0xF2433B)
        .Stroke("M50 26V90", Ink, 5)
        .Flat(Sketch.Circle(32, 48, 7.5f) + Sketch.Circle(68, 48, 7.5f) + Sketch.Circle(31, 70, 7.5f) + Sketch.Circle(69, 70, 7.5f), Ink)
        .Light("M21 55A29 25 0 0 1 32 37")
        .ToPicture("ladybird");

    /// <summary>
    /// The tail comes before the body, which covers the place where they join.
    /// </summary>
    [Resource("units.whale.icon")]
    static Picture Whale() => new Sketch()
        .Bar("M44 29V18M44 18Q43 8 33 10M44 18Q45 8 55 10", 0xBFEFFF, 4)
        .Solid("M72 56Q80 48 78 36Q70 34 69 27Q79 25 84 32Q89 24 97 27Q96 36 89 38Q92 64 74 78Z", 0x2C8AD8, shade: 4)
        .Solid("M8 58Q10 32 44 32Q74 33 84 62Q76 88 44 88Q10 88 8 58Z", 0x3FA7F5)
        .Flat("M11 66Q30 76 62 70Q66 78 58 83Q51 86 44 86Q16 86 11 66Z", 0xE8F7FF)
        .Eye(27, 56, 6)
        .Light("M18 50A26 22 0 0 1 32 38")
        .ToPicture("whale");

    [Resource("units.cat.icon")]
    static Picture Cat() => new Sketch()
        .Solid("M13 14Q14 7 21 11L42 24H58L79 11Q86 7 87 14L89 55Q88 88 50 88Q12 88 11 55Z", 0xFF9C4A)
        .Stroke("M50 26V37M39 27V34M61 27V34", 0xD9702A, 6)
        .Flat(Sketch.Ellipse(50, 68, 19, 13), 0xFFF3E3)
        .Flat("M44 59H56L50 66Z", 0xF0607A)
        .Stroke("M50 66V70Q44 76 39 71M50 70Q56 76 61 71", Ink, 3.5f)
        .Eyes(30, 70, 50, 7)
        .Light("M20 46V26")
        .ToPicture("cat");

    /// <summary>
    /// The ring is an open path: both ends lie just inside the planet's edge, about 28 and 31 from
    /// its middle, so the stretch behind the planet is simply left out.
    /// </summary>
    [Resource("units.planet.icon")]
    static Picture Planet() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 31), 0x9B6BF2)
        .Stroke("M24 38Q48 46 74 32", 0xC79BFF, 7)
        .Bar("M22 47Q4 62 10 69Q20 79 54 64Q92 46 91 34Q89 26 74 31", 0xFFC65C, 7)
        .Eyes(39, 60, 49, 6)
        .Light("M28 43A23 23 0 0 1 38 29")
        .ToPicture("planet");

    static Sketch Eyes(this Sketch sketch, float left, float right, float y, float size) =>
        sketch.Eye(left, y, size).Eye(right, y, size);

    /// <summary>
    /// Everything scales with the size. An eye at (31, 52) of size 7 is 7 by 8.4 in radius, with
    /// its glint up and to the right at (33.1, 49.2).
    /// </summary>
    static Sketch Eye(this Sketch sketch, float x, float y, float size) => sketch
        .Flat(Sketch.Ellipse(x, y, size, size * 1.2f), Ink)
        .Flat(Sketch.Circle(x + size * 0.3f, y - size * 0.4f, size * 0.38f), 0xFFFFFF);
}
