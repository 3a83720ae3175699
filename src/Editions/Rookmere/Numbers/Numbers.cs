namespace Fairground.Rookmere;

/// <summary>The city as it is played. Lengths are in units, of which a person is 3 high, and times in seconds.</summary>
public static class Numbers
{
    /// <summary>Everybody begins with a knife, but those who are armed for what they do.</summary>
    static readonly UnitConfig fighter = Unit("fighter", Weapons.Knife), officer = Unit("officer", Weapons.Hands);

    public static readonly GameConfig Game = new()
    {
        DefaultUnit = fighter,
        DefaultCopUnit = officer,
        Units = [fighter, officer],
        Items = Weapons.All,
        Levels = Levels.All,
        Towns = TownTasks.All,
        MenuMap = Levels.Menu,
        TutorialMap = Levels.BackLane,
        Hands = Weapons.Hands,
        Pistol = Weapons.PolicePistol,
        Shotgun = Weapons.PoliceShotgun,
        Rifle = Weapons.Rifle,
        KillRewardMinCop = 10,
        KillRewardMaxCop = 20,
        KillRewardMinNpc = 3,
        KillRewardMaxNpc = 8,
        KillRewardMinBot = 20,
        KillRewardMaxBot = 40,
        WaterDamageConfig = new() { DamageType = DamageType.Water, LogSprite = Deaths.Water, SoundEffect = EffectTarget.WaterHit },
        CarHitDamageConfig = new() { DamageType = DamageType.CarHit, LogSprite = Deaths.Car },
        NearCarExplosionDamageConfig = new() { DamageType = DamageType.Explosion, LogSprite = Deaths.Blast },
        InCarExplosionDamageConfig = new() { DamageType = DamageType.Explosion, LogSprite = Deaths.Blast },
        // It hurts in every frame: nobody could bear the sound.
        BattleRoyaleDamageConfig = new() { DamageType = DamageType.BattleRoyale, LogSprite = Deaths.Ring, SoundEffect = EffectTarget.None },
    };

    static UnitConfig Unit(string id, InventoryItemConfig weapon) => new()
    {
        UnitId = id,
        Slots =
        [
            new("weapon", InventorySlotType.Weapon, weapon),
            new("chest", InventorySlotType.Chest),
            new("helmet", InventorySlotType.Helmet),
            new("boots", InventorySlotType.Boots),
            new("pants", InventorySlotType.Pants),
            new("ring", InventorySlotType.Ring),
        ],
    };
}
