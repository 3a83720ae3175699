namespace Fairground.Fusemark;

/// <summary>
/// Offers the game without advertisements between pages: the first time for less. It also thanks whoever has bought it
/// in the settings or in the gem shop.
/// </summary>
public sealed class WindowGetADSFreeFusemark : Window
{
    DataPurchase? purchase;
    bool isFree;

    public Label? ButtonCaption { get; set; }

    public void OnBuyClick() => purchase?.Buy();

    protected override void OnStart()
    {
        base.OnStart();
        isFree = GameComponent.NoAds;
        if (GetDatas<DataPurchases>(ReferenceType.Purchases) is { } purchases)
            Listen(purchases.OnChangedCollection, OnChanged);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var isFirst = Records.FirstNoAdsOffer.Data is { Value: true };
        Records.FirstNoAdsOffer.Data?.Set(false);
        purchase = (isFirst ? Records.FirstNoAds : Records.NoAds).Data;
        ButtonCaption?.Text = purchase?.FullPrice ?? "";
        StaticType.UI.Reaction(Message.PauseGame, true, true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        StaticType.UI.Reaction(Message.PauseGame, false, false);
    }

    void OnChanged()
    {
        if (isFree == GameComponent.NoAds)
            return;
        isFree = !isFree;
        // A VIP is shown all that he gets.
        if (!isFree || Records.Vip.Data is { Count: > 0 })
            return;
        // Whoever has come to the gem shop lacks gems for something: he hears of it once he is home.
        if (UI?.CurrentPage is Page.RemoveAds or Page.Career)
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        var news = new ReferenceRewardUniversal(Records.NoAds, 1) { TextRight = "vip_no_ads" };
        EventsQueue?.AddForHome(priority: 0, Page.CongratulationReward, Page.Main, news);
    }
}
