namespace Fairground.Fusemark;

/// <summary>Offers the game without advertisements between pages: the first time for less.</summary>
public sealed class WindowGetADSFreeFusemark : Window
{
    DataPurchase? purchase;

    public Label? ButtonCaption { get; set; }

    public void OnBuyClick() => purchase?.Buy();

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var isFirst = Records.FirstNoAdsOffer.Data is { Value: true };
        Records.FirstNoAdsOffer.Data?.Set(false);
        purchase = (isFirst ? Records.FirstNoAds : Records.NoAds).Data;
        purchase?.OnChangedItem.Add(OnChangedItem);
        ButtonCaption?.Text = purchase?.FullPrice ?? "";
        StaticType.UI.Reaction(Message.PauseGame, true, true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Leave();
        StaticType.UI.Reaction(Message.PauseGame, false, false);
    }

    protected override void OnDestroy() => Leave();

    void Leave() => purchase?.OnChangedItem.Remove(OnChangedItem);

    void OnChangedItem()
    {
        if (purchase is not { Count: > 0 })
            return;
        Close(-1);
        var news = new ReferenceRewardUniversal(Records.NoAds, 1) { TextRight = "vip_no_ads" };
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.CongratulationReward, Page.Main, news);
    }
}
