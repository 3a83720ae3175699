/*
 * Defines the blast, the fire and the splinters: their numbers, their particles and the harm they
 * do. Service adds them to the effects of the shop, and Effect builds the object for each name.
 * The two deadly ones carry an explosion that stays disabled until Explode has told it whose it is
 * and how much it hurts. A timer puts an effect back into the pool, so it has to run longer than
 * the particles live.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What flies about when something breaks or goes off.</summary>
static class StreetEffects
{
    /// <summary>
    /// The place in this list is added to Blast to give the number, so "Fire" at place 1 becomes
    /// Blast + 1. The order must match the numbers below, and the names must match the cases in
    /// Effect.
    /// </summary>
    static readonly string[] names = ["Blast", "Fire", "Splinters"];

    static readonly Color[] embers = [Color.Hex(0xFFF7D0), Color.Hex(0xFFC52E), Color.Hex(0xFF7A1E), Color.Hex(0x8A3A2E)];

    /// <summary>
    /// A radius of 0.5 makes them one unit wide, so the Size of a particle is its width.
    /// </summary>
    static readonly Mesh ball = MeshShapes.Sphere(0.5f, 10), round = MeshShapes.Sphere(0.5f, 18);

    static readonly Mesh splinter = MeshShapes.Box(new Vector3(0.7f, 0.25f, 0.45f), 0, 1);

    static readonly Material bright = new() { Glow = 0.75f };

    /// <summary>Their numbers come after those of the shop.</summary>
    public static readonly int Blast = ShopEffects.Count, Fire = Blast + 1, Splinters = Blast + 2;

    /// <summary>
    /// An attribute takes constants and no list, so the template of Effect names this property
    /// instead.
    /// </summary>
    static IEnumerable<string> Names => names;

    /// <summary>With those of the shop.</summary>
    public static Effects Service
    {
        get
        {
            // Each read appends the three effects to the list of the object that the shop returns.
            var effects = ShopEffects.Service;
            effects.List.AddRange(names.Select((name, number) => new FXEffect(Blast + number, $"Street/{name}") { Rotate = false }));
            return effects;
        }
    }

    /// <summary>It hurts whom it reaches.</summary>
    public static void Explode(this Transform? effect, UnitComponent? owner, float damage, DamageConfig? kind, bool selfDamage = false)
    {
        // Nothing happens for a missing effect or one without an explosion, such as the splinters.
        if (effect?.GetBelow<ExplosionComponent>() is not { } explosion)
            return;
        (explosion.Owner, explosion.Damage, explosion.DamageConfig, explosion.SelfDamage) = (owner, damage, kind, selfDamage);
        // Comes last, so that the explosion never starts with the owner or damage of an earlier
        // use.
        explosion.Enabled = true;
    }

    [Template("FX/Street/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Blast" => Deadly(new() { Radius = 8 }, 1.8f, Flash(7), Balls(16, 11, 2.6f), Smoke(12, 5), Debris(14)),
        "Fire" => Deadly(new() { Radius = 5, BurningDamage = 18, BurningTime = 5 }, 5.2f, Flash(4), Balls(10, 7, 1.6f), Flames()),
        "Splinters" => Of(1.2f, Debris(12)),
        _ => null,
    };

    /// <summary>
    /// Adds a child on the shot layer with the explosion and its trigger. The explosion begins
    /// disabled and the sphere with radius 0; the 8 or 5 given in Effect is the explosion's own
    /// Radius.
    /// </summary>
    static SceneObject Deadly(ExplosionComponent explosion, float seconds, params Particles[] parts)
    {
        var effect = Of(seconds, parts);
        (explosion.Enabled, explosion.Collider) = (false, new SphereCollider { IsTrigger = true, Radius = 0 });
        SceneObject reach = new("Reach") { explosion, explosion.Collider };
        reach.Layer = Layers.Shot;
        effect.Add(reach);
        return effect;
    }

    // The pool knows an effect by the particles that lie on top of it.
    static SceneObject Of(float seconds, params Particles[] parts)
    {
        // The first part lies on the top object and the rest hang 0.6 above it, so at least one
        // part must be given. The timer outlasts the particles: 1.8 seconds against 1.5 for the
        // smoke of a blast, 1.2 against 1.1 for splinters.
        SceneObject effect = new() { parts[0], new PutIntoPullByTimer { Timer = seconds } };
        foreach (var part in parts[1..])
            effect.Add(new SceneObject("Part", new(0, 0.6f, 0)) { part });
        return effect;
    }

    /// <summary>
    /// A single ball that stands still. With size 7 it swells from 2.1 to 7 and shrinks to 5.6
    /// before it goes.
    /// </summary>
    static Particles Flash(float size) => new()
    {
        Mesh = round,
        Material = bright,
        Burst = 1,
        Speed = 0,
        Size = size,
        Life = 0.16f,
        SizesOverLife = [0.3f, 1, 0.8f],
        ColorsOverLife = [embers[0], embers[1]],
    };

    /// <summary>
    /// Speed and size are ranges: `Balls(16, 11, 2.6f)` gives 16 balls with speeds from 2.2 to 11
    /// and sizes from 1.3 to 2.6.
    /// </summary>
    static Particles Balls(int count, float speed, float size) => new()
    {
        Mesh = ball,
        Material = bright,
        Burst = count,
        Speed = (speed * 0.2f, speed),
        Spread = 85,
        Drag = 3,
        Size = (size * 0.5f, size),
        Life = (0.35f, 0.75f),
        SizesOverLife = [0.5f, 1, 0.7f, 0],
        ColorsOverLife = embers,
    };

    /// <summary>
    /// Negative gravity lets the smoke rise, as it does the flames; debris has a positive one and
    /// falls.
    /// </summary>
    static Particles Smoke(int count, float speed) => new()
    {
        Mesh = ball,
        Burst = count,
        Speed = (speed * 0.3f, speed),
        Spread = 70,
        Drag = 2,
        Gravity = -3,
        Size = (1.2f, 2.6f),
        Life = (0.8f, 1.5f),
        SizesOverLife = [0.3f, 1, 0.8f, 0],
        Colors = [Color.Hex(0x6A6480), Color.Hex(0x4E4A66)],
        ColorsOverLife = [Color.White],
    };

    static Particles Debris(int count) => new()
    {
        Mesh = splinter,
        Burst = count,
        Speed = (5, 14),
        Spread = 65,
        Gravity = 22,
        Spin = (-500, 500),
        Size = (0.3f, 0.8f),
        Life = (0.6f, 1.1f),
        SizesOverLife = [1, 1, 0],
        Colors = [Color.Hex(0x4A5272), Color.Hex(0xB0703E), Color.Hex(0xFFF6DF)],
        ColorsOverLife = [Color.White],
    };

    /// <summary>
    /// The last flames are born at 4.2 seconds and live 0.8 at most, so they are gone at 5.0,
    /// before the timer of 5.2 ends the fire.
    /// </summary>
    static Particles Flames() => new()
    {
        Mesh = ball,
        Material = bright,
        Rate = 34,
        Duration = 4.2f,
        Speed = (1, 3),
        Spread = 20,
        Gravity = -4,
        Area = new(7, 0.2f, 7),
        Size = (0.6f, 1.5f),
        Life = (0.4f, 0.8f),
        SizesOverLife = [0.4f, 1, 0],
        ColorsOverLife = embers,
    };
}
