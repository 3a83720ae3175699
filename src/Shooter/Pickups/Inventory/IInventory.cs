namespace Fairground.Shooter;

/// <summary>What a unit carries.</summary>
public interface IInventory
{
    void Init();

    /// <summary>False when it can't carry that as well.</summary>
    /// <param name="force">Something of the same kind may be dropped for it.</param>
    bool TrySetItem(IInventoryItem item, bool force);

    void DropItem(IInventoryItem item);

    /// <summary>Takes so many of a thing that is used up, and answers how many are left.</summary>
    int GetConsumable(int id, int need);
}

/// <summary>Something to carry.</summary>
public interface IInventoryItem : IPickUpSender
{
    int Id { get; }

    ItemShopType ItemType { get; }

    int Weight { get; }

    /// <summary>Nobody carries it any longer.</summary>
    void Drop();
}

/// <summary>The things of one kind that a unit carries.</summary>
public interface IInventorySlot
{
    ItemShopType ItemType { get; }

    IReadOnlyList<IInventoryItem> Items { get; }

    /// <summary>Below 0 there is room for any number.</summary>
    int MaxSize { get; }

    int CurrentSize { get; }

    /// <summary>The last one that came.</summary>
    IInventoryItem? Current { get; }

    /// <summary>What was there before.</summary>
    IInventoryItem? Alternative { get; }

    void AddItem(IInventoryItem item);

    void DropItem(IInventoryItem item);
}
