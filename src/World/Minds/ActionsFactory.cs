namespace Fairground.World;

/// <summary>
/// Makes what bots do next. Those actions that each of them needs every few seconds are used again and again: whoever keeps
/// one after its end holds somebody else's.
/// </summary>
public static class ActionsFactory
{
    static readonly PerRun<Stack<FollowAction>> follows = new(() => []);
    static readonly PerRun<Stack<FollowPController>> chases = new(() => []);
    static readonly PerRun<Stack<SearchAction>> searches = new(() => []);

    /// <param name="time">Seconds; below 0 without end.</param>
    public static FollowAction CreateFollow(Transform target, AI ai, float time)
    {
        var action = follows.Value.TryPop(out var old) ? old : new();
        action.Init(target, ai, time);
        return action;
    }

    /// <inheritdoc cref="CreateFollow(Transform, AI, float)"/>
    public static FollowPController CreateFollow(PController target, AI ai, float time)
    {
        var action = chases.Value.TryPop(out var old) ? old : new();
        action.Init(target, ai, time);
        return action;
    }

    public static SearchAction CreateSearch(bool enemy, float time, AI ai)
    {
        var action = searches.Value.TryPop(out var old) ? old : new();
        action.Init(time, ai, enemy);
        return action;
    }

    /// <summary>Takes back what is over.</summary>
    public static void Put(AIActionBase action)
    {
        switch (action)
        {
            case FollowAction follow: follows.Value.Push(follow); break;
            case FollowPController chase: chases.Value.Push(chase); break;
            case SearchAction search: searches.Value.Push(search); break;
        }
    }
}
