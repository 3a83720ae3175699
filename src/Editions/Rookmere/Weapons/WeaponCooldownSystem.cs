/*
 * Lowers the cooldown of items in weapon slots by the frame time, for each listed unit, and raises
 * OnCooldownEnd when one runs out.
 */
namespace Fairground.Rookmere;

/// <summary>Counts the time until what is in somebody's hand can be used again.</summary>
public sealed class WeaponCooldownSystem : BehaviourBase
{
    protected override void OnUpdate()
    {
        var units = UnitComponent.Items;
        for (var i = units.Count - 1; i >= 0; i--)
        {
            foreach (var slot in units[i].Slots ?? [])
            {
                if (slot is not { SlotConfig.SlotType: InventorySlotType.Weapon, Item: { Cooldown: > 0 } item })
                    continue;
                item.Cooldown -= Time.Delta;
                // Raised once for each cooldown, as the filter above skips the item from then on.
                if (item.Cooldown <= 0)
                    InventoryItemComponent.OnCooldownEnd.Raise(units[i], slot);
            }
        }
    }
}
