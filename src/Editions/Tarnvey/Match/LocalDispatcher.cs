namespace Fairground.Tarnvey;

/// <summary>Carries the events of a match that has no other machines.</summary>
public sealed class LocalDispatcher : StaticBehaviour, INetEventsDispatcher
{
    public override StaticType StaticType => StaticType.NetEventsDispatcher;

    static IMaster? Master => StaticType.Master.Instance<IMaster>();

    /// <summary>Only who leads the match wants to know what was meant for others: told to all, each hit would count twice.</summary>
    public void RaiseEvent(NetEvent netEvent, params object?[] payload)
    {
        if (netEvent == NetEvent.Damage)
            Master?.Damage(payload.Get<int>(1), payload.Int(), payload.Get<float>(), (ColliderType)payload.Get<int>(2));
    }

    public void RaiseEventAll(NetEvent netEvent, params object?[] payload)
    {
        if (netEvent != NetEvent.PlayerDead)
            Event(Message.NetMessageReceive, [netEvent, .. payload]);
        // A man of straw has no seat, and whoever comes next in the list would be taken for the dead.
        else if (Master?.GetPlayerByOwnerID(payload.Int()) is not null)
            Event(Message.NetMessageReceive, [netEvent, .. PlayersOf(payload)]);
    }

    /// <summary>Where nobody else has a say, what is asked for happens.</summary>
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.DestroyObjectRequest)
            Event(Message.DestroyObjectReceive, parameters);
        else if (message == Message.FracturedRequest)
            Event(Message.FracturedReceive, parameters);
    }

    // Who has died, by whom, and whether he was hit in the head: others want to know people by more than their numbers.
    static IEnumerable<object?> PlayersOf(object?[] payload) =>
        payload.OfType<int>().Select(static id => (object?)Master?.GetPlayerByOwnerID(id)).Append(payload.Get<bool>());
}
