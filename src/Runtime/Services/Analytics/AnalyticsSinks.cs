namespace Fairground.Runtime;

// One service for each platform that counts: it translates what the game tells into what the platform understands.

/// <summary>Learns which advertisement brought the player, and what he paid.</summary>
public sealed class AttributionAPI : AnalyticsBase
{
    /// <summary>The developer's key, a setting of the build.</summary>
    public string DevKey { get; set; } = "";

    public override StaticType StaticType => StaticType.AnalyticsAttribution;

    public override void SendPurchase(IInAppItem item) => AttributionSdk.SendEvent("af_revenue", new()
    {
        ["af_currency"] = item.ISO,
        ["af_revenue"] = item.LocalizedPrice.ToString(System.Globalization.CultureInfo.InvariantCulture),
        ["af_quantity"] = "1",
    });

    public override void SendADS(string eventName, Dictionary<string, object?> data) =>
        AttributionSdk.SendEvent(eventName, data.ToDictionary(entry => entry.Key, entry => $"{entry.Value}"));

    protected override void OnStart() => AttributionSdk.Start(DevKey, Edition.NameInPlay);
}

public sealed class DeviceMetricsAPI : AnalyticsBase
{
    public override StaticType StaticType => StaticType.AnalyticsDeviceMetrics;

    public override void SendEvent(string eventName, Dictionary<string, object?> data) =>
        DeviceMetricsSdk.Report(eventName, data);

    public override void SendPurchase(IInAppItem item) => SendEvent("transaction", item.ToTransaction());
}

/// <summary>The platform is kept up to date by its own means: nothing is sent there from here. No game uses it yet.</summary>
public sealed class ProductAnalyticsAPI : AnalyticsBase
{
    /// <summary>The platform's key, a setting of the build.</summary>
    public string Id { get; set; } = "";

    public override StaticType StaticType => StaticType.AnalyticsProduct;

    public override void SendPurchase(IInAppItem item) => SendEvent("transaction", item.ToTransaction());
}

/// <summary>Tells the engine's own statistics what the player does. No game uses it yet.</summary>
public sealed class EngineAnalyticsAPI : AnalyticsBase
{
    public override StaticType StaticType => StaticType.AnalyticsEngine;

    public override void SendEvent(string eventName, Dictionary<string, object?> data)
    {
        data["eventName"] = eventName;
        EngineAnalyticsSdk.CustomEvent(eventName, data);
    }

    public override void SendPurchase(IInAppItem item) => EngineAnalyticsSdk.Transaction(item.ID, item.LocalizedPrice, item.ISO);
}

/// <summary>Tells a social network what the player does. No game uses it yet.</summary>
public sealed class SocialSdkAPI : AnalyticsBase
{
    public override StaticType StaticType => StaticType.AnalyticsSocialSdk;

    public override void SendEvent(string eventName, Dictionary<string, object?> data)
    {
        Log.Info($"{Name} try to send event: {eventName}", this);
        SocialSdk.LogAppEvent(eventName, data);
    }

    public override void SendPurchase(IInAppItem item) => SocialSdk.LogPurchase((float)item.LocalizedPrice, item.ISO);

    protected override void OnStart()
    {
        Activate(isPaused: false);
        Listen(Game.PauseChanged, Activate);
    }

    static void Activate(bool isPaused)
    {
        if (isPaused)
            return;
        if (SocialSdk.IsInitialized)
            SocialSdk.ActivateApp();
        else
            SocialSdk.Init(SocialSdk.ActivateApp);
    }
}

static class Transactions
{
    public static Dictionary<string, object?> ToTransaction(this IInAppItem item) => new()
    {
        ["inapp_id"] = item.ID,
        ["currency"] = item.ISO,
        ["price"] = (float)item.LocalizedPrice,
        ["transaction_id"] = item.TransactionID,
    };
}
