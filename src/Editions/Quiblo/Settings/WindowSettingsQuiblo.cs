namespace Fairground.Quiblo;

public sealed class WindowSettingsQuiblo : Window
{
    /// <summary>The panel's height when there is nothing left to rate.</summary>
    const float HeightWithoutRating = 900;

    DataPurchase? dataPurchaseAds;

    /// <summary>A panel of fixed height. Cards follow what they hold, and need none.</summary>
    public RectTransform? BgrRect { get; set; }

    public Button? BtnPurchases { get; set; }

    public Button? BtnAds { get; set; }

    public Button? BtnRateUs { get; set; }

    public Button? BtnLanguage { get; set; }

    public string DataPurchaseAdsId { get; set; } = Records.RemoveAds;

    protected override void OnStart()
    {
        base.OnStart();
        dataPurchaseAds = GetData<DataPurchase>(ReferenceType.Purchases, DataPurchaseAdsId);
        if (dataPurchaseAds is not null)
            Listen(dataPurchaseAds.OnChangedItem, ShowOffer);
        BtnPurchases?.OnPress(static () => StaticType.UI.Reaction(Message.RestoreTransactions));
        BtnAds?.OnPress(static () => StaticType.UI.Reaction(Message.RequestPage, Page.NoAds, Page.Settings));
        BtnRateUs?.OnPress(static () => StaticType.UI.Reaction(Message.RequestPage, Page.RateUs, Page.Settings));
        BtnLanguage?.OnPress(static () => StaticType.UI.Reaction(Message.RequestPage, Page.Language, Page.Settings));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ShowOffer();
        BtnPurchases?.Object.Active = InAppListener.CanRestore;
        if (CommonRecords.Rated.Data?.Value != true)
            return;
        BgrRect?.SizeDelta = BgrRect.SizeDelta with { Y = HeightWithoutRating };
        BtnRateUs?.Object.Active = false;
    }

    void ShowOffer() => BtnAds?.Object.Active = dataPurchaseAds?.Count == 0;
}
