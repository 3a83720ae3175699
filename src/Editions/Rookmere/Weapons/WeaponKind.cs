namespace Fairground.Rookmere;

/// <summary>A weapon from all sides: its numbers, how it looks and sounds, and what it leaves in the street.</summary>
/// <param name="Shot">One of the <see cref="Tones"/>.</param>
/// <param name="Length">From the hand to the muzzle.</param>
sealed record WeaponKind(InventoryItemConfig Numbers, Mesh Look, int Shot, BonusType? Leaves = null, float Length = 1.6f)
{
    static readonly WeaponKind[] all =
    [
        new(Weapons.Knife, WeaponModels.Knife, Tones.Knife),
        new(Weapons.Pistol, WeaponModels.Pistol, Tones.Pistol, BonusType.Pistol, Length: 0.8f),
        new(Weapons.Shotgun, WeaponModels.Shotgun, Tones.Shotgun, BonusType.Shotgun, Length: 1.45f),
        new(Weapons.AK, WeaponModels.AK, Tones.AK, BonusType.AK),
        new(Weapons.M4, WeaponModels.M4, Tones.M4, BonusType.M4),
        new(Weapons.Sniper, WeaponModels.Sniper, Tones.Sniper, BonusType.Sniper, Length: 2.2f),
        new(Weapons.Grenade, WeaponModels.Grenade, Tones.Throw, BonusType.Granade),
        new(Weapons.Molotov, WeaponModels.FireBomb, Tones.Throw, BonusType.Molotov),
        // Nobody finds one in the street: it leaves something better.
        new(Weapons.Rifle, WeaponModels.Rifle, Tones.Rifle, BonusType.M4),
    ];

    public static IEnumerable<string> Guns => all.Where(kind => kind.IsGun).Select(kind => kind.Numbers.ItemId);

    public bool IsGun => Numbers is WeaponConfig and not GrenadeConfig;

    /// <param name="itemId">That of its numbers.</param>
    public static WeaponKind Of(string itemId) =>
        Array.Find(all, kind => kind.Numbers.ItemId == itemId)
        ?? throw new ArgumentException($"There is no weapon \"{itemId}\": add it to {nameof(WeaponKind)}.");

    /// <summary>What one finds there, if it is a weapon.</summary>
    public static WeaponKind? In(BonusType pickup)
    {
        foreach (var kind in all)
        {
            if (kind.Leaves == pickup)
                return kind;
        }
        return null;
    }
}
