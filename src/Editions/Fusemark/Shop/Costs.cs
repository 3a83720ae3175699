namespace Fairground.Fusemark;

/// <summary>The two ways to pay for whatever gold doesn't buy.</summary>
static class Costs
{
    public static ReferencePriceResource Gems(int amount, string category) => new(CommonRecords.Gems, amount) { Category = category };

    /// <summary>Each ad counts for the quests.</summary>
    /// <param name="timer">Where the moment of the last one is kept, if there is a pause between them.</param>
    public static ReferencePriceAds Ad(string placement, Record? timer = null, int minutes = 0) => new()
    {
        PlacementId = placement,
        ResourceId = Records.Ads,
        Amount = -1,
        Requirement = timer is null ? new() : new(timer, minutes * 60),
    };
}
