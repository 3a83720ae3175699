namespace Fairground.Rookmere;

/// <summary>How the player left the results of a match.</summary>
public enum RewardAds
{
    None = 0,

    /// <summary>A film has doubled what he earned.</summary>
    Rewarded = 1,
}
