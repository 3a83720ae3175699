namespace Fairground.Rookmere;

/// <summary>A thing that a unit has: in one of its slots, or out of sight in its bag.</summary>
public class InventoryItemComponent : Component
{
    /// <summary>What a unit holds can be used again.</summary>
    public static readonly Signal<UnitComponent, UnitSlotComponent> OnCooldownEnd = new();

    public InventoryItemConfig? ItemConfig { get; set; }

    [NotAuthored]
    public UnitComponent? Owner { get; set; }

    /// <summary>Seconds until it can be used again.</summary>
    [NotAuthored]
    public float Cooldown { get; set; }

    // Things that get better with use, each with bursts of its own, are still to come: shots go by the design.

    public int Level { get; set; }

    public float Exp { get; set; }

    public float BirstCooldown { get; set; }

    public int BirstLen { get; set; }
}
