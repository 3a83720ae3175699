/*
 * Describes both ladders of gifts as reward tables, filed under the chain's and the calendar's
 * record. The getters build new objects on each read. Gives.AnyPlant only keeps a place:
 * DataGrovil later writes the drawn plant's ResourceId into the records by position, so the order
 * of gifts here has to agree with ChainPlant and PlantDays.
 */
namespace Fairground.Grovil;

/// <summary>The two ladders of gifts: one for ads, one for the days of a month.</summary>
static class GiftTable
{
    const int Minute = 60;

    /// <summary>Where the chain's own plant stands among its gifts. After it come those that the player can choose from.</summary>
    public const int ChainPlant = 5;
    public const int ChainPlants = 4;

    /// <summary>Days whose plant is drawn anew each month.</summary>
    public static readonly int[] PlantDays = [12, 18, 24];

    const int Days = 28;

    public static ReferenceRewardsCounter Table => new()
    {
        [Records.Chain] = Chain,
        [Records.Daily] = Calendar,
    };

    [Template("SystemInstantiator/DailyBonus")]
    static SceneObject Service() =>
    [
        new DailyBonusController
        {
            DataCounterId = Records.Daily, DataMonths = Records.CalendarMonth, AutoClaim = false, Notification = true,
        },
    ];

    static ReferenceRewardCounter Chain
    {
        get
        {
            var chain = new ReferenceRewardCounter
            {
                DataCounterId = Records.ChainStep,
                AutoCycle = false,
                ADSPrice = new() { PlacementId = "chain", Requirement = new(Records.ChainAd, Minute) },
                Rewards = { Gives.Gems(5), Gives.Boxes(1), Gives.TwoHours, Gives.Gems(10), Gives.Boxes(2) },
            };
            // Runs five times: for place 5, the plant that is given, and for places 6 to 9, those
            // to choose from.
            for (var i = 0; i <= ChainPlants; i++)
                chain.Rewards.Add(Gives.AnyPlant);
            return chain;
        }
    }

    static ReferenceRewardCounter Calendar
    {
        get
        {
            var calendar = new ReferenceRewardCounter
            {
                DataCounterId = Records.CalendarDay,
                DataDayId = CommonRecords.DailyDay,
                AutoCycle = false,
                ResetOnMiss = false,
                ByMonth = true,
            };
            for (var day = 1; day <= Days; day++)
                calendar.Rewards.Add(GiftOf(day));
            return calendar;
        }
    }

    /// <summary>
    /// The single days have to come before the rules by remainder, or 9, 12, 18 and 24 would be
    /// boxes and 28 gems. The divisions are whole: day 15 gives 2 + 1 = 3 boxes, day 16 gives 5 + 5
    /// = 10 gems.
    /// </summary>
    static ReferenceRewardUniversal GiftOf(int day) => day switch
    {
        2 => Gives.Plant(0, 5),
        5 => Gives.Plant(1, 5),
        9 => Gives.Plant(2, 5),
        12 or 18 or 24 => Gives.AnyPlant,
        Days => Gives.PermanentProfits,
        _ when day % 3 == 0 => Gives.Boxes(2 + day / 10),
        _ when day % 3 == 1 => Gives.Gems(5 + day / 3),
        _ => Gives.TwoHours,
    };
}
