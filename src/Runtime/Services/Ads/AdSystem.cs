using System.Net.NetworkInformation;

namespace Fairground.Runtime;

/// <summary>
/// Answers whoever asks <see cref="GameComponent"/> for advertising: keeps one of each kind loaded, and leaves the
/// player some time between two that earn him nothing.
/// </summary>
public sealed partial class AdSystem : Component
{
    string placement = "";
    bool readyToLoad;

    /// <summary>A setting of the build.</summary>
    public string SdkKey { get; set; } = "";

    protected override void OnWake()
    {
        Listen(AdSdk.Initialized, OnInitialized);
        ListenToInterstitials();
        ListenToRewarded();
    }

    protected override void OnEnable()
    {
        GameComponent.OnVideoInterstitial.Add(ShowInterstitial);
        GameComponent.OnVideoRewarded.Add(ShowRewarded);
        AdSdk.Initialize(SdkKey);
    }

    protected override void OnDisable()
    {
        GameComponent.OnVideoInterstitial.Remove(ShowInterstitial);
        GameComponent.OnVideoRewarded.Remove(ShowRewarded);
    }

    protected override void OnUpdate()
    {
        interCooldown += Time.Delta;
        lastLoadInter += Time.Delta;
        lastLoadReward += Time.Delta;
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
        pending?.Invoke(result);
    }

    static void Tell(Signal<VideoAdsEvent> signal, string placement, string kind, string result) =>
        signal.Raise(new VideoAdsEvent(placement, kind, result, NetworkInterface.GetIsNetworkAvailable()));
}
