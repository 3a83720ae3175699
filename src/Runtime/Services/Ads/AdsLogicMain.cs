/*
 * Connects a placement to the SDK's rewarded, interstitial or banner advertisements. Show in the
 * base class marks the placement as asked, then Begin shows it or answers false. For the
 * full-screen kinds later SDK events bring the answer, and since instances also hear of units not
 * their own, the asked mark keeps those without a request silent. AdPause spans the display, and
 * each subclass decides what counts as true and when to load again. Banners hold nothing and
 * answer at once.
 */
namespace Fairground.Runtime;

/// <summary>What the main network's full-screen advertisements have in common. No game uses it yet.</summary>
public abstract class AdsLogicMain : AdsLogicId
{
    readonly AdFormat format;
    readonly float retrySeconds;

    protected AdsLogicMain(AdFormat format, float retrySeconds, string placementId, string platformId, Action<bool> callback)
        : base(placementId, platformId, callback)
    {
        this.format = format;
        this.retrySeconds = retrySeconds;
        // The handlers are virtual, so the signals reach the overrides of the subclass.
        format.Displayed.Add(OnDisplayed);
        format.Hidden.Add(OnHidden);
        format.LoadFailed.Add(OnLoadFailed);
        format.FailedToDisplay.Add(OnFailedToDisplay);
    }

    public override bool Ready => format.IsReady(PlatformId);

    public override void Load()
    {
        if (!Ready)
            format.Load(PlatformId);
    }

    protected override void Begin()
    {
        if (Ready && !AdSdk.IsShowing)
        {
            format.Show(PlatformId);
            return;
        }
        // Either none is ready or another is on screen. The caller hears so at once, and Load then
        // asks only if none is ready.
        Answer(false);
        Load();
    }

    /// <summary>
    /// The unit is not compared. Several instances may hear this, but AdPause.Begin does nothing
    /// once the game is held.
    /// </summary>
    protected virtual void OnDisplayed(string unit) => AdPause.Begin();

    protected virtual void OnHidden(string unit) => AdPause.End();

    protected virtual void OnFailedToDisplay(string unit)
    {
        AdPause.End();
        Answer(false);
    }

    protected virtual void OnLoadFailed(string unit)
    {
        // Without this check the failure of another placement would start a wait here too.
        if (unit == PlatformId)
            LoadLater();
    }

    /// <summary>A newer wait replaces the older.</summary>
    protected void LoadLater() => BehaviourBase.Coroutines?.StartStaticCoroutine(this, Retry());

    IEnumerator<Wait> Retry()
    {
        yield return Wait.Seconds(retrySeconds);
        // If this load fails as well, OnLoadFailed starts the next wait, so the tries go on at
        // this interval.
        Load();
    }
}

/// <summary>Watched to its end, it answers true.</summary>
public sealed class AdsLogicMainRewarded : AdsLogicMain
{
    public AdsLogicMainRewarded(string placementId, string platformId, Action<bool> callback)
        : base(AdSdk.Rewarded, retrySeconds: 3, placementId, platformId, callback)
    {
        AdSdk.Rewarded.RewardReceived.Add(OnRewardReceived);
        AdSdk.Rewarded.Clicked.Add(unit => Log.Told("OnRewardedAdClickedEvent!"));
    }

    protected override void OnDisplayed(string unit)
    {
        base.OnDisplayed(unit);
        Log.Told("OnRewardedAdDisplayedEvent!");
    }

    protected override void OnHidden(string unit)
    {
        base.OnHidden(unit);
        Log.Told("OnRewardedAdHiddenEvent!");
        // Reaches the caller only if no reward came, because Answer(true) has already cleared the
        // asked mark.
        Answer(false);
        Load();
    }

    protected override void OnFailedToDisplay(string unit)
    {
        Log.Error("OnRewardedAdFailedToDisplayEvent!");
        // The base lets the game go and answers false; the load after it does not wait the 3
        // seconds of a failed load.
        base.OnFailedToDisplay(unit);
        Load();
    }

    protected override void OnLoadFailed(string unit)
    {
        Log.Error($"OnRewardedAdLoadFailedEvent! {PlatformId}");
        base.OnLoadFailed(unit);
    }

    void OnRewardReceived(string unit, AdReward reward)
    {
        Log.Told($"OnRewardedAdReceivedRewardEvent: {reward.Label}=>{reward.Amount}");
        Answer(true);
    }
}

/// <summary>Answers true once it was shown, however soon it was closed.</summary>
public sealed class AdsLogicMainInterstial : AdsLogicMain
{
    /// <summary>
    /// The base constructor has set retrySeconds by now, so the wait begun here lasts 15 seconds.
    /// </summary>
    public AdsLogicMainInterstial(string placementId, string platformId, Action<bool> callback)
        : base(AdSdk.Interstitial, retrySeconds: 15, placementId, platformId, callback) => LoadLater();

    protected override void OnDisplayed(string unit)
    {
        base.OnDisplayed(unit);
        Log.Told($"{PlacementId} OnInterstitialDisplayedEvent");
    }

    protected override void OnHidden(string unit)
    {
        base.OnHidden(unit);
        Log.Told($"{PlacementId} OnInterstitialDismissedEvent");
        Answer(true);
        // The next load waits 15 seconds, where the rewarded kind asks at once.
        LoadLater();
    }

    protected override void OnFailedToDisplay(string unit)
    {
        Log.Error($"{PlacementId} InterstitialFailedToDisplayEvent");
        base.OnFailedToDisplay(unit);
        LoadLater();
    }

    protected override void OnLoadFailed(string unit)
    {
        Log.Error($"{PlacementId} OnInterstitialFailedEvent");
        base.OnLoadFailed(unit);
    }
}

/// <summary>Stays at the edge until it is stopped.</summary>
public sealed class AdsLogicMainBanner(string placementId, string platformId, Action<bool> callback)
    : AdsLogicId(placementId, platformId, callback)
{
    bool isShown;

    public override void Stop()
    {
        // Stopping twice, or before a show, destroys nothing.
        if (isShown)
            AdSdk.DestroyBanner(PlatformId);
        isShown = false;
    }

    protected override void Begin()
    {
        // A second request while the banner stands shows nothing new but is still answered true;
        // after Stop it is shown again.
        if (!isShown)
            AdSdk.ShowBanner(PlatformId);
        isShown = true;
        Answer(true);
    }
}
