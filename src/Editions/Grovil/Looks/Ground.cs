/*
 * Draws what the garden stands on, as flat diamonds seen from above at a slant. Of answers the
 * names of beds, ponds and plots, Fence those of fences and their shadows; both check a name
 * against a list made from the colour tables, so a longer table brings new names with it. Beds and
 * ponds are built on Frame, and all the diamonds come from Diamond. Paths with fractions go
 * through Text, which keeps the decimal point.
 */
using System.Globalization;

namespace Fairground.Grovil;

/// <summary>Beds, plots and fences. A bed's frame tells the level of its plant: earth, wood, stone, white paint, gold.</summary>
static class Ground
{
    public const string Folder = "UI/Icons/Bg";

    /// <summary>Of all pictures of the ground. A bed's middle lies a little above theirs, a pond's a little below.</summary>
    public const float Width = 344, Height = 272;

    const string Fences = "UI/Icons/Fences";
    const string Left = "left", Right = "right", Shade = "_shadow";
    const uint Ink = 0x2A2150;

    /// <summary>Of a bed while more plants are added.</summary>
    const uint BrightFrame = 0xFFE9B8;

    /// <summary>
    /// Middle is half of Width. Half of Height would be 136, so a bed lies 6 above it and a pond 15
    /// below.
    /// </summary>
    const int Middle = 172, BedMiddle = 130, PondMiddle = 151;

    /// <summary>
    /// The place in the table is the bed's level. The second colour also frames the pond.
    /// </summary>
    static readonly uint[] frames = [0x9A6A45, 0xD0924F, 0xBCC8DC, 0xFFF6FA, 0xFFCB3C];

    /// <summary>Wood, white pickets, stone posts and gold: the later the bed, the finer the fence.</summary>
    static readonly uint[] fences = [0xD99A58, 0xFFFFFF, 0xC3CDE0, 0xFFCB3C];

    /// <summary>
    /// Names the left side alone, from "UI/Icons/Fences/left_0" to "left_3".
    /// </summary>
    public static List<string> FencePaths => [.. fences.Index().Select(static fence => $"{Fences}/{Left}_{fence.Index}")];

    static IEnumerable<string> Names =>
    [
        "pound", "bright", "bright_pound", "slot_locked", "slot_unlocked",
        .. frames.Index().Select(static frame => $"bed_{frame.Index}"),
    ];

    /// <summary>
    /// Two sides, four fences, with and without shadow: 16 names, such as "right_2_shadow".
    /// </summary>
    static IEnumerable<string> FenceNames =>
        from side in (string[])[Left, Right]
        from fence in fences.Index()
        from end in (string[])["", Shade]
        select $"{side}_{fence.Index}{end}";

    /// <summary>
    /// The level is read from the last character, so "bed_3" gives 3. That holds for one digit: an
    /// eleventh frame would need another way. Unknown names give null.
    /// </summary>
    [Resource($"{Folder}/image_*", Names = nameof(Names))]
    static Picture? Of(string name) => name switch
    {
        "pound" => Pond(frames[1]),
        "bright" => Bright(),
        "bright_pound" => Pond(BrightFrame),
        "slot_locked" => Plot(0x4F9E3F, 0.35f, 0x7BC257, 0x559C40),
        "slot_unlocked" => Plot(0xFFF0A8, 0.55f, 0xA5E06C, 0x63B84A),
        _ => Names.Contains(name) ? Bed(name[^1] - '0') : null,
    };

    static Picture Bed(int level)
    {
        var sketch = Frame(BedMiddle, frames[level]).Flat(Diamond(BedMiddle, 144, 75), 0x8E5B3A);
        // Five furrows around the middle, the first at (120, 103). A step of 26 across and 13.5
        // down keeps to the slope of the bed's edge, 75 to 144. Each gets a light ridge 6 above
        // its dark groove.
        for (var row = -2; row <= 2; row++)
        {
            var (x, y) = (Middle + row * 26, BedMiddle + row * 13.5f);
            sketch.Stroke(Furrow(x, y, 64, 33), 0x6F4329, 9, 0.75f).Stroke(Furrow(x, y - 6, 62, 32), 0xA9744C, 4, 0.6f);
        }
        // Wood and stone get cracks in the frame, and the two highest levels flowers instead.
        // Level 0 stays plain.
        if (level is 1 or 2)
            sketch.Stroke("M62 188L76 180M110 214L124 206M282 188L268 180M234 214L220 206", Ink, 4, 0.3f);
        if (level >= 3)
            Decorate(sketch, level == 3 ? (0xFF8FB8u, 0xFFD84Au) : (0xFFF6C9u, 0xF09A1Au));
        return sketch.ToPicture($"bed {level}");
    }

    static Picture Bright() => Frame(BedMiddle, BrightFrame)
        .Flat(Diamond(BedMiddle, 144, 75), 0xC58A58)
        .Flat(Diamond(BedMiddle, 110, 56), 0xD79F6C)
        .ToPicture("bright bed");

    static Picture Pond(uint frame) => Frame(PondMiddle, frame)
        .Flat(Diamond(PondMiddle, 144, 75), 0x58C4F0)
        .Flat(Diamond(PondMiddle - 6, 120, 60), 0x8FE0FF, 0.7f)
        .Stroke("M96 149Q112 141 128 149M196 173Q212 165 228 173M190 119Q204 112 218 119", 0xFFFFFF, 6, 0.8f)
        .ToPicture("pond");

    // Grass, with room for a plate that names the price.
    static Picture Plot(uint edge, float strength, uint grass, uint blades)
    {
        var sketch = new Sketch(Width, Height)
            .Flat(Diamond(BedMiddle + 6, 158, 84), edge, strength)
            .Flat(Diamond(BedMiddle + 2, 138, 72), grass);
        // Nine tufts, scattered without chance so that the picture stays the same: the remainder
        // runs 0, 2, 4, 1, 3 and again, which moves them by -28, 0, 28, -14 and 14.
        for (var i = 0; i < 9; i++)
            sketch.Stroke($"M{72 + i * 25} {BedMiddle + 2 + (i * 37 % 5 - 2) * 14}l-5 -13m5 13l4 -15m-4 15l12 -9", blades, 5);
        return sketch.ToPicture("plot");
    }

    [Resource($"{Fences}/*", Names = nameof(FenceNames))]
    static Picture? Fence(string name)
    {
        if (!FenceNames.Contains(name))
            return null;
        var (sketch, rises) = (new Sketch(176, 148, 5), name.StartsWith(Right));
        // Has to come before the colour is looked up: a shadow's name ends in a letter, not in the
        // fence's number.
        if (name.EndsWith(Shade))
            return sketch.Stroke(Rail(10), 0x2F6B2A, 12, 0.25f).ToPicture(name);
        var color = fences[name[^1] - '0'];
        // Rails first, 12 and 28 above the foot, so that the posts stand in front of them.
        sketch.Bar(Rail(-12), color, 7).Bar(Rail(-28), color, 7);
        for (var post = 0; post < 5; post++)
        {
            var (x, y) = (14 + post * 37, FootAt(14 + post * 37));
            sketch.Solid(Text($"M{x - 8} {y}V{y - 32}L{x} {y - 41}L{x + 8} {y - 32}V{y}Z"), color, 3);
        }
        return sketch.ToPicture(name);

        // Along an edge of the bed, which climbs half as fast as it goes.
        float FootAt(float x) => 139 - 0.53f * (rises ? x - 8 : 168 - x);

        // A negative y lifts the rail. On the right side the foot climbs from 139 to about 54, and
        // on the left it falls by as much.
        string Rail(float y) => Text($"M8 {FootAt(8) + y}L168 {FootAt(168) + y}");
    }

    /// <summary>Under everything that stands on the grass.</summary>
    public static Picture Shadow { get; } = new Sketch(100, 26).Flat(Sketch.Ellipse(50, 13, 50, 13), 0x2F6B2A, 0.55f).ToPicture("shadow");

    /// <summary>
    /// From below: a shadow on the grass, the thick body, the upper face. The body ends 116 below
    /// y, so a pond at 151 reaches 267 and stays within Height.
    /// </summary>
    static Sketch Frame(float y, uint color) => new Sketch(Width, Height)
        .Flat(Diamond(y + 24, 168, 92), 0x2F7A35, 0.35f)
        .Solid(Diamond(y + 10, 164, 88, 18), color, 0)
        .Solid(Diamond(y, 164, 88), color, 2);

    /// <summary>
    /// The five places lie on the front edge of a bed's frame, in pairs about Middle; they don't
    /// move with BedMiddle.
    /// </summary>
    static void Decorate(Sketch sketch, (uint Petals, uint Heart) color)
    {
        foreach (var (x, y) in ((float, float)[])[(60, 160), (116, 190), (228, 190), (284, 160), (172, 218)])
            sketch.Flat(Sketch.Star(x, y, 11, 6), color.Petals).Flat(Sketch.Circle(x, y, 3.5f), color.Heart);
    }

    static string Furrow(float x, float y, float across, float up) => Text($"M{x - across} {y + up}L{x + across} {y - up}");

    /// <summary>With rounded corners, and thick where it stands out of the ground.</summary>
    static string Diamond(float y, float across, float up, float thick = 0)
    {
        // The share of each edge that is given up to the curve at either end.
        const float Round = 0.1f;
        (float X, float Y)[] corners = thick == 0
            ? [(Middle, y - up), (Middle + across, y), (Middle, y + up), (Middle - across, y)]
            :
            [
                (Middle, y - up + thick), (Middle + across, y), (Middle + across, y + thick),
                (Middle, y + up + thick), (Middle - across, y + thick), (Middle - across, y),
            ];
        var path = "";
        // Each corner only pulls the curve, which begins and ends a tenth along its edges. For a
        // bed's soil, 144 by 75 around 130, the top corner (172, 55) gives "M157.6 62.5Q172 55
        // 186.4 62.5".
        foreach (var (i, corner) in corners.Index())
        {
            // The length is added before 1 is taken away, so that the first corner finds the last
            // one and not index -1.
            var from = Between(corner, corners[(i + corners.Length - 1) % corners.Length]);
            var to = Between(corner, corners[(i + 1) % corners.Length]);
            path += Text($"{(i == 0 ? 'M' : 'L')}{from.X:0.#} {from.Y:0.#}Q{corner.X:0.#} {corner.Y:0.#} {to.X:0.#} {to.Y:0.#}");
        }
        return path + "Z";

        static (float X, float Y) Between((float X, float Y) corner, (float X, float Y) next) =>
            (corner.X + (next.X - corner.X) * Round, corner.Y + (next.Y - corner.Y) * Round);
    }

    /// <summary>
    /// A path needs a point in its fractions, whatever the language of the device; a comma would
    /// split one number into two.
    /// </summary>
    static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
