namespace Fairground.Runtime;

/// <summary>What some places of a leaderboard earn. Places count from 1.</summary>
public sealed class ReferenceRewardPlace : ReferenceRewardAgain
{
    public long Place { get; set; }

    /// <summary>The last of several places; 0 for one alone.</summary>
    public long MaxPlace { get; set; }

    public override IPrice Clone() => new ReferenceRewardPlace().From(Serialize());

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("place", Place)
        .With("maxPlace", MaxPlace);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Place = data.Extract<long>("place");
        MaxPlace = data.Extract<long>("maxPlace");
    }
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
