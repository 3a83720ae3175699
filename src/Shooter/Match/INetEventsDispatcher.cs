namespace Fairground.Shooter;

/// <summary>
/// Carries the events of a match. Its subscribers hear of each as <see cref="Message.NetMessageReceive"/>, with the event and
/// what belongs to it.
/// </summary>
public interface INetEventsDispatcher : ISender
{
    /// <summary>To all other machines.</summary>
    void RaiseEvent(NetEvent netEvent, params object?[] payload);

    /// <summary>To this one too.</summary>
    void RaiseEventAll(NetEvent netEvent, params object?[] payload);
}
