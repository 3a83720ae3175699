/*
 * Puts together a fixed post and a turret that carries the weapon, its muzzle, a lamp and a beam.
 * Make only builds and wires the parts; Trigger, on the turret, does the rest at the start. It
 * initializes the weapon, then subscribes weapon, lamp and beam to the same input the player uses,
 * so that they react together.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A gun on a post. It turns where the player walks and fires when he does; meanwhile its lamp is lit, and a beam shows where it
/// aims.
/// </summary>
static class PostGun
{
    static readonly Color iron = Color.Hex(0x4A5068), brass = Color.Hex(0xE3B04B);

    /// <summary>
    /// Cylinders are centred on their position: 1.1 high at 0.55, the post reaches from the ground
    /// up to 1.1.
    /// </summary>
    static readonly Mesh post = new MeshBuilder()
        .Cylinder(Color.Hex(0x8A5A34), 0.09f, 1.1f, new(0, 0.55f, 0), 0.02f)
        .Cylinder(iron, 0.26f, 0.08f, new(0, 0.04f, 0), 0.02f)
        .Build().Outlined(0.012f);

    static readonly Mesh gun = new MeshBuilder()
        .Box(iron, new(0.2f, 0.2f, 0.42f), default, 0.05f)
        .Cylinder(iron.Lighter(0.1f), 0.05f, 0.7f, new(0, 0.02f, 0.5f), 0.01f, new(90, 0, 0))
        .Cylinder(brass, 0.07f, 0.06f, new(0, 0.02f, 0.82f), 0.02f, new(90, 0, 0))
        .Build().Outlined(0.012f);

    static readonly Mesh bulb = new MeshBuilder().Sphere(Color.Hex(0xFFE08A), 0.07f, default).Build();

    /// <summary>Sparks run along it.</summary>
    static readonly Look flicker = new("flicker", "color.rgb *= 1.0 + 0.3 * sin(uv.x * 90.0 - time * 36.0); glow = 1.0;");

    /// <summary>
    /// Each read builds a new configuration. At 240 rounds a minute a shot comes every 0.25
    /// seconds, so the 30 in the cage last 7.5 seconds of steady fire.
    /// </summary>
    static ReferenceWeaponBase Config => new()
    {
        Id = "post gun",
        WeaponType = WeaponType.Ray,
        HitType = HitType.Bullet,
        Settings = new()
        {
            [SettingName.Damage] = new(6, 6, 9),
            [SettingName.RPM] = new(240),
            [SettingName.Cage] = new(30),
            [SettingName.Cooldown] = new(1.5f),
            [SettingName.Scope] = new(90),
        },
    };

    public static SceneObject Make(Vector3 at)
    {
        // The gun's box is 0.2 high, so a turret at 1.2 rests on the post's top at 1.1. The barrel
        // ends at 0.5 + 0.35 = 0.85, and the muzzle lies 0.05 ahead of it.
        var (muzzle, turret) = (new SceneObject("Muzzle", new(0, 0.02f, 0.9f)), new SceneObject("Turret", new(0, 1.2f, 0)));
        var ray = new LineDrawer
        {
            StartWidth = 0.02f,
            EndWidth = 0.01f,
            StartColor = Color.Hex(0xFFD26A, 0.8f),
            EndColor = Color.Hex(0xFFD26A, 0.15f),
            Points = { default, Vector3.UnitZ },
            Material = new() { Look = flicker, IsTransparent = true },
        };
        var (lamp, beam) = (new ObjectActivator(), new Beam { Line = ray, Origin = muzzle.Transform });
        var light = new SceneObject("Lamp", new(0, 0.2f, -0.05f)) { lamp, new MeshDrawer { Mesh = bulb, Material = new() { Glow = 1 } } };
        var shine = new SceneObject("Beam", new(0, 0.02f, 0.9f)) { beam, ray };
        turret.Add(new WeaponInitializer { Config = Config, AimingPoint = muzzle.Transform });
        turret.Add(new AimingSystemManual { Obj = turret.Transform });
        turret.Add(new EffectSettings { Settings = { new() { Target = EffectTarget.Shot, Id = RangeEffects.Flash } } });
        turret.Add(new Trigger { Lamp = lamp, Beam = beam });
        // What hangs on the turret turns with it, while the post, its sibling, stays still.
        turret.Add(gun);
        turret.Add(muzzle);
        turret.Add(light);
        turret.Add(shine);
        return new("PostGun", at) { post, turret };
    }
}

/// <summary>Lets a gun that nobody holds, and all that belongs to it, hear the player's buttons.</summary>
public sealed class Trigger : Component
{
    public ObjectActivator? Lamp { get; set; }

    public Beam? Beam { get; set; }

    protected override void OnStart()
    {
        // Init has to come before the lookup below: Make adds no WeaponBehavior, only the
        // initializer and its configuration.
        Get<WeaponInitializer>()?.Init();
        foreach (var listener in new ISubscriber?[] { Get<WeaponBehavior>(), Lamp, Beam })
            StaticType.Input.AddSubscriber(listener);
        WhenDestroyed(() => StaticType.Input.RemoveSubscriber(Get<WeaponBehavior>()));
    }
}
