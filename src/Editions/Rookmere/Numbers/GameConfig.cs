namespace Fairground.Rookmere;

/// <summary>The numbers of the city that several systems share.</summary>
[Shared]
public sealed class GameConfig
{
    public required UnitConfig DefaultUnit { get; init; }

    public required UnitConfig DefaultCopUnit { get; init; }

    public UnitConfig[] Units { get; init; } = [];

    /// <summary>The maps of a match.</summary>
    public required LevelConfig[] Levels { get; init; }

    public TownConfig[] Towns { get; init; } = [];

    public InventoryItemConfig[] Items { get; init; } = [];

    public required LevelConfig MenuMap { get; init; }

    public required LevelConfig TutorialMap { get; init; }

    public required WeaponConfig Hands { get; init; }

    public required WeaponConfig Pistol { get; init; }

    public required WeaponConfig Shotgun { get; init; }

    public required WeaponConfig Rifle { get; init; }

    /// <summary>What the dead drop, in money: policemen and gangsters, townspeople, rivals.</summary>
    public int KillRewardMinCop { get; init; }
    public int KillRewardMaxCop { get; init; }
    public int KillRewardMinNpc { get; init; }
    public int KillRewardMaxNpc { get; init; }
    public int KillRewardMinBot { get; init; }
    public int KillRewardMaxBot { get; init; }

    public int WinReward { get; init; } = 50;

    /// <summary>For a film in the menu.</summary>
    public int MenuAdsReward { get; init; } = 500;

    public float CarExplosionDamage { get; init; } = 50;

    public required DamageConfig WaterDamageConfig { get; init; }

    public required DamageConfig CarHitDamageConfig { get; init; }

    public required DamageConfig NearCarExplosionDamageConfig { get; init; }

    public required DamageConfig InCarExplosionDamageConfig { get; init; }

    public required DamageConfig BattleRoyaleDamageConfig { get; init; }

    public Material? GroundMaterial { get; init; }

    public Material? RoadMaterial { get; init; }

    /// <summary>Who drives may pick things up.</summary>
    public bool CarTakeBonus { get; init; }

    /// <summary>Seconds in which kills count as following each other.</summary>
    public float WantedKillsTimer { get; init; } = 5;

    /// <summary>A policeman sees what happens this near to him.</summary>
    public float KillNearCopDistance { get; init; } = 12;

    /// <summary>Seconds until one star more.</summary>
    public float CopStarFrom_1_To_2_Timer { get; init; } = 20;
    public float CopStarFrom_2_To_3_Timer { get; init; } = 25;
    public float CopStarFrom_3_To_4_Timer { get; init; } = 35;
    public float CopStarFrom_4_To_5_Timer { get; init; } = 40;

    /// <summary>Seconds out of their sight until one star less.</summary>
    public float CopStarFallBack { get; init; } = 7;

    public int AtmReward { get; init; } = 500;

    public int CitReward { get; init; } = 1200;

    /// <summary>The town whose tasks count.</summary>
    public int CurrentTown { get => Kept.Town.Value; set => Kept.Town.Value = value; }

    /// <summary>The chosen one. An old save may name one that is gone.</summary>
    public TownConfig? Town => TownAt(Math.Clamp(CurrentTown, 0, Math.Max(0, Towns.Length - 1)));

    public TownConfig? TownAt(int number) => number >= 0 && number < Towns.Length ? Towns[number] : null;

    public UnitConfig? GetUnitById(string unitId) => Array.Find(Units, unit => unit.UnitId == unitId);

    public InventoryItemConfig? GetItemById(string itemId) => Array.Find(Items, item => item.ItemId == itemId);

    /// <summary>For the next match. The very first one can be chosen from afar.</summary>
    public LevelConfig GetRandomMap()
    {
        if (Preferences.Get("FirstMap", 0) == 0)
        {
            Preferences.Set("FirstMap", 1);
            var index = RemoteSettingsSdk.GetInt("FirstMapIndex", 0);
            BehaviourBase.Analytics?.SendEvent("first_map", new() { ["index"] = index });
            if (index >= 0 && index < Levels.Length)
                return Levels[index];
        }
        return Levels[Chance.Range(0, Levels.Length)];
    }
}
