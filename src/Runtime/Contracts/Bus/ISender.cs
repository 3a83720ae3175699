namespace Fairground.Runtime;

/// <summary>The speaking half of the bus.</summary>
public interface ISender
{
    /// <summary>Names the sender in log lines.</summary>
    string Description { get; set; }

    Subscribers Subscribers { get; }

    void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    /// <summary>Tells all subscribers, in the order in which they joined, before it returns.</summary>
    void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);
}
