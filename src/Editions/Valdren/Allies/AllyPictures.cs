/*
 * Draws the allies' icons in code and holds the picture of a cage. Of loads an icon by its path,
 * and Icon answers such paths: it reads the type back from the name, lets Draw choose the sketch
 * and turns that into a picture. Three are variants of the hero's drawing, while falcon and fairy
 * have sketches of their own. The cage needs no path and is drawn once.
 */
namespace Fairground.Valdren;

/// <summary>Whom the bosses keep: pegs like the hero, and two who can fly.</summary>
static class AllyPictures
{
    /// <summary>
    /// Both the loading in Of and the pattern on Icon are built from this, so they can't drift
    /// apart.
    /// </summary>
    const string Icons = "UI/Icons/Allies/";

    const uint Ink = 0x2A2150, Gold = 0xFFC531, Cream = 0xFFF1DC, Iron = 0x6E7FA8;

    /// <summary>
    /// Not to be called with None, for which Icon makes no picture.
    /// </summary>
    public static Picture Of(AllyTypeValdren type) => Resources.Load<Picture>($"{Icons}{type}")!;

    /// <summary>
    /// Leaves out the name with the lowest value, which has to be None; otherwise a real ally would
    /// be missing from the list.
    /// </summary>
    static IEnumerable<string> Names => Enum.GetNames<AllyTypeValdren>().Skip(1);

    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name) =>
        Enum.TryParse<AllyTypeValdren>(name, out var type) && type != AllyTypeValdren.None ? Draw(type).ToPicture(name) : null;

    /// <summary>
    /// The last arm takes whatever has none of its own, so a new type looks like the fairy until it
    /// gets one. None never comes here, as Icon holds it back.
    /// </summary>
    static Sketch Draw(AllyTypeValdren type) => type switch
    {
        AllyTypeValdren.Princess => HeroPictures.Draw(new("", Hat.Crown, 0xFFE28A, 0xFF8FB8, Cream, 0xFFB8D0, 0xFFD9B8), isDead: false),
        AllyTypeValdren.Archer => HeroPictures.Draw(new("", Hat.Hood, 0x3FA08F, 0x2A6F6A, 0xFFD45C, 0x3FA08F), isDead: false),
        AllyTypeValdren.Wizard => HeroPictures.Draw(new("", Hat.Wizard, 0x4A8FE0, 0x3A5FB8, Cream, 0x4A8FE0), isDead: false)
            .Solid("M50 62Q72 74 94 62Q92 98 72 112Q52 98 50 62Z", 0xFFFFFF, 4)
            .Stroke("M66 70Q72 74 78 70", Ink, 3.6f),
        AllyTypeValdren.Falcon => Falcon,
        _ => Fairy,
    };

    /// <summary>
    /// What is added later covers what came before, so the order is from back to front. The dark of
    /// the eye comes after the white and fits inside it: its centre is about 2.2 away and its
    /// radius 5.5, within 9.
    /// </summary>
    static Sketch Falcon => new Sketch(120, 136, 5.5f)
        .Solid("M34 104Q20 118 16 132L46 122ZM74 124L72 134M52 126L50 134", 0x8A5A34, 3)
        .Solid("M30 108Q20 60 44 30Q62 8 84 24Q100 38 94 70Q88 118 60 126Q36 126 30 108Z", 0xB8783E, 7)
        .Flat("M56 116Q50 80 74 62Q92 70 88 92Q80 118 62 121Z", Cream)
        .Solid("M32 106Q12 78 30 52Q56 60 58 92Q50 110 32 106Z", 0x8A5A34, 5)
        .Solid("M92 40Q114 42 108 60Q98 58 90 54Z", Gold, 3)
        .Flat(Sketch.Circle(76, 42, 9), 0xFFFFFF)
        .Flat(Sketch.Circle(78, 43, 5.5f), Ink)
        .Stroke("M66 30L86 34", Ink, 5)
        .Light("M44 44Q50 30 62 25", 4);

    /// <summary>
    /// Both eyes are joined into one path and filled at once. They lie around 74 while the head's
    /// middle is at 62, which makes her look to the right.
    /// </summary>
    static Sketch Fairy => new Sketch(120, 136, 5.5f)
        .Solid("M50 70Q10 30 4 62Q4 92 46 88ZM46 88Q8 96 16 116Q32 128 54 100Z", 0xBFF4FF, 4)
        .Solid("M46 76Q62 68 76 76L90 118Q62 130 34 118Z", 0x8FE08A, 6)
        .Solid(Sketch.Circle(62, 48, 29), 0xFFD9B8, 6)
        .Solid("M34 52Q30 16 64 14Q96 16 92 42Q76 26 56 34Q44 38 34 52Z", 0xFF9A5A, 5)
        .Flat(Sketch.Ellipse(66, 52, 4.6f, 6.4f) + Sketch.Ellipse(82, 52, 4.6f, 6.4f), Ink)
        .Stroke("M70 64Q75 69 80 64", Ink, 3.6f)
        .Solid(Sketch.Star(102, 78, 13, 6), Gold, 2)
        .Light("M44 32Q50 22 62 20", 4);

    /// <summary>Drawn before whoever is in it.</summary>
    public static readonly Picture Cage = new Sketch(140, 160, 5)
        .Solid("M60 14A10 10 0 1 1 80 14A10 10 0 1 1 60 14Z", Gold, 2)
        .Bar("M16 54V144M43 36V144M97 36V144M124 54V144", Iron, 4)
        .Solid("M8 56Q12 22 70 20Q128 22 132 56L122 56Q112 34 70 34Q28 34 18 56Z", Iron, 5)
        .Solid(Sketch.Box(6, 138, 128, 16, 6), Iron, 5).ToPicture("cage");
}
