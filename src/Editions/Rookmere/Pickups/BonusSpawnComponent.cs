namespace Fairground.Rookmere;

/// <summary>Something to take grows here, and after a while again.</summary>
public sealed class BonusSpawnComponent : MultipleComponentBase<BonusSpawnComponent>
{
    /// <summary>One of them, by chance.</summary>
    public IReadOnlyList<BonusType> Bonuses { get; set; } = [BonusType.Heal];

    /// <summary>Seconds between a take and the next one.</summary>
    public float SpawnDelay { get; set; }

    public bool IgnoreBots { get; set; }

    [NotAuthored]
    public BonusComponent? CurrentBonus { get; set; }
}
