namespace Fairground.Grovil;

/// <summary>Bonuses that all beds share for some time. Times in seconds; an earning of 1 makes twice as much.</summary>
static class WeatherTable
{
    const int Minute = 60;
    const int Hour = 60 * Minute;

    public static ReferenceTimeBonuses Table => new()
    {
        [Records.Sun] = new()
        {
            AdsPrice = new() { PlacementId = "sun", Requirement = new(Records.SunAd, 30 * Minute) },
            Settings = Lasts(Minute, Minute, earning: 1),
        },
        [Records.Rain] = new()
        {
            AdsPrice = new() { PlacementId = "rain", Requirement = new(Records.RainAd, 5 * Minute) },
            // When less than an hour is left, the window says so.
            Settings = Lasts(4 * Hour, 12 * Hour, earning: 0.5f).With(SettingName.Reduction, Hour),
        },
        // Comes for quests alone.
        [Records.Rainbow] = new()
        {
            Price = new(CommonRecords.Gems, 0) { Category = "rainbow" },
            Settings = Lasts(8 * Hour, 8 * Hour, earning: 1),
        },
    };

    static Settings Lasts(float seconds, float most, float earning) => new()
    {
        [SettingName.Duration] = new(seconds, most),
        [SettingName.Earning] = new(earning),
    };

    static Settings With(this Settings settings, SettingName name, float value)
    {
        settings[name] = new(value);
        return settings;
    }
}
