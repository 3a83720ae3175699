using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What a shop's row can be told.</summary>
public interface IItemShop : IUIItem
{
    void ResetIcons();

    /// <summary>Shows how far the player has come with it.</summary>
    void SetShopItemStateIcon(IShopEntity entry);

    void SetCurrentBorder(bool value);

    void Active(bool value);

    void ResetNewStatus();

    ItemShopType ItemShopType { get; }

    string Name { get; set; }

    /// <summary>It is part of a list that can be scrolled.</summary>
    bool IsScroolItem { get; set; }

    void ToFirst();
}

/// <summary>Something for sale: its picture, its name, and what the player can do about it.</summary>
public sealed class ItemShop : UIBase, IItemShop, ISender
{
    const float Gap = 12;

    Routine? waiting;

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    public SceneObject? IconLocked { get; set; }

    public SceneObject? IconSelected { get; set; }

    /// <summary>Around the one that the player is looking at.</summary>
    public SceneObject? IconBorder { get; set; }

    public SceneObject? IconNewOpen { get; set; }

    /// <summary>What it costs, or what a press does with what is the player's already.</summary>
    public Label? Price { get; set; }

    /// <summary>It can't be bought now.</summary>
    public SceneObject? IconNonMoney { get; set; }

    public SceneObject? IconBuy { get; set; }

    public Button? ButtonBuy { get; set; }

    public SceneObject? IconBought { get; set; }

    /// <summary>The rank that it takes.</summary>
    public Label? Level { get; set; }

    /// <summary>Seconds within which a second click makes a double click.</summary>
    public float DoubleClickTime { get; set; } = 0.5f;

    [NotAuthored]
    public int ID { get; set; }

    [NotAuthored]
    public ItemShopType ItemShopType { get; private set; }

    public bool IsScroolItem { get; set; }

    [NotAuthored]
    string IItemShop.Name { get => Name; set => Object.Name = value; }

    public UIItemType ItemType => UIItemType.ItemShop;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[ItemShop] {Name}"; set => Object.Name = value; }

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<IShopEntity>() is { } item)
            Init(parameters.Int(), item);
    }

    public void Init(int index, IShopEntity item)
    {
        Move(index);
        (ID, ItemShopType) = (item.ID, item.ItemShopType);
        Title?.ShowKey(item.Title);
        Icon.Show($"Textures/ShopItems/{item.Icon}");
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
    }

    public void Move(int index) => Rect.AnchoredPosition = new Vector2((Width + Gap) * index, 0);

    public void ResetIcons()
    {
        foreach (var icon in new[] { IconLocked, IconSelected, IconBought, IconNonMoney, IconBuy, IconBorder, ButtonBuy?.Object })
            icon?.Active = false;
        Price?.Text = "";
    }

    public void SetShopItemStateIcon(IShopEntity entry)
    {
        ResetIcons();
        IconNewOpen?.Active = entry.IsNew;
        switch (entry.State)
        {
            case ItemShopState.Locked:
                IconLocked?.Active = true;
                Level?.Text = $"{entry.Level}";
                ShowPrice(entry);
                break;
            case ItemShopState.Priced: ShowPrice(entry); break;
            case ItemShopState.Selected: IconSelected?.Active = true; break;
            case ItemShopState.Available:
                Price?.ShowKey("iSelect");
                IconBought?.Active = true;
                break;
        }
    }

    public void SetCurrentBorder(bool value) => IconBorder?.Active = value;

    public void ResetNewStatus() => IconNewOpen?.Active = false;

    public void Active(bool value) => Object.Active = value;

    public void ToFirst() => Object.MoveToBack();

    public void DestroySelf() => Object.Destroy();

    // What the player does with it, whoever has to know.

    public void OnClick()
    {
        var isDouble = waiting is { IsRunning: true };
        if (isDouble)
        {
            Tell(Message.ItemDoubleClick);
            Log.Info($"[ItmShop] DoubleClick! + {Name}", this);
        }
        waiting?.Stop();
        waiting = isDouble || !Object.IsActive ? null : Run(WaitForSecond());
        Tell(Message.ItemShopClick);
    }

    public void Buy() => Tell(Message.ItemShopBuy);

    public void Select() => Tell(Message.ItemShopSelect);

    void Tell(Message message) => Subscribers.Tell(message, [this]);

    IEnumerator<Wait> WaitForSecond()
    {
        yield return Wait.Seconds(DoubleClickTime);
    }

    void ShowPrice(IShopEntity entry)
    {
        var canBuy = entry.IsBuyAvailable;
        ButtonBuy?.Object.Active = true;
        ButtonBuy?.Interactable = canBuy;
        Price?.Text = $"{((double)entry.Cost).ToFormatNumberSimple()} {"iui".Translate()}".TrimEnd();
        (canBuy ? IconBuy : IconNonMoney)?.Active = true;
    }
}
