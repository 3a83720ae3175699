namespace Fairground.Runtime;

public enum AdType
{
    /// <summary>Watched to its end, it earns something.</summary>
    Rewarded = 0,

    /// <summary>Shown between two parts of the game.</summary>
    Interstitial = 1,

    /// <summary>Stays at the edge of the screen.</summary>
    Banner = 2,
}

/// <summary>Shows advertising, and tells whether it was watched. Each request gets exactly one answer.</summary>
public interface IADS
{
    void Init();

    void ShowAds(string placementId, Action<bool>? action);

    /// <summary>One for that placement is ready to be shown.</summary>
    bool AdAvailable(string placementId);

    /// <summary>Takes a banner away.</summary>
    void StopAds(string placementId);
}
