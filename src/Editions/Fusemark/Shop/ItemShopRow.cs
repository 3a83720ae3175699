namespace Fairground.Fusemark;

/// <summary>
/// Something to buy, with its price on the button. While it is seen it is up to date, and however often the player's balances
/// change, it looks at them once a frame.
/// </summary>
public abstract class ItemShopRow : UIBase, IUIItem
{
    ItemPriceView? priceView;
    bool isStale;
    bool isForGold;

    public Image? Icon { get; set; }

    public Label? NameText { get; set; }

    public Label? Description { get; set; }

    public Button? ButtonBuy { get; set; }

    /// <summary>Where the price goes.</summary>
    public SceneObject? PricePlace { get; set; }

    public abstract UIItemType ItemType { get; }

    /// <summary>What the player has of it.</summary>
    protected abstract Data? Record { get; }

    /// <summary>Without parameters it only looks anew.</summary>
    public void Initialize(params object?[] parameters)
    {
        Take(parameters);
        isStale = true;
    }

    public void DestroySelf() => Object.Destroy();

    public void OnPress()
    {
        if (isForGold || !DoubleClick.IsSecond())
            OnBuyClick();
    }

    public abstract void OnBuyClick();

    /// <summary>What it is about.</summary>
    protected abstract void Take(object?[] parameters);

    protected abstract void UpdateItem(IPayer payer);

    protected override void OnStart()
    {
        if (Record is { } record)
            Listen(record.OnChangedItem, Forget);
        if (GetDatas<DataCollection>(ReferenceType.Resources) is { } balances)
            Listen(balances.OnChangedCollection, Forget);
    }

    protected override void OnUpdate()
    {
        if (!isStale || Payer is not { } payer)
            return;
        isStale = false;
        UpdateItem(payer);
    }

    protected void ShowPrice(IPrice price, UIItemType view)
    {
        isForGold = price.ResourceId == CommonRecords.Gold;
        view.Show(ref priceView, PricePlace, price, ButtonBuy);
    }

    void Forget() => isStale = true;
}
