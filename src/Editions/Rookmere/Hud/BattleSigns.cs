namespace Fairground.Rookmere;

/// <summary>What stands on the screen of a match.</summary>
static class BattleSigns
{
    public static Picture Clock { get; } = new Sketch()
        .Solid(Sketch.Circle(50, 52, 38), 0xFFF8EA)
        .Line("M50 30V52L66 62")
        .ToPicture("clock");

    /// <summary>Up, to be turned and tinted.</summary>
    public static Picture Pointer { get; } = new Sketch(line: 7).Solid("M50 6L86 90L50 70L14 90Z", 0xFFFFFF).ToPicture("pointer");

    /// <summary>To be tinted.</summary>
    public static Picture Dot { get; } = new Sketch().Solid(Sketch.Circle(50, 50, 40), 0xFFFFFF).ToPicture("dot");
}
