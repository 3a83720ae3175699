namespace Fairground.Fusemark;

/// <summary>What makes the track better for a while. A factor counts from 0: 1 makes twice as much.</summary>
static class BoostTable
{
    const int Minute = 60;

    const string Category = "boosts";

    public static ReferenceTimeBonuses Table => new()
    {
        [Records.SpeedBoost] = new()
        {
            Price = Costs.Gems(3, Category),
            AdsPrice = Costs.Ad("speedboost", Records.SpeedBoostAd, minutes: 10),
            Settings = { [SettingName.Speed] = new(1), [SettingName.Duration] = new(3 * Minute, 30 * Minute) },
        },
        // Comes with the helicopter alone, and costs what its gifts cost.
        [Records.EarningBoost] = new()
        {
            Price = Costs.Gems(GiftTable.Gems, Category),
            AdsPrice = Costs.Ad("helicopter"),
            Settings = { [SettingName.Earning] = new(4), [SettingName.Duration] = new(45, 3 * Minute) },
        },
    };
}
