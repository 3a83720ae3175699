using System.Numerics;

namespace Fairground.Grovil;

/// <summary>The numbers that the whole garden goes by. Times in seconds, prices in gold.</summary>
public sealed class ReferenceGrovil() : ReferenceCollection(ReferenceType.Grovil)
{
    const int Minute = 60;
    const int Hour = 60 * Minute;

    public Vector2 BackgroundSize { get; set; } = new(1440, 2400);

    /// <summary>Whoever was away for longer is told what his gardeners picked.</summary>
    public long IdleResultWindowDeltaTime { get; set; } = Hour;

    /// <summary>From the sixth bed on: how long it takes until the market opens. An ad opens it at once.</summary>
    public RequirementTimeResource TimeMarketOpens { get; set; } = new(Records.MarketOpens, 30 * Minute);

    public ReferencePriceAds MarketPrice { get; set; } = new() { PlacementId = "market" };

    public long MarketOpensAt { get; set; } = 6;

    /// <summary>How often all that waits in the beds can be doubled.</summary>
    public RequirementTimeResource TimeDailyDouble { get; set; } = new(Records.DailyDouble, 20 * Hour);

    public ReferencePriceAds DailyDoublePrice { get; set; } = new() { PlacementId = "dailyDouble" };

    public ReferencePriceAds SiloDoublePrice { get; set; } = new() { PlacementId = "siloDouble" };

    public RequirementTimeResource TimeRateUs { get; set; } = new(Records.RateUs, 3 * 24 * Hour);

    /// <summary>Runs for as long as the chain has become: each step adds to it.</summary>
    public RequirementTimeResource TimeChainAds { get; set; } = new(Records.ChainAds, 0);

    public long ChainAdsAddition { get; set; } = 3 * Hour;

    /// <summary>The pauses of the three places for quests.</summary>
    public List<RequirementTimeResource> QuestTimes { get; } =
        [new(Records.Quest1, Minute), new(Records.Quest2, 2 * Minute), new(Records.Quest3, 4 * Minute)];

    /// <summary>What each harvest of a bed adds to the chance of experience, in percent.</summary>
    public double ExpChanceDelta { get; set; } = 0.1f;

    /// <summary>And to that of a box, in thousandths.</summary>
    public double BoxChanceDelta { get; set; } = 0.001f;

    /// <summary>A season's gold is worth seeds from here on.</summary>
    public double SeedsStartSum { get; set; } = 1e9;

    /// <summary>Gold for the first seed, and how much more each further one takes.</summary>
    public double SeedsFirst { get; set; } = 1e8;

    /// <inheritdoc cref="SeedsFirst"/>
    public double SeedsDelta { get; set; } = 1e8;

    /// <summary>Gems for a piece that the player had already.</summary>
    public double GemsForDuplicate { get; set; } = 3;

    /// <summary>There are no records of this kind.</summary>
    public override List<IReference> Items => [];

    public override IReference CreateItem(Dictionary<string, object?>? data) =>
        throw new NotImplementedException($"{nameof(ReferenceGrovil)} has no records.");
}
