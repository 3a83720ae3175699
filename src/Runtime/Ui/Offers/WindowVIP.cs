namespace Fairground.Runtime;

/// <summary>Offers one product of the store for as long as its sale lasts.</summary>
public sealed class WindowVIP : Window
{
    DataPurchase? purchase;
    Routine? timer;

    /// <summary>How long the sale lasts.</summary>
    public Label? TimeLeftText { get; set; }

    public Button? BuyButton { get; set; }

    /// <summary>Shows what it costs.</summary>
    public Label? ButtonCaption { get; set; }

    /// <summary>The store's id of the product.</summary>
    public string PurchaseId { get; set; } = "";

    protected override void Init()
    {
        base.Init();
        BuyButton?.OnPress(Buy);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        purchase = ReferenceType.Purchases.GetNamed<DataPurchase>(PurchaseId);
        if (purchase is null)
            return;
        ButtonCaption?.Text = purchase.FullPrice;
        purchase.OnChangedItem.Add(UpdateTimer);
        UpdateTimer();
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        purchase?.OnChangedItem.Remove(UpdateTimer);
    }

    protected override void OnDestroy() => purchase?.OnChangedItem.Remove(UpdateTimer);

    // When the sale is over, the last second stays: the offer itself does too.
    void UpdateTimer()
    {
        if (purchase is null || Payer is not { } payer || purchase.SaleLeftTime(payer) is not (> 0 and var left))
            return;
        TimeLeftText?.Text = left.ToTime();
        timer?.Stop();
        timer = Run(Tick());
    }

    IEnumerator<Wait> Tick()
    {
        yield return Wait.Seconds(1);
        UpdateTimer();
    }

    void Buy()
    {
        purchase?.Buy();
        Close(-1);
    }
}
