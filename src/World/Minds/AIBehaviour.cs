namespace Fairground.World;

/// <summary>What a bot is going to do in one mood.</summary>
public sealed class AIBehaviour(AIStatus status)
{
    readonly SortedList<int, AIActionBase> actions = [];

    public AIStatus Status => status;

    /// <summary>The next one; null when nothing is planned.</summary>
    public AIActionBase? PriorityAction => actions.Count > 0 ? actions.GetValueAtIndex(0) : null;

    public int Count => actions.Count;

    /// <summary>Under the first free number: what was added first comes first, unless an earlier place became free since.</summary>
    public void AddAction(AIActionBase action)
    {
        while (!actions.TryAdd(action.Priority, action))
            action.Priority++;
    }

    public void RemoveAction(AIActionBase action)
    {
        if (actions.GetValueOrDefault(action.Priority) == action)
            actions.Remove(action.Priority);
    }

    /// <summary>The next one, which is planned no longer.</summary>
    public AIActionBase? TakeFirst()
    {
        var first = PriorityAction;
        if (first is not null)
            actions.RemoveAt(0);
        return first;
    }

    public override string ToString() => $"{{Behavior for {Status}, Actions: {Count}}}";
}
