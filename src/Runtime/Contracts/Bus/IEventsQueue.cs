namespace Fairground.Runtime;

/// <summary>
/// Keeps what would interrupt the player, such as windows of rewards, until the interface is ready for it. The
/// emitter is the service that gets the message.
/// </summary>
public interface IEventsQueue
{
    /// <summary>An immediate one doesn't wait for the next visit to the base page.</summary>
    void AddToQueue(StaticType emitter, Message message, bool immediate, params object?[] parameters);

    void AddToQueue(StaticType emitter, Message message, bool immediate, int priority, params object?[] parameters);

    /// <summary>Opens a page at home only: now, or as soon as the player is there again.</summary>
    void AddForHome(int priority, params object?[] page);

    void RemoveFromQueue(Page page);

    /// <summary>Forgets all that waits: it was about a game that the player doesn't go on with.</summary>
    void Clear();

    /// <summary>Somebody wants that page, and it hasn't come yet.</summary>
    bool Awaits(Page page);

    void SendFromQueue();

    void SendFromQueue(Page page);

    /// <summary>Told by every window that hides.</summary>
    void CloseWindow(Page page);
}
