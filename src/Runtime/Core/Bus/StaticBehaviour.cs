namespace Fairground.Runtime;

/// <summary>
/// A service: found by its key from waking until it is destroyed. It speaks to its own subscribers and hears
/// whom it has joined.
/// </summary>
public abstract class StaticBehaviour : BehaviourBase, IStatic, ISender, ISubscriber
{
    public Subscribers Subscribers { get; } = new();

    /// <summary>A service that nobody looks for needs no key of its own.</summary>
    public virtual StaticType StaticType => StaticType.StaticPattern;

    public virtual bool IsEmpty => false;

    [NotAuthored]
    public virtual string Description
    {
        get => $"[{StaticType}] {Name}";
        set => Object.Name = value;
    }

    public virtual void SaveInstance() => StaticContainer.Set(StaticType, this);

    public virtual void DeleteInstance() => StaticContainer.Remove(this);

    public virtual void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public virtual void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    public virtual void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);

    public virtual void Reaction(Message message, params object?[] parameters) { }

    protected override void OnWake()
    {
        SaveInstance();
        WhenDestroyed(End);
    }

    void End()
    {
        Event(Message.DestroyStatic, StaticType);
        DeleteInstance();
        (UI as ISender)?.RemoveSubscriber(this);
    }
}
