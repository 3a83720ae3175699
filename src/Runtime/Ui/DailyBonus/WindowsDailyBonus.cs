namespace Fairground.Runtime;

/// <summary>
/// One reward for each day on which the player comes, better from day to day. Whoever misses a day begins anew. The
/// rewards follow each other in a chain; how far the player is in it is the day counter.
/// </summary>
public sealed class WindowsDailyBonus : Window
{
    const int VibrationMilliseconds = 200;

    const float SecondsOfJoy = 2;

    const float SecondsPerCoin = 0.01f;

    readonly List<ItemDailyBonus> itemsV = [];
    readonly List<ItemDailyBonus> itemsH = [];
    DataRewardCounter? dataDaily;
    DataLong? dailyCurrent;
    DataLong? dailyDaysBefore;

    Routine? stream;
    int coinsLeft;

    /// <summary>The button of the upright layout; the other one is that of the wide one.</summary>
    public Button? CollectButtonV { get; set; }

    /// <inheritdoc cref="CollectButtonV"/>
    public Button? CollectButtonH { get; set; }

    /// <summary>A place for each day in the upright layout.</summary>
    public List<SceneObject> VerticalItemsPlacer { get; } = [];

    public SceneObject? PortraitViewPort { get; set; }

    /// <summary>The same in the wide one.</summary>
    public List<SceneObject> HorizontalItemPlacer { get; } = [];

    public SceneObject? LandscapeViewPort { get; set; }

    /// <summary>How many days are shown.</summary>
    public int DailyCount { get; set; } = 7;

    public string DailyLongsId { get; set; } = CommonRecords.DailyCount;

    /// <summary>Holds the day of the year on which the player last had a reward.</summary>
    public string DailyDatesBeforeId { get; set; } = CommonRecords.DailyDay;

    public string DailyDataId { get; set; } = CommonRecords.DailyGifts;

    static DateTime Today => Time.Utc.ToLocalTime().Date;

    // A game that doesn't keep the day would give without end.
    bool IsReady => dailyDaysBefore is { } last && last.Value != Today.DayOfYear;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ChangeOrientation && Object.Active)
            UpdateOrientation(parameters.Get<bool>());
    }

    public void UpdateOrientation(bool isLandscape)
    {
        LandscapeViewPort?.Active = isLandscape;
        PortraitViewPort?.Active = !isLandscape;
    }

    public void UpdateData()
    {
        dailyCurrent ??= ReferenceType.Longs.GetNamed<DataLong>(DailyLongsId);
        dailyDaysBefore ??= ReferenceType.Longs.GetNamed<DataLong>(DailyDatesBeforeId);
        AllowCollecting(IsReady);
        if (IsReady && dailyDaysBefore is { } last && last.Value != Today.AddDays(-1).DayOfYear)
            dailyCurrent?.Set(0);
        DrawDays();
    }

    public void OnCollectClick()
    {
        if (!IsReady || dataDaily is null || Payer is not { } payer)
            return;
        Open(itemsV);
        Open(itemsH);
        var reward = dataDaily.Get();
        dailyDaysBefore?.Set(Today.DayOfYear);
        Stream(reward?.GetAmount(payer) ?? 0);
        AllowCollecting(false);
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        Close(SecondsOfJoy);
    }

    protected override void Init()
    {
        base.Init();
        CollectButtonV?.OnPress(OnCollectClick);
        CollectButtonH?.OnPress(OnCollectClick);
        // Whoever quits now finds everything in his purse when he comes back.
        Listen(Game.FocusChanged, _ => PayRest());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        dataDaily ??= ReferenceType.RewardsCounter.GetNamed<DataRewardCounter>(DailyDataId);
        UpdateOrientation(Canvas.IsWide);
        UpdateData();
    }

    void AllowCollecting(bool isAllowed)
    {
        CollectButtonV?.Interactable = isAllowed;
        CollectButtonH?.Interactable = isAllowed;
    }

    void Open(List<ItemDailyBonus> items)
    {
        if (items.Count > 0)
            items[(int)((dailyCurrent?.Value ?? 0) % items.Count)].OnItemClick();
    }

    // The days are there from the first time on, and follow the calendar: the game may run through the night.
    void DrawDays()
    {
        if (dataDaily?.Reference is not { } chain)
            return;
        Draw(chain, itemsV, VerticalItemsPlacer);
        Draw(chain, itemsH, HorizontalItemPlacer);
    }

    void Draw(ReferenceRewardCounter chain, List<ItemDailyBonus> items, List<SceneObject> places)
    {
        items.ForEach(static item => item.UpdateData());
        var count = Math.Min(Math.Min(DailyCount, chain.Rewards.Records.Count), places.Count);
        for (var i = items.Count; i < count; i++)
        {
            if (UIItemType.ItemDailyBonus.Create<ItemDailyBonus>(places[i], chain.Rewards.Records[i], i) is { } item)
                items.Add(item);
        }
    }

    // The reward comes as a stream of coins, for which the time of the window may be too short: what is left comes at once.

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        PayRest();
        Event(Message.CheckAddMoney, true);
    }

    protected override void OnDisable() => PayRest();

    void Stream(double amount)
    {
        PayRest();
        Event(Message.CheckAddMoney, amount);
        coinsLeft = (int)Math.Ceiling(Math.Clamp(amount, 0, int.MaxValue));
        stream = Run(PayCoins());
    }

    IEnumerator<Wait> PayCoins()
    {
        while (coinsLeft > 0)
        {
            Pay(1);
            yield return Wait.Seconds(SecondsPerCoin);
        }
    }

    void PayRest()
    {
        stream?.Stop();
        if (coinsLeft > 0)
            Pay(coinsLeft);
    }

    void Pay(int coins)
    {
        coinsLeft -= coins;
        StaticType.UI.Reaction(Message.AddMoney, coins, false, true, true);
    }
}
