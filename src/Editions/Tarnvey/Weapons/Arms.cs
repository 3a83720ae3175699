/*
 * Builds the four arms that lie beside the rifle, and the two shells that some of them launch, out
 * of one table of settings, muzzle places and shell ids. Find turns a shop id into a path under
 * Weapons/, and Make answers such paths with an object put together from the row of that name.
 * Shells lists the paths of Ball and Firework under the same ids that the table gives to the
 * weapons. A row's name therefore has to agree with the ware's name and with what ArmSounds and
 * ArmModels know.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What the player can take along beside his rifle. Whatever flies of it is no bullet: one sees it come.</summary>
static class Arms
{
    /// <summary>
    /// These ids tie a row of the table to an entry in Shells: Make passes the row's number on as
    /// ShellId. A new shell needs its id in both places.
    /// </summary>
    const int Grenade = 1, Rocket = 2;

    /// <summary>
    /// What has no magazine never runs dry, and what has no reserve can always be loaded. Less than that would mean the usual.
    /// </summary>
    static Clamper None => new(0, 0, 0.1f);

    /// <summary>
    /// Keyed by the name that also ends the template path. Shell is -1 where nothing is launched,
    /// as with Thorn and Scarecrow. The table is built once and Make hands out the row's own
    /// Config, so all weapons of one name are given the same instance. None is a property, so each
    /// use of it makes a new Clamper.
    /// </summary>
    static readonly Dictionary<string, (ReferenceWeaponBase Config, Vector3 Muzzle, int Shell)> all = new()
    {
        ["Thorn"] = (Of("Thorn", WeaponType.Melee, HitType.Melee, new()
        {
            [SettingName.Damage] = new(6, 6, 6),
            [SettingName.RPM] = new(60),
            [SettingName.Scope] = new(1.6f),
            [SettingName.Cage] = None,
            [SettingName.Ammunition] = None,
        }), new(0, 0, 0.3f), -1),
        ["Lobber"] = (Of("Lobber", WeaponType.Grenader, HitType.Explosion, new()
        {
            [SettingName.Damage] = new(90, 90, 110),
            [SettingName.Radius] = new(5),
            [SettingName.Scope] = new(45),
            [SettingName.RPM] = new(40),
            [SettingName.Cage] = new(1),
            [SettingName.Ammunition] = new(8),
            [SettingName.Cooldown] = new(2.5f),
            [SettingName.Speed] = new(40),
            [SettingName.RotationSpeed] = new(50),
            [SettingName.LifeTime] = new(6, 6, 6),
        }), new(0, 0.02f, 0.55f), Grenade),
        ["Whistler"] = (Of("Whistler", WeaponType.Shell, HitType.Explosion, new()
        {
            [SettingName.Damage] = new(110, 110, 130),
            [SettingName.Radius] = new(4),
            [SettingName.Scope] = new(140),
            [SettingName.RPM] = new(30),
            [SettingName.Cage] = new(1),
            [SettingName.Ammunition] = new(4),
            [SettingName.Cooldown] = new(4),
            [SettingName.Speed] = new(90),
            [SettingName.RotationSpeed] = new(3),
            [SettingName.LifeTime] = new(3, 3, 3),
        }), new(0, 0.06f, 0.8f), Rocket),
        ["Scarecrow"] = (Of("Scarecrow", WeaponType.Spawner, HitType.None, new()
        {
            [SettingName.Scope] = new(8),
            [SettingName.RPM] = new(30),
            [SettingName.Cage] = new(1),
            [SettingName.Ammunition] = None,
            [SettingName.Cooldown] = new(40),
            [SettingName.LifeTime] = new(Sentry.SecondsToStand),
        }), new(0, 0, 0.4f), -1),
    };

    /// <summary>What they fire.</summary>
    public static Shells Shells => new() { Path = "Shells/", List = { new(Grenade, "Grenade"), new(Rocket, "Rocket") } };

    public static IEnumerable<string> Paths => Names.Select(static name => $"Weapons/{name}");

    /// <summary>
    /// The template below and Paths both draw on these keys, so a new row is enough to make its
    /// name known to both.
    /// </summary>
    static IEnumerable<string> Names => all.Keys;

    /// <summary>The template of something from the shop; null for what isn't a weapon.</summary>
    public static SceneObject? Find(int id) =>
        Array.Find(Wares.Arms, ware => ware.Id == id) is { } ware ? Resources.Load<SceneObject>($"Weapons/{ware.Name}") : null;

    [Template("Weapons/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        // A name without a row yields null instead of an exception.
        if (!all.TryGetValue(name, out var arm))
            return null;
        // Made before the weapon because the initializer aims by its transform and the spawner
        // tilts it; the same object is hung into the weapon further down.
        var muzzle = new SceneObject("Muzzle", arm.Muzzle);
        // Whoever looks ahead means the ground before him.
        if (arm.Config.WeaponType == WeaponType.Spawner)
            muzzle.Transform.LocalEulerAngles = new(16, 0, 0);
        // One sees where it will go for as long as one holds it back.
        var isHeldBack = arm.Config.WeaponType is WeaponType.Grenader or WeaponType.Spawner;
        // Lobber and Scarecrow act when the button is let go, Thorn and Whistler when it is
        // pressed.
        var behaviour = new WeaponBehavior { ShellId = arm.Shell, Mode = isHeldBack ? ButtonMode.Up : ButtonMode.Press };
        var weapon = new SceneObject
        {
            new WeaponInitializer { Config = arm.Config, AimingPoint = muzzle.Transform },
            behaviour,
            new PickUpWeapon(),
            new InventoryItem { ItemType = name == "Thorn" ? ItemShopType.ItemSecondary : ItemShopType.ItemPrimary, Weight = 8 },
            ArmSounds.Of(name),
            new MeshDrawer { Mesh = ArmModels.Of(name), CastsShadow = false },
            muzzle,
        };
        // Among the present rows only Lobber gets this line. Its ring takes the Radius setting, 5
        // there, so what is drawn follows the setting, and any further Grenader row must have a
        // Radius. It is given the same behaviour that was added above.
        if (arm.Config.WeaponType == WeaponType.Grenader)
            weapon.Add(new LocalLine
            {
                Weapon = behaviour,
                StartColor = Theme.Gold.WithAlpha(0.25f),
                EndWidth = 0.3f,
                EndColor = Theme.Gold.WithAlpha(0.9f),
                Ring = arm.Config.Settings[SettingName.Radius].Current,
            });
        var (right, left) = ArmModels.GripOf(name);
        return weapon.HeldAt(right, left);
    }

    /// <summary>
    /// The cap is 0.08 high around 0.12, so it begins at 0.08 and sinks into the ball, whose radius
    /// is 0.11.
    /// </summary>
    [Template("Shells/Grenade")]
    static SceneObject Ball() => Shell(ShellType.Grenade, drag: 2, new MeshBuilder()
        .Sphere(Color.Hex(0x4A5068), 0.11f, default).Cylinder(Color.Hex(0xE3B04B), 0.035f, 0.08f, new(0, 0.12f, 0), 0.01f).Build());

    /// <summary>
    /// The parts overlap along the forward so that no gap shows: the tube reaches from -0.17 to
    /// 0.17, the tip from 0.16 to 0.32, and the stick beside them from -0.5 to 0.1. Tube and tip
    /// are turned by 90 degrees because they are built upright.
    /// </summary>
    [Template("Shells/Rocket")]
    static SceneObject Firework() => Shell(ShellType.Missile, drag: 2, new MeshBuilder()
        .Cylinder(Color.Hex(0xF7EBD0), 0.05f, 0.34f, default, 0.01f, new(90, 0, 0))
        .Cone(Color.Hex(0xD9583C), 0.07f, 0.008f, 0.16f, new(0, 0, 0.24f), 0.008f, new(90, 0, 0))
        .Box(Color.Hex(0xA9713F), new(0.014f, 0.014f, 0.6f), new(0.05f, 0, -0.2f))
        .Build());

    /// <summary>
    /// What both shells have in common; they differ only in type and mesh. The collider's radius of
    /// 0.15 is independent of the mesh, so a bigger model doesn't hit any earlier.
    /// </summary>
    static SceneObject Shell(ShellType type, float drag, Mesh mesh) => new()
    {
        new Body { Mass = 1, Drag = drag, UsesGravity = false },
        new SphereCollider { Radius = 0.15f, IsTrigger = true },
        new ShellBehavior { Type = type, VfxId = TownEffects.Blast },
        mesh.Outlined(0.012f),
    };

    /// <summary>
    /// Derives the text key and the icon from the name: Thorn gives ware_thorn and
    /// Textures/ShopItems/Thorn. The invariant lowering keeps the key the same in every culture.
    /// </summary>
    static ReferenceWeaponBase Of(string name, WeaponType type, HitType hit, Settings settings) =>
        new()
        {
            Id = name,
            Name = $"ware_{name.ToLowerInvariant()}",
            Icon = $"Textures/ShopItems/{name}",
            WeaponType = type,
            HitType = hit,
            Settings = settings,
        };
}
