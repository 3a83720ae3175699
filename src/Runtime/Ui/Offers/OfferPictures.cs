namespace Fairground.Runtime;

/// <summary>What the shared windows show large.</summary>
public static class OfferPictures
{
    /// <summary>A film that isn't shown.</summary>
    public static Picture NoAds { get; } = new Sketch()
        .Solid(Sketch.Box(8, 22, 84, 58, 12), 0x9A7BF0)
        .Solid("M35 36Q35 28 42 32L70 47Q76 51 70 55L42 71Q35 74 35 67Z", 0xFFFFFF, shade: 3)
        .Bar("M14 14L86 88", 0xFF6B5E, 7)
        .ToPicture("no ads");
}
