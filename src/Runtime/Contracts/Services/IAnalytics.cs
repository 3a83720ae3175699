namespace Fairground.Runtime;

/// <summary>Whoever counts what players do and buy. Nothing comes back.</summary>
public interface IAnalytics
{
    void SendPurchase(IInAppItem item);

    /// <summary>Adds the player's "life_time" to the data and hands both on to everybody who counts events.</summary>
    void SendEvent(string eventName, Dictionary<string, object?> data);

    /// <summary>An event about advertising.</summary>
    void SendADS(string eventName, Dictionary<string, object?> data);
}
