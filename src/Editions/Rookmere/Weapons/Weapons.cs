namespace Fairground.Rookmere;

/// <summary>All that one can fight with. A person has 100 lives, and bullets fly 50 units a second.</summary>
public static class Weapons
{
    /// <summary>A gun that fires nothing.</summary>
    public static readonly WeaponConfig Hands = new() { ItemId = "hands", Cooldown = 1 };

    public static readonly MeleeWeaponConfig Knife = new()
    {
        ItemId = "knife",
        ItemTemplate = Template("knife"),
        Sprite = Icon("knife"),
        AnimationWeapon = (int)Grip.Strike,
        DamageConfig = By("knife", DamageType.MeleeWeapon),
        Damage = 12,
        CarDamage = 6,
        Cooldown = 0.8f,
    };

    public static readonly WeaponConfig
        Pistol = Gun("pistol", damage: 7, toCars: 12, cooldown: 0.38f, spread: 0.05f, flight: 0.40f, magazine: 12, most: 48, reload: 1.2f),
        Shotgun = Gun(
            "shotgun", damage: 5, toCars: 9, cooldown: 0.95f, shots: 7, spread: 0.20f, flight: 0.26f, magazine: 6, most: 30, reload: 1.8f),
        AK = Gun(
            "ak", damage: 6, toCars: 14, cooldown: 0.30f, shots: 3, gap: 0.10f, spread: 0.11f, flight: 0.46f, magazine: 30, most: 120,
            reload: 2),
        M4 = Gun(
            "m4", damage: 4.5f, toCars: 11, cooldown: 0.10f, shots: 3, gap: 0.08f, spread: 0.07f, flight: 0.50f, magazine: 30, most: 120,
            reload: 1.8f),
        Sniper = Gun("sniper", damage: 36, toCars: 60, cooldown: 1.30f, spread: 0.01f, flight: 0.85f, magazine: 5, most: 20, reload: 2.4f),
        Rifle = Gun(
            "rifle", damage: 4, toCars: 10, cooldown: 0.55f, shots: 3, gap: 0.10f, spread: 0.10f, flight: 0.46f, magazine: 30, most: 120,
            reload: 2);

    /// <summary>Weaker ones, for those who come in numbers.</summary>
    public static readonly WeaponConfig
        PolicePistol = Gun(
            "pistol", damage: 4, toCars: 12, cooldown: 0.7f, spread: 0.10f, flight: 0.40f, magazine: 12, most: 48, reload: 1.2f),
        PoliceShotgun = Gun(
            "shotgun", damage: 3, toCars: 9, cooldown: 0.95f, shots: 7, spread: 0.20f, flight: 0.26f, magazine: 6, most: 30, reload: 1.8f);

    public static readonly GrenadeConfig
        Grenade = Thrown("grenade", damage: 100, cooldown: 1.2f, magazine: 3, most: 6),
        Molotov = Thrown("molotov", damage: 25, cooldown: 1.4f, magazine: 2, most: 4);

    public static readonly InventoryItemConfig[] All = [Hands, Knife, Pistol, Shotgun, AK, M4, Sniper, Rifle, Grenade, Molotov];

    /// <summary>The path of the thing itself.</summary>
    public static string Template(string id) => $"Arms/{id}";

    static DamageConfig By(string id, DamageType type) => new() { DamageType = type, LogSprite = Icon(id) };

    static string Icon(string id) => $"UI/Icons/Arms/{id}";

    static WeaponConfig Gun(
        string id, float damage, float toCars, float cooldown, float spread, float flight, int magazine, int most, float reload,
        int shots = 1, float gap = 0) =>
        new()
        {
            ItemId = id,
            ItemTemplate = Template(id),
            Sprite = Icon(id),
            ProjectileTemplate = Template("bullet"),
            DamageConfig = By(id, DamageType.Weapon),
            AnimationWeapon = (int)(id == "pistol" ? Grip.OneHand : Grip.TwoHands),
            Damage = damage,
            CarDamage = toCars,
            Cooldown = cooldown,
            BirstLen = shots,
            BirstCooldown = gap,
            BirstAngle = spread,
            Distance = flight,
            Ammo = magazine,
            TotalAmmo = most,
            ReloadTime = reload,
        };

    static GrenadeConfig Thrown(string id, float damage, float cooldown, int magazine, int most) => new()
    {
        ItemId = id,
        ItemTemplate = Template(id),
        Sprite = Icon(id),
        Projectile = Template($"{id} in the air"),
        DamageConfig = By(id, DamageType.Explosion),
        AnimationWeapon = (int)Grip.Throw,
        Damage = damage,
        CarDamage = damage,
        Cooldown = cooldown,
        Ammo = magazine,
        TotalAmmo = most,
        ReloadTime = 1,
    };
}
