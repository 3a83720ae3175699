namespace Fairground.Rookmere;

/// <summary>The arms themselves, to be put into a hand, and what flies out of them. Their forward is where they point.</summary>
static class WeaponTemplates
{
    static readonly Material glow = new() { Look = Look.Unlit };

    // Long and with a rim: plain white ones were lost on the crossings.
    static readonly Mesh bullet = new MeshBuilder()
        .Box(Color.White, new(0.24f, 0.24f, 1.7f), new(0, 0, -0.5f), 0.1f)
        .Build()
        .Outlined(0.07f);

    static readonly Color[] fire = [Color.Hex(0xFFF3B0), Color.Hex(0xFFC52E), Color.Hex(0xFF8A1E)];

    static readonly Picture aimDot = new Sketch()
        .Flat(Sketch.Circle(50, 50, 46), 0x2A2347)
        .Flat(Sketch.Circle(50, 50, 34), 0xFFFFFF)
        .ToPicture("aim dot");

    [Template("Arms/knife")]
    static SceneObject Knife()
    {
        var weapon = new MeleeWeaponComponent();
        var trigger = new SceneObject("Reach")
        {
            new SphereCollider { IsTrigger = true, Radius = 1.35f, Center = new(0, 1.5f, 1) },
            new MeleeWeaponTriggerComponent { MeleeWeapon = weapon },
        };
        (trigger.Active, trigger.Layer, weapon.ContactTrigger) = (false, Layers.Shot, trigger);
        return Held("knife", weapon, trigger);
    }

    [Template("Arms/grenade")]
    static SceneObject Grenade() => Held("grenade", new GrenadeComponent());

    [Template("Arms/molotov")]
    static SceneObject Molotov() => Held("molotov", new GrenadeComponent());

    [Template("Arms/grenade in the air")]
    static SceneObject GrenadeInTheAir() => InTheAir("grenade", isMolotov: false);

    [Template("Arms/molotov in the air")]
    static SceneObject MolotovInTheAir() => InTheAir("molotov", isMolotov: true);

    [Template("Arms/bullet")]
    static SceneObject Bullet()
    {
        SceneObject flying = new()
        {
            new Body
            {
                Mass = 0.01f, UsesGravity = false, CanSleep = false, Locked = BodyAxes.MoveY | BodyAxes.Turn, IsSmooth = true, Drag = 0,
            },
            new SphereCollider { Radius = 0.15f },
            new BulletProjectileComponent(),
            new MeshDrawer { Mesh = bullet, Material = glow },
        };
        flying.Layer = Layers.Shot;
        return flying;
    }

    static IEnumerable<string> Guns => WeaponKind.Guns;

    [Template("Arms/*", Names = nameof(Guns))]
    static SceneObject? Gun(string id)
    {
        if (!Guns.Contains(id))
            return null;
        var kind = WeaponKind.Of(id);
        var flash = new Particles
        {
            PlaysAtOnce = false,
            Burst = 8,
            Duration = 0.05f,
            Life = new(0.06f, 0.13f),
            Size = new(0.5f, 1.5f),
            Speed = new(2, 12),
            Spread = 25,
            Colors = fire,
            SizesOverLife = [1, 0.2f],
        };
        // Particles fly along their own up.
        SceneObject muzzle = new("Muzzle", new(0, -0.14f, kind.Length)) { new SceneObject("Flash") { flash } };
        muzzle.ChildAt(0).Transform.LocalEulerAngles = new(90, 0, 0);
        return Held(id, new WeaponComponent { Type = kind.Leaves ?? default, ShotEffect = flash }, muzzle);
    }

    // An arm that is raised points ahead, and with it what it holds: the look lies along the arm.
    static SceneObject Held(string id, InventoryItemComponent item, SceneObject? part = null)
    {
        SceneObject look = new("Look") { WeaponKind.Of(id).Look };
        look.Transform.LocalEulerAngles = new(-90, 0, 0);
        SceneObject held = new() { item, Voices.OfWeapon(id), look, part };
        held.Transform.LocalEulerAngles = new(90, 0, 0);
        return held;
    }

    static SceneObject InTheAir(string id, bool isMolotov)
    {
        SceneObject thrown = new()
        {
            new Body { AngularVelocity = new(6, 3, 0) },
            new SphereCollider { Radius = 0.35f, Surface = new() { Bounce = 0.3f } },
            new GrenadeProjectileComponent { Molotov = isMolotov },
            new SceneObject("Look") { WeaponKind.Of(id).Look },
        };
        thrown.Layer = Layers.Shot;
        return thrown;
    }

    /// <summary>One of a row that shows where the player aims.</summary>
    public static SpriteDrawer Dot { get; } = MakeDot();

    static SpriteDrawer MakeDot()
    {
        var dot = new SpriteDrawer { Picture = aimDot, Height = 0.42f, FacesCamera = true };
        _ = new SceneObject("Dot") { dot };
        return dot;
    }
}
