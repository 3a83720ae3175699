namespace Fairground.Runtime;

/// <summary>
/// A box, or a wheel of fortune, that gives one of its rewards for a price or an advertisement. The advertisements
/// come back one by one while a timer runs.
/// </summary>
public class ReferenceLootBox : Reference
{
    public ReferencePriceResource Price { get; set; } = new();

    public ReferencePriceAds AdsPrice { get; set; } = new();

    public ReferenceRewardsWeight Rewards { get; } = [];

    /// <summary>How long it takes until there is one advertisement more.</summary>
    public RequirementTimeResource Requirement { get; set; } = new();

    /// <summary>How many advertisements can wait for the player.</summary>
    public double MaxADS { get; set; } = 3;
}

public class ReferenceLootBoxes() : ReferenceTable<ReferenceLootBox>(ReferenceType.LootBoxes);

/// <summary>A box that takes time to open, and gives each of its rewards by chance.</summary>
public sealed class ReferenceLootBoxUniversal : ReferenceTimeComplete
{
    /// <summary>What the box is worth, for windows that show it.</summary>
    [Saved("cost")]
    public double Cost { get; set; } = 1000;

    [Saved("rewards")]
    public ReferenceRewardsRandom Rewards { get; } = [];
}

public sealed class ReferenceLootBoxesUniversal() : ReferenceTable<ReferenceLootBoxUniversal>(ReferenceType.LootBoxes);
