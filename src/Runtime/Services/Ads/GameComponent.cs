namespace Fairground.Runtime;

/// <summary>For whoever counts: "rewarded" or "interstitial", and what became of it.</summary>
public sealed record VideoAdsEvent(string Placement, string Kind, string Result, bool IsOnline);

/// <summary>
/// Only advertising, whatever its name says: how prices and windows of the older games ask for it. What happens in a match, a
/// game adds in a class of its own.
/// </summary>
public class GameComponent : Component
{
    static readonly PerRun<bool> isVideoReady = new(() => false);
    static readonly PerRun<bool> isInterstitialReady = new(() => false);
    static readonly PerRun<bool> isFreeOfAds = new(() => false);

    /// <summary>With the placement, and with who wants to know whether the reward was earned.</summary>
    public static readonly Signal<string, Action<bool>> OnVideoRewarded = new();

    /// <inheritdoc cref="OnVideoRewarded"/>
    public static readonly Signal<string, Action<bool>> OnVideoInterstitial = new();

    public static readonly Signal<VideoAdsEvent> VideoAdsAvailable = new();
    public static readonly Signal<VideoAdsEvent> VideoAdsStarted = new();
    public static readonly Signal<VideoAdsEvent> VideoAdsWatched = new();

    /// <summary>The player wanted to watch an advertisement and there is none: he is told so in every game.</summary>
    public static readonly Signal OpenNoVidPopup = new();

    /// <summary>The player is free of those that earn nothing, as owner of a product that says so or by other means.</summary>
    public static bool NoAds
    {
        get => isFreeOfAds.Value || ReferenceType.Purchases.GetDatas<DataPurchases>()?.RemoveAds == true;
        set => isFreeOfAds.Value = value;
    }

    /// <summary>One that earns a reward is loaded.</summary>
    public static bool isVideoAvailable { get => isVideoReady.Value; set => isVideoReady.Value = value; }

    public static bool isInterstitialAvailable { get => isInterstitialReady.Value && !NoAds; set => isInterstitialReady.Value = value; }
}
