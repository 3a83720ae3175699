/*
 * Draws the chests from vector shapes and derives the looks of the boxes from the current UiLook.
 * The pictures are made once and shared, while Golden and Glow are worked out anew at each
 * reading, so only the looks follow a change of the current style.
 */
namespace Fairground.Runtime;

/// <summary>Chests, and how today's is marked.</summary>
static class DailyPictures
{
    const uint Wood = 0xC98347, Iron = 0xFFC531;

    public static Picture Closed { get; } = Chest("closed chest", Wood);

    /// <summary>For the day that brings most.</summary>
    public static Picture Grand { get; } = Chest("grand chest", 0x9A6BF0);

    /// <summary>
    /// Closed and grand chest differ only in this colour. Lid and body meet at height 48, and the
    /// lock, from 40 to 62, spans the seam.
    /// </summary>
    static Picture Chest(string name, uint color) => new Sketch(line: 5)
        .Solid("M10 48H90V82Q90 88 84 88H16Q10 88 10 82Z", color)
        .Solid("M10 48V36Q10 16 30 16H70Q90 16 90 36V48Z", color)
        .Flat("M22 19H32V45H22ZM22 51H32V85H22ZM68 19H78V45H68ZM68 51H78V85H68Z", Iron)
        .Solid(Sketch.Box(40, 40, 20, 22, 5), Iron, shade: 4)
        .Flat(Sketch.Circle(50, 51, 4), 0x2A2150)
        .ToPicture(name);

    /// <summary>
    /// The order matters: the front starts at 52 and comes after the discs, so it hides the lower
    /// part of those that reach down to 60.
    /// </summary>
    public static Picture Opened { get; } = new Sketch(line: 5)
        .Solid("M8 34Q8 8 30 8H70Q92 8 92 34L86 50H14Z", 0x8F5A34)
        .Solid(Sketch.Circle(32, 47, 13), Iron, shade: 3)
        .Solid(Sketch.Circle(68, 47, 13), Iron, shade: 3)
        .Solid(Sketch.Circle(50, 41, 14), Iron, shade: 3)
        .Solid("M10 52H90V82Q90 88 84 88H16Q10 88 10 82Z", Wood)
        .Flat("M22 55H32V85H22ZM68 55H78V85H68Z", Iron)
        .ToPicture("opened chest");

    /// <summary>Below the grand chest.</summary>
    public static BoxLook Golden => UiLook.Current.Slot.Box! with
    {
        Top = Color.Hex(0xFFE9A8),
        Bottom = Color.Hex(0xFFD66B),
        BorderColor = Color.Hex(0xE0A92E),
    };

    public static BoxLook Glow => new(Color.White.WithAlpha(0.5f))
    {
        Radius = UiLook.Current.Radius - 12,
        Border = 8,
        BorderColor = UiLook.Current.Accent,
    };
}
