/*
 * Draws large pictures for the offer cards from simple shapes. Each is built once, when the class
 * is first used, and then shared by the cards that show it. Shapes are laid down in order, so a
 * later one covers an earlier one.
 */
namespace Fairground.Runtime;

/// <summary>What the offers show large.</summary>
public static class OfferPictures
{
    /// <summary>A film that isn't shown.</summary>
    public static Picture NoAds { get; } = new Sketch()
        .Solid(Sketch.Box(8, 22, 84, 58, 12), 0x9A7BF0)
        .Solid("M35 36Q35 28 42 32L70 47Q76 51 70 55L42 71Q35 74 35 67Z", 0xFFFFFF, shade: 3)
        .Bar("M14 14L86 88", 0xFF6B5E, 7)
        .ToPicture("no ads");

    /// <summary>
    /// The balls sit on the tips of the first shape, one unit higher: the tip at 50,18 has its
    /// circle at 50,17. Whoever moves a tip has to move its ball.
    /// </summary>
    public static Picture Crown { get; } = new Sketch()
        .Solid("M12 30L32 50L50 18L68 50L88 30L80 78H20Z", 0xFFC531)
        .Solid(Sketch.Box(18, 74, 64, 14, 5), 0xFFB01F, shade: 3)
        .Solid(Sketch.Circle(50, 17, 8), 0xFF5D7A, shade: 3)
        .Solid(Sketch.Circle(12, 29, 7), 0x4FBDF5, shade: 3)
        .Solid(Sketch.Circle(88, 29, 7), 0x4FBDF5, shade: 3)
        .Light("M28 56L33 70")
        .ToPicture("crown");

    /// <summary>A picture that somebody likes.</summary>
    public static Picture Social { get; } = new Sketch()
        .Solid(Sketch.Box(10, 14, 66, 72, 10), 0xFFF1DC, shade: 5)
        .Flat(Sketch.Box(18, 22, 50, 42, 5), 0x7AD0FA)
        .Flat("M18 64V52L32 38L46 52L54 45L68 57V64Z", 0x62D26B)
        .Flat(Sketch.Circle(56, 33, 6), 0xFFC531)
        .Solid("M72 90C54 78 49 70 49 62C49 49 67 47 72 58C77 47 95 49 95 62C95 70 90 78 72 90Z", 0xFF5D7A, shade: 4)
        .ToPicture("social");
}
