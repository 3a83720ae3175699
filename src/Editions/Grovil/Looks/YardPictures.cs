/*
 * Draws the things around the beds in code, as sketches that end in a picture. A Resource
 * attribute ties each drawing method to a path, and Silo serves a family of names that SiloNames
 * lists. Shapes are laid on in the order of the calls, so what must be covered is drawn first. The
 * three carts share one body, which Cart draws over whatever load it is handed.
 */
namespace Fairground.Grovil;

/// <summary>What stands around the beds.</summary>
static class YardPictures
{
    /// <summary>
    /// A constant, because the attributes below build their paths from it, and attribute arguments
    /// must be known when compiling.
    /// </summary>
    public const string Elements = "UI/Icons/Elements";
    /// <summary>
    /// A silo's path up to its grade: with "_1" to "_6" behind it, it matches a name that Silo
    /// draws.
    /// </summary>
    public const string SiloPath = "UI/Icons/Silo/silo";

    /// <summary>
    /// Must stay below 10, since Silo reads the grade from a single last digit.
    /// </summary>
    const int SiloGrades = 6;
    const uint Ink = 0x2A2150, Wood = 0xC98A4B, Dark = 0x9A5F35, Cream = 0xFFF1DC, Red = 0xF2594B, Steel = 0xB9C9E0, Gold = 0xFFC531;

    /// <summary>
    /// Gives silo_1 to silo_6, both to the attribute, which finds it by name, and to the check in
    /// Silo.
    /// </summary>
    static IEnumerable<string> SiloNames => Enumerable.Range(1, SiloGrades).Select(static grade => $"silo_{grade}");

    /// <summary>Each grade adds a ring. The last ones have a golden star.</summary>
    [Resource("UI/Icons/Silo/*", Names = nameof(SiloNames))]
    static Picture? Silo(string name)
    {
        // Comes before the grade is read, so that only names ending in a digit from 1 to 6 get
        // further.
        if (!SiloNames.Contains(name))
            return null;
        // The distance between two digit characters is the number: '3' - '0' is 3.
        var grade = name[^1] - '0';
        var sketch = new Sketch(200, 320, 7).Solid("M30 110H170V300Q170 312 100 312Q30 312 30 300Z", 0xE9EEF8, 14);
        // Spreads one ring more than the grade over 160 units, in whole numbers: grade 1 has rings
        // at 140 and 220, grade 6 has seven, at 140, 162, 185 and so on to 277. The door and the
        // disc come later and cover them.
        for (var ring = 0; ring < grade + 1; ring++)
            sketch.Stroke($"M32 {140 + ring * 160 / (grade + 1)}q68 14 136 0", 0x9DB0D3, 5);
        // The disc behind the star is green up to grade 3 and gold from 4 on, while the star
        // itself stays white.
        return sketch
            .Solid("M16 116Q18 20 100 14Q182 20 184 116Q100 134 16 116Z", Red, 12)
            .Stroke("M64 112Q66 50 98 18M136 112Q134 50 102 18", 0xC93F3A, 5)
            .Solid(Sketch.Box(74, 232, 52, 76, 10), Wood, 6)
            .Stroke("M100 236V304", Dark, 5)
            .Solid(Sketch.Circle(100, 176, 22), grade > 3 ? Gold : 0x62C24A, 5)
            .Flat(Sketch.Star(100, 176, 13, 6), 0xFFFFFF)
            .Light("M40 96Q46 50 74 34", 8)
            .Light("M44 142V200", 8)
            .ToPicture(name);
    }

    [Resource($"{Elements}/doghouse")]
    static Picture Doghouse() => new Sketch(200, 190, 7)
        .Solid("M30 86H170V182H30Z", 0xFFD9A0, 12)
        .Stroke("M32 118H62M138 118H168M32 150H58M142 150H168", 0xE0A868, 5)
        .Solid("M66 182V136Q66 104 100 104Q134 104 134 136V182Z", 0x6B4638, 5)
        .Solid("M100 14L188 84Q190 100 174 98L100 46L26 98Q10 100 12 84Z", 0x4FA8F5, 8)
        .Light("M34 78L92 32", 7)
        .ToPicture("doghouse");

    /// <summary>Who lives there looks out.</summary>
    [Resource($"{Elements}/dog")]
    static Picture Dog() => new Sketch(84, 66, 6)
        .Solid("M16 62Q4 30 20 20Q26 6 42 8Q58 6 64 20Q80 30 68 62Z", 0xD99A5B, 6)
        .Solid("M18 26Q4 22 4 40Q6 52 16 46ZM66 26Q80 22 80 40Q78 52 68 46Z", 0x9A5F35, 3)
        .Flat(Sketch.Ellipse(33, 32, 4, 5) + Sketch.Ellipse(51, 32, 4, 5) + Sketch.Ellipse(42, 42, 6, 4), Ink)
        .ToPicture("dog");

    /// <summary>
    /// The wheels come after the body, so that they stand in front of it.
    /// </summary>
    [Resource($"{Elements}/tractor")]
    static Picture Tractor() => new Sketch(240, 200, 7)
        .Solid("M112 96V40H190V110", 0xCDEBFF, 6)
        .Solid("M100 28Q100 20 108 20H196Q204 20 204 28V40H100Z", Red, 4)
        .Solid("M30 92Q30 82 40 82H130V60H196V148H40Q30 148 30 138Z", Red, 10)
        .Bar("M56 80V52", Steel, 7)
        .Solid(Sketch.Box(24, 100, 18, 30, 6), Gold, 3)
        .Wheel(164, 142, 46)
        .Wheel(64, 158, 30)
        .Light("M50 92H96", 7)
        .ToPicture("tractor");

    /// <summary>
    /// The hub and the last arguments are shares of the size, so a big and a small wheel look
    /// alike: a size of 46 has a hub of 23.
    /// </summary>
    static Sketch Wheel(this Sketch sketch, float x, float y, float size) =>
        sketch.Solid(Sketch.Circle(x, y, size), 0x4A4468, size / 6).Solid(Sketch.Circle(x, y, size / 2), Gold, size / 9);

    /// <summary>
    /// Starts from a blank sketch, which must have the same size as the one from Load, as Cart's
    /// coordinates count on it.
    /// </summary>
    [Resource($"{Elements}/Cart_Empty")]
    static Picture EmptyCart() => Cart("empty cart", new Sketch(240, 180, 7));

    [Resource($"{Elements}/Cart_Full")]
    static Picture FullCart() => Cart("full cart", Load([0xFF8A2B, 0xF4453A, 0x9BD65B, 0xFFD23C, 0xF4507A]));

    [Resource($"{Elements}/Cart_Seeds")]
    static Picture SeedCart() => Cart("cart with seeds", Load([0x8BE07A, 0x6FCF52]));

    /// <summary>
    /// Nine balls, five below at a height of 62 and four above at 38. The colours repeat when there
    /// are fewer than nine, and there must be at least one, or the remainder divides by zero.
    /// </summary>
    static Sketch Load(uint[] colors)
    {
        var sketch = new Sketch(240, 180, 7);
        // Counts down, so that the upper row (8 to 5) is drawn first and the lower one lies before
        // it.
        for (var i = 8; i >= 0; i--)
            sketch.Solid(Sketch.Circle(i > 4 ? 70 + (i - 5) * 34 : 52 + i * 34, i > 4 ? 38 : 62, 22), colors[i % colors.Length], 6);
        return sketch;
    }

    /// <summary>
    /// The wood begins at 70 and the lower balls reach down to 84, so the cart has to be drawn
    /// after its load to hold it.
    /// </summary>
    static Picture Cart(string name, Sketch loaded) => loaded
        .Solid("M14 70H226L212 130Q210 138 200 138H40Q30 138 28 130Z", Wood, 8)
        .Stroke("M24 92H216M28 114H212", Dark, 5)
        .Solid(Sketch.Circle(68, 142, 28), Cream, 6)
        .Solid(Sketch.Circle(68, 142, 9), Red, 2)
        .Solid(Sketch.Circle(172, 142, 28), Cream, 6)
        .Solid(Sketch.Circle(172, 142, 9), Red, 2)
        .Light("M26 80H80", 6)
        .ToPicture(name);

    [Resource($"{Elements}/sun")]
    static Picture Sun() => new Sketch(160, 160, 7)
        .Solid(Sketch.Star(80, 80, 76, 54, 12), 0xFFDF6B, 4)
        .Solid(Sketch.Circle(80, 80, 46), Gold, 8)
        .Flat(Sketch.Ellipse(65, 76, 5, 7) + Sketch.Ellipse(95, 76, 5, 7), Ink)
        .Stroke("M70 90Q80 100 90 90", Ink, 4.5f)
        .Flat(Sketch.Ellipse(56, 90, 7, 4.5f) + Sketch.Ellipse(104, 90, 7, 4.5f), 0xFF7B5A, 0.6f)
        .Light("M46 72Q50 52 66 46", 6)
        .ToPicture("sun");

    [Resource($"{Elements}/cloud")]
    static Picture Cloud() => new Sketch(200, 160, 7)
        .Bar("M56 122L50 140M100 126L94 148M146 122L140 140", 0x4FB4F5, 8)
        .Solid("M48 112Q12 110 14 80Q18 54 46 56Q52 20 92 20Q126 20 136 50Q182 46 186 80Q186 110 152 112Z", 0xF4FAFF, 10)
        .Flat(Sketch.Ellipse(82, 74, 5, 7) + Sketch.Ellipse(116, 74, 5, 7), Ink)
        .Stroke("M92 86Q99 93 106 86", Ink, 4.5f)
        .Light("M58 62Q62 38 84 33", 7)
        .ToPicture("cloud");

    [Resource($"{Elements}/rainbow")]
    static Picture Rainbow()
    {
        var sketch = new Sketch(400, 210);
        uint[] colors = [0xFF6B6B, 0xFFB04A, 0xFFE45C, 0x7CD96B, 0x5CB8FF, 0x9B7BF0];
        // Each band starts 16 further in and has a radius 16 smaller: the first runs from 14 to
        // 386 with 186, the sixth from 94 to 306 with 106. A width of 17 lets neighbours overlap
        // by one, which leaves no gap.
        foreach (var (i, color) in colors.Index())
            sketch.Stroke($"M{14 + i * 16} 206A{186 - i * 16} {186 - i * 16} 0 0 1 {386 - i * 16} 206", color, 17, 0.75f);
        return sketch.ToPicture("rainbow");
    }
}
