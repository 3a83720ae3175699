namespace Fairground.Quiblo;

public sealed class WindowSettingsQuiblo : Window
{
    DataPurchase? dataPurchaseAds;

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
        BtnRateUs?.Object.Active = CommonRecords.Rated.Data?.Value != true;
    }

    void ShowOffer() => BtnAds?.Object.Active = dataPurchaseAds?.Count == 0;
}
