namespace Fairground.Runtime;

/// <summary>Offers the day's reward when the player comes back to the base page.</summary>
public sealed class DailyBonusController : StaticBehaviour
{
    /// <summary>The chain of rewards.</summary>
    public string DataCounterId { get; set; } = "rewards.counter.daily";

    /// <summary>The counter that holds the month in which the chain last began anew.</summary>
    public string DataMonths { get; set; } = "longs.months";

    /// <summary>Opens the page, and the day counts as taken.</summary>
    public bool AutoClaim { get; set; } = true;

    /// <summary>Where the page isn't opened: tells that there is something.</summary>
    public bool Notification { get; set; }

    /// <summary>Who misses a day begins with the first reward again.</summary>
    public bool ResetOnMiss { get; set; } = true;

    /// <summary>Everybody begins anew with each month.</summary>
    public bool ByMonth { get; set; }

    /// <summary>A feature that must be open first.</summary>
    public ReferenceGetter? DataFeature { get; set; }

    public override StaticType StaticType => StaticType.DailyBonus;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage && parameters.Get<Page>() == Page.Base)
            Check();
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void Check()
    {
        if (ReferenceType.RewardsCounter.GetData<DataRewardCounter>(DataCounterId) is not { Reference: { } chain } daily)
            return;
        if (ByMonth)
            BeginMonth(daily);
        if (DataFeature?.GetData<DataFeature>() is { Available: false })
            return;
        var left = chain.Requirement.Left;
        if (daily.Present is null || left >= 0)
            return;
        var isMissed = -left >= chain.Requirement.Seconds;
        if (isMissed && ResetOnMiss)
        {
            chain.Requirement.Update(Payer!);
            daily.Counter = 0;
        }
        else if (AutoClaim)
        {
            chain.Requirement.Update(Payer!);
        }
        Log.Info("Show daily");
        Run(Announce());
    }

    void BeginMonth(DataRewardCounter daily)
    {
        var month = Time.Utc.ToLocalTime().Month;
        if (ReferenceType.Longs.GetData<DataLong>(DataMonths) is not { } last || last.Value == month)
            return;
        last.Set(month);
        daily.Counter = 0;
        Event(Message.DailyNewMonth);
    }

    // By then the base page has opened.
    IEnumerator<Wait> Announce()
    {
        yield return Wait.Frame;
        if (AutoClaim)
            EventsQueue?.AddToQueue(StaticType.UI, Message.RequestPage, true, Page.DailyBonus);
        else if (Notification)
            EventsQueue?.AddToQueue(StaticType.UI, Message.DailyNotification, true, Message.DailyNotification);
    }
}
