using System.Globalization;

namespace Fairground.Fusemark;

/// <summary>Makes stardust of gold: as much as the player chooses.</summary>
public sealed class WindowConverter : Window
{
    ItemPriceView? itemFullPrice;
    double amount = 1;
    double wanted = 1;
    bool isRefreshing;

    public TextField? InputFieldAmount { get; set; }

    public SceneObject? PlacePrice { get; set; }

    public SceneObject? PlaceReward { get; set; }

    public SceneObject? PlaceFullPrice { get; set; }

    /// <summary>Says what a bonus still takes, while all gold can't make it.</summary>
    public Label? Lacking { get; set; }

    public Slider? Slider { get; set; }

    public Button? ButtonExchange { get; set; }

    /// <summary>How much the player can have for all his gold; one at least, to show what it costs.</summary>
    public double MaxReward
    {
        get
        {
            var (gold, price) = (CommonRecords.Gold.Data!.Value, Offer.Price.GetAmount(Payer!));
            var most = Math.Floor(gold / price);
            // Numbers with many digits are rounded, and then a little may be missing for the last one.
            return Math.Max(1, most * price > gold ? Math.Floor(Math.BitDecrement(most)) : most);
        }
    }

    /// <summary>The stardust that the player lacks for a price: it is offered to him first.</summary>
    public static double Missing(IPrice? price) => (price?.Amount ?? 0) - CommonRecords.Premium.Data!.Value;

    static ReferenceAction Offer => Records.Exchange.Data!.Reference!;

    public void OnMinClick() => Choose(1);

    public void OnMaxClick() => Choose(MaxReward);

    public void OnMinusClick() => Choose(amount - 1);

    public void OnPlusClick() => Choose(Math.Min(amount + 1, MaxReward));

    /// <summary>What can't be read as a number changes nothing. Some languages part thousands with spaces.</summary>
    public void OnInputChanged(string text)
    {
        if (!isRefreshing && double.TryParse(text.Replace(" ", ""), NumberStyles.Number, CultureInfo.InvariantCulture, out var typed)
            && double.IsFinite(typed))
            Choose(typed);
    }

    public void OnPerecentSet(float part)
    {
        if (!isRefreshing)
            Choose(MaxReward * part);
    }

    public void OnExchangeClick()
    {
        // Paying changes the gold, and with it the window.
        var chosen = amount;
        if (!FullPrice.Pay(Payer!))
            return;
        new ReferenceRewardUniversal(Offer.Reward.ResourceType, Offer.Reward.ResourceId, chosen) { Category = "exchange" }.Pay(Payer!);
        Sounds?.Play(SoundId.BuyGems);
        StaticType.UI.Reaction(Message.Exchange);
        wanted = 1;
        Choose(1);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (CommonRecords.Gold.Data is { } gold)
            Listen(gold.OnChangedItem, UpdateInfo);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (itemFullPrice is null)
        {
            UIItemType.ItemPriceViewConverter.Create(PlacePrice, Offer.Price, true);
            UIItemType.ItemPriceViewConverter.Create(PlaceReward, Offer.Reward, true);
            itemFullPrice = UIItemType.ItemPriceViewExchange.Create<ItemPriceView>(PlaceFullPrice, FullPrice);
        }
        // Nobody is led to give all his gold for a part of what he wants.
        wanted = parameters.OfType<double>().FirstOrDefault(1);
        Lacking?.Says(() => string.Format("fusemark_lacking".Translate(), wanted.ToFormatNumber()));
        Choose(wanted > MaxReward ? 1 : wanted);
    }

    ReferencePriceResource FullPrice =>
        new() { ResourceId = Offer.Price.ResourceId, Amount = amount * Offer.Price.Amount, Category = Offer.Price.Category };

    void Choose(double next)
    {
        amount = Math.Max(1, Math.Floor(next));
        UpdateInfo();
    }

    // The field and the slider report what code sets, too.
    void UpdateInfo()
    {
        if (!Object.IsActive || itemFullPrice is null)
            return;
        isRefreshing = true;
        if (InputFieldAmount is { IsFocused: false })
            InputFieldAmount.Text = amount.ToFormatNumber();
        Slider?.Value = (float)(amount / MaxReward);
        Lacking?.Object.Active = wanted > MaxReward;
        isRefreshing = false;
        itemFullPrice.UpdateItem(FullPrice);
        ButtonExchange?.Interactable = FullPrice.Check(Payer!);
    }
}
