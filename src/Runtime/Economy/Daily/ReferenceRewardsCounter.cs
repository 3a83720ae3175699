namespace Fairground.Runtime;

/// <summary>Rewards that come one after the other, such as one for each day.</summary>
public sealed class ReferenceRewardCounter : Reference
{
    /// <summary>After the last reward comes the first again.</summary>
    public bool AutoCycle { get; set; } = true;

    public ReferenceRewardsUniversal Rewards { get; } = [];

    /// <summary>How long the player waits for the next one.</summary>
    public RequirementTimeResource Requirement { get; set; } = new();

    /// <summary>What the window offers besides.</summary>
    public ReferencePriceAds ADSPrice { get; set; } = new();

    /// <summary>The counter that holds how many were given.</summary>
    public string DataCounterId { get; set; } = "";

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("rewardId", DataCounterId)
        .With("rewards", Rewards.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        DataCounterId = data.Extract<string>("rewardId") ?? "";
        Rewards.Deserealize(data.Extract<Dictionary<string, object?>>("rewards"));
    }
}

public sealed class ReferenceRewardsCounter() : ReferenceTable<ReferenceRewardCounter>(ReferenceType.RewardsCounter);
