/*
 * Draws the pictures that are not ships: signs, crates, the ends of the track, the visitor and its
 * rotor. Most are static properties, drawn once when the class is initialised and shared by all
 * who read them. Shapes in a sketch are laid over each other in the order of the calls, so that
 * order matters. ForTables lists those that can also be found by name through Icon; the others are
 * reached only through their properties. Box, wheel and rays have helpers, which take their points
 * on a circle from OnCircle.
 */
using System.Globalization;

namespace Fairground.Fusemark;

/// <summary>What the harbour needs beside ships.</summary>
static class Things
{
    /// <summary>
    /// These follow ShipParts, so a change of colour there reaches these pictures too.
    /// </summary>
    const uint Ink = ShipParts.Ink;
    const uint Gold = ShipParts.Gold;
    const uint White = ShipParts.White;

    /// <summary>For design tables, which name their pictures by paths: "UI/Icons/bolt".</summary>
    static Picture[] ForTables => [Stardust, Crown, Wheel, Hourglass, Bolt, Crate, GoldCrate, Moon];

    /// <summary>
    /// Names and Icon both use the text of a picture, so what is listed is also found. ForTables
    /// has to stay computed on each call: as an initialised field above the pictures it would be
    /// filled with nulls, since static initialisers run from top to bottom.
    /// </summary>
    static IEnumerable<string> Names => ForTables.Select(static picture => $"{picture}");

    /// <summary>
    /// Array.Find gives null for a name that no picture in the list has.
    /// </summary>
    [Resource("UI/Icons/*", Names = nameof(Names))]
    static Picture? Icon(string name) => Array.Find(ForTables, picture => $"{picture}" == name);

    public static Picture Stardust { get; } = new Sketch()
        .Solid(Sketch.Star(50, 52, 46, 30, 8), 0xC46BF2)
        .Flat(Sketch.Star(50, 53, 24, 11), White)
        .Light("M24 46A28 28 0 0 1 40 26")
        .ToPicture("stardust");

    public static Picture Crown { get; } = new Sketch()
        .Solid("M16 78L8 26L32 46L50 14L68 46L92 26L84 78Z", Gold)
        .Flat(Sketch.Circle(50, 60, 8), 0xE8304A)
        .Flat(Sketch.Circle(28, 64, 5) + Sketch.Circle(72, 64, 5), 0x4FB4F2)
        .Light("M22 66L18 42")
        .ToPicture("crown");

    /// <summary>
    /// The clip comes after the sheet, as it lies over its upper edge. Each tick shares its row
    /// with one line, at y 46 and 70.
    /// </summary>
    public static Picture Quests { get; } = new Sketch()
        .Solid(Sketch.Box(18, 14, 64, 76, 10), 0xFFF3DC)
        .Solid(Sketch.Box(34, 6, 32, 18, 7), 0xFF8A4C, 4)
        .Stroke("M30 44L37 51L48 38M30 68L37 75L48 62", 0x3DB85A, 6)
        .Stroke("M57 46H70M57 70H70", 0xB8A6D8, 6)
        .ToPicture("quests");

    public static Picture Wheel { get; } = DrawWheel().ToPicture("wheel");

    /// <summary>
    /// The sand is one path with two closed parts, one for each half of the glass. The caps come
    /// last and cover the flat ends of the glass at y 16 and 84.
    /// </summary>
    public static Picture Hourglass { get; } = new Sketch()
        .Solid("M26 16H74Q74 38 56 50Q74 62 74 84H26Q26 62 44 50Q26 38 26 16Z", 0xD8F4FF)
        .Flat("M34 32H66Q62 42 50 48Q38 42 34 32ZM50 58Q64 66 67 80H33Q36 66 50 58Z", Gold)
        .Solid(Sketch.Box(18, 8, 64, 13, 6), 0x9A6BF0, 3)
        .Solid(Sketch.Box(18, 79, 64, 13, 6), 0x9A6BF0, 3)
        .ToPicture("hourglass");

    public static Picture Bolt { get; } = new Sketch()
        .Solid("M58 6L18 56H44L36 94L82 40H54Z", 0xFFD23F)
        .Light("M52 22L34 46")
        .ToPicture("bolt");

    /// <summary>Where ships go that nobody needs.</summary>
    public static Picture Bin { get; } = new Sketch()
        .Solid("M22 34H78L72 90Q71 94 66 94H34Q29 94 28 90Z", 0xFF6B5E)
        .Stroke("M40 48L42 80M50 48V80M60 48L58 80", 0xB5384F, 6)
        .Solid(Sketch.Box(38, 8, 24, 16, 6), 0xFF6B5E, 3)
        .Solid(Sketch.Box(14, 18, 72, 16, 7), 0xFF8A7A, 4)
        .ToPicture("bin");

    public static Picture Return { get; } = new Sketch()
        .Solid(Sketch.Circle(50, 50, 42), White)
        .Stroke("M34 62H58Q70 62 70 50Q70 38 58 38H34M44 26L32 38L44 50", 0x6A5AE0, 9)
        .ToPicture("return");

    /// <summary>
    /// The colours are those of the left face, the lid, the right face and the light marks, in this
    /// order.
    /// </summary>
    public static Picture Crate { get; } = DrawBox(0xC98F55, 0xE8B877, 0xA86E3C, 0xF4D9A8).ToPicture("box");

    public static Picture ShopCrate { get; } = DrawBox(0x3F7FE0, 0x6DA8F5, 0x2F5DB8, White).ToPicture("box of the shop");

    /// <summary>
    /// Its name differs from that of the plain crate, as both are in ForTables and Array.Find would
    /// give only the first of two equal ones.
    /// </summary>
    public static Picture GoldCrate { get; } = DrawBox(0xF2B632, 0xFFDC6B, 0xD08F1E, 0xFFF6D0).ToPicture("golden box");

    /// <summary>What ships bring from the moon.</summary>
    public static Picture Cargo { get; } = new Sketch(line: 9)
        .Solid(Sketch.Box(12, 16, 76, 70, 14), Gold)
        .Flat(Sketch.Star(50, 52, 20, 9), White)
        .ToPicture("cargo");

    /// <summary>One end of the track: the golden moon where ships load.</summary>
    public static Picture Moon { get; } = new Sketch(line: 3.5f)
        .Solid(Sketch.Circle(50, 50, 44), 0xF2A63C)
        .Flat(Sketch.Circle(36, 32, 9) + Sketch.Circle(66, 62, 12) + Sketch.Circle(34, 70, 6) + Sketch.Circle(68, 28, 5), 0xC97A28)
        .Flat(Sketch.Star(52, 46, 9, 4, 4) + Sketch.Star(80, 46, 6, 2.5f, 4), 0xFFF3B0)
        .Light("M14 46A37 37 0 0 1 34 18", 4)
        .ToPicture("moon");

    /// <summary>The other end: the harbour's gate, where gold is counted.</summary>
    public static Picture Gate { get; } = new Sketch(line: 3.5f)
        .Flat("M30 88V50Q30 28 50 28Q70 28 70 50V88Z", 0x6CF0D0, 0.35f)
        .Solid("M12 88V48Q12 10 50 10Q88 10 88 48V88H70V50Q70 28 50 28Q30 28 30 50V88Z", 0x8F7BF5)
        .Solid(Sketch.Circle(50, 16, 12), Gold, 3)
        .Flat(Sketch.Star(50, 16, 7, 3), White)
        .Flat(Sketch.Circle(21, 56, 4) + Sketch.Circle(79, 56, 4) + Sketch.Circle(21, 72, 4) + Sketch.Circle(79, 72, 4), 0xFFF3B0)
        .ToPicture("gate");

    /// <summary>Rays that turn behind something new.</summary>
    public static Picture Rays { get; } = new Sketch()
        .Flat(DrawRays(), 0xFFE27A, 0.55f)
        .Flat(Sketch.Circle(50, 50, 26), 0xFFF3C4, 0.5f)
        .ToPicture("rays");

    /// <summary>The visitor with its gifts, as it stands on a slot; its rotor is a picture of its own.</summary>
    public static Sketch DrawHelicopter(Sketch sketch) => sketch
        .Stroke("M28 88H72M36 76V88M62 76V88", Ink, 5)
        .Solid("M62 50L94 42L96 30L99 46L96 54L64 64Z", 0x2F78D8, 3)
        .Solid("M50 28Q76 28 76 54Q76 78 48 78Q14 78 14 56Q14 28 50 28Z", 0xF25C54)
        .Solid("M40 35Q20 37 20 55Q20 60 40 60Z", 0xBFEFFF, 4)
        .Flat(Sketch.Star(57, 56, 11, 5), Gold)
        .Solid(Sketch.Box(46, 18, 8, 12, 2), 0x6B6490, 2)
        .Light("M48 36Q62 36 67 45", 4);

    /// <summary>
    /// A flat strip instead of a square. The hub sits at 50 10, the middle of the strip, and the
    /// blade keeps 3 free at either end.
    /// </summary>
    public static Picture Rotor { get; } = new Sketch(100, 20, 4)
        .Solid(Sketch.Box(3, 6, 94, 8, 4), 0xE6ECFA, 2)
        .Solid(Sketch.Circle(50, 10, 7), Gold, 2)
        .ToPicture("rotor");

    /// <summary>
    /// Three faces meet in the corner at 50 54. The lid comes after the two sides because it juts
    /// out by 4 on the left and right and covers their upper edges. Moving that corner means
    /// changing all three paths.
    /// </summary>
    static Sketch DrawBox(uint side, uint lid, uint band, uint light) => new Sketch(line: 4.5f)
        .Solid("M14 40L50 54V94L14 76Z", side, 0)
        .Solid("M86 40L50 54V94L86 76Z", band, 0)
        .Solid("M50 24L90 38L50 54L10 38Z", lid, 0)
        .Flat("M26 45L37 49V58L26 54Z", light)
        .Flat("M40 27.5L60 34.5L62 49L50 53.5L47 52.5L60 44L37 29Z", light, 0.7f)
        .Flat(Sketch.Star(68, 70, 9, 4), light);

    static Sketch DrawWheel()
    {
        // The white disc is 3 wider than the sectors, which leaves a rim around them.
        var wheel = new Sketch().Solid(Sketch.Circle(50, 50, 43), White, 0);
        // There have to be six colours, as the loop gives each one 60 degrees of the circle.
        uint[] colors = [0xF2604C, Gold, 0x58C26B, 0x4FB4F2, 0x9A6BF0, 0xFF8AC0];
        // A sector goes from the centre to the circle, along an arc and back. The first runs from
        // 90 50 to 70 84.64. The 40 of the arc has to equal the radius given to OnCircle, and its
        // flags ask for the short way in the direction of growing angles.
        foreach (var (i, color) in colors.Index())
            wheel.Flat($"M50 50L{OnCircle(i * 60, 40)}A40 40 0 0 1 {OnCircle((i + 1) * 60, 40)}Z", color);
        // The rim is drawn again as a line because the sectors came after the disc. Hub and
        // pointer follow, so that they lie on top.
        return wheel.Line(Sketch.Circle(50, 50, 43)).Solid(Sketch.Circle(50, 50, 12), 0xFFF3DC, 3).Solid("M40 2H60L50 22Z", Gold, 2);
    }

    /// <summary>
    /// Ten rays stand 36 degrees apart and reach 8 to each side, so each is 16 wide with a gap of
    /// 20. The first goes from -8 to 8 degrees, that is from 99.51 43.04 to 99.51 56.96.
    /// </summary>
    static string DrawRays() =>
        string.Concat(Enumerable.Range(0, 10).Select(i => $"M50 50L{OnCircle(i * 36 - 8, 50)}L{OnCircle(i * 36 + 8, 50)}Z"));

    /// <summary>
    /// Gives "x y" for a point around 50 50. Degree 0 is on the right, and as y grows downwards, 90
    /// is at the bottom.
    /// </summary>
    static string OnCircle(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        // Rounds to two decimals and always writes a point. The callers can therefore put the text
        // into plain interpolated strings, whatever the culture.
        return string.Create(CultureInfo.InvariantCulture, $"{50 + radius * cos:0.##} {50 + radius * sin:0.##}");
    }
}
