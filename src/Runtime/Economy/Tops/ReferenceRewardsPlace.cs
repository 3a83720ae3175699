namespace Fairground.Runtime;

/// <summary>What some places of a leaderboard earn. Places count from 1.</summary>
public sealed class ReferenceRewardPlace : ReferenceRewardUniversal
{
    public long Place { get; set; }

    /// <summary>The last of several places; 0 for one alone.</summary>
    public long MaxPlace { get; set; }

    /// <summary>Pays it once more.</summary>
    public ReferencePriceAds PriceAds { get; set; } = new();

    public bool Get(IPayer payer, Action<bool>? callback)
    {
        Pay(payer);
        return true;
    }

    /// <summary>After the advertisement.</summary>
    public void OnPayComplete(IPayer payer, bool result, int count)
    {
        for (var i = 0; result && i < count; i++)
            Pay(payer);
    }

    public override IPrice Clone() => new ReferenceRewardPlace().From(Serialize());

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("place", Place)
        .With("priceAds", PriceAds.Serialize())
        .With("maxPlace", MaxPlace);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Place = data.Extract<long>("place");
        PriceAds = new ReferencePriceAds().From(data.Extract<Dictionary<string, object?>>("priceAds"));
        MaxPlace = data.Extract<long>("maxPlace");
    }
}

public sealed class ReferenceRewardsPlace : ReferencePriceList<ReferenceRewardPlace>
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceRewardPlace().From(data);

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

public sealed class ReferenceRewardsPlaceContainer() : ReferenceTable<ReferenceRewardPlaceContainer>(ReferenceType.RewardsPlace)
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceRewardPlaceContainer().From(data);
}
