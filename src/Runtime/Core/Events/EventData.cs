namespace Fairground.Runtime;

/// <summary>A message that waits for its time.</summary>
public sealed class EventData(StaticType emitter, Message message, int priority, object?[] parameters)
{
    /// <summary>The service that gets the message.</summary>
    public StaticType Emitter { get; set; } = emitter;

    public Message Message { get; set; } = message;

    public int Priority { get; set; } = priority;

    public object?[] Parameters { get; set; } = parameters;

    /// <summary>It interrupts nothing: it waits until the player is at home.</summary>
    public bool IsForHome { get; init; }

    public Page Page => Parameters.Get<Page>();

    public void Send() => Emitter.Reaction(Message, Parameters);
}
