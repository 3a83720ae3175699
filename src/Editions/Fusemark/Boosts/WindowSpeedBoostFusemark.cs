/*
 * Offers the speed boost for an advertisement or for gems, and shows how much of it is left.
 * OnStart fetches the boost's data and puts the prices on the buttons; UpdateInfo runs on each
 * change of the data and once a second after the window is shown. Both ways of buying end in
 * AfterBuy, which gives the tutorial's refund and queues the news.
 */
namespace Fairground.Fusemark;

/// <summary>Sells the boost that makes all ships faster for a while.</summary>
public sealed class WindowSpeedBoostFusemark : Window
{
    /// <summary>Until then the tutorial pays for the player's first boost.</summary>
    const long LastFreeStep = 21;

    /// <summary>
    /// Null until OnStart, and afterwards too if there is no such record; the methods then do
    /// nothing with it.
    /// </summary>
    DataTimeBonus? dataTimeBonus;

    public BarGauge? TimeProgress { get; set; }

    public Label? TextTimer { get; set; }

    public SceneObject? PriceAdsPlacement { get; set; }

    public SceneObject? PricePlacement { get; set; }

    /// <summary>The player has never had one.</summary>
    bool IsFirst => dataTimeBonus is { EndTS: 0 };

    public void OnAdsButtonClick()
    {
        // Read before buying, because a purchase can change EndTS and the boost would no longer
        // count as the first.
        var isFirst = IsFirst;
        // Only a plain false warns: with no data the result is null and nothing is said.
        if (dataTimeBonus?.Buy(Payer!, ads: true, isWatched => AfterBuy(isWatched, isFirst)) == false)
            Pieces.WarnOfNoVideo();
    }

    public void OnPriceButtonClick()
    {
        // The second of two quick touches must not pay again.
        if (DoubleClick.IsSecond())
            return;
        var isFirst = IsFirst;
        StaticType.UI.Reaction(Message.SpeedUpButton);
        if (dataTimeBonus?.Buy(Payer!, ads: false, null) == true)
            AfterBuy(true, isFirst);
        else
            StaticType.UI.Reaction(Message.RequestPage, Page.GemShop);
    }

    protected override void OnStart()
    {
        base.OnStart();
        dataTimeBonus = Records.SpeedBoost.Data;
        if (dataTimeBonus is not { Reference: { } design })
            return;
        UIItemType.ItemPriceViewEarningPink.Create(PriceAdsPlacement, design.AdsPrice);
        UIItemType.ItemPriceViewEarningGreen.Create(PricePlacement, design.Price);
        Listen(dataTimeBonus.OnChangedItem, UpdateInfo);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Run(TimerUpdate());
    }

    IEnumerator<Wait> TimerUpdate()
    {
        while (true)
        {
            // Comes before the wait, so the window does not open with a second of old figures.
            UpdateInfo();
            yield return Wait.Seconds(1);
        }
    }

    void UpdateInfo()
    {
        if (dataTimeBonus is not { Left: var left })
            return;
        TextTimer?.Text = left.Current.ToTime();
        TimeProgress?.Value = left.Percent;
        // The placements hold only the price views; the button to lock is found above them. A full
        // boost cannot be bought further.
        foreach (var button in new[] { PriceAdsPlacement, PricePlacement }.Select(static place => place?.GetAbove<Button>()))
            button?.Interactable = !dataTimeBonus.IsFull;
    }

    void AfterBuy(bool result, bool isFirst)
    {
        if (!result || dataTimeBonus is not { Reference: { } design })
            return;
        // The price is given back, not waived, so whoever pays in gems must have them at the
        // moment of buying.
        if (isFirst && DataTutorial is { IsCompleted: false, Step: <= LastFreeStep })
            GetData<DataResource>(ReferenceType.Resources, design.Price.ResourceId)?.Increment(design.Price.Amount);
        // Older news still waiting would name a time that is no longer right, so just the latest
        // stays.
        EventsQueue?.RemoveFromQueue(Page.BonusInfo);
        var news = new ReferenceRewardUniversal
        {
            ResourceType = ReferenceType.TimeBonuses,
            ResourceId = design.Id,
            TextRight = dataTimeBonus.Left.Current.ToTime(),
        };
        EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, immediate: false, Page.BonusInfo, news);
    }
}
