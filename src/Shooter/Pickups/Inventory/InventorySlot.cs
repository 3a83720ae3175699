/*
 * Holds the items of one shop type in the order they came; the newest becomes Current, and
 * dropping that one falls back to the last item left.
 */
namespace Fairground.Shooter;

/// <inheritdoc cref="IInventorySlot"/>
public sealed class InventorySlot(ItemShopType type, int maxSize) : IInventorySlot
{
    readonly List<IInventoryItem> items = [];

    public ItemShopType ItemType => type;

    public IReadOnlyList<IInventoryItem> Items => items;

    public int MaxSize => maxSize;

    public int CurrentSize => items.Count;

    public IInventoryItem? Current { get; private set; }

    public IInventoryItem? Alternative { get; private set; }

    public void AddItem(IInventoryItem item)
    {
        // The oldest item, not the former Current: with A and B held, adding C makes A the
        // Alternative.
        if (items.Count > 0)
            Alternative = items[0];
        items.Add(item);
        Current = item;
    }

    public void DropItem(IInventoryItem item)
    {
        items.Remove(item);
        if (Current == item)
            Current = items.LastOrDefault();
        if (Alternative == item)
            Alternative = null;
    }
}
