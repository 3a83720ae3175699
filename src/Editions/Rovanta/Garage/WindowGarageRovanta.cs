using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// The player's vehicles and all that he could have, nine on a page. Whoever buys gets one of the page by chance; films
/// unlock the others. Paints are changed here as well.
/// </summary>
public sealed class WindowGarageRovanta : WindowCollection
{
    const int VehiclesOnAPage = 9;

    /// <summary>One page of the view, with the bullet that leads to it.</summary>
    sealed record GaragePage(PageUnlock Kind, ItemGridRovanta Grid, Toggle Bullet, List<DataUnitRovanta> Vehicles);

    readonly List<GaragePage> pages = [];
    readonly Rows<ItemColorRovanta> itemsColors = new();
    readonly Rows<ItemCharacterViewRovanta> itemsCharacter = new();
    List<DataUnitRovanta> availableToBuy = [];
    ItemColorRovanta? textColorItem;
    DataUnitsRovanta? dataUnits;
    DataUnitRovanta? selectedUnit;
    IPrice? refPrice;
    Routine? roulette;

    public PageView PageView { get; set; } = null!;

    public Button? ButtonADSGetMoney { get; set; }

    /// <summary>Without it a tap on a vehicle chooses it at once.</summary>
    public Button? ButtonSelect { get; set; }

    public Button ButtonBuy { get; set; } = null!;

    public Button ButtonNext { get; set; } = null!;

    public Label? Title { get; set; }

    public Label? Price { get; set; }

    public SceneObject? ButtonsParent { get; set; }

    public string ToggleItemPath { get; set; } = "UI/Items/ItemToggle";

    public RectTransform PageTogglesPlacer { get; set; } = null!;

    public ToggleGroup PagesToggleGroup { get; set; } = null!;

    /// <summary>Numbers of the sound library.</summary>
    public int BuySound { get; set; } = -1;

    /// <inheritdoc cref="BuySound"/>
    public int RouletteSound { get; set; } = -1;

    public ReferenceGetter DataMoney { get; set; } = CommonRecords.Money;

    /// <summary>Of the pages: each of its cells is as large as the view.</summary>
    public GridLayout? Grid { get; set; }

    public bool AutomaticCellSize { get; set; } = true;

    public long CellSize { get; set; } = 880;

    public RectTransform ColorsLeftParent { get; set; } = null!;

    public RectTransform ColorsRightParent { get; set; } = null!;

    public RectTransform ColorsNewCaption { get; set; } = null!;

    public SceneObject? ColorsObject { get; set; }

    public RectTransform CharactersPlacer { get; set; } = null!;

    GaragePage? CurrentPage => pages.Find(page => page.Bullet.IsOn) ?? pages.FirstOrDefault();

    bool CanBuy => refPrice is not null && Payer is { } payer && refPrice.Check(payer);

    protected override void OnStart()
    {
        base.OnStart();
        ButtonSelect?.OnPress(OnSelectClick);
        ButtonBuy.OnPress(() => CurrentPage, OnBuyClick);
        ButtonNext.OnPress(SelectNext);
        PageView.PageChanged.Add(UpdateButtonsState);
        dataUnits = ReferenceType.GetDatas<DataUnitsRovanta>();
        if (dataUnits is not null)
            Listen(dataUnits.OnChangedCollection, OnChangeUnits);
        if (DataMoney.Data is { } money)
            Listen(money.OnChangedItem, OnChangeMoney);
        // All paints come with it, and the store takes its time to confirm a sale.
        if (Records.RemoveAds.Data is { } purchase)
            Listen(purchase.OnChangedItem, OnChangeUnits);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.ItemClick || parameters.Get<DataUnitRovanta>() is not { } clicked)
            return;
        selectedUnit = clicked;
        if (ButtonSelect is null)
            OnSelectClick();
        else
            OnChangeUnit();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Run(FitCells());
        OnChangeUnit();
        OnChangeUnits();
        if (pages.Find(page => page.Vehicles.Exists(static vehicle => vehicle.IsCurrent)) is { } own)
            PageView.Open(own.Bullet);
    }

    // Whoever leaves in the midst of a draw has bought nothing, and finds all buttons free.
    protected override void OnDisable()
    {
        if (roulette is null)
            return;
        roulette = null;
        BlockControls(false);
    }

    IEnumerator<Wait> FitCells()
    {
        yield return Wait.Frame;
        var size = AutomaticCellSize ? MathF.Min(PageView.Rect.Width, PageView.Rect.Height) : CellSize;
        Grid?.CellSize = new Vector2(size);
    }

    // The vehicles, page by page.

    public override SceneObject? GetItemsParent(int index)
    {
        if (dataUnits?.ItemsSorted[index] is not DataUnitRovanta { Reference: { } design } vehicle)
            return null;
        var page = pages.Find(page => page.Kind == design.Page && page.Vehicles.Count < VehiclesOnAPage) ?? AddPage(design.Page);
        page.Vehicles.Add(vehicle);
        return page.Grid.Cells;
    }

    GaragePage AddPage(PageUnlock kind)
    {
        var grid = UIItemType.ItemGrid.Create<ItemGridRovanta>(ItemsParent?.Object, kind)!;
        grid.Object.Name = $"[{kind}]{grid.Object.Name}";
        var bullet = ResourcesLoader!.Load<Toggle>(ToggleItemPath)!.Copy(PageTogglesPlacer.Object);
        bullet.Group = PagesToggleGroup;
        bullet.IsOn = pages.Count == 0;
        PageView.AddPage(bullet);
        pages.Add(new GaragePage(kind, grid, bullet, []));
        Grid?.Columns = pages.Count;
        return pages[^1];
    }

    public void UpdateButtonsState()
    {
        ButtonsParent?.Active = CurrentPage?.Kind != PageUnlock.Ads;
        OnChangeUnit();
    }

    // What can be bought on this page, and what is chosen.

    public void OnSelectClick()
    {
        dataUnits?.Current = selectedUnit;
        OnChangeUnit();
    }

    public void SelectNext()
    {
        if (CurrentPage is not { } page)
            return;
        var lowest = page.Vehicles.MinBy(vehicle => vehicle.Reference!.Order);
        selectedUnit = selectedUnit is null
            ? page.Vehicles[0]
            : page.Vehicles
                .Where(vehicle =>
                    vehicle is { Bought: true, Reference.Page: PageUnlock.Buy } && vehicle.Reference.Order > selectedUnit.Reference!.Order)
                .MinBy(vehicle => vehicle.Reference!.Order) ?? lowest;
        OnSelectClick();
    }

    void OnChangeMoney()
    {
        if (Object.IsActive)
            OnChangeUnit();
    }

    void OnChangeUnit()
    {
        UpdateAll();
        // The price and the candidates of a draw stay as they are until its end.
        if (roulette is not null)
            return;
        availableToBuy = CurrentPage?.Vehicles.FindAll(DataUnitsRovanta.IsForSale) ?? [];
        refPrice = availableToBuy is [var first, ..] ? dataUnits?.PriceByRare[first.Reference!.Rare] : null;
        ButtonBuy.Interactable = CanBuy;
        ButtonBuy.Object.Active = availableToBuy.Count > 0;
        ButtonNext.Object.Active = availableToBuy.Count == 0;
        // Who has all that money buys needs none.
        ButtonADSGetMoney?.Object.Active = dataUnits?.ReadyToBuy == true;
        foreach (var page in pages)
            page.Grid.Tell(isLeft: page.Vehicles.Exists(static vehicle => !vehicle.Bought));
        if (refPrice is not null && Payer is { } payer)
            Price?.Text = refPrice.GetAmountString(payer);
    }

    void OnChangeUnits()
    {
        selectedUnit = dataUnits?.Current ?? selectedUnit;
        if (!Object.IsActive || selectedUnit is null)
            return;
        Title?.Key = selectedUnit.Reference?.Name ?? "";
        UpdateCharacters(selectedUnit);
        UpdateColors(selectedUnit);
    }

    // A purchase: the player pays for one of the page, and chance decides which.

    void OnBuyClick(GaragePage page)
    {
        // Another page has another price, and whoever has left the garage already buys nothing.
        if (roulette is not null || page != CurrentPage || !CanBuy || !Object.IsActive || DoubleClick.IsSecond())
            return;
        if (availableToBuy.Count == 1)
        {
            Buy(availableToBuy[0]);
            return;
        }
        BlockControls(true);
        var items = Items.OfType<ItemUnitRovanta>().ToDictionary(item => item.DataUnit!);
        roulette = Run(RandomDraw.Run(availableToBuy, (vehicle, isLit) => items[vehicle].SetLocked(!isLit), Tick, OnDrawn));
    }

    void Tick() => Sounds?.Play(RouletteSound, Vector3.Zero);

    void OnDrawn(DataUnitRovanta vehicle)
    {
        Buy(vehicle);
        roulette = null;
        BlockControls(false);
        OnChangeUnit();
    }

    void Buy(DataUnitRovanta vehicle)
    {
        if (refPrice is not { } price || Payer is not { } payer || !vehicle.Buy(price, payer))
            return;
        dataUnits?.Current = vehicle;
        OnChangeUnit();
        Sounds?.Play(BuySound, Vector3.Zero);
        Analytics?.SendEvent("buy_vehicle", new() { ["id"] = vehicle.ReferenceId, ["price"] = price.GetAmount(payer) });
    }

    void BlockControls(bool isBuying)
    {
        PageView.View.Enabled = !isBuying;
        foreach (var page in pages)
            page.Bullet.Interactable = !isBuying;
        ButtonADSGetMoney?.Interactable = !isBuying;
        ButtonBuy.Interactable = !isBuying && CanBuy;
    }

    // What the chosen vehicle can do, and its paints.

    void UpdateCharacters(DataUnitRovanta vehicle) => itemsCharacter.Fill(
        UIItemType.ItemCharacterView, CharactersPlacer.Object, vehicle.Reference!.Settings.List,
        static (setting, _) => [setting.Icon, setting.Value.Current, setting.GetString("name"), setting.SettingName]);

    void UpdateColors(DataUnitRovanta vehicle)
    {
        var colors = vehicle.Colors.Items.Cast<DataColorRovanta>().ToList();
        ColorsObject?.Active = vehicle.Bought && colors.Count > 0;
        itemsColors.Fill(UIItemType.ItemColor, place => (place % 2 == 0 ? ColorsLeftParent : ColorsRightParent).Object, colors);
        textColorItem ??= UIItemType.ItemColor.Create<ItemColorRovanta>(ColorsNewCaption.Object);
        textColorItem?.Object.Active = colors.Exists(color => !color.Available);
    }
}
