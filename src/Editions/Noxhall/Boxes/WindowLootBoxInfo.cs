/*
 * Shows one box, what may be in it and the time left, and lets the player begin the opening,
 * shorten it by a film or end it with gems. AfterShow ties the window to the box it is given; from
 * then on each change of that box runs UpdateButtons, which chooses the buttons by its state and
 * starts the countdown. The button actions only change the box or ask for another page, and leave
 * the drawing to UpdateButtons.
 */
namespace Fairground.Noxhall;

/// <summary>What may be in a box, and how long it takes until one knows.</summary>
public sealed class WindowLootBoxInfo : Window
{
    readonly Rows<ItemRewardInfo> rewardItems = new();
    readonly Rows<ItemLootRewardInfo> boxes = new();
    DataLootBoxUniversal? dataLootBox;
    Routine? timerRoutine;

    public SceneObject Rewards { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public Label Timer { get; set; } = null!;

    public SceneObject TimerPlace { get; set; } = null!;

    /// <summary>The box itself, with its worth.</summary>
    public SceneObject BoxPlace { get; set; } = null!;

    public Button ButtonUnlock { get; set; } = null!;

    public Button ButtonOpen { get; set; } = null!;

    public Button ButtonAds { get; set; } = null!;

    public Button ButtonComplete { get; set; } = null!;

    public Label AdsSpeedUpAmount { get; set; } = null!;

    public Label AdsLabel { get; set; } = null!;

    public Label CompleteAmount { get; set; } = null!;

    public SceneObject CompletePlace { get; set; } = null!;

    public ReferencePriceAds AdsPrice { get; set; } = new() { Id = "prices.box", PlacementId = "box" };

    protected override void OnStart()
    {
        base.OnStart();
        Does(ButtonUnlock, Unlock);
        Does(ButtonOpen, () => StaticType.UI.Reaction(Message.RequestPage, Page.LootBoxProcessing, Page.Base, dataLootBox));
        Does(ButtonAds, SpeedUp);
        Does(ButtonComplete, Complete);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // The window is used again for other boxes, so the last one is let go before the field is
        // overwritten; afterwards it could no longer be found.
        dataLootBox?.OnChangedItem.Remove(UpdateButtons);
        dataLootBox = parameters.Get<DataLootBoxUniversal>();
        dataLootBox?.OnChangedItem.Add(UpdateButtons);
        boxes.Fill(UIItemType.ItemLootRewardInfo, BoxPlace, [dataLootBox]);
        // Without a design the list is filled with nothing, which leaves no rewards of an earlier
        // box.
        rewardItems.Fill(UIItemType.ItemRewardInfo, Rewards, dataLootBox?.Reference?.Rewards.Records ?? []);
        UpdateButtons();
    }

    /// <summary>
    /// The window goes on listening to the box while hidden; UpdateButtons then returns early
    /// because the object is inactive.
    /// </summary>
    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        timerRoutine?.Stop();
    }

    protected override void OnDestroy() => dataLootBox?.OnChangedItem.Remove(UpdateButtons);

    // A button rests until it has done what it says.
    static void Does(Button button, Action action) => button.Clicked.Add(() =>
    {
        // Shut until the tween is over and the action done, so that quick presses run it once.
        button.Interactable = false;
        button.Transform.TweenScale(() =>
        {
            action();
            button.Interactable = true;
        });
    });

    /// <summary>
    /// Three states: not begun shows Unlock and the full time; opening shows the gems, and the film
    /// if DownTimeAvailable; timed out shows Open and no time.
    /// </summary>
    void UpdateButtons()
    {
        timerRoutine?.Stop();
        if (dataLootBox is not { Reference: { } design } box || !Object.IsActive)
            return;
        // A box that takes no time skips the waiting. Nothing is drawn in this pass: the buttons
        // are set by the next call, which finds IsTimeOut true.
        if (design.Timer.Seconds <= 0 && !box.IsTimeOut)
        {
            box.TimeOutAtOnce();
            return;
        }
        Title.Text = $"{design.Id}.name".Translate();
        ButtonOpen.Object.Active = box.IsTimeOut;
        ButtonUnlock.Object.Active = !box.IsTimeOut && !box.InProcess;
        TimerPlace.Active = !box.IsTimeOut;
        // The full length, 5 minutes for the wooden box; once it is opening, Countdown replaces it
        // with what is left.
        Timer.Text = ((double)design.Timer.Seconds).ToTimeFull();
        ButtonAds.Object.Active = box.InProcess && box.DownTimeAvailable;
        AdsLabel.Text = (box.CompleteByAds ? "label_complete_now" : "label_speed_up").Translate();
        // Where a film ends the wait altogether there is no amount to name.
        AdsSpeedUpAmount.Text = box.CompleteByAds ? "" : $"-{box.SpeedUpTime.ToTime()}";
        CompletePlace.Active = box.InProcess;
        if (box.InProcess)
            timerRoutine = Run(Countdown(box, design));
    }

    IEnumerator<Wait> Countdown(DataLootBoxUniversal box, ReferenceLootBoxUniversal design)
    {
        while (!box.TimeOutCheck())
        {
            Timer.Text = Math.Max(0, design.Timer.Left).ToTimeFull();
            // Asked anew each second, together with the time.
            CompleteAmount.Text = design.PriceTime.GetAmountString(Payer!);
            yield return Wait.Seconds(1);
        }
    }

    // In the button's place there are now two others: one begins a film, and one takes gems.
    void Unlock()
    {
        // Begun only if the opening really started. SpeedUp and Complete ask IsSecond, so a double
        // click on Unlock does not also start a film or spend gems.
        if (Payer is { } payer && dataLootBox?.TryStartAction(payer) == true)
            DoubleClick.Begin();
    }

    void SpeedUp()
    {
        // The order matters: a second click ends the test before Pay, so it neither starts a film
        // nor brings the warning. The warning is for a payment that was refused.
        if (Payer is { } payer && !DoubleClick.IsSecond() && !AdsPrice.Pay(payer, AfterPay))
            StaticType.UI.Reaction(Message.Warning);
    }

    void AfterPay(bool watched)
    {
        // Runs when the payment reports back. By then the box may have finished or the window may
        // show another, so the state is checked again.
        if (!watched || dataLootBox is not { InProcess: true } box)
            return;
        if (box.CompleteByAds)
            box.TimeOutAtOnce();
        else
            box.DownTime();
    }

    void Complete()
    {
        // All is checked before Pay, so no gems are taken for a box that is not opening.
        if (dataLootBox is not { InProcess: true, Reference: { } design } box || Payer is not { } payer || DoubleClick.IsSecond())
            return;
        // If the payment fails the box stays as it is, and the player is told what is lacking.
        if (design.PriceTime.Pay(payer))
            box.TimeOutAtOnce();
        else
            Shortage.Tell(design.PriceTime, payer, Pages[0]);
    }
}
