/*
 * Draws the body of a plant into a Sketch and tells the caller where a face would fit. Draw
 * chooses a method by Shape; within it, Form picks a variant or a width, and Main and Second give
 * the colours. What is drawn later covers what came before, so the order of calls is part of the
 * picture. The methods here only return the face: PlantPictures draws it from level 2 on. Y grows
 * downwards, so tips have small values and feet large ones.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Where a plant's face would be.</summary>
readonly record struct Face(float X, float Y, float Size);

/// <summary>
/// The outlines of all plants. Each stands on y = 94 around x = 50. From the first level on it is a little richer.
/// </summary>
static class PlantShapes
{
    const uint Ink = 0x2A2150;
    const uint Stem = 0x58B548;

    /// <summary>
    /// A shape without an arm of its own goes to Guests, so a new plant shape needs an arm here or
    /// it is treated as an animal.
    /// </summary>
    public static Face Draw(Sketch sketch, Plant plant, int level) => plant.Shape switch
    {
        Shape.Root => Root(sketch, plant, level),
        Shape.Bulb => Bulb(sketch, plant, level),
        Shape.Leaves => Leaves(sketch, plant, level),
        Shape.Pod => Pod(sketch, plant, level),
        Shape.Fruit => Fruit(sketch, plant, level),
        Shape.Berries => Berries(sketch, plant, level),
        Shape.Gourd => Gourd(sketch, plant, level),
        Shape.Cob => Cob(sketch, plant, level),
        Shape.Flower => Flower(sketch, plant, level),
        Shape.Cup => Cup(sketch, plant, level),
        Shape.Lily => Lily(sketch, plant, level),
        Shape.Mushroom => Mushroom(sketch, plant, level),
        Shape.Cactus => Cactus(sketch, plant, level),
        Shape.Tree => Tree(sketch, plant, level),
        _ => Guests.Draw(sketch, plant, level),
    };

    static Face Root(Sketch sketch, Plant plant, int level)
    {
        // Drawn first, so that the root, whose top is at 46, covers the foot of the leaves at 52.
        Tops(sketch, 50, 50, plant.Second, level);
        // The carrot, form 0.8, reaches from 30 to 70 and down to 112; the turnip, 1.45, from
        // 13.75 to 86.25 and down to 108.
        var (wide, end) = (25 * plant.Form, plant.Form < 1 ? 112 : 108);
        var (left, right) = (50 - wide, 50 + wide);
        sketch.Solid($"M{left} 66Q{left} 46 50 46Q{right} 46 {right} 66Q{right} 84 {50 + wide * 0.3} 98"
            + $"Q52 {end} 50 {end}Q48 {end} {50 - wide * 0.3} 98Q{left} 84 {left} 66Z", plant.Main);
        sketch.Light($"M{left + 7} 69Q{left + 7} 59 {left + 14} 55");
        if (level >= 1)
            sketch.Stroke($"M{right - 12} 86H{right - 5}M{left + 6} 81H{left + 13}", Ink, 3, 0.5f);
        // The face grows with the body: at 1.45 the eyes reach 24 from the middle, where the body
        // has a half width of about 36.
        return new(50, 69, plant.Form);
    }

    static Face Bulb(Sketch sketch, Plant plant, int level)
    {
        Tops(sketch, 50, 50, plant.Second, level);
        sketch.Solid("M50 42Q54 52 66 58Q80 66 80 80Q80 104 50 106Q20 104 20 80Q20 66 34 58Q46 52 50 42Z", plant.Main);
        sketch.Stroke("M50 52Q36 72 42 103M50 52Q64 72 58 103", Ink, 3, 0.3f).Light("M28 80Q28 70 36 65");
        return new(50, 80, 1);
    }

    static Face Leaves(Sketch sketch, Plant plant, int level)
    {
        sketch.Solid("M50 106Q6 108 8 74Q4 58 20 50Q30 36 50 40Q70 36 80 50Q96 58 92 74Q94 108 50 106Z", plant.Main);
        if (level >= 1)
            sketch.Solid("M14 96Q0 76 18 62Q30 74 32 102Z", plant.Main, 4)
                .Solid("M86 96Q100 76 82 62Q70 74 68 102Z", plant.Main, 4);
        // The heart comes after the outer leaves, so from level 1 on these seem to wrap it from
        // behind. Its veins take the Main colour to show up on Second.
        sketch.Solid("M50 102Q24 102 24 78Q26 52 50 50Q74 52 76 78Q76 102 50 102Z", plant.Second, 5);
        sketch.Stroke("M50 52V64M36 60Q44 64 46 72M64 60Q56 64 54 72", plant.Main, 4).Light("M33 78Q33 68 39 62");
        return new(50, 82, 0.95f);
    }

    static Face Pod(Sketch sketch, Plant plant, int level)
    {
        Sprig(sketch, 50, 34, level);
        // Form 0 is the chilli and 1 the pea; anything else, the aubergine's 2 included, takes the
        // last arm.
        switch (plant.Form)
        {
            case 0:
                sketch.Solid("M36 44Q50 34 64 44Q72 70 60 92Q52 106 36 108Q30 108 32 103Q42 94 38 72Q34 56 36 44Z", plant.Main)
                    .Solid("M34 48Q34 34 50 34Q66 34 66 48Q50 40 34 48Z", plant.Second, 3);
                sketch.Light("M44 54Q46 66 46 76");
                return new(51, 66, 0.7f);
            case 1:
                sketch.Solid("M30 38Q46 30 62 44Q84 66 74 100Q72 110 62 104Q30 88 26 50Q25 41 30 38Z", plant.Main);
                sketch.Solid(Sketch.Circle(43, 54, 9), plant.Second, 3)
                    .Solid(Sketch.Circle(52, 71, 10), plant.Second, 3)
                    .Solid(Sketch.Circle(62, 88, 9), plant.Second, 3);
                // The centre of the middle pea, whose radius of 10 calls for so small a face.
                return new(52, 71, 0.55f);
            default:
                sketch.Solid("M40 46Q50 40 60 46Q80 66 78 86Q74 108 50 108Q26 108 22 86Q20 66 40 46Z", plant.Main)
                    .Solid("M32 54Q34 38 50 38Q66 38 68 54L58 50L50 58L42 50Z", plant.Second, 3);
                sketch.Light("M31 86Q31 74 37 67");
                return new(50, 82, 0.95f);
        }
    }

    static Face Fruit(Sketch sketch, Plant plant, int level)
    {
        Sprig(sketch, 50, 40, level);
        // The cherries, form 3, are a picture of their own and return early, with the face on the
        // right one. From the table, only forms 1, 2 and 4 get past this.
        if (plant.Form is 3)
        {
            sketch.Line("M50 30Q34 46 30 68M50 30Q66 48 70 74");
            sketch.Solid(Sketch.Circle(30, 86, 20), plant.Main, 5)
                .Solid(Sketch.Circle(70, 88, 20), plant.Main, 5)
                .Solid("M50 32Q58 14 82 20Q76 40 50 32Z", plant.Second, 3)
                .Light("M18 84Q18 76 24 73");
            return new(70, 88, 0.6f);
        }
        sketch.Solid(plant.Form is 2
            ? "M50 110Q18 92 16 64Q18 42 50 44Q82 42 84 64Q82 92 50 110Z"
            : "M50 106Q12 108 12 74Q12 42 38 44Q50 48 62 44Q88 42 88 74Q88 108 50 106Z", plant.Main);
        if (plant.Form is 2)
            sketch.Stroke("M28 64V67M40 92V95M60 92V95M72 64V67M50 102V103M27 78V81M73 78V81", 0xFFE9A8, 5);
        if (plant.Form is 4)
            sketch.Solid("M12 66L2 52L22 54ZM88 66L98 52L78 54ZM16 90L4 94L24 102ZM84 90L96 94L76 102Z", plant.Second, 2);
        // Covers the spot where the sprig meets the fruit. Forms 1 and 4 colour it with Second,
        // the strawberry with the fixed Stem.
        sketch.Solid("M50 50L30 60L36 46L22 40L42 40L50 28L58 40L78 40L64 46L70 60Z", plant.Form is 1 or 4 ? plant.Second : Stem, 3);
        sketch.Light("M21 76Q20 64 28 58");
        return new(50, 78, 1);
    }

    static Face Berries(Sketch sketch, Plant plant, int level)
    {
        sketch.Solid("M50 58Q20 58 10 36Q34 22 50 44Q66 22 90 36Q80 58 50 58Z", plant.Second, 4);
        if (level >= 1)
            sketch.Solid("M50 50Q36 34 46 14Q66 24 50 50Z", plant.Second, 4);
        (float, float)[] places = plant.Form is 2
            ? [(28, 56), (50, 52), (72, 56), (36, 75), (64, 75), (50, 96)]
            : [(26, 62), (50, 54), (74, 62), (32, 85), (68, 85), (50, 98)];
        foreach (var (x, y) in places)
            sketch.Solid(Sketch.Circle(x, y, 14), plant.Main, 4);
        // Grows when the face appears: at size 0.72 the cheeks end 17.1 from the middle, which a
        // radius of 19 holds and one of 15 would not.
        sketch.Solid(Sketch.Circle(50, 75, level >= 2 ? 19 : 15), plant.Main, 5);
        // A second loop, because the large berry lies over its neighbours: the glint of the grape
        // at (64, 75) starts at (57, 75), within that berry, and would be hidden if drawn earlier.
        foreach (var (x, y) in places)
            sketch.Stroke($"M{x - 7} {y}Q{x - 7} {y - 6} {x - 2} {y - 7}", 0xFFFFFF, 3, 0.7f);
        return new(50, 74, 0.72f);
    }

    static Face Gourd(Sketch sketch, Plant plant, int level)
    {
        // The cap of 1.05 keeps wide forms on the sheet: at 39.9 the outermost control point lies
        // at x 4.1, while an uncapped 1.2 would put it at -2.4.
        var wide = 38 * MathF.Min(1.05f, plant.Form);
        // An exact match on the watermelon's 1.1f: if the form changes in the table without
        // changing here, the stripes are lost.
        var isStriped = plant.Form is 1.1f;
        Sprig(sketch, 50, 46, level);
        sketch.Solid($"M50 106Q{50 - wide * 1.15} 108 {50 - wide * 1.1} 78Q{50 - wide} 48 50 50"
            + $"Q{50 + wide} 48 {50 + wide * 1.1} 78Q{50 + wide * 1.15} 108 50 106Z", plant.Main);
        // Forms from 1 up get two curved ribs; the potato, 0.8, gets three short marks instead.
        if (plant.Form >= 1)
            sketch.Stroke($"M{50 - wide * 0.35} 53Q{50 - wide * 0.75} 78 {50 - wide * 0.35} 104"
                + $"M{50 + wide * 0.35} 53Q{50 + wide * 0.75} 78 {50 + wide * 0.35} 104",
                isStriped ? plant.Second : Ink, isStriped ? 7 : 3.5f, isStriped ? 1 : 0.3f);
        else
            sketch.Stroke("M28 70V72M70 92V94M72 66V67", Ink, 4, 0.5f);
        sketch.Solid("M42 53Q46 40 40 34L52 30Q58 42 58 53Z", plant.Second, 3);
        sketch.Light($"M{50 - wide * 0.85} 80Q{50 - wide * 0.85} 68 {50 - wide * 0.6} 61");
        return new(50, 80, 1);
    }

    static Face Cob(Sketch sketch, Plant plant, int level)
    {
        // Form 0 is the reed and 2 the pineapple, each returning with its own face; the maize
        // keeps the default form of 1 and gets past both.
        if (plant.Form is 0)
        {
            sketch.Bar("M50 110V60M30 110Q24 80 14 66M70 110Q78 78 88 60", plant.Second, 5)
                .Solid(Sketch.Box(38, 14, 24, 52, 12), plant.Main, 5)
                .Light("M45 26V44");
            if (level >= 1)
                sketch.Solid(Sketch.Box(70, 36, 18, 36, 9), plant.Main, 4);
            return new(50, 44, 0.55f);
        }
        if (plant.Form is 2)
        {
            sketch.Solid("M50 52L24 44L34 34L16 22L40 24L50 4L60 24L84 22L66 34L76 44Z", plant.Second, 4);
            sketch.Solid("M50 108Q20 106 20 76Q22 46 50 46Q78 46 80 76Q80 106 50 108Z", plant.Main)
                .Stroke("M28 58L70 100M24 76L54 106M44 48L78 82M72 58L30 100M76 76L46 106M56 48L22 82", Ink, 3, 0.25f)
                .Light("M28 74Q28 64 35 58");
            return new(50, 78, 1);
        }
        sketch.Solid("M50 106Q26 96 28 54Q32 14 50 12Q68 14 72 54Q74 96 50 106Z", plant.Main);
        sketch.Stroke("M40 28V92M50 18V96M60 28V92M32 42H68M30 56H70M30 70H70", Ink, 2.5f, 0.22f)
            .Light("M37 46Q38 32 43 26");
        // The husks come after the grain lines, so the cob looks out of them from above.
        sketch.Solid("M50 110Q18 108 14 54Q36 60 50 110Z", plant.Second, 4)
            .Solid("M50 110Q82 108 86 54Q64 60 50 110Z", plant.Second, 4);
        if (level >= 1)
            sketch.Stroke("M50 12Q44 2 36 4M50 12Q52 0 62 2", 0xFFF0B0, 4);
        return new(50, 52, 0.75f);
    }

    static Face Flower(Sketch sketch, Plant plant, int level)
    {
        StemWithLeaves(sketch, level);
        // Form is the number of petals here, cut to a whole one: the orchid's 5.5 gives five.
        // Fewer petals are wider, to fill the ring.
        var petals = (int)plant.Form;
        var wide = petals <= 5 ? 19f : petals <= 9 ? 12f : 10f;
        for (var i = 0; i < petals; i++)
        {
            // The half step turns the ring so that no petal points straight up: with five, the
            // first stands at 36 degrees and the third points straight down.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / petals);
            sketch.Solid(Petal(new(50, 43), new(21 * sin, -21 * cos), wide), plant.Main, 3);
        }
        sketch.Solid(Sketch.Circle(50, 43, 16), plant.Second, 4);
        return new(50, 42, 0.7f);
    }

    /// <summary>
    /// Two curves run out and back along the sides and a short one rounds the tip, which lies at
    /// 1.75 times the way. With from (50, 43), way (0, -21) and wide 12 the middle is (50, 22), the
    /// tip (50, 6.25), and the side control points are at x 68 and 32. The way must not be zero: it
    /// would have no direction, and Normalize would give NaN.
    /// </summary>
    static string Petal(Vector2 from, Vector2 way, float wide)
    {
        var side = Vector2.Normalize(new(-way.Y, way.X)) * wide;
        var (middle, tip) = (from + way, from + way * 1.75f);
        return $"M{At(from)}Q{At(middle + side * 1.5f)} {At(tip + side * 0.3f)}Q{At(tip + way * 0.1f)} {At(tip - side * 0.3f)}"
            + $"Q{At(middle - side * 1.5f)} {At(from)}Z";

        static string At(Vector2 place) => $"{place.X:0.#} {place.Y:0.#}";
    }

    static Face Cup(Sketch sketch, Plant plant, int level)
    {
        StemWithLeaves(sketch, level);
        sketch.Solid("M50 68Q20 66 22 14Q36 18 42 30Q46 14 50 10Q54 14 58 30Q64 18 78 14Q80 66 50 68Z", plant.Main)
            .Stroke("M42 30Q36 44 40 56M58 30Q64 44 60 56", Ink, 3, 0.25f)
            .Light("M30 42V28");
        return new(50, 46, 0.8f);
    }

    static Face Lily(Sketch sketch, Plant plant, int level)
    {
        sketch.Solid("M50 110Q4 110 4 92Q6 76 50 76Q94 76 96 92Q96 110 50 110Z", plant.Second, 5);
        if (level >= 1)
            sketch.Solid("M78 84Q96 78 92 66Q80 58 70 74Z", plant.Second, 3);
        // The petals go from the outer pair to the middle one, each layer over the last, and the
        // face is centred on that last petal.
        sketch.Solid("M50 94Q10 92 8 58Q26 58 36 72ZM50 94Q90 92 92 58Q74 58 64 72Z", plant.Main, 3);
        sketch.Solid("M50 96Q22 84 26 40Q42 46 50 66ZM50 96Q78 84 74 40Q58 46 50 66Z", plant.Main, 3)
            .Solid("M50 97Q28 76 50 32Q72 76 50 97Z", plant.Main, 4)
            .Light("M44 72Q44 60 48 52");
        return new(50, 76, 0.6f);
    }

    static Face Mushroom(Sketch sketch, Plant plant, int level)
    {
        // The small mushroom stands behind the large one, so it goes first.
        if (level >= 1)
            sketch.Solid("M76 108V90H88V108Z", plant.Second, 2).Solid("M66 92Q68 74 82 74Q97 74 98 92Z", plant.Main, 3);
        sketch.Solid("M34 62Q38 86 30 100Q30 109 50 109Q70 109 70 100Q62 86 66 62Z", plant.Second, 5);
        // Form 0 gets a cap with a raised rim, other forms a dome, to which 2 adds dots and 3
        // three coloured bands. The face goes below the cap, on the stalk.
        sketch.Solid(plant.Form is 0
            ? "M8 34Q28 46 50 42Q72 46 92 34Q88 62 64 72Q50 78 36 72Q12 62 8 34Z"
            : "M6 62Q8 18 50 18Q92 18 94 62Q94 72 50 72Q6 72 6 62Z", plant.Main);
        if (plant.Form is 2)
            sketch.Flat(
                string.Concat(Sketch.Circle(30, 44, 7), Sketch.Circle(54, 33, 8), Sketch.Circle(75, 50, 7), Sketch.Circle(50, 57, 5)),
                0xFFFFFF);
        if (plant.Form is 3)
            sketch.Stroke("M12 58Q16 28 50 26Q84 28 88 58", 0xFF6FA3, 6)
                .Stroke("M22 62Q26 38 50 37Q74 38 78 62", 0xFFD84A, 6)
                .Stroke("M33 65Q36 48 50 48Q64 48 67 65", 0x8BE36A, 6);
        sketch.Light("M17 52Q20 36 34 30");
        return new(50, 86, 0.8f);
    }

    static Face Cactus(Sketch sketch, Plant plant, int level)
    {
        sketch.Bar("M50 82H18V56", plant.Main, 15);
        if (level >= 1)
            sketch.Bar("M50 70H84V42", plant.Main, 15);
        // The trunk goes over both arms, which start at its middle, x 50, so their inner ends stay
        // hidden.
        sketch.Solid(Sketch.Box(30, 26, 40, 82, 20), plant.Main)
            .Stroke("M42 44V50M58 40V46M42 92V98M58 88V94M50 58V60", 0xEAFFD8, 4);
        sketch.Solid(Sketch.Star(50, 22, 16, 8, 6), plant.Second, 3).Light("M38 66V52");
        return new(50, 72, 0.8f);
    }

    static Face Tree(Sketch sketch, Plant plant, int level)
    {
        sketch.Solid("M42 70H58L62 109H38Z", 0xA36B42, 4);
        if (plant.Form is 0)
        {
            // Built from the bottom tier up, so that each tier covers the tip of the one below.
            sketch.Solid("M50 50L90 94Q50 106 10 94Z", plant.Main, 5)
                .Solid("M50 28L80 70Q50 80 20 70Z", plant.Main, 5)
                .Solid("M50 6L72 44Q50 52 28 44Z", plant.Main, 5);
            sketch.Solid(Sketch.Star(50, 8, 12, 5), plant.Second, 2);
            return new(50, 74, 0.8f);
        }
        sketch.Solid("M24 88Q4 86 6 64Q4 46 22 42Q24 14 50 14Q76 14 78 42Q96 46 94 64Q96 86 76 88Q50 96 24 88Z", plant.Main);
        (float, float)[] fruit = level >= 1
            ? [(24, 60), (76, 58), (38, 32), (64, 36), (34, 80), (68, 80)]
            : [(24, 60), (74, 58), (50, 34)];
        // The six fruits of level 1 replace the three and are not added to them, so a fruit that
        // should stay put must stand in both lists, as (24, 60) does.
        foreach (var (x, y) in fruit)
            sketch.Solid(Sketch.Circle(x, y, 8), plant.Second, 2);
        sketch.Light("M16 58Q18 50 26 49");
        return new(50, 60, 0.9f);
    }

    /// <summary>
    /// x and y give the foot. The outer pair comes first, so the inner pair and the middle leaf
    /// cover it. The tallest tip reaches y - 48, which is 2 for the foot at 50 that Root and Bulb
    /// pass.
    /// </summary>
    static void Tops(Sketch sketch, float x, float y, uint color, int level)
    {
        if (level >= 1)
            sketch.Solid($"M{x} {y}Q{x - 40} {y - 8} {x - 38} {y - 30}Q{x - 14} {y - 32} {x} {y}Z", color, 3)
                .Solid($"M{x} {y}Q{x + 40} {y - 8} {x + 38} {y - 30}Q{x + 14} {y - 32} {x} {y}Z", color, 3);
        sketch.Solid($"M{x} {y}Q{x - 26} {y - 20} {x - 18} {y - 42}Q{x} {y - 34} {x} {y}Z", color, 3)
            .Solid($"M{x} {y}Q{x + 26} {y - 20} {x + 18} {y - 42}Q{x} {y - 34} {x} {y}Z", color, 3);
        sketch.Solid($"M{x} {y + 2}Q{x - 14} {y - 28} {x} {y - 48}Q{x + 14} {y - 28} {x} {y + 2}Z", color, 3);
    }

    /// <summary>
    /// One leaf to the left and, from level 1, its mirror image to the right. The foot lies 6 below
    /// y, where the body drawn next can cover it.
    /// </summary>
    static void Sprig(Sketch sketch, float x, float y, int level)
    {
        sketch.Solid($"M{x} {y + 6}Q{x - 6} {y - 24} {x - 34} {y - 20}Q{x - 30} {y + 6} {x} {y + 6}Z", Stem, 3);
        if (level >= 1)
            sketch.Solid($"M{x} {y + 6}Q{x + 6} {y - 24} {x + 34} {y - 20}Q{x + 30} {y + 6} {x} {y + 6}Z", Stem, 3);
    }

    /// <summary>
    /// Flower and Cup call this before they draw the blossom, which then hides the upper end of the
    /// stem.
    /// </summary>
    static void StemWithLeaves(Sketch sketch, int level)
    {
        sketch.Bar("M50 108V56", Stem, 5).Solid("M50 106Q18 106 14 78Q42 76 50 106Z", Stem, 4);
        if (level >= 1)
            sketch.Solid("M50 106Q82 106 86 78Q58 76 50 106Z", Stem, 4);
    }
}
