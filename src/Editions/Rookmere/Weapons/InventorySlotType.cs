/*
 * Says which slot an item fits; numbers are explicit, so order is free.
 */
namespace Fairground.Rookmere;

public enum InventorySlotType
{
    Weapon = 0,
    Chest = 1,
    Helmet = 2,
    Boots = 3,
    Pants = 4,
    Ring = 5,
}
