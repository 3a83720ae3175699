namespace Fairground.Rookmere;

/// <summary>A place for one thing that a unit wears or holds.</summary>
public sealed class UnitSlotComponent : Component
{
    public UnitSlotConfig? SlotConfig { get; set; }

    [NotAuthored]
    public InventoryItemComponent? Item { get; set; }

    /// <summary>Nobody reads it: things hang where their kind belongs.</summary>
    public Transform? Node { get; set; }
}
