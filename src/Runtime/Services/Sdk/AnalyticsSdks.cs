/*
 * Turns the calls of several analytics services into lines of the one AnalyticsFile, where the
 * first argument of Add tells them apart. Nothing here waits or answers later: each entry is
 * written before the call returns.
 */
namespace Fairground.Runtime;

// Stand-ins: there are no platforms here that count, so all write to one file. A real SDK replaces its class.

static class AttributionSdk
{
    public static void Start(string devKey, string application) =>
        AnalyticsFile.Add("attribution", "start", new() { ["application"] = application });

    /// <summary>
    /// Built anew because a Dictionary of string values can't be passed as one of object values.
    /// </summary>
    public static void SendEvent(string name, Dictionary<string, string> values) =>
        AnalyticsFile.Add("attribution", name, values.ToDictionary(entry => entry.Key, object? (entry) => entry.Value));
}

static class DeviceMetricsSdk
{
    public static void Report(string name, Dictionary<string, object?> data) => AnalyticsFile.Add("device metrics", name, data);
}

/// <summary>No game uses it yet.</summary>
static class EngineAnalyticsSdk
{
    public static void CustomEvent(string name, Dictionary<string, object?> data) => AnalyticsFile.Add("engine", name, data);

    /// <summary>
    /// The price goes in as a decimal and is written as a double, see AnalyticsFile.Readable.
    /// </summary>
    public static void Transaction(string product, decimal price, string currency) =>
        AnalyticsFile.Add("engine", "transaction", new() { ["product"] = product, ["price"] = price, ["currency"] = currency });
}

/// <summary>No game uses it yet.</summary>
static class SocialSdk
{
    static readonly PerRun<bool> isInitialized = new(() => false);

    public static bool IsInitialized => isInitialized.Value;

    /// <summary>
    /// Calls back before it returns, with IsInitialized already true, so whatever whenDone needs
    /// must be ready before Init is called.
    /// </summary>
    public static void Init(Action whenDone)
    {
        isInitialized.Value = true;
        whenDone();
    }

    public static void ActivateApp() => AnalyticsFile.Add("social", "activate", []);

    public static void LogAppEvent(string name, Dictionary<string, object?> parameters) =>
        AnalyticsFile.Add("social", name, parameters);

    public static void LogPurchase(float price, string currency) =>
        AnalyticsFile.Add("social", "purchase", new() { ["price"] = price, ["currency"] = currency });
}
