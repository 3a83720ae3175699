namespace Fairground.Runtime;

/// <summary>Offers the day's reward when the player comes back to the base page.</summary>
public sealed class DailyBonusController : StaticBehaviour
{
    DateTime announced;

    /// <summary>The chain of rewards.</summary>
    public string DataCounterId { get; set; } = "rewards.counter.daily";

    /// <summary>The counter that holds the month in which the chain last began anew.</summary>
    public string DataMonths { get; set; } = "longs.months";

    /// <summary>Opens the page: where there is a reward for each day, once in a run and day.</summary>
    public bool AutoClaim { get; set; } = true;

    /// <summary>Where the page isn't opened: tells that there is something.</summary>
    public bool Notification { get; set; }

    /// <summary>A feature that must be open first.</summary>
    public ReferenceGetter? DataFeature { get; set; }

    public override StaticType StaticType => StaticType.DailyBonus;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage
            || ReferenceType.RewardsCounter.GetData<DataRewardCounter>(DataCounterId) is not { Reference: { } chain } daily)
            return;
        // The game may have been open since last month.
        if (chain.ByMonth)
            BeginMonth(daily, chain);
        if (parameters.Get<Page>() == Page.Base)
            Check(daily, chain);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void Check(DataRewardCounter daily, ReferenceRewardCounter chain)
    {
        daily.Renew();
        if (DataFeature?.GetData<DataFeature>() is { Available: false } || !daily.IsDue)
            return;
        // The player knows of it, and is told again when the time for the next one has come.
        if (daily.IsOffered && chain.Requirement.Left >= 0)
            return;
        if (chain.DataDayId.Length == 0)
            BeginWait(daily, chain);
        else if (AutoClaim && !IsNewDay())
            return;
        Log.Info("Show daily");
        Run(Announce());
    }

    void BeginMonth(DataRewardCounter daily, ReferenceRewardCounter chain)
    {
        var month = Time.Utc.ToLocalTime().Month;
        if (ReferenceType.Longs.GetData<DataLong>(DataMonths) is not { } last || last.Value == month)
            return;
        var isKnown = last.Value != 0;
        last.Set(month);
        // A chain with a reward for each day knows the month too, once it knows the day.
        if (isKnown && (chain.DataDayId.Length == 0 || daily.LastDay == 0))
            daily.Counter = 0;
        Event(Message.DailyNewMonth);
    }

    void BeginWait(DataRewardCounter daily, ReferenceRewardCounter chain)
    {
        var isMissed = chain.ResetOnMiss && -chain.Requirement.Left >= chain.Requirement.Seconds;
        // One that waits already is told anew, and the next one waits for it: together they would be two.
        if (isMissed || AutoClaim || daily.IsOffered)
            daily.Offer();
        if (isMissed)
            daily.Counter = 0;
    }

    bool IsNewDay()
    {
        var today = Time.Utc.ToLocalTime().Date;
        if (announced == today)
            return false;
        announced = today;
        return true;
    }

    // By then the base page has opened.
    IEnumerator<Wait> Announce()
    {
        yield return Wait.Frame;
        if (AutoClaim)
            EventsQueue?.AddForHome(priority: 0, Page.DailyBonus);
        else if (Notification)
            EventsQueue?.AddToQueue(StaticType.UI, Message.DailyNotification, true, Message.DailyNotification);
    }
}
