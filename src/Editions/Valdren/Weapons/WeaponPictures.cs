/*
 * Draws each weapon's picture from code, as shapes on a field of 100 by 100. Draw picks the shapes
 * by name, and WeaponTable turns the sketch into the icon that menus and battle load. Names says
 * which pictures exist; it holds more than the weapons of WeaponTable, as enemies carry some of
 * their own.
 */
namespace Fairground.Valdren;

/// <summary>Weapons stand upright, the blade above, to be turned in the hand and in flight.</summary>
static class WeaponPictures
{
    const uint Ink = 0x2A2150, Wood = 0xB87842, Steel = 0xD5DCF2, Iron = 0x8E99BE, Gold = 0xFFC531, Red = 0xF0384A, Violet = 0x8B55C9;

    /// <summary>
    /// WeaponTable makes icons only for names in this list. A new weapon needs its name here and a
    /// case in Draw; with the name alone it would look like an axe.
    /// </summary>
    public static readonly IReadOnlyList<string> Names =
        ["axe", "knives", "hammer", "spear", "shakram", "mace", "magicstick", "bow", "shield", "sword", "bomb", "club"];

    /// <summary>
    /// Expects the bare name, in lower case and without the underscore that some icon names end
    /// with.
    /// </summary>
    public static Sketch Draw(string name)
    {
        // Heights count from the top down: the knife's blade runs from 2 to 62, its guard from 60
        // to 70 and its handle on to 94.
        var sketch = new Sketch(100, 100, 6);
        // Later shapes cover earlier ones, so order matters: the hammer's shaft comes first, then
        // the head over it, then the bands on the head. The axe has no case of its own and is what
        // the last one draws.
        return name switch
        {
            "knives" => sketch
                .Solid("M38 62L40 20Q50 2 58 20L60 62Z", Steel, 5)
                .Solid("M28 60H70V70H28Z", Gold, 3)
                .Solid("M42 70H57V94H42Z", Wood, 3),
            "hammer" => sketch
                .Solid("M43 40H57V95H43Z", Wood, 4)
                .Solid(Sketch.Box(14, 10, 72, 36, 8), Steel, 7)
                .Stroke("M30 13V43M70 13V43", Iron, 5),
            "spear" => sketch
                .Solid("M45 34H55V97H45Z", Wood, 3)
                .Solid("M50 4L66 28L50 42L34 28Z", Steel, 5)
                .Stroke("M44 46H56", Red, 7),
            "shakram" => sketch
                .Solid(Sketch.Star(50, 50, 46, 30, 8), Gold, 5)
                .Solid(Sketch.Circle(50, 50, 15), Violet, 3),
            "mace" => sketch
                .Solid("M44 50H56V96H44Z", Wood, 3)
                .Solid(Sketch.Star(50, 34, 31, 21, 9), Iron, 5)
                .Flat(Sketch.Circle(46, 30, 7), 0xFFFFFF, 0.7f),
            "magicstick" => sketch
                .Solid("M45 44H55V96H45Z", 0x7A4FD8, 3)
                .Solid(Sketch.Star(50, 30, 27, 13), 0x8FF0FF, 4),
            "bow" => sketch
                .Stroke("M36 8V92", 0xFFF1DC, 3)
                .Bar("M36 8Q78 30 74 50Q78 70 36 92", Wood, 7)
                .Stroke("M14 50H84", Ink, 6)
                .Solid("M96 50L78 40V60Z", Steel, 2),
            "shield" => sketch
                .Solid("M12 16Q50 4 88 16Q92 66 50 96Q8 66 12 16Z", 0x3E8BE8, 7)
                .Stroke("M50 14V86M20 40H80", Gold, 8),
            "sword" => sketch
                .Solid("M42 62V20L50 4L58 20V62Z", Steel, 5)
                .Solid("M24 60H76V71H24Z", Gold, 3)
                .Solid("M43 71H57V95H43Z", Red, 3),
            "bomb" => sketch
                .Solid(Sketch.Circle(48, 58, 36), 0x3B3358, 6)
                .Solid("M40 16H58V28H40Z", Iron, 3)
                .Stroke("M50 16Q54 4 72 8", 0xFFE9B0, 5)
                .Flat(Sketch.Star(78, 12, 12, 5, 7), 0xFF8A2A)
                .Light("M24 52Q28 38 40 33"),
            "club" => sketch
                .Solid("M44 96L36 22Q38 6 52 5Q66 8 66 24L56 96Z", Wood, 6)
                .Flat(Sketch.Circle(45, 26, 3) + Sketch.Circle(57, 18, 3) + Sketch.Circle(54, 36, 3), Ink, 0.6f),
            _ => sketch
                .Solid("M43 12H57V97H43Z", Wood, 4)
                .Solid("M55 14Q80 6 92 20Q96 40 84 56Q72 46 55 46Z", Steel, 6)
                .Solid("M43 20Q30 20 28 30Q30 40 43 42Z", Steel, 3)
                .Light("M84 24Q87 36 82 46", 4),
        };
    }
}
