namespace Fairground.Fusemark;

/// <summary>All slots are alike: the table has one record for them.</summary>
public sealed class ReferenceSlots() : ReferenceTable<ReferenceSlotGrovil>(ReferenceType.Slots)
{
    public long MaxSlots { get; set; } = 15;

    /// <summary>Places on the track.</summary>
    public long MaxSpawns { get; set; } = 10;

    /// <summary>Seconds of an absence that are paid while no bonus makes them more.</summary>
    public long OfflineEarningsClamp { get; set; } = 7200;

    /// <summary>Doubles what was earned.</summary>
    public ReferencePriceAds OffLineEarningAdsPrice { get; set; } = Costs.Ad("offline");

    /// <summary>And this makes it three times as much.</summary>
    public ReferencePriceResource OffLineEarningGemsPrice { get; set; } = Costs.Gems(12, "offline");
}
