namespace Fairground.Engine;

/// <summary>Something that can be joined and left: see <see cref="Component.Listen"/>.</summary>
public interface IListenable<in THandler> where THandler : Delegate
{
    void Add(THandler handler);

    void Remove(THandler handler);
}

/// <summary>
/// An event whose handlers are called in the order they joined, each on its own: one that fails costs itself
/// alone. Handlers of destroyed components are skipped, and all are gone when a new run begins.
/// </summary>
public abstract class SignalOf<THandler> : IListenable<THandler>, IPerRun where THandler : Delegate
{
    THandler[] handlers = [];
    int run = PerRun.Current;

    public void Add(THandler handler) => handlers = [.. Handlers, handler];

    public void Remove(THandler handler)
    {
        var index = Array.IndexOf(Handlers, handler);
        if (index >= 0)
            handlers = [.. handlers[..index], .. handlers[(index + 1)..]];
    }

    /// <summary>A snapshot: who joins or leaves during a call changes the next one.</summary>
    private protected THandler[] Handlers
    {
        get
        {
            if (run == PerRun.Current)
                return handlers;
            run = PerRun.Current;
            return handlers = [];
        }
    }

    private protected static bool CanHear(THandler handler) => handler.Target is not SceneThing { IsDestroyed: true };
}

/// <inheritdoc/>
public sealed class Signal : SignalOf<Action>
{
    public void Raise()
    {
        foreach (var handler in Handlers)
        {
            try
            {
                if (CanHear(handler))
                    handler();
            }
            catch (Exception e)
            {
                Log.Exception(e, handler.Target);
            }
        }
    }
}

/// <inheritdoc/>
public sealed class Signal<T> : SignalOf<Action<T>>
{
    public void Raise(T value)
    {
        foreach (var handler in Handlers)
        {
            try
            {
                if (CanHear(handler))
                    handler(value);
            }
            catch (Exception e)
            {
                Log.Exception(e, handler.Target);
            }
        }
    }
}

/// <inheritdoc/>
public sealed class Signal<T1, T2> : SignalOf<Action<T1, T2>>
{
    public void Raise(T1 first, T2 second)
    {
        foreach (var handler in Handlers)
        {
            try
            {
                if (CanHear(handler))
                    handler(first, second);
            }
            catch (Exception e)
            {
                Log.Exception(e, handler.Target);
            }
        }
    }
}
