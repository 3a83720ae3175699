namespace Fairground.Rookmere;

/// <summary>
/// A weapon from all sides: its numbers, how it looks and sounds, what it leaves in the street, and where in the towns that
/// lies. A new one is a line here, with its numbers in <see cref="Weapons"/>. Bots without a gun run for any that is one.
/// </summary>
/// <param name="Shot">One of the <see cref="Tones"/>.</param>
/// <param name="Length">From the hand to the muzzle.</param>
sealed record WeaponKind(InventoryItemConfig Numbers, Mesh Look, int Shot, BonusType? Leaves = null, float Length = 1.6f)
{
    static readonly WeaponKind[] all =
    [
        new(Weapons.Knife, WeaponModels.Knife, Tones.Knife),
        new(Weapons.Pistol, WeaponModels.Pistol, Tones.Pistol, BonusType.Pistol, Length: 0.8f)
        {
            LiesAt = [BlockKind.Houses, BlockKind.Shops, BlockKind.Square, BlockKind.CarPark],
        },
        new(Weapons.Shotgun, WeaponModels.Shotgun, Tones.Shotgun, BonusType.Shotgun, Length: 1.45f)
        {
            LiesAt = [BlockKind.Houses, BlockKind.Police],
        },
        new(Weapons.AK, WeaponModels.AK, Tones.AK, BonusType.AK) { LiesAt = [BlockKind.Tower, BlockKind.Market, BlockKind.GangYard] },
        new(Weapons.M4, WeaponModels.M4, Tones.M4, BonusType.M4) { LiesAt = [BlockKind.Bank, BlockKind.Landmark] },
        new(Weapons.Sniper, WeaponModels.Sniper, Tones.Sniper, BonusType.Sniper, Length: 2.2f) { LiesAt = [BlockKind.Tower] },
        new(Weapons.Grenade, WeaponModels.Grenade, Tones.Throw, BonusType.Granade) { LiesAt = [BlockKind.Market] },
        new(Weapons.Molotov, WeaponModels.FireBomb, Tones.Throw, BonusType.Molotov) { LiesAt = [BlockKind.GangYard] },
        // Nobody finds one in the street: it leaves something better.
        new(Weapons.Rifle, WeaponModels.Rifle, Tones.Rifle, BonusType.M4),
    ];

    /// <summary>The blocks on which one finds it.</summary>
    public BlockKind[] LiesAt { get; init; } = [];

    public static IEnumerable<string> Guns => all.Where(kind => kind.IsGun).Select(kind => kind.Numbers.ItemId);

    public bool IsGun => Numbers is WeaponConfig and not GrenadeConfig;

    /// <param name="itemId">That of its numbers.</param>
    public static WeaponKind Of(string itemId) =>
        Array.Find(all, kind => kind.Numbers.ItemId == itemId)
        ?? throw new ArgumentException($"There is no weapon \"{itemId}\": add it to {nameof(WeaponKind)}.");

    /// <summary>All that lie on such a block.</summary>
    public static IEnumerable<BonusType> On(BlockKind block) =>
        all.Where(kind => kind.LiesAt.Contains(block)).Select(static kind => kind.Leaves!.Value);

    /// <summary>Whoever adds a weapon and forgets a part of it hears of that at the start.</summary>
    public static void Check()
    {
        foreach (var numbers in Weapons.All)
        {
            if (numbers != Weapons.Hands)
                Of(numbers.ItemId);
        }
        foreach (var kind in all)
        {
            if (kind is { Leaves: { } pickup, LiesAt: [] } && In(pickup) == kind)
                throw new InvalidOperationException($"Nobody finds a {pickup}: say in {nameof(WeaponKind)} on which blocks it lies.");
        }
    }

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
