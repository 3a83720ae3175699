namespace Fairground.Shooter;

/// <summary>Makes a thing one that can be carried.</summary>
public sealed class InventoryItem : Component, IInventoryItem
{
    public int Id { get; set; } = -1;

    public int Weight { get; set; }

    public ItemShopType ItemType { get; set; } = ItemShopType.ItemPrimary;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[InventoryItem] {Name}"; set => Object.Name = value; }

    public void Drop()
    {
        Object.SetParent(null);
        Subscribers.Tell(Message.ItemDropped, []);
    }

    public override string ToString() => $"{Name}=>[Type: {ItemType}; Weight: {Weight}]";
}

/// <summary>A number of things that are used up one by one. No game uses it yet.</summary>
public sealed class Consumable(int id, int count) : IInventoryItem
{
    public int Id => id;

    public int Count { get; set; } = count;

    public ItemShopType ItemType => ItemShopType.ItemConsumable;

    public int Weight => 1;

    public string Description { get; set; } = "";

    public Subscribers Subscribers { get; } = new();

    public void Drop() => Log.Told("Shell dropped!");
}
