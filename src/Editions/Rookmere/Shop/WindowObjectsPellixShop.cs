/*
 * Shows the things of one group as a grid of cells, with the details and prices of the chosen one.
 * AfterShow makes the cells once, sorts them, and selects the one asked for or the one in use. An
 * ItemClick message makes a thing the chosen one: Reaction hands it to Watch, which moves the
 * event handlers over, and to UpdateInfo, which sets the details. A purchase sorts the cells
 * again, since owned things come first.
 */
namespace Fairground.Rookmere;

/// <summary>Outfits, or the effects of one occasion: to look at, to buy and to take into use.</summary>
public sealed class WindowObjectsPellixShop : Window
{
    /// <summary>
    /// The cells by the id of their thing. They are made once and then just moved and refreshed,
    /// and their number also gives the number of rows for scrolling.
    /// </summary>
    readonly Dictionary<string, ItemObjectPellix> items = [];
    DataObjectsPellix? dataObjects;
    /// <summary>
    /// Changed through Watch alone, so that the handlers always hang on the thing that is chosen.
    /// </summary>
    DataObjectPellix? dataToPurchase;
    ItemSkinInformer? skinInformer;
    ItemPriceView? itemPrice;

    public ReferenceType RefType { get; set; } = ReferenceType.Units;

    public ObjectGroup Group { get; set; }

    /// <summary>Holds the cells.</summary>
    public SceneObject Root { get; set; } = null!;

    public ToggleGroup SkinsToggleGroup { get; set; } = null!;

    public Label? SkinNameText { get; set; }

    public SceneObject SkinInformerPlacer { get; set; } = null!;

    /// <summary>For money.</summary>
    public Button PurchaseButtonMoney { get; set; } = null!;

    public SceneObject PriceParent { get; set; } = null!;

    /// <summary>In the store.</summary>
    public Button PurchaseButton { get; set; } = null!;

    public Label PurchaseCost { get; set; } = null!;

    /// <summary>Says which level unlocks it.</summary>
    public Label LockText { get; set; } = null!;

    public SceneObject LockImage { get; set; } = null!;

    /// <summary>Leads to what lies in the player's bag, once there is something.</summary>
    public SceneObject? Bag { get; set; }

    protected override void Init()
    {
        base.Init();
        PurchaseButtonMoney.OnPress(() => dataToPurchase, OnPurchaseMoneyClick);
        // Asks for the chosen thing at the click, so the button needs no new handler when the
        // choice changes.
        PurchaseButton.OnPress(() => dataToPurchase?.DataPurchase, static product => product.Buy());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Bag?.Active = Kept.Bag.Value.Length > 0;
        dataObjects ??= RefType.GetDatas<DataObjectsPellix>();
        if (dataObjects is null)
            return;
        if (items.Count == 0)
            MakeCells(dataObjects);
        // Has to come before Show, which works out the row from a cell's place among its siblings.
        UpdateItemsOrders();
        // Whoever comes because of one thing finds that.
        var asked = parameters.Get<DataObjectPellix>();
        // A thing of another group or type is ignored, and so is null; then the one in use is
        // selected.
        var isHere = asked?.Reference?.ObjectGroup == Group && asked.Type == RefType;
        var wanted = isHere ? asked : dataObjects.GetCurrent(Group);
        if (wanted is not null && items.TryGetValue(wanted.Id, out var cell))
            Show(cell);
    }

    // The dearest ones are at the end of a long list.
    void Show(ItemObjectPellix cell)
    {
        cell.Select();
        // Without a scrolling list there is nothing to move, and a grid without columns would mean
        // dividing by zero.
        if (Root.GetAbove<ScrollView>() is not { } list || Root.Get<GridLayout>() is not { Columns: > 0 and var columns })
            return;
        // With 14 cells in 4 columns the last row is 13 / 4 = 3. Cell 9 is in row 2, so the
        // position is 1 - 2/3, about 0.33, where 1 is the top and 0 the end. A single row stays at
        // 1.
        var (row, last) = (cell.Object.SiblingIndex / columns, (items.Count - 1) / columns);
        list.Position = new(0, last > 0 ? 1 - (float)row / last : 1);
    }

    protected override void OnDestroy() => Watch(null);

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Each occasion has a shop of its own, and sells what is seen in it.
        if (message != Message.ItemClick || parameters.Get<ReferenceType>() != RefType
            || parameters.Get<DataObjectPellix>() is not { } clicked || clicked.Reference?.ObjectGroup != Group)
            return;
        // Comes before UpdateInfo, which reads the thing that Watch stores.
        Watch(clicked);
        UpdateInfo();
    }

    /// <summary>It leads to its page, whoever closes it.</summary>
    public override void Close(float timeout, params object?[] parameters) => base.Close(timeout);

    void MakeCells(DataObjectsPellix all)
    {
        foreach (var thing in all.GetItems(Group))
        {
            if (UIItemType.ItemObject.Create<ItemObjectPellix>(Root, thing, SkinsToggleGroup) is { } cell)
                items[thing.Id] = cell;
        }
    }

    void UpdateItemsOrders()
    {
        if (dataObjects is null || Payer is not { } payer)
            return;
        foreach (var (place, thing) in SkinSystem.Ordered(dataObjects.GetItems(Group), payer).Index())
        {
            // MakeCells may have got no cell for a thing, which is then left out here.
            if (!items.TryGetValue(thing.Id, out var cell))
                continue;
            cell.Object.SiblingIndex = place;
            cell.UpdateData();
        }
    }

    void Watch(DataObjectPellix? next)
    {
        // The old thing's handlers go before the field changes; afterwards there would be no way
        // to reach them. Choosing the same thing twice thus doesn't double them, and null just
        // lets go.
        dataToPurchase?.DataPurchase?.OnChangedItem.Remove(OnSold);
        dataToPurchase?.OnChangedItem.Remove(UpdateInfo);
        dataToPurchase = next;
        dataToPurchase?.DataPurchase?.OnChangedItem.Add(OnSold);
        dataToPurchase?.OnChangedItem.Add(UpdateInfo);
    }

    void OnSold()
    {
        // A sale in the store changes who owns what, so the order of the cells is renewed along
        // with the details.
        UpdateInfo();
        UpdateItemsOrders();
    }

    void UpdateInfo()
    {
        if (dataToPurchase is not { Reference: { } design } chosen || dataObjects is null || Payer is not { } payer)
            return;
        SkinNameText?.ShowKey(design.Name);
        // The informer is made for the first thing chosen and given each later one.
        if (skinInformer is null)
            skinInformer = UIItemType.ItemSkinInformer.Create<ItemSkinInformer>(SkinInformerPlacer, chosen, dataObjects);
        else
            skinInformer.UpdateItem(chosen);
        var (isOwned, isLocked) = (chosen.Available(payer), dataObjects.IsLocked(chosen));
        SkinInformerPlacer.Active = isOwned || design.Requirement is not null;
        LockImage.Active = !isOwned && isLocked;
        LockText.Text = string.Format("exp_level".Translate(), dataObjects.LevelOf(chosen));
        // The level lock isn't asked here: it holds back buying for money, not in the store.
        PurchaseButton.Object.Active = !isOwned && chosen.DataPurchase is not null;
        PurchaseCost.Text = chosen.DataPurchase?.FullPrice ?? "";
        PurchaseButtonMoney.Object.Active = !isOwned && !isLocked && design.CanBuy;
        // The price is drawn on the money button, so there is nothing to do while that is hidden.
        if (!PurchaseButtonMoney.Object.Active)
            return;
        PurchaseButtonMoney.Interactable = design.PriceResource.Check(payer);
        UIItemType.ItemPriceView.Show(ref itemPrice, PriceParent, design.PriceResource, PurchaseButtonMoney);
    }

    // Two quick clicks: the second finds it bought.
    void OnPurchaseMoneyClick(DataObjectPellix wanted)
    {
        // Buy is the last test, so nothing is paid if the thing is owned already or the click is a
        // second one.
        if (Payer is not { } payer || wanted.Available(payer) || DoubleClick.IsSecond() || !wanted.Buy(payer))
            return;
        Sounds?.Play(SoundId.Buy);
        // Sorts the cells alone; the details hang on the thing's own change event, to which Watch
        // has tied UpdateInfo.
        UpdateItemsOrders();
    }
}
