/*
 * Draws the pictures for the garden's buttons as vector sketches, painted in the order of their
 * calls, so that later shapes cover earlier ones. The public pictures are made once, when the
 * class is first used, and are taken by property. The sickle and the two button faces are reached
 * by the resource path in their attribute instead. Both faces come from Face, which gets its
 * darker rim from Shaded.
 */
namespace Fairground.Grovil;

/// <summary>Signs of the garden's buttons.</summary>
static class DockIcons
{
    const uint Wood = 0xC98A4B, Dark = 0x9A5F35, Cream = 0xFFF1DC, Red = 0xF2594B, Gold = 0xFFC531, Green = 0x62C24A;

    /// <summary>
    /// The second leaf is the first one mirrored about x = 50: 12 becomes 88, and 14 becomes 86.
    /// Change both or they no longer match.
    /// </summary>
    public static Picture Sprout { get; } = new Sketch()
        .Solid("M10 88Q14 66 50 66Q86 66 90 88Z", 0x9A623F, 5)
        .Bar("M50 70V44", 0x58B548, 6)
        .Solid("M50 46Q14 48 12 18Q46 14 50 46Z", 0x86DB5C, 5)
        .Solid("M50 46Q86 48 88 18Q54 14 50 46Z", 0x86DB5C, 5)
        .Light("M24 28Q30 26 36 30")
        .ToPicture("sprout");

    public static Picture Stall { get; } = new Sketch()
        .Solid("M16 40H84V88H16Z", 0xFFE0AE, 5)
        .Solid("M10 62H90V88H10Z", Wood, 5)
        .Solid(Awning, Red, 4)
        .Flat("M28 16H44L42 43Q34 48 26 42ZM60 16H76L78 42Q68 48 58 43Z", 0xFFFFFF)
        .Line(Awning)
        .Solid(Sketch.Circle(32, 62, 8), 0xFF9430, 2)
        .Solid(Sketch.Circle(50, 60, 8), Green, 2)
        .Solid(Sketch.Circle(68, 62, 8), 0xF2487A, 2)
        .ToPicture("stall");

    /// <summary>
    /// Used twice by Stall: filled first, then outlined again after the white stripes, which would
    /// otherwise lie over its edge.
    /// </summary>
    const string Awning = "M8 16H92L96 40Q88 52 76 42Q64 54 50 42Q36 54 24 42Q12 52 4 40Z";

    public static Picture Quests { get; } = new Sketch()
        .Solid("M22 14H70Q80 14 80 26V74H34V82Q34 88 26 88Q18 88 18 80V22Q18 14 22 14Z", Cream)
        .Solid("M34 74H88Q88 88 78 88H26Q34 88 34 74Z", 0xF0C98E, 3)
        .Stroke("M32 33L37 38L46 28M32 53L37 58L46 48", Green, 6)
        .Stroke("M54 34H68M54 54H68", 0xB98A5C, 5)
        .ToPicture("quests");

    public static Picture Book { get; } = new Sketch()
        .Solid(Sketch.Box(14, 12, 72, 76, 9), Green)
        .Solid(Sketch.Box(26, 20, 54, 60, 5), Cream, 4)
        .Solid("M53 68V50M53 52Q36 52 36 34Q52 34 53 50Q56 30 72 32Q70 50 53 52Z", 0x4DB24A, 2)
        .Light("M20 26V60")
        .ToPicture("book");

    /// <summary>
    /// The handle comes first, so that the basket, beginning at 42, covers its ends at 44.
    /// </summary>
    public static Picture Basket { get; } = new Sketch()
        .Bar("M30 44Q30 12 50 12Q70 12 70 44", Dark, 6)
        .Solid("M8 42H92L82 84Q80 90 74 90H26Q20 90 18 84Z", 0xF0B868)
        .Stroke("M14 58H86M18 73H82M34 44L40 88M66 44L60 88M50 44V88", Dark, 4)
        .Light("M18 50H34")
        .ToPicture("basket");

    /// <summary>
    /// Four days are squares; the tick takes the place of the fifth.
    /// </summary>
    public static Picture Calendar { get; } = new Sketch()
        .Solid(Sketch.Box(12, 18, 76, 70, 11), Cream)
        .Solid("M12 42V29Q12 18 23 18H77Q88 18 88 29V42Z", Red, 4)
        .Bar("M32 12V24M68 12V24", 0xB9C9E0, 5)
        .Flat("M24 52h12v10h-12zM44 52h12v10h-12zM64 52h12v10h-12zM24 68h12v10h-12z", 0xE2C9A4)
        .Stroke("M44 72L51 79L66 63", Green, 7)
        .ToPicture("calendar");

    [Resource($"{YardPictures.Elements}/icon_sickle")]
    static Picture Sickle() => new Sketch()
        .Solid("M30 66Q14 20 58 10Q88 10 92 40Q78 22 58 26Q34 32 42 62Z", 0xD5E0F0, 4)
        .Bar("M32 70L20 90", Wood, 10)
        .Light("M32 40Q36 22 54 17")
        .ToPicture("sickle");

    /// <summary>The ground of the button that changes between picking and planting.</summary>
    [Resource($"{YardPictures.Elements}/button_square_yellow")]
    static Picture Yellow() => Face("yellow button", 0xFF9426);

    [Resource($"{YardPictures.Elements}/button_square_green")]
    static Picture GreenFace() => Face("green button", Green);

    /// <summary>
    /// The dark box reaches down to 200 and the bright one over it to 180, which leaves a rim of 20
    /// below. The pale shine goes on last.
    /// </summary>
    static Picture Face(string name, uint color) => new Sketch(300, 200, 0)
        .Flat(Sketch.Box(2, 6, 296, 194, 56), Shaded(color))
        .Flat(Sketch.Box(2, 2, 296, 178, 56), color)
        .Flat("M40 14H260Q284 18 286 60Q150 84 14 60Q16 18 40 14Z", 0xFFFFFF, 0.22f)
        .ToPicture(name);

    /// <summary>
    /// Takes five eighths of each channel, a half plus an eighth. The masks drop the bits that a
    /// shift carries over from the neighbouring channel, and as 127 + 31 is 158, no sum runs over.
    /// 0xFF9426 becomes 0x9E5C17.
    /// </summary>
    static uint Shaded(uint color) => (color >> 1 & 0x7F7F7F) + (color >> 3 & 0x1F1F1F);
}
