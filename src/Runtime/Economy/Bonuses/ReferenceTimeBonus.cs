namespace Fairground.Runtime;

/// <summary>
/// A bonus for some time, bought for a price or an advertisement. The setting Duration says how many seconds one
/// purchase gives, and its maximum how many can be left at most.
/// </summary>
public class ReferenceTimeBonus : ReferenceBonus
{
    public ReferencePriceResource Price { get; set; } = new();

    public ReferencePriceAds AdsPrice { get; set; } = new();

    public Settings Settings { get; set; } = new();
}

/// <summary>One of several kinds, which a game treats differently. No game uses it yet.</summary>
public sealed class ReferenceTimeBonusClass : ReferenceTimeBonus
{
    public BonusClass BonusClass { get; set; }
}

public sealed class ReferenceTimeBonuses() : ReferenceTable<ReferenceTimeBonus>(ReferenceType.TimeBonuses);
