/*
 * Draws each type of enemy from vector shapes and hands the result out as a picture. Of loads by a
 * path that ends in the type's name, and Icon, registered for that folder, parses the name back
 * into a type and has Draw build the sketch. Draw starts from an empty canvas, adds a body, often
 * by Blob, Giant or Lit, and then gear, Face and Mouth. Renaming a type therefore changes its path
 * too, while the drawing is found by the enum value.
 */
namespace Fairground.Valdren;

/// <summary>
/// Enemies are what the night left behind: round, dark and yellow-eyed, looking to the left. What is orange must not be
/// touched, what is wooden turns weapons away.
/// </summary>
static class EnemyPictures
{
    /// <summary>
    /// Shared by Of and the Resource attribute, so that what is asked for and what is drawn have
    /// the same path.
    /// </summary>
    const string Icons = "UI/Icons/Enemies/";

    /// <summary>
    /// Colours are 0xRRGGBB. Hot and Wood tell the player about rules kept in EnemyKinds: the kinds
    /// with IsSpiked (Helmet, Zinger, BigJaw, KinHelmet, Boss2) show Hot, and Shielder and Boss4,
    /// which have a ShieldHeight, hold a Wood shield. Nothing ties the two together, so change
    /// both.
    /// </summary>
    const uint Ink = 0x2A2150, Plum = 0x8B55C9, Deep = 0x5D3A9E, Eye = 0xFFE24A, Hot = 0xFF6A2A, Fire = 0xFFC531;
    const uint Wood = 0xC98A4E, DarkWood = 0x8A5A34, Steel = 0xC9D2EC, Horn = 0xFFF1DC, Fuse = 0xFFE9B0, Red = 0xF0384A;

    /// <summary>How high the whole picture of him is drawn, for each unit of his height.</summary>
    public const float Height = 1.16f;

    /// <summary>
    /// For Simple the path is UI/Icons/Enemies/Simple. None has no picture, which is why
    /// EnemyValdren.PictureOf sorts out chests, whose type is None, before it comes here.
    /// </summary>
    public static Picture Of(EnemyTypeValdren type) => Resources.Load<Picture>($"{Icons}{type}")!;

    /// <summary>
    /// GetNames sorts by value, so skipping one leaves out the lowest. This counts on None being
    /// that one; a type below it would lose its picture.
    /// </summary>
    static IEnumerable<string> Names => Enum.GetNames<EnemyTypeValdren>().Skip(1);

    /// <summary>
    /// Gives null for None and for names that are no type, so Draw only has to deal with real
    /// enemies.
    /// </summary>
    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? Icon(string name) =>
        Enum.TryParse<EnemyTypeValdren>(name, out var type) && type != EnemyTypeValdren.None ? Draw(type).ToPicture(name) : null;

    /// <summary>
    /// Shapes cover those painted before them, so order is depth: Simple's tuft is put on the
    /// canvas before Blob and stands behind the body, while helmets and shields come after it. The
    /// last arm is Boss5, but it also catches any type without an arm of its own, so a new enemy
    /// looks like Boss5 until he gets one.
    /// </summary>
    static Sketch Draw(EnemyTypeValdren type) => type switch
    {
        EnemyTypeValdren.Simple => Blob(Small.Solid("M50 34Q46 12 62 8Q62 22 72 20Q66 30 66 36Z", Deep, 3), Plum)
            .Face(34, 58, 60).Mouth(46, 80, 15),
        EnemyTypeValdren.Helmet => Blob(Small, 0x4F8FB8)
            .Face(34, 58, 66).Mouth(46, 86, 12)
            .Solid("M14 54L4 38L22 40L20 18L38 30L52 4L64 30L84 16L84 40L104 36L94 56Q52 40 14 54Z", Hot, 4)
            .Light("M30 40Q40 35 50 35", 4),
        EnemyTypeValdren.Shielder => Blob(Small.Solid("M52 34Q54 16 70 14Q68 24 74 34Z", 0x3F7F5A, 3), 0x5FA874)
            .Face(40, 62, 54)
            .Solid("M6 44Q26 36 46 44Q48 84 26 108Q4 84 6 44Z", Wood, 5)
            .Stroke("M26 44V98M10 64H42", DarkWood, 4)
            .Solid(Sketch.Circle(26, 66, 8), Steel, 3),
        EnemyTypeValdren.Zinger => Small
            .Solid("M58 40Q60 4 84 8Q98 18 74 44Z", 0xE4F4FF, 3)
            .Solid("M48 42Q34 8 52 4Q70 8 62 42Z", 0xFFFFFF, 3)
            .Solid("M88 62L106 66L90 76Z", Ink, 0)
            .Solid(Sketch.Ellipse(54, 66, 40, 27), Hot, 6)
            .Stroke("M60 41Q66 66 60 92M77 46Q83 66 77 87", Ink, 8)
            .Face(26, 44, 60, 7)
            .Stroke("M24 78Q32 74 40 79", Ink, 4),
        EnemyTypeValdren.Sword => Blob(Small, 0xB0456E)
            .Solid("M16 54Q20 24 54 24Q90 24 92 52Q54 40 16 54Z", 0x5A2A4A, 5)
            .Face(34, 58, 64).Mouth(46, 84, 13),
        EnemyTypeValdren.Spear => Small
            .Solid("M30 108Q16 62 34 26Q52 4 70 26Q88 62 76 108Q52 114 30 108Z", 0x3FA08F, 7)
            .Solid("M32 30Q38 3 66 4Q72 14 72 30Q52 22 32 30Z", 0x2A6F6A, 4)
            .Face(38, 58, 48).Mouth(48, 72, 11),
        EnemyTypeValdren.Axe => Blob(Small, 0xC77A3A)
            .Solid("M18 48Q8 30 14 16Q26 24 34 36ZM74 34Q84 22 94 16Q98 32 88 50Z", Horn, 3)
            .Solid("M16 54Q22 28 54 28Q88 28 92 54Q54 40 16 54Z", 0x7F8AAE, 5)
            .Face(34, 58, 64).Mouth(46, 84, 13),
        EnemyTypeValdren.Bomber => Blob(Small, 0x6B6FC8)
            .Solid("M20 46Q20 20 52 20Q84 20 88 46Q54 34 20 46Z", 0x3B3358, 5)
            .Solid(Sketch.Circle(34, 46, 11), 0xBFEFFF, 3)
            .Solid(Sketch.Circle(60, 46, 11), 0xBFEFFF, 3)
            .Face(34, 60, 62, 6).Mouth(46, 82, 14),
        EnemyTypeValdren.Big => Large
            .Solid("M14 132Q3 70 26 36Q62 4 104 36Q127 74 116 132Q64 137 14 132Z", 0x6A47B0, 9)
            .Flat("M26 128Q20 88 58 84Q92 88 88 130Q56 136 26 128Z", 0xB79BE8)
            .Solid("M30 34Q18 16 28 4Q38 12 46 22ZM84 22Q92 8 104 4Q110 20 98 36Z", Horn, 3)
            .Face(36, 66, 54, 10).Mouth(50, 84, 24),
        EnemyTypeValdren.Kamikaze => Lit(Small, "M58 22Q60 6 78 10", 82, 11, 13)
            .Solid(Sketch.Circle(52, 68, 41), 0xE23A4C, 7)
            .Solid(Sketch.Box(42, 20, 24, 14, 5), 0x5A2A4A, 3)
            .Face(34, 58, 64).Mouth(46, 86, 13)
            .Light("M22 56Q26 42 38 36"),
        EnemyTypeValdren.Mace => Blob(Small, 0x6E7FA8)
            .Solid("M14 58Q14 22 54 22Q94 22 94 56L84 60Q54 44 24 62Z", 0x46507A, 5)
            .Stroke("M54 24V46", 0x9FB0D8, 6)
            .Face(34, 58, 67).Mouth(46, 87, 13),
        EnemyTypeValdren.BigJaw => Small
            .Solid("M10 110Q3 66 16 44L28 60L38 40L50 58L62 38L74 58L86 40L96 48Q107 72 98 110Q54 113 10 110Z", 0x4A8F4A, 7)
            .Flat("M16 44L28 60L22 64ZM38 40L50 58L42 62ZM62 38L74 58L66 62ZM86 40L92 58L82 60Z", 0xFFFFFF)
            .Stroke("M16 46L28 62L38 42L50 60L62 40L74 60L86 42L96 50", Hot, 6)
            .Face(34, 60, 82),
        EnemyTypeValdren.KinHelmet => Blob(Small, Plum)
            .Face(34, 58, 72).Mouth(46, 91, 11)
            .Solid("M12 64L4 50L18 46L14 26L34 34L44 8L58 28L76 8L80 32L102 26L94 48L106 54L92 66Q52 44 12 64Z", Steel, 5)
            .Flat("M44 8L51 19L40 18ZM76 8L78 19L68 17ZM14 26L23 30L16 35ZM102 26L99 35L91 30Z", Hot),
        EnemyTypeValdren.Bomb => Small
            .Stroke("M56 26Q58 8 76 10", Ink, 8).Stroke("M56 26Q58 8 76 10", Fuse, 3)
            .Solid("M20 30Q54 22 90 30Q102 70 90 110Q54 113 20 110Q8 70 20 30Z", Wood, 7)
            .Stroke("M15 48Q54 56 95 48M15 92Q54 100 95 92", 0x7F8AAE, 8)
            .Solid(Sketch.Star(54, 72, 17, 9, 8), Hot, 3),
        EnemyTypeValdren.Boss1 => Giant(0x7A3FB8, 0xC79BF2)
            .Solid("M30 56L18 16L42 32L62 6L80 31L106 14L98 54Q62 38 30 56Z", 0xFFCF3F, 6)
            .Flat(Sketch.Circle(61, 32, 6), Red)
            .Face(36, 66, 72, 10).Mouth(50, 100, 26)
            .Light("M22 82Q26 68 36 62"),
        EnemyTypeValdren.Boss2 => Giant(0x2F7F9A, 0x9FE0E8)
            .Solid("M14 68L3 46L20 46L14 20L36 34L44 4L62 28L82 4L88 34L114 18L108 46L127 44L116 68Q64 40 14 68Z", Hot, 6)
            .Solid(Sketch.Circle(62, 40, 7), Eye, 2)
            .Face(38, 68, 76, 10).Mouth(52, 104, 22),
        EnemyTypeValdren.Boss3 => Lit(Large, "M66 26Q70 6 94 8", 100, 16, 13)
            .Solid(Sketch.Circle(64, 84, 51), 0x3F3A66, 9)
            .Solid(Sketch.Box(50, 20, 30, 20, 6), 0x8E99BE, 4)
            .Stroke("M24 62Q64 44 104 62", Hot, 8)
            .Face(40, 70, 82, 11).Mouth(54, 110, 22)
            .Light("M22 78Q24 62 36 52"),
        EnemyTypeValdren.Boss4 => Large
            .Solid("M26 132Q10 60 34 34Q70 10 108 36Q127 70 120 132Q70 137 26 132Z", 0x4F8F62, 9)
            .Solid("M46 34Q50 10 74 6Q70 20 88 14Q80 26 84 38Z", 0x2F6F4A, 4)
            .Face(50, 82, 56, 10)
            .Solid("M4 74Q40 62 78 74Q80 118 42 136Q4 118 4 74Z", Wood, 6)
            .Stroke("M41 72V132M10 96H72", DarkWood, 6)
            .Solid(Sketch.Circle(41, 97, 12), Steel, 4),
        _ => Large
            .Solid("M6 134Q3 70 22 44Q62 14 108 44Q127 74 124 134L108 124L94 136L78 126L62 136L46 126L32 136L20 126Z", 0x2C2A66, 9)
            .Flat(Sketch.Star(94, 74, 6, 2.6f, 4) + Sketch.Star(104, 100, 5, 2, 4) + Sketch.Star(22, 104, 5, 2, 4), 0xFFF1B0)
            .Solid("M30 50L16 12L42 28L64 4L84 28L110 10L98 48Q62 32 30 50Z", 0xBFD0FF, 6)
            .Solid("M72 18A12 12 0 1 0 76 38A10 10 0 0 1 72 18Z", Eye, 2)
            .Face(36, 68, 74, 11).Mouth(52, 104, 22),
    };

    /// <summary>
    /// Makes a new canvas at each call, so drawings don't mix. Paths for it keep within 110 across
    /// and 116 down, with y growing downwards.
    /// </summary>
    static Sketch Small => new(110, 116, 5.5f);

    /// <summary>
    /// For Big and the bosses; their paths keep within 130 by 140.
    /// </summary>
    static Sketch Large => new(130, 140, 5);

    /// <summary>
    /// Takes a sketch instead of starting one, so that the caller can first paint what belongs
    /// behind the body.
    /// </summary>
    static Sketch Blob(Sketch sketch, uint color) => sketch
        .Solid("M14 106Q2 62 26 40Q52 20 82 40Q106 64 94 106Q52 116 14 106Z", color, 7)
        .Light("M20 66Q24 50 36 43", 4);

    /// <summary>
    /// Starts its own Large canvas, so nothing can be put behind this body; Boss4 and Boss5 are
    /// drawn without it.
    /// </summary>
    static Sketch Giant(uint color, uint belly) => Large
        .Solid("M10 132Q3 78 24 54Q62 24 106 54Q127 80 120 132Q64 137 10 132Z", color, 9)
        .Flat("M24 130Q18 100 56 96Q90 100 88 132Q56 137 24 130Z", belly);

    /// <summary>
    /// The fuse is stroked twice, 9 wide in dark and 4 wide in light, which leaves an edge of 2.5
    /// on both sides. Call it before the body, whose cap then hides the foot of the fuse.
    /// </summary>
    static Sketch Lit(Sketch sketch, string fuse, float x, float y, float size) => sketch
        .Stroke(fuse, Ink, 9).Stroke(fuse, Fuse, 4)
        .Flat(Sketch.Star(x, y, size, size / 2, 7), Fire)
        .Flat(Sketch.Circle(x, y, size * 0.3f), 0xFFFFFF);

    /// <summary>Two eyes with brows.</summary>
    static Sketch Face(this Sketch sketch, float left, float right, float y, float size = 8.5f)
    {
        // Each eye is a dark disc, a yellow one 3 smaller, and a pupil moved left by 0.35 of the
        // size, which makes him look left. At size 8.5 the pupil reaches about 6.4 from the middle
        // and so stays inside the yellow.
        foreach (var x in (float[])[left, right])
        {
            sketch.Flat(Sketch.Circle(x, y, size + 3), Ink)
                .Flat(Sketch.Circle(x, y, size), Eye)
                .Flat(Sketch.Ellipse(x - size * 0.35f, y + 0.5f, size * 0.4f, size * 0.62f), Ink);
        }
        // Brows fall towards the nose, which makes him look angry: the outer ends are at high, the
        // inner ones at low, and low is the larger number because y grows downwards. For y 60 and
        // size 8.5 they run from about 47.9 to 54.9. The drop is 7 at any size.
        var (gap, high, low) = (size * 1.25f, y - size * 0.95f - 4, y - size * 0.95f + 3);
        return sketch.Stroke($"M{left - gap} {high}L{left + gap} {low}M{right - gap} {low}L{right + gap} {high}", Ink, 5.5f);
    }

    /// <summary>With teeth and a tongue.</summary>
    static Sketch Mouth(this Sketch sketch, float x, float y, float half)
    {
        // Only widths follow half; the depth is fixed, so a boss with 26 gets a wider mouth than
        // Simple with 15, but no deeper one.
        var (left, right, tooth) = (x - half, x + half, half * 0.25f);
        // The dark opening comes first, since teeth and tongue lie on it. The teeth end at about y
        // + 3 and the tongue rises to about y + 5.5, so they don't touch.
        return sketch
            .Flat($"M{left} {y - 3}Q{x} {y - 7} {right} {y - 3}Q{right} {y + 11} {x} {y + 11}Q{left} {y + 11} {left} {y - 3}Z", Ink)
            .Flat($"M{x - half * 0.7f} {y - 4}l{tooth} 7l{tooth} -7zM{x + half * 0.15f} {y - 5}l{tooth} 7l{tooth} -6z", 0xFFFFFF)
            .Flat($"M{x - half * 0.3f} {y + 8}q{half * 0.3f} -5 {half * 0.6f} 0z", 0xFF7A8A);
    }
}
