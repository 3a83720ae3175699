/*
 * Runs the sun in the sky, the card that offers it for an ad, and the one that shows what it
 * brought. All hangs on Records.Sun.Data: when it starts or stops running, UpdateSunBonus switches
 * sound, pace, light and counter. After sunset resultWaits holds the result back until the player
 * is on a fitting page, where WindowSunResult counts up to Grovil.SunProfits. Income is doubled in
 * WindowBonusSun.OnAdsComplete and halved in UpdateSunBonus, so the two factors must be changed
 * together.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>The sun in the sky. While it shines, all beds earn more, and everything moves three times as fast.</summary>
public sealed class WindowSun : WindowGrovil
{
    /// <summary>
    /// The speed of all tweens while the sun shines, and the measure by which CoinAnimation slows
    /// its own flight again.
    /// </summary>
    const float PaceInSun = 3;

    /// <summary>The hint that leads to it comes with this step.</summary>
    const int FirstStep = 12;

    DataTimeBonus bonusSun = null!;

    /// <summary>It is seen to shine.</summary>
    bool bonusActiveSun;

    /// <summary>It has set, and the player is elsewhere.</summary>
    bool resultWaits;

    /// <summary>
    /// Zero also stands for no sun, so nothing is written before the first one shines.
    /// </summary>
    int shownSeconds;

    public Button BtnSun { get; set; } = null!;

    public Image SunIcon { get; set; } = null!;

    /// <summary>How much more everything earns, and for how long.</summary>
    public SceneObject Left { get; set; } = null!;

    public Label LeftValue { get; set; } = null!;

    public Label LeftTime { get; set; } = null!;

    /// <summary>Makes the sky brighter while it shines.</summary>
    public QeltView Light { get; set; } = null!;

    public int SoundActivated { get; set; } = -1;

    public int SoundDeactivated { get; set; } = -1;

    /// <summary>
    /// A coin flies just when the sun is active and the message carries an image. Completing step
    /// 11 already shows the button, as step 12 comes next; Init keeps the same rule by asking for
    /// step 12.
    /// </summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.IncomeCollected && Grovil.IsBonusSunActive && parameters.Get<Image>() is { } coin)
            CoinAnimation(coin);
        else if (message == Message.TutorialStepComplete && parameters.Get<long>() >= FirstStep - 1)
            BtnSun.Object.Active = true;
        // What it has brought went with the season.
        else if (message == Message.NextSeason)
            resultWaits = false;
    }

    protected override void Init()
    {
        base.Init();
        BtnSun.Object.Active = Grovil.Tutorial.Step >= FirstStep;
        BtnSun.OnPress(Offer);
        bonusSun = Records.Sun.Data!;
        Listen(bonusSun.OnChangedItem, UpdateSunBonus);
        // It shines on for whoever left in the middle of it.
        UpdateSunBonus();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Run(LookAround());
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The "or" belongs to the pattern, so both pages need resultWaits. Elsewhere, or without a
        // UI, the result goes on waiting. The flag is cleared before the request so that the next
        // frame does not ask again.
        if (resultWaits && UI?.CurrentPage is Page.Base or Page.Sun)
        {
            resultWaits = false;
            StaticType.UI.Reaction(Message.RequestPage, Page.SunResult);
        }
        // Rounded up, so 0.4 seconds left still read as 1. The label is rewritten when the whole
        // second changes, not every frame.
        var seconds = bonusActiveSun ? (int)Math.Ceiling(bonusSun.Left.Current) : 0;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        LeftTime.Text = seconds.ToTime();
    }

    /// <summary>
    /// Pressing does nothing while the sun shines or at the market.
    /// </summary>
    void Offer()
    {
        if (!bonusActiveSun && !IsAtMarket)
            StaticType.UI.Reaction(Message.RequestPage, Page.BonusSun);
    }

    void UpdateSunBonus()
    {
        // The record may report changes that neither start nor end the sun. Without this test the
        // sound would play again and income would be halved twice. It also keeps a start without
        // sun silent and free of a waiting result.
        if (bonusSun.IsRunning == bonusActiveSun)
            return;
        bonusActiveSun = bonusSun.IsRunning;
        Sounds?.Play(bonusActiveSun ? SoundActivated : SoundDeactivated);
        TweenEngine!.GlobalTimeScale(bonusActiveSun ? PaceInSun : 1);
        Left.Active = bonusActiveSun;
        // An earning of 1 reads as 2X.
        LeftValue.Text = $"{bonusSun.Reference!.Settings.ValueOf(SettingName.Earning) + 1}X";
        Light.PlayAnimation(bonusActiveSun ? UIAnimationEvent.Enable : UIAnimationEvent.Disable);
        // True just at sunset. A sun found running in Init sets it to false, and its later end
        // sets it to true.
        resultWaits = !bonusActiveSun;
        if (!bonusActiveSun)
            Grovil.Slots.MultiplyCurrentIncomeTemporarily(0.5);
    }

    // To one side and the other while it shines.
    IEnumerator<Wait> LookAround()
    {
        while (true)
        {
            yield return Wait.Seconds(2 + ExtensionMethods.GetRnd(8));
            // Turning the sign of X mirrors the icon: 1 becomes -1, and 1 again the next time.
            // Without sun it goes back to its plain scale.
            var scale = SunIcon.Rect.LocalScale;
            SunIcon.Rect.LocalScale = bonusActiveSun ? new Vector3(-scale.X, scale.Y, 1) : Vector3.One;
        }
    }

    void CoinAnimation(Image coin)
    {
        // The copy hangs under the sun's button, so its target, up to 150 to either side, is meant
        // from there. It takes the place of the coin, which is hidden at once.
        var copy = coin.Copy(BtnSun.Object).Rect;
        copy.Position = coin.Rect.Position;
        copy.Object.MoveToBack();
        coin.Object.Active = false;
        var end = new Vector2(ExtensionMethods.GetRnd(150, bothSignes: true), ExtensionMethods.GetRnd(150, bothSignes: true));
        var flight = copy.FlyTo(end, 0.8f, Ease.InQuad);
        // Its own scale of 1/3 and the global one of 3 multiply to 1, so the flight keeps its 0.8
        // seconds.
        TweenEngine!.SetTimeScale(flight, 1 / PaceInSun);
        // Otherwise the copies would pile up under the button.
        TweenEngine.OnComplete(flight, () => copy.Object.Destroy());
    }
}

/// <summary>Offers a minute of sun for an ad.</summary>
public sealed class WindowBonusSun : WindowGrovil
{
    public Button BtnAction { get; set; } = null!;

    public Label Period { get; set; } = null!;

    protected override void Init()
    {
        base.Init();
        BtnAction.OnPress(() => Records.Sun.Data!.Buy(Payer!, ads: true, OnAdsComplete));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // Read at every showing; with a duration of 60 the card offers one minute.
        Period.Text = WeatherCards.PeriodOf(Records.Sun.Data!.Reference!.Settings[SettingName.Duration].Current);
    }

    /// <summary>
    /// Nothing is counted or doubled unless the ad was watched. Page.Sun, which follows, is one of
    /// the two pages on which the result may open later.
    /// </summary>
    void OnAdsComplete(bool isWatched)
    {
        if (!isWatched)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
            return;
        }
        Records.SunActivated.Data?.Increment(1);
        Records.WeatherActivated.Data?.Increment(1);
        Grovil.Slots.MultiplyCurrentIncomeTemporarily(2);
        StaticType.UI.Reaction(Message.RequestPage, Page.Sun);
        Grovil.AdsComplete();
    }
}

/// <summary>Counts up what the sun has brought.</summary>
public sealed class WindowSunResult : WindowGrovil
{
    const float SecondsToCount = 2.5f;

    /// <summary>
    /// The text last written, kept from one showing to the next.
    /// </summary>
    string resString = "";

    public Button BtnAction { get; set; } = null!;

    public Label Val { get; set; } = null!;

    public int SoundScoreUp { get; set; } = -1;

    protected override void Init()
    {
        base.Init();
        BtnAction.LeadsTo(Page.Base);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var shown = 0.0;
        Show(0);
        // The tween reads and writes the captured variable. Its goal is read once, here, so
        // profits that come later do not move it.
        var count = TweenEngine!.To(() => shown, value => Show(shown = value), Grovil.SunProfits, SecondsToCount);
        TweenEngine.SetEase(count, Ease.OutCubic);
    }

    void Show(double gold)
    {
        // Neighbouring frames often give the same rounded text. Leaving early then ties the sound
        // to visible changes, and it ticks more slowly as the easing runs out.
        var text = gold.ToFormatNumberGrovil(3);
        if (text == resString)
            return;
        Sounds?.Play(SoundScoreUp);
        Val.Text = resString = text;
    }
}
