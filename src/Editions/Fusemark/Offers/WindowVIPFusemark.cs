namespace Fairground.Fusemark;

/// <summary>Offers to become a VIP: what one has for as long as one is, and what comes each month.</summary>
public sealed class WindowVIPFusemark : Window
{
    readonly Rows<IUIItem> gifts = new(), rewards = new();

    /// <summary>Of what one has all the time.</summary>
    public SceneObject? Gifts { get; set; }

    /// <summary>Of what comes each month.</summary>
    public SceneObject? Rewards { get; set; }

    public Label? BtnGetFreeText { get; set; }

    public Label? TermsText { get; set; }

    static DataPurchase Vip => Records.Vip.Data!;

    /// <summary>Where one ends it again.</summary>
    static string StoreName => Platform.Kind switch
    {
        PlatformKind.Android => "Google Play",
        PlatformKind.IOS or PlatformKind.MacOS => "iTunes",
        _ => "vip_store".Translate(),
    };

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
        if (Vip.Reference is not { } design)
            return;
        gifts.Fill(UIItemType.ItemSpecialGift, Gifts, design.PermanentBonuses);
        rewards.Fill(UIItemType.ItemPriceVerticalView, Rewards, design.Rewards.Records);
        BtnGetFreeText?.Text = Vip.FullPrice.Translate();
        TermsText?.Text = string.Format(
            design.Bonus.Translate(), Vip.Price, StoreName);
    }

    // It is sold when the store says so.
    void OnChangedItem()
    {
        if (Vip.Count == 0 || UI?.CurrentPage != Page.VIP)
            return;
        // At home he sees what he gets, as in each later month.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        foreach (var reward in Vip.Reference!.Rewards.Records)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.CongratulationReward, Page.Main, reward);
    }
}
