namespace Fairground.Runtime;

public interface IAnalytics
{
    /// <summary>Adds the player's "life_time" to the data and hands both on to everybody who counts events.</summary>
    void SendEvent(string eventName, Dictionary<string, object?> data);
}
