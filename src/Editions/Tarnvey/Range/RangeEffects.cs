namespace Fairground.Tarnvey;

/// <summary>What one sees of a shot: the flash, and what flies off where it hits.</summary>
static class RangeEffects
{
    public const int Flash = 0, Dust = 1, Straw = 2;

    /// <summary>What straw men are made of.</summary>
    public static readonly Surface StrawSurface = new();

    static readonly string[] names = ["Flash", "Dust", "Straw"];

    static readonly Mesh ball = MeshShapes.Sphere(0.5f, 8), stalk = MeshShapes.Box(new(0.12f, 0.12f, 1), 0, 1);

    static readonly Material bright = new() { Look = Look.Unlit };

    public static Effects Service
    {
        get
        {
            var effects = new Effects { DefaultMaterial = Surface.Plain };
            effects.List.AddRange(names.Select((name, number) => new FXEffect(number, $"Range/{name}")));
            effects.List.AddRange(TownEffects.All);
            effects.MaterialBinders.Add(new() { Name = "ground", Material = Surface.Plain, Hit = HitType.Bullet, ID = Dust });
            effects.MaterialBinders.Add(new() { Name = "straw", Material = StrawSurface, Hit = HitType.Bullet, ID = Straw });
            return effects;
        }
    }

    static IEnumerable<string> Names => names;

    [Template("FX/Range/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Flash" => Of(0.3f, new()
        {
            Mesh = ball,
            Material = bright,
            Burst = 5,
            Speed = (1, 5),
            Spread = 14,
            Size = (0.04f, 0.1f),
            Life = (0.04f, 0.09f),
            ColorsOverLife = [Color.Hex(0xFFF3B0), Color.Hex(0xFF8A1E)],
        }),
        "Dust" => Of(1.2f, new()
        {
            Mesh = ball,
            Burst = 9,
            Speed = (0.5f, 3),
            Spread = 50,
            Drag = 3,
            Size = (0.1f, 0.35f),
            Life = (0.4f, 0.9f),
            SizesOverLife = [0.4f, 1, 0],
            Colors = [Color.Hex(0xE9C08A), Color.Hex(0xD9A86E)],
            ColorsOverLife = [Color.White],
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

    static SceneObject Of(float seconds, Particles particles) => new() { particles, new PutIntoPullByTimer { Timer = seconds } };
}
