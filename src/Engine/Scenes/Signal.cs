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
public abstract class SignalOf<THandler, TValue> : IListenable<THandler>, IPerRun where THandler : Delegate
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

    private protected bool HasHandlers => Handlers.Length > 0;

    // A snapshot: who joins or leaves during a call changes the next one.
    private protected void CallHandlers(TValue value, object? context = null)
    {
        foreach (var handler in Handlers)
        {
            try
            {
                if (handler.Target is not SceneThing { IsDestroyed: true })
                    Call(handler, value);
            }
            catch (Exception e)
            {
                Log.Exception(e, context ?? handler.Target);
            }
        }
    }

    private protected abstract void Call(THandler handler, TValue value);

    THandler[] Handlers
    {
        get
        {
            if (run == PerRun.Current)
                return handlers;
            run = PerRun.Current;
            return handlers = [];
        }
    }
}

/// <inheritdoc/>
public sealed class Signal : SignalOf<Action, ValueTuple>
{
    public void Raise() => CallHandlers(default);

    private protected override void Call(Action handler, ValueTuple value) => handler();
}

/// <inheritdoc/>
public sealed class Signal<T> : SignalOf<Action<T>, T>
{
    public void Raise(T value) => CallHandlers(value);

    private protected override void Call(Action<T> handler, T value) => handler(value);
}

/// <inheritdoc/>
public sealed class Signal<T1, T2> : SignalOf<Action<T1, T2>, (T1 First, T2 Second)>
{
    public void Raise(T1 first, T2 second) => CallHandlers((first, second));

    private protected override void Call(Action<T1, T2> handler, (T1 First, T2 Second) value) =>
        handler(value.First, value.Second);
}

/// <inheritdoc/>
public sealed class Signal<T1, T2, T3> : SignalOf<Action<T1, T2, T3>, (T1 First, T2 Second, T3 Third)>
{
    public void Raise(T1 first, T2 second, T3 third) => CallHandlers((first, second, third));

    private protected override void Call(Action<T1, T2, T3> handler, (T1 First, T2 Second, T3 Third) value) =>
        handler(value.First, value.Second, value.Third);
}

/// <inheritdoc/>
public sealed class Signal<T1, T2, T3, T4> : SignalOf<Action<T1, T2, T3, T4>, (T1 First, T2 Second, T3 Third, T4 Fourth)>
{
    public void Raise(T1 first, T2 second, T3 third, T4 fourth) => CallHandlers((first, second, third, fourth));

    private protected override void Call(Action<T1, T2, T3, T4> handler, (T1 First, T2 Second, T3 Third, T4 Fourth) value) =>
        handler(value.First, value.Second, value.Third, value.Fourth);
}
