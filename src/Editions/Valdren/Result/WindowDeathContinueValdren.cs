/*
 * Offers a fallen hero a respawn for an advertisement while a countdown runs. AfterShow resets the
 * state and starts the countdown, which ends in Page.Fail unless the player leaves first. A press
 * on the advertisement button goes through Pay to OnPayed, which asks for the respawn or lets him
 * choose again. The three flags link these paths: they hold the countdown, end it, and keep the
 * buttons locked.
 */
namespace Fairground.Valdren;

/// <summary>He has fallen. For an advertisement he gets up again, as long as the countdown runs.</summary>
public sealed class WindowDeathContinueValdren : Window
{
    const float Tick = 0.1f;

    /// <summary>
    /// Seconds left. Both the countdown and taps on the number lower it, so it can fall below zero.
    /// </summary>
    float counter;
    Routine? countdown;
    /// <summary>
    /// In turn: the payment has been answered, the countdown is on hold, and the player has chosen
    /// the menu, which ends the countdown without the fail page.
    /// </summary>
    bool adsProcessed, isWatching, hasLeft;

    public Button? ShowADSButton { get; set; }

    /// <summary>A tap there shortens the countdown by a second.</summary>
    public Button? ContinueButton { get; set; }

    public Button? ToMainMenuButton { get; set; }

    public Label? TimeText { get; set; }

    /// <summary>Without it there is no countdown.</summary>
    public ReferencePriceAds? PriceADS { get; set; } = new() { Id = "prices.continue", PlacementId = "continue" };

    public Slider? ProgressSlider { get; set; }

    public Image? SliderHandle { get; set; }

    /// <summary>In seconds, when the page brings no time.</summary>
    public int ShowTime { get; set; } = 9;

    public string StrKeyOnFail { get; set; } = "caption_ads_no_available";

    /// <summary>An advertisement that fails counts as watched.</summary>
    public bool IsDebug { get; set; }

    protected override void Init()
    {
        base.Init();
        ShowADSButton?.OnPress(OnADSClick);
        ContinueButton?.Clicked.Add(() => counter--);
        ToMainMenuButton?.OnPress(OnMainMenuClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        adsProcessed = isWatching = hasLeft = false;
        // The flags are asked again at each call, so a late one cannot unlock buttons during an
        // advertisement or after leaving.
        this.ChooseCalmly(can => LetChoose(can && !hasLeft && !isWatching));
        // A parameter of 5 gives five seconds; 0 falls back to ShowTime.
        counter = parameters.Get<long>() is not 0 and var seconds ? seconds : ShowTime;
        UpdateData();
    }

    void UpdateData()
    {
        if (PriceADS is not null)
        {
            // A countdown left from an earlier showing would lower the same counter too, and time
            // would run twice as fast.
            countdown?.Stop();
            TimeText?.Text = $"{(int)counter}";
            countdown = Run(Countdown());
        }
        ProgressSlider?.Value = GameController?.StageProgress ?? 0;
        SliderHandle.Show(PlayerData?.ValdrenDeathSprite);
    }

    public static void IncrementDeathCounter()
    {
        if (GameController is { } controller)
            controller.DeathCounter++;
    }

    void OnADSClick()
    {
        // He may try again after one that failed.
        adsProcessed = false;
        if (Payer is not { } payer || PriceADS is not { } price)
            return;
        if (price.Pay(payer, OnPayed))
        {
            // Pay may call OnPayed before it returns. Then adsProcessed is already true, and
            // setting isWatching regardless would hold the countdown for good.
            isWatching = !adsProcessed;
            LetChoose(!isWatching);
        }
        else if (!IsDebug && StrKeyOnFail.Length > 0)
        {
            StaticType.UI.Reaction(Message.ShowWarning, StrKeyOnFail);
        }
    }

    void OnPayed(bool watched)
    {
        // Only the first answer to a payment counts, so a repeated callback cannot ask for a
        // second respawn.
        if (adsProcessed)
            return;
        adsProcessed = true;
        isWatching = false;
        Log.Told($"WDeathContinue/OnPayed Respawn ADS {(watched ? "Complete" : "FAILED!")}", this);
        if (watched || IsDebug)
            StaticType.UI.Reaction(Message.RespawnRequest);
        else
            LetChoose(true);
    }

    void OnMainMenuClick()
    {
        hasLeft = true;
        LetChoose(false);
        // Sent before the reload is requested, while stage and progress are still those of this
        // attempt.
        LevelFinish.SendLoss();
        StaticType.UI.Reaction(Message.Reload);
        GameControllerValdren.Pause();
    }

    void LetChoose(bool can)
    {
        ShowADSButton?.Interactable = can;
        ToMainMenuButton?.Interactable = can;
    }

    /// <summary>
    /// Each round waits, writes the counter cut to whole seconds, then lowers it: 9 is shown as 9,
    /// the next 8.9 already as 8. It ends once less than one tick is left.
    /// </summary>
    IEnumerator<Wait> Countdown()
    {
        do
        {
            yield return Wait.Seconds(Tick);
            // His time is not over while he pays for more of it.
            if (isWatching)
                continue;
            if (hasLeft)
                yield break;
            TimeText?.Text = $"{(int)counter}";
            counter -= Tick;
        }
        while (counter >= Tick);
        Close(-1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Fail);
    }
}
