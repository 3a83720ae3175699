/*
 * Shows a purchase with its name, text, icon and price until a countdown ends. AfterShow takes the
 * purchase from the parameters, fills the labels and starts CountDown; the button buys whichever
 * purchase is held when it is pressed. AfterHide stops the countdown, so that it can't close the
 * window once more.
 */
namespace Fairground.Rookmere;

/// <summary>Offers one product for some seconds, and goes whether it was bought or not.</summary>
public sealed class WindowSpecialOffer : Window
{
    DataPurchase? purchase;
    Routine? wait;

    public Button BuyOfferButton { get; set; } = null!;

    public Label RewardCostAmountText { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    /// <summary>What it is good for.</summary>
    public Label AboutText { get; set; } = null!;

    public Label TimeText { get; set; } = null!;

    public Image RewardIcon { get; set; } = null!;

    public int TimeCount { get; set; } = 9;

    protected override void Init()
    {
        base.Init();
        BuyOfferButton.OnPress(() => purchase?.Buy());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        purchase = parameters.Get<DataPurchase>();
        // Without a page to return to, only the offer goes.
        if (parameters.Get<Page>(1) == Page.None)
            PageOnClose = Page.None;
        if (purchase is null)
            return;
        NameText.ShowKey(purchase.Reference?.Name);
        AboutText.ShowKey($"{purchase.Reference?.Name}_text");
        RewardIcon.Show(purchase.Reference?.Icon ?? "");
        RewardCostAmountText.Text = purchase.FullPrice;
        // A countdown that still runs would go on writing to TimeText beside the new one, and
        // close the window too early.
        wait?.Stop();
        wait = Run(CountDown());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        wait?.Stop();
    }

    /// <summary>
    /// With TimeCount at 9 it shows 9 down to 1, a second each, and then closes.
    /// </summary>
    IEnumerator<Wait> CountDown()
    {
        for (var left = TimeCount; left > 0; left--)
        {
            TimeText.Text = string.Format("offer_seconds".Translate(), left);
            yield return Wait.RealSeconds(1);
        }
        Close(-1);
    }
}
