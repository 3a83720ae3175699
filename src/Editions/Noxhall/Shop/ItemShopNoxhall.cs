/*
 * Shows one offer of the shop and sells it when its button is pressed. Initialize takes the offer
 * and subscribes to it, UpdateItem writes picture, price and amount for its kind, and Buy pays in
 * the way that kind needs. Coins and boxes are settled within the press, and a failed payment
 * leads to Shortage.Tell. A store product is only asked for there, and OnPurchaseChange reports it
 * once its count has grown.
 */
namespace Fairground.Noxhall;

/// <summary>Something for sale: a product of the store, coins for gems, or a box.</summary>
public sealed class ItemShopNoxhall : ItemNoxhall
{
    /// <summary>
    /// One of three kinds: DataPurchase, DataAction or DataLootBoxUniversal. Replace it only
    /// together with the subscription to its changes, as Initialize does.
    /// </summary>
    Data? offer;
    /// <summary>
    /// The count last seen, so that only growth beyond it is reported: starting at 3, the event
    /// goes out at 4.
    /// </summary>
    long purchaseCount;

    public Page PageOnWarningReturn { get; set; } = Page.Shop;

    public Image Icon { get; set; } = null!;

    public SceneObject PriceValutaIconPlace { get; set; } = null!;

    public Image PriceValutaIcon { get; set; } = null!;

    public Button Button { get; set; } = null!;

    public Label PriceAmountText { get; set; } = null!;

    public Label ResourceAmount { get; set; } = null!;

    /// <summary>What may be in a box, and how likely it is.</summary>
    public Label Contents { get; set; } = null!;

    public int ID { get; set; }

    public override UIItemType ItemType => UIItemType.ItemShop;

    public override void Initialize(params object?[] parameters)
    {
        ID = Math.Max(0, parameters.Get<int>());
        View?.Index = ID;
        // An item initialized again must leave its former offer first, or changes of that one
        // would still reach it.
        offer?.OnChangedItem.Remove(OnPurchaseChange);
        offer = parameters.Get<DataPurchase>() ?? parameters.Get<DataAction>() as Data ?? parameters.Get<DataLootBoxUniversal>();
        offer?.OnChangedItem.Add(OnPurchaseChange);
        purchaseCount = (offer as DataPurchase)?.Count ?? 0;
        UpdateItem();
    }

    public void UpdateItem()
    {
        if (offer is null || Payer is not { } payer)
            return;
        Icon.Picture = (offer.Reference as ReferenceIcon)?.GetSprite();
        switch (offer)
        {
            case DataPurchase purchase:
                Write(purchase.FullPrice, null, purchase.Reference?.Rewards.Records.FirstOrDefault()?.Amount);
                break;
            case DataAction { Reference: { } action }:
                Write(action.Price.GetAmountString(payer), action.Price, action.Reward.Amount);
                break;
            case DataLootBoxUniversal { Reference: { } box }:
                // Write empties ResourceAmount when no amount is given, so the box's name has to
                // come after it.
                Write(box.Price.GetAmountString(payer), box.Price, null);
                ResourceAmount.ShowKey($"{box.Id}.name");
                Contents.Says(() => string.Join('\n', box.Rewards.Records.OfType<ReferenceRewardRandom>().Select(ContentOf)));
                break;
        }
    }

    static string ContentOf(ReferenceRewardRandom reward)
    {
        var chance = ItemRewardInfo.ChanceOf(reward);
        return $"{reward.GetString("name").Translate()} {ItemRewardInfo.AmountOf(reward)}{(chance.Length > 0 ? $" ({chance})" : "")}";
    }

    public void Show() => View?.PlayAnimation(UIAnimationEvent.Open);

    public void Hide() => View?.PlayAnimation(UIAnimationEvent.Close);

    public override void DestroySelf() => this.Destroy();

    protected override void OnStart()
    {
        Button.OnPress(Buy);
        // Prices of actions and boxes are worded for the payer, so a change of either balance
        // writes them anew.
        foreach (var currency in new[] { CommonRecords.HardCurrency.Data, CommonRecords.SoftCurrency.Data })
        {
            if (currency is not null)
                Listen(currency.OnChangedItem, UpdateItem);
        }
    }

    protected override void OnDestroy() => offer?.OnChangedItem.Remove(OnPurchaseChange);

    void Write(string price, IPrice? currency, double? amount)
    {
        PriceAmountText.Text = price;
        // Store products pass no currency, which hides the icon's place beside the price.
        PriceValutaIconPlace.Active = currency is not null;
        PriceValutaIcon.Picture = currency?.GetSprite();
        ResourceAmount.Text = amount is { } number ? number.ToFormatNumber() : "";
    }

    void OnPurchaseChange()
    {
        if (offer is not DataPurchase purchase)
            return;
        UpdateItem();
        // Changes that don't raise the count only redraw the item.
        if (purchase.Count <= purchaseCount)
            return;
        purchaseCount = purchase.Count;
        Analytics?.SendEvent("soft_currency", new()
        {
            ["inapp_id"] = purchase.ReferenceId,
            ["currency"] = purchase.ISO,
            ["price"] = (int)purchase.LocalizedPrice,
            ["inapp_type"] = "hard",
            ["account_level"] = AccountLevel,
        });
    }

    void Buy()
    {
        // A press that counts as the second of a double click is dropped before anything is paid.
        if (Payer is not { } payer || DoubleClick.IsSecond())
            return;
        // Exchange and BuyBox do the buying inside these conditions; false means that the purchase
        // failed, and only then is the shortage told.
        if (offer is DataPurchase purchase)
            purchase.Buy();
        else if (offer is DataAction { Reference: { } design } action && !Exchange(action, design, payer))
            Shortage.Tell(design.Price, payer, PageOnWarningReturn);
        else if (offer is DataLootBoxUniversal { Reference: { } box } && !BuyBox(box, payer))
            Shortage.Tell(box.Price, payer, PageOnWarningReturn);
    }

    static bool Exchange(DataAction action, ReferenceAction design, IPayer payer)
    {
        // Read before buying, so that the report has the price as it stood when he paid. For 300
        // coins at 10 gems, 300 and -10 are sent.
        var price = design.Price.GetAmount(payer);
        if (!action.Buy(payer))
            return false;
        Sounds?.Play(SoundId.Buy);
        Tell("soft_currency", design.Id, (int)design.Reward.Amount);
        Tell("hard_currency", design.Id, -(int)price);
        return true;
    }

    static bool BuyBox(ReferenceLootBoxUniversal box, IPayer payer)
    {
        var price = box.Price.GetAmount(payer);
        // The box is handed over only after the payment has succeeded.
        if (!box.Price.Pay(payer))
            return false;
        Sounds?.Play(SoundId.Buy);
        new ReferenceRewardUniversal(ReferenceType.LootBoxes, box.Id, 1).Pay(payer);
        Tell("hard_currency", box.Id, -(int)price);
        return true;
    }

    static void Tell(string currency, string id, int value) => Analytics?.SendEvent(currency, new()
    {
        ["category"] = "iap",
        ["item_id"] = $"iap/{id}",
        ["value"] = value,
        ["account_level"] = AccountLevel,
    });

    /// <summary>
    /// -1 while there is no rank system or no current rank.
    /// </summary>
    static long AccountLevel => RankSystem?.Current?.Level ?? -1;
}
