namespace Fairground.Runtime;

/// <summary>How the shooter's prices and windows ask for advertising.</summary>
public static class GameComponent
{
    static readonly PerRun<bool> isVideoReady = new(() => false);
    static readonly PerRun<bool> isInterstitialReady = new(() => false);

    /// <summary>With the placement, and with who wants to know whether the reward was earned.</summary>
    public static readonly Signal<string, Action<bool>> OnVideoRewarded = new();

    /// <inheritdoc cref="OnVideoRewarded"/>
    public static readonly Signal<string, Action<bool>> OnVideoInterstitial = new();

    /// <summary>One that earns a reward is loaded.</summary>
    public static bool isVideoAvailable { get => isVideoReady.Value; set => isVideoReady.Value = value; }

    public static bool isInterstitialAvailable { get => isInterstitialReady.Value; set => isInterstitialReady.Value = value; }
}
