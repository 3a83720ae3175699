/*
 * Draws the menu's icons from path strings in the style of SVG, on a field of about 100 by 100
 * where Y grows downwards. Each Sketch gathers its shapes in order, later ones over earlier ones,
 * and ToPicture gives the result its name. The pictures are made once; Sign finds them by that
 * name among All when a resource under "UI/Icons/City/" is wanted.
 */
namespace Fairground.Rookmere;

/// <summary>What stands on the buttons of the menu.</summary>
static class Signs
{
    const uint Tyre = 0x4A5272, Rose = 0xFF5D7A;

    public static Picture Shirt { get; } = new Sketch()
        .Solid("M30 14L8 32L20 50L28 44V88H72V44L80 50L92 32L70 14Q50 30 30 14Z", 0xFF5DA0)
        .Light("M36 52V78")
        .ToPicture("shirt");

    public static Picture Spark { get; } = new Sketch()
        .Solid(Sketch.Star(50, 50, 44, 16, 4), 0x8E6BFF)
        .Light("M50 24V34")
        .ToPicture("spark");

    /// <summary>
    /// The wheels come last: their centres lie on the lower edge of the body at Y 72, and the body
    /// would otherwise hide their upper halves.
    /// </summary>
    public static Picture Car { get; } = new Sketch()
        .Solid("M8 50L24 46L34 26H68L82 46L94 52V72H8Z", Rose)
        .Flat("M38 32H50V46H38ZM54 32H66L74 46H54Z", 0xBFE6FF)
        .Solid(Sketch.Circle(28, 72, 12), Tyre, 3)
        .Solid(Sketch.Circle(74, 72, 12), Tyre, 3)
        .ToPicture("car");

    /// <summary>
    /// The folds at X 36 and 64 run between corners of the sheet, so they move with its outline.
    /// </summary>
    public static Picture Map { get; } = new Sketch()
        .Solid("M8 22L36 12L64 22L92 12V78L64 88L36 78L8 88Z", 0xBFE8A0)
        .Line("M36 12V78M64 22V88")
        .Solid("M50 62Q34 42 50 32Q66 42 50 62Z", Rose, 3)
        .ToPicture("map");

    public static Picture Skull { get; } = new Sketch()
        .Solid("M50 12C76 12 88 30 86 50Q85 64 72 70V86H28V70Q15 64 14 50C12 30 24 12 50 12Z", 0xFFF8EA)
        .Flat(Sketch.Circle(36, 48, 10), 0x2A2150)
        .Flat(Sketch.Circle(64, 48, 10), 0x2A2150)
        .Line("M42 74V86M50 74V86M58 74V86")
        .ToPicture("skull");

    public static Picture Person { get; } = new Sketch()
        .Solid("M14 90Q14 60 50 60Q86 60 86 90Z", 0xFF5DA0)
        .Solid(Sketch.Circle(50, 36, 24), 0xF8D0AC)
        .ToPicture("person");

    /// <summary>
    /// The cap follows the head because it has to cover it from Y 34 upwards.
    /// </summary>
    public static Picture Gangster { get; } = new Sketch()
        .Solid("M14 90Q14 60 50 60Q86 60 86 90Z", 0x5A4B7A)
        .Solid(Sketch.Circle(50, 38, 23), 0xF8D0AC)
        .Solid("M26 34Q28 10 50 10Q72 10 74 34Z", 0x8E4DFF, 4)
        .ToPicture("gangster");

    public static Picture Force { get; } = new Sketch()
        .Solid("M14 46Q14 34 26 34V28Q26 20 36 20Q40 14 48 18Q56 12 62 20Q74 18 76 30Q90 30 88 48L80 78H30Z", 0xF8D0AC)
        .Line("M40 22V44M54 20V44M68 24V44")
        .Solid("M28 76H82V92H28Z", 0xFF2F87, 3)
        .ToPicture("force");

    public static Picture Shoe { get; } = new Sketch()
        .Solid("M10 30L34 26Q42 44 62 50Q92 54 92 76H10Z", 0x2FC5B5)
        .Solid("M10 74H92V86H10Z", 0xFFF8EA, 3)
        .Line("M42 40L50 32M52 46L60 38")
        .ToPicture("shoe");

    /// <summary>
    /// The band on top spans X 12 to 88, just as the page does, being 76 wide from 12. The three
    /// days are joined into one path, so that one Flat paints them.
    /// </summary>
    public static Picture Calendar { get; } = new Sketch()
        .Solid(Sketch.Box(12, 18, 76, 70, 10), 0xFFF8EA)
        .Solid("M12 40V28Q12 18 22 18H78Q88 18 88 28V40Z", Rose, 3)
        .Line("M32 10V24M68 10V24")
        .Flat(Sketch.Box(26, 52, 14, 12, 2) + Sketch.Box(48, 52, 14, 12, 2) + Sketch.Box(26, 70, 14, 12, 2), 0xC9BEDC)
        .ToPicture("calendar");

    public static Picture Gun { get; } = new Sketch(line: 4)
        .Solid("M16 30H84V46H52L46 82H24L30 50H16Z", 0x8E98BC)
        .Flat("M28 52H46L42 78H28Z", 0xC8804A)
        .Line("M54 50Q54 62 44 62")
        .ToPicture("gun");

    public static Picture Quests { get; } = new Sketch()
        .Solid(Sketch.Box(18, 12, 64, 78, 8), 0xFFF8EA)
        .Stroke("M30 34L36 40L46 28M30 58L36 64L46 52", 0x3DB85A, 6)
        .Line("M54 36H70M54 60H70")
        .ToPicture("quests");

    /// <summary>
    /// The text of a picture has to be the name given to ToPicture, since Sign compares with the
    /// same text.
    /// </summary>
    static IEnumerable<string> Names => All.Select(sign => $"{sign}");

    /// <summary>
    /// A sign that is not listed here can still be used as a property, but is not found by its
    /// path.
    /// </summary>
    static Picture[] All => [Shirt, Spark, Car, Map, Skull, Person, Gangster, Force, Shoe, Calendar, Gun, Quests];

    /// <summary>
    /// Takes the name without the folder, such as "map", and gives null when no sign has it. Of two
    /// signs with one name the first in All wins.
    /// </summary>
    [Resource("UI/Icons/City/*", Names = nameof(Names))]
    static Picture? Sign(string name) => Array.Find(All, sign => $"{sign}" == name);
}
