namespace Fairground.Runtime;

/// <summary>What the shared windows show large.</summary>
static class OfferPictures
{
    /// <summary>A film that isn't shown.</summary>
    public static Picture NoAds { get; } = new Sketch()
        .Solid(Sketch.Box(8, 22, 84, 58, 12), 0x9A7BF0)
        .Solid("M35 36Q35 28 42 32L70 47Q76 51 70 55L42 71Q35 74 35 67Z", 0xFFFFFF, shade: 3)
        .Bar("M14 14L86 88", 0xFF6B5E, 7)
        .ToPicture("no ads");

    /// <summary>Something new, still wrapped.</summary>
    public static Picture Present { get; } = new Sketch()
        .Solid(Sketch.Box(16, 44, 68, 46, 7), 0x4FBDF5)
        .Solid(Sketch.Box(10, 32, 80, 19, 7), 0x7AD0FA, shade: 4)
        .Solid("M42 32H58V90H42Z", 0xFF7A8A, shade: 4)
        .Solid("M50 32C28 33 16 15 28 10C39 6 47 20 50 32C53 20 61 6 72 10C84 15 72 33 50 32Z", 0xFF7A8A, shade: 3)
        .Light("M24 58V76")
        .ToPicture("present");

    /// <summary>A picture that somebody likes.</summary>
    public static Picture Social { get; } = new Sketch()
        .Solid(Sketch.Box(10, 14, 66, 72, 10), 0xFFF1DC, shade: 5)
        .Flat(Sketch.Box(18, 22, 50, 42, 5), 0x7AD0FA)
        .Flat("M18 64V52L32 38L46 52L54 45L68 57V64Z", 0x62D26B)
        .Flat(Sketch.Circle(56, 33, 6), 0xFFC531)
        .Solid("M72 90C54 78 49 70 49 62C49 49 67 47 72 58C77 47 95 49 95 62C95 70 90 78 72 90Z", 0xFF5D7A, shade: 4)
        .ToPicture("social");

    /// <summary>The way out.</summary>
    public static Picture Door { get; } = new Sketch()
        .Solid(Sketch.Box(20, 8, 50, 82, 6), 0xB98ADF)
        .Solid("M20 8L54 20V96L20 88Z", 0xFFC531, shade: 4)
        .Flat(Sketch.Circle(46, 57, 4), 0x2A2150)
        .Bar("M66 50H90M80 38L92 50L80 62", 0x62D26B, 7)
        .ToPicture("door");
}
