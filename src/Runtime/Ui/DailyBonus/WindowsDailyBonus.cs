namespace Fairground.Runtime;

/// <summary>
/// One reward for each day on which the player comes, better from day to day. Whoever misses a day begins anew. The
/// rewards follow each other in a chain; how far the player is in it is the day counter.
/// </summary>
public sealed class WindowsDailyBonus : Window
{
    const int VibrationMilliseconds = 200;

    const float SecondsOfJoy = 2;

    readonly Rows<ItemDailyBonus> itemsV = new();
    readonly Rows<ItemDailyBonus> itemsH = new();
    DataRewardCounter? dataDaily;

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

    public string DailyDataId { get; set; } = CommonRecords.DailyGifts;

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
        dataDaily?.Renew();
        AllowCollecting(dataDaily is { IsDue: true });
        DrawDays();
    }

    public void OnCollectClick()
    {
        if (dataDaily is not { IsDue: true } || Payer is not { } payer)
            return;
        Open(itemsV);
        Open(itemsH);
        if (dataDaily.Get() is { } reward)
        {
            Event(Message.CheckAddMoney, reward.GetAmount(payer));
            reward.Pay(payer);
        }
        AllowCollecting(false);
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        Close(SecondsOfJoy);
    }

    protected override void Init()
    {
        base.Init();
        CollectButtonV?.OnPress(OnCollectClick);
        CollectButtonH?.OnPress(OnCollectClick);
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

    void Open(Rows<ItemDailyBonus> items)
    {
        if (items.Count > 0)
            items[dataDaily!.Number % items.Count].OnItemClick();
    }

    // The days are there from the first time on, and follow the calendar: the game may run through the night.
    void DrawDays()
    {
        if (dataDaily?.Reference is not { } chain)
            return;
        Draw(chain, itemsV, VerticalItemsPlacer);
        Draw(chain, itemsH, HorizontalItemPlacer);
    }

    void Draw(ReferenceRewardCounter chain, Rows<ItemDailyBonus> items, List<SceneObject> places) =>
        items.Fill(UIItemType.ItemDailyBonus, day => places[day], chain.Rewards.Records.Take(Math.Min(DailyCount, places.Count)),
            (reward, day) => [reward, day, dataDaily!.Number]);

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Event(Message.CheckAddMoney, true);
    }
}
