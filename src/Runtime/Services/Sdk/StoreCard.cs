/*
 * Builds the card that asks for one product's payment and reports the choice as a bool: true from
 * the buy button, false from the cancel button or the back key. Each way out goes through Leave,
 * so the answer runs only after the closing animation.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Where the player pays, or thinks better of it.</summary>
sealed class StoreCard : SdkCard
{
    Action<bool> answer = null!;

    public static void Open(StoreProduct product, Action<bool> answer)
    {
        var card = new StoreCard { answer = answer };
        card.Open("Store",
            Title("store_title"),
            Picture(product.Icon ?? Icons.Cart, 200),
            Caption(product.Title, 52),
            Text("store_play_money"),
            MainButton(string.Format("store_buy".Translate(), product.Price, product.Currency)).Named("Buy")
                .Runs<StoreCard>(card => card.Pay()),
            Button("store_cancel").Named("Cancel").Runs<StoreCard>(card => card.Leave(false)));
        DoubleClick.Begin();
    }

    protected override void Refuse() => Leave(false);

    /// <summary>
    /// The check begun when the card opened makes a quick second tap do nothing here, so opening
    /// and paying take two separate presses.
    /// </summary>
    void Pay()
    {
        if (!DoubleClick.IsSecond())
            Leave(true);
    }

    void Leave(bool isWanted) => Close(() => answer(isWanted));
}
