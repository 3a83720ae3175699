/*
 * Keeps waiting notices in one list for each type until they are fetched. Create adds a notice and
 * tells the UI, whereupon a GameInformerPanel that is free takes the next one of its type through
 * GetNext.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="IGameInformer"/>
public sealed class GameInformer : StaticBehaviour, IGameInformer
{
    readonly Dictionary<string, List<GameNotification>> queues = [];

    [Template("SystemInstantiator/GameInformer")]
    static SceneObject Service() => [new GameInformer()];

    public override StaticType StaticType => StaticType.GameInformer;

    public bool HasNext(string type) => queues.GetValueOrDefault(type) is { Count: > 0 };

    /// <summary>
    /// Removes what it returns. Priorities 2, 1, 1 come out as the first 1, the second 1, then 2.
    /// </summary>
    public GameNotification? GetNext(string type)
    {
        // The first of those with the smallest number, so that equal ones keep their order.
        if (queues.GetValueOrDefault(type) is not { } queue || queue.MinBy(notification => notification.Priority) is not { } next)
            return null;
        queue.Remove(next);
        return next;
    }

    public void Create(string type, int priority, params object?[] parameters)
    {
        if (!queues.TryGetValue(type, out var queue))
            queues.Add(type, queue = []);
        // Added before the message goes out, so that a panel answering at once finds it.
        queue.Add(new GameNotification(type, priority, parameters));
        StaticType.UI.Reaction(Message.GameNotificationAdded);
    }

    public void ClearQueue()
    {
        foreach (var queue in queues.Values)
            queue.Clear();
    }
}
