namespace Fairground.Shooter;

/// <summary>Something that the equipment shop sells, authored as a resource. How far the player has come with it lasts.</summary>
[Shared]
public sealed class ShopEntity : IShopEntity
{
    const double SellingPart = 0.8;

    ItemShopState currentState;
    ItemShopState lastState = ItemShopState.Priced;
    bool isLoaded;

    /// <summary>Its name among the resources.</summary>
    public string Name { get; set; } = "";

    public string Description => $"[Entity Shop by name: {Name}]";

    public bool IsAvailable { get; set; } = true;

    public string Title { get; set; } = "";

    /// <summary>That of the weapon or the thing to wear that it sells.</summary>
    public int ID { get; set; }

    public int Level { get; set; } = -1;

    /// <summary>Its picture's name among those of all goods.</summary>
    public string Icon { get; set; } = "";

    public UIItemType ItemType { get; set; } = UIItemType.ItemShop;

    public ItemShopType ItemShopType { get; set; }

    public Cost Cost { get; set; } = new();

    /// <summary>As long as the player has done nothing about it.</summary>
    public ItemShopState DefaultState { get; set; }

    public ItemGroup Group { get; set; } = ItemGroup.Weapons;

    public WeaponSlot Slot { get; set; } = WeaponSlot.Empty;

    public bool IsNew { get; set; }

    public ItemShopState State
    {
        get
        {
            Load();
            return currentState;
        }
        set
        {
            isLoaded = true;
            currentState = value;
            Parameter(value).Save();
        }
    }

    public bool IsBuyAvailable => State == ItemShopState.Priced && Profile is { } profile && profile.Credits >= Cost;

    static IProfile? Profile => StaticType.Profile.Instance<IProfile>();

    public void Buy()
    {
        if (!IsBuyAvailable)
        {
            Log.Told($"[Shop Entity] {Title.Translate()} come to Buy with non priced state!", this);
            return;
        }
        Profile!.Credits -= Cost;
        Become(ItemShopState.Available);
    }

    public void Sell()
    {
        if (State is not (ItemShopState.Available or ItemShopState.Selected) || Profile is not { } profile)
        {
            Log.Told($"[Shop Entity] {Title.Translate()} come to Sell with non priced state!", this);
            return;
        }
        profile.Credits += (int)(Cost * SellingPart);
        Become(ItemShopState.Priced);
    }

    public void Unlock() => Become(ItemShopState.Priced, from: ItemShopState.Locked);

    public void Select()
    {
        if (ItemShopType != ItemShopType.ItemEmpty)
            Become(ItemShopState.Selected, from: ItemShopState.Available);
    }

    public void Deselect() => Become(ItemShopState.Available, from: ItemShopState.Selected);

    public void SetEntityStatus()
    {
        // As long as nobody knows the player's rank, nothing new comes with it.
        if (BehaviourBase.RankSystem?.Current is not { } rank)
            return;
        if (State is ItemShopState.Locked or ItemShopState.Priced && rank.Level >= Level)
        {
            State = ItemShopState.Priced;
            IsNew |= lastState == ItemShopState.Locked;
        }
        lastState = State;
    }

    void Become(ItemShopState next, ItemShopState from)
    {
        if (State == from)
            Become(next);
    }

    void Become(ItemShopState next)
    {
        lastState = State;
        State = next;
    }

    // Once in a run. What stands in the stack is in use, whatever was kept.
    void Load()
    {
        if (isLoaded)
            return;
        isLoaded = true;
        currentState = (ItemShopState)(int)Parameter(DefaultState).Load();
        if (currentState == ItemShopState.Available && ItemShopType == ItemShopType.ItemPrimary
            && StaticType.StackController.Instance<IStackController>()?.GetSlotID(ID) >= 0)
            currentState = ItemShopState.Selected;
    }

    SaveParameter Parameter(ItemShopState state) =>
        new SaveInt(SaveKey.ItemShop, ID).SetDepth(new SaveInt(SaveKey.Status, (int)state));
}
