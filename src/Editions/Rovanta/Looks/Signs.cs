namespace Fairground.Rovanta;

/// <summary>What a vehicle can do, as small pictures.</summary>
static class Signs
{
    const uint Ink = 0x2A2150;

    /// <summary>A speedometer.</summary>
    [Resource("UI/Icons/Settings/settings.speed.icon")]
    static Picture Speed() => new Sketch()
        .Solid("M10 74A40 40 0 1 1 90 74Q50 62 10 74Z", 0xFFF3DC)
        .Stroke("M24 60L30 57M32 38L37 43M50 30V37M68 38L63 43", Ink, 5)
        .Bar("M50 62L70 46", 0xF0503C, 5)
        .Solid(Sketch.Circle(50, 62, 8), 0x3AA7F0, shade: 3)
        .ToPicture("speed");

    /// <summary>A flash: how soon it is fast.</summary>
    [Resource("UI/Icons/Settings/settings.accelerate.icon")]
    static Picture Start() => new Sketch()
        .Solid("M58 8L20 56H45L36 92L80 40H53Z", 0xFFC531)
        .ToPicture("start");

    /// <summary>A disc between two blocks.</summary>
    [Resource("UI/Icons/Settings/settings.reduction.icon")]
    static Picture Brakes() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 33), 0xDCE3F4)
        .Solid(Sketch.Circle(50, 50, 12), 0x8A94B8, shade: 3)
        .Solid("M62 10Q88 20 92 50Q92 66 82 74L68 64Q76 50 70 38Q64 28 56 26Z", 0xF0503C)
        .ToPicture("brakes");
}
