/*
 * Shows one thing of a collection as a cell, and passes clicks on it to the UI. Initialize binds
 * the cell to its data and listens for changes; each change, and each click, leads to UpdateData,
 * which works out the whole look anew from the data. The cell keeps no state of its own about
 * owning or locking.
 */
namespace Fairground.Rookmere;

/// <summary>Something to collect, in the list of its shop.</summary>
public sealed class ItemObjectPellix : UIBase, IUIItem, IClick
{
    DataObjectPellix? dataObject;
    DataPurchase? product;
    ItemPriceView? itemPrice;

    public Image SkinIcon { get; set; } = null!;

    public Box Back { get; set; } = null!;

    /// <summary>Unlocked by a level that the player hasn't reached.</summary>
    public SceneObject Locked { get; set; } = null!;

    public Label LockedLevel { get; set; } = null!;

    public SceneObject UsedSkinCheckIcon { get; set; } = null!;

    public Toggle SkinToggle { get; set; } = null!;

    public SceneObject PricePlacement { get; set; } = null!;

    /// <summary>Marks what is unlocked and hasn't been looked at.</summary>
    public SceneObject WarningMarker { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemObject;

    public DataObjectPellix? DataObject => dataObject;

    public void Initialize(params object?[] parameters)
    {
        dataObject = parameters.Get<DataObjectPellix>();
        // The group is set even when there is no data, so that an empty cell still belongs to it.
        SkinToggle.Group = parameters.Get<ToggleGroup>();
        if (dataObject is null)
            return;
        Object.Name = dataObject.ReferenceId;
        Listen(dataObject.OnChangedItem, UpdateData);
        // The product is heard as well, because Available also counts a thing as owned once its
        // product's Count is above 0.
        if ((product = dataObject.DataPurchase) is not null)
            Listen(product.OnChangedItem, UpdateData);
        UpdateData();
    }

    /// <summary>The window shows it by itself: the player hasn't looked at it yet.</summary>
    public void Select() => OnItemClick(forEnter: true);

    public void OnItemClick(bool forEnter)
    {
        SkinToggle.IsOn = true;
        if (dataObject is null)
            return;
        StaticType.UI.Reaction(Message.ItemClick, dataObject, dataObject.Type);
        // FirstTimeAvailable sends no signal when it changes, so the UpdateData below is what
        // takes the marker away. With forEnter the mark stays until a real click.
        if (!forEnter)
            dataObject.FirstTimeAvailable = false;
        UpdateData();
    }

    void IClick.OnClick(PointerEvent pointer) => OnItemClick(forEnter: false);

    public void DestroySelf() => Object.Destroy();

    public void UpdateData()
    {
        // Without a payer or a full record the cell keeps the look it had.
        if (dataObject is not { Reference: { } design, DataCollection: DataObjectsPellix all } || Payer is not { } payer)
            return;
        // Owning outweighs the lock. A thing of level 5 that isn't owned is locked for a player of
        // level 3 and shows no price; from level 5 on, 5 > 5 is false and the price appears.
        var (isOwned, isLocked) = (dataObject.Available(payer), all.IsLocked(dataObject));
        UsedSkinCheckIcon.Active = dataObject.IsCurrent;
        Locked.Active = !isOwned && isLocked;
        LockedLevel.Text = $"{all.LevelOf(dataObject)}";
        Back.Look = ColorSet.Of(design.TypeUnit).Look;
        SkinIcon.Picture = !isOwned && isLocked ? design.GetSprite("lock") : design.GetSprite();
        WarningMarker.Active = !dataObject.Bought && dataObject.FirstTimeAvailable;
        ShowPrice(!isOwned && !isLocked && design.CanBuy ? design.PriceResource : null);
    }

    void ShowPrice(IPrice? price)
    {
        PricePlacement.Active = price is not null;
        // The field goes by ref, so what Show puts there is still at hand for the next update.
        if (price is not null)
            UIItemType.ItemPriceView.Show(ref itemPrice, PricePlacement, price);
    }
}
