/*
 * Draws the pictures of the islands and models their mill. Each picture is a static field made
 * once for the class, either from layers put on a Sketch one after another or from SVG text with
 * its own gradient. The two meshes of the mill are static as well, so Mill() only builds new scene
 * objects around the same shapes. House and sails are modelled apart because the sails have to
 * turn while the house stands.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>What stands, hangs and flies about on the islands.</summary>
static class Things
{
    /// <summary>Of a cap.</summary>
    public static readonly Picture Feather = new Sketch(40, 100, 4)
        .Solid("M20 96Q2 60 10 24Q16 6 24 4Q38 20 34 50Q32 78 20 96Z", 0xFFC531, 2)
        .Flat("M20 92Q18 56 23 16L26 18Q24 58 22 90Z", 0xF08A24)
        .ToPicture("feather");

    /// <summary>Over whoever is about to strike.</summary>
    public static readonly Picture Alarm = new Sketch(60, 72, 6)
        .Solid("M22 6H38L35 42H25Z", 0xFF3B3B, 2)
        .Solid(Sketch.Circle(30, 56, 7), 0xFF3B3B, 2).ToPicture("alarm");

    /// <summary>Shows a newcomer where to tap, with its finger up.</summary>
    public static readonly Picture Glove = new Sketch(line: 5)
        .Solid(
            "M22 13Q22 4 31 4Q40 4 40 13V42Q42 36 49 37Q56 38 56 45Q59 40 65 41Q72 43 72 50Q75 46 80 48Q86 50 85 58Q84 72 74 84H38"
            + "Q30 76 22 64Q13 54 10 49Q8 42 15 40Q20 40 22 45Z",
            0xFFFFFF)
        .Stroke("M40 42V55M56 46V57M72 51V60", 0x2A2150, 4, 0.5f)
        .Solid(Sketch.Box(30, 78, 52, 19, 6), 0xF0384A, 4)
        .Flat(Sketch.Circle(56, 87, 4), 0xFFC531)
        .ToPicture("glove");

    /// <summary>The hero's shield: it breaks in his place.</summary>
    public static readonly Picture Bubble = new("bubble", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100 100'>" + """
        <radialGradient id='g'><stop offset='0.62' stop-color='#bff4ff' stop-opacity='0.03'/>
        <stop offset='1' stop-color='#9fe8ff' stop-opacity='0.6'/></radialGradient>
        <circle cx='50' cy='50' r='46' fill='url(#g)' stroke='#fff' stroke-width='2.5' stroke-opacity='0.85'/>
        <path d='M18 40A35 35 0 0 1 38 18' stroke='#fff' stroke-width='5' stroke-linecap='round' fill='none' stroke-opacity='0.9'/></svg>
        """);

    /// <summary>Behind a thrown weapon.</summary>
    public static readonly Picture Trail = new("trail", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 300 60'>" + """
        <linearGradient id='g'><stop offset='0' stop-color='#fff' stop-opacity='0'/>
        <stop offset='1' stop-color='#fff8d0' stop-opacity='0.95'/></linearGradient>
        <path d='M0 30Q200 6 296 4Q306 30 296 56Q200 54 0 30Z' fill='url(#g)'/></svg>
        """);

    public static readonly Picture GoldChest = Chest(0xC97A3E, 0xFFC531), SmithsChest = Chest(0x5F6FB8, 0xD5DCF2);

    /// <summary>
    /// The lid reaches down to 46 while the body begins at 44, so no gap shows between them. The
    /// straps lie 16 in from either side, at 24 and 86, and the lock is centred: 43 + 24 / 2 = 55,
    /// half of the width of 110. Straps and lock come after the wood, or it would cover them.
    /// </summary>
    static Picture Chest(uint wood, uint metal) => new Sketch(110, 92, 5.5f)
        .Solid("M8 44H102V84Q102 88 98 88H12Q8 88 8 84Z", wood, 6)
        .Solid("M8 46Q8 10 36 8H74Q102 10 102 46Z", wood, 6)
        .Stroke("M24 12V86M86 12V86", metal, 9).Stroke("M8 46H102", metal, 7)
        .Solid(Sketch.Box(43, 36, 24, 26, 6), metal, 4)
        .Flat(Sketch.Circle(55, 47, 4), 0x2A2150)
        .Light("M36 17H62", 4).ToPicture("chest");

    /// <summary>How high above the ground the sails of a mill turn.</summary>
    const float MillHub = 4.3f;

    /// <summary>It stands behind the way, and its two sails sweep over it.</summary>
    public static SceneObject Mill(out SceneObject sails)
    {
        // The sails are handed out because nothing here turns them. Their origin is the hub, so a
        // plain rotation is enough. The beam is 7.8 long, so its tips come down to 4.3 - 3.9 = 0.4
        // above the ground. The house stands 1.4 further back, which keeps its wall clear of them.
        sails = new("Sails", new(0, MillHub, 0.15f)) { millSails };
        return new("Mill") { new SceneObject("House", new(0, 0, 1.55f)) { millHouse }, sails };
    }

    /// <summary>
    /// Its origin is on the ground: the wall is 4 high around a middle of 2, and the roof, 1.5 high
    /// around 4.7, begins at 3.95 and so sinks a little into it. The door is on the side of
    /// negative Z, towards the sails.
    /// </summary>
    static readonly Mesh millHouse = new MeshBuilder()
        .Cone(Color.Hex(0xFFE9D2), 1.25f, 0.85f, 4, new(0, 2, 0), 0.12f)
        .Cone(Theme.Roof, 1.15f, 0.06f, 1.5f, new(0, 4.7f, 0), 0.1f)
        .Box(Color.Hex(0x9A5F44), new(0.8f, 1.2f, 0.3f), new(0, 0.6f, -1.1f), 0.1f).Build().Outlined(0.06f);

    // Orange, as all that must not be touched.
    static readonly Mesh millSails = new MeshBuilder()
        .Box(Color.Hex(0x9A5F44), new(0.16f, 7.8f, 0.16f), Vector3.Zero, 0.05f)
        .Box(Color.Hex(0xFF6A2A), new(0.95f, 2.7f, 0.1f), new(0.45f, 2.4f, 0), 0.05f)
        .Box(Color.Hex(0xFF6A2A), new(0.95f, 2.7f, 0.1f), new(-0.45f, -2.4f, 0), 0.05f)
        .Box(Color.White, new(0.97f, 0.28f, 0.12f), new(0.45f, 2.4f, 0), 0.05f)
        .Box(Color.White, new(0.97f, 0.28f, 0.12f), new(-0.45f, -2.4f, 0), 0.05f)
        .Sphere(Theme.Gold, 0.32f, Vector3.Zero).Build().Outlined(0.06f);
}
