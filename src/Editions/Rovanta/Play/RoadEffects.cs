/*
 * Builds the bursts of particles for coins, wrecks and welcomes, and the dust behind braking
 * wheels. Each burst has an id, which its entry in the list and the timer in its template both
 * carry, so the three must change together. Thrown sets what the bursts share, and a template may
 * then alter the result. Dust sets its own values, because RoadDriver emits it bit by bit while
 * the vehicle brakes.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>What flies about on the road.</summary>
static class RoadEffects
{
    public const int Coins = 0;
    public const int Wreck = 1;
    public const int Welcome = 2;

    public static Effects All => new()
    {
        List =
        {
            new(Coins, "Coins") { Rotate = false },
            new(Wreck, "Wreck") { Rotate = false },
            new(Welcome, "Welcome") { Rotate = false },
        },
    };

    static readonly Mesh coin = new MeshBuilder()
        .Cylinder(Color.Hex(0xFFC531), 0.4f, 0.12f, Vector3.Zero, 0.05f, new(90, 0, 0))
        .Cylinder(Color.Hex(0xFFE48A), 0.26f, 0.15f, Vector3.Zero, 0, new(90, 0, 0))
        .Build();

    static readonly Mesh splinter = MeshShapes.Box(new Vector3(0.4f), 0.08f, 1);

    static readonly Mesh puff = MeshShapes.Sphere(0.5f, 8);

    /// <summary>
    /// The timer has to outlast the longest life, here 1.6 against 1.3 seconds, or coins would
    /// vanish in flight.
    /// </summary>
    [Template("FX/Coins")]
    static SceneObject FlyingCoins() => new()
    {
        Thrown(coin, 18, speed: (7, 12), spread: 45, size: (0.45f, 0.7f), life: (0.8f, 1.3f)),
        new PutIntoPullByTimer { Id = Coins, Timer = 1.6f },
    };

    [Template("FX/Wreck")]
    static SceneObject Splinters()
    {
        var splinters = Thrown(splinter, 40, speed: (5, 15), spread: 75, size: (0.3f, 0.9f), life: (0.6f, 1.3f));
        // The splinter mesh is built without a colour, unlike the coin, so its colours are given
        // here.
        splinters.Colors = [Color.Hex(0xFFC531), Color.Hex(0xFF7A3C), Color.White, Color.Hex(0x5C6280)];
        return new()
        {
            splinters,
            new SceneObject("Coins") { Thrown(coin, 10, speed: (6, 10), spread: 60, size: (0.45f, 0.6f), life: (0.7f, 1.2f)) },
            new PutIntoPullByTimer { Id = Wreck, Timer = 1.8f },
        };
    }

    [Template("FX/Welcome")]
    static SceneObject Stars()
    {
        // Replaces the gravity of 16 that Thrown has set: these start slowly, at 3 to 5, and would
        // drop at once under it.
        var stars = Thrown(puff, 14, speed: (3, 5), spread: 60, size: (0.15f, 0.35f), life: (0.4f, 0.8f));
        (stars.Colors, stars.Gravity) = ([Color.Hex(0xFFE48A), Color.White, Color.Hex(0xFF9EC0)], 5);
        return new() { stars, new PutIntoPullByTimer { Id = Welcome, Timer = 1 } };
    }

    /// <summary>Behind the wheels of who brakes hard.</summary>
    public static Particles Dust() => new()
    {
        Mesh = puff,
        PlaysAtOnce = false,
        Life = (0.35f, 0.7f),
        Size = (0.25f, 0.6f),
        Speed = (0.5f, 2),
        Area = new Vector3(1.7f, 0.1f, 0.2f),
        Colors = [Color.Hex(0xFFF7E6)],
        ColorsOverLife = [Color.White],
        SizesOverLife = [0.4f, 1, 0],
    };

    // Solid to the end: they grow small and don't fade.
    static Particles Thrown(Mesh mesh, int count, Between speed, float spread, Between size, Between life) => new()
    {
        Mesh = mesh,
        Burst = count,
        Speed = speed,
        Spread = spread,
        Size = size,
        Life = life,
        Gravity = 16,
        Spin = (200, 800),
        ColorsOverLife = [Color.White],
        SizesOverLife = [1, 1, 0.8f, 0],
    };
}
