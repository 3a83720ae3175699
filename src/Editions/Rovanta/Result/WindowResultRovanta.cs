namespace Fairground.Rovanta;

/// <summary>The end of a road: the fare and all close calls are paid at once, and counted up for the player.</summary>
public sealed class WindowResultRovanta : Window
{
    /// <summary>The garage is offered at the first results that could pay a vehicle, and then at every few.</summary>
    const long FirstOffers = 2;
    const long OfferEvery = 3;

    const int CountStep = 3;
    const float RewardDelay = 0.01f;
    const float BonusDelay = 0.02f;
    const float BonusWait = 0.3f;

    /// <summary>Results in a row after which the player could buy something.</summary>
    long counter;

    LevelRovanta? level;
    bool isCompleted;

    public Label Title { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    public Label RewardText { get; set; } = null!;

    public Label BonusText { get; set; } = null!;

    public Button OkButton { get; set; } = null!;

    public Button X2Button { get; set; } = null!;

    public Button ButtonToGarage { get; set; } = null!;

    public ReferencePriceAds PriceX2Ads { get; set; } = new() { Id = "prices.x2", PlacementId = "x2" };

    public SceneObject? BonusParent { get; set; }

    public List<LevelDisabler> Disablers { get; } = [];

    static DataLevels Levels => Records.Levels.Data!;

    /// <summary>The level that has brought all this. The next one is the present one already.</summary>
    static DataLevel Completed => Levels.PreviousLevel!;

    static ReferenceRewardUniversal Reward => Completed.Reference!.Reward;

    protected override void OnStart()
    {
        base.OnStart();
        OkButton.OnPress(() => CompleteLevel(x2: false));
        X2Button.OnPress(OnX2Click);
        ButtonToGarage.OnPress(OnUnlockClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        level = parameters.Get<LevelRovanta>();
        if (level is null || Payer is not { } payer)
            return;
        isCompleted = false;
        PayOnce(level);
        // The last road is told as the last. After it the later ones come again.
        Title.Key = Levels.Current == Levels.Items.Count ? "result_all" : "result_title";
        LevelText.Text = string.Format("label_stage".Translate(), Levels.Current);
        var (reward, bonus) = ((long)Reward.GetAmount(payer), (long)level.RewardBonus.GetAmount(payer));
        Run(CountReward(RewardText, reward, 0, RewardDelay));
        Run(CountReward(BonusText, bonus, BonusWait, BonusDelay));
        BonusParent?.Active = bonus > 0;
        ChooseOffer(payer);
        foreach (var disabler in Disablers)
            disabler.Disable(Levels.Current - 1);
        OkButton.Interactable = X2Button.Interactable = ButtonToGarage.Interactable = true;
        Animator?.Set("x2", X2Button.Object.Active);
    }

    // Nobody may have to drive a road again because the game was killed while he read what it has brought.
    void PayOnce(LevelRovanta road)
    {
        if (road.IsPaid)
            return;
        road.IsPaid = true;
        Levels.EndLevel(skip: false, moves: 0);
        PayRewards();
    }

    void PayRewards()
    {
        Reward.Pay(Payer!);
        level!.RewardBonus.Pay(Payer!);
        Profile?.SaveImmediate();
    }

    static IEnumerator<Wait> CountReward(Label text, long amount, float wait, float delay)
    {
        text.Text = "0";
        if (amount < 1)
            yield break;
        if (wait > 0)
            yield return Wait.Seconds(wait);
        for (var i = 1L; i <= amount; i += CountStep)
        {
            text.Text = $"{i}";
            yield return Wait.Seconds(delay);
        }
        text.Text = $"{amount}";
    }

    void ChooseOffer(IPayer payer)
    {
        var garage = Records.Garage.Data!;
        var isRich = CommonRecords.Money.Data!.Value >= (garage.MostChip?.GetAmount(payer) ?? 0);
        counter = isRich ? counter + 1 : 0;
        var offersGarage = isRich && garage.ReadyToBuy && (counter <= FirstOffers || (counter - FirstOffers) % OfferEvery == 0);
        ButtonToGarage.Object.Active = offersGarage;
        X2Button.Object.Active = !offersGarage;
    }

    void OnX2Click()
    {
        if (isCompleted || !X2Button.Interactable || Payer is not { } payer)
            return;
        // Nothing else may end the level while the film runs.
        OkButton.Interactable = X2Button.Interactable = false;
        if (!PriceX2Ads.Pay(payer, AfterPay))
            StaticType.UI.Reaction(Message.ShowWarning);
    }

    void AfterPay(bool result)
    {
        if (result && !isCompleted)
            PayRewards();
        else if (!result)
            StaticType.UI.Reaction(Message.ShowWarning);
        CompleteLevel(x2: true);
    }

    void OnUnlockClick()
    {
        if (isCompleted)
            return;
        CompleteLevel(x2: false);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
    }

    /// <summary>Once for each result, however often and wherever the player presses.</summary>
    void CompleteLevel(bool x2)
    {
        if (isCompleted || level is null)
            return;
        isCompleted = true;
        OkButton.Interactable = X2Button.Interactable = ButtonToGarage.Interactable = false;
        Analytics?.SendEvent("level_finish", new()
        {
            ["level"] = Completed.ReferenceId,
            ["x2"] = x2,
            ["reward"] = Reward.Amount,
            ["result"] = "complete",
        });
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, x2);
        StaticType.UI.Reaction(Message.ToHangar, x2, BattleResult.Victory);
        if (!x2)
            StaticType.UI.Reaction(Message.RequestADS);
    }
}
