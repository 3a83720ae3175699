/*
 * Draws the game's icons and finds them by path. Single icons are made once and kept in
 * properties, while Gems draws a pile for a given count. All gathers both, and Names and Icon are
 * derived from it, so an icon has to stand in All to be found by its path. The name given to
 * ToPicture is the last part of that path, and PathOf goes the other way, from picture to path.
 */
namespace Fairground.Grovil;

/// <summary>The signs of this game, beside those that all games share. Design tables name them by path: "UI/Icons/seed".</summary>
static class GardenIcons
{
    const string Folder = "UI/Icons";
    const uint Ink = 0x2A2150, Cream = 0xFFF1DC, Gold = 0xFFC531, Green = 0x62C24A, Blue = 0x4FB4F5, Orange = 0xFF9C4A;

    public static Picture Seed { get; } = new Sketch()
        .Solid("M50 8Q80 36 76 62Q72 92 50 92Q28 92 24 62Q20 36 50 8Z", 0x8BE07A)
        .Stroke("M50 16Q38 50 50 88M50 16Q62 50 50 88", 0x3E9E4D, 5)
        .Light("M34 62Q33 50 38 40")
        .ToPicture("seed");

    /// <summary>With a piece of a plant in it.</summary>
    public static Picture Box { get; } = Crate(0xD99A5B, 0xF2C084, 0x9A5F35).ToPicture("box");

    /// <summary>Always with a new piece.</summary>
    public static Picture GoldenBox { get; } = Crate(Gold, 0xFFE58A, 0xC98A1E).ToPicture("goldenBox");

    /// <summary>
    /// The crate behind is painted first. The right one in front is the left one moved by 58, on a
    /// sheet widened to 130 to hold it.
    /// </summary>
    public static Picture Boxes { get; } = new Sketch(130)
        .Solid("M66 8L100 22V54L66 68L34 54V22Z", 0xC98A4B).Solid("M34 22L66 8L100 22L66 36Z", 0xE8B478, 3).Line("M66 36V68")
        .Solid("M4 48L36 34L68 48V80L36 94L4 80Z", 0xD99A5B).Solid("M4 48L36 34L68 48L36 62Z", 0xF2C084, 3).Line("M36 62V94")
        .Solid("M62 48L94 34L126 48V80L94 94L62 80Z", 0xD99A5B).Solid("M62 48L94 34L126 48L94 62Z", 0xF2C084, 3).Line("M94 62V94")
        .ToPicture("boxes");

    /// <summary>For what costs less.</summary>
    public static Picture Tag { get; } = new Sketch()
        .Solid("M48 10H84Q92 10 92 18V52L50 92Q44 96 38 90L10 62Q4 56 10 50Z", Green)
        .Solid(Sketch.Circle(74, 28, 8), Cream, 2)
        .Stroke("M34 66L58 42", 0xFFFFFF, 7)
        .Flat(Sketch.Circle(37, 46, 6) + Sketch.Circle(55, 62, 6), 0xFFFFFF)
        .ToPicture("tag");

    /// <summary>For plants that come at once.</summary>
    public static Picture Sack { get; } = new Sketch()
        .Solid("M34 34Q8 58 14 80Q18 92 50 92Q82 92 86 80Q92 58 66 34Z", 0xE2B97C)
        .Solid("M30 12Q40 20 50 12Q60 20 70 12L64 34H36Z", 0xF2D29C, 3)
        .Bar("M34 35H66", 0xF2594B, 4)
        .Stroke("M50 78V60M50 62Q34 62 34 50Q48 50 50 62Q52 50 66 50Q66 62 50 62", 0x3E9E4D, 5)
        .Light("M24 72Q24 60 32 50")
        .ToPicture("sack");

    /// <summary>
    /// Painted from back to front: shoulders, head, brim, crown, then the face, and last the band,
    /// which has to lie over the crown.
    /// </summary>
    public static Picture Gardener { get; } = new Sketch()
        .Solid("M18 92Q20 66 50 66Q80 66 82 92Z", Blue, 5)
        .Solid(Sketch.Circle(50, 50, 23), 0xFFD3A8, 5)
        .Solid("M6 42Q50 24 94 42Q92 52 50 46Q8 52 6 42Z", 0xFFD257, 4)
        .Solid("M28 38Q28 10 50 10Q72 10 72 38Q50 32 28 38Z", 0xFFD257, 4)
        .Flat(Sketch.Ellipse(42, 54, 3.4f, 4.4f) + Sketch.Ellipse(58, 54, 3.4f, 4.4f), Ink)
        .Stroke("M44 62Q50 67 56 62", Ink, 3.5f)
        .Stroke("M30 34Q50 28 70 34", 0xF2594B, 5)
        .ToPicture("gardener");

    /// <summary>
    /// The lid covers the top of the box, the ribbon runs over both, and the bow hides the ribbon's
    /// upper end.
    /// </summary>
    public static Picture Gift { get; } = new Sketch()
        .Solid(Sketch.Box(14, 42, 72, 46, 6), 0xFF7FA6)
        .Solid(Sketch.Box(8, 28, 84, 20, 6), 0xFF9DBB, 4)
        .Solid(Sketch.Box(42, 28, 16, 60, 2), Gold, 3)
        .Solid("M50 28Q24 30 26 14Q40 6 50 28Q60 6 74 14Q76 30 50 28Z", Gold, 3)
        .ToPicture("gift");

    public static Picture Clock { get; } = new Sketch()
        .Solid(Sketch.Circle(50, 50, 40), Cream)
        .Stroke("M50 26V50L66 60", Ink, 7)
        .Light("M22 44Q25 32 34 26")
        .ToPicture("clock");

    /// <summary>What stands on the ground has one.</summary>
    public static Picture Shade { get; } = new Sketch().Flat(Sketch.Ellipse(50, 86, 36, 9), Ink, 0.2f).ToPicture("shade");

    /// <summary>
    /// The arcs are stacked, not set side by side: each later one covers the inner part of those
    /// before. Yellow reaches from radius 34 to 50 and green from 34.5 to 43.5, so yellow shows
    /// from 43.5 outwards. The clouds come last and hide the feet.
    /// </summary>
    public static Picture Rainbow { get; } = new Sketch(120, 90)
        .Bar("M18 72A42 42 0 0 1 102 72", 0xF2594B, 26)
        .Stroke("M18 72A42 42 0 0 1 102 72", 0xFFD23C, 16)
        .Stroke("M21 72A39 39 0 0 1 99 72", 0x5FC24A, 9)
        .Stroke("M26 72A34 34 0 0 1 94 72", 0x4FA8F5, 7)
        .Solid("M6 84Q-2 70 12 66Q18 54 30 62Q42 64 38 78Q36 84 28 84Z", 0xFFFFFF, 4)
        .Solid("M82 84Q78 70 90 66Q98 54 108 64Q122 68 114 82Q110 84 104 84Z", 0xFFFFFF, 4)
        .ToPicture("rainbow");

    public static Picture Hand { get; } = new Sketch()
        .Solid(
            "M40 92Q22 74 14 58Q12 48 22 50L32 60V20Q32 10 40 10Q48 10 48 20V44Q50 38 57 40Q62 42 62 48Q66 43 72 46Q76 49 76 54"
            + "Q82 52 85 58Q88 74 78 92Z",
            0xFFD3A8)
        .Light("M40 22V40")
        .ToPicture("hand");

    /// <summary>
    /// Tail, body and head follow one another so that each hides the joint of the last. The glints
    /// lie 2 right and 3 above the middle of either eye, as if lit from one side.
    /// </summary>
    public static Picture Cat { get; } = new Sketch(160, 150)
        .Bar("M126 130Q156 122 146 92Q140 80 132 88", Orange, 11)
        .Solid("M40 144Q30 96 60 88H104Q136 96 128 144Z", Orange, 8)
        .Flat("M62 142Q58 112 82 110Q104 112 102 142Z", 0xFFE6CC)
        .Solid("M32 30Q32 16 42 22L58 34H104L120 22Q130 16 130 30V66Q130 100 81 100Q32 100 32 66Z", Orange, 8)
        .Stroke("M81 36V48M70 37V45M92 37V45", 0xD9702A, 5)
        .Flat(Sketch.Ellipse(81, 78, 20, 13), 0xFFF3E3)
        .Flat(Sketch.Ellipse(60, 62, 6, 8) + Sketch.Ellipse(102, 62, 6, 8), Ink)
        .Flat(Sketch.Circle(62, 59, 2.4f) + Sketch.Circle(104, 59, 2.4f), 0xFFFFFF)
        .Flat("M75 70H87L81 77Z", 0xF0607A)
        .Stroke("M81 77Q75 86 69 80M81 77Q87 86 93 80", Ink, 3.5f)
        .Light("M42 56V40", 6)
        .ToPicture("cat");

    /// <summary>The more there are in it, the larger the pile.</summary>
    public static Picture Gems(int count)
    {
        // Up to three gems use the small pile on the usual sheet, and four or more the large one
        // on a sheet of 130. Above five the picture still shows five, since the pile has no more
        // places, though its name carries the count asked for.
        var isSmall = count <= smallPile.Length;
        var sketch = isSmall ? new Sketch(line: 4) : new Sketch(LargeSheet, LargeSheet, line: 5);
        // Take comes before Reverse: the first places are chosen, then painted backwards, so that
        // the first gem lies in front. For two gems, (34, 46) is painted before (50, 60).
        foreach (var (x, y) in (isSmall ? smallPile : largePile).Take(count).Reverse())
        {
            // A gem reaches 30 to either side of its place, 18 above and 32 below; a new place
            // needs that much room on the sheet. The outline is drawn last, over the two facets.
            sketch.Solid($"M{x - 15} {y - 18}h30l15 15l-30 35l-30 -35z", 0x3FDCC4, 0)
                .Flat($"M{x - 15} {y - 18}h30l-9 15h-12z", 0xA8FBEA)
                .Flat($"M{x - 6} {y - 3}h36l-30 35z", 0x27B7A4)
                .Line($"M{x - 15} {y - 18}h30l15 15l-30 35l-30 -35z");
        }
        return sketch.ToPicture($"gems{count}");
    }

    /// <summary>More gems than three need more room, or they would hide each other and the words above them.</summary>
    const int LargeSheet = 130;

    /// <summary>
    /// Listed from front to back. Static fields are filled in the order they are written, so a
    /// picture property above that called Gems while being set would find no pile yet.
    /// </summary>
    static readonly (int X, int Y)[] smallPile = [(50, 60), (34, 46), (66, 46)];
    static readonly (int X, int Y)[] largePile = [(48, 86), (82, 86), (32, 62), (98, 62), (65, 54)];

    /// <summary>
    /// Put together anew at each call: the single icons are the same objects every time, but the
    /// gems are drawn afresh. Compare gems by name, not by reference.
    /// </summary>
    static Picture[] All =>
    [
        Seed, Box, GoldenBox, Boxes, Tag, Sack, Gardener, Gift, Clock, Shade, Rainbow, Hand, Cat,
        .. Enumerable.Range(1, largePile.Length).Select(Gems),
    ];

    static IEnumerable<string> Names => All.Select(picture => $"{picture}");

    /// <summary>
    /// Gives "UI/Icons/seed" for Seed. A picture outside All gets a path too, but Icon answers it
    /// with null, as for "gems7".
    /// </summary>
    public static string PathOf(Picture picture) => $"{Folder}/{picture}";

    [Resource($"{Folder}/*", Names = nameof(Names))]
    static Picture? Icon(string name) => Array.Find(All, picture => $"{picture}" == name);

    /// <summary>
    /// Returns the sketch unfinished, so that the caller gives the name. The leaves come after the
    /// lid and seem to grow out of it.
    /// </summary>
    static Sketch Crate(uint side, uint top, uint boards) => new Sketch()
        .Solid("M12 40L50 22L88 40V78L50 94L12 78Z", side)
        .Solid("M12 40L50 22L88 40L50 56Z", top, 3)
        .Line("M50 56V94")
        .Solid("M50 42Q30 40 30 18Q50 16 50 40Q52 12 72 14Q72 38 50 42Z", 0x6FCF52, 3)
        .Stroke("M22 56L40 64M22 68L40 76", boards, 4);
}
