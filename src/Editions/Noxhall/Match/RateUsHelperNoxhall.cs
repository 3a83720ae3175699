/*
 * Lets the base class start its rating request only when three battles have been counted since the
 * day's baseline, and passes the reason along in the data.
 */
namespace Fairground.Noxhall;

/// <summary>Asks for a rating after the third match of a day.</summary>
public sealed class RateUsHelperNoxhall : RateUsHelperBase
{
    const int Matches = 3;

    const int Days = 3;

    public RateUsHelperNoxhall() => RefRateUsTime = new(Records.RateUsTimer, Days * 86400);

    public override void Init(IPayer payer, Dictionary<string, object?>? data)
    {
        if (Records.Battles.Data is not { } battles || Records.LastDay.Data is not { } day || Records.LastDayBattles.Data is not { } before)
            return;
        if (Time.Utc.ToLocalTime().DayOfYear is var today && day.Value != today)
        {
            // The first call on a new local day moves the baseline: with 10 battles then, the
            // request waits for 13.
            day.Set(today);
            before.Set(battles.Value);
        }
        if (battles.Value - before.Value < Matches)
            return;
        data ??= [];
        data["show_reason"] = $"battles_count_{Matches}";
        base.Init(payer, data);
    }
}
