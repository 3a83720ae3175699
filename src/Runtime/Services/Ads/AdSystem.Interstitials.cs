/*
 * Offers, shows and reloads interstitial advertisements for AdSystem. ShowInterstitial refuses a
 * request at once or stores its callback, and the SDK's Hidden or FailedToDisplay event answers it
 * later. interCooldown decides whether a request comes too soon, while lastLoadInter spaces the
 * looks for a new advertisement. AdPause holds the game from Displayed until either ending.
 */
namespace Fairground.Runtime;

// Advertisements between two parts of the game.
public sealed partial class AdSystem
{
    const float LoadInterstitialSeconds = 15;
    const float CooldownSeconds = 30;

    float lastLoadInter;
    float interCooldown = CooldownSeconds;
    Action<bool>? interCallback;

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
        GameComponent.isInterstitialAvailable = !GameComponent.NoAds && AdSdk.Interstitial.IsReady(AdUnitIdInter);
        if (!GameComponent.isInterstitialAvailable && !GameComponent.NoAds)
            AdSdk.Interstitial.Load(AdUnitIdInter);
    }

    void ShowInterstitial(string place, Action<bool> callback)
    {
        // A request that comes too soon is refused without an event; only one that is in time
        // reports whether an advertisement was ready.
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
        // Counted again from the close, since the clock has run on after the show began.
        interCooldown = 0;
        LoadInterstitial();
        Answer(ref interCallback, true);
        Tell(GameComponent.VideoAdsWatched, placement, "interstitial", "success");
    }

    void OnInterstitialFailed(string unit)
    {
        AdPause.End();
        LoadInterstitial();
        Answer(ref interCallback, false);
    }
}
