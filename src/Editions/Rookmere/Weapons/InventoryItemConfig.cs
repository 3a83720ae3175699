namespace Fairground.Rookmere;

/// <summary>The design of a thing that a unit can have.</summary>
[Shared]
public class InventoryItemConfig
{
    public required string ItemId { get; init; }

    public InventorySlotType Slot { get; init; }

    /// <summary>To people.</summary>
    public float Damage { get; init; }

    public float CarDamage { get; init; }

    /// <summary>Raises the most lives that its wearer can have.</summary>
    public float HealthBonus { get; init; }

    /// <summary>The path of the template that a slot makes the thing from.</summary>
    public string? ItemTemplate { get; init; }

    /// <summary>The path of its picture.</summary>
    public string? Sprite { get; init; }

    /// <summary>How a body holds it.</summary>
    public int AnimationWeapon { get; init; }

    public float AnimationHorizontOffset { get; init; }

    /// <summary>Seconds between two uses.</summary>
    public float Cooldown { get; init; }

    /// <summary>Stays in the hand when its holder picks up another one.</summary>
    public bool BlockSwapOnPick { get; init; }

    public DamageConfig? DamageConfig { get; init; }
}
