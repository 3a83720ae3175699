namespace Fairground.Tarnvey;

/// <summary>What flies about when something in the town goes off.</summary>
static class TownEffects
{
    /// <summary>Their numbers come after those of the rifles.</summary>
    public const int Blast = 3, Puff = 4;

    static readonly string[] names = ["Blast", "Puff"];

    static readonly Mesh ball = MeshShapes.Sphere(0.5f, 10), splinter = MeshShapes.Box(new(0.5f, 0.08f, 0.16f));

    static readonly Material bright = new() { Glow = 0.75f };

    static readonly Color[] embers = [Color.Hex(0xFFF7D0), Color.Hex(0xFFC52E), Color.Hex(0xFF7A1E), Color.Hex(0x8A3A2E)];

    public static IEnumerable<FXEffect> All => names.Select((name, number) => new FXEffect(Blast + number, $"Town/{name}") { Rotate = false });

    static IEnumerable<string> Names => names;

    [Template("FX/Town/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Blast" => Of(1.8f, Flash(4), Fire(14, 7, 1.5f), Dust(16, 5, 1.8f), Staves(16)),
        "Puff" => Of(1.8f, Dust(14, 3.4f, 1.5f)),
        _ => null,
    };

    // The pool knows an effect by the particles that lie on top of it.
    static SceneObject Of(float seconds, params Particles[] parts)
    {
        var effect = new SceneObject { parts[0], new PutIntoPullByTimer { Timer = seconds } };
        foreach (var part in parts[1..])
            effect.Add(new SceneObject("Part", new(0, 0.6f, 0)) { part });
        return effect;
    }

    static Particles Flash(float size) => new()
    {
        Mesh = ball,
        Material = bright,
        Burst = 1,
        Speed = 0,
        Size = size,
        Life = 0.14f,
        SizesOverLife = [0.3f, 1, 0.8f],
        ColorsOverLife = [embers[0], embers[1]],
    };

    static Particles Fire(int count, float speed, float size) => new()
    {
        Mesh = ball,
        Material = bright,
        Burst = count,
        Speed = (speed * 0.2f, speed),
        Spread = 85,
        Drag = 3,
        Size = (size * 0.5f, size),
        Life = (0.3f, 0.65f),
        SizesOverLife = [0.5f, 1, 0.7f, 0],
        ColorsOverLife = embers,
    };

    static Particles Dust(int count, float speed, float size) => new()
    {
        Mesh = ball,
        Burst = count,
        Speed = (speed * 0.3f, speed),
        Spread = 80,
        Drag = 2.4f,
        Gravity = -1,
        Size = (size * 0.4f, size),
        Life = (0.8f, 1.6f),
        SizesOverLife = [0.3f, 1, 0.8f, 0],
        Colors = [Color.Hex(0xE9C08A), Color.Hex(0xC99A6C), Color.Hex(0x8A7068)],
        ColorsOverLife = [Color.White],
    };

    static Particles Staves(int count) => new()
    {
        Mesh = splinter,
        Burst = count,
        Speed = (4, 11),
        Spread = 65,
        Gravity = 18,
        Spin = (-600, 600),
        Size = (0.6f, 1.3f),
        Life = (0.7f, 1.2f),
        SizesOverLife = [1, 1, 0],
        Colors = [TownColors.Wood, TownColors.DarkWood, Color.Hex(0xD8412B)],
        ColorsOverLife = [Color.White],
    };
}
