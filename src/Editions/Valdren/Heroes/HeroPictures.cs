/*
 * Paints a hero from a HeroLook in layers, where later shapes cover earlier ones. Draw lays down
 * the cape, then what Behind adds for the hat, then coat and head, then the face, and ends with
 * the front of the hat from On. All helpers add to the same Sketch that Draw creates, so the order
 * of the calls decides what hides what. Coordinates are shared as well: x grows to the right and y
 * downwards, and the hats are fitted to the head circle around (60, 48).
 */
namespace Fairground.Valdren;

/// <summary>One drawing for all heroes: 120 by 136, feet at the lower edge, looking to the right.</summary>
static class HeroPictures
{
    const uint Ink = 0x2A2150, Red = 0xF0384A, Cream = 0xFFF1DC, Gold = 0xFFC531;

    public static Sketch Draw(HeroLook look, bool isDead)
    {
        var sketch = new Sketch(120, 136, 5.5f);
        // 0 stands for no cape, so a pure black one cannot be asked for; 0x000001 would be drawn.
        // The cape comes first because coat and head must overlap its right edge.
        if (look.Cape != 0)
            sketch.Solid("M44 78Q22 88 8 112Q5 119 13 120Q28 122 42 116Z", look.Cape, 4);
        // The returned sketch can be dropped, since the shapes are added to the one passed in.
        // This has to run before the head is drawn, or plumes, horns and ears would lie over the
        // face.
        Behind(sketch, look);
        sketch.Solid("M40 72Q60 64 80 72L89 122Q90 132 60 132Q30 132 31 122Z", look.Coat, 6)
            .Stroke("M33 108Q60 116 87 108", look.Trim, 7)
            .Flat(Sketch.Circle(62, 111, 5), Ink)
            .Flat(Sketch.Circle(62, 111, 2.6f), look.Trim)
            .Solid(Sketch.Circle(60, 48, 33), look.Wood, 6);
        // The crosses are centred at (63, 49) and (83, 49), about where Smile puts the eyes. The
        // mouth bends the other way: its control point, y 61, lies above its ends at y 67, while
        // in Smile it lies below them.
        if (isDead)
            sketch.Stroke("M58 44L68 54M68 44L58 54M78 44L88 54M88 44L78 54", Ink, 4.5f).Stroke("M66 67Q74 61 81 67", Ink, 4);
        else
            Smile(sketch);
        return On(sketch, look);
    }

    static void Smile(Sketch sketch)
    {
        // The eyes sit right of the head's middle at x 60, which makes him look to the right. Each
        // glint is shifted from its eye by the same amount: for the eye at 64 it lands at (65.8,
        // 47).
        foreach (var x in (float[])[64, 83])
            sketch.Flat(Sketch.Ellipse(x, 50, 5.2f, 7), Ink).Flat(Sketch.Circle(x + 1.8f, 47, 2.2f), 0xFFFFFF);
        sketch.Flat(Sketch.Ellipse(56, 61, 5, 3.2f), 0xFF8F7A, 0.6f).Stroke("M70 63Q75 68 80 63", Ink, 3.6f);
    }

    // What hangs down or stands up behind the head.
    static Sketch Behind(Sketch sketch, HeroLook look) => look.Hat switch
    {
        Hat.Helmet => sketch
            .Solid("M58 18Q44 2 24 6Q6 14 6 36Q16 28 24 34Q30 22 44 26Z", Red, 5)
            .Light("M20 18Q28 12 38 13", 3.5f),
        Hat.Horns => sketch.Solid("M34 34Q10 34 12 8Q22 22 42 20ZM86 34Q110 34 108 8Q98 22 78 20Z", Cream, 3),
        Hat.Band => sketch.Solid("M32 40Q14 38 4 48Q12 50 14 56Q24 48 34 48Z", look.HatColor, 3),
        Hat.Ears => sketch
            .Solid("M30 34Q24 10 34 6Q46 10 52 22ZM68 22Q76 8 88 6Q96 14 90 34Z", look.HatColor, 4)
            .Flat("M35 26Q33 16 36 13Q42 17 45 23ZM76 21Q80 14 86 13Q88 19 86 27Z", 0xFFB9A8),
        Hat.Jester => sketch
            .Solid("M50 26Q30 0 8 22Q4 30 8 36Q20 24 36 40Z", look.Trim, 4)
            .Solid(Sketch.Circle(9, 38, 6), Cream, 2),
        _ => sketch,
    };

    /// <summary>
    /// Drawn last, over head and face. Hat.Bucket has no arm of its own and takes the default one,
    /// and so would a new Hat without an arm. Most arms fill with HatColor, but Band fills the cap
    /// with the coat's colour and keeps HatColor for the ribbon.
    /// </summary>
    static Sketch On(Sketch sketch, HeroLook look) => look.Hat switch
    {
        Hat.Helmet => sketch
            .Solid("M25 56Q22 12 60 12Q94 12 95 38Q78 33 62 37Q50 41 48 66Q30 68 25 56Z", look.HatColor, 6)
            .Light("M35 42Q37 26 52 22")
            .Stroke("M49 62Q50 42 63 38Q78 34 94 38", look.Trim, 4.5f),
        Hat.Hood => sketch
            .Solid("M60 9Q30 6 24 44Q20 70 38 80Q46 82 50 74Q44 40 66 32Q82 28 95 36Q92 14 60 9Z", look.HatColor, 6)
            .Light("M33 46Q35 26 50 19"),
        Hat.Crown => sketch
            .Solid("M30 36L24 8L42 20L58 3L74 19L93 7L89 35Q60 25 30 36Z", look.HatColor, 5)
            .Flat(Sketch.Circle(59, 20, 4.5f), Red)
            .Light("M33 26L31 18", 4),
        Hat.Wizard => sketch
            .Solid("M16 38Q30 28 38 26Q42 4 24 3Q60 1 78 25Q96 28 106 36Q60 26 16 38Z", look.HatColor, 5)
            .Stroke("M38 27Q58 20 78 26", look.Trim, 5)
            .Flat(Sketch.Star(56, 14, 6, 3), look.Trim),
        Hat.Horns => sketch
            .Solid("M27 42Q28 12 60 12Q92 12 94 40Q60 26 27 42Z", look.HatColor, 6)
            .Stroke("M28 40Q60 26 93 39", look.Trim, 5)
            .Light("M38 28Q44 20 54 19"),
        Hat.Straw => sketch
            .Solid("M36 28Q40 4 60 4Q80 4 84 28Z", look.HatColor, 5)
            .Solid("M8 36Q58 12 112 34Q60 44 8 36Z", look.HatColor, 4)
            .Stroke("M37 25Q60 17 83 25", Red, 5),
        Hat.Tricorn => sketch
            .Solid("M10 34Q22 18 38 14Q60 2 82 14Q98 18 110 34Q86 26 60 34Q34 26 10 34Z", look.HatColor, 5)
            .Stroke("M14 32Q34 24 60 31Q86 24 106 32", look.Trim, 4)
            .Flat(Sketch.Circle(60, 19, 5), 0xFFFFFF),
        Hat.Band => sketch
            .Solid("M27 44Q24 14 60 14Q96 14 94 42Q60 30 27 44Z", look.Coat, 6)
            .Stroke("M28 42Q60 29 93 41", look.HatColor, 7),
        Hat.Jester => sketch
            .Solid("M28 42Q34 12 62 14Q74 3 98 8Q112 14 108 30Q96 20 92 38Q60 26 28 42Z", look.HatColor, 5)
            .Solid(Sketch.Circle(108, 33, 6), Cream, 2),
        Hat.Mushroom => sketch
            .Solid("M8 40Q8 4 60 4Q112 4 112 40Q60 24 8 40Z", look.HatColor, 7)
            .Flat(Sketch.Circle(38, 19, 7) + Sketch.Circle(68, 13, 6) + Sketch.Circle(92, 25, 6) + Sketch.Circle(20, 32, 4), 0xFFFFFF),
        Hat.Bowler => sketch
            .Solid("M32 28Q32 4 60 4Q88 4 88 28Z", look.HatColor, 5)
            .Solid("M16 30Q60 18 104 30Q102 38 60 34Q18 38 16 30Z", look.HatColor, 3)
            .Stroke("M33 25Q60 17 87 25", look.Trim, 5)
            .Light("M41 19Q44 11 54 10", 4),
        Hat.Ears => sketch.Solid("M27 46Q24 14 60 14Q96 14 94 42Q78 28 60 30Q42 32 27 46Z", look.HatColor, 6),
        Hat.Wreath => Blossom(
            sketch.Solid("M26 40Q26 12 60 12Q94 12 94 38Q60 22 26 40Z", 0xA8623A, 6).Stroke("M26 38Q60 22 94 37", look.HatColor, 8)),
        _ => sketch
            .Solid("M28 38Q28 8 60 8Q92 8 94 36Q60 26 28 38Z", look.HatColor, 6)
            .Solid(Sketch.Circle(78, 20, 8), 0xFFFBD0, 3)
            .Stroke("M28 37Q60 25 94 36", 0xC87A1A, 5),
    };

    /// <summary>
    /// The cap and its green band are already on the sketch when this is called, because the
    /// argument is evaluated first; so the flowers lie on top.
    /// </summary>
    static Sketch Blossom(Sketch wreath)
    {
        // The middle flower is 6 higher than the outer two, to follow the arch of the band.
        foreach (var (x, y) in ((float, float)[])[(34, 33), (60, 27), (86, 33)])
            wreath.Solid(Sketch.Circle(x, y, 8), 0xFFFFFF, 2).Flat(Sketch.Circle(x, y, 3.4f), Gold);
        return wreath;
    }
}
