namespace Fairground.Tarnvey;

/// <summary>What flies about when something in the town goes off.</summary>
static class TownEffects
{
    /// <summary>Their numbers come after those of the rifles.</summary>
    public const int Blast = 3, Puff = 4, Splinters = 5;

    static readonly string[] names = ["Blast", "Puff", "Splinters"];

    static readonly Mesh splinter = MeshShapes.Box(new(0.5f, 0.08f, 0.16f));

    public static IEnumerable<FXEffect> All =>
        names.Select((name, number) => new FXEffect(Blast + number, $"Town/{name}") { Rotate = false });

    static IEnumerable<string> Names => names;

    [Template("FX/Town/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Blast" => BlastParts.Effect(1.8f, BlastParts.Flash(4), BlastParts.Fire(14, 7, 1.5f), Dust(), Staves(16)),
        "Puff" => BlastParts.Effect(1.8f, Haze()),
        "Splinters" => BlastParts.Effect(1.2f, Staves(7, 0.25f)),
        _ => null,
    };

    static Particles Dust() => new()
    {
        Mesh = BlastParts.Ball,
        Burst = 16,
        Speed = (1.5f, 5),
        Spread = 80,
        Drag = 2.4f,
        Gravity = -1,
        Size = (0.72f, 1.8f),
        Life = (0.8f, 1.6f),
        SizesOverLife = [0.3f, 1, 0.8f, 0],
        Colors = [Color.Hex(0xE9C08A), Color.Hex(0xC99A6C), Color.Hex(0x8A7068)],
        ColorsOverLife = [Color.White],
    };

    // Without an edge: whoever looks through his glass now sees it ten times as large, and it may not hide a hat.
    static Particles Haze() => new()
    {
        Picture = ParticlePictures.Soft,
        Burst = 14,
        Speed = (1, 3.4f),
        Spread = 80,
        Drag = 2.4f,
        Gravity = -1,
        Size = (1.5f, 3),
        Life = (0.8f, 1.6f),
        SizesOverLife = [0.4f, 1, 1.3f],
        Colors = [Color.Hex(0xE9C08A, 0.45f), Color.Hex(0xF3DDB8, 0.45f)],
    };

    /// <param name="size">Smaller ones are splinters, and don't fly as far.</param>
    static Particles Staves(int count, float size = 1) => new()
    {
        Mesh = splinter,
        Burst = count,
        Speed = (4 * MathF.Sqrt(size), 11 * MathF.Sqrt(size)),
        Spread = 65,
        Gravity = 18,
        Spin = (-600, 600),
        Size = (0.6f * size, 1.3f * size),
        Life = (0.7f, 1.2f),
        SizesOverLife = [1, 1, 0],
        Colors = [TownColors.Wood, TownColors.DarkWood, Color.Hex(0xD8412B)],
        ColorsOverLife = [Color.White],
    };
}
