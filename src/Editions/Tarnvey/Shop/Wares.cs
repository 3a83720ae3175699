/*
 * Lists the wares of four departments in four tables and joins them into one dictionary by their
 * Key, filled once, when the class is first used. The two Resource methods draw on it for the shop
 * offer or the weapon entity of a single ware, and Keys tells them which names there are.
 * WindowArmory asks IsUsual what a player falls back on when nothing of a kind is selected.
 */
using static Fairground.Runtime.ItemShopType;

namespace Fairground.Tarnvey;

/// <summary>All that the shop has, by department, the cheapest first.</summary>
static class Wares
{
    /// <summary>What is in an empty slot.</summary>
    public const int Nothing = -1;

    /// <summary>
    /// The row for the empty slot stands only here, with the type ItemEmpty that WindowArmory can
    /// show beside the arms. Pepper is the one usual weapon, so TakeUsual fills an empty secondary
    /// place again, but not a primary one.
    /// </summary>
    public static readonly Ware[] Arms =
    [
        new(Nothing, "Nothing", ItemEmpty, WeaponSlot.None),
        new(101, "Pepper", ItemSecondary, WeaponSlot.Secondary) { IsUsual = true, WeaponClass = WeaponClass.HandGun },
        new(102, "Thorn", ItemSecondary, WeaponSlot.Secondary, 60_000) { WeaponClass = WeaponClass.Melee },
        new(201, "Lobber", ItemPrimary, WeaponSlot.Primary, 850_000, 3) { WeaponClass = WeaponClass.Grenade },
        new(202, "Whistler", ItemPrimary, WeaponSlot.Primary, 1_300_000, 5) { WeaponClass = WeaponClass.RocketLauncher },
        new(203, "Scarecrow", ItemPrimary, WeaponSlot.Primary, 1_600_000, 7) { WeaponClass = WeaponClass.Turret },
    ];

    public static readonly Ware[] Hats =
    [
        Hat(301, "Straw hat") with { IsUsual = true }, Hat(302, "Bowler", 40_000), Hat(303, "Sombrero", 90_000, 2),
        Hat(304, "Fur cap", 140_000, 4), Hat(305, "Top hat", 190_000, 7), Hat(306, "Marshal", 250_000, 10),
        Hat(307, "Toque", 320_000, 12), Hat(308, "Helmet", 420_000, 16), Hat(309, "Crown", 750_000, 20),
    ];

    public static readonly Ware[] Scarves =
    [
        Scarf(401, "Neckerchief") with { IsUsual = true },
        Scarf(402, "Mask", 40_000),
        Scarf(403, "Poncho", 85_000, 3),
        Scarf(404, "Bow tie", 130_000, 6),
        Scarf(405, "Cape", 500_000, 18),
    ];

    public static readonly Ware[] Packs =
    [
        Pack(501, "Bedroll") with { IsUsual = true },
        Pack(502, "Bucket", 50_000, 2),
        Pack(503, "Barrel", 100_000, 4),
        Pack(504, "Guitar", 160_000, 6),
        Pack(505, "Cactus", 220_000, 8),
        Pack(506, "Drum", 360_000, 14),
    ];

    public static IEnumerable<Ware> All => all.Values;

    /// <summary>Everybody has it.</summary>
    public static bool IsUsual(int id) => All.Any(ware => ware.Id == id && ware.IsUsual);

    /// <summary>
    /// Must stay below the four tables: static fields are filled from top to bottom, and Concat
    /// throws on a table that is still null. Two wares with the same Key make ToDictionary throw,
    /// and then the class can't be used at all.
    /// </summary>
    static readonly Dictionary<string, Ware> all = Arms.Concat(Hats).Concat(Scarves).Concat(Packs).ToDictionary(static ware => ware.Key);

    static IEnumerable<string> Keys => all.Keys;

    /// <summary>
    /// A key that no ware has gives null and no exception.
    /// </summary>
    [Resource("Entities/Shop/*", Names = nameof(Keys))]
    static ShopEntity? Offer(string key) => all.GetValueOrDefault(key)?.Offer;

    [Resource("Entities/Weapons/*", Names = nameof(Keys))]
    static WeaponEntity? Entity(string key) => all.GetValueOrDefault(key)?.Entity;

    static Ware Hat(int id, string name, int price = 0, int rank = 1) => new(id, name, ItemHelmet, WeaponSlot.Helmet, price, rank);

    static Ware Scarf(int id, string name, int price = 0, int rank = 1) => new(id, name, ItemNeck, WeaponSlot.Neck, price, rank);

    static Ware Pack(int id, string name, int price = 0, int rank = 1) => new(id, name, ItemBags, WeaponSlot.Bags, price, rank);
}
