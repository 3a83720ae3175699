namespace Fairground.Valdren;

/// <summary>Gold for each day on which the player comes back; after a week it is enough for a hero.</summary>
static class GiftTable
{
    public static ReferenceRewardsCounter Table => new()
    {
        [CommonRecords.DailyGifts] = new()
        {
            DataCounterId = CommonRecords.DailyCount,
            DataDayId = CommonRecords.DailyDay,
            Rewards = { Gold(0, 30), Gold(1, 40), Gold(2, 50), Gold(3, 60), Gold(4, 80), Gold(5, 100), Gold(6, 250) },
        },
    };

    /// <summary>Whoever has won nothing yet has enough to discover: his first gift comes a day later.</summary>
    public static void Postpone() => CommonRecords.DailyGifts.Data?.SkipToday();

    [Template("SystemInstantiator/Daily")]
    static SceneObject Service() => [new DailyBonusController { DataCounterId = CommonRecords.DailyGifts }];

    static ReferenceRewardUniversal Gold(int day, double amount) => new(CommonRecords.Gold, amount) { Order = day, Category = "gifts" };
}
