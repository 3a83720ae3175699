namespace Fairground.Noxhall;

/// <summary>A farm at night. Amber is light and whoever mends it; red is the hunter.</summary>
static class Theme
{
    public static readonly Color Amber = Color.Hex(0xE8A33C), Red = Color.Hex(0xD8503C), Night = Color.Hex(0x131A2C), Cream = Color.Hex(0xF6E9D0);

    public static UiLook Look => new()
    {
        Accent = Amber,
        Active = Color.Hex(0xFFC766),
        Ink = Color.Hex(0x2A2130),
        Deep = Night,
        Paper = Cream,
        Top = Color.Hex(0x1B2540),
        Bottom = Color.Hex(0x2B2A45),
    };
}
