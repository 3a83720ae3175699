namespace Fairground.Runtime;

/// <summary>Rewards that come one after the other, such as one for each day.</summary>
public sealed class ReferenceRewardCounter : Reference
{
    /// <summary>After the last reward comes the first again.</summary>
    public bool AutoCycle { get; set; } = true;

    [Saved("rewards")]
    public ReferenceRewardsUniversal Rewards { get; } = [];

    /// <summary>How long the player waits for the next one, unless there is one for each day.</summary>
    public RequirementTimeResource Requirement { get; set; } = new();

    /// <summary>What the window offers besides.</summary>
    public ReferencePriceAds ADSPrice { get; set; } = new();

    /// <summary>The counter that holds how many were given.</summary>
    [Saved("rewardId")]
    public string DataCounterId { get; set; } = "";

    /// <summary>The counter that holds the day of the last one. With it there is one for each day of the calendar.</summary>
    public string DataDayId { get; set; } = "";

    /// <summary>Who misses a day begins with the first reward again.</summary>
    public bool ResetOnMiss { get; set; } = true;

    /// <summary>Everybody begins anew with each month.</summary>
    public bool ByMonth { get; set; }
}

public sealed class ReferenceRewardsCounter() : ReferenceTable<ReferenceRewardCounter>(ReferenceType.RewardsCounter);
