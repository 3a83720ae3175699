/*
 * Turns requests from GameComponent's signals into shows, and the SDK's events into answers. A
 * request is refused at once or kept as a callback until the SDK reports a reward, a close or a
 * failed display. AdPause holds the game from Displayed until the close or failure. Loading starts
 * with Initialized and is repeated from OnUpdate, and each look also refreshes the availability
 * flag in GameComponent. The two kinds share the placement, and a rewarded advertisement sets back
 * the interstitials' clock.
 */
using System.Net.NetworkInformation;

namespace Fairground.Runtime;

/// <summary>
/// Answers whoever asks <see cref="GameComponent"/> for advertising: keeps one of each kind loaded, and leaves the
/// player some time between two that earn him nothing.
/// </summary>
public sealed class AdSystem : Component
{
    const float LoadInterstitialSeconds = 15;
    const float CooldownSeconds = 30;

    const float LoadRewardedSeconds = 30;

    /// <summary>So much longer he is left alone after one.</summary>
    const float GraceSeconds = 20;

    /// <summary>
    /// Written when a show begins and read by the later events, which bring only the SDK's unit.
    /// </summary>
    string placement = "";
    /// <summary>
    /// Until the SDK reports that it is initialized, OnUpdate counts but loads nothing.
    /// </summary>
    bool readyToLoad;

    float lastLoadInter;
    /// <summary>
    /// It has to exceed the limit, not just reach it, so starting at 30 allows an interstitial
    /// after the first update that adds time.
    /// </summary>
    float interCooldown = CooldownSeconds;
    Action<bool>? interCallback;

    float lastLoadReward;
    Action<bool>? rewardCallback;

    /// <summary>A setting of the build.</summary>
    public string SdkKey { get; set; } = "";

    protected override void OnWake()
    {
        Listen(AdSdk.Initialized, OnInitialized);
        Listen(GameComponent.OpenNoVidPopup, static () => StaticType.UI.Reaction(Message.ShowWarning, "caption_ads_no_available"));
        ListenToInterstitials();
        ListenToRewarded();
    }

    protected override void OnEnable()
    {
        GameComponent.OnVideoInterstitial.Add(ShowInterstitial);
        GameComponent.OnVideoRewarded.Add(ShowRewarded);
        // Loading does not begin here but in OnInitialized, for which OnWake set up the listener.
        AdSdk.Initialize(SdkKey);
    }

    protected override void OnDisable()
    {
        // Only new requests are cut off; a callback already stored stays until an SDK event or
        // OnDestroy answers it.
        GameComponent.OnVideoInterstitial.Remove(ShowInterstitial);
        GameComponent.OnVideoRewarded.Remove(ShowRewarded);
    }

    // What is shown outlives this system: nobody would let go of the game, and whoever asked would wait for ever.
    protected override void OnDestroy()
    {
        // With nobody waiting for an answer, the pause is left as it is.
        if (interCallback is null && rewardCallback is null)
            return;
        AdPause.End();
        Answer(ref interCallback, false);
        Answer(ref rewardCallback, false);
    }

    protected override void OnUpdate()
    {
        interCooldown += Time.Delta;
        lastLoadInter += Time.Delta;
        lastLoadReward += Time.Delta;
        // No failed load is listened for, so this repeated look is also the retry: once more than
        // 15 seconds are counted, LoadInterstitial asks again and sets its clock to 0.
        if (readyToLoad && lastLoadInter > LoadInterstitialSeconds)
            LoadInterstitial();
        if (readyToLoad && lastLoadReward > LoadRewardedSeconds)
            LoadRewarded();
    }

    void OnInitialized()
    {
        readyToLoad = true;
        LoadInterstitial();
        LoadRewarded();
    }

    // Forgotten first: whoever is answered may ask for the next one.
    static void Answer(ref Action<bool>? callback, bool result)
    {
        var pending = callback;
        callback = null;
        // A second answer finds null and does nothing: after a reward has sent true, the false
        // from OnRewardedEnded goes nowhere.
        pending?.Invoke(result);
    }

    /// <summary>
    /// The last argument tells whether a network interface is up at this moment, which does not
    /// prove that the internet can be reached.
    /// </summary>
    static void Tell(Signal<VideoAdsEvent> signal, string placement, string kind, string result) =>
        signal.Raise(new VideoAdsEvent(placement, kind, result, NetworkInterface.GetIsNetworkAvailable()));

    // Advertisements between two parts of the game.

    public string AdUnitIdInter { get; set; } = "interstitial";

    void ListenToInterstitials()
    {
        Listen(AdSdk.Interstitial.Loaded, unit => GameComponent.isInterstitialAvailable = true);
        Listen(AdSdk.Interstitial.Displayed, unit => AdPause.Begin());
        Listen(AdSdk.Interstitial.Hidden, OnInterstitialHidden);
        Listen(AdSdk.Interstitial.FailedToDisplay, OnInterstitialFailed);
    }

    void LoadInterstitial()
    {
        lastLoadInter = 0;
        // With NoAds set the flag is false and nothing is requested; otherwise a load is asked for
        // only if none is ready.
        GameComponent.isInterstitialAvailable = !GameComponent.NoAds && AdSdk.Interstitial.IsReady(AdUnitIdInter);
        if (!GameComponent.isInterstitialAvailable && !GameComponent.NoAds)
            AdSdk.Interstitial.Load(AdUnitIdInter);
    }

    void ShowInterstitial(string place, Action<bool> callback)
    {
        // At 12 seconds the caller gets false and no event is raised; at 31 an event tells success
        // or not_available. A refusal leaves the clock running.
        var isTime = interCooldown > CooldownSeconds;
        var isReady = !AdSdk.IsShowing && AdSdk.Interstitial.IsReady(AdUnitIdInter);
        if (isTime)
            Tell(GameComponent.VideoAdsAvailable, place, "interstitial", isReady ? "success" : "not_available");
        if (!isTime || !isReady)
        {
            callback(false);
            return;
        }
        (placement, interCallback, interCooldown) = (place, callback, 0);
        Tell(GameComponent.VideoAdsStarted, place, "interstitial", "start");
        AdSdk.Interstitial.Show(AdUnitIdInter);
    }

    void OnInterstitialHidden(string unit)
    {
        AdPause.End();
        interCooldown = 0;
        LoadInterstitial();
        Answer(ref interCallback, true);
        Tell(GameComponent.VideoAdsWatched, placement, "interstitial", "success");
    }

    void OnInterstitialFailed(string unit)
    {
        // The clock went to 0 at the show and is not given back, so a failed one costs the
        // cooldown too.
        AdPause.End();
        LoadInterstitial();
        Answer(ref interCallback, false);
    }

    // Advertisements that the player chooses to watch, for a reward.

    public string AdUnitIdReward { get; set; } = "rewarded";

    void ListenToRewarded()
    {
        Listen(AdSdk.Rewarded.Loaded, unit => GameComponent.isVideoAvailable = true);
        Listen(AdSdk.Rewarded.Displayed, OnRewardedDisplayed);
        Listen(AdSdk.Rewarded.RewardReceived, OnRewardReceived);
        Listen(AdSdk.Rewarded.Hidden, OnRewardedEnded);
        Listen(AdSdk.Rewarded.FailedToDisplay, OnRewardedEnded);
    }

    void LoadRewarded()
    {
        lastLoadReward = 0;
        // NoAds plays no part here, unlike for interstitials.
        GameComponent.isVideoAvailable = AdSdk.Rewarded.IsReady(AdUnitIdReward);
        if (!GameComponent.isVideoAvailable)
            AdSdk.Rewarded.Load(AdUnitIdReward);
    }

    void ShowRewarded(string place, Action<bool> callback)
    {
        if (AdSdk.IsShowing || !AdSdk.Rewarded.IsReady(AdUnitIdReward))
        {
            Tell(GameComponent.VideoAdsAvailable, place, "rewarded", "not_available");
            GameComponent.isVideoAvailable = false;
            GameComponent.OpenNoVidPopup.Raise();
            callback(false);
            return;
        }
        (placement, rewardCallback) = (place, callback);
        Tell(GameComponent.VideoAdsAvailable, place, "rewarded", "success");
        Tell(GameComponent.VideoAdsStarted, place, "rewarded", "start");
        AdSdk.Rewarded.Show(AdUnitIdReward);
    }

    void OnRewardedDisplayed(string unit)
    {
        AdPause.Begin();
        // A clock that stood at 25 falls to -20, so more than 50 seconds must pass instead of 5.
        interCooldown = -GraceSeconds;
        GameComponent.isVideoAvailable = false;
    }

    void OnRewardReceived(string unit, AdReward reward)
    {
        Tell(GameComponent.VideoAdsWatched, placement, "rewarded", "watched");
        // The game stays held while the caller is answered; OnRewardedEnded lets it go.
        Answer(ref rewardCallback, true);
    }

    void OnRewardedEnded(string unit)
    {
        AdPause.End();
        LoadRewarded();
        // Finds a callback only if no reward came before, as when the advertisement was closed
        // early or could not be displayed.
        Answer(ref rewardCallback, false);
    }
}
