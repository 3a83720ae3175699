/*
 * Draws the alert pictures in code, each registered under a resource key that an alert names in
 * its Icon, so a key changed here must change there too. Coordinates stay between 0 and 100.
 */
namespace Fairground.Noxhall;

/// <summary>What was heard, as a sign.</summary>
static class AlertSigns
{
    const uint Blood = 0xE8505A, Bone = 0xF6E9D0, Amber = 0xFFC24A;

    /// <summary>
    /// The key that SimpleAlert starts with as its Icon.
    /// </summary>
    [Resource("alerts.fear.icon")]
    static Picture Fear() => new Sketch()
        .Solid(Sketch.Circle(50, 50, 42), Bone)
        .Flat(Sketch.Circle(34, 40, 8), 0x2A2040)
        .Flat(Sketch.Circle(66, 40, 8), 0x2A2040)
        .Flat("M34 74Q34 56 50 56Q66 56 66 74Q50 82 34 74Z", 0x2A2040)
        .ToPicture("fear");

    [Resource("alerts.pain.icon")]
    static Picture Pain() => new Sketch()
        .Solid("M50 6Q84 50 84 66Q82 94 50 94Q18 94 16 66Q16 50 50 6Z", Blood)
        .Light("M32 62Q34 78 48 82")
        .ToPicture("pain");

    [Resource("alerts.explosion.icon")]
    static Picture Explosion() => new Sketch()
        .Solid("M50 4L60 30L88 16L76 42L98 54L74 62L84 92L56 76L40 98L36 72L6 78L24 56L4 38L32 36L26 10L46 28Z", Amber)
        .ToPicture("explosion");
}
