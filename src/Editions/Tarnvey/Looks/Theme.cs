namespace Fairground.Tarnvey;

/// <summary>A canyon town late in the afternoon: sand, leather and olive.</summary>
static class Theme
{
    public static readonly Color
        Olive = Color.Hex(0x8DB01E), Brick = Color.Hex(0xE2452C), Gold = Color.Hex(0xF5BE4A), Leather = Color.Hex(0x4A3226),
        Cream = Color.Hex(0xFBEFD6), Dark = Color.Hex(0x33211A);

    /// <summary>The sides of a match by their numbers. The player's own is the first.</summary>
    public static readonly Color[] Sides = [Olive, Brick];

    /// <summary>For what is written right over the town.</summary>
    public static TextLook Outlined => new() { Outline = 4, OutlineColor = Dark, ShadowDrop = 2.5f, ShadowColor = Dark };

    /// <summary>Below it, where the town would make it hard to read.</summary>
    public static BoxLook Plate => new(Leather.Lighter(0.14f).WithAlpha(0.72f), Leather.WithAlpha(0.72f))
    {
        Radius = 22,
        Sheen = 0.22f,
        Border = 3,
        BorderColor = Leather.Lighter(-0.35f).WithAlpha(0.72f),
    };

    public static UiLook Look => Plain with { Button = new UiSurface(Plain.Raised(Color.Hex(0xFBEBCB)), Plain.Ink) };

    static UiLook Plain => new()
    {
        Accent = Olive,
        Active = Color.Hex(0xE39A3B),
        Ink = Color.Hex(0x5B3B28),
        Deep = Leather,
        Paper = Color.Hex(0xF9E9CC),
        Top = Color.Hex(0xF7DCAE),
        Bottom = Color.Hex(0xE2A56B),
        Radius = 34,
    };
}
