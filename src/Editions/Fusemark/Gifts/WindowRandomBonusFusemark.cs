/*
 * Offers the gift that the helicopter brought and sells it by one of two buttons. AfterShow takes
 * the bonus out of the parameters and fills the prices, the picture and the texts from its
 * Reference. Both buttons end in AfterBuy, which queues the news for the BonusInfo page and closes
 * through base.Close. Any other way of closing passes the Close override, which first starts the
 * time that the refused gift still has.
 */
namespace Fairground.Fusemark;

/// <summary>What the helicopter has brought: for an advertisement, for gems, or not at all.</summary>
public sealed class WindowRandomBonusFusemark : Window
{
    readonly Rows<IUIItem> prices = new();
    DataRandomBonus? dataRandomBonus;

    public Image? Icon { get; set; }

    public Label? TextTitle { get; set; }

    public Label? TextText { get; set; }

    public Label? TextInfo { get; set; }

    public SceneObject? PriceAdsPlacement { get; set; }

    public SceneObject? PricePlacement { get; set; }

    static DataRandomBonuses Bonuses => Records.RandomBonuses.Data!;

    static bool IsGoldBox(DataRandomBonus? bonus) => bonus?.ReferenceId.Contains("goldbox") == true;

    /// <summary>For an advertisement golden boxes are another gift.</summary>
    public void OnAdsButtonClick()
    {
        // A press before AfterShow has found a bonus does nothing.
        if (dataRandomBonus is not { } shown)
            return;
        // When the record for the advertisement can't be found, the gift on show is given instead.
        var bonus = IsGoldBox(shown) ? Bonuses.GetItem<DataRandomBonus>(Records.GoldBoxesForAd) ?? shown : shown;
        // The result comes through the callback, which holds on to this very bonus, so the news
        // tells of what was bought and not of what the window showed.
        if (!bonus.Buy(Payer!, ads: true, result => AfterBuy(result, bonus)))
            Pieces.WarnOfNoVideo();
    }

    public void OnPriceButtonClick()
    {
        if (dataRandomBonus is not { } bonus || DoubleClick.IsSecond())
            return;
        if (bonus.Buy(Payer!, ads: false, null))
            AfterBuy(true, bonus);
        else
            StaticType.UI.Reaction(Message.RequestPage, Page.GemShop, Page.RandomBonus);
    }

    /// <summary>Whether by the button or by Escape: the player doesn't want the gift now.</summary>
    public override void Close(float timeout, params object?[] parameters)
    {
        Refuse();
        base.Close(timeout, parameters);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Shown again without a bonus among the parameters, the window keeps the last one.
        dataRandomBonus = parameters.Get<DataRandomBonus>() ?? dataRandomBonus;
        if (dataRandomBonus?.Reference is not { } design)
            return;
        prices.Clear();
        prices.Add(UIItemType.ItemPriceViewEarningPink, PriceAdsPlacement, design.AdsPrice);
        prices.Add(UIItemType.ItemPriceViewEarningGreen, PricePlacement, design.Price);
        Icon.Show(design.GetSprite());
        TextTitle?.ShowKey(design.Title);
        TextText?.ShowKey(design.Text);
        TextInfo?.ShowKey(design.Info);
    }

    // From now on it has only so much time.
    static void Refuse()
    {
        // Only the first refusal starts the timer; closing again while it runs doesn't prolong it.
        if (Bonuses.IsExpiring)
            return;
        Bonuses.SetExpiring(true);
        Bonuses.LaunchTimer();
    }

    void AfterBuy(bool result, DataRandomBonus bonus)
    {
        if (!result || bonus.Reference is not { } design)
            return;
        var news = new ReferenceRewardUniversal
        {
            ResourceType = ReferenceType.RandomBonuses,
            ResourceId = design.Id,
            Icon = design.Icon,
            TextRight = design.Info,
            TextLeft = IsGoldBox(bonus) ? $"label_goldbox_x{design.Settings.ValueOf(SettingName.Count)}" : "",
        };
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.BonusInfo, news);
        // The override would count as a refusal and set the gift expiring, although it has just
        // been bought.
        base.Close(-1);
    }
}
