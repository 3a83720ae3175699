/*
 * Builds the street's effects from particles and adds them to the shop's list under the numbers
 * that follow. Effect makes the template for a name, and Deadly gives some of them a sleeping
 * ExplosionComponent. Explode wakes that component in an effect that has been played, and
 * ExplosionSystem does the rest.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What flies about when something breaks or goes off.</summary>
static class StreetEffects
{
    /// <summary>
    /// The order must match the numbers below: index 2 is Splinters, which is Blast + 2. A new name
    /// needs a number there and a case in Effect too.
    /// </summary>
    static readonly string[] names = ["Blast", "Fire", "Splinters", "Splash", "Ripple"];

    static readonly Mesh splinter = MeshShapes.Box(new Vector3(0.7f, 0.25f, 0.45f), 0, 1);

    /// <summary>Their numbers come after those of the shop.</summary>
    public static readonly int Blast = ShopEffects.Count, Fire = Blast + 1, Splinters = Blast + 2, Splash = Blast + 3, Ripple = Blast + 4;

    static IEnumerable<string> Names => names;

    /// <summary>With those of the shop.</summary>
    public static Effects Service
    {
        get
        {
            var effects = ShopEffects.Service;
            effects.List.AddRange(names.Select((name, number) => new FXEffect(Blast + number, $"Street/{name}") { Rotate = false }));
            return effects;
        }
    }

    /// <summary>It hurts whom it reaches.</summary>
    public static void Explode(this Transform? effect, UnitComponent? owner, float damage, DamageConfig? kind, bool selfDamage = false)
    {
        // An effect that failed to play, or one without a blast such as Splinters, is quietly left
        // alone.
        if (effect?.GetBelow<ExplosionComponent>() is not { } explosion)
            return;
        (explosion.Owner, explosion.Damage, explosion.DamageConfig, explosion.SelfDamage) = (owner, damage, kind, selfDamage);
        // Enabled last, because this raises OnEn and starts the growth; owner and damage must be
        // in place before the first contact.
        explosion.Enabled = true;
    }

    /// <summary>
    /// Blast sets no BurningTime, so it leaves no fire. An unknown name gives null.
    /// </summary>
    [Template("FX/Street/*", Names = nameof(Names))]
    static SceneObject? Effect(string name) => name switch
    {
        "Blast" => Deadly(new() { Radius = 8 }, 1.8f, BlastParts.Flash(7), BlastParts.Fire(16, 11, 2.6f), Smoke(12, 5), Debris(14)),
        "Fire" => Deadly(
            new() { Radius = 5, BurningDamage = 18, BurningTime = 5 }, 5.2f, BlastParts.Flash(4), BlastParts.Fire(10, 7, 1.6f), Flames()),
        "Splinters" => BlastParts.Effect(1.2f, Debris(12)),
        "Splash" => BlastParts.Effect(1.6f, Drops(40, 13, 1.1f), Drops(14, 6, 1.8f)),
        "Ripple" => BlastParts.Effect(0.7f, Drops(7, 5, 0.5f)),
        _ => null,
    };

    /// <summary>
    /// The blast starts disabled and with radius 0, so showing the effect alone hurts nobody.
    /// Component and trigger share one object, so that the trigger's contacts reach the component;
    /// Explode finds it below the effect.
    /// </summary>
    static SceneObject Deadly(ExplosionComponent explosion, float seconds, params Particles[] parts)
    {
        var effect = BlastParts.Effect(seconds, parts);
        (explosion.Enabled, explosion.Collider) = (false, new SphereCollider { IsTrigger = true, Radius = 0 });
        SceneObject reach = new("Reach") { explosion, explosion.Collider };
        reach.Layer = Layers.Shot;
        effect.Add(reach);
        return effect;
    }

    /// <summary>
    /// Negative gravity lets smoke rise, where debris and drops fall at 22. A speed of 5 gives
    /// puffs between 1.5 and 5.
    /// </summary>
    static Particles Smoke(int count, float speed) => new()
    {
        Mesh = BlastParts.Ball,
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
    /// Speed and size are upper limits, with 0.4 of them as the lower: 13 and 1.1 give 5.2 to 13
    /// and 0.44 to 1.1.
    /// </summary>
    static Particles Drops(int count, float speed, float size) => new()
    {
        Mesh = BlastParts.Ball,
        Burst = count,
        Speed = (speed * 0.4f, speed),
        Spread = 35,
        Gravity = 22,
        Size = (size * 0.4f, size),
        Life = (0.4f, 1),
        SizesOverLife = [1, 1, 0],
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xBFEBFF), Color.Hex(0x6CC8EE)],
        ColorsOverLife = [Color.White],
    };

    /// <summary>
    /// Duration 4.2 plus the longest Life of 0.8 makes 5.0, just inside the 5.2 seconds that Fire
    /// gets.
    /// </summary>
    static Particles Flames() => new()
    {
        Mesh = BlastParts.Ball,
        Material = BlastParts.Bright,
        Rate = 34,
        Duration = 4.2f,
        Speed = (1, 3),
        Spread = 20,
        Gravity = -4,
        Area = new(7, 0.2f, 7),
        Size = (0.6f, 1.5f),
        Life = (0.4f, 0.8f),
        SizesOverLife = [0.4f, 1, 0],
        ColorsOverLife = BlastParts.Embers,
    };
}
