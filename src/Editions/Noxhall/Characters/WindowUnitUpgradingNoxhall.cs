namespace Fairground.Noxhall;

/// <summary>Somebody is on his way to the next level. A film shortens it, gems end it.</summary>
public sealed class WindowUnitUpgradingNoxhall : Window
{
    readonly Rows<ItemParameterViewNoxhall> charactersList = new();
    DataUnitNoxhall? unit;
    Routine? clock;

    public Image Photo { get; set; } = null!;

    public Label CharactersHeader { get; set; } = null!;

    public Label TimeLeftText { get; set; } = null!;

    public SceneObject CharactersPlace { get; set; } = null!;

    public Button BuyNow { get; set; } = null!;

    public Label BuyNowAmount { get; set; } = null!;

    public Button AdsShow { get; set; } = null!;

    public Label AdsSpeedUpAmount { get; set; } = null!;

    public Label AdsSpeedUpLabel { get; set; } = null!;

    public ReferencePriceAds AdsPrice { get; set; } = new() { Id = "prices.upgrade", PlacementId = "upgrade" };

    public DescriptionBubble Bubble { get; set; } = null!;

    public Page PageOnWarningReturn { get; set; } = Page.UnitInfo;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ShowDescription && Object.IsActive && parameters.Get<UIItemType>() == UIItemType.ItemParameterView)
            Bubble.Show(parameters);
    }

    protected override void OnStart()
    {
        base.OnStart();
        BuyNow.Clicked.Add(() => Press(BuyNow, OnBuyNowClick));
        AdsShow.Clicked.Add(() => Press(AdsShow, OnADSShowClick));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        unit = parameters.Get<DataUnitNoxhall>() ?? unit;
        BuyNow.Interactable = AdsShow.Interactable = true;
        Bubble.Hide();
        UpdateData();
        charactersList.ForEach(static item => item.ChangeState(UIAnimationEvent.Open));
        clock?.Stop();
        clock = Run(UpdateLevelUpText());
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        clock?.Stop();
    }

    static void Press(Button button, Action action)
    {
        if (DoubleClick.IsSecond())
            return;
        button.Interactable = false;
        button.Transform.TweenScale(action);
    }

    void UpdateData()
    {
        if (unit?.Reference is not { } design)
            return;
        CharactersHeader.Text = string.Format("label_unit_learning".Translate(), design.Name.Translate(), unit.Level + 2);
        Photo.Picture = design.GetSprite("full");
        ItemParameterViewNoxhall.Fill(charactersList, CharactersPlace, unit.CurrentGrade, unit.NextGrade);
        UpdateTime();
    }

    void UpdateTime()
    {
        if (unit?.NextGrade is not { } next || Payer is not { } payer)
            return;
        var isRunning = unit.HasNextGrade && next.Timer.Left >= 1;
        TimeLeftText.Text = Math.Max(0, next.Timer.Left).ToTimeFull();
        BuyNowAmount.Text = next.PriceTime.GetAmountString(payer);
        AdsSpeedUpLabel.Text = (unit.CompleteByAds ? "label_complete_now" : "label_speed_up").Translate();
        AdsSpeedUpAmount.Text = unit.CompleteByAds ? "" : $"-{unit.SpeedUpTime.ToTime()}";
        BuyNow.Object.Active = isRunning;
        AdsShow.Object.Active = isRunning && unit.DownTimeAvailable;
    }

    IEnumerator<Wait> UpdateLevelUpText()
    {
        // Others are still being told of this page: the next one would be overtaken by it.
        yield return Wait.Frame;
        while (unit is not null)
        {
            UpdateTime();
            if (unit.GradeUpCheck())
            {
                StaticType.UI.Reaction(Message.RequestPage, Page.UnitLevelUp, Page.UnitInfo, unit);
                yield break;
            }
            yield return Wait.Seconds(1);
        }
    }

    // It may have ended before the button has sprung back, and the next level is another matter.
    void OnBuyNowClick()
    {
        if (unit is not { LevelUpProcess: true, NextGrade: { } next } || Payer is not { } payer)
            return;
        var (amount, accountLevel) = (next.PriceTime.GetAmount(payer), RankSystem?.Current?.Level ?? -1);
        if (next.PriceTime.Pay(payer))
        {
            next.FullDownTime();
            unit.GradeUpCheck();
            Analytics?.SendEvent("hard_currency", new()
            {
                ["category"] = "fighter_upgrade",
                ["item_id"] = $"fighter_upgrade/{unit.Reference?.Name}/{next.Level}",
                ["value"] = (int)amount,
                ["account_level"] = accountLevel,
            });
        }
        else
        {
            Shortage.Tell(next.PriceTime, payer, PageOnWarningReturn);
        }
        unit.TellFinish("skip_hard");
    }

    void OnADSShowClick()
    {
        if (Payer is { } payer && !AdsPrice.Pay(payer, AfterPay))
            StaticType.UI.Reaction(Message.Warning);
    }

    void AfterPay(bool watched)
    {
        AdsShow.Interactable = true;
        // The film may have been longer than the rest of the way.
        if (unit is not { LevelUpProcess: true })
            return;
        if (watched && unit.CompleteByAds)
            unit.NextGrade?.FullDownTime();
        else if (watched)
            unit.DownTime();
        unit.TellFinish("skip_ads");
        UpdateData();
    }
}
