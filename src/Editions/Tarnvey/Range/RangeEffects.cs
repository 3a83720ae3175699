/*
 * Defines what shots and hits look like, and hands it over as one Effects service. Service lists
 * an effect for each name, adds those of the town, and binds surfaces to effect numbers. The
 * scenes behind the names come from the template method Effect, which describes the particles and
 * leaves it to Of to arrange them. Constants, names and the cases in Effect have to agree with one
 * another.
 */
namespace Fairground.Tarnvey;

/// <summary>What one sees of a shot: the flash, and what flies off where it hits.</summary>
static class RangeEffects
{
    /// <summary>
    /// These numbers are positions in names and become the effects' ids: Straw is 2 because "Straw"
    /// stands at index 2. Whoever reorders one must reorder the other, or a shot shows the wrong
    /// effect.
    /// </summary>
    public const int Flash = 0, Dust = 1, Straw = 2;

    /// <summary>What straw men are made of.</summary>
    public static readonly Surface StrawSurface = new();

    /// <summary>
    /// A name added here is offered as a template too, and needs a case in Effect, or it yields
    /// null.
    /// </summary>
    static readonly string[] names = ["Flash", "Dust", "Straw"];

    /// <summary>
    /// Each shape measures one unit at its longest.
    /// </summary>
    static readonly Mesh
        ball = MeshShapes.Sphere(0.5f, 8),
        stalk = MeshShapes.Box(new(0.12f, 0.12f, 1), 0, 1),
        chip = MeshShapes.Box(new(1, 0.6f, 0.8f), 0, 1);

    static readonly Material bright = new() { Look = Look.Unlit };

    /// <summary>
    /// Each read builds a new Effects with lists of its own, so changes to one result do not show
    /// in the next.
    /// </summary>
    public static Effects Service
    {
        get
        {
            var effects = new Effects { DefaultMaterial = Surface.Plain };
            // The index becomes the id and the name becomes the path: "Dust" gives 1 and
            // "Range/Dust", which the template pattern below answers.
            effects.List.AddRange(names.Select((name, number) => new FXEffect(number, $"Range/{name}")));
            effects.List.AddRange(TownEffects.All);
            // Plain is the default material as well as the one bound to dust. Straw flies only
            // from colliders that carry StrawSurface, as those of StrawMan do.
            effects.MaterialBinders.Add(new() { Name = "ground", Material = Surface.Plain, Hit = HitType.Bullet, ID = Dust });
            effects.MaterialBinders.Add(new() { Name = "straw", Material = StrawSurface, Hit = HitType.Bullet, ID = Straw });
            return effects;
        }
    }

    static IEnumerable<string> Names => names;

    [Template("FX/Range/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Flash" => Of(1.2f,
            new()
            {
                Picture = ParticlePictures.Spark,
                Burst = 2,
                Speed = (0, 1),
                Size = (0.3f, 0.45f),
                Life = (0.05f, 0.08f),
                Colors = [Color.Hex(0xFFF6C8), Color.Hex(0xFFD070)],
                ColorsOverLife = [Color.White],
            },
            new()
            {
                Mesh = ball,
                Material = bright,
                Burst = 6,
                Speed = (2, 9),
                Spread = 12,
                Size = (0.03f, 0.08f),
                Life = (0.05f, 0.11f),
                ColorsOverLife = [Color.Hex(0xFFF3B0), Color.Hex(0xFF8A1E)],
            },
            new()
            {
                Picture = ParticlePictures.Soft,
                Burst = 5,
                Speed = (0.4f, 2.2f),
                Spread = 16,
                Drag = 3,
                Gravity = -0.35f,
                Size = (0.14f, 0.26f),
                Life = (0.5f, 1),
                SizesOverLife = [0.5f, 1.2f, 2],
                ColorsOverLife = [Color.Hex(0xFFF6E4, 0.32f), Color.Hex(0xE8DCC8, 0.2f), Color.Hex(0xE8DCC8, 0)],
            }),
        "Dust" => Of(1.2f,
            new()
            {
                Mesh = chip,
                Burst = 7,
                Speed = (1.5f, 4.5f),
                Spread = 45,
                Gravity = 9,
                Spin = (-500, 500),
                Size = (0.03f, 0.075f),
                Life = (0.4f, 0.8f),
                SizesOverLife = [1, 1, 0],
                Colors = [Color.Hex(0xD9A86E), Color.Hex(0xB98A58)],
                ColorsOverLife = [Color.White],
            },
            new()
            {
                Picture = ParticlePictures.Soft,
                Burst = 6,
                Speed = (0.4f, 2.6f),
                Spread = 40,
                Drag = 4,
                Gravity = -0.2f,
                Size = (0.22f, 0.42f),
                Life = (0.45f, 1),
                SizesOverLife = [0.5f, 1.3f, 1.9f],
                Colors = [Color.Hex(0xF0CF9E), Color.Hex(0xE2B67E)],
                ColorsOverLife = [Color.Hex(0xFFFFFF, 0.75f), Color.Hex(0xFFFFFF, 0.45f), Color.Hex(0xFFFFFF, 0)],
            }),
        "Straw" => Of(1.4f, new()
        {
            Mesh = stalk,
            Burst = 14,
            Speed = (1, 5),
            Spread = 60,
            Gravity = 9,
            Spin = (-400, 400),
            Size = (0.1f, 0.28f),
            Life = (0.5f, 1),
            SizesOverLife = [1, 1, 0],
            Colors = [Color.Hex(0xF2D27A), Color.Hex(0xE0B450)],
            ColorsOverLife = [Color.White],
        }),
        _ => null,
    };

    // They fly up where they are made, and ahead where they are shown: along a barrel, or away from a wall.
    static SceneObject Of(float seconds, Particles first, Particles? second = null, Particles? third = null)
    {
        // The emitter on the root has a burst of zero; what is seen comes from the objects below.
        // The timer must outlast the longest particle life, or the effect is cut short: Flash has
        // 1.2 seconds against lives of 1 at most.
        var effect = new SceneObject { new Particles { Burst = 0 }, new PutIntoPullByTimer { Timer = seconds } };
        var ahead = new SceneObject("Ahead") { new SceneObject("First") { first } };
        // A quarter turn about x lays the emitters' upward axis along the effect's z.
        ahead.Transform.LocalEulerAngles = new(90, 0, 0);
        // OfType drops the nulls, so an effect with one or two emitters gets no empty objects.
        foreach (var more in new[] { second, third }.OfType<Particles>())
            ahead.Add(new SceneObject("More") { more });
        effect.Add(ahead);
        return effect;
    }
}
