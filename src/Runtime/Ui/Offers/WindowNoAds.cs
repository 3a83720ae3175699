namespace Fairground.Runtime;

/// <summary>Offers the game free of ads, and leads back to where the player was, whatever he says.</summary>
public sealed class WindowNoAds : Window
{
    DataPurchase? purchase;
    Page backTo;

    public Button? BtnConfirm { get; set; }

    public Button? BtnCancel { get; set; }

    /// <summary>What he buys when he confirms. Without one the window only tells.</summary>
    public string PurchaseId { get; set; } = "";

    /// <summary>Shows what it costs.</summary>
    public Label? PriceText { get; set; }

    protected override void Init()
    {
        base.Init();
        BtnConfirm?.OnPress(Confirm);
        BtnCancel?.OnPress(Return);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        backTo = parameters.Get<Page>(1);
        purchase = PurchaseId.Length > 0 ? ReferenceType.Purchases.GetNamed<DataPurchase>(PurchaseId) : null;
        if (purchase is not null)
            PriceText?.Says(() => purchase.FullPrice);
    }

    void Confirm()
    {
        purchase?.Buy();
        Return();
    }

    // Whoever named no page gets the usual one: without any the screen would stay empty.
    void Return() => StaticType.UI.Reaction(Message.RequestPage, backTo == Page.None ? PageOnClose : backTo);
}
