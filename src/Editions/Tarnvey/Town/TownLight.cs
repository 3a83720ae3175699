namespace Fairground.Tarnvey;

/// <summary>Late in the afternoon: a warm, low sun, and long blue shadows.</summary>
static class TownLight
{
    public static Daylight Afternoon => new()
    {
        Direction = new(0.5f, -0.95f, -0.62f),
        Sun = new(1, 0.86f, 0.62f),
        SunStrength = 1.02f,
        Sky = new(0.4f, 0.45f, 0.62f),
        Equator = new(0.36f, 0.33f, 0.42f),
        Ground = new(0.42f, 0.3f, 0.2f),
        FogStart = 42,
        FogEnd = 330,
        ShadowStrength = 0.9f,
        // Nobody sees more of them, and each metre costs time.
        ShadowReach = 70,
    };
}
