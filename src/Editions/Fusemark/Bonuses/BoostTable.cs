namespace Fairground.Fusemark;

/// <summary>What makes the track better for a while. A factor counts from 0: 1 makes twice as much.</summary>
static class BoostTable
{
    const int Minute = 60;

    public static ReferenceTimeBonuses Table => new()
    {
        [Records.SpeedBoost] = new()
        {
            Price = Gems(3),
            AdsPrice = new() { PlacementId = "speedboost", Requirement = new(Records.SpeedBoostAd, 10 * Minute) },
            Settings = { [SettingName.Speed] = new(1), [SettingName.Duration] = new(3 * Minute, 30 * Minute) },
        },
        // Comes with the helicopter alone, and costs what its gifts cost.
        [Records.EarningBoost] = new()
        {
            Price = Gems(GiftTable.Gems),
            AdsPrice = new() { PlacementId = "helicopter" },
            Settings = { [SettingName.Earning] = new(4), [SettingName.Duration] = new(45, 3 * Minute) },
        },
    };

    static ReferencePriceResource Gems(int amount) => new(CommonRecords.Gems, amount) { Category = "boosts" };
}
