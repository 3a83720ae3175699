using System.Numerics;

namespace Fairground.Valdren;

/// <summary>An island is free. What it has brought can be had four times for an advertisement.</summary>
public sealed class WindowResultValdren : Window
{
    const int Most = 4, Digits = 4;

    /// <summary>To the right of the chest, and above its outer stars.</summary>
    static readonly Vector2 besidePrize = new(420, 70);

    Routine? reward;
    bool rewardGot;

    /// <summary>All that is written and can be pressed. In wide windows it stands beside the chest and its stars.</summary>
    public RectTransform? Words { get; set; }

    /// <summary>Where coins fly, and what pulses when they arrive.</summary>
    public RectTransform? CoinIcon { get; set; }

    public RectTransform? CoinsGetPlacer { get; set; }

    public Button? ContinueButton { get; set; }

    public Button? GetX4Button { get; set; }

    public Label? CaptionMessage { get; set; }

    /// <summary>One of these keys is written there.</summary>
    public List<string> CaptionVariants { get; init; } = [];

    public Label? CoinsSpawnedAmount { get; set; }

    public Label? X4EarningAmount { get; set; }

    public ReferencePriceAds X4RewardADS { get; set; } = new() { Id = "prices.x4", PlacementId = "x4reward" };

    public string StrKeyOnFail { get; set; } = "caption_ads_no_available";

    /// <summary>Of each part, in seconds.</summary>
    public float HideTime { get; set; } = 0.5f;

    public ReferenceGetter GoldResource { get; init; } = CommonRecords.Gold;

    IEnumerable<CanvasGroup> Groups => new[] { GetX4Button?.Object, ContinueButton?.Object, CaptionMessage?.Object, CoinsGetPlacer?.Object }
        .OfType<SceneObject>().Select(static part => part.GetOrAdd<CanvasGroup>());

    protected override void Init()
    {
        base.Init();
        ContinueButton?.OnPress(() => TakeReward(1));
        GetX4Button?.OnPress(OnX4Click);
        if (GameController is { } controller)
            Listen(controller.OnChangedSessionCoins, OnSessionCoins);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (GoldResource.Data is { } gold)
            Listen(gold.OnChangedItem, OnGold);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.BossDie && CoinsGetPlacer is not null)
            GameController?.CoinHolderTransform = CoinIcon;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        rewardGot = false;
        Words?.AnchoredPosition = Canvas.IsWide ? besidePrize : Vector2.Zero;
        UpdateSpawnedAmount();
        // The last one is told as the last. After it the later ones come again.
        if (Records.Stages.Data is { } stages && stages.CurrentStage == stages.Items.Count)
            CaptionMessage?.Key = "result_last";
        else if (CaptionVariants.RandomElement() is { } caption)
            CaptionMessage?.Key = caption;
        foreach (var group in Groups)
            group.Alpha = 1;
        LetChoose(true);
    }

    void OnSessionCoins(float _)
    {
        CoinsSpawnedAmount?.Transform.TweenScale(null);
        UpdateSpawnedAmount();
    }

    void OnGold()
    {
        CoinIcon?.StopAllTweens();
        CoinIcon?.TweenScale(null, new(1), new(1.1f), 0.1f, TweenMode.PingPong, 1);
    }

    void UpdateSpawnedAmount()
    {
        var coins = GameController?.SessionSpawnedCoins ?? 0;
        var flying = (GameController as GameControllerValdren)?.FlyingCoins ?? 0;
        CoinsSpawnedAmount?.Text = ((double)(coins - flying)).ToFormatNumber(Digits);
        if (!rewardGot)
            X4EarningAmount?.Text = string.Format("result_x4".Translate(), ((double)Most * coins).ToFormatNumber(Digits));
    }

    void LetChoose(bool can)
    {
        ContinueButton?.Interactable = can;
        GetX4Button?.Interactable = can;
    }

    // It is only his when he has watched it to the end.
    void OnX4Click()
    {
        LetChoose(false);
        if (Payer is { } payer && !X4RewardADS.Pay(payer, OnWatched) && StrKeyOnFail.Length > 0)
            StaticType.UI.Reaction(Message.ShowWarning, StrKeyOnFail);
    }

    void OnWatched(bool watched)
    {
        if (watched)
            TakeReward(Most);
        else
            LetChoose(true);
    }

    void TakeReward(long times)
    {
        LetChoose(false);
        reward?.Stop();
        reward = Run(GiveReward(times));
    }

    IEnumerator<Wait> GiveReward(long times)
    {
        rewardGot = true;
        foreach (var group in Groups.Take(2).ToList())
            Run(Fades.Fade(group, hides: true, HideTime));
        PlayerData?.CameraCanMove = false;
        StaticType.UI.Reaction(Message.ChainRewardReady, times - 1, true, true);
        yield return Wait.Seconds(times);
        // Before the next stage is built, or it would tell of that one.
        LevelFinish.SendWin(x4: times == Most);
        StaticType.UI.Reaction(Message.Result, BattleResult.Victory);
        foreach (var group in Groups.Skip(2).ToList())
            Run(Fades.Fade(group, hides: true, HideTime));
        if (times == 1)
            GameControllerValdren.Pause();
    }
}
