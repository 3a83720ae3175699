/*
 * Holds the palette of this edition and builds the look of its interface from it. Look fills its
 * surfaces from the named colours and from GameLooks, and Raised derives a whole button, edge and
 * outline included, from one colour.
 */
namespace Fairground.Noxhall;

/// <summary>A farm at night. Amber is light and whoever mends it; red is the hunter.</summary>
static class Theme
{
    /// <summary>
    /// Scheme and Look read these at each call, so a change here reaches both.
    /// </summary>
    public static readonly Color
        Amber = Color.Hex(0xE8A33C), Red = Color.Hex(0xD8503C), Night = Color.Hex(0x131A2C), Cream = Color.Hex(0xF6E9D0);

    /// <summary>
    /// Built anew at each read, as Look is: changing a returned object doesn't change the theme.
    /// </summary>
    public static ColorSchemeNoxhall Scheme => new() { Positive = Color.Hex(0x5AE085), Negative = Red, Neutral = Color.White };

    /// <summary>
    /// Main goes through Raised, so its gradient and outline follow Accent, as both start from
    /// Amber.
    /// </summary>
    public static UiLook Look => new()
    {
        Accent = Amber,
        Active = Color.Hex(0xFFC766),
        Ink = Color.Hex(0x2A2130),
        Deep = Night,
        Paper = Cream,
        Top = Color.Hex(0x1B2540),
        Bottom = Color.Hex(0x2B2A45),
        Button = new(
            new BoxLook(Color.Hex(0x3A4C88), Color.Hex(0x24305C))
            {
                Radius = 32,
                Border = 3,
                BorderColor = Color.Hex(0x4C63A8),
                Lip = 6,
                Shadow = 10,
            },
            Color.White,
            new() { Outline = 4, OutlineColor = Night }),
        Main = Raised(Amber),
        Panel = new(GameLooks.Plate with { Radius = 44 }, Color.White),
        Slot = new(new BoxLook(GameLooks.Deep) { Radius = 28 }, Color.White),
    };

    /// <summary>Large and bright, with white letters.</summary>
    public static UiSurface Raised(Color color) => new(
        new BoxLook(color.Lighter(0.16f), color) { Radius = 40, Lip = 12, Sheen = 0.2f, Shadow = 16 },
        Color.White,
        new() { Outline = 5, OutlineColor = color.Lighter(-0.55f) });
}
