namespace Fairground.World;

/// <summary>
/// A kind of thing that others walk over or wait for: each kind has its own lists and its own events. Whoever can
/// disable things on his walk goes from the last to the first.
/// </summary>
public abstract class MultipleComponentBase<T> : Component where T : MultipleComponentBase<T>
{
    static readonly PerRun<List<T>> running = new(() => new(50));
    static readonly PerRun<List<T>> living = new(() => new(50));
    static readonly Signal<T> added = new();
    static readonly Signal<T> removed = new();

    public static event Action<T>? OnAddEvent
    {
        add => added.Add(value!);
        remove => added.Remove(value!);
    }

    public static event Action<T>? OnRemoveEvent
    {
        add => removed.Add(value!);
        remove => removed.Remove(value!);
    }

    /// <summary>Those that are enabled, in the order in which they were.</summary>
    public static IReadOnlyList<T> Items => running.Value;

    /// <summary>All that were ever enabled and are not destroyed.</summary>
    public static IReadOnlyList<T> InstancedItems => living.Value;

    [MustCallBase]
    protected override void OnEnable()
    {
        var self = (T)this;
        running.Value.Add(self);
        added.Raise(self);
        if (!IsDestroyed && !living.Value.Contains(self))
            living.Value.Add(self);
    }

    [MustCallBase]
    protected override void OnDisable()
    {
        var self = (T)this;
        running.Value.Remove(self);
        removed.Raise(self);
    }

    [MustCallBase]
    protected override void OnDestroy() => living.Value.Remove((T)this);
}
