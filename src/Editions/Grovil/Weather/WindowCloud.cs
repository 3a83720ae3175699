/*
 * Runs the cloud in the sky and the card that sells rain for an ad. Both windows take the same
 * record, Records.Rain.Data, in Init and redraw when it reports a change. A press on the cloud
 * opens Page.BonusCloud, where the button starts the purchase and OnAdsComplete counts it and
 * leads back to Page.Base. The cloud refreshes its time by a repeated call, the card in OnUpdate.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>The cloud in the sky: how much the rain brings, and for how long.</summary>
public sealed class WindowCloud : WindowGrovil
{
    /// <summary>From here on the cloud belongs to the garden.</summary>
    const int FirstStep = 9;

    DataTimeBonus bonusRain = null!;

    /// <summary>Shows and hides it.</summary>
    public QeltView View { get; set; } = null!;

    /// <summary>While there is no cloud, nobody may press it.</summary>
    public CanvasGroup Group { get; set; } = null!;

    public QeltView BtnCloudView { get; set; } = null!;

    public Button BtnCloud { get; set; } = null!;

    public Label CloudValue { get; set; } = null!;

    public Label CloudTime { get; set; } = null!;

    public SceneObject CloudTimeIcon { get; set; } = null!;

    /// <summary>
    /// False at step 9 itself and true from 10 on. The moment in between is covered by the message
    /// that step 9 is complete.
    /// </summary>
    bool IsNormalMode => Grovil.Tutorial.Step > FirstStep;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Goes by the step in the message, so it does not matter whether Tutorial.Step has moved
        // on yet: 8 does nothing, 9 shows the cloud. After that it is seen in the Income mode of
        // the garden and fades in the others.
        if (message == Message.TutorialStepComplete && parameters.Get<long>() >= FirstStep)
            ShowCloud(true);
        else if (message == Message.GardenModeChanged && IsNormalMode)
            ShowCloud(parameters.Get<GardenMode>() == GardenMode.Income);
    }

    protected override void Init()
    {
        base.Init();
        BtnCloudView.PlayAnimation(Open);
        BtnCloud.Opens(Page.BonusCloud);
        // Must come before the calls below, as UpdateCloudBonus reads it unchecked.
        bonusRain = Records.Rain.Data!;
        Listen(bonusRain.OnChangedItem, UpdateCloudBonus);
        UpdateCloudBonus();
        // The time left is written by UpdateCloudBonus alone, so without repeated calls it would
        // stand still between two changes of the record.
        Repeat(UpdateCloudBonus, 1, 2);
        if (IsNormalMode)
            ShowCloud(true);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (IsNormalMode)
            ShowCloud(true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        ShowCloud(false);
    }

    void ShowCloud(bool isShown)
    {
        // Presses are switched at once, before the fade: a cloud that is still fading out can no
        // longer be pressed. Killing the running fade first lets the latest request win when modes
        // change quickly.
        Group.LetsPointerThrough = !isShown;
        View.KillAnimations();
        View.PlayAnimation(isShown ? Enable : Disable);
    }

    void UpdateCloudBonus()
    {
        // Without rain just the counter goes. The cloud stays, since it is the way to the offer.
        CloudTimeIcon.Active = bonusRain.IsRunning;
        if (!bonusRain.IsRunning)
            return;
        // An earning of 0.5 reads as 1.5X.
        CloudValue.Text = $"{bonusRain.GetBonus(SettingName.Earning) + 1}X";
        CloudTime.Text = ((int)bonusRain.Left.Current).GetTimeString(shortening: true);
    }
}

/// <summary>Offers rain for an ad, and more of it while it rains.</summary>
public sealed class WindowBonusCloud : WindowGrovil
{
    DataTimeBonus bonus = null!;

    /// <summary>It rains, and the time that is left counts down.</summary>
    bool dynamicTime;

    /// <summary>
    /// The state as last written, so that OnUpdate can notice the step into the last stretch.
    /// </summary>
    bool expiring;
    int shownSeconds;

    public Button BtnAction { get; set; } = null!;

    public Label Period { get; set; } = null!;

    public Label Text { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public Label ButtonText { get; set; } = null!;

    Settings Settings => bonus.Reference!.Settings;

    float SecondsLeft => bonus.Left.Current;

    /// <summary>
    /// For rain the Reduction is an hour: 3600 seconds left count as expiring, 3601 do not.
    /// </summary>
    bool IsExpiring => SecondsLeft <= Settings[SettingName.Reduction].Current;

    protected override void Init()
    {
        base.Init();
        bonus = Records.Rain.Data!;
        BtnAction.OnPress(() => bonus.Buy(Payer!, ads: true, OnAdsComplete));
        Listen(bonus.OnChangedItem, UpdateCloudBonus);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateCloudBonus();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!dynamicTime)
            return;
        // Rewrites the card when the rain has ended or has just become short. The && binds first,
        // so the end of the rain counts in either state. The call may clear dynamicTime, which is
        // why it is asked again below.
        if (!bonus.IsRunning || !expiring && IsExpiring)
            UpdateCloudBonus();
        if (!dynamicTime || shownSeconds == (int)SecondsLeft)
            return;
        shownSeconds = (int)SecondsLeft;
        Period.Text = shownSeconds.GetTimeString(shortening: true);
    }

    void UpdateCloudBonus()
    {
        var duration = Settings[SettingName.Duration];
        // Comes before expiring, which depends on it: without rain, little time left must not
        // count as expiring. Two hours left give "_active", half an hour "_expiring", no rain an
        // empty ending.
        dynamicTime = bonus.IsRunning;
        expiring = dynamicTime && IsExpiring;
        var state = expiring ? "_expiring" : dynamicTime ? "_active" : "";
        Title.Key = $"bonusCloud_title{state}";
        ButtonText.Key = $"bonusCloud_button{state}";
        Text.Text = string.Format($"bonusCloud_text{state}".Translate(), duration.Current.ToTime(), duration.Max.ToTime());
        // No time left equals -1, so the next OnUpdate writes the countdown even within the same
        // second. Without rain OnUpdate leaves early, and the offered duration is written here
        // instead.
        shownSeconds = -1;
        if (!dynamicTime)
            Period.Text = WeatherCards.PeriodOf(duration.Current);
    }

    /// <summary>
    /// An ad that was not watched leads to the error page and is not counted. A counter without
    /// data is passed over, and the page changes all the same.
    /// </summary>
    void OnAdsComplete(bool isWatched)
    {
        if (!isWatched)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
            return;
        }
        Records.RainActivated.Data?.Increment(1);
        Records.WeatherActivated.Data?.Increment(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Grovil.AdsComplete();
    }
}
