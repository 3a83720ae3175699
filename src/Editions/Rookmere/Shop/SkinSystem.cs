/*
 * Keeps a sorted list of outfits and a place in it, and brings the menu into line with that place.
 * UpdateUI sorts the list anew and goes to the outfit that is worn; Leaf goes one step from the
 * one shown. Both end in Show, which puts the outfit on if the player has it and then lets
 * ShowButtons set prices and locks. Changes of the collection, the money or the store product come
 * in as events and lead back to UpdateUI or ShowButtons.
 */
namespace Fairground.Rookmere;

/// <summary>
/// Lets the player leaf through the outfits in the menu, and wear at once what is his. The figures before the camera wear
/// what is shown; one that he can't have yet stands in the shade.
/// </summary>
public sealed class SkinSystem : UIBase
{
    /// <summary>
    /// Null until OnStart, so an UpdateUI that comes earlier from OnEnable does nothing.
    /// </summary>
    DataObjectsPellix? dataObjects;
    List<DataObjectPellix> list = [];
    DataObjectPellix? shown;
    /// <summary>
    /// What was current at the last UpdateUI. Show doesn't touch it when it puts something on, so
    /// UpdateInfo can tell by the difference that the list needs sorting again.
    /// </summary>
    DataObjectPellix? worn;
    ItemPriceView? itemPrice;

    public ObjectGroup Group { get; set; }

    public ReferenceType RefType { get; set; } = ReferenceType.Units;

    public Label? SkinNameText { get; set; }

    public Button LeftSkinBtn { get; set; } = null!;

    public Button RightSkinBtn { get; set; } = null!;

    /// <summary>For money.</summary>
    public Button PurchaseButtonMoney { get; set; } = null!;

    /// <summary>In the store.</summary>
    public Button PurchaseButton { get; set; } = null!;

    public Label PurchaseCost { get; set; } = null!;

    /// <summary>Where its price stands.</summary>
    public SceneObject PriceParent { get; set; } = null!;

    /// <summary>Says which level unlocks it.</summary>
    public Label LockText { get; set; } = null!;

    public SceneObject LockImage { get; set; } = null!;

    /// <summary>
    /// IndexOf gives -1 for an outfit that isn't in the list, which counts as the first place here.
    /// </summary>
    int Current => shown is null ? 0 : Math.Max(0, list.IndexOf(shown));

    protected override void OnStart()
    {
        LeftSkinBtn.OnPress(() => Leaf(-1));
        RightSkinBtn.OnPress(() => Leaf(1));
        PurchaseButtonMoney.OnPress(() => shown, OnPurchaseMoneyClick);
        PurchaseButton.OnPress(() => shown?.DataPurchase, static product => product.Buy());
        dataObjects = RefType.GetDatas<DataObjectsPellix>();
        if (dataObjects is not null)
            Listen(dataObjects.OnChangedCollection, UpdateInfo);
        // The money decides whether the price button can be pressed, so the buttons follow it even
        // when no outfit changes.
        if (CommonRecords.Money.Data is { } money)
            Listen(money.OnChangedItem, ShowButtons);
        UpdateUI();
    }

    protected override void OnEnable() => UpdateUI();

    /// <summary>
    /// Watch adds its handler by hand and not through Listen, so it has to be taken off by hand
    /// too.
    /// </summary>
    protected override void OnDestroy() => Watch(null);

    /// <summary>What is his first, each part in the order of the table.</summary>
    public static List<DataObjectPellix> Ordered(List<DataObjectPellix> items, IPayer payer) =>
        [.. items.OrderByDescending(item => item.Available(payer)).ThenBy(item => item.Reference!.Order)];

    /// <summary>
    /// Leads back to the worn outfit even if the player had leafed on to another. With none worn,
    /// the shown one and the buttons stay as they are.
    /// </summary>
    public void UpdateUI()
    {
        if (dataObjects is null || Payer is not { } payer)
            return;
        list = Ordered(dataObjects.GetItems(Group), payer);
        worn = dataObjects.GetCurrent(Group);
        if (worn is not null)
            Show(worn);
    }

    void Leaf(int step)
    {
        // Past either end there is no element: at place 0 a step of -1 asks for -1, gets null, and
        // nothing happens.
        if (list.ElementAtOrDefault(Current + step) is not { } next)
            return;
        StaticType.UI.Reaction(Message.ItemClick, next, RefType);
        Show(next);
    }

    void Show(DataObjectPellix next)
    {
        // Has to come first, since Current is worked out from the outfit that Watch stores.
        Watch(next);
        SkinNameText?.ShowKey(next.Reference?.Name);
        LeftSkinBtn.Interactable = Current > 0;
        RightSkinBtn.Interactable = Current < list.Count - 1;
        // Skips the one already worn, so that showing it again after UpdateUI doesn't set it anew.
        if (!next.IsCurrent && Payer is { } payer && next.Available(payer))
            dataObjects!.SetCurrent(next);
        ShowButtons();
        // Reads what ShowButtons has just set, so it can't move above that call.
        if (LockImage.Active && GameManager is GameManagerPellix manager)
            manager.ShadeGroup(SkinTable.Shade);
    }

    void ShowButtons()
    {
        if (shown is not { Reference: { } design } || Payer is not { } payer)
            return;
        // Owning goes before the lock: an owned outfit shows neither button nor lock, whatever its
        // level.
        var (isOwned, isLocked) = (shown.Available(payer), dataObjects!.IsLocked(shown));
        PurchaseButton.Object.Active = !isOwned && !isLocked && shown.DataPurchase is not null;
        PurchaseCost.Text = shown.DataPurchase?.FullPrice ?? "";
        PurchaseButtonMoney.Object.Active = !isOwned && !isLocked && design.CanBuy;
        PurchaseButtonMoney.Interactable = design.PriceResource.Check(payer);
        LockImage.Active = !isOwned && isLocked;
        LockText.Text = string.Format("exp_level".Translate(), dataObjects.LevelOf(shown));
        if (!PurchaseButtonMoney.Object.Active)
            return;
        UIItemType.ItemPriceView.Show(ref itemPrice, PriceParent, design.PriceResource, PurchaseButtonMoney);
    }

    // A shop may have changed what he wears.
    void UpdateInfo()
    {
        if (dataObjects!.GetCurrent(Group) is { } current && current != worn)
            UpdateUI();
        else
            ShowButtons();
    }

    void OnPurchaseMoneyClick(DataObjectPellix wanted)
    {
        // Buy stands last because the tests stop at the first that holds, so no money is spent on
        // a locked or owned outfit or on a second click.
        if (Payer is not { } payer || dataObjects!.IsLocked(wanted) || wanted.Available(payer) || DoubleClick.IsSecond()
            || !wanted.Buy(payer))
            return;
        Sounds?.Play(SoundId.Buy);
        UpdateUI();
    }

    void Watch(DataObjectPellix? next)
    {
        shown?.DataPurchase?.OnChangedItem.Remove(UpdateUI);
        shown = next;
        shown?.DataPurchase?.OnChangedItem.Add(UpdateUI);
    }
}
