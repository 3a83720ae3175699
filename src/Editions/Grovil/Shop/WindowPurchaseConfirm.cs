namespace Fairground.Grovil;

/// <summary>Asks before gems are spent, or seeds that are worth more than what they buy, and leads back to where the player was.</summary>
public sealed class WindowPurchaseConfirm : Window
{
    ShopItemData? data;

    public Label? Title { get; set; }

    public Label? Text { get; set; }

    /// <summary>Whether the next season will still have it.</summary>
    public Label? Lasting { get; set; }

    public Image? Icon { get; set; }

    public Label? Price { get; set; }

    public Image? IconPrice { get; set; }

    public Button? BtnAction { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        data = parameters.Get<ShopItemData>();
        if (data is null)
            return;
        Title?.Key = data.Name;
        Text?.Text = data.IsLoss ? $"{"shop_lossReason".Translate()}\n{data.Describe()}" : data.Describe();
        Lasting?.Key = data.Lasting;
        BtnAction?.Wear(data.IsLoss ? Theme.Doubtful : UiLook.Current.Main);
        IconPrice.Show(data.Price.Icon);
        Icon.Show(data.Icon);
        Price?.Text = data.Price.GetAmount(Payer!).ToFormatNumberGrovil(3);
        BtnAction?.Interactable = data.EnoughMoney;
    }

    public void Action()
    {
        if (DoubleClick.IsSecond())
            return;
        data?.Buy(Payer!, confirmed: true);
        Close(-1);
    }
}
