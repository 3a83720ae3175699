namespace Fairground.Quiblo;

public sealed class WindowSettingsQuiblo : Window
{
    public Button? BtnPurchases { get; set; }

    public Button? BtnAds { get; set; }

    public Button? BtnRateUs { get; set; }

    public Button? BtnLanguage { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        if (Records.RemoveAds.Data is { } purchase)
            Listen(purchase.OnChangedItem, ShowOffer);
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

    void ShowOffer() => BtnAds?.Object.Active = Records.RemoveAds.Data?.Count == 0;
}
