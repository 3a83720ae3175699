/*
 * Draws an animal from back to front: ears, wings or quills, then the body, the face and, from
 * level 1, a scarf. The plant's Form chooses body and mouth, and its Name what shows behind, so
 * the two have to fit each other. The caller's sketch is drawn on directly, and Draw returns where
 * the face is.
 */
namespace Fairground.Grovil;

/// <summary>The animals that live in some beds. They jump when their bed is picked.</summary>
static class Guests
{
    const uint Ink = 0x2A2150;

    public static Face Draw(Sketch sketch, Plant plant, int level)
    {
        // Must come first, as the body hides the inner ends of these parts. A name that has no
        // drawing of its own gets two pointed ears.
        DrawBehind(sketch, plant);
        var isHedgehog = plant.Form is 3;
        // The small face in the second colour leaves the quills, which have the main colour,
        // visible around it.
        if (isHedgehog)
            sketch.Solid("M50 108Q22 108 22 82Q24 56 50 56Q76 56 78 82Q78 108 50 108Z", plant.Second, 5);
        else
            sketch.Solid("M50 108Q14 108 14 72Q14 32 50 32Q86 32 86 72Q86 108 50 108Z", plant.Main);
        // The height of the eyes, from which the rest of the face is measured. The hedgehog's face
        // sits lower, so its scarf lies at 102 and not at 86.
        var y = isHedgehog ? 78 : 62;
        sketch.Flat(Sketch.Ellipse(35, y, 5.5f, 7) + Sketch.Ellipse(65, y, 5.5f, 7), Ink)
            .Flat(Sketch.Circle(37, y - 3, 2.2f) + Sketch.Circle(67, y - 3, 2.2f), 0xFFFFFF)
            .Flat(Sketch.Ellipse(25, y + 12, 6, 4) + Sketch.Ellipse(75, y + 12, 6, 4), 0xFF7F8E, 0.6f);
        // Forms 0 and 2 have a beak, the others a nose and a smile. Only form 1 has its nose in
        // the second colour.
        var hasBeak = plant.Form is 0 or 2;
        if (hasBeak)
            sketch.Solid($"M40 {y + 6}Q50 {y + 1} 60 {y + 6}Q58 {y + 18} 50 {y + 18}Q42 {y + 18} 40 {y + 6}Z", 0xFF9A2E, 2);
        else
            sketch.Flat(Sketch.Ellipse(50, y + 6, 5, 3.5f), plant.Form is 1 ? plant.Second : Ink)
                .Stroke($"M50 {y + 9}Q44 {y + 17} 39 {y + 12}M50 {y + 9}Q56 {y + 17} 61 {y + 12}", Ink, 3);
        // Closed plants, at level -1, and those at level 0 go without.
        if (level >= 1)
            DrawScarf(sketch, y + 24);
        return new(50, y, 1);
    }

    /// <summary>
    /// Here y is the height of the scarf's upper ends. The curve sags by half of its 12 units: from
    /// 86 at the sides to 92 in the middle.
    /// </summary>
    static void DrawScarf(Sketch sketch, float y) =>
        sketch.Solid($"M24 {y}Q50 {y + 12} 76 {y}L74 {y + 9}Q50 {y + 20} 26 {y + 9}Z", 0x4FA8F5, 2);

    /// <summary>Ears, wings, tails and quills.</summary>
    static Sketch DrawBehind(Sketch sketch, Plant plant) => plant.Name switch
    {
        "hen" => sketch.Solid("M38 30Q32 14 44 18Q46 6 54 16Q64 8 64 30Z", plant.Second, 2)
            .Solid("M16 62Q2 52 6 40Q18 38 28 54Z", plant.Main, 3),
        "rabbit" => sketch.Solid("M34 46Q16 4 34 4Q48 6 46 46Z", plant.Main, 3)
            .Solid("M66 46Q84 4 66 4Q52 6 54 46Z", plant.Main, 3)
            .Stroke("M35 16L40 38M65 16L60 38", plant.Second, 6),
        "duckling" => sketch.Stroke("M48 30Q44 18 52 14", Ink, 5)
            .Solid("M10 78Q0 66 6 58Q20 62 24 74Z", plant.Main, 3),
        "hedgehog" => sketch.Solid(
            "M8 100L6 80L0 68L12 62L12 48L26 46L32 32L46 36L58 26L68 36L84 36L86 52L96 60L92 76L96 90L88 102Z", plant.Main, 5),
        "chameleon" => sketch.Solid("M20 48Q30 18 66 22Q84 26 80 50Z", plant.Second, 3)
            .Bar("M76 94Q91 94 88 78Q82 70 77 77", plant.Main, 8),
        _ => sketch.Solid("M16 78L5 50Q18 46 30 62ZM84 78L95 50Q82 46 70 62Z", plant.Second, 3)
            .Solid("M30 40L32 18L46 34ZM70 40L68 18L54 34Z", 0xFFE9B8, 2),
    };
}
