namespace Fairground.Quiblo;

/// <summary>The menu, over the level that is played next.</summary>
public sealed class WindowMain : Window
{
    DataPurchase? dataPurchaseAds;

    public Label? TextLevel { get; set; }

    public Button? BtnSelect { get; set; }

    public Button? BtnNoAdds { get; set; }

    /// <summary>For developers: ends the level that is shown.</summary>
    public Button? ButtonCheat { get; set; }

    public string DataPurchaseAdsId { get; set; } = Records.RemoveAds;

    public ReferenceGetter DataCheat { get; set; } = Records.Cheat;

    protected override void OnStart()
    {
        base.OnStart();
        BtnSelect?.OnPress(static () => StaticType.UI.Reaction(Message.RequestPage, Page.Inventory));
        BtnNoAdds?.OnPress(static () => StaticType.UI.Reaction(Message.RequestPage, Page.NoAds, Page.Base));
        ButtonCheat?.OnPress(FinishLevel);
        Refresh();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Refresh();
    }

    void FinishLevel()
    {
        Scenes.First<FieldQuiblo>()?.EndGame();
        Scenes.First<GameControllerQuiblo>()?.StartGame();
        Refresh();
    }

    void Refresh()
    {
        if (dataPurchaseAds is null && GetData<DataPurchase>(ReferenceType.Purchases, DataPurchaseAdsId) is { } purchase)
        {
            dataPurchaseAds = purchase;
            // The store takes its time to confirm a sale.
            Listen(purchase.OnChangedItem, Refresh);
        }
        BtnNoAdds?.Object.Active = dataPurchaseAds?.Count == 0;
        ButtonCheat?.Object.Active = DataCheat.GetData<DataBool>()?.Value == true;
        TextLevel?.Text = $"{"main_level".Translate()} {Records.Levels.Data?.CurrentLevelName}";
    }
}
