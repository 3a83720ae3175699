/*
 * Makes the floating islands of a stage out of simple shapes and hands out copies of them by name.
 * Of, Loose and Home each ask Copy for a template under Folder; Make builds the template for such
 * a name, and Names lists those there are. MakeGround lays the slabs and stones, hangs boulders
 * below and plants the top, drawing on one Scatter all the while. Its seed depends on the name
 * alone, so an island looks the same whenever it is built.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>
/// Floating ground: a lawn with one pale stone for each place, earth below it, and rock that hangs into the haze. The top
/// is at 0, the first place at x 0.
/// </summary>
static class Islands
{
    const string Folder = "Prefabs/Islands/";

    /// <summary>Longer ground is put together from several.</summary>
    public const int Longest = 8;

    /// <summary>As often as there are different islands of one length.</summary>
    const int Variants = 2;

    /// <summary>How many places of a stage lie on the home island.</summary>
    public const int HomePlaces = 4;

    /// <summary>
    /// From front to back for ordinary islands. MakeGround also measures deeper ground against it,
    /// to keep the front edges in line.
    /// </summary>
    const float Depth = 3.8f;

    /// <summary>
    /// Static fields are set in the order they are written, so these colours must stay above the
    /// tree and flower meshes, which read them.
    /// </summary>
    static readonly Color grass = Color.Hex(0x86CF86), lawn = Color.Hex(0xA9E08E), earth = Color.Hex(0xE09A70);
    static readonly Color rock = Color.Hex(0xE39A94), deepRock = Color.Hex(0xD09AC0), stone = Color.Hex(0xFFEBCB);
    static readonly Color
        bark = Color.Hex(0x9A5F54), blossom = Color.Hex(0xFF9DB8), stem = Color.Hex(0x4FA06A), crack = Color.Hex(0x8A4F5A);

    /// <param name="length">In places.</param>
    public static SceneObject Of(int length, int variant) => Copy($"{length}.{variant % Variants}");

    /// <summary>One place that doesn't hold for long.</summary>
    public static SceneObject Loose => Copy("loose");

    /// <summary>The one on which the tower stands, behind the way. There is room before its first place.</summary>
    public static SceneObject Home => Copy("home");

    static SceneObject Copy(string name) => Resources.Load<SceneObject>(Folder + name)!.Copy(null);

    /// <summary>
    /// Has to cover what Of can ask for: lengths 1 to 8 with variants 0 and 1, so "1.0" to "8.1",
    /// besides the two special ones.
    /// </summary>
    static IEnumerable<string> Names =>
    [
        "loose", "home",
        .. Enumerable.Range(1, Longest).SelectMany(_ => Enumerable.Range(0, Variants), (length, variant) => $"{length}.{variant}"),
    ];

    /// <summary>
    /// A name such as "8.1" splits into 8 places and variant 1, which gives the seed 81. Longer
    /// ground than Longest, or a name of another form, yields null.
    /// </summary>
    [Template(Folder + "*", Names = nameof(Names))]
    static SceneObject? Make(string name) => name switch
    {
        "loose" => [MakeLoose()],
        "home" => MakeGround(from: -3, HomePlaces, HomePlaces - 1, depth: 11, new Scatter(77)),
        _ when name.Split('.') is [var length, var variant] && int.TryParse(length, out var places) && places <= Longest =>
            MakeGround(0, places, places - 1, Depth, new Scatter((uint)(places * 10 + int.Parse(variant)))),
        _ => null,
    };

    /// <summary>
    /// As wide as an island of one place, with its top at 0 as well, so it fits level into the row.
    /// The cracks rise a hair above the top to stay visible.
    /// </summary>
    static Mesh MakeLoose() => new MeshBuilder()
        .Box(Color.Hex(0xE8B78A), new(2 * Course.Edge, 0.5f, Depth - 1), new(0, -0.25f, 0), 0.16f)
        .Box(Color.Hex(0xC98A6B), new(1.3f, 0.5f, 1.6f), new(0.2f, -0.66f, 0), 0.16f)
        .Box(crack, new(0.07f, 0.02f, 1.3f), new(-0.3f, 0.005f, -0.4f), 0, new(0, 24, 0))
        .Box(crack, new(0.07f, 0.02f, 1.1f), new(0.25f, 0.005f, 0.2f), 0, new(0, -32, 0)).Build();

    /// <summary>
    /// Ground reaches from place "from" to place "to", but stones lie only on 0 to places - 1. Home
    /// runs from -3 to 3 and has stones on 0 to 3, which leaves its left part bare.
    /// </summary>
    static SceneObject MakeGround(int from, int places, int to, float depth, Scatter scatter)
    {
        var (left, right) = (from * Course.Place - Course.Edge, to * Course.Place + Course.Edge);
        var (width, middle) = (right - left, (left + right) / 2);
        // What is deeper than usual reaches away from whoever looks.
        var back = (depth - Depth) / 2 + 0.1f;
        // With this shift the front edge is at z -1.8 for either depth: 0.1 - 1.9 for the usual
        // 3.8, and 3.7 - 5.5 for the 11 of home. The lawn stands 0.02 above the grass, so their
        // faces don't coincide.
        var ground = new MeshBuilder()
            .Box(grass, new(width, 0.6f, depth), new(middle, -0.3f, back), 0.24f)
            .Box(lawn, new(width - 0.3f, 0.12f, depth - 0.4f), new(middle, -0.04f, back + 0.02f), 0.05f)
            .Box(earth, new(width - 0.24f, 0.9f, depth - 0.3f), new(middle, -0.85f, back), 0.3f);
        for (var place = 0; place < places; place++)
            ground.Cylinder(stone, 0.78f, 0.1f, new(place * Course.Place, 0.02f, 0), 0.04f);
        // Scatter is a struct and goes by reference; a copy would make the plants repeat the
        // numbers already used for the boulders. Any draw added or moved here changes all that
        // follows on the island.
        Hang(ground, ref scatter, width, middle);
        var island = new SceneObject { ground.Build().Paint(Haze) };
        // Stops 0.8 before the right edge because a flower stands 0.4 further on than its x. Trees
        // and bushes keep to the rear, at z 8.4 on home and 1.3 elsewhere, clear of the stones at
        // z 0.
        for (var x = left + 0.5f; x < right - 0.8f; x += scatter.Between(1.1f, 2.6f))
            Plant(island, ref scatter, x, depth > Depth ? depth - 2.6f : 1.3f);
        return island;
    }

    // Low parts sink into the haze.
    static Color Haze(Vector3 at, Vector3 _) =>
        Color.Lerp(Color.White, new(0.98f, 0.84f, 1.12f), Math.Clamp((-at.Y - 1.4f) / 4, 0, 1));

    /// <summary>Boulders below the earth, fewer and smaller with each layer, so that the island ends in a few points.</summary>
    static void Hang(MeshBuilder ground, ref Scatter scatter, float width, float middle)
    {
        // The layers start at about -1.9, -2.86 and -3.65, as each goes down by 0.55 of the size
        // of the one above and so overlaps it.
        var y = -1.9f;
        for (var layer = 0; layer < 3; layer++)
        {
            var (size, reach) = (1.75f - layer * 0.32f, width * (0.5f - layer * 0.1f) - 0.7f);
            // A narrow island may get no boulders in a lower layer. At width 2 the reach of the
            // last one is -0.1, so the loop doesn't run, while the middle one has 0.1 and gets a
            // single boulder. The 0.01 allows for rounding.
            for (var x = -reach; x <= reach + 0.01f; x += size * 0.95f)
            {
                // Leaves out about a quarter of the lowest boulders, which breaks up the lower
                // edge.
                if (layer == 2 && scatter.Below(4) == 0)
                    continue;
                var bulk = size * scatter.Between(0.9f, 1.25f);
                ground.Box(
                    Color.Lerp(rock, deepRock, layer / 2f).Lighter(0.12f * scatter.Next()),
                    new(bulk, bulk * scatter.Between(0.85f, 1.1f), bulk * 1.2f),
                    new(middle + x + 0.2f * scatter.Next(), y - 0.3f * scatter.Next(), 0.3f * scatter.Next()),
                    0.34f,
                    new(scatter.Between(-12, 12), scatter.Between(-25, 25), scatter.Between(-10, 10)));
            }
            y -= size * 0.55f;
        }
    }

    static void Plant(SceneObject island, ref Scatter scatter, float x, float back)
    {
        // Of five equal chances one is a tree, two are a bush and two leave only the flower, which
        // is planted in every case.
        var kind = scatter.Below(5);
        if (kind < 3)
        {
            var (plant, size) = kind == 0 ? (tree, scatter.Between(0.8f, 1.15f)) : (bush, scatter.Between(0.7f, 1.2f));
            island.Add(new SceneObject("Plant") { plant }.Put(new(x, 0, back), scatter.Between(0, 360), size));
        }
        // Either before or behind the row of stones, never on it.
        var isNear = scatter.Below(2) == 0;
        island.Add(new SceneObject("Flower", new(x + 0.4f, 0, isNear ? -1.45f : 1.1f)) { flowers[scatter.Below(flowers.Length)] });
    }

    /// <summary>
    /// One mesh serves all trees. The paint is darkest up to a height of 1.2 and fades to white at
    /// 2.4, so the crown looks lit from above.
    /// </summary>
    static readonly Mesh tree = new MeshBuilder()
        .Cylinder(bark, 0.14f, 1.5f, new(0, 0.7f, 0), 0.05f)
        .Sphere(blossom, 0.85f, new(0, 1.9f, 0), new(1, 0.88f, 0.9f))
        .Sphere(blossom.Lighter(0.25f), 0.5f, new(-0.32f, 2.35f, -0.25f))
        .Sphere(blossom.Lighter(-0.08f), 0.5f, new(0.6f, 1.65f, -0.1f)).Build()
        .Paint((at, _) => Color.Lerp(new(0.72f, 0.62f, 0.82f), Color.White, Math.Clamp((at.Y - 1.2f) / 1.2f, 0, 1)));

    static readonly Mesh bush = new MeshBuilder()
        .Sphere(Color.Hex(0x5DB57A), 0.42f, new(0, 0.25f, 0), new(1.2f, 0.9f, 1))
        .Sphere(Color.Hex(0x78CC84), 0.3f, new(-0.35f, 0.22f, -0.1f)).Build();

    static readonly Mesh[] flowers = [Flower(0xFFFFFF), Flower(0xFFD45C), Flower(0xFF8FB0)];

    static Mesh Flower(uint color) => new MeshBuilder()
        .Cylinder(stem, 0.025f, 0.3f, new(0, 0.15f, 0))
        .Sphere(Color.Hex(color), 0.1f, new(0, 0.32f, 0), new(1, 0.8f, 1))
        .Cylinder(stem, 0.025f, 0.2f, new(0.2f, 0.1f, 0.1f))
        .Sphere(Color.Hex(color), 0.08f, new(0.2f, 0.22f, 0.1f), new(1, 0.8f, 1))
        .Build();
}
