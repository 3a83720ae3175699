namespace Fairground.Fusemark;

/// <summary>
/// What the track has earned while the player was away. He takes it as it is by closing the window, twice for an
/// advertisement and three times for gems.
/// </summary>
public sealed class WindowOfflineEarningFusemark : Window
{
    /// <summary>It is on its way already, or shall wait.</summary>
    bool isGetReward = true;

    public CountingLabel? MoneyAmount { get; set; }

    /// <summary>For how long ships earn without him, or have done so: whoever knows it knows when to come back.</summary>
    public Label? Shift { get; set; }

    public SceneObject? CntAdsButton { get; set; }

    public SceneObject? CntGemButton { get; set; }

    /// <summary>Says that a VIP earns more.</summary>
    public SceneObject? Extra { get; set; }

    static DataSlots Slots => Records.Slots.Data!;

    /// <summary>Shifts grow by whole hours.</summary>
    public static double HoursOf(float seconds) => Math.Round(seconds / 3600, 1);

    public void OnAdsButtonClick()
    {
        if (!Slots.GetOfflineEarning(Payer!, OfflineEarningGettingType.Ads, AfterAds))
        {
            Pieces.WarnOfNoVideo();
            return;
        }
        isGetReward = true;
        Close(-1);
    }

    public void OnGemButtonClick()
    {
        if (DoubleClick.IsSecond())
            return;
        if (Slots.GetOfflineEarning(Payer!, OfflineEarningGettingType.Gems))
        {
            Close(-1);
            return;
        }
        isGetReward = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.GemShop, Page.OfflineEarning);
    }

    // The gold waits, and so does the choice.
    void AfterAds(bool isWatched)
    {
        if (!isWatched && isGetReward)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.OfflineEarning);
    }

    protected override void OnStart()
    {
        base.OnStart();
        MoneyAmount?.Format = static value => $"+{value.ToFormatNumber()}";
        if (Records.Slots.Data is not { Design: var design })
            return;
        UIItemType.ItemPriceViewEarningPink.Create(CntAdsButton, design.OffLineEarningAdsPrice);
        UIItemType.ItemPriceViewEarningGreen.Create(CntGemButton, design.OffLineEarningGemsPrice);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        isGetReward = false;
        MoneyAmount?.Show(0);
        MoneyAmount?.Value = Slots.GetOfflineEarningValue();
        var shift = Slots.HaveRested ? "fusemark_offline_rested" : "fusemark_offline_shift";
        Shift?.Says(() => string.Format(shift.Translate(), HoursOf(DataUnitMerge.CurrentTimeReduction)));
        Extra?.Active = Records.Vip.Data is { Count: < 1 };
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        if (!isGetReward)
            Slots.GetOfflineEarning(Payer!, OfflineEarningGettingType.Usual);
        isGetReward = true;
    }
}
