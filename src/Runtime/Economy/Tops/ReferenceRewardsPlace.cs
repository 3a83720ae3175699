namespace Fairground.Runtime;

/// <summary>What some places of a leaderboard earn. Places count from 1.</summary>
public sealed class ReferenceRewardPlace : ReferenceRewardAgain
{
    [Saved("place")]
    public long Place { get; set; }

    /// <summary>The last of several places; 0 for one alone.</summary>
    [Saved("maxPlace")]
    public long MaxPlace { get; set; }

    public override IPrice Clone() => new ReferenceRewardPlace().From(Serialize());
}

public sealed class ReferenceRewardsPlace : ReferencePriceList<ReferenceRewardPlace>
{
    /// <summary>A reward for that very place comes before those for several.</summary>
    public ReferenceRewardPlace? GetByPlace(long place) =>
        Records.LastOrDefault(reward => reward.Place == place)
        ?? Records.FirstOrDefault(reward => reward.Place <= place && place <= reward.MaxPlace);
}

/// <summary>The rewards of one leaderboard or of several.</summary>
public sealed class ReferenceRewardPlaceContainer : ReferenceBase
{
    public ReferenceRewardsPlace Rewards { get; } = [];
}

public sealed class ReferenceRewardsPlaceContainer() : ReferenceTable<ReferenceRewardPlaceContainer>(ReferenceType.RewardsPlace);
