namespace Fairground.Engine;

/// <summary>What a copy takes over from the original in a way of its own.</summary>
public interface ITakesOver
{
    void TakeOver(object original, Copier copier);
}

/// <summary>
/// A list of calls that are made when something happens to a thing: a click, an entry. The authored ones belong
/// to the template and its copies; code adds and removes its own.
/// </summary>
public abstract class SceneEventOf<THandler> : ITakesOver, IListenable<THandler> where THandler : Delegate
{
    /// <summary>An authored call. Without a target, it goes to the nearest component of its kind above.</summary>
    private protected readonly record struct Authored(Delegate Call, SceneThing? Target, Func<Component, object?>? Find);

    private protected List<Authored>? authored;
    private protected List<THandler>? handlers;

    public void Add(THandler handler) => (handlers ??= []).Add(handler);

    public void Remove(THandler handler) => handlers?.Remove(handler);

    public bool IsEmpty => authored is null && handlers is null or { Count: 0 };

    void ITakesOver.TakeOver(object original, Copier copier)
    {
        if (((SceneEventOf<THandler>)original).authored is not { } calls)
            return;
        authored = new List<Authored>(calls.Count);
        foreach (var call in calls)
            authored.Add(call with { Target = copier.Reference(call.Target), Call = copier.Delegate(call.Call)! });
    }

    private protected void Author(Delegate call, SceneThing? target, Func<Component, object?>? find) =>
        (authored ??= []).Add(new Authored(call, target, find));

    private protected static object? TargetOf(in Authored call, Component owner)
    {
        var target = call.Find is null ? call.Target.Alive() : call.Find(owner);
        if (target is null && call.Find is not null)
            Log.Error($"Nothing above {owner} takes its call: the component that should is missing.", owner);
        return target;
    }
}

/// <inheritdoc/>
public sealed class SceneEvent : SceneEventOf<Action>
{
    /// <summary>Calls the nearest component of that kind above the owner, found when it happens.</summary>
    public void Runs<T>(Action<T> call) where T : class =>
        Author((Action<object>)(target => call((T)target)), null, static owner => owner.GetAbove<T>());

    /// <summary>Calls a thing of the same tree; a copy calls its own.</summary>
    public void Calls<T>(T target, Action<T> call) where T : SceneThing =>
        Author((Action<object>)(thing => call((T)thing)), target, null);

    public void Raise(Component owner)
    {
        for (var i = 0; i < authored?.Count; i++)
        {
            try
            {
                if (TargetOf(authored[i], owner) is { } target)
                    ((Action<object>)authored[i].Call)(target);
            }
            catch (Exception e)
            {
                Log.Exception(e, owner);
            }
        }
        for (var i = 0; i < handlers?.Count; i++)
        {
            var handler = handlers[i];
            try
            {
                if (handler.Target is not SceneThing { IsDestroyed: true })
                    handler();
            }
            catch (Exception e)
            {
                Log.Exception(e, owner);
            }
        }
    }
}

/// <inheritdoc/>
public sealed class SceneEvent<TValue> : SceneEventOf<Action<TValue>>
{
    /// <inheritdoc cref="SceneEvent.Runs"/>
    public void Runs<T>(Action<T, TValue> call) where T : class =>
        Author((Action<object, TValue>)((target, value) => call((T)target, value)), null, static owner => owner.GetAbove<T>());

    /// <inheritdoc cref="SceneEvent.Calls"/>
    public void Calls<T>(T target, Action<T, TValue> call) where T : SceneThing =>
        Author((Action<object, TValue>)((thing, value) => call((T)thing, value)), target, null);

    public void Raise(Component owner, TValue value)
    {
        for (var i = 0; i < authored?.Count; i++)
        {
            try
            {
                if (TargetOf(authored[i], owner) is { } target)
                    ((Action<object, TValue>)authored[i].Call)(target, value);
            }
            catch (Exception e)
            {
                Log.Exception(e, owner);
            }
        }
        for (var i = 0; i < handlers?.Count; i++)
        {
            var handler = handlers[i];
            try
            {
                if (handler.Target is not SceneThing { IsDestroyed: true })
                    handler(value);
            }
            catch (Exception e)
            {
                Log.Exception(e, owner);
            }
        }
    }
}
