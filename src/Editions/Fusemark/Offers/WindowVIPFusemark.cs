namespace Fairground.Fusemark;

/// <summary>Offers to become a VIP: what one has for as long as one is, and what comes each month.</summary>
public sealed class WindowVIPFusemark : Window
{
    readonly List<IUIItem> items = [];

    /// <summary>Of what one has all the time.</summary>
    public SceneObject? Gifts { get; set; }

    /// <summary>Of what comes each month.</summary>
    public SceneObject? Rewards { get; set; }

    public Label? BtnGetFreeText { get; set; }

    public Label? TermsText { get; set; }

    static DataPurchase Vip => Records.Vip.Data!;

    public static void OnBuyClick() =>
        StaticType.UI.Reaction(Message.ItemShopBuy, ReferenceType.Purchases, Records.Vip.Id);

    protected override void OnStart()
    {
        base.OnStart();
        if (Records.Vip.Data is { } vip)
            Listen(vip.OnChangedItem, OnChangedItem);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        foreach (var item in items)
            item.DestroySelf();
        items.Clear();
        if (Vip.Reference is not { } design)
            return;
        foreach (var gift in design.PermanentBonuses)
            items.Add(UIItemType.ItemSpecialGift.Create(Gifts, gift)!);
        foreach (var reward in design.Rewards.Records)
            items.Add(UIItemType.ItemPriceVerticalView.Create(Rewards, reward)!);
        BtnGetFreeText?.Text = Vip.FullPrice.Translate();
        TermsText?.Text = string.Format(design.Bonus.Translate(), Vip.Price, Platform.Kind == PlatformKind.Android ? "Google Play" : "ITunes Account");
    }

    // It is sold when the store says so.
    void OnChangedItem()
    {
        if (Vip.Count > 0 && Object.IsActive)
            Close(-1);
    }
}
