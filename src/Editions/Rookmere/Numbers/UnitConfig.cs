/*
 * Holds the starting values of a unit, set once when it is built.
 */
namespace Fairground.Rookmere;

/// <summary>What a unit begins with.</summary>
[Shared]
public sealed class UnitConfig
{
    /// <summary>
    /// GetUnitById returns the first match, so ids must differ.
    /// </summary>
    public required string UnitId { get; init; }

    public UnitSlotConfig[] Slots { get; init; } = [];

    public int Lives { get; init; } = 100;
}

/// <inheritdoc cref="UnitSlotComponent"/>
public sealed record UnitSlotConfig(string SlotId, InventorySlotType SlotType, InventoryItemConfig? DefaultItem = null);
