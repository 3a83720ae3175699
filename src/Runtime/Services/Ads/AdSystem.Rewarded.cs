/*
 * Shows rewarded advertisements and pays out through the callback of whoever asked. ShowRewarded
 * stores the callback, RewardReceived answers it with true, and the end answers false only if it
 * is still waiting. Hidden and FailedToDisplay share one handler, which lets the game go and looks
 * for the next advertisement. Displaying one also sets back the clock that spaces the
 * interstitials.
 */
namespace Fairground.Runtime;

// Advertisements that the player chooses to watch, for a reward.
public sealed partial class AdSystem
{
    const float LoadRewardedSeconds = 30;

    /// <summary>So much longer he is left alone after one.</summary>
    const float GraceSeconds = 20;

    float lastLoadReward;
    Action<bool>? rewardCallback;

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
        GameComponent.isVideoAvailable = AdSdk.Rewarded.IsReady(AdUnitIdReward);
        if (!GameComponent.isVideoAvailable)
            AdSdk.Rewarded.Load(AdUnitIdReward);
    }

    void ShowRewarded(string place, Action<bool> callback)
    {
        if (AdSdk.IsShowing || !AdSdk.Rewarded.IsReady(AdUnitIdReward))
        {
            Tell(GameComponent.VideoAdsAvailable, place, "rewarded", "not_available");
            // Taken back until a Loaded event or the next LoadRewarded finds one ready.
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
        // From -20 the clock must climb past 30, so an interstitial has to wait for more than 50
        // seconds of counted time.
        interCooldown = -GraceSeconds;
        GameComponent.isVideoAvailable = false;
    }

    void OnRewardReceived(string unit, AdReward reward)
    {
        Tell(GameComponent.VideoAdsWatched, placement, "rewarded", "watched");
        Answer(ref rewardCallback, true);
    }

    void OnRewardedEnded(string unit)
    {
        AdPause.End();
        LoadRewarded();
        Answer(ref rewardCallback, false);
    }
}
