/*
 * Makes two objects around one scarecrow mesh. Turret is the one that fights: a Sentry at the
 * root, a rifle that turns, and two colliders, one for shots and one for walkers. Likeness has
 * only the mesh, pale and without Sentry or colliders, so it neither shoots nor stands in
 * anybody's way.
 */
namespace Fairground.Tarnvey;

/// <summary>The scarecrow, and the likeness of it that shows where it will stand.</summary>
static class SentryTemplates
{
    static readonly Color wood = Color.Hex(0xA9713F), sack = Color.Hex(0xE9D3A2), shirt = Color.Hex(0x8DB01E), hat = Color.Hex(0xF7E8C2);

    static readonly Mesh body = new MeshBuilder()
        .Cylinder(wood, 0.05f, 1.2f, new(0, 0.6f, 0), 0.01f)
        .Cylinder(wood, 0.04f, 1.2f, new(0, 1.15f, 0), 0.01f, new(0, 0, 90))
        .Box(shirt, new(0.5f, 0.56f, 0.34f), new(0, 0.98f, 0), 0.12f)
        .Box(shirt.Lighter(-0.08f), new(0.3f, 0.2f, 0.2f), new(-0.38f, 1.15f, 0), 0.07f)
        .Box(shirt.Lighter(-0.08f), new(0.3f, 0.2f, 0.2f), new(0.38f, 1.15f, 0), 0.07f)
        .Sphere(sack, 0.2f, new(0, 1.45f, 0))
        .Cylinder(hat, 0.36f, 0.05f, new(0, 1.58f, 0), 0.02f)
        .Cone(hat, 0.2f, 0.13f, 0.2f, new(0, 1.69f, 0), 0.05f)
        .Build()
        .Outlined(0.022f);

    /// <summary>
    /// Scope is the same Range within which Sentry looks for enemies, so whatever it picks lies
    /// within the gun's reach.
    /// </summary>
    static readonly ReferenceWeaponBase gun = new()
    {
        Id = "Scarecrow's gun",
        Name = "ware_scarecrow",
        WeaponType = WeaponType.Ray,
        HitType = HitType.Bullet,
        Settings = new()
        {
            [SettingName.Damage] = new(8, 8, 10),
            [SettingName.RPM] = new(90),
            [SettingName.Scope] = new(Sentry.Range),
            [SettingName.Cage] = new(0, 0, 1),
            [SettingName.Ammunition] = new(0, 0, 1),
        },
    };

    [Template("Units/TurretWeapon")]
    static SceneObject Turret()
    {
        // The borrowed rifle has a length of 0.85, for which MuzzleOf gives 0.88. This number is
        // fixed and has to be adjusted when another rifle is taken.
        var muzzle = new SceneObject("Muzzle", new(0, 0.034f, 0.9f));
        // Initializer and behaviour must sit on this object, because Sentry fetches both from its
        // Gun. Automatic fire is off since Sentry pulls the trigger itself on each update.
        var rifle = new SceneObject("Main Turret", new(0, 1.2f, 0.28f))
        {
            new WeaponInitializer { Config = gun, AimingPoint = muzzle.Transform },
            new WeaponBehavior { AutoShotEnabled = false },
            RifleSounds.Of(Rifles.All[2]),
            RifleModels.Of(Rifles.All[2]),
            muzzle,
        };
        var straw = new SceneObject("Straw")
        {
            new BoxCollider { Size = new(0.6f, 1.7f, 0.4f), Center = new(0, 0.85f, 0), Surface = RangeEffects.StrawSurface },
        };
        // Shots meet it like somebody's body: whoever looks for it sees no wall there. Nobody walks through it all the same.
        straw.Layer = UnitLayers.RemotePlayer;
        var post = new SceneObject("Post") { new CapsuleCollider { Radius = 0.25f, Height = 1.7f, Center = new(0, 0.85f, 0) } };
        post.Layer = Layers.Unit;
        // Only the rifle is given as Gun, so body and colliders stand still while it turns. Sentry
        // registers the colliders of everything below it at its start, so hits on the straw reach
        // its Process.
        return new() { new Sentry { Gun = rifle.Transform }, body, rifle, straw, post };
    }

    [Template("Units/TurretHologram")]
    static SceneObject Likeness() =>
        new() { new MeshDrawer { Mesh = body, CastsShadow = false, Material = new() { Color = Color.Hex(0xFFFFFF).WithAlpha(0.4f) } } };
}
