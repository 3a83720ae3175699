/*
 * Shows the gem packs as cards and, above all that, one limited offer or the removal of ads.
 * AfterShow notes the page to return to, fills the cards and calls UpdateBonuses, which finds the
 * offer; only then does it start UpdateTimer, which needs that offer for its countdown. A change
 * in the purchases runs UpdateBonuses again, and each card listens to its own purchase. Purchases
 * of packs and of the offer go out as ItemShopBuy messages.
 */
namespace Fairground.Fusemark;

/// <summary>A pack of gems.</summary>
public sealed class ItemShopGemFusemark : UIBase, IUIItem
{
    DataPurchase? purchase;

    public Image? GemsIcon { get; set; }

    public Label? AmountGemText { get; set; }

    public Label? PackCostText { get; set; }

    /// <summary>The mark of the one that most people like.</summary>
    public SceneObject? HotIcon { get; set; }

    /// <summary>How much more one gets for the same money than in the smallest pack.</summary>
    public SceneObject? SalePercentIcon { get; set; }

    public Label? SalePercentText { get; set; }

    public UIItemType ItemType => UIItemType.ItemShopGem;

    public void Initialize(params object?[] parameters)
    {
        purchase = parameters.Get<DataPurchase>() ?? purchase;
        UpdateItem();
    }

    public void OnBuyClick() => StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.Purchases, purchase!.ReferenceId);

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        // Listens to the purchase that Initialize has stored by now. Without one there is nothing
        // to listen to, and the card changes only through Initialize.
        if (purchase is not null)
            Listen(purchase.OnChangedItem, UpdateItem);
    }

    void UpdateItem()
    {
        if (purchase?.Reference is not { } design)
            return;
        GemsIcon.Show(design.Icon);
        // The first reward gives the number; a purchase without rewards shows an empty text.
        AmountGemText?.Text = design.Rewards.Records.FirstOrDefault()?.Amount.ToFormatNumber() ?? "";
        PackCostText?.Text = purchase.FullPrice;
        HotIcon?.Active = design.Hot.Length > 0;
        SalePercentIcon?.Active = design.Bonus.Length > 0;
        SalePercentText?.Text = design.Bonus;
    }
}

/// <summary>Sells gems, and one offer that doesn't last. While there is none, it sells the game without ads.</summary>
public sealed class WindowShopGemFusemark : Window
{
    /// <summary>An offer costs a third of what it would.</summary>
    const int UsualPrice = 3;

    /// <summary>
    /// Pages that send the player here for gems and get him back on closing.
    /// </summary>
    static readonly Page[] returnsTo = [Page.Shop, Page.RandomBonus, Page.BoostShop];

    readonly Rows<ItemShopGemFusemark> packs = new();
    DataPurchase? specialPurchase;
    Page callFromPage;

    public SceneObject? ElementsPlacer { get; set; }

    public SceneObject? Banner { get; set; }

    public Label? NewSaleText { get; set; }

    public Label? OldSaleText { get; set; }

    public Label? SaleAmount { get; set; }

    public Label? OfferTimeout { get; set; }

    public BarGauge? SliderOfferEnd { get; set; }

    public SceneObject? RemoveADSPlace { get; set; }

    public Label? RemoveADSPrice { get; set; }

    /// <summary>
    /// Needs the offer that UpdateBonuses has found; the banner isn't switched on before there is
    /// one.
    /// </summary>
    public void OnGetOffer() => StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.Purchases, specialPurchase!.ReferenceId);

    public void OnRemoveADS() => Records.NoAds.Data?.Buy();

    /// <summary>Back to whoever had not enough gems.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        // Page.Main stands for no caller to return to, so the window closes in the usual way.
        if (callFromPage == Page.Main)
            base.Close(timeout, parameters);
        else
            StaticType.UI.Reaction(Message.SetPage, callFromPage, true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (GetDatas<DataPurchases>(ReferenceType.Purchases) is { } purchases)
            Listen(purchases.OnChangedCollection, UpdateBonuses);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // The page after the shop's own names the caller: ItemShopBoostFusemark sends GemShop,
        // then BoostShop, and Close leads back to BoostShop. A page that isn't in returnsTo counts
        // as Page.Main.
        callFromPage = parameters.Get<Page>(1) is var page && returnsTo.Contains(page) ? page : Page.Main;
        packs.Fill(
            UIItemType.ItemShopGem, ElementsPlacer,
            Products.Where(static product => product.Place == BonusPlace.Shop).Select(static product => product.Data));
        UpdateBonuses();
        Run(UpdateTimer());
    }

    static IEnumerable<ReferencePurchase> Products =>
        GetRefs<ReferencePurchases>(ReferenceType.Purchases)?.ItemsSorted.OfType<ReferencePurchase>() ?? [];

    void UpdateBonuses()
    {
        if (Payer is not { } payer)
            return;
        // Takes the first sale with time left and keeps it from then on. Later calls don't search
        // again, they only ask how much time it still has.
        specialPurchase ??= Products
            .FirstOrDefault(product => product.Place == BonusPlace.Sale && product.Data?.SaleLeftTime(payer) > 0)?.Data;
        // Without an offer the time is null, and null > 0 is false, so the banner is hidden.
        var isOnSale = specialPurchase?.SaleLeftTime(payer) > 0;
        Banner?.Active = isOnSale;
        // The removal of ads gives way to a running offer, and isn't shown to a player who has no
        // ads.
        RemoveADSPlace?.Active = !isOnSale && !GameComponent.NoAds;
        RemoveADSPrice?.Text = Records.NoAds.Data?.FullPrice ?? "";
        if (specialPurchase is not { Reference: { } design })
            return;
        NewSaleText?.Text = specialPurchase.FullPrice;
        // The old price is worked out, not stored: 1.99 gives 5.97, close to the 5.98 that two
        // packs of 400 cost.
        OldSaleText?.Text = $"{specialPurchase.LocalizedPrice * UsualPrice} {specialPurchase.ISO}";
        SaleAmount?.Text = design.Rewards.Records.FirstOrDefault()?.Amount.ToFormatNumber() ?? "";
    }

    IEnumerator<Wait> UpdateTimer()
    {
        // Reads the time anew each second, so the countdown can't drift. It ends when the time is
        // up, or at once when there is no payer or no offer.
        while (Payer is { } payer && specialPurchase?.SaleLeftTime(payer) is > 0 and var left)
        {
            OfferTimeout?.Text = left.ToTime();
            // The share of the sale that is left: 21,600 of 86,400 seconds gives 0.25, so the bar
            // runs from 1 down to 0.
            SliderOfferEnd?.Value = (float)(left / specialPurchase.Reference!.SaleRequirement!.Seconds);
            yield return Wait.Seconds(1);
        }
    }
}
