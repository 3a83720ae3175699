namespace Fairground.Shooter;

/// <summary>Carries so much of each kind, and all together no more than a unit can bear.</summary>
public sealed class Inventory : BehaviourBase, IInventory, ISubscriber
{
    const int Unlimited = -1;

    /// <summary>What every unit has room for.</summary>
    static readonly (ItemShopType Type, int MaxSize)[] usual =
        [(ItemShopType.ItemPrimary, 2), (ItemShopType.ItemSecondary, 1), (ItemShopType.ItemConsumable, Unlimited)];

    readonly List<IInventoryItem> allItems = [];
    readonly Dictionary<ItemShopType, IInventorySlot> items = [];

    /// <summary>What it can bear.</summary>
    public int Weight { get; set; } = 50;

    public int CurrentWeight => allItems.Sum(item => item.Weight);

    public IReadOnlyList<IInventoryItem> AllItems => allItems;

    [NotAuthored]
    public string Description { get => $"[Inventory] {Name}"; set => Object.Name = value; }

    /// <summary>What is carried already stays where it is.</summary>
    public void Init()
    {
        foreach (var (type, maxSize) in usual)
            items.TryAdd(type, new InventorySlot(type, maxSize));
    }

    public bool TrySetItem(IInventoryItem item, bool force)
    {
        Log.Info($"[{Name.Color("cyan")}] try to get Item: [{$"{item}".Color("green")}]", this);
        if (IsTooHeavy(item) || Find(item.ItemType) is not { } slot)
            return false;
        if (slot.Items.Contains(item))
        {
            Log.Told($"Slot contains: '{item}'", this);
            return false;
        }
        if (slot.MaxSize >= 0 && slot.CurrentSize >= slot.MaxSize)
        {
            if (!force || (FindHeld(slot) ?? slot.Current) is not { } former)
                return false;
            DropItem(former);
        }
        AddItem(item);
        return true;
    }

    /// <summary>Without asking whether there is room.</summary>
    public void AddItem(IInventoryItem item)
    {
        if (!items.TryGetValue(item.ItemType, out var slot))
            items.Add(item.ItemType, slot = new InventorySlot(item.ItemType, Unlimited));
        slot.AddItem(item);
        allItems.Add(item);
    }

    public void DropItem(IInventoryItem item)
    {
        Find(item.ItemType)?.DropItem(item);
        allItems.Remove(item);
        item.Drop();
    }

    /// <summary>Null when it carries none of that id.</summary>
    public IInventoryItem? GetItem(ItemShopType type, int id) => Find(type)?.Items.FirstOrDefault(item => item.Id == id);

    /// <summary>Forgets what it carries of a kind, without dropping it.</summary>
    public void ClearSlot(ItemShopType type)
    {
        foreach (var item in Find(type)?.Items.ToList() ?? [])
        {
            items[type].DropItem(item);
            allItems.Remove(item);
        }
    }

    /// <summary>Carries this in place of all others of its kind.</summary>
    public bool Change(IInventoryItem item)
    {
        if (IsTooHeavy(item))
            return false;
        ClearSlot(item.ItemType);
        AddItem(item);
        return true;
    }

    public int GetConsumable(int id, int need)
    {
        if (GetItem(ItemShopType.ItemConsumable, id) is not Consumable found)
            return 0;
        found.Count -= Math.Min(found.Count, need);
        if (found.Count == 0)
            DropItem(found);
        return found.Count;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Inventory
            && parameters.Get<ButtonMode>() == ButtonMode.Down)
            StaticType.UI.Reaction(Message.RequestPage, Page.Inventory, this);
    }

    protected override void OnStart() => Init();

    /// <summary>For another one of its kind he lays down what he holds, and not what he has on his back.</summary>
    IInventoryItem? FindHeld(IInventorySlot slot) =>
        (Get<IWeaponSwitcher>()?.CurrentWeapon as Component)?.Get<IInventoryItem>() is { } held && slot.Items.Contains(held) ? held : null;

    bool IsTooHeavy(IInventoryItem item)
    {
        if (CurrentWeight + item.Weight <= Weight)
            return false;
        Log.Told($"Item is too heavy: '{item.Weight}' from '{CurrentWeight}'", this);
        return true;
    }

    IInventorySlot? Find(ItemShopType type)
    {
        if (items.TryGetValue(type, out var slot))
            return slot;
        Log.Error($"Slot is absent: '{type}'", this);
        return null;
    }
}
