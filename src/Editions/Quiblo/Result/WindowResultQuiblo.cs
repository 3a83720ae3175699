namespace Fairground.Quiblo;

/// <summary>The end of a level. Every few levels an ad follows, and once a day the offer to be rid of them.</summary>
public sealed class WindowResultQuiblo : Window
{
    /// <summary>Whoever has done no more than that sees no ads.</summary>
    const long LevelsWithoutAds = 5;

    public Label? Title1 { get; set; }

    public Label? ValueTime { get; set; }

    public Label? ValueMoves { get; set; }

    public Button? ButtonNext { get; set; }

    public ReferencePriceAds PriceNext { get; set; } = new() { Id = "prices.next", PlacementId = "result" };

    public string DataPurchaseRemoveAdsId { get; set; } = Records.RemoveAds;

    public string DataLastADSShowDateId { get; set; } = Records.LastOfferDay;

    public string DataResourceResultCloseCountId { get; set; } = Records.Results;

    public string DataLongAdsOnEndBattleId { get; set; } = Records.ResultsPerAd;

    public ReferenceGetter DataCheat { get; set; } = Records.Cheat;

    static DataLevels? Progress => Records.Levels.Data;

    protected override void OnStart()
    {
        base.OnStart();
        ButtonNext?.OnPress(OnNextClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Title1?.Text = $"{"main_level".Translate()} {Progress?.Current}";
        ValueMoves?.Text = $"{Records.Moves.Data?.Value}";
        ValueTime?.Text = (Progress?.PreviousLevel?.Duration ?? 0).ToTime();
    }

    // The menu first: an ad that isn't there answers at once, and its offer would be gone before anybody saw it.
    void OnNextClick()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        if (Progress?.Current > LevelsWithoutAds && DataCheat.GetData<DataBool>()?.Value != true)
            ShowAdWhenDue();
    }

    void ShowAdWhenDue()
    {
        if (GetData<DataPurchase>(ReferenceType.Purchases, DataPurchaseRemoveAdsId)?.Count > 0
            || GetData<DataResource>(ReferenceType.Resources, DataResourceResultCloseCountId) is not { } results)
            return;
        results.Increment(1);
        double every = GetData<DataLong>(ReferenceType.Longs, DataLongAdsOnEndBattleId)?.Value ?? 0;
        // Every 0 results means never.
        if (results.Value % every == 0 && Payer is { } payer)
            PriceNext.Pay(payer, OfferOnceADay);
    }

    void OfferOnceADay(bool watched)
    {
        var today = Time.Utc.ToLocalTime().DayOfYear;
        if (GetData<DataLong>(ReferenceType.Longs, DataLastADSShowDateId) is not { } last || last.Value == today)
            return;
        last.Set(today);
        StaticType.UI.Reaction(Message.RequestPage, Page.NoAds);
    }
}
