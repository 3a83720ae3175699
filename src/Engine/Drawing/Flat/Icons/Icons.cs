/*
 * Builds a fixed set of pictures from vector paths on a Sketch of 100 by 100 units, with y down.
 * Plain signs end in ToSign, which marks them as signs, and coloured ones in ToPicture. Parts are
 * painted in the order of the calls, so changing that order changes what covers what. All are made
 * together when the class is initialised, and each name goes along to its Picture.
 */
namespace Fairground.Engine;

/// <summary>Signs that every game needs. The plain ones are white, so that a tint gives them any colour.</summary>
public static class Icons
{
    const uint Gold = 0xFFC531, Steel = 0xB9C3E0, Red = 0xFF6B5E, Blue = 0x4FBDF5, Green = 0x62D26B, Cream = 0xFFF1DC, Violet = 0x9A7BF0;

    public static Picture Close { get; } = Sign("close", "M28 28L72 72M72 28L28 72");

    public static Picture Back { get; } = Sign("back", "M78 50H26M48 25L23 50L48 75");

    /// <summary>Points to the right; turn it for other ways.</summary>
    public static Picture Arrow { get; } = Sign("arrow", "M38 22L66 50L38 78");

    public static Picture Check { get; } = Sign("check", "M22 53L42 73L79 30");

    public static Picture Plus { get; } = Sign("plus", "M50 23V77M23 50H77");

    public static Picture Minus { get; } = Sign("minus", "M23 50H77");

    /// <summary>
    /// Thinner than other signs, for the bars lie 28 apart: with ink each is 9 + 12 = 21 wide,
    /// which leaves 7 between them. The usual 15 would leave 1.
    /// </summary>
    public static Picture Menu { get; } = Sign("menu", "M22 22H78M22 50H78M22 78H78", thickness: 9);

    /// <summary>
    /// The last stroke is only 0.1 long; its round ends turn it into the dot, as wide as the line.
    /// </summary>
    public static Picture Question { get; } = Sign("question", "M34 35A16.500 16.500 0 1 1 55 50Q50 53 50 61M50 80V80.100", thickness: 13);

    public static Picture Attention { get; } = Sign("attention", "M50 20V56M50 79V79.100");

    /// <summary>
    /// The arrowhead comes second, so that it covers the round end where the arc starts.
    /// </summary>
    public static Picture Restart { get; } = new Sketch()
        .Bar("M66 26A29 29 0 1 0 75 65", thickness: 12)
        .Solid("M76 13Q79 9 81 14L89 40Q90 45 85 45L58 42Q53 41 56 37Z", 0xFFFFFF, shade: 3)
        .ToSign("restart");

    public static Picture Pause { get; } = new Sketch()
        .Solid(Sketch.Box(22, 18, 22, 64, 7), 0xFFFFFF, shade: 4)
        .Solid(Sketch.Box(56, 18, 22, 64, 7), 0xFFFFFF, shade: 4)
        .ToSign("pause");

    public static Picture Play { get; } = new Sketch()
        .Solid("M30 22Q30 13 38 17L80 44Q88 50 80 56L38 83Q30 87 30 78Z", 0xFFFFFF, shade: 5)
        .ToSign("play");

    /// <summary>Without an ink line: for gauges, which tint it.</summary>
    public static Picture Ring { get; } = new Sketch().Stroke(Sketch.Circle(50, 50, 42), 0xFFFFFF, 15).ToSign("ring");

    /// <summary>
    /// The ink shows 6 units on each side, so a sign of the usual thickness is 27 wide in all.
    /// Paths need that much room to the edge.
    /// </summary>
    static Picture Sign(string name, string path, float thickness = 15) => new Sketch().Bar(path, thickness: thickness).ToSign(name);

    /// <summary>
    /// Solid fills the disc dark, then lays the gold over it 6 units up and to the left, clipped to
    /// the disc. What stays dark is the shade.
    /// </summary>
    public static Picture Coin { get; } = new Sketch()
        .Solid(Sketch.Circle(50, 50, 42), Gold, shade: 6)
        .Stroke(Sketch.Circle(49, 49, 28), 0xF09A1A, 5)
        .Flat(Sketch.Star(49, 50, 19, 9), 0xFFF3C4)
        .Light("M19 42A33 33 0 0 1 36 20")
        .ToPicture("coin");

    /// <summary>
    /// The facets do the shading here, so Solid gets none. They reach the outline and cover the
    /// inner half of its ink, which is why the line is drawn once more at the end.
    /// </summary>
    public static Picture Gem { get; } = new Sketch()
        .Solid("M28 17H72L92 42L50 88L8 42Z", 0x3FDCC4, shade: 0)
        .Flat("M28 17L35 42H8ZM72 17L65 42H92Z", 0xA8FBEA)
        .Flat("M35 42H65L50 88Z", 0x27B7A4)
        .Flat("M28 17H72L65 42H35Z", 0x6FEFDB)
        .Line("M28 17H72L92 42L50 88L8 42Z")
        .ToPicture("gem");

    public static Picture Heart { get; } = new Sketch()
        .Solid("M50 86C18 64 9 48 9 35C9 21 20 13 31 13C40 13 47 18 50 25C53 18 60 13 69 13C80 13 91 21 91 35C91 48 82 64 50 86Z", 0xFF5D7A)
        .Light("M20 36Q21 25 31 23")
        .ToPicture("heart");

    /// <summary>
    /// The middle lies at 54 because a star of five points reaches less far down than up: this one
    /// runs from 9 to about 90.
    /// </summary>
    public static Picture Star { get; } = new Sketch()
        .Solid(Sketch.Star(50, 54, 45, 22), Gold, shade: 6)
        .Light("M22 45H39L45 28")
        .ToPicture("star");

    /// <summary>
    /// Built from back to front: the cup hides the inner ends of the handles and the top of the
    /// stem, which starts at 58 while the cup reaches down to 62.
    /// </summary>
    public static Picture Trophy { get; } = new Sketch()
        .Bar("M28 22H14Q13 43 34 48M72 22H86Q87 43 66 48", Gold, 5)
        .Solid(Sketch.Box(28, 78, 44, 13, 4), Violet, shade: 4)
        .Solid("M43 58H57V78H43Z", Gold, shade: 5)
        .Solid("M24 11H76V32Q76 62 50 62Q24 62 24 32Z", Gold)
        .Light("M34 21V34Q34 42 38 47")
        .ToPicture("trophy");

    public static Picture Home { get; } = new Sketch()
        .Solid("M22 45H78V86H22Z", Cream)
        .Solid("M41 86V66Q41 58 50 58Q59 58 59 66V86Z", Blue, shade: 4)
        .Solid("M50 11L92 47Q94 53 87 53H13Q6 53 8 47Z", Red, shade: 6)
        .Light("M28 41L46 25")
        .ToPicture("home");

    public static Picture Settings { get; } = new Sketch()
        .Solid(Gear(), Steel, shade: 5)
        .Solid(Sketch.Circle(50, 50, 13), Violet, shade: 3)
        .Light("M29 45A22 22 0 0 1 43 29")
        .ToPicture("settings");

    /// <summary>
    /// The shackle ends at 48, behind the body that starts at 44. The keyhole repeats the value of
    /// Sketch's private ink colour, so Sketch.Shadow recolours it as line, not as fill.
    /// </summary>
    public static Picture Lock { get; } = new Sketch()
        .Bar("M32 48V34A18 18 0 0 1 68 34V48", Steel, 9)
        .Solid(Sketch.Box(18, 44, 64, 45, 11), Gold)
        .Flat("M50 57A7 7 0 0 1 54 70L56 79H44L46 70A7 7 0 0 1 50 57Z", 0x2A2150)
        .Light("M28 55V66")
        .ToPicture("lock");

    public static Picture SoundOn { get; } = new Sketch()
        .Solid("M8 39Q8 35 12 35H22L38 20Q44 16 44 23V77Q44 84 38 80L22 65H12Q8 65 8 61Z", Steel, shade: 5)
        .Bar("M78 24Q95 50 78 76", Blue, 5)
        .Bar("M60 39Q67 50 60 61", Blue, 5)
        .Light("M17 43V51")
        .ToPicture("sound on");

    /// <summary>
    /// The stems come first, so that the beam and the heads cover their ends.
    /// </summary>
    public static Picture MusicOn { get; } = new Sketch()
        .Line("M36 72V27L80 17V63")
        .Solid("M36 25L80 15V31L36 41Z", Violet, shade: 4)
        .Solid(Sketch.Ellipse(25, 74, 14, 11), Violet, shade: 4)
        .Solid(Sketch.Ellipse(69, 65, 14, 11), Violet, shade: 4)
        .ToPicture("music on");

    /// <summary>A film to watch for a reward.</summary>
    public static Picture Film { get; } = new Sketch()
        .Solid(Sketch.Box(8, 19, 84, 62, 12), Violet)
        .Flat("M17 28h9v8h-9zM17 46h9v8h-9zM17 64h9v8h-9zM74 28h9v8h-9zM74 46h9v8h-9zM74 64h9v8h-9z", Cream)
        .Solid("M40 36Q40 30 45 33L65 46Q70 50 65 54L45 67Q40 70 40 64Z", 0xFFFFFF, shade: 4)
        .ToPicture("film");

    public static Picture Cart { get; } = new Sketch()
        .Bar("M10 17H20L34 67H76", Steel, 5)
        .Solid("M23 29H90Q94 29 93 33L85 56Q84 59 80 59H31Z", Green)
        .Solid(Sketch.Circle(40, 81, 8), Steel, shade: 3)
        .Solid(Sketch.Circle(73, 81, 8), Steel, shade: 3)
        .Light("M34 38H50")
        .ToPicture("cart");

    /// <summary>
    /// The pale lines run into the rim with their round ends, so the ink circle is drawn again over
    /// them.
    /// </summary>
    public static Picture Globe { get; } = new Sketch()
        .Solid(Sketch.Circle(50, 50, 41), Blue, shade: 6)
        .Stroke("M10 50H90M16 30H84M16 70H84M50 10V90M50 10Q14 50 50 90M50 10Q86 50 50 90", 0xD9F3FF, 4)
        .Line(Sketch.Circle(50, 50, 41))
        .ToPicture("globe");

    public static Picture Palette { get; } = new Sketch()
        .Solid(
            "M50 12C24 12 8 30 8 51C8 73 26 89 47 89C57 89 58 82 55 76C51 68 56 62 65 62H77C87 62 92 56 92 47C92 27 74 12 50 12Z", 0xF0C08A)
        .Flat(Sketch.Circle(28, 42, 8), Red)
        .Flat(Sketch.Circle(47, 28, 8), Gold)
        .Flat(Sketch.Circle(69, 35, 8), Green)
        .Flat(Sketch.Circle(29, 64, 8), Blue)
        .ToPicture("palette");

    /// <summary>
    /// The boxes span 12 to 46 and 54 to 88; of the gap of 8, their ink takes 6.
    /// </summary>
    public static Picture Levels { get; } = new Sketch()
        .Solid(Sketch.Box(12, 12, 34, 34, 9), Green, shade: 5)
        .Solid(Sketch.Box(54, 12, 34, 34, 9), Gold, shade: 5)
        .Solid(Sketch.Box(12, 54, 34, 34, 9), Blue, shade: 5)
        .Solid(Sketch.Box(54, 54, 34, 34, 9), Red, shade: 5)
        .ToPicture("levels");

    /// <summary>
    /// Makes a closed path of 32 points, four to a tooth, clockwise from the top. A tooth is 44
    /// high and its foot 33, measured from the middle at (50, 50).
    /// </summary>
    static string Gear()
    {
        var path = "";
        for (var i = 0; i < 8; i++)
        {
            // Each tooth rises and falls within its eighth of the circle.
            foreach (var (part, radius) in new[] { (-0.30f, 33f), (-0.17f, 44f), (0.17f, 44f), (0.30f, 33f) })
            {
                // Parts are shares of 45 degrees: the first tooth runs from -13.5 to 13.5, and a
                // straight line bridges the 18 degrees to the next.
                var (sin, cos) = MathF.SinCos((i + part) * MathF.Tau / 8);
                // The first point comes out as M42.3 17.9, later ones with L. The invariant
                // culture keeps the decimal point, since a comma would split one number into two.
                path += FormattableString.Invariant($"{(path == "" ? 'M' : 'L')}{50 + radius * sin:0.#} {50 - radius * cos:0.#}");
            }
        }
        return path + "z";
    }
}
