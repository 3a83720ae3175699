namespace Fairground.Runtime;

/// <summary>
/// Decides whether a break in the game shows an advertisement: not the first ones, then every few, and never for a
/// player who has bought himself free. All numbers are records, so that designers and tests can change them.
/// </summary>
public class InterstitialAdsHelper
{
    /// <summary>How many breaks there are before the first.</summary>
    public ReferenceGetter MinCount { get; set; } = CommonRecords.BreaksBeforeAds;

    /// <summary>Any of these products keeps the player free of it.</summary>
    public List<ReferenceGetter> PurchasesAds { get; } = [];

    /// <summary>Every how many breaks.</summary>
    public ReferenceGetter FreqAds { get; set; } = CommonRecords.BreaksPerAd;

    /// <summary>How many breaks there have been: any record that counts.</summary>
    public ReferenceGetter EndsCount { get; set; } = CommonRecords.Breaks;

    /// <summary>The day of the year on which he was last offered to buy himself free.</summary>
    public ReferenceGetter LastADSShowDate { get; set; } = CommonRecords.NoAdsDay;

    public ReferenceGetter BannerSwitch { get; set; } = CommonRecords.Banner;

    /// <summary>Where he is offered that.</summary>
    public Page OfferPage { get; set; } = Page.RemoveAds;

    /// <summary>Paying it shows the advertisement.</summary>
    public IPrice PriceBattleCompleteAds { get; set; } =
        new ReferencePriceAds { Id = "prices.next", PlacementId = ReferencePriceAds.AfterBattle };

    public bool BannerEnabled => ValueOf(BannerSwitch) > 0;

    public virtual bool CheckAvailable() => !PurchasesAds.Exists(static purchase => purchase.GetData<DataPurchase>()?.Count > 0);

    /// <summary>Counts the break.</summary>
    public virtual bool Check() => CountBreak() is { } count && count >= ValueOf(MinCount) && count % Math.Max(ValueOf(FreqAds), 1) == 0;

    /// <summary>
    /// To be called at each break. The callback hears of an advertisement that was due, also when there is none.
    /// </summary>
    public virtual bool ShowADS(Action<bool>? callback)
    {
        if (!CheckAvailable() || !Check() || BehaviourBase.Payer is not { } payer)
            return false;
        return PriceBattleCompleteAds.Pay(payer, result =>
        {
            OnPayAds(result);
            callback?.Invoke(result);
        });
    }

    /// <summary>Offers once a day to be free of it.</summary>
    public void OnPayAds(bool result)
    {
        var today = Time.Utc.ToLocalTime().DayOfYear;
        if (LastADSShowDate.GetData<DataLong>() is not { } last || last.Value == today)
            return;
        last.Set(today);
        // Whoever has gone on meanwhile comes back to that.
        StaticType.UI.Reaction(Message.RequestPage, OfferPage, BehaviourBase.UI?.CurrentPage ?? Page.None);
    }

    /// <summary>Null when there is no record to count with.</summary>
    protected double? CountBreak()
    {
        if (EndsCount.Data is not { } count)
            return null;
        count.Set(count.AmountValue + 1);
        return count.AmountValue;
    }

    protected static long ValueOf(ReferenceGetter getter) => getter.GetData<DataLong>()?.Value ?? 0;
}

/// <summary>
/// The older rule, told apart by two letters of its name: every few breaks from the first on. -1 is each of them, 0 none.
/// </summary>
public sealed class InterstialAdsHelper : InterstitialAdsHelper
{
    public override bool Check() => CountBreak() is { } count && ValueOf(FreqAds) is not 0 and var often && count % often == 0;

    public void ShowADS() => ShowADS(null);
}
