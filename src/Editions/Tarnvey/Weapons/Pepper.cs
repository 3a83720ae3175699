/*
 * Holds the settings and the mesh of the pistol, and puts both together with a muzzle, sounds and
 * hand places when its template is asked for. Config and mesh are made once and shared by every
 * pistol that Make returns. Shape is public, so the same mesh can be shown elsewhere.
 */
namespace Fairground.Tarnvey;

/// <summary>The small pistol that everybody has. It does what any weapon can do, but not far.</summary>
static class Pepper
{
    /// <summary>
    /// Has to stay above Shape: static fields are set in the order of the text, and the mesh would
    /// otherwise be built with empty colours.
    /// </summary>
    static readonly Color steel = Color.Hex(0x76809A), wood = Color.Hex(0x8A4B2A);

    static readonly ReferenceWeaponBase config = new()
    {
        Id = "Pepper",
        Name = "ware_pepper",
        Icon = "Textures/ShopItems/Pepper",
        WeaponType = WeaponType.Ray,
        HitType = HitType.Bullet,
        Settings = new() { [SettingName.Scope] = new(40) },
    };

    public static readonly Mesh Shape = new MeshBuilder()
        .Box(wood, new(0.04f, 0.13f, 0.055f), new(0, -0.05f, -0.02f), 0.016f, new(14, 0, 0))
        .Box(steel, new(0.042f, 0.06f, 0.12f), new(0, 0.02f, 0.05f), 0.012f)
        .Cylinder(steel.Lighter(-0.2f), 0.014f, 0.2f, new(0, 0.032f, 0.18f), 0.004f, new(90, 0, 0))
        .Build().Outlined(0.0035f);

    [Template("Weapons/Weapon_HeavyPistol_Name")]
    static SceneObject Make()
    {
        // At the height of the barrel, 0.032, and just before its end: the barrel is 0.2 long
        // around 0.18 and so ends at 0.28.
        var muzzle = new SceneObject("Muzzle", new(0, 0.032f, 0.3f));
        return new SceneObject
        {
            new WeaponInitializer { Config = config, AimingPoint = muzzle.Transform },
            new PickUpWeapon(),
            ArmSounds.Of(config.Name),
            new InventoryItem { ItemType = ItemShopType.ItemSecondary, Weight = 5 },
            new MeshDrawer { Mesh = Shape, CastsShadow = false },
            muzzle,
        }.HeldAt(new(0, -0.06f, -0.02f), new(-0.03f, -0.09f, -0.02f));
    }
}
