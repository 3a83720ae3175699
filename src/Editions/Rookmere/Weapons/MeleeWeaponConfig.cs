namespace Fairground.Rookmere;

/// <summary>The design of something to strike with.</summary>
public sealed class MeleeWeaponConfig : InventoryItemConfig
{
    /// <summary>Seconds from the start of a swing until it hurts.</summary>
    public float HitTimeContactOffset { get; init; } = 0.15f;

    /// <summary>Seconds that a swing takes.</summary>
    public float HitTime { get; init; } = 0.3f;
}
