/*
 * Hands the game's purchases, events and advertising reports on to the analytics services named in
 * two lists of service types. OnStart turns those types into instances once, and calls made before
 * then reach nobody. Purchases follow one list, while events and advertising share the other.
 */
namespace Fairground.Runtime;

/// <summary>Counts nothing. Each sink overrides what its platform wants to know.</summary>
public abstract class AnalyticsBase : StaticBehaviour, IAnalytics
{
    /// <summary>
    /// A sink overrides this with its own type, by which the lists in Analytics name it.
    /// </summary>
    public override StaticType StaticType => StaticType.Analytics;

    public virtual void SendPurchase(IInAppItem item) { }

    public virtual void SendEvent(string eventName, Dictionary<string, object?> data) { }

    public virtual void SendADS(string eventName, Dictionary<string, object?> data) { }
}

/// <summary>What the game tells is told to all who are listed.</summary>
public sealed class Analytics : AnalyticsBase
{
    readonly List<IAnalytics?> purchasesAnalyticsInstances = [];
    readonly List<IAnalytics?> eventsAnalyticsInstances = [];

    /// <summary>
    /// Read only in OnStart: a type added after that gets nothing.
    /// </summary>
    public List<StaticType> PurchasesAnalitycs { get; } = [StaticType.AnalyticsAttribution];

    public List<StaticType> EventsAnalitycs { get; } = [StaticType.AnalyticsDeviceMetrics];

    public override void SendPurchase(IInAppItem item)
    {
        foreach (var sink in purchasesAnalyticsInstances)
            sink?.SendPurchase(item);
    }

    public override void SendEvent(string eventName, Dictionary<string, object?> data)
    {
        // This writes into the caller's dictionary and replaces any life_time already there;
        // without a profile it is 0. The sinks share that one dictionary, so a key added by one is
        // seen by the next.
        data["life_time"] = Profile?.LifeTime ?? 0;
        foreach (var sink in eventsAnalyticsInstances)
        {
            if (sink is null)
                Log.Error($"Analytics {sink} is null", this);
            else
                sink.SendEvent(eventName, data);
        }
    }

    public override void SendADS(string eventName, Dictionary<string, object?> data)
    {
        // Unlike SendEvent, this passes the data on without adding life_time.
        foreach (var sink in eventsAnalyticsInstances)
            sink?.SendADS(eventName, data);
    }

    // By now every service has woken.
    protected override void OnStart()
    {
        purchasesAnalyticsInstances.AddRange(PurchasesAnalitycs.Select(static type => type.Instance<IAnalytics>()));
        eventsAnalyticsInstances.AddRange(EventsAnalitycs.Select(static type => type.Instance<IAnalytics>()));
    }
}
