namespace Fairground.World;

/// <summary>
/// What all games see when something goes off: a flash and balls of fire, to which each adds its own smoke and splinters.
/// </summary>
public static class BlastParts
{
    public static readonly Color[] Embers = [Color.Hex(0xFFF7D0), Color.Hex(0xFFC52E), Color.Hex(0xFF7A1E), Color.Hex(0x8A3A2E)];

    public static readonly Mesh Ball = MeshShapes.Sphere(0.5f, 10);

    public static readonly Material Bright = new() { Glow = 0.75f };

    static readonly Mesh round = MeshShapes.Sphere(0.5f, 18);

    /// <summary>An effect that goes back to the pool after some seconds. That knows it by the particles that lie on top of it.</summary>
    public static SceneObject Effect(float seconds, params Particles[] parts)
    {
        var effect = new SceneObject { parts[0], new PutIntoPullByTimer { Timer = seconds } };
        foreach (var part in parts[1..])
            effect.Add(new SceneObject("Part", new(0, 0.6f, 0)) { part });
        return effect;
    }

    public static Particles Flash(float size) => new()
    {
        Mesh = round,
        Material = Bright,
        Burst = 1,
        Speed = 0,
        Size = size,
        Life = 0.16f,
        SizesOverLife = [0.3f, 1, 0.8f],
        ColorsOverLife = [Embers[0], Embers[1]],
    };

    public static Particles Fire(int count, float speed, float size) => new()
    {
        Mesh = Ball,
        Material = Bright,
        Burst = count,
        Speed = (speed * 0.2f, speed),
        Spread = 85,
        Drag = 3,
        Size = (size * 0.5f, size),
        Life = (0.35f, 0.7f),
        SizesOverLife = [0.5f, 1, 0.7f, 0],
        ColorsOverLife = Embers,
    };
}
