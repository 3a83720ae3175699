using System.Collections;

namespace Fairground.Runtime;

/// <summary>
/// Who listens to a sender, in the order of joining. The list is live: who joins during a message still hears it,
/// and when somebody leaves, those behind move up and the next one misses that message.
/// </summary>
public sealed class Subscribers : IReadOnlyList<ISubscriber>
{
    readonly List<ISubscriber> list = [];
    int tellings;
    bool hasDead;

    public int Count => list.Count;

    public ISubscriber this[int index] => list[index];

    public void Add(ISubscriber? subscriber, ISender sender)
    {
        if (subscriber is null)
            Log.Error($"Subscriber is null! {sender.Description}", sender);
        else if (!list.Contains(subscriber))
            list.Add(subscriber);
    }

    public void Remove(ISubscriber? subscriber) => list.Remove(subscriber!);

    public void Tell(Message message, object?[] parameters)
    {
        if (MessageShapes.AreChecked)
            MessageShapes.Check(message, parameters);
        tellings++;
        for (var next = 0; next < list.Count;)
            TellFrom(ref next, message, parameters);
        tellings--;
        if (hasDead && tellings == 0)
            BuryTheDead();
    }

    // Entering a guarded block for each one would cost more than most reactions: the telling goes on after a failure.
    void TellFrom(ref int next, Message message, object?[] parameters)
    {
        ISubscriber? present = null;
        try
        {
            while (next < list.Count)
            {
                present = list[next++];
                if (present is SceneThing { IsDestroyed: true })
                    hasDead = true;
                else
                    present.Reaction(message, parameters);
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, present);
        }
    }

    // Only when no message is under way, or somebody alive would miss it.
    void BuryTheDead()
    {
        list.RemoveAll(static subscriber => !subscriber.IsAlive());
        hasDead = false;
    }

    public IEnumerator<ISubscriber> GetEnumerator() => list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
